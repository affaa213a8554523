import { expect, test } from 'vitest'
import { type ChartBoard, extractCircuitsFromBoards, groupBoardByMSB } from './nodes.ts'

/** Circuits by their ids: the number, a phase, and "-" for a deleted one. */
const board = (boardID: string, fedBy: string | null, circuits: string[] = [], statusCode = 'A'): ChartBoard => ({
  boardID,
  boardName: boardID,
  boardSupplyType: fedBy ? 1 : 2,
  boardCircuitSupplySource: fedBy,
  statusCode,
  circuits: circuits.map((circuitID) => ({
    circuitID,
    circuitNo: Number.parseInt(circuitID, 10),
    circuitPhase: /L\d/.exec(circuitID)?.[0] ?? null,
    statusCode: circuitID.endsWith('-') ? 'D' : 'A',
  })),
})

const main = board('main', null, ['10L1', '2L2', '3'])

test.each<[string, ChartBoard[], string[]]>([
  [
    'circuits that feed boards, by number',
    [main, board('a', '10L1'), board('b', '2L2')],
    ['main', 'a < 10L1', 'b < 2L2', '2L2 < main', '10L1 < main'],
  ],
  [
    'boards on an only circuit at once below its board',
    [board('main', null, ['1']), board('a', '1'), board('b', '1')],
    ['main', 'a < main', 'b < main'],
  ],
  ['nothing behind a deleted board', [main, board('a', '3', ['7', '8'], 'D'), board('b', '7')], ['main']],
  [
    'a board whose circuit was deleted, without its circuit',
    [board('main', null, ['1-', '2']), board('a', '1-')],
    ['main', 'a < 1-'],
  ],
  [
    'a chain of boards',
    [main, board('a', '3', ['7', '8']), board('b', '7', ['9']), board('c', '9')],
    ['main', 'a < 3', 'b < 7', 'c < b', '3 < main', '7 < a'],
  ],
])('a chart shows %s', (_what, boards, shown) => {
  const nodes = extractCircuitsFromBoards(groupBoardByMSB(boards, boards[0] as ChartBoard))
  expect(nodes.map(({ Id, Manager }) => (Manager ? `${Id} < ${Manager}` : Id))).toEqual(shown)
})

test('a board that is fed from behind itself ends the walk', () => {
  const [first, second] = [board('a', '2', ['1']), board('b', '1', ['2'])]
  expect(groupBoardByMSB([first, second], first)).toEqual([first, second])
  expect(extractCircuitsFromBoards([first, second])[0]).not.toHaveProperty('Manager')
})
