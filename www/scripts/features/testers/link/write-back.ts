import { testCharacteristics, testService } from '#config'
import { getLocalStore } from '#store'
import { linkOf } from './connection.ts'
import { linkedTester } from './keys.ts'

/** Sends bytes to the linked W3 or ohmmeter, which answer nothing: only the console tells what has become of them. */
export async function writeBackDeviceBrowser(data: Uint8Array): Promise<void> {
  const link = linkOf(linkedTester()) ?? linkOf(getLocalStore('macZYQU7W') ?? '')
  const [continuity = ''] = testCharacteristics
  await link?.write(testService, continuity, data).then(
    () => console.log('BLE WRITEBACK SUCCESS'),
    (error) => console.error('BLE WRITEBACK ERROR', error),
  )
}
