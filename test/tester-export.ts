import type { Page } from 'playwright'
import { RQM550CSVDataCodes, RQM550CSVFieldsets } from '#ground/config/rqm550-export.ts'

/** Cells by the name of their column. "P", "F" and "S" in a result column become the words of the language. */
export type ExportRow = Record<string, string>

const passed: ExportRow = {
  'client.name': 'Kestrel House',
  locationName: 'Hall',
  'testGroup.code': 'SC1',
  'testGroup.class': '1',
  'asset.id': 'K1',
  'asset.description': 'Kettle',
  'asset.roomID': 'Kitchen',
  testDate: '05/03/2024',
  testTime: '14:30',
  ...Object.fromEntries(
    ['case', 'plug', 'lead', 'switch', 'socket', 'environment', 'suitability'].map((point) => [`visual.${point}`, '1']),
  ),
  'visual.result': 'P',
  'bond.passband': '0.10 Ohm',
  'bond.measurement1': '0.05 Ohm',
  'bond.result1': 'P',
  'insulation.passband': '1.00 MOhm',
  'insulation.measurement': '> 299 MOhm',
  'insulation.result': 'P',
  testOverallStatus: 'P',
}

/** An RQM550 export. Each row is a kettle that has passed, but for the cells that it names. */
export function testerExport(rows: ExportRow[], lang = 'EN', fieldset = 1): string {
  const layout = RQM550CSVFieldsets.find((each) => each.fieldset === fieldset)
  const language = RQM550CSVDataCodes.find((each) => each.lang === lang)
  if (!layout || !language) throw new Error(`No export has the layout ${fieldset} in ${lang}`)
  const { sResultPass, sResultFail, sResultSkipped } = language.codes
  const words: ExportRow = { P: sResultPass, F: sResultFail, S: sResultSkipped }
  const line = (row: ExportRow): string => {
    const cells = Array.from({ length: layout.totalFields }, () => '')
    for (const [name, text] of Object.entries(row)) {
      const [group = '', field = ''] = name.split('.')
      const place = layout.pos[group]
      const said = (/result|Status/.test(name) && words[text]) || text
      cells[(typeof place === 'object' ? place[field] : place) as number] = `"${said.replaceAll('"', '""')}"`
    }
    return `${cells.join(',')}\r\n`
  }
  return [{ 'client.name': language.identifyLangText }, ...rows.map((row) => ({ ...passed, ...row }))]
    .map(line)
    .join('')
}

/** On the page of a job. */
export async function chooseFile(page: Page, text: string): Promise<void> {
  await page.click('#loadPATDataImportModal')
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.click('#getdata_File')])
  await chooser.setFiles({ name: 'mars.csv', mimeType: 'text/csv', buffer: Buffer.from(text, 'latin1') })
}
