import {
  csConfirmMoveToArchive,
  csDelete,
  csDeleteConfirm,
  csDeleteConfirmTitle,
  csDuplicateArchiveTitle,
  phrases,
} from '#texts'
import { blockID } from './blocks.ts'
import { filterObject } from './filter-object.ts'
import { type InspStatus, inspStatus } from './job-codes.ts'
import { filterShowHideColumns } from './job-types.ts'
import { csUserRoleAccountManager, csUserRoleCertificateSignOff, csUserRoleViewerOnly } from './user-roles.ts'

/** What a user can do with a job of a list. Menus are built from these rows, and clicks are checked against them. */
export interface JobAction {
  /** Class of the menu entry. */
  name: string
  caption: string
  /** The lists that offer it, each with the role that it takes there; null for everybody who may change jobs. */
  lists: Readonly<Record<number, string | null>>
  /** The status that the job gets. */
  status?: InspStatus
  needsConnection?: true
  /** Others go on with the job: what this device holds of it is sent first. */
  handsOn?: true
  /** Asked before anything happens. {1} is the job's name. */
  question?: { title: string; text: string }
  /** Not for job types that cannot be copied. */
  makesCopy?: true
  /** Sends what only this device has of the job: for whoever made it, wherever the job stands by now. */
  sendsWork?: true
}

const { ijobsList, iJobsForApproval, iJobsApproved, iJobsArchived } = blockID
const signers = csUserRoleCertificateSignOff
const everywhere = { [ijobsList]: null, [iJobsForApproval]: null, [iJobsApproved]: null, [iJobsArchived]: null }

/** In the order of the menus. */
export const jobActions: readonly JobAction[] = [
  {
    name: 'view-job',
    caption: phrases.OpenJob,
    lists: { [ijobsList]: null, [iJobsForApproval]: signers, [iJobsApproved]: signers },
    sendsWork: true,
  },
  {
    name: 'approve-button',
    caption: phrases.SendForApproval,
    lists: { [ijobsList]: null },
    status: inspStatus.csForApprovalinspection,
    needsConnection: true,
    handsOn: true,
  },
  {
    name: 'restore-button',
    caption: phrases.Restore,
    lists: { [iJobsForApproval]: signers, [iJobsApproved]: signers, [iJobsArchived]: csUserRoleAccountManager },
    status: inspStatus.csOpeninspection,
    needsConnection: true,
  },
  {
    name: 'approved-button',
    caption: phrases.Approved,
    lists: { [iJobsForApproval]: signers },
    status: inspStatus.csCompleteinspection,
    needsConnection: true,
    handsOn: true,
  },
  {
    name: 'archive-button',
    caption: phrases.Archive,
    lists: { [ijobsList]: signers, [iJobsApproved]: signers },
    status: inspStatus.csArchivedinspection,
    needsConnection: true,
    handsOn: true,
    question: { title: csDuplicateArchiveTitle, text: csConfirmMoveToArchive },
  },
  {
    name: 'delete-button',
    caption: csDelete,
    lists: { [iJobsArchived]: signers },
    status: inspStatus.csDeletedinspection,
    question: { title: csDeleteConfirmTitle, text: csDeleteConfirm },
  },
  { name: 'copy-button', caption: phrases.Copy, lists: everywhere, makesCopy: true },
  { name: 'reissue-button', caption: phrases.ReIssue, lists: everywhere },
  {
    name: 'change-type-button',
    caption: phrases.ChangeType,
    lists: { ...everywhere, [iJobsApproved]: signers, [iJobsArchived]: signers },
    makesCopy: true,
  },
]

/** What a user with these roles can do with a job of this type in a list. `holdsWork`: some of it lies in a file here. */
export function jobActionsFor(
  list: number,
  jobType: unknown,
  roles: readonly string[],
  holdsWork = false,
): JobAction[] {
  const hidden: readonly string[] = filterObject(filterShowHideColumns, 'filterID', jobType, 'hideColumns')
  const isCopied = !hidden.includes('sHideCopyButton')
  const isViewer = roles.includes(csUserRoleViewerOnly)
  return jobActions.filter(({ lists, makesCopy, sendsWork }) => {
    if (holdsWork && sendsWork) return true
    const role = lists[list]
    return !isViewer && role !== undefined && (role === null || roles.includes(role)) && (isCopied || !makesCopy)
  })
}
