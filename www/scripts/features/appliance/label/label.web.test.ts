import { expect, it } from 'vitest'
import { readCode } from '#ground/platform/code-reader.ts'
import { labelIn, labelOf } from './content.ts'
import { drawLabel } from './drawing.ts'

const assetID = '3f2b8c1e-5a47-4d09-9c11-7e6a2d4b8f30'
const tested = { assetID, assetName: 'Café &lt;&amp;&gt; | urn', testDate: '2024-03-05 23:30', testStatus: 'P' }

/** What a scanner finds in the QR code and in the barcode. */
async function readBack(assetNo: string): Promise<(string | undefined)[]> {
  const canvas = await drawLabel(labelOf(tested, assetNo, 'Sparks\u0007 &amp; Co'))
  return [
    await readCode(await createImageBitmap(canvas, 0, 0, 278, 275)),
    await readCode(await createImageBitmap(canvas, 0, 200, 853, 30)),
  ]
}

it.each([
  ['P', 'Pass', 'Pass'],
  ['F', 'Fail', 'Fail'],
  ['S', 'S - Not complete', 'S'],
  [null, 'Not complete', ''],
])('prints the status %s as "%s"', (testStatus, result, inCode) =>
  expect(labelOf({ ...tested, testStatus }, 'K1', '')).toMatchObject({
    result,
    qr: `${assetID} | K1 | Café <&> | urn | 05/03/2024 | ${inCode}`,
  }),
)

it('dates a test by the local day', () => {
  const testDate = new Date(2024, 2, 6, 0, 30).toISOString()
  expect(labelOf({ ...tested, testDate }, 'K1', '').date).toBe('06/03/2024')
})

it('can be scanned, with any printable character and up to twelve of them', async () => {
  const printable = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => i + 32))
  // These have the eight check symbols that stand for no character.
  const rare = [...'01234567'].map((first) => `${first}G`)
  for (const assetNo of [...(printable.match(/.{1,12}/g) ?? []), '7', ...rare]) {
    const [qr = '', bars] = await readBack(assetNo)
    expect([labelIn(qr).assetNo, bars]).toEqual([assetNo, assetNo])
  }
})

it.each(['1234567890123', 'Küche 1', ''])('has no barcode for %j, but the QR code', async (assetNo) => {
  const [qr = '', bars] = await readBack(assetNo)
  expect([qr, bars]).toEqual([`${assetID} | ${assetNo} | Café <&> | urn | 05/03/2024 | Pass`, undefined])
})
