import { registerDialogs } from '#shell'

type Room = typeof import('./room.ts')

let room: Promise<Room> | undefined

/** Most visits to a job need no tester: the room is loaded when a user first reaches for one. */
export function loadRoom(): Promise<Room> {
  room ??= import('./room.ts').then((loaded) => {
    loaded.fillLinks()
    return loaded
  })
  return room
}

export function joinTesters(): void {
  registerDialogs(
    ['bluetooth-storage-modal', 'bluetooth-storage-modalHV', 'HWN57RModal', 'qvb-bluetooth'],
    () => import('./dialog-bodies.ts'),
  )
}
