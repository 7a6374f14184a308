import { type ComponentType, lazy } from 'react'
import { registerComponent } from '@/core/page/registerComponent'

/** Screens by registered name. Each is loaded when it is first opened. */
export type Screens = Record<string, () => Promise<{ default: ComponentType }>>

export function registerScreens(screens: Screens) {
  for (const [name, load] of Object.entries(screens)) registerComponent(name, lazy(load))
}
