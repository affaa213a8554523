import { type AddressInfo, connect, createServer, type Socket } from 'node:net'

/** In bytes: a little of each connection in turn, as on a real line. */
const piece = 1024

/**
 * A slow line in front of a server, for everything that a browser loads, its workers included. All connections share
 * its rate in bytes/s; a question and its answer take the delay in ms, and so does opening a connection.
 */
export async function slowLine(
  target: string,
  { rate, delay }: { rate: number; delay: number },
): Promise<{ address: string; close(): void }> {
  const open = new Set<Socket>()
  const way = () => {
    let free = 0
    return async (from: Socket, to: Socket, wait: () => number): Promise<void> => {
      for await (const part of from)
        for (let at = 0; at < part.length; at += piece) {
          const some: Buffer = part.subarray(at, at + piece)
          free = Math.max(free, Date.now() - 20) + (some.length / rate) * 1000
          await new Promise((done) => setTimeout(done, free - Date.now()))
          setTimeout(() => to.write(some), wait())
        }
      setTimeout(() => to.end(), wait())
    }
  }
  const [up, down] = [way(), way()]
  const { hostname, port } = new URL(target)
  const server = createServer((client) => {
    const opened = Date.now() + delay
    const service = connect(Number(port), hostname)
    for (const socket of [client, service]) {
      open.add(socket)
      socket.on('close', () => open.delete(socket))
      socket.on('error', () => {})
    }
    up(client, service, () => Math.max(0, opened - Date.now()) + delay / 2).catch(() => service.destroy())
    down(service, client, () => delay / 2).catch(() => client.destroy())
  })
  await new Promise<void>((done) => server.listen(0, hostname, done))
  return {
    address: `http://${hostname}:${(server.address() as AddressInfo).port}`,
    close: () => {
      server.close()
      for (const socket of open) socket.destroy()
    },
  }
}
