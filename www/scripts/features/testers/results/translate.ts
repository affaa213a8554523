/** From a whole frame to its results, and on to whatever takes them. */
import { html, type Markup } from '#base'
import { playErrorSound } from '#shell'
import { getLocalStore, traced } from '#store'
import { KZRBLEconstants as texts } from '#texts'
import { bluetoothLowEnergy } from '../link/index.ts'
import { confirmActionChooseTest } from './choices.ts'
import {
  boardNameByte,
  circuitByte,
  connectionByte,
  errorByte,
  jobNameByte,
  nameAt,
  phaseByte,
  testByte,
} from './frame.ts'
import {
  resultsOf,
  type Selection,
  selectResults,
  translateBTDataGetTestType,
  translateBTDataGetTestTypeModeType,
  type translatedBTResult,
} from './frames/decode.ts'
import type { TestMode } from './frames/types.ts'
import { askLater, countUnread, isInStorageMode, setTranslatedBTDataToStructureForStorageMode } from './memory.ts'
import type { PagePlace } from './page-place.ts'
import { setTranslatedBTBlobbingDataToStore } from './route.ts'
import type { translatedBTFrame } from './translated-frame.ts'

export interface TranslationRequest extends PagePlace {
  /** The frame; what the user chooses later is written into it. */
  bufferArray: Uint8Array
  /** How the frame was read, for the mode that only shows it. */
  modalResultString: Markup
}

/** "autotag" stores results, "output" only shows them. */
export const testerMode = (): string => getLocalStore('KZR5300mode') ?? 'autotag'

/** Reads the frame again with the tag that the user gives it. One that he does not answer for is dropped. */
async function tagAndTranslate(mode: TestMode, request: TranslationRequest): Promise<void> {
  void playErrorSound()
  if (await confirmActionChooseTest(mode, request.bufferArray)) await translateBTData(request)
}

/** Without what the user did not choose on the tester the results cannot be told: he is asked, or told. */
export function translateBTDataGetTestTypeModeTypeResultTypes(mode: TestMode, request: TranslationRequest): Selection {
  const { bufferArray: frame, bTestCanBeRunOnPage } = request
  const fromMemory = isInStorageMode()
  const mustBeTagged = bTestCanBeRunOnPage && !fromMemory && testerMode() !== 'output'
  const selection = selectResults(mode, frame[testByte] ?? 0, frame[connectionByte] ?? 0, mustBeTagged)
  if (selection.lacks === 'tag') {
    if (fromMemory) askLater(() => tagAndTranslate(mode, request))
    else void tagAndTranslate(mode, request).catch(traced('translateBTData'))
  }
  if (selection.lacks === 'connection') {
    if (fromMemory) countUnread()
    else {
      void playErrorSound()
      void bluetoothLowEnergy.output(texts.error, texts.nothingSelectedConn)
    }
  }
  return selection
}

/** What the tester sent and how it was read; nothing is stored. */
const show = (results: readonly translatedBTResult[], trace: Markup): Promise<void> =>
  bluetoothLowEnergy.output(
    texts.dataReceived,
    html`<ul class="tester-results">${results.map(
      ({ type, resultStringWithPrePostFix }) => html`<li>${type}: ${resultStringWithPrePostFix}</li>`,
    )}</ul>${trace}`,
  )

export async function translateBTData(request: TranslationRequest): Promise<void> {
  const { bufferArray: frame, bTestCanBeRunOnPage, testResultProcessType, testResultUItarget } = request
  const { testTypeObject, modalResultString: typeLine } = translateBTDataGetTestType(frame)
  if (!testTypeObject) return
  const { testModeResults: mode, modalResultString: modeLine } = translateBTDataGetTestTypeModeType(
    frame,
    testTypeObject,
  )
  if (!mode) return
  const selection = translateBTDataGetTestTypeModeTypeResultTypes(mode, request)
  if (selection.lacks) return
  const paramsArray = resultsOf(frame, mode, selection.testObjects)
  const translated: translatedBTFrame = {
    paramsArray,
    bufferArray: frame,
    testTypeName: testTypeObject.type,
    testModeName: mode.modeName,
    resultsTagName: selection.tagName,
    resultsConnectionTagName: selection.connectionTagName,
    errorCode: frame[errorByte] ?? 0,
    circuitNo: frame[circuitByte] ?? 0,
    phase: frame[phaseByte] ?? 0,
    jobName: nameAt(frame, jobNameByte),
    boardName: nameAt(frame, boardNameByte),
    bTestCanBeRunOnPage,
    testResultProcessType,
    testResultUItarget,
  }
  if (isInStorageMode()) await setTranslatedBTDataToStructureForStorageMode(translated)
  else if (testerMode() === 'output')
    await show(
      paramsArray,
      html`${request.modalResultString}${typeLine}${modeLine}${selection.getTestModeResultsString}`,
    )
  else await setTranslatedBTBlobbingDataToStore(translated)
}
