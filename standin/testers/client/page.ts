/** Runs in the app's pages before their own scripts, while the panel is in use. */
import type { AppBuild } from '../adapters/app-bluetooth.ts'
import { install } from '../install.ts'
import { pageUser } from './chooser.ts'
import { remoteRadio } from './remote-radio.ts'

const { CapacitorCustomPlatform: app } = window as { CapacitorCustomPlatform?: { name: AppBuild } }
install(remoteRadio(), app?.name ?? 'browser', pageUser)
