/** How far the browser is with keeping the app's own files for offline use. */
export async function checkCacheStatus(): Promise<string> {
  const worker = await navigator.serviceWorker?.getRegistration()
  if (worker?.installing) return 'Downloading'
  if (worker?.waiting) return 'Updateready'
  return worker?.active ? 'Idle' : 'Uncached'
}
