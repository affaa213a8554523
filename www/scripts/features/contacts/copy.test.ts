import { expect, test, vi } from 'vitest'

vi.mock('#content', () => ({ findBlock: () => undefined }))
vi.mock('#store', async (original) => ({ ...(await original<object>()), getLocalStore: () => null }))

import { loadTexts } from '#texts'

await loadTexts('EN')
const { contactFrom, sectionFrom, sectionFromSection } = await import('./copy.ts')

const gone = '*|*'
const company = { email: 'office@orr.test', telephone: '01632 1', mobile: '', town: 'Wexcombe', postcode: 'WX1 1AA' }

test.each([
  [
    'what the contact lacks is cleared',
    'client',
    { personID: 'a', name: 'Ann' },
    { clientPersonID: 'a', clientName: 'Ann', clientEmail: gone, clientPostcode: gone },
  ],
  [
    'work is undertaken for the firm',
    'client',
    { name: 'Ann', tradingTitle: 'Orr &amp; Co' },
    { clientUndertakenFor: 'Orr &amp; Co' },
  ],
  ['without a firm for the person', 'client', { name: 'Ann' }, { clientUndertakenFor: 'Ann' }],
  ['for nobody', 'client', { email: 'a@b.test' }, { clientUndertakenFor: gone }],
  [
    'the company never stands in for a client',
    'installation',
    { name: 'Ann' },
    { installationEmail: gone, installationTown: gone },
  ],
  [
    'it stands in for an inspector, field by field',
    'inspector',
    { name: 'Ann' },
    { inspectorEmail: 'office@orr.test', inspectorMobile: gone, inspectorTown: 'Wexcombe' },
  ],
  [
    'a group comes whole from one source',
    'inspector',
    { mobile: '07700 1', postcode: 'WX9' },
    { inspectorMobile: '07700 1', inspectorTelephone: gone, inspectorPostcode: 'WX9', inspectorTown: gone },
  ],
  [
    'a user decides himself on his signature',
    'authoriser',
    { privateUserID: '7' },
    { authoriserSignaturePermission: false },
  ],
  ['another contact signs', 'authoriser', { name: 'Ann' }, { authoriserSignaturePermission: true }],
] as const)('a contact in a section: %s', (_what, role, person, expected) => {
  expect(sectionFrom(person, role, company)).toMatchObject(expected)
})

test('without details of the company nobody signs unasked, and a section gets only fields that it has', () => {
  expect(sectionFrom({ name: 'Ann' }, 'inspector')).toMatchObject({ inspectorSignaturePermission: false })
  expect(sectionFrom({ name: 'Ann', enrolNo: '5', position: 'Owner' }, 'client')).not.toHaveProperty('clientPosition')
})

test.each([
  ['client', ['enrolNo', 'branchNo', 'ukasreg']],
  ['designer', ['enrolNo', 'branchNo', 'ukasreg']],
  ['installation', ['enrolNo', 'branchNo', 'ukasreg', 'position']],
  ['inspector', []],
] as const)('a %s saved to the address book leaves alone what the section does not know', (role, untouched) => {
  const values = contactFrom({ [`${role}Name`]: 'Ann', [`${role}PersonID`]: 'other' }, role)
  expect(values).toMatchObject({ name: 'Ann', email: gone })
  expect(values).not.toHaveProperty('personID')
  for (const field of ['enrolNo', 'branchNo', 'ukasreg', 'position'])
    expect(field in values, field).toBe(!(untouched as readonly string[]).includes(field))
})

test('sections are copied with their contact; only inspector and authoriser share a registration', () => {
  const job = { installationPersonID: 'a', installationName: 'Ann', inspectorEnrolNo: '5', inspectorName: 'Bo' }
  expect(sectionFromSection(job, 'installation', 'client')).toMatchObject({
    clientPersonID: 'a',
    clientName: 'Ann',
    clientUndertakenFor: 'Ann',
    clientTown: gone,
  })
  expect(sectionFromSection(job, 'inspector', 'authoriser')).toMatchObject({
    authoriserPersonID: gone,
    authoriserEnrolNo: '5',
  })
})

test.each([
  ['a colleague', { inspectorPersonID: 'a', authoriserPersonID: 'b' }, { authoriserSignaturePermission: false }],
  ['somebody of no address book', { authoriserPersonID: 'b' }, { authoriserSignaturePermission: false }],
])('nobody signs by the approval of the one before: %s', (_who, people, expected) => {
  const job = { ...people, authoriserSignaturePermission: true }
  expect(sectionFromSection(job, 'inspector', 'authoriser')).toMatchObject(expected)
})

test('who stood there before keeps his approval', () => {
  const job = { inspectorPersonID: 'a', authoriserPersonID: 'a' }
  expect(sectionFromSection(job, 'inspector', 'authoriser')).not.toHaveProperty('authoriserSignaturePermission')
})
