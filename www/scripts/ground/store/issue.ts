/** Copying records into the database holds the page; after this many milliseconds it may paint and answer the user. */
const stretch = 25

const settled = (request: IDBRequest): Promise<void> =>
  new Promise((resolve) => {
    request.addEventListener('success', () => resolve())
    request.addEventListener('error', () => resolve())
  })

/** Asks one request per item, in order, in stretches that the page does not notice. */
export async function issue<T>(items: readonly T[], ask: (item: T) => IDBRequest | undefined): Promise<void> {
  let started = performance.now()
  let last: IDBRequest | undefined
  for (const item of items) {
    last = ask(item) ?? last
    if (last && performance.now() - started > stretch) {
      // The transaction lives on in the answer to its own request.
      await settled(last)
      last = undefined
      started = performance.now()
    }
  }
  if (last) await settled(last)
}
