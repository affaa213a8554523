/** Loads a part of the room when it is first needed. After a failure the next call tries again. */
export function onDemand<Part>(load: () => Promise<Part>): () => Promise<Part> {
  let part: Promise<Part> | undefined
  return () => {
    part ??= load().catch((error) => {
      part = undefined
      throw error
    })
    return part
  }
}
