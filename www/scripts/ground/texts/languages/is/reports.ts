/*
 * Gives the Icelandic messages and labels for previewing, downloading and printing reports,
 * including why a report cannot be made and what the user can do next. All are fixed strings, and
 * MadeOnDevice alone has a slot to fill.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * OpenJobForCertificate quotes the label held in PrintFromDevice, 'Prenta úr þessu tæki', so
 * renaming one means changing the other. ReportNotSent and OpenJobBeforeReport both concern
 * changes that have not reached the cloud, but their remedies differ: check the connection and
 * retry, or open the job so that its changes are sent.
 */
export const reports: Texts['reports'] = {
  ShowOptions: 'Sýna valkosti',
  JobHasNoReport: 'Þessi tegund verks hefur enga skýrslu.',
  ReportNotSent:
    'Skýrslan var ekki búin til, því sumar breytingar þínar hafa ekki borist í skýið. Þær eru öruggar í þessu tæki. Athugaðu nettenginguna og reyndu svo aftur.',
  OpenJobBeforeReport:
    'Í þessu tæki eru breytingar á þessu verki sem hafa ekki enn borist í skýið. Opnaðu verkið til að senda þær og forskoðaðu svo skýrsluna þaðan.',
  NoBoardToPrint:
    'Engin tafla er til að prenta. Tafla er prentuð þegar upplýsingarnar undir „Aðveita frá“ hafa verið fylltar út.',
  NoSupplyToPrint: 'Engin aðveita er til að prenta. Bættu henni við undir „Aðveita og jarðtenging“.',
  NoPDFInPage:
    'Þessi vafri getur ekki sýnt PDF-skjal inni á síðunni. Smelltu á skýrsluhnappinn efst á síðunni til að sækja skýrslu.',
  RightClickOnPDF: 'Hægrismelltu á PDF-skjalið til að vista það eða prenta',
  ReportIncomplete: 'Þessi skýrsla er ófullgerð. Ekki gefa hana út: lokaðu þessum skilaboðum og búðu hana til aftur.',
  ViewIncompleteReport: 'Skoða ófullgerða skýrslu',
  PrintTestGroups: 'Forskoða lista yfir prófahópa',
  PrintFromDevice: 'Prenta úr þessu tæki',
  PrintFromDeviceHint: 'Þarf enga nettengingu: einfalt vottorð til að undirrita með eigin hendi.',
  MadeOnDevice: 'Búið til {0} úr gögnum í tæki skoðunarmannsins.',
  CertificateItem: 'Atriði',
  NoCertificate: 'Ekkert vottorð er til að sýna',
  OpenJobForCertificate: 'Opnaðu verkið, farðu í „Forskoða skýrslu“ og veldu „Prenta úr þessu tæki“.',
  JobNotWholeOnDevice:
    'Ekki var hægt að lesa allt verkið í þessu tæki. Opnaðu það þegar þú hefur nettengingu og reyndu svo aftur.',
}
