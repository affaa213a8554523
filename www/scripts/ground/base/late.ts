/**
 * A call that a lower room makes and an upper room answers. The lower room declares it with its type,
 * the owner gives the answer when the page is joined. A page without the owner leaves it unanswered:
 * ask `answered` before offering a user what depends on it.
 */
export interface Late<F extends (...args: never[]) => unknown> {
  (...args: Parameters<F>): ReturnType<F>
  answer(owner: F): void
  readonly answered: boolean
}

export function late<F extends (...args: never[]) => unknown>(name: string): Late<F> {
  let owner: F | undefined
  const call = (...args: Parameters<F>): ReturnType<F> => {
    if (!owner) throw new Error(`${name} is not part of this page`)
    return owner(...args) as ReturnType<F>
  }
  return Object.defineProperties(call as Late<F>, {
    answer: {
      value: (given: F) => {
        owner = given
      },
    },
    answered: { get: () => owner !== undefined },
  })
}
