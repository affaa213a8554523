/*
 * Holds short Icelandic labels, progress words and refusal messages for boards, circuits, supplies
 * and RCDs, as fixed strings whose numbered slots are left for the caller to fill.
 */
import type { Texts } from '../../dictionary.ts'

/**
 * CircuitUsesRCDAhead and CircuitsUseRCDsAhead are separate because Icelandic changes the verb and
 * pronoun with number: 'er' and 'hennar' for one circuit, 'eru' and 'þeirra' for several. In both,
 * {0} is what the supply board cannot be changed for and {1} names the circuits, so edit them as a
 * pair.
 */
export const installation: Texts['installation'] = {
  Adding: 'Bæti við...',
  AddingCircuit: 'Bæti við straumrás {0}',
  AddingSupply: 'Bæti við aðveitu {0}',
  CircuitTemplateLinks: 'Tengingar sniðmáts straumrásar',
  CircuitUsesRCDAhead:
    'Ekki er hægt að breyta aðveitutöflu fyrir {0}, því straumrásin {1} er með RCD-rofa á núverandi aðveiturás. Veldu fyrst auðu færsluna sem RCD-rofa hennar.',
  CircuitsUseRCDsAhead:
    'Ekki er hægt að breyta aðveitutöflu fyrir {0}, því straumrásirnar {1} eru með RCD-rofa á núverandi aðveiturás. Veldu fyrst auðu færsluna sem RCD-rofa þeirra.',
  Checking: 'Athuga...',
  Deleting: 'Eyði...',
  ExportChart: 'Flytja út {0}',
  NothingWasChanged: 'Þetta tókst ekki og engu var breytt. Reyndu aftur.',
  SetDefaults: 'Setja sjálfgildi',
  DeleteThisBoard: 'Eyða þessari töflu',
  DeleteThisCircuit: 'Eyða þessari straumrás',
  DeleteThisString: 'Eyða þessari panelaröð',
  DeleteThisRCD: 'Eyða þessum RCD-rofa',
  OpenTheRCD: 'Opna RCD-rofann',
  AllKindsOfUnit: 'Allar tegundir eininga',
  AllAreas: 'Öll svæði',
}
