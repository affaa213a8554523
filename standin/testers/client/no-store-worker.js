// Takes the place of the app's own worker while its pages get the virtual testers, and keeps nothing. A page from the
// browser's store would lack them, or have them still when they have been put away.
self.addEventListener('install', (event) => event.waitUntil(self.skipWaiting()))

async function clear() {
  const kept = (await caches.keys()).filter((name) => name.startsWith('orvanta '))
  for (const name of kept) await caches.delete(name)
  // Open pages came from what was kept. They load only when this event has ended, so nothing may wait for them.
  if (kept.length) for (const page of await self.clients.matchAll({ type: 'window' })) page.navigate(page.url)
}

self.addEventListener('activate', (event) => event.waitUntil(clear()))
