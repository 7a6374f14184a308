import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { rootWrapper } from '@/core/page/rootWrapper'
import { forRun } from '@/core/storage/runMemory'

/** What each name stands for, as text: a module that runs again brings the same page in a new function. */
const registered = forRun(() => new Map<string, string>())

/**
 * Registers a screen under the name by which the host opens it. A name belongs to one page; `source` tells pages apart
 * that look alike.
 */
export function registerComponent(name: string, Page: ComponentType, source: unknown = Page) {
  if (__DEV__) {
    const page = String(source)
    const other = registered().get(name) ?? page
    if (other !== page) throw new Error(`Two pages are registered as ${name}:\n${other}\n${page}`)
    registered().set(name, page)
  }

  // The platform asks again whenever the host updates a screen's properties; another component would lose its state.
  let root: ReturnType<typeof rootWrapper> | undefined
  AppRegistry.registerComponent(name, () => {
    root ??= rootWrapper(Page, name)
    return root
  })
}
