import type { Texts } from '../../dictionary.ts'

export const reports: Texts['reports'] = {
  ShowOptions: 'Mostrar opciones',
  JobHasNoReport: 'Este tipo de trabajo no tiene informe.',
  ReportNotSent:
    'No se ha creado el informe, porque algunos de sus cambios no han llegado a la nube. Están seguros en este dispositivo. Compruebe su conexión y vuelva a intentarlo.',
  OpenJobBeforeReport:
    'Este dispositivo contiene cambios de este trabajo que todavía no han llegado a la nube. Abra el trabajo para enviarlos y consulte desde allí la vista previa del informe.',
  NoBoardToPrint:
    "No hay ningún cuadro para imprimir. Un cuadro se imprime cuando sus datos de 'Alimentado desde' están rellenos.",
  NoSupplyToPrint: "No hay ningún suministro para imprimir. Añada uno en 'Suministro y puesta a tierra'.",
  NoPDFInPage:
    "Este navegador no puede mostrar un PDF dentro de la página. Utilice el botón 'Informes' de la parte superior de la página para descargar un informe.",
  RightClickOnPDF: 'Haga clic con el botón derecho en el PDF para guardarlo o imprimirlo',
  ReportIncomplete: 'Este informe está incompleto. No lo emita: cierre este mensaje y vuelva a crearlo.',
  ViewIncompleteReport: 'Ver el informe incompleto',
  PrintTestGroups: 'Vista previa de la lista de grupos de ensayos',
  PrintFromDevice: 'Imprimir desde este dispositivo',
  PrintFromDeviceHint: 'No necesita conexión: un certificado sencillo para firmar a mano.',
  MadeOnDevice: 'Creado el {0} a partir de los registros del dispositivo del inspector.',
  CertificateItem: 'Punto',
  NoCertificate: 'No hay ningún certificado que mostrar',
  OpenJobForCertificate:
    "Abra el trabajo, vaya a 'Vista previa del informe' y seleccione 'Imprimir desde este dispositivo'.",
  JobNotWholeOnDevice:
    'No se ha podido leer todo este trabajo en este dispositivo. Ábralo con conexión y vuelva a intentarlo.',
}
