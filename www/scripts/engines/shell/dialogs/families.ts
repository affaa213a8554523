import type { ModalID } from '#config'
import type { Dialogs } from './entry.ts'

interface Family {
  ids: readonly ModalID[]
  load: () => Promise<Dialogs>
}

/** Where the dialogs stand. A family is loaded when one of its dialogs is first opened. */
export const families: readonly Family[] = [
  {
    ids: [
      'pat-edit-auth',
      'pat-edit-client',
      'pat-cable-calc',
      'pat-asset-desc-search',
      'pat-add-option',
      'pat-bluetooth',
      'rqm-330connect1',
      'rqm-330connect2',
      'rqm-330-remote-control',
      'pat-change-company-reg',
      'pat-data-import',
      'pat-data-importpart2',
      'pat-data-export',
      'new-ShortNameModal',
    ],
    load: async () => (await import('./bodies/appliances.ts')).appliances,
  },
  {
    ids: ['new-asset-modal', 'newlink-asset-modal'],
    load: async () => (await import('./bodies/assets.ts')).assets,
  },
  {
    ids: [
      'new-board-modal',
      'choose-Board-Supply',
      'set-board-display-order',
      'change-supply-modal',
      'new-supply-modal',
    ],
    load: async () => (await import('./bodies/boards.ts')).boards,
  },
  {
    ids: ['gen-modal', 'new-other-modal', 'new-other-area-modal'],
    load: async () => (await import('./bodies/cells.ts')).cells,
  },
  {
    ids: [
      'new-multiple-circuit-modal',
      'new-circuit-modal',
      'new-other-circuit-modal',
      'new-circuit-default-modal',
      'set-circuit-default-modal',
      'set-rcd-default-modal',
      'new-ainfo-modal',
      'new-cpc-modal',
    ],
    load: async () => (await import('./bodies/circuits.ts')).circuits,
  },
  {
    ids: [
      'contact-search-modal',
      'user-search-modal',
      'contact-search-modal-extended',
      'uprn-search-modal',
      'contact-duplicate-search-modal',
      'new-person-modal',
      'new-ti-modal',
    ],
    load: async () => (await import('./bodies/contacts.ts')).contacts,
  },
  {
    ids: [
      'new-inspection-modal',
      'copy-job-modal',
      'reissue-job-modal',
      'change-job-type-modal',
      'choose-board-circuit-modal',
      'import-local-job-modal',
      'inspection-history-modal',
      'checklist-not-chosen-warning-modal',
      'reg-not-chosen-warning-modal',
      'delete-files-progress-modal',
      'change-langauge-modal',
    ],
    load: async () => (await import('./bodies/jobs.ts')).jobs,
  },
  {
    ids: [
      'change-obs-order',
      'add-auto-obs-modal',
      'rm-auto-obs-modal',
      'search-phrase-modal',
      'obs-obs-text-search',
      'search-si-phrase-modal',
      'set-default-modal',
    ],
    load: async () => (await import('./bodies/observations.ts')).observations,
  },
  {
    ids: ['edit-profile-modal'],
    load: async () => (await import('./bodies/profile.ts')).profile,
  },
  {
    ids: [
      'preview-report-modal',
      'monitor-sync-modal',
      'preview-report-options',
      'downloaded-tables-modal',
      'upload-tables-modal',
      'download-table-progress-modal',
    ],
    load: async () => (await import('./bodies/reports.ts')).reports,
  },
  {
    ids: [
      'bluetooth-storage-modal',
      'bluetooth-storage-modalHV',
      'HWN57RModal',
      'getdata-modal',
      'qvb-bluetooth',
      'new-test-modal',
      'tempCorrectionModal',
    ],
    load: async () => (await import('./bodies/testers.ts')).testers,
  },
]
