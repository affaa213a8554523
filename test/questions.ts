import { expect, vi } from 'vitest'
import { closeEmptyModal } from '#shell'

const strip = () => document.querySelector<HTMLElement>('#announced button:not(.hide)')

/** What the strip at the foot of the page names. */
export const announced = (): string => strip()?.textContent ?? ''

/** Opens what the strip names, and settles when this part of its dialog says so. */
export const opened = (text: string, part = '#obsText'): Promise<void> =>
  vi.waitFor(
    () => {
      strip()?.click()
      expect(document.querySelector(part)?.textContent).toContain(text)
    },
    { timeout: 10_000 },
  )

/** Declines what a test leaves to be asked: no question of one test waits in the next. */
export const declineQuestions = (): Promise<void> =>
  vi.waitFor(
    () => {
      strip()?.click()
      for (const button of document.querySelectorAll<HTMLElement>('#empty-modal :is(.decline-auto-obs, #btnAlertOK)'))
        if (button.checkVisibility()) button.click()
      expect([announced(), document.querySelector<HTMLElement>('#empty-modal')?.hidden ?? true]).toEqual(['', true])
      expect(localStorage.getItem('findingsToAsk')).toBeNull()
    },
    { timeout: 20_000 },
  )

/** The same in a test that has the time in its own hands: `pass` lets so many seconds go by. */
export async function dismissAnnounced(pass: (seconds: number) => Promise<void>): Promise<void> {
  while (announced()) {
    strip()?.click()
    await pass(1)
    document.getElementById('btnAlertOK')?.click()
    void closeEmptyModal()
    await pass(1)
  }
}
