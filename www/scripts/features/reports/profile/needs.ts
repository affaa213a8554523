/** What the printed report would lack: somebody who signs, the user's signature, the company's logos. */
import { type FilterFlag, filterType } from '#config'
import { isLinked } from '#contacts'
import type { Board, Inspection, MasterPerson } from '#records'

export type Signer = 'authoriser' | 'constructor' | 'designer' | 'inspector'

export interface Profile {
  user: Partial<MasterPerson>
  company: Partial<MasterPerson>
  /** None on the lists of jobs. */
  job: Partial<Inspection> | undefined
  /** The flags of the job's type. */
  flags: readonly FilterFlag[]
  boards: readonly Partial<Board>[]
  isManager: boolean
  wantsSignatures: boolean
}

/** Who signs for a job type, by the first flag that it holds. */
const signers: readonly (readonly [FilterFlag, readonly Signer[]])[] = [
  ['bSignOffACID', ['authoriser', 'constructor', 'designer', 'inspector']],
  ['bSignOffCID', ['constructor', 'designer', 'inspector']],
  ['bSignOffAI', ['authoriser', 'inspector']],
]

function editProfileModalCheckJobSectionsForPerson({ job, user, boards, flags }: Profile) {
  if (!job) return { empty: [], isOnJob: false }
  const [flag, roles = ['inspector'] as const] = signers.find(([name]) => flags.includes(name)) ?? []
  const isRequired: Record<Signer, unknown> = {
    authoriser: flag === 'bSignOffAI' || job.inspectionAddAuthoriser,
    constructor: !job.inspectionSingleSignature,
    designer: !job.inspectionSingleSignature,
    inspector: job.filterID !== filterType.iPATFilter,
  }
  const links = [...roles.map((role) => job[`${role}PersonID`]), ...boards.map((board) => board.boardPersonID)]
  return {
    empty: roles.filter((role) => isRequired[role] && !isLinked(job[`${role}PersonID`]) && !job[`${role}Name`]),
    isOnJob: isLinked(user.personID) && links.includes(user.personID),
  }
}

export interface Needs {
  /** Sections of the job that name nobody. */
  emptySections: Signer[]
  signature: boolean
  /** Whether the company's logos and colour are this user's matter. A logo of his own stands in for both. */
  keepsLogos: boolean
  accreditationLogo: boolean
  companyLogo: boolean
}

export function profileNeeds(profile: Profile): Needs {
  const { user, company, isManager, wantsSignatures } = profile
  const { empty, isOnJob } = editProfileModalCheckJobSectionsForPerson(profile)
  const keepsLogos = isManager && !user.regImageFile && !user.addImageFile
  return {
    emptySections: wantsSignatures ? empty : [],
    signature: wantsSignatures && isOnJob && !user.sigImageFile,
    keepsLogos,
    accreditationLogo: keepsLogos && !company.regImageFile,
    companyLogo: keepsLogos && !company.addImageFile,
  }
}

/** In the order of the dialog. */
export const steps = ['signers', 'signature', 'accreditation', 'logo', 'colour', 'confirm'] as const
export type Step = (typeof steps)[number]

/** The steps that have something to ask; for who chose to edit his details, all that are his. */
export function stepsFor(needs: Needs, hasDefaultColour: boolean, isEditing: boolean): Step[] {
  const { emptySections, signature, keepsLogos, accreditationLogo, companyLogo } = needs
  const asks: Record<Step, boolean> = {
    signers: emptySections.length > 0,
    signature: signature || isEditing,
    accreditation: accreditationLogo || (keepsLogos && isEditing),
    logo: companyLogo || (keepsLogos && isEditing),
    colour: keepsLogos && (hasDefaultColour || isEditing),
    confirm: true,
  }
  return steps.filter((step) => asks[step])
}

/** The colour alone is no reason to hold a report up. */
export const checkDisplayEditProfileModal = (needs: Needs): boolean => stepsFor(needs, false, false).length > 1
