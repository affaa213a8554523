import { queue } from '#base'

/** Two frames for the same new circuit come faster than the first one has stored it. */
export const inTurn = queue()
