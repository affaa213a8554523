/** Which boxes a board chart has, and which hangs below which. */

interface ChartCircuit {
  circuitID: string
  circuitNo: number | string
  circuitPhase: string | null
  statusCode: string | null
}

/** A board as the service tells it for the chart. */
export interface ChartBoard {
  boardID: string
  boardName: string
  /** 2: by a supply of the job. */
  boardSupplyType: number | string | null
  boardCircuitSupplySource: string | null
  statusCode: string | null
  circuits: ChartCircuit[]
}

export interface ChartNode {
  Id: string
  /** The text in the box. */
  Role: string
  /** Circuits have none. */
  Type?: 'Board'
  /** The box before it. */
  Manager?: string
}

const feeds = (circuitID: string, board: ChartBoard): boolean => board.boardCircuitSupplySource === circuitID

/** A board that a supply feeds, and all boards behind it, nearer ones first. A loop in the stored chain ends it. */
export function groupBoardByMSB(boards: readonly ChartBoard[], mainBoard: ChartBoard): ChartBoard[] {
  const group = [mainBoard]
  // The list grows while it is walked.
  for (const { circuits } of group)
    for (const { circuitID } of circuits)
      group.push(
        ...boards.filter((board) => feeds(circuitID, board) && board.statusCode === 'A' && !group.includes(board)),
      )
  return group
}

const boardNode = ({ boardID, boardName }: ChartBoard): ChartNode => ({ Id: boardID, Role: boardName, Type: 'Board' })

/** Boards hang on the circuits that feed them. The only circuit of a board is left out: what it feeds hangs on the board. */
export function extractCircuitsFromBoards(group: readonly ChartBoard[]): ChartNode[] {
  const onlyOnes = new Map(
    group.flatMap(({ boardID, circuits: [first, ...others] }) =>
      first && others.length === 0 ? [[first.circuitID, boardID]] : [],
    ),
  )
  const boards = group.map((board, i) => {
    const source = i > 0 && board.boardCircuitSupplySource
    return source ? { ...boardNode(board), Manager: onlyOnes.get(source) ?? source } : boardNode(board)
  })
  const circuits = group.flatMap(({ boardID, circuits }) =>
    [...circuits]
      .sort((a, b) => Number(a.circuitNo) - Number(b.circuitNo))
      .filter(({ circuitID, statusCode }) => statusCode === 'A' && group.some((board) => feeds(circuitID, board)))
      .filter(({ circuitID }) => !onlyOnes.has(circuitID))
      .map(({ circuitID, circuitNo, circuitPhase }) => ({
        Id: circuitID,
        Role: `${circuitNo}${circuitPhase ?? ''}`,
        Manager: boardID,
      })),
  )
  return [...boards, ...circuits]
}
