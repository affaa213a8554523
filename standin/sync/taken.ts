import type { Row } from '#engines/sync/answers.ts'
import type { Shelf } from './books.ts'

interface Taken {
  seen: number
  rows: Map<string, Row>
}

const devicesOf = new WeakMap<Shelf, Map<string, Taken>>()

/**
 * Rows that were taken from a device since it last heard of the service, by key. When an answer gets lost, the device
 * sends the same again: what others have written meanwhile must stand. `seen`: the counter that the device knows.
 */
export function takenFrom(shelf: Shelf, device: string, seen: number): Map<string, Row> {
  const devices = devicesOf.get(shelf) ?? new Map<string, Taken>()
  devicesOf.set(shelf, devices)
  const known = devices.get(device)
  if (known?.seen === seen) return known.rows
  const rows = new Map<string, Row>()
  devices.set(device, { seen, rows })
  return rows
}
