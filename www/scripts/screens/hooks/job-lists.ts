/*
 * Shows or hides the buttons of the job lists by the user's roles. Each list in the table gets a
 * fill hook under its block ID, and the roles are asked anew whenever that hook runs.
 */
import { blockID, csUserRoleAccountManager, csUserRoleCertificateSignOff } from '../../config/index.ts'
import type { BlockHooks } from '../../content/index.ts'
import { hasRole } from '../place.ts'

interface JobList {
  /** Row buttons for those who sign certificates off. */
  signOff: readonly string[]
  /** Row buttons for account managers. */
  managers?: readonly string[]
  /**
   * Left out, it counts as false, and the button for a new job is hidden.
   */
  takesNewJobs?: boolean
}

const lists: Readonly<Record<number, JobList>> = {
  [blockID.ijobsList]: { signOff: ['archive-button'], takesNewJobs: true },
  [blockID.iJobsArchived]: {
    signOff: ['delete-button'],
    managers: ['restore-archive-button'],
  },
  [blockID.iJobsForApproval]: {
    signOff: ['view-job', 'restore-button', 'approved-button'],
  },
  [blockID.iJobsApproved]: { signOff: ['view-job', 'restore-button', 'archive-button'] },
}

/**
 * Works both ways, so a button hidden for one role comes back for another. An empty list of marks
 * changes nothing.
 */
const offer = (marks: readonly string[], offered: boolean): void => {
  for (const mark of marks)
    for (const button of document.querySelectorAll(`.${mark}`)) button.classList.toggle('hide', !offered)
}

/** What the user's roles allow him to do with the jobs of a list. */
function openList({ signOff, managers = [], takesNewJobs = false }: JobList): void {
  offer(signOff, hasRole(csUserRoleCertificateSignOff))
  offer(managers, hasRole(csUserRoleAccountManager))
  offer(['display-new-inspection-modal'], takesNewJobs)
}

/**
 * The hooks find only buttons that are in the document when they run.
 */
export const jobListHooks = (): Record<number, BlockHooks> =>
  Object.fromEntries(
    Object.entries(lists).map(([block, list]) => [block, { fBlockFillFunction: () => openList(list) }]),
  )
