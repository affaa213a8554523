import { justify } from '#ground/content/engine/justify.ts'
import type { Box } from '../parts.ts'

type Width = ReturnType<typeof justify>[number]

/** Without the empty ones, and the others fitted into rows. */
export function ruledBoxes(boxes: readonly { label: string; text: string; width: Width }[]): Box[] {
  const filled = boxes.filter(({ text }) => text.trim())
  const widths = justify(filled.map(({ width }) => width))
  return filled.map((box, i) => ({ ...box, width: widths[i] ?? box.width }))
}
