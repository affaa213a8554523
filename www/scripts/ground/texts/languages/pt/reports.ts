import type { Texts } from '../../dictionary.ts'

export const reports: Texts['reports'] = {
  ShowOptions: 'Mostrar opções',
  JobHasNoReport: 'Este tipo de trabalho não tem relatório.',
  ReportNotSent:
    'O relatório não foi criado, porque algumas das suas alterações não chegaram à nuvem. Estão seguras neste dispositivo. Verifique a ligação e tente novamente.',
  OpenJobBeforeReport:
    'Este dispositivo contém alterações a este trabalho que ainda não chegaram à nuvem. Abra o trabalho para as enviar e pré-visualize depois o relatório a partir daí.',
  NoBoardToPrint:
    'Não há nenhum quadro para imprimir. Um quadro só é impresso quando os dados em “Alimentado a partir de” estão preenchidos.',
  NoSupplyToPrint: 'Não há nenhuma alimentação para imprimir. Adicione uma em “Alimentação e ligação à terra”.',
  NoPDFInPage:
    'Este navegador não consegue mostrar um PDF dentro da página. Clique no botão dos relatórios, no topo da página, para transferir um relatório.',
  RightClickOnPDF: 'Clique com o botão direito no PDF para o guardar ou imprimir',
  ReportIncomplete: 'Este relatório está incompleto. Não o emita: feche esta mensagem e crie-o novamente.',
  ViewIncompleteReport: 'Ver relatório incompleto',
  PrintTestGroups: 'Pré-visualizar lista de grupos de ensaios',
  PrintFromDevice: 'Imprimir a partir deste dispositivo',
  PrintFromDeviceHint: 'Não precisa de ligação: um certificado simples para assinar à mão.',
  MadeOnDevice: 'Criado em {0} a partir dos registos no dispositivo do inspetor.',
  CertificateItem: 'Ponto',
  NoCertificate: 'Não há nenhum certificado para mostrar',
  OpenJobForCertificate:
    'Abra o trabalho, vá a “Pré-visualizar relatório” e selecione “Imprimir a partir deste dispositivo”.',
  JobNotWholeOnDevice:
    'Não foi possível ler todo este trabalho neste dispositivo. Abra-o quando estiver online e tente novamente.',
}
