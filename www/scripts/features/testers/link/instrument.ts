/** A tester names itself by model and serial number: so it finds its place in the company's register and on the job. */
import { getNextGuid, htmlEscape } from '#base'
import { appCall, isOnline, request } from '#cloud'
import { hasSerial, jobLinks, linked } from '#instruments'
import { changeinspection, type MasterTestInstrument, masterTestInstrument } from '#records'
import { getLocalStore, setStore, updateIDBStoreRecord } from '#store'
import { namelessW3, nameOfW3 } from './devices.ts'

interface Named {
  name: string
  /** Told apart from the model by the results of some testers. Else it is a part of the name. */
  serialNumber?: string
}

const readRegister = (): MasterTestInstrument[] => getLocalStore('masterTestInstrument') ?? []

/** The serial number is the last word, or the digits at the end. The one character before it belongs to neither. */
export function getDeviceNameAndSerialNo(device: Named): { serialNumber: string; deviceName: string } {
  const { name, serialNumber: told } = device
  if (told !== undefined) return { serialNumber: told, deviceName: name }
  const text = name.trim()
  if (text.length <= 5) return { serialNumber: '', deviceName: '' }
  const last = /(?<=\s)\S*\d$|\d*$/.exec(text)?.[0] ?? ''
  const serialNumber = last === text ? '' : last
  return { serialNumber, deviceName: text.slice(0, text.length - serialNumber.length - 1) }
}

/** An archived record still stands for its tester, a deleted one does not. */
export function getDeviceOVTestInstrument(device: Named): MasterTestInstrument | null {
  const { serialNumber } = getDeviceNameAndSerialNo(device)
  if (!serialNumber) return null
  return readRegister().find((each) => hasSerial(each, serialNumber) && each.statusCode !== 'D') ?? null
}

type Ability = 'ticont' | 'tiinsRes' | 'tiloop' | 'tircd' | 'tielectrode' | 'tipat'

const abilities: readonly [name: RegExp, can: readonly Ability[]][] = [
  [/KZR/, ['ticont', 'tiinsRes', 'tiloop', 'tircd', 'tielectrode']],
  [/Q9|QVB|ZYQU7W/i, ['tiinsRes']],
  [/RQM330/, ['tipat']],
]

/** Adds the tester to the register. Whether it stands there already is the caller's question. */
export async function setDeviceOVTestInstrument(device: Named): Promise<void> {
  const { serialNumber, deviceName } = getDeviceNameAndSerialNo(device)
  if (!serialNumber || !deviceName) return
  const [, can = []] = abilities.find(([name]) => name.test(device.name)) ?? []
  const instrument = masterTestInstrument({
    testInstrumentID: getNextGuid(),
    timodel: htmlEscape(deviceName),
    timanufacturer: 'Tarvex',
    tiserialNo: serialNumber,
    ...linked(can, true),
  })
  await setStore('masterTestInstrument', [...readRegister(), instrument])
}

/** The open job's instrument for every kind of test, unless one was chosen for any of them. */
export async function assignTestInstrumentToJob(device: Named): Promise<void> {
  const inspectionID = getLocalStore('inspectionID')
  const testInstrumentID = getDeviceOVTestInstrument(device)?.testInstrumentID
  if (!inspectionID || !testInstrumentID) return
  const kindsOfTest = jobLinks.filter((field) => field !== 'inspectorTIOther')
  await updateIDBStoreRecord(
    'inspection',
    (job, id) => (kindsOfTest.some((field) => job[field]) ? job : changeinspection(job, linked(kindsOfTest, id))),
    inspectionID,
    testInstrumentID,
  )
}

/** Tells the service which testers the company uses, each once. */
export async function addDeviceToDeviceListTable(device: Named): Promise<void> {
  const { serialNumber, deviceName } = getDeviceNameAndSerialNo(device)
  if (!(await isOnline('addconnecteddevice'))) return
  const last = getLocalStore('DeviceConnectionRegisteredSN')
  if (last && last === serialNumber) return
  const params = {
    testDeviceName: deviceName,
    testDeviceSerialNo: serialNumber,
    dateFirstConnected: new Date().toISOString(),
    companyID: getLocalStore('companyID'),
  }
  const { answer } = await request({ kind: appCall, method: 'AddDeviceToDeviceConnection', params, quiet: true })
  if (answer?.result === true) await setStore('DeviceConnectionRegisteredSN', serialNumber)
}

/** What a nameless one calls itself has digits, too, but they are no serial number. */
const isNamed = ({ name }: Named): boolean => name !== '' && nameOfW3(name) !== namelessW3

/** A tester enters the register and the open job. One that tells no serial number does not. */
export async function enterTester(device: Named): Promise<void> {
  if (!isNamed(device)) return
  if (!getDeviceOVTestInstrument(device)) await setDeviceOVTestInstrument(device)
  await assignTestInstrumentToJob(device)
}

export async function introduceTester(device: Named): Promise<void> {
  await enterTester(device)
  if (isNamed(device)) await addDeviceToDeviceListTable(device)
}
