import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs'
import { basename, extname, join, normalize, sep } from 'node:path'
import { type Handler, pathOf } from './handler.ts'
import { startAnswer } from './smaller.ts'

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.webmanifest': 'application/manifest+json',
  '.woff2': 'font/woff2',
}

export const typeOf = (file: string): string => types[extname(file).toLowerCase()] ?? 'application/octet-stream'

const isPrepared = (file: string): boolean =>
  extname(file) === '.html' || basename(file) === 'service_worker_caching.js'

/** Serves the built app's pages and files. `prepare` may change a page, or the worker that keeps them, on its way. */
export function staticHandler(folder: string, prepare: (text: string) => string): Handler {
  const fileOf = (path: string): string | undefined => {
    const file = normalize(join(folder, path))
    return file.startsWith(folder + sep) && existsSync(file) && statSync(file).isFile() ? file : undefined
  }
  return async (request, response, next) => {
    const path = pathOf(request)
    if (path === '/') return void response.writeHead(302, { location: '/login.html' }).end()
    // Pages name each other without the ending, as the public site does.
    const file = fileOf(path) ?? fileOf(`${path}.html`)
    const page = file ?? fileOf('errors/404.html')
    if (!page) return next()
    const body = startAnswer(response, file ? 200 : 404, {
      'content-type': typeOf(page),
      // The names below "assets" change with what the files hold.
      'cache-control': file && path.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
    })
    if (isPrepared(page)) body.end(prepare(readFileSync(page, 'utf8')))
    else createReadStream(page).pipe(body)
  }
}
