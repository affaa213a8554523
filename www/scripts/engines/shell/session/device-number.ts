import { ciLogMonitor } from '#config'
import { isApp } from '#platform'
import { madeAs } from '#records'
import { getIDBStoreInclEmptyP, getLocalStore, logEntry, setKeys, setStore } from '#store'

/**
 * A phone that was set up from the backup of another one has that one's number: the service would take new jobs of the
 * two for one. It gives this phone a number of its own when it is asked without one.
 */
export async function checkDeviceNumber(): Promise<void> {
  if (!isApp()) return
  const { Device } = await import('@capacitor/device')
  const { identifier: hardwareID } = await Device.getId()
  const known = getLocalStore('hardwareID')
  if (known === hardwareID) return
  const former = getLocalStore('deviceRealID') ?? getLocalStore('deviceID')
  if (!known || !former) return void setStore('hardwareID', hardwareID)
  // Jobs that the other phone may have sent since are the same ones.
  const jobs = (await getIDBStoreInclEmptyP('inspection')).filter((job) => Number(job.inspectionID) < 0)
  await setStore(
    'inspection',
    jobs.map((job) => ({ [madeAs]: `${former}*${job.inspectionID}`, ...job })),
  )
  logEntry('checkDeviceNumber', `Device ${former} goes on as a new one`, ciLogMonitor)
  setKeys({ deviceID: undefined, deviceRealID: undefined, hardwareID, bLogin: true })
}
