/*
 * Checks who may read, change, sign, copy and delete what, by sending calls and rows to a running
 * test service as the app's devices do. Most tests enter or join users, let them act through
 * `call`, `upload` or the helpers `send` and `change`, and then compare the answer with what the
 * service's books, blobs or accounts really hold. Set-up that must not depend on a user's rights
 * goes straight into the books or accounts instead. The one `service` serves all tests here, so a
 * switch set on a company or a mocked clock has to be put back.
 */
import { expect, test, vi } from 'vitest'
import { tableIdent } from '#config'
import type { Row } from '#engines/sync/answers.ts'
import type { User } from './accounts.ts'
import { addUserContact } from './own-contact.ts'
import { setLink } from './sync/members.ts'
import { jobTable, tableOf } from './sync/tables.ts'
import { type Client, testService } from './test-service.ts'

const { ciBoardTable, ciInspectionGroupTable, ciInspectionTable, ciMasterPersonTable, ciObservationTable } = tableIdent
const service = testService()

/** The demonstration company's condition report. */
const job = 1001
/**
 * Looked up anew at each use, so a test compares with what the service holds at that moment.
 */
const books = () => service.standin.service.books(1)
/**
 * Takes the first row in the shelf's own order. The cast hides that an empty shelf would give
 * undefined.
 */
const first = (tableID: number, inJob?: number): Row =>
  [...books().shelf(tableOf(tableID), inJob).rows.values()][0] as Row
/**
 * Gives undefined where no such file is kept, which tells a missing file from one with other
 * contents.
 */
const blob = (container: string, name: string) => service.standin.service.blobs.get(container, name)?.bytes.toString()

/**
 * Sends a file in the two steps of the app: first its contents as one slice, then the call that
 * files it. The second call is made even if the slice was refused.
 */
async function send({ call }: Client, file: object, text: string): Promise<string> {
  const slice = await call('UploadFileSlice', { ...file, upSlice: text }, 'ReportRouter')
  const { value } = (await call('UploadFileV42', file, 'ReportRouter')) as { value: string }
  // A refusal of the slice wins over the answer to the second call, so a caller sees 'OK' only if
  // both steps went through.
  return slice === 'OK' ? value : String(slice)
}

test('files are replaced and removed by their own company only, and reports by nobody', async () => {
  // The rival belongs to company 2, while the job and the contact used below are company 1's.
  const [owner, rival] = [await service.enter(0), await service.join(2, 'rival@example.org')]
  const personID = String(first(ciMasterPersonTable).personID)
  const document = { sContainer: 'extsections', blobFileName: `${job}|ext|0|plan.pdf`, iInspection: job, iTable: 41 }
  const signature = { sContainer: 'signatures', blobFileName: `${personID}|sig|0|own.png`, iTable: ciMasterPersonTable }
  // The same name for the job after this one: 1002 in place of 1001.
  const next = { ...document, blobFileName: `${job + 1}|ext|0|plan.pdf` }

  // Names follow from the job's number, so a stranger could be there before the first document.
  for (const file of [document, next, { ...next, iInspection: null, iTable: ciMasterPersonTable }])
    expect(await send(rival, file, 'theirs')).toContain('not shared')
  // The owner goes first, so that the rival's attempt meets a file that exists.
  for (const file of [document, signature]) {
    expect(await send(owner, file, 'ours')).toBe('OK')
    expect(await send(rival, file, 'theirs')).toContain('not shared')
  }
  // A record of his own that names the file, under the same id.
  await rival.upload(ciMasterPersonTable, [{ personID, sigImageFile: signature.blobFileName }])
  // The answer is not looked at; whether the file survived shows in the comparison of contents
  // below.
  await rival.call('DeleteBlob', { ...signature, gDeleteID: personID })
  expect(await rival.call('RotateBlob', { ...signature, gRotateID: personID, sAngle: '90' })).toBeNull()
  // Compares contents and not mere presence, so a file replaced by 'theirs' would fail here too.
  expect([blob('extsections', document.blobFileName), blob('signatures', signature.blobFileName)]).toEqual([
    'ours',
    'ours',
  ])

  // Nor does a stranger read a document whose name he guesses.
  const read = async (token: string) => {
    // The name holds the character |, which has to be escaped in a path.
    const name = encodeURIComponent(document.blobFileName)
    const headers = { 'x-zumo-auth': token }
    return (await fetch(`${service.standin.address}/blob/extsections/${name}`, { headers })).status
  }
  // Without a session the answer is 401. A stranger with a valid session gets 404, which does not
  // tell him that the file exists.
  expect([await read(''), await read(rival.token), await read(owner.token)]).toEqual([401, 404, 200])

  // A copy does not bring him one that his own record names.
  const own = 100_001
  // `turn` goes before `put`, the order that the seeds' `add` keeps as well for a fresh shelf.
  service.standin.service.books(2).turn(jobTable)
  service.standin.service.books(2).put(jobTable, { inspectionID: own, filterID: 0, inspectionStatus: 'O' })
  // His board bears the name of the other company's document, in a field that copying a job takes
  // along.
  await rival.upload(ciBoardTable, [{ boardID: String(job), boardName: document.blobFileName }], own)
  const made = (await rival.call('CopyInspection', { iInspection: own, sInspection: 'Copy' })) as [
    string,
    string,
    number,
  ]
  // The third entry of the answer is the new job's number. The default keeps a missing board from
  // throwing here; the comparison below then fails on its undefined name.
  const [board = {}] = service.standin.service.books(2).shelf(tableOf(ciBoardTable), made[2]).rows.values()
  // The owner's document still exists under its old name, so undefined also shows that the copied
  // board names a different file.
  expect([board.boardName, blob('extsections', String(board.boardName))]).toEqual([
    expect.stringMatching(/plan/),
    undefined,
  ])

  const report = { sReportFile: 'EICR-secret', iInspection: job }
  // Both companies use the same report name and section, so only the caller's company can make the
  // difference.
  const section = { ...report, iSectionType: 0 }
  await owner.call('CreateSection', section, 'ReportRouter')
  expect(await owner.call('CompleteReport', report, 'ReportRouter')).toBe(true)
  // The report was named 'EICR-secret', but its file is kept under the name in lower case.
  const pdf = blob('reports', 'eicr-secret.pdf')
  await rival.call('CreateSection', section, 'ReportRouter')
  expect(await rival.call('CompleteReport', report, 'ReportRouter')).toBe(false)
  // Not even the owner may put a file among the reports by uploading it; they come from
  // CompleteReport alone in this test.
  for (const client of [owner, rival])
    expect(await send(client, { sContainer: 'reports', blobFileName: 'eicr-secret.pdf' }, 'x')).toContain('this kind')
  expect(blob('reports', 'eicr-secret.pdf')).toBe(pdf)
})

test('a file goes only with the record that its name begins with', async () => {
  const owner = await service.enter(0)
  // Needs at least two observations in the job; the cast does not check that.
  const [one, other] = [...books().shelf(tableOf(ciObservationTable), job).rows.values()] as [Row, Row]
  const file = { sContainer: 'images', iInspection: job, iTable: ciObservationTable }
  // The name begins with the id of `one`, and that decides below whose deletion removes the file.
  const blobFileName = `${one.observationGUID}|obs|0|board.jpg`
  await send(owner, { ...file, blobFileName }, 'photo')
  // Both observations now name the same file, though it belongs to the first by its name.
  for (const row of [one, other])
    service.standin.switches?.changeRow(
      1,
      ciObservationTable,
      String(row.observationGUID),
      { obsImageFile: blobFileName },
      job,
    )
  // The row of `other` names the file, but the name does not begin with its id, so the photo
  // stays.
  await owner.call('DeleteBlob', { ...file, gDeleteID: other.observationGUID })
  expect(blob('images', blobFileName)).toBe('photo')

  // Two certificates, two photos: neither loses its own with the other's.
  const copied = (await owner.call('CopyInspection', { iInspection: job, sInspection: 'Copy' })) as [
    string,
    string,
    number,
  ]
  // The copied observation has its own file name and its own contents. Otherwise the deletion
  // below would take the photo from both jobs.
  const [inCopy = {}] = books().shelf(tableOf(ciObservationTable), copied[2]).rows.values()
  await owner.call('DeleteBlob', { ...file, gDeleteID: one.observationGUID })
  expect(blob('images', blobFileName)).toBeUndefined()
  expect(blob('images', String(inCopy.obsImageFile))).toBe('photo')
})

/** Sends a row as a device that is in step, and gives what the service has then. */
async function change({ upload }: Client, tableID: number, row: Row, inJob?: number): Promise<Row> {
  // The name of the key field differs by table, so it is read from the table's description.
  const { sID } = tableOf(tableID)
  const shelf = () => books().shelf(tableOf(tableID), inJob)
  // Must be read before the upload: it fills in the fields that the caller leaves out, and it
  // decides whether 'Update' or 'Add' is expected. For a new row it is undefined, and spreading
  // that adds nothing.
  const known = shelf().rows.get(String(row[sID]))
  // With the shelf's present counter the device claims to know everything so far, so the answer
  // should hold its own row and nothing else. The one-entry comparison below checks that.
  const { synchList = [] } = await upload(tableID, [{ ...known, ...row }], inJob, shelf().counter)
  // What stands now may differ from what was sent, because refused fields keep their old value.
  // Callers judge a right by this row and not by the answer's type.
  const now = shelf().rows.get(String(row[sID])) as Row
  // Without its row the device would send the change for ever.
  expect(synchList).toMatchObject([{ SynchType: known ? 'Update' : 'Add', onlineRow: now }])
  return now
}

/**
 * The three entries of retypesSigned are the ways tried below: SetFieldFilter on a job with status
 * C, the same with status A, and an uploaded row that changes filterID.
 */
const noJob = { signsOff: false, deletesJob: false, changesSigned: false, retypesSigned: [false, false, false] }
/**
 * `reopened` is the status and name left after an attempt to turn a job 'A Barn' into 'O Mill'. 'A
 * Barn' means both were refused, 'A Mill' that only the name was taken, 'O Mill' that both were.
 */
const nothing = { ...noJob, changesContact: false, imports: false, reopened: 'A Barn' }
const signer = { signsOff: true, deletesJob: true, changesSigned: true, retypesSigned: [true, true, true] }
test.each([
  ['PAT', nothing],
  ['AddressManager', { ...nothing, changesContact: true, imports: true }],
  ['CertificateSignOff', { ...nothing, ...signer, reopened: 'A Mill' }],
  ['AccountManager', { ...nothing, imports: true, reopened: 'O Mill' }],
])('what a user with the role %s may do to the work of others', async (role, rights) => {
  const user = await service.join(1, `${role}@larkspur.example`, { roles: ['User', role] })
  // Writes into the books directly, so the set-up works whatever the role under test may do.
  const add = (tableID: number, row: Row): Row => {
    books().turn(tableOf(tableID))
    return books().put(tableOf(tableID), row)
  }
  // Makes a new job at each call, so no check sees what an earlier one did to its job. All start
  // with filterID 0, which makes a change to 1 visible.
  const jobOf = (inspectionStatus: string): Row =>
    add(ciInspectionTable, { inspectionID: books().nextJob(), filterID: 0, inspectionName: 'Barn', inspectionStatus })
  // True only if the new status stands in the books afterwards.
  const move = async (from: string, to: string) =>
    (await change(user, ciInspectionTable, { ...jobOf(from), inspectionStatus: to })).inspectionStatus === to
  // Asks for both: a truthy answer and the changed type in the books.
  const retype = async ({ inspectionID }: Row) =>
    (await user.call('SetFieldFilter', { iInspection: inspectionID, iFilter: 1 })) &&
    books().job(Number(inspectionID))?.filterID === 1
  const isDeleted = async ({ inspectionID }: Row) =>
    (await user.call('DeleteInspection', { iInspection: inspectionID })) === true
  // This one job is used again below for the change of name, the late reading and the verdict.
  const signed = jobOf('C')
  const contact = add(ciMasterPersonTable, { personID: `client of ${role}`, name: 'Ada', statusCode: 'A' })
  // One upload with two fields of different standing: the name needs the right to change contacts,
  // while personClient is taken from everybody.
  const changed = await change(user, ciMasterPersonTable, { ...contact, name: 'Eve', personClient: true })
  const gone = await change(user, ciMasterPersonTable, { ...contact, statusCode: 'D' })
  // He has restored it and worked in it before the service hears of either.
  const restored = await change(user, ciInspectionTable, {
    ...jobOf('A'),
    inspectionStatus: 'O',
    inspectionName: 'Mill',
  })
  const list = { sContainer: 'csv', blobFileName: `${role}.csv` }

  // The whole set of rights is compared at once, so a role that gains one too many fails just like
  // a role that lacks one. Deleting counts only if it works both ways, by an uploaded status D and
  // by DeleteInspection.
  expect({
    signsOff: await move('F', 'C'),
    deletesJob: (await move('A', 'D')) && (await isDeleted(jobOf('O'))),
    changesSigned:
      (await change(user, ciInspectionTable, { ...signed, inspectionName: 'Mill' })).inspectionName === 'Mill',
    retypesSigned: [
      await retype(jobOf('C')),
      await retype(jobOf('A')),
      (await change(user, ciInspectionTable, { ...jobOf('C'), filterID: 1 })).filterID === 1,
    ],
    changesContact: changed.name === 'Eve' && gone.statusCode === 'D',
    reopened: `${restored.inspectionStatus} ${restored.inspectionName}`,
    imports: (await send(user, list, 'Name\nAda')).startsWith('CSV-OK'),
  }).toEqual(rights)

  // What the pages offer to everybody: his part in a job, a late reading, the way back from a copy.
  expect(changed.personClient).toBe(true)
  // The board is new and goes into a job with status C. `change` itself checks that the service
  // answered 'Add'.
  expect(
    await change(user, ciBoardTable, { boardID: role, boardTestZ: '0.35' }, Number(signed.inspectionID)),
  ).toBeDefined()
  const verdict = async (overallAssessment: string) =>
    (await change(user, ciInspectionTable, { ...signed, overallAssessment })).overallAssessment
  // Everybody may turn a signed job to Unsatisfactory, but only who may change signed work gets it
  // back to Satisfactory. The order matters, since the second call starts from the result of the
  // first.
  expect([await verdict('Unsatisfactory'), await verdict('Satisfactory')]).toEqual([
    'Unsatisfactory',
    rights.changesSigned ? 'Satisfactory' : 'Unsatisfactory',
  ])
  expect([await move('O', 'F'), await retype(jobOf('O')), await retype(jobOf('F'))]).toEqual([true, true, true])
  const copy = (await user.call('CopyInspection', { iInspection: job, sInspection: 'Copy' })) as [
    string,
    string,
    number,
  ]
  // He made this copy himself, so he may delete it even where `deletesJob` is false.
  expect(await isDeleted({ inspectionID: copy[2] })).toBe(true)
})

test('under strict signing every user approves his own signature only', async () => {
  const { accounts } = service.standin.service
  const company = accounts.company(1)
  const roles = ['User', 'CertificateSignOff']
  const ann = await service.join(1, 'ann@larkspur.example', { roles })
  const bob = await service.join(1, 'bob@larkspur.example')
  // Gives the contact that stands for the user, since a signature names a contact's personID and
  // not a login name.
  const contactOf = (userName: string) => addUserContact(books(), accounts.userNamed(userName) as User).personID
  const [annID, bobID] = [contactOf('ann@larkspur.example'), contactOf('bob@larkspur.example')]
  // Asks for approval unless `values` says otherwise, as they are spread last, and gives what the
  // service let stand.
  const approve = async (client: Client, values: Row) =>
    (await change(client, ciInspectionTable, { inspectionID: job, inspectorSignaturePermission: true, ...values }))
      .inspectorSignaturePermission
  const withdrawn = { inspectorSignaturePermission: false }
  Object.assign(company ?? {}, { strictSignature: true })
  try {
    // Sets the start: Ann is the inspector and nothing is approved yet.
    await approve(ann, { inspectorPersonID: annID, ...withdrawn })
    // Bob cannot approve for Ann, Ann can, and Bob's later change of the job's name leaves her
    // standing approval alone. The three run in this order and build on each other.
    expect([await approve(bob, {}), await approve(ann, {}), await approve(bob, { inspectionName: 'Mill' })]).toEqual([
      false,
      true,
      true,
    ])
    // Nor does her approval pass to whom somebody puts in her place, or to a board that he adds.
    expect(await approve(ann, { inspectorPersonID: bobID })).toBe(false)
    // The board names Ann, but it is Bob who adds it with the permission already set.
    const board = { boardID: 'late', boardPersonID: annID, boardSignaturePermission: true }
    expect((await change(bob, ciBoardTable, board, job)).boardSignaturePermission).toBe(false)
    // Nor does it stand beside another name, or on a certificate that he issues anew.
    await approve(ann, { inspectorPersonID: annID })
    const again = { iInspection: job, sInspection: 'Again', bReIssue: true }
    const [, , copy] = (await bob.call('CopyInspection', again)) as [string, string, number]
    // The new certificate keeps Ann as its inspector but has to be approved again.
    expect(books().job(copy)).toMatchObject({ inspectorPersonID: annID, inspectorSignaturePermission: false })
    // Bob sends the permission as it stood, but another name beside the signature makes it fall.
    expect(await approve(bob, { inspectorName: 'Bob' })).toBe(false)

    // Once the job is open again anybody may change what she has signed, also if she opened it herself.
    await change(ann, ciBoardTable, { ...board, boardSignaturePermission: true }, job)
    // Reads the board anew at each call, since changing the job's status may alter it.
    const onBoard = () => books().shelf(tableOf(ciBoardTable), job).rows.get('late')?.boardSignaturePermission
    // The lax round must come first. It leaves the board's approval standing, and the strict round
    // expects to find it at status F; the other way round it would be gone by then.
    for (const strictSignature of [false, true]) {
      Object.assign(company ?? {}, { strictSignature })
      // Array entries are evaluated in order, so the board is read after the job has changed its
      // status.
      expect([await approve(ann, { inspectionStatus: 'F' }), onBoard()]).toEqual([true, true])
      const isSigned = !strictSignature
      expect([await approve(ann, { inspectionStatus: 'O' }), onBoard()]).toEqual([isSigned, isSigned])
    }
    // Strict signing is still on here: after the reopening Ann can sign afresh.
    expect(await approve(ann, {})).toBe(true)
  } finally {
    // Put back even if a check fails, so that no later test runs under strict signing.
    Object.assign(company ?? {}, { strictSignature: false })
  }
})

test('a device sends for its own company, also when its login name has passed to somebody else', async () => {
  const engineer = await service.join(1, 'kit@example.org')
  // Renames the account behind a session that is already open, which frees the old login name for
  // the next user.
  Object.assign(service.standin.service.accounts.userNamed('kit@example.org') ?? {}, { userName: 'kit@example.com' })
  await service.join(2, 'kit@example.org')
  // `change` looks in company 1's books, so this passes only if the open session still counts for
  // its first user and not for the new holder of the name.
  expect(await change(engineer, ciBoardTable, { boardID: 'kit', boardName: 'Attic' }, job)).toMatchObject({
    boardName: 'Attic',
  })
})

test('only members of its groups read and change a job', async () => {
  const { accounts } = service.standin.service
  const ellen = accounts.users[0]
  if (!ellen) throw new Error('The company has not been seeded')
  // The group of the company's first user holds the jobs; the stranger is put into 'south' alone.
  const [everyone, south] = [ellen.groups[0] as string, 'south']
  accounts.company(1)?.groups.push({ groupID: south, groupName: 'South' })
  const [member, stranger] = [
    await service.join(1, 'member@larkspur.example'),
    await service.join(1, 'stranger@larkspur.example', { groups: [south] }),
  ]
  books().group(jobTable, true)
  // Ties both jobs to the first group before the stranger tries anything.
  for (const id of [job, job + 1]) setLink(books(), jobTable, id, everyone, true, ellen)
  const link = (groupID: string, statusCode = 'A', inspectionID = job) => ({ inspectionID, groupID, statusCode })
  const rename = { inspectionID: job, inspectionName: 'Mine' }
  const board = { boardID: 'new', inspectionID: job }

  // Tries to rename the job, to invent a job number, to bring a job into his own group, to do so
  // for the invented number, to cut the other group's link, and to add a board.
  for (const [table, row, inJob] of [
    [ciInspectionTable, rename],
    [ciInspectionTable, { inspectionID: 4711, inspectionName: 'Not numbered by the service' }],
    [ciInspectionGroupTable, link(south)],
    [ciInspectionGroupTable, link(south, 'A', 4711)],
    [ciInspectionGroupTable, link(everyone, 'D')],
    [ciBoardTable, board, job],
  ] as const) {
    const { synchList = [] } = await stranger.upload(table, [row], inJob)
    // A refusal must not hand him the row that he may not see.
    expect(synchList.filter(({ onlineRow }) => onlineRow)).toEqual([])
    expect(synchList[0]?.SynchType).toMatch(/^(NoUpdate|offlineRowsError)$/)
  }
  // The books are checked as well, since the answer alone would not show a change made in spite of
  // it.
  expect(books().job(job)?.inspectionName).not.toBe('Mine')
  expect(await stranger.call('ReturnInspectionDetails', { iTable: 3 })).toMatchObject({ inspections: [] })

  // What an engineer does all day: jobs of colleagues, one made without a signal, a contact, a change of groups.
  const kinds = async (...given: Parameters<Client['upload']>) =>
    (await member.upload(...given)).synchList?.slice(0, 1).map(({ SynchType }) => SynchType)
  expect(await kinds(ciBoardTable, [board], job)).toEqual(['Add'])
  // The device gave the negative number itself, and the service answers with one of its own.
  expect(await kinds(ciInspectionTable, [{ inspectionID: -2, filterID: 0 }], -2)).toEqual(['ReplaceID'])
  expect(await kinds(ciMasterPersonTable, [{ personID: 'new', name: 'Ada' }])).toEqual(['Add'])
  // The stranger was refused this same row above; a member gets 'Conflict' for it instead.
  expect(await kinds(ciInspectionGroupTable, [link(everyone, 'D')])).toEqual(['Conflict'])
})

test('who only views changes nothing, whatever else he may', async () => {
  const roles = ['User', 'ViewerOnly', 'AddressManager', 'AccountManager']
  const viewer = await service.join(1, 'viewer@larkspur.example', { roles })
  // Sent without a counter, so the answer also brings what others have changed.
  const { synchList, tickCount } = await viewer.upload(ciBoardTable, [{ boardID: 'his', inspectionID: job }], job)
  expect(synchList?.[0]).toMatchObject({ SynchType: 'NoUpdate', KeyValue: 'his', KeyOther: expect.any(String) })
  // What others changed still reaches him, and his refused row does not make them synchronise.
  expect(synchList?.length).toBeGreaterThan(1)
  // The counter equals the tick count he was given, so the refused row has not moved it on.
  expect(books().shelf(tableOf(ciBoardTable), job).counter).toBe(tickCount)
  // Counted before the calls, so that a copy made in spite of the refusal would show.
  const jobs = books().shelf(jobTable).rows.size
  // One set of arguments serves all three methods.
  for (const method of ['DeleteInspection', 'CopyInspection', 'SetFieldFilter'])
    expect(await viewer.call(method, { iInspection: job, iFilter: 2, sInspection: 'Copy' })).toBe(false)
  const [ellen, tom] = service.standin.service.accounts.users
  expect(await viewer.call('MoveJobs', { userFromID: ellen?.userID, userToID: tom?.userID })).toBe(false)
  const joining = { childSelected: [job], parentSelected: ellen?.groups, iTable: ciInspectionGroupTable }
  expect(await viewer.call('AddMembersToGroupInt', joining)).toBe(false)
  expect([books().shelf(jobTable).rows.size, books().job(job)?.inspectionStatus]).toEqual([jobs, 'O'])
  const file = { sContainer: 'extsections', blobFileName: `${job}|ext|0|his.pdf`, iInspection: job, iTable: 41 }
  expect(await send(viewer, file, 'x')).toContain('view')
})

test('a forgotten password is replaced when the new one is used, not when anybody asks for it', async () => {
  // The test finds the mailed password in what is logged. The spy catches that text and keeps it
  // off the console.
  const mail = vi.spyOn(console, 'log').mockImplementation(() => {})
  const { accounts } = service.standin.service
  const userName = 'forgetful@larkspur.example'
  const session = await service.join(1, userName)
  const recover = () => service.post('api/KorrantConnection/RecoverPassword', { userName })
  // The second request is answered like the first, though no second mail goes out.
  expect([await recover(), await recover()]).toMatchObject([{ value: true }, { value: true }])
  // A second request neither floods his mailbox nor spoils the first password.
  expect(mail).toHaveBeenCalledTimes(1)
  // Takes what follows the first ': ' in the logged text. It is read before the spy is restored,
  // which may clear the recorded calls.
  const password = String(mail.mock.lastCall?.[0]).split(': ')[1] as string
  mail.mockRestore()

  // Asking alone changes nothing: the old password still works.
  expect(await accounts.login(userName, 'a password')).toBeDefined()
  // Twelve wrong guesses shut out the old password, but the mailed one still gets in. From then on
  // the old one is dead.
  for (let tries = 0; tries < 12; tries++) await accounts.login(userName, 'a guess')
  expect(await accounts.login(userName, 'a password')).toBeUndefined()
  expect(await accounts.login(userName, password)).toBeDefined()
  expect(await accounts.login(userName, 'a password')).toBeUndefined()
  expect(await accounts.login(userName, password)).toBeDefined()
  // The session opened under the old password has ended with it.
  expect(await session.call('checkConnection')).toBe('The session has ended.')
})

test('a password is asked for and guards: from a manager too, against many guesses at once, and until the logout', async () => {
  const { accounts } = service.standin.service
  const userName = 'manager@larkspur.example'
  const manager = await service.join(1, userName, { roles: ['User', 'AccountManager'] })
  const passwordUserID = accounts.userNamed(userName)?.userID
  // Hides the helper `change` within this test.
  const change = { passwordUserID, newPassword: 'a new one' }
  // The manager's role does not spare him his current password.
  expect(await manager.call('ChangePassword', { ...change, currentPassword: null })).toBe(false)
  expect(await manager.call('ChangePassword', { ...change, currentPassword: 'a password' })).toBe(true)

  // The right password stands at place 30 of 40, behind more wrong guesses than are let through.
  const guesses = Array.from({ length: 40 }, (_, i) => (i === 30 ? 'a new one' : `guess ${i}`))
  // All logins run at once, so this also fails if attempts are counted only after each has
  // finished.
  const sessions = await Promise.all(guesses.map((guess) => accounts.login(userName, guess)))
  expect(sessions.filter(Boolean)).toEqual([])
  expect(await accounts.login(userName, 'a new one')).toBeUndefined()
  // Else anybody could lock him out for ever.
  const later = Date.now() + 20 * 60 * 1000
  // Moves the clock on by 20 minutes, after which the right password is taken again.
  vi.spyOn(Date, 'now').mockReturnValue(later)
  expect(await accounts.login(userName, 'a new one')).toBeDefined()
  vi.restoreAllMocks()

  // Neither the new password nor the lock has ended his own session; only EndSession does so
  // below.
  expect(await manager.call('checkConnection')).toMatchObject({ user: userName })
  await manager.call('EndSession')
  expect(await manager.call('checkConnection')).toBe('The session has ended.')
})
