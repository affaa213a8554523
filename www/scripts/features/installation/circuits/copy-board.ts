import { getNextGuid } from '#base'
import { circuit, isLive } from '#records'
import { setStore } from '#store'
import { readAll } from '#tables'
import { addRCDtoRCDTableForCircuit, rcdList, storeRcds } from '../rcds/add.ts'
import { ofBoard, pick } from '../rules/circuit-fields.ts'

/** Gives a board the circuits and RCDs of another one, without any result. */
export async function copyBoard(from: string, to: string | null): Promise<void> {
  const circuits = (await readAll('circuit')).filter((each) => each.boardID === from && isLive(each))
  const rcds = rcdList()
  const copies = new Map<string | null, string>()
  for (const { rcdid, rcdname, rcdbsen, rcdtypeNo, rcdrating } of rcds.filter(
    (each) => each.boardID === from && isLive(each),
  ))
    copies.set(
      rcdid,
      addRCDtoRCDTableForCircuit(rcds, { boardID: to, rcdname, rcdbsen, rcdtypeNo, rcdrating }).keyValue,
    )
  const made = circuits.map((source) =>
    circuit({
      ...pick(source, ofBoard),
      circuitID: getNextGuid(),
      boardID: to,
      // An RCD of another board protects the copy too.
      rcdid: copies.get(source.rcdid) ?? source.rcdid,
    }),
  )
  if (copies.size > 0) await storeRcds(rcds, [...copies.values()].at(-1))
  await setStore('circuit', made)
}
