/*
 * Supplies the Portuguese wording for picking, searching and removing the equipment of a job, as
 * one constant object typed by the shared dictionary.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * Removing asks about this job alone and promises that the equipment stays in the list, so the
 * text fits an unlink, not a deletion. {0} there is a name in quotes, in FirstAssetsShown a
 * number.
 */
export const assets: Texts['assets'] = {
  AssetIsArchived: 'arquivado',
  AssetIsDeleted: 'eliminado',
  AssetIsInTheJob: 'Este equipamento já está no trabalho.',
  ChooseTheAssetFirst: 'Escolha o equipamento que pretende adicionar ao trabalho.',
  RemoveAssetFromJob: 'Deseja retirar “{0}” deste trabalho? Continua na sua lista de equipamentos.',
  FirstAssetsShown: 'Equipamentos mostrados: {0}. Utilize a pesquisa para encontrar os outros.',
  OtherKindOfAsset: 'Outro tipo',
  NewSiteOfAsset: 'Novo local',
  NewAreaOfAsset: 'Nova área',
  NewPositionOfAsset: 'Nova posição',
  SearchByNumber: 'Número',
  SearchByNumberOrName: 'Número ou nome',
  SearchByNameOrDescription: 'Nome ou descrição',
}
