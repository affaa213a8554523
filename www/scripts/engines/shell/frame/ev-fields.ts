import { getLocalStore } from '#store'

const hasEVBoard = (): boolean => Boolean(getLocalStore('jobHasEVBoard'))

/** Optional parts of the report that apply to some jobs only. */
export const checkShowReportOption = (option: string): boolean => option === 'evBoardChk' && hasEVBoard()

/** The kind of EV installation is asked for in jobs with a charging point. */
export function showHideEVInstallationType(): void {
  for (const control of document.querySelectorAll('.jsEVInstallationType'))
    control.parentElement?.parentElement?.classList.toggle('hide', !hasEVBoard())
}
