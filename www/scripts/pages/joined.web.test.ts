import { expect, test } from 'vitest'
import { joinAppliance } from '#appliance'
import { joinRQM550 } from '#rqm550'
import { joinApplianceTester, joinTesters } from '#testers'
import { joinCommonRooms } from './common.ts'

const isCall = (value: unknown): value is { answered: boolean } => typeof value === 'function' && 'answered' in value

test('a page with all rooms leaves none of their calls unanswered', () => {
  joinCommonRooms()
  joinAppliance()
  joinRQM550()
  joinTesters()
  joinApplianceTester()
  const rooms = import.meta.glob<Record<string, Record<string, unknown>>>('../*/*/asks.ts', { eager: true })
  const unanswered = Object.entries(rooms).flatMap(([file, exported]) =>
    Object.values(exported)
      .flatMap((asks) => Object.entries(asks))
      .filter(([, call]) => isCall(call) && !call.answered)
      .map(([name]) => `${file.split('/').at(-2)}: ${name}`),
  )
  expect(unanswered).toEqual([])
})
