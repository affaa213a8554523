import type { ServerResponse } from 'node:http'
import type { Writable } from 'node:stream'
import { constants, createBrotliCompress, createGzip } from 'node:zlib'

const compressors = {
  // Of the eleven degrees the last one that takes hardly more time than gzip.
  br: () => createBrotliCompress({ params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: () => createGzip(),
}

/** Pictures, letters and PDF files are compressed in themselves. */
const texts = /^text|javascript|json|svg|wasm/

/** Begins an answer and tells where its body goes: on its way texts become as small as the browser can read them. */
export function startAnswer(response: ServerResponse, status: number, headers: Record<string, string>): Writable {
  const accepted = String(response.req.headers['accept-encoding'] ?? '').split(/\s*,\s*/)
  const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name))
  if (!encoding || !texts.test(headers['content-type'] ?? '')) return response.writeHead(status, headers)
  response.writeHead(status, { ...headers, 'content-encoding': encoding, vary: 'accept-encoding' })
  const compressor = compressors[encoding]()
  compressor.pipe(response)
  return compressor
}
