import { on } from '#base'
import { joinFeature } from '#content'
import { formsAsks } from '#forms'
import type { MasterCompanyAtomicTest } from '#records'
import { screensAsks } from '#screens'
import { registerDialogs } from '#shell'
import { databaseOpened, traced } from '#store'
import { syncAsks } from '#sync'
import type { EventRow } from './events.ts'
import { designView } from './groups/design-view.ts'
import { saveTestGroupControl } from './groups/save.ts'
import { editContact, saveContact } from './job/contacts.ts'
import { clickPATMainMenu } from './job/menu.ts'
import { GetSelectedPATRegCompliedWith, MakeThisPATRegsMyCompanySetting } from './job/regulations.ts'
import { joinKeypad } from './keypad/keypad.ts'
import { createPATTestSectionsPage } from './page/draw.ts'
import { testPageEvents } from './page/events.ts'
import { recoverTyped, refillTestPage } from './page/save.ts'
import { judgeFormerPasses } from './results/document.ts'
import { joinRun, runEvents } from './run/dialog.ts'
import { runView } from './run/run-view.ts'
import { toolEvents } from './tool-events.ts'

const jobEvents: readonly EventRow[] = [
  ['click', '.pat-menu-item', clickPATMainMenu],
  ['click', '.make-company-regulations', MakeThisPATRegsMyCompanySetting],
  ['click', '.JsEditContact', () => editContact('authoriser')],
  ['click', '.JsEditContact2', () => editContact('client')],
  ['click', '.jsSavePATClient', saveContact],
]

/** Appliance tests: the test page and the editor of the company's test groups. */
export function joinAppliance(): void {
  joinFeature('appliance')
  registerDialogs(
    [
      'pat-edit-auth',
      'pat-edit-client',
      'pat-cable-calc',
      'pat-asset-desc-search',
      'pat-add-option',
      'pat-new-appliance',
      'pat-change-company-reg',
      'pat-bluetooth',
      'rqm-330connect1',
      'rqm-330connect2',
      'rqm-330-remote-control',
    ],
    () => import('./dialog-bodies.ts'),
  )
  screensAsks.createPATTestSectionsPage.answer(createPATTestSectionsPage)
  screensAsks.GetPATSectionHTML.answer(({ assetType }, view, tests) =>
    (view === 'RUN_VIEW' ? runView : designView)(assetType, tests as MasterCompanyAtomicTest[]),
  )
  screensAsks.GetSelectedPATRegCompliedWith.answer(GetSelectedPATRegCompliedWith)
  formsAsks.saveTestGroupControl.answer(saveTestGroupControl)
  syncAsks.refillTestPage.answer(refillTestPage)
  joinKeypad()
  joinRun()
  for (const [type, selector, act] of [...jobEvents, ...testPageEvents, ...toolEvents, ...runEvents])
    on(type, selector, (event, element) => void act(element, event))
  void databaseOpened.then(recoverTyped)
  databaseOpened.then(judgeFormerPasses).catch(traced('judgeFormerPasses'))
}
