/** The links to the Q9 and QVB insulation testers over Bluetooth Low Energy. */
import { html } from '#base'
import { TarvexBLEServiceID, TarvexReceiveID } from '#config'
import { classicSerial, isApp, type LowEnergyLink } from '#platform'
import { displayAlertMessage, playSuccessSound, setPageLoaded, setStatus } from '#shell'
import { getLocalStore, removeLocalStore, setStore } from '#store'
import { csOKButton, errAlert, phrases } from '#texts'
import type { Family } from '../link/families.ts'
import { traceLink } from '../link/trace.ts'
import { linkWords } from '../link/words.ts'
import { DataArrives, endOfData, startCapture } from './capture.ts'
import { downloadRecords, endOfRecords, onDataQVB7and6 } from './qvb-download.ts'
import { sendDataQVB } from './send.ts'

/** The others send text by themselves. */
export const handsOverRecords = (name: string): boolean => /QVB[67]/i.test(name)

/** Android takes a tester that is paired, too, for a classic device. */
async function checkForClassicPairing({ name }: LowEnergyLink): Promise<void> {
  const paired = classicSerial.isOffered() ? await classicSerial.paired() : []
  if (paired.some((device) => device.name.toUpperCase() === name.toUpperCase()))
    displayAlertMessage({
      sTitleSpn: errAlert.csAlertTitleError,
      sMessage: html`${name} ${phrases.TIDevicePaired}`,
      sButton: csOKButton,
    })
}

function insulationTester(prefix: 'Q9' | 'QVB'): Family {
  const named = (news: string): string => `${prefix} ${news}`
  const forget = (id: string): void => {
    if (getLocalStore('macQVB') === id) removeLocalStore('macQVB')
  }
  const letGo = async (link: LowEnergyLink): Promise<void> => {
    forget(link.id)
    await link.disconnect()
  }
  return {
    fits: (name) => name.toUpperCase().includes(prefix),
    advertised: TarvexBLEServiceID,
    prefix,
    service: TarvexBLEServiceID,
    channels(name) {
      const decoder = new TextDecoder()
      const readText = (bytes: Uint8Array) => DataArrives(decoder.decode(bytes, { stream: true }))
      return [{ characteristic: TarvexReceiveID, received: handsOverRecords(name) ? onDataQVB7and6 : readText }]
    },
    isComplete: (open) => open > 0,
    warmUp: () => 0,
    texts: () => linkWords(prefix),
    expectedKey: 'QVBTempMacID',
    linkedKey: 'macQVB',
    keep: ({ id }) => void setStore('macQVB', id),
    linked(link) {
      setPageLoaded()
      setStatus(named(phrases.TIDeviceConnecionSuccess), 2000)
      playSuccessSound()
      const { name } = link
      if (handsOverRecords(name))
        downloadRecords({ name, send: (request) => sendDataQVB(link, request), letGo: () => letGo(link) })
      // A browser's user would have to pick it anew for the next test.
      else void startCapture({ name, ...(isApp() && { letGo: () => letGo(link) }) })
      checkForClassicPairing(link).catch((error) => traceLink(`Paired devices: ${error}`, link))
    },
    forget,
    lost(id) {
      traceLink('Link lost', { id })
      setPageLoaded()
      forget(id)
      void endOfData()
      endOfRecords()
    },
  }
}

export const q9 = insulationTester('Q9')
export const qvb = insulationTester('QVB')
