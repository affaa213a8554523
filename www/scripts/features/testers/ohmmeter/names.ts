/** How a measurement is called in the list of received results, and the file that its lines are written to. */
import { getDateTimeStamp, twoDigits } from '#base'
import { phrases } from '#texts'
import type { Row } from './rows.ts'

/** A file that the ohmmeter has sent: its name as stored, and its folder. */
export interface SentFile {
  fileName: string
  directory: string
}

/** In the place of the kind of test, which only the first reading tells. */
export const unknownType = '***'

/** The stored name goes on after the instrument's own name. */
export const ownName = ({ fileName }: SentFile): string => fileName.split('__')[0] ?? ''
export const shownName = (file: SentFile): string => `${ownName(file)}.txt`

/** "SITE_2019-08-27" is the folder of a site and a day. */
function folderText(directory: string): string {
  const [site = '', day = ''] = directory.split('_')
  const [, year, month, date] = /^(\d+)-(\d+)-(\d+)$/.exec(day) ?? []
  if (!year) return directory.replaceAll('_', ' ')
  return `${site.replaceAll('/', ' ')} ${[date, month].map((part) => twoDigits(Number(part))).join('-')}-${year}`
}

interface Names {
  Ref: string
  Name: string
  TestType: string
}

export function namesOf({ singleResult }: Row, file?: SentFile): Names {
  const { InstrumentType = '', SerialNo = '', Date: day = '', Time = '' } = singleResult
  const instrument = `${InstrumentType}:${SerialNo}`
  if (!file) {
    const measured = `${unknownType} ${day} ${Time}`
    return {
      Ref: `${instrument} ${measured} STREAM`,
      Name: `${measured} ${phrases.HVStream}`,
      TestType: unknownType,
    }
  }
  const TestType = `${folderText(file.directory)} ${ownName(file).replaceAll('_', ' ').replaceAll('-', ':')}`.trim()
  const Name = `${TestType} (${phrases.TIDeviceimportFileReceived} ${getDateTimeStamp()})`
  return { Ref: `${instrument} ${Name}`, Name, TestType }
}

interface Begun {
  TestType: string | null
  Date: string | null
  Time: string | null
}

/** HIGHNOISE__2018-10-23__15-27-05.txt */
export const streamFileName = ({ TestType, Date: day, Time }: Begun): string =>
  `${[TestType?.replace(/\s/g, ''), day?.replaceAll('/', '-'), Time?.replaceAll(':', '-')].join('__')}.txt`

/**
 * Its packets name no file, so the header does: the asset and the day are the folder, the time is the name. What follows
 * it tells apart what is sent twice.
 */
export function nameSentFile({ AssetID = '', Date: day = '', Time = '' }: Row['singleResult'] = {}): SentFile {
  return {
    fileName: `${Time.replaceAll(':', '-') || 'ZYQU7W'}__${Date.now()}`,
    directory: [AssetID.replaceAll('_', ' '), day.replaceAll('/', '-')].join('_'),
  }
}
