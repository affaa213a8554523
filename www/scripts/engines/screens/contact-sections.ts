import { blockID } from '#config'

/** Sections of the job that hold a person with his address: he may come from the address book or go into it. */
export const contactSections: readonly number[] = [
  blockID.iclientDetails,
  blockID.iinstallationDetails,
  blockID.idesignerDetails,
  blockID.iinspectorDetails,
  blockID.iconstructorDetails,
  blockID.iauthoriserDetails,
]

export const isContactSection = (block: number): boolean => contactSections.includes(block)
