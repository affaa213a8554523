/** Runs in the app's pages before their own scripts, while the panel is in use. */
import type { AppBuild } from '../adapters/app-bluetooth.ts'
import { install } from '../install.ts'
import { pageUser } from './chooser.ts'
import { farAir } from './far-air.ts'

const { CapacitorCustomPlatform: app } = window as { CapacitorCustomPlatform?: { name: AppBuild } }
install(farAir(), app?.name ?? 'browser', pageUser)
