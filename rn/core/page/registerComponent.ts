import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { rootWrapper } from '@/core/page/rootWrapper'

/** Registers a screen under the name by which the host opens it. */
export function registerComponent(name: string, Page: ComponentType) {
  // The platform asks again whenever the host updates a screen's properties; another component would lose its state.
  let root: ReturnType<typeof rootWrapper> | undefined
  AppRegistry.registerComponent(name, () => {
    root ??= rootWrapper(Page, name)
    return root
  })
}
