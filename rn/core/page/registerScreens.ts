import { type LoadPage, lazyPage } from '@/core/page/lazyPage'
import { registerComponent } from '@/core/page/registerComponent'

/** Screens by registered name. Each is loaded when it is first opened. */
export type Screens = Record<string, LoadPage>

export function registerScreens(screens: Screens) {
  for (const [name, load] of Object.entries(screens)) registerComponent(name, lazyPage(load))
}
