import type { IncomingMessage, ServerResponse } from 'node:http'
import { seesFile } from './methods/file-rights.ts'
import { families } from './methods/index.ts'
import { login, publicMethods } from './methods/public.ts'
import { Malformed } from './sent.ts'
import { Call, type Service } from './service.ts'
import { startAnswer } from './smaller.ts'
import type { Switches } from './switches.ts'

const bodyLimit = 64 * 1024 * 1024

/** What the app is told without a word of its own. */
class Refusal extends Error {
  readonly status: number
  constructor(status: number, message: string) {
    super(message)
    this.status = status
  }
}

type Next = (error?: unknown) => void
export type Handler = (request: IncomingMessage, response: ServerResponse, next: Next) => Promise<void>

export async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const parts: Buffer[] = []
  let size = 0
  for await (const part of request) {
    size += part.length
    if (size > bodyLimit) throw new Refusal(413, 'The request is too large.')
    parts.push(part)
  }
  try {
    const body: unknown = JSON.parse(Buffer.concat(parts).toString('utf8') || '{}')
    if (typeof body === 'object' && body !== null && !Array.isArray(body)) return body as Record<string, unknown>
  } catch {}
  throw new Refusal(400, 'The request needs one JSON object.')
}

export function sendJSON(response: ServerResponse, value: unknown, status = 200): void {
  const headers = { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' }
  startAnswer(response, status, headers).end(JSON.stringify(value ?? null))
}

/** Kinds that a browser may show from the app's own origin. Everything else is only for saving. */
const shown = /^(image\/(png|jpeg|gif|webp|bmp|svg\+xml)|application\/pdf|text\/plain)$/

function sendBlob(service: Service, response: ServerResponse, path: string, token: string): void {
  const [, container = '', name = ''] = /^([^/]+)\/(.+)$/.exec(path) ?? []
  const { accounts, blobs } = service
  const user = accounts.session(token)
  const isDocument = blobs.isDocument(container)
  if (isDocument && !user) throw new Refusal(401, 'The session has ended.')
  const isSeen = !isDocument || (user && seesFile(new Call(service, {}, user, token), container, name))
  const blob = isSeen && blobs.get(container, name)
  if (!blob) throw new Refusal(404, 'No such file.')
  const headers: Record<string, string> = {
    'content-type': shown.test(blob.type) ? blob.type : 'application/octet-stream',
    'x-content-type-options': 'nosniff',
    'cache-control': 'no-cache',
  }
  if (blob.type === 'image/svg+xml') headers['content-security-policy'] = "default-src 'none'; img-src data:"
  response.writeHead(200, headers)
  response.end(blob.bytes)
}

async function answer(service: Service, path: string, body: Record<string, unknown>, token: string): Promise<unknown> {
  if (path === '.auth/customAuth/login') {
    const session = await login(service, body)
    if (!session) throw new Refusal(401, 'Name and password do not fit.')
    return session
  }
  const [, family = '', name = ''] = /^api\/(\w+)\/(\w+)$/.exec(path) ?? []
  if (family === 'KorrantConnection' && Object.hasOwn(publicMethods, name)) return publicMethods[name]?.(service, body)
  const user = family === 'KorrantConnection' ? undefined : service.accounts.session(token)
  if (family !== 'KorrantConnection' && !user) throw new Refusal(401, 'The session has ended.')
  const methods = families[family]
  const method = methods && Object.hasOwn(methods, name) ? methods[name] : undefined
  if (!method || !user) {
    // The app never goes on after a 404, so an unknown method answers with nothing.
    console.warn(`Nothing answers ${path}`)
    return null
  }
  const result = await method(new Call(service, body, user, token))
  service.save()
  return result
}

/** An address that cannot be decoded names nothing. */
export function pathOf({ url = '/' }: IncomingMessage): string {
  try {
    return decodeURIComponent(url.replace(/[?#].*$/, ''))
  } catch {
    return '/'
  }
}

/** Answers the app's calls and its reads of stored files; every other request is the next handler's. */
export function serviceHandler(service: Service, switches?: Switches): Handler {
  return async (request, response, next) => {
    const path = pathOf(request).slice(1)
    const ours = /^(\.auth|api|blob)\//.test(path)
    if (!ours && !(switches && path.startsWith('test/'))) return next()
    // Pages of the app build have an origin of their own. No cookie is used, so a foreign page gains nothing.
    response.setHeader('access-control-allow-origin', '*')
    const token = String(request.headers['x-zumo-auth'] ?? '')
    try {
      if (request.method === 'OPTIONS') {
        response.setHeader('access-control-allow-headers', 'content-type, zumo-api-version, x-zumo-auth')
        response.writeHead(204).end()
      } else if (path.startsWith('blob/')) sendBlob(service, response, path.slice(5), token)
      else if (request.method !== 'POST') throw new Refusal(405, 'Calls are POST requests.')
      else {
        const body = await readBody(request)
        if (switches && path.startsWith('test/')) return sendJSON(response, await switches.set(path.slice(5), body))
        const rule = await switches?.meet(path, body)
        if (rule?.status) throw new Refusal(rule.status, rule.answer === undefined ? '' : String(rule.answer))
        sendJSON(response, rule && 'answer' in rule ? rule.answer : await answer(service, path, body, token))
      }
    } catch (error) {
      if (error instanceof Malformed) return sendJSON(response, error.message, 400)
      if (!(error instanceof Refusal)) console.error(error)
      if (response.headersSent) return void response.destroy()
      if (error instanceof Refusal) sendJSON(response, error.message, error.status)
      else sendJSON(response, 'The service failed.', 500)
    }
  }
}
