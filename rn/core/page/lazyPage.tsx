import { type ComponentType, lazy, Suspense, useState } from 'react'

export type LoadPage = () => Promise<{ default: ComponentType }>

/** A page that is loaded when it is first opened. */
export function lazyPage(load: LoadPage): ComponentType {
  const prepare = () =>
    lazy(async () => {
      try {
        return await load()
      } catch (error) {
        // React keeps a failed load for good: whoever opens the page next takes another.
        latest = prepare()
        throw error
      }
    })
  let latest = prepare()

  // biome-ignore lint/correctness/noComponentHookFactories: pages are made once, when their bundle loads
  return function LazyPage() {
    const [Page] = useState(() => latest)
    return (
      <Suspense>
        <Page />
      </Suspense>
    )
  }
}
