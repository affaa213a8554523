/** Fetches the stored tests of an older tester, record by record. */
import { html, todayDate, todayTime, wait } from '#base'
import type { ClassicLink } from '#platform'
import { setStatus } from '#shell'
import { setStore } from '#store'
import { csConnected, csReceived } from '#texts'
import { linkedTester } from '../link/keys.ts'
import { progress, setUserMessage } from './dialog.ts'
import { type Request, readDownload } from './download.ts'
import { bluetoothClassic } from './object.ts'
import { sendRequest } from './request.ts'
import { transfer } from './transfer.ts'

/** In ms: the tester needs a moment before the first request, and falls silent after a record it has not closed. */
const pause = 500

function fetchRecords(link: ClassicLink, stop: AbortSignal): Promise<void> {
  const download = readDownload()
  return new Promise((resolve, reject) => {
    let silence = new AbortController()
    const ask = (request: Request | undefined) => {
      if (request && !stop.aborted) sendRequest(link, request).catch(reject)
    }
    link.readLines((line) => {
      silence.abort()
      setUserMessage(html`${csReceived}: ${line}`)
      ask(download.received(line))
      if (download.isComplete) return resolve(setStore('intStore', download.records))
      const next = new AbortController()
      silence = next
      void wait(pause, next.signal).then(() => next.signal.aborted || ask(download.paused()))
    })
    void wait(pause, stop).then(() => ask('i'))
  })
}

/** Tries until the tester answers or the user closes the dialog; then leads the tests into the records of the job. */
export async function connectInt(): Promise<void> {
  await transfer(linkedTester(), {
    isPatient: true,
    run: async (link, stop) => {
      setStatus(`Connected: ${todayDate()} ${todayTime()}`, 10_000)
      setUserMessage(progress(csConnected))
      await fetchRecords(link, stop)
      if (!stop.aborted) await bluetoothClassic.loadintData()
    },
  })
}
