import type { Inspection } from '#records'
import type { PhraseKey } from '#texts'
import type { FieldsOf } from '../engine/field.ts'
import type { Part } from '../engine/part.ts'
import { plain, prefixed } from '../engine/reuse.ts'

type Role = 'authoriser' | 'client' | 'constructor' | 'designer' | 'designer2' | 'inspector' | 'installation'
type Attribute = {
  [name in keyof Inspection]: name extends `${Role}${infer attribute}` ? attribute : never
}[keyof Inspection]

const person = {
  fields: {
    Name: { text: 'FullName', marks: ['jsConCk', 'jsConAdd'], w: 6, max: 200, buttons: ['searchContacts', 'myself'] },
    Position: { text: 'Position', marks: 'jsConAdd', w: 3 },
    TradingTitle: { text: 'TradingTitle', marks: 'jsConAdd', w: 6 },
    UndertakenFor: { text: 'WorkUndertakenFor', w: 6 },
  },
} satisfies Part<Record<Attribute, unknown>>

const address = {
  title: 'AddressTitle',
  fields: {
    Address1: { text: 'AddressLine1', marks: 'jsAddAdd', w: 6 },
    Address2: { text: 'AddressLine2', marks: 'jsAddAdd', w: 6 },
    Address3: { text: 'AddressLine3', marks: 'jsAddAdd', w: 6 },
    Town: { text: 'Town', marks: 'jsAddAdd', w: 3 },
    County: { text: 'County', marks: 'jsAddAdd', w: 3 },
    Postcode: { text: 'Postcode', marks: 'jsAddAdd', w: 3 },
    Country: { text: 'Country', marks: 'jsAddAdd', w: 3 },
    UPRN: { text: 'UPRN', marks: 'jsAddAdd', w: 6, buttons: ['searchUPRN'] },
  },
} satisfies Part<Record<Attribute, unknown>>

const reach = {
  title: 'TelephoneAndEmail',
  fields: {
    Telephone: { text: 'Telephone', marks: 'jsConAdd', w: 3, keys: 'tel' },
    Mobile: { text: 'Mobile', marks: 'jsConAdd', w: 3, keys: 'tel' },
    Email: { text: 'EmailAddress', marks: 'jsConAdd', w: 6, keys: 'email' },
    FaxNumber: { text: 'Fax', marks: 'jsConAdd', w: 3, keys: 'tel' },
  },
} satisfies Part<Record<Attribute, unknown>>

const registration = {
  title: 'Registration',
  fields: {
    EnrolNo: { text: 'EnrolmentNumber', marks: 'jsConAdd' },
    BranchNo: { text: 'BranchNumber', marks: 'jsConAdd' },
    UKASReg: { text: 'AccreditationNumber', marks: 'jsConAdd' },
  },
} satisfies Part<Record<Attribute, unknown>>

const signing = {
  title: 'Signature',
  fields: {
    SignaturePermission: { tick: 'PrintSignature', marks: 'jsApproveSignatureOnReports', w: 8, signature: true },
    SignOffDate: { date: 'DateSigned', w: 4, signature: true },
  },
} satisfies Part<Record<Attribute, unknown>>

const roles: Record<Exclude<Role, 'designer2'>, { title: PhraseKey; declares?: PhraseKey }> = {
  client: { title: 'Client' },
  installation: { title: 'Occupier' },
  designer: { title: 'Designer', declares: 'DeclareDesign' },
  constructor: { title: 'Constructor', declares: 'DeclareConstruction' },
  inspector: { title: 'Inspector', declares: 'DeclareInspection' },
  authoriser: { title: 'Authoriser', declares: 'DeclareAuthorisation' },
}

/** The contact section of a role on the job. The job record decides which of the attributes a role has. */
export function roleParts(role: keyof typeof roles): Part[] {
  const { title, declares } = roles[role]
  return [{ ...person, title }, address, reach, registration, { ...signing, note: declares }].map((part) =>
    prefixed(role, 'inspection', part),
  )
}

export const inspectorInstruments = {
  title: 'InstrumentsUsed',
  except: [19, 30],
  fields: {
    inspectorTIContinuity: { filled: 'ContinuityInstrument', marks: 'jsTI', w: 6 },
    inspectorTIInsRes: { filled: 'InsulationInstrument', marks: 'jsTI', w: 6 },
    inspectorTILoop: { filled: 'LoopInstrument', marks: 'jsTI', w: 6 },
    inspectorTIRCD: { filled: 'RCDInstrument', marks: 'jsTI', w: 6 },
    inspectorTIElectrode: { filled: 'ElectrodeInstrument', marks: 'jsTI', w: 6 },
    inspectorTIOther: { filled: 'OtherInstrument', marks: 'jsTI', w: 6 },
  } satisfies FieldsOf<Inspection>,
} satisfies Part

/** The person who took part in a site induction. */
export const inductee = {
  person: {
    title: 'InductedPerson',
    only: [19],
    fields: {
      inspectorSifFullName: { text: 'FullName', w: 6, must: true },
      inspectorSifDateOfBirth: { date: 'DateOfBirth', w: 3 },
      inspectorSifTelephone: { text: 'Telephone', w: 3, keys: 'tel' },
      inspectorSifEmployedBy: { text: 'EmployedBy', w: 6 },
      inspectorSifTradeOrOccupation: { text: 'TradeOrOccupation', w: 6 },
      inspectorSifFullAddress: { area: 'HomeAddress' },
      inspectorSifFullAddressAlt: { area: 'OtherAddress' },
      inspectorSifNextOfKin: { text: 'NextOfKin', w: 6 },
      inspectorSifMedicalCond: { text: 'MedicalConditions', w: 6 },
      inspectorSifRelevantInfo: { area: 'OtherRelevantInformation' },
    },
  },
  induction: {
    title: 'Induction',
    only: [19],
    fields: {
      inspectorSifContractName: { text: 'ContractName', w: 6 },
      inspectorSifContractNo: { text: 'ContractNumber', w: 3 },
      inspectorSifDateOfInduction: { date: 'DateOfInduction', w: 3, result: true },
      inspectorSifInductionGivenBy: { text: 'InductionGivenBy', w: 6 },
      inspectorSifInductionScore: { text: 'InductionScore', w: 3, result: true },
      inspectorSifSignature: { text: 'SignedWithName', w: 3, signature: true },
    },
  },
} satisfies Record<string, Part<Inspection>>

/** A second designer is typed in, never copied from the address book. */
export const secondDesigner = (): Part[] =>
  [{ ...person, title: 'SecondDesigner' as const }, address, reach, signing].map((part) =>
    plain(prefixed('designer2', 'inspection', part)),
  )
