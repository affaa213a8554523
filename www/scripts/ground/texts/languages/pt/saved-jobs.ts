import type { Texts } from '../../dictionary.ts'
import { supportLink } from '../../support.ts'

export const savedJobs: Texts['savedJobs'] = {
  alertTitleCloseJobOfflineLogout: 'Dados não removidos',
  alertMsgCloseJobOfflineLogout:
    'Está offline e este dispositivo contém alterações que não foram enviadas para a nuvem. A sessão vai ser terminada, mas os seus dados ficam neste dispositivo.',
  csFileLoadAnyMessage: 'Escolha o ficheiro de trabalho que pretende abrir.',
  JobFileNotWritten:
    'Não foi possível guardar o trabalho como ficheiro, pelo que continua aberto. Liberte espaço neste dispositivo e tente novamente.',
  JobToSaveFirst: 'Só pode continuar depois de guardar o trabalho “{0}” como ficheiro.',
  JobLeftUnsent:
    'Este dispositivo contém alterações ao trabalho “{0}” que ainda não chegaram à nuvem. Abra o trabalho para as enviar e tente novamente.',
  JobNotSent:
    'Algumas alterações ao trabalho “{0}” não chegaram à nuvem. Estão seguras neste dispositivo. Verifique a ligação e tente novamente.',
  KeptWhileWorkedOn: 'A eliminação de “{0}” foi anulada, porque entretanto alguém fez alterações.',
  ChangesUndone: 'Algumas alterações em “{0}” foram anuladas, porque não tem permissão para as fazer.',
  JobNotShared:
    'O trabalho “{0}” já não é partilhado com os seus grupos de utilizadores. Se ainda precisar dele, contacte o gestor da sua conta.',
  JobNotRemoved:
    'Não foi possível remover o último trabalho deste dispositivo. Feche todas as outras páginas do Orvanta e tente novamente.',
  csOfflineJobButtonCurrent: 'Neste dispositivo',
  csOfflineJobMsg:
    'Está a trabalhar offline. Pode continuar com o trabalho aberto, criar um trabalho, ou abrir um trabalho que tenha guardado como ficheiro de texto.',
  csOfflineJobMsgCordova: 'Está a trabalhar offline. Pode abrir os trabalhos guardados neste dispositivo.',
  csOfflineJobTitle: 'Abrir um trabalho guardado',
  csOpenSavedJobMenu: 'Abrir trabalho a partir de ficheiro',
  SaveJobToFile: 'Guardar o trabalho aberto num ficheiro',
  ClearLocalData: 'Limpar este dispositivo',
  ClearLocalDataQuestion:
    'As suas alterações são enviadas para a nuvem. Em seguida, todos os dados do Orvanta são removidos deste dispositivo e terá de iniciar sessão novamente. Deseja continuar?',
  ClearLocalDataNotSent: 'Não foi possível enviar as suas alterações para a nuvem, pelo que nada foi removido. ',
  ClearLocalDataOfferFile: 'Deseja guardar o trabalho aberto como ficheiro?',
  csOfflineSavedJobListHeader: 'O trabalho “{0}” foi criado offline e guardado no ficheiro “{1}”. ',
  csOfflineSavedJobChoice: 'Deseja abri-lo a partir desse ficheiro?',
  csOfflineSavedJobDoNotOpen:
    'Os dados do ficheiro “{0}” já foram enviados para a nuvem. Em vez disso, abra o trabalho “{1}” na lista de trabalhos.',
  csSavedJobListHeader: 'O trabalho “{0}” tem no ficheiro “{1}” alterações que não foram enviadas para a nuvem. ',
  csSavedJobChoice:
    'Deseja abrir o ficheiro local ou a cópia na nuvem? Se abrir a cópia na nuvem, as alterações do ficheiro não são incluídas.',
  OtherFileChoice: 'O ficheiro que escolheu não as contém. Pretende abri-lo mesmo assim?',
  FileMayBeSent:
    'As alterações deste ficheiro do trabalho “{0}” foram guardadas em {1} às {2} e podem entretanto ter chegado à nuvem. Se o abrir, substituem lá valores mais recentes. Deseja abri-lo mesmo assim?',
  csSavedJobChoiceOffline:
    'Existe um ficheiro mais recente para este trabalho: “{0}”. O ficheiro que escolheu foi guardado em {1} às {2}. Deseja abri-lo mesmo assim?',
  sOKMsgChangeUserNS:
    'O trabalho “{0}” tem alterações que não foram enviadas para a nuvem. Deseja guardá-lo como ficheiro de texto antes de mudar de utilizador?',
  sPDMsgChangeUserNS:
    'O trabalho “{0}” tem alterações que não foram enviadas para a nuvem e não pode ser guardado como ficheiro, porque não está totalmente transferido. Selecione “OK” para mudar de utilizador e perder estas alterações, ou “Cancelar” para as manter.',
  siOSMsgChangeUserNS:
    'O trabalho “{0}” tem alterações que não foram enviadas para a nuvem e este navegador não consegue guardar ficheiros. Deseja mudar de utilizador sem uma cópia?',
  sOKMsgChangeJobNS:
    'Não foi possível guardar o trabalho “{0}” na nuvem. Deseja guardá-lo como ficheiro de texto antes de abrir “{1}”?',
  sPDMsgChangeJobNS:
    'Não foi possível guardar o trabalho “{0}” na nuvem nem como ficheiro, porque não está totalmente transferido. Selecione “OK” para abrir “{1}” e perder as alterações não guardadas, ou “Cancelar” para ficar neste trabalho.',
  siOSMsgChangeJobNS:
    'Não foi possível guardar o trabalho “{0}” na nuvem e este navegador não consegue guardar ficheiros. Deseja abrir “{1}” sem uma cópia das suas alterações?',
  sOKMsgCloseJobNS:
    'Não foi possível guardar o trabalho “{0}” na nuvem. Foi alterado pela última vez em {1} às {2}. Deseja guardá-lo como ficheiro de texto antes de o fechar?',
  sPDMsgCloseJobNS:
    'Não foi possível guardar o trabalho “{0}” na nuvem nem como ficheiro, porque não está totalmente transferido. Selecione “OK” para o fechar e perder as alterações não guardadas, ou “Cancelar” para o manter aberto.',
  siOSMsgCloseJobNS:
    'Não foi possível guardar o trabalho “{0}” na nuvem e este navegador não consegue guardar ficheiros. Deseja fechá-lo sem uma cópia das suas alterações?',
  sOKMsgNewJob:
    'Está a trabalhar offline. Deseja guardar o trabalho “{0}” como ficheiro de texto antes de criar “{1}”? Pode abrir novamente o ficheiro mais tarde.',
  sPDMsgNewJob:
    'Está a trabalhar offline e o trabalho “{0}” não pode ser guardado como ficheiro, porque não está totalmente transferido. Selecione “OK” para criar “{1}” e perder as alterações não guardadas, ou “Cancelar” para ficar neste trabalho.',
  siOSMsgNewJob:
    'Está a trabalhar offline e este navegador não consegue guardar ficheiros. Deseja criar “{1}” sem uma cópia das suas alterações a “{0}”?',
  sOKMsgOfflineJob:
    'Está a trabalhar offline. Deseja guardar o trabalho “{0}” como ficheiro de texto antes de abrir outro?',
  sPDMsgOfflineJob:
    'Está a trabalhar offline e o trabalho “{0}” não pode ser guardado como ficheiro, porque não está totalmente transferido. Selecione “OK” para abrir outro trabalho e perder as alterações não guardadas, ou “Cancelar” para ficar neste trabalho.',
  siOSMsgOfflineJob:
    'Está a trabalhar offline e este navegador não consegue guardar ficheiros. Deseja abrir outro trabalho sem uma cópia das suas alterações a “{0}”?',
  cordovaFileSection: 'Gestão do armazenamento de ficheiros da aplicação',
  cordovaFileSectionLabel: 'Ficheiros de trabalhos neste dispositivo',
  cordovaAppFileOpenJobAlertNotSynced:
    'Nota: tem de abrir um trabalho quando estiver online para sincronizar os seus dados com a nuvem.',
  cordovaFileListTableHeaders_1: 'Nome do trabalho',
  cordovaFileListTableHeaders_2: 'Nome do ficheiro',
  cordovaFileListTableHeaders_3: 'Tamanho (KB)',
  cordovaFileListTableHeaders_4: 'Alterado em',
  cordovaFileListTableHeaders_5: 'Todos os dados sincronizados com a nuvem',
  cordovaFileListTableHeaders_6: 'Eliminar',
  cordovaAppFileListCurrentOpenJob: 'Trabalho atualmente aberto',
  cordovaFileListNone: 'Não há ficheiros de trabalhos neste dispositivo.',
  cordovaTotalFileSize: 'Espaço total:',
  cordovaFileSizeUnitMB: 'MB',
  cordovaFileSizeUnitKB: 'KB',
  cordovaSendAllToCloud: 'Copiar tudo para a nuvem',
  cordovaFilesDelete: 'Eliminar os selecionados',
  cordovaFilesDeleteConfirmTitle: 'Confirmar a eliminação de ficheiros',
  cordovaFilesDeleteConfirm:
    'Tem a certeza de que deseja eliminar os ficheiros selecionados? Antes disso, é feita uma cópia de segurança destes ficheiros na nuvem.',
  cordovaFileDeleteNoneSelectedError: 'Nenhum ficheiro selecionado.',
  cordovaFileDeleteFileDoesNotExistErr: 'Não é possível eliminar. O ficheiro não existe',
  cordovaFileDeleteError: 'Erro ao eliminar o ficheiro.',
  cordovaFileDeleteSuccess: 'Ficheiro eliminado.',
  cordovaFilesDeleteError1: 'Ocorreu um erro ao eliminar ficheiros deste dispositivo. Tente novamente.',
  cordovaFilesDeleteError2:
    'Precisa de uma ligação à internet para eliminar ficheiros do seu dispositivo - não é possível fazer a cópia de segurança na nuvem. Verifique a ligação à internet e tente novamente.',
  cordovaFileUploadStarted: 'Cópia de segurança do ficheiro iniciada.',
  cordovaAllFilesUploadedToCloud:
    'Os seus ficheiros de cópia de segurança foram copiados para a nuvem. Tenha em atenção que ainda precisa de abrir os trabalhos com dados por sincronizar.',
  cordovaAppAllFilesUploadFail: 'Tem de estar online para enviar ficheiros para a nuvem.',
  cordovaViewFileModal1: 'Nome do ficheiro {0}',
  cordovaViewFileModal2Emailfile: 'Enviar uma cópia deste ficheiro por e-mail',
  cordovaAppFileCannotOpenEmailClient: 'Não tem instalado um programa de e-mail adequado.',
  cordovaAppFileOpenJobWarn:
    'Ao abrir este trabalho, o trabalho atual, {0}, é fechado. As alterações são guardadas na nuvem.',
  cordovaAppFileOpenJobError:
    'Não é possível abrir um novo trabalho, porque houve um problema ao guardar o trabalho atual na nuvem. Verifique a ligação à internet e tente novamente.',
  cordovaAppFileListCannotOpenInspection3:
    'Não pode abrir o trabalho a partir deste ficheiro, porque já tem este trabalho aberto.',
  cordovaAppFileListCannotOpenInspection: `Os dados deste ficheiro já foram enviados para a nuvem e existe uma versão mais recente do trabalho “{0}”. Abra-o na lista de trabalhos. Se precisar de ajuda, escreva para ${supportLink}`,
  cordovaAppFileListCannotOpenInspection2: `Os dados deste ficheiro já foram enviados para a nuvem e existe no armazenamento um ficheiro mais recente, “{0}”. Se precisar de ajuda, escreva para ${supportLink}`,
}
