import type { Texts } from '../../dictionary.ts'

export const session: Texts['session'] = {
  AccountNotVerified:
    'A sua conta ainda não está ativa. Abra a ligação no e-mail que lhe enviámos e inicie sessão novamente.',
  JobsOfAnotherUser:
    'Está offline e os trabalhos neste dispositivo pertencem a {0}. Precisa de uma ligação para iniciar sessão com outro utilizador.',
  JobsNotChangedYet:
    'A ligação perdeu-se antes de os seus trabalhos chegarem, pelo que este dispositivo ainda contém os trabalhos do último utilizador. Inicie sessão novamente quando estiver online.',
  UnsentWorkOfLastUser:
    '{0} tem neste dispositivo alterações que ainda não foram enviadas para a nuvem. Para as enviar, inicie sessão como {0}. Se continuar, perdem-se.',
  UnsentWorkKeep: 'Manter as alterações',
  UnsentWorkLose: 'Continuar sem elas',
  LogoutKeepsJobs: 'Os trabalhos que abriu neste dispositivo ficam aqui e pode continuar a abri-los sem ligação.',
  LogoutKeepsLastJob: 'O último trabalho que abriu fica neste dispositivo e pode continuar a abri-lo sem ligação.',
  LogoutClearsDevice: 'Remover deste dispositivo todos os dados do Orvanta',
  LogoutOffline: 'Está offline. Precisa de uma ligação para voltar a iniciar sessão.',
  LogoutUnsent:
    'Algumas alterações neste dispositivo não chegaram à nuvem. Para as enviar, volte a iniciar sessão aqui antes que outra pessoa o faça.',
  LogoutOnly: 'Apenas terminar sessão',
  LogoutAndClear: 'Remover os dados e terminar sessão',
  DatabaseNotOpen:
    'Não é possível abrir os registos neste dispositivo. Primeiro, termine a sessão e inicie-a de novo. Se isso não resolver, remova os dados do dispositivo: os seus trabalhos voltam depois a partir da nuvem.',
  DatabaseLosesUnsent: 'As alterações que não foram enviadas para a nuvem perdem-se definitivamente.',
  DatabaseDeleteAnyway: 'Remover mesmo assim',
  PageNotFound: 'Esta página não existe',
  PageNotFoundHint: 'O endereço pode ser antigo ou estar mal escrito. Inicie sessão para ir para os seus trabalhos.',
}
