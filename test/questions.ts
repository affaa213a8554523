import { expect, vi } from 'vitest'

/** Declines what a test leaves to be asked: no question of one test stands in the way of the next. */
export const declineQuestions = (): Promise<void> =>
  vi.waitFor(
    () => {
      for (const button of document.querySelectorAll<HTMLElement>('#empty-modal :is(.decline-auto-obs, #btnAlertOK)'))
        if (button.checkVisibility()) button.click()
      expect(document.querySelector<HTMLElement>('#empty-modal')?.hidden ?? true).toBe(true)
      expect(localStorage.getItem('findingsToAsk')).toBeNull()
    },
    { timeout: 20_000 },
  )
