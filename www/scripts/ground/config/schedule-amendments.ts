/** First item before amendment 2, its item from amendment 2 on, and how many follow one to one. */
const runs: readonly (readonly [A1: number, A2: number, count?: number])[] = [
  [200, 909],
  [7, 900, 9],
  [201, 909],
  [16, 910, 10],
  [27, 920, 8],
  [202, 909],
  [35, 933, 14],
  [72, 947],
  [208, 948],
  [49, 949, 10],
  [73, 959],
  [74, 960],
  [139, 961],
  [203, 909],
  [59, 963, 8],
  [204, 909],
  [67, 972],
  [206, 909],
]

/**
 * Which schedule items correspond when a job's edition changes across amendment 2 of 2018. A look-up in either
 * direction takes the first pair: 909 goes back to 200.
 */
export const a1a2ScheduleItemMap: readonly { A1: number; A2: number }[] = runs.flatMap(([A1, A2, count = 1]) =>
  Array.from({ length: count }, (_, i) => ({ A1: A1 + i, A2: A2 + i })),
)
