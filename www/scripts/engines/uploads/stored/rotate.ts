import { appCall } from '#cloud'
import { getLocalStore } from '#store'
import { phrases } from '#texts'
import { thumbnailName } from '../blob-names.ts'
import { askService, attempt, Stopped } from '../failure.ts'
import { prepare, sendChanges } from '../prepare.ts'
import { fileOfButton } from './files.ts'
import { changeOwner, findBlobFileName, type Place, placeOf } from './place.ts'
import { pictureOf, showFile } from './show.ts'

/** The service counts degrees against the clock. */
const directions = { '90': 'left', '-90': 'right' }

async function onImgRotate(place: Place, answer: string | null): Promise<void> {
  const [turned] = JSON.parse(answer || '[]') as { sImg?: string; blobFileName?: string }[]
  if (!turned?.sImg || !turned.blobFileName) throw new Stopped(phrases.RotationFailed)
  const { blobFileName } = turned
  const { field, thumbnail } = place.file
  const others = thumbnail
    ? { [`${thumbnail.field}File`]: thumbnailName(blobFileName) }
    : { [`${field}_Size`]: 0, [`${field}_Type`]: 0 }
  await changeOwner(place, { [`${field}File`]: blobFileName, ...others })
  showFile(place, blobFileName)
  if (!place.isUser) await sendChanges('after rotate image')
}

/** The service turns the picture by a quarter and keeps it under a new name. */
export async function rotateImage(cnt: Element, sAngle: keyof typeof directions): Promise<void> {
  const file = fileOfButton(cnt)
  if (!file) return
  await attempt('rotateImage', async () => {
    const place = placeOf(file, cnt)
    if (!(await findBlobFileName(place))) return
    const action = phrases.ActionRotateAnImage
    const label = `Image - rotate ${directions[sAngle]}`
    await prepare(cnt, { action, occasion: 'rotateImage', occasionInProfile: 'rotateimageedtprofilemodal', label })
    // The run may have brought a colleague's change of the picture.
    const blobFileName = await findBlobFileName(place)
    if (!blobFileName) return showFile(place)
    const params = {
      sAngle,
      sContainer: file.container,
      blobFileName,
      sImg: pictureOf(place)?.id ?? cnt.id,
      iRotateID: null,
      gRotateID: place.owner,
      iInspection: getLocalStore('inspectionID'),
      iTable: file.iTable,
      ...(place.isUser && { bGetPrivatePersonRecordFromUserID: true }),
    }
    await onImgRotate(place, await askService({ kind: appCall, method: 'RotateBlob', params }, action))
  })
}
