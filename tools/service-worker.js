/* global build: { version, first, later } stands in front of this file, written by the build. */
const prefix = 'orvanta '
const cacheName = prefix + build.version
const folder = new URL('./', self.location.href)
const own = new Set([...build.first, ...build.later])

/** These names carry a hash of the content, so an older copy is as good as a new one. */
const isHashed = (name) => name.startsWith('assets/')

async function keep(cache, name) {
  const address = new URL(name, folder).href
  const known = isHashed(name) ? await caches.match(address, { ignoreVary: true }) : undefined
  const answer = known ?? (await fetch(address, { cache: isHashed(name) ? 'default' : 'no-cache', priority: 'low' }))
  if (!answer.ok) throw new Error(`${name}: ${answer.status}`)
  await cache.put(address, answer)
}

/** The same for a file of every build */
const withoutHash = (name) => name.replace(/-[\w-]{8}(?=\.\w+$)/, '')

/** Files that were once asked for, like those of the user's language: without them a device in a cellar would be in English. */
async function stillNeeded() {
  const names = (await caches.keys()).filter((name) => name.startsWith(prefix))
  const kept = await Promise.all(names.map(async (name) => (await caches.open(name)).keys()))
  const known = new Set(kept.flat().map(({ url }) => withoutHash(url)))
  return build.later.filter((name) => known.has(withoutHash(new URL(name, folder).href)))
}

self.addEventListener('install', (event) => {
  const fill = async () => {
    const names = [...build.first, ...(await stillNeeded())]
    const cache = await caches.open(cacheName)
    const keepNext = async () => {
      for (let name = names.shift(); name; name = names.shift()) await keep(cache, name)
    }
    // On a slow line the open page needs the rest of it.
    await keep(cache, names.shift())
    await Promise.all([keepNext(), keepNext()])
    await self.skipWaiting()
  }
  event.waitUntil(fill())
})

self.addEventListener('activate', (event) => {
  const tidy = async () => {
    // An open page still runs the build before this one and may ask for more of its files.
    const old = (await caches.keys()).filter((name) => name.startsWith(prefix) && name !== cacheName).slice(0, -1)
    await Promise.all(old.map((name) => caches.delete(name)))
    await self.clients.claim()
  }
  event.waitUntil(tidy())
})

/** A page that was on its way while this worker started is nobody's: it asks to be taken on. */
self.addEventListener('message', (event) => {
  if (event.data === 'claim') event.waitUntil(self.clients.claim())
})

/** The build's file behind an address, or nothing. */
function fileName({ method, url, mode }) {
  const address = new URL(url)
  if (method !== 'GET' || address.origin !== folder.origin || !address.pathname.startsWith(folder.pathname)) return
  const name = decodeURIComponent(address.pathname.slice(folder.pathname.length))
  if (mode === 'navigate' && (name === '' || name.endsWith('/'))) return `${name}index.html`
  return name
}

async function answer(request, name) {
  const address = new URL(name, folder).href
  const cache = await caches.open(cacheName)
  const kept = (await cache.match(address, { ignoreVary: true })) ?? (await caches.match(address, { ignoreVary: true }))
  if (kept) return kept
  const fresh = await fetch(request)
  if (fresh.ok && own.has(name)) await cache.put(address, fresh.clone())
  return fresh
}

self.addEventListener('fetch', (event) => {
  const name = fileName(event.request)
  // Files of an older build are on no list; they are found in its cache.
  if (name === undefined || !(own.has(name) || isHashed(name))) return
  event.respondWith(answer(event.request, name))
})
