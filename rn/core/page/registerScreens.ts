/*
 * Turns tables of loaders into registered screens. Both functions wrap each loader in a lazy page,
 * so registering loads none of them.
 */
import { fixedScreens, type NoFixedScreens, type ScreensOf } from '@/core/page/fixedScreens'
import { type LoadPage, lazyPage } from '@/core/page/lazyPage'
import { registerComponent } from '@/core/page/registerComponent'

/** An area's screens by registered name. Each is loaded when it is first opened. */
export type Screens = Record<string, LoadPage> & NoFixedScreens

export function registerScreens(screens: Screens) {
  // The loader goes along as the source, since lazy pages come from one factory and can read alike
  // as text.
  for (const [name, load] of Object.entries<LoadPage>(screens)) registerComponent(name, lazyPage(load), load)
}

export function registerFixedScreens<Bundle extends keyof typeof fixedScreens>(
  bundle: Bundle,
  screens: ScreensOf<Bundle>,
) {
  const known: Partial<Record<string, LoadPage>> = screens
  // Walks the list, not the object: its order holds, and screens not handed over are passed by.
  for (const name of fixedScreens[bundle]) {
    const load = known[name]
    if (load) registerComponent(name, lazyPage(load), load)
  }
}
