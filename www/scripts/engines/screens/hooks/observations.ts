import { blockID } from '#config'
import type { BlockHooks } from '#content'
import { ifJoined } from '#shell'
import { getLocalStore } from '#store'
import { asks } from '../asks.ts'
import { restrictPrivatePersonPermissions } from '../profile/permissions.ts'

async function fillPlaceOfObservation(block: number): Promise<void> {
  restrictPrivatePersonPermissions()
  ifJoined(asks.fillSIGroupDDL, block)
  ifJoined(asks.returnscheduleItemIDLocal, getLocalStore('observationGUID'))
  await ifJoined(asks.fillBoardCircuitDDLs, block, 'ddlObsBoard', 'ddlObsCircuit', null)
}

async function fillObservation(): Promise<void> {
  await fillPlaceOfObservation(blockID.iObservationDetails)
  const assets = await ifJoined(asks.returnObsAssetList)
  if (assets) ifJoined(asks.InsertItemsToDll, assets, '.ddlObsAsset')
  ifJoined(asks.HideObsPlaceHolderText)
}

export const observationHooks: Readonly<Record<number, BlockHooks>> = {
  [blockID.ilightingDetails]: { fBlockDataFillFunction: () => fillPlaceOfObservation(blockID.ilightingDetails) },
  [blockID.iObservationDetails]: { fBlockDataFillFunction: fillObservation },
}
