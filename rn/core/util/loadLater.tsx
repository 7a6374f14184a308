import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react'

/**
 * A component that is loaded when it is first drawn; whoever draws it after a failure tries again. React's `lazy` would
 * leave its place blank for 300 ms, however soon it is there.
 */
export function loadLater<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  fallback?: ReactNode,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined

  // biome-ignore lint/correctness/noComponentHookFactories: made once, beside the imports
  return function LoadedLater(props: Props) {
    const [Content, setContent] = useState(() => loaded)
    useLayoutEffect(() => {
      if (Content) return
      load().then(
        module => {
          loaded = module.default
          setContent(() => module.default)
        },
        error =>
          // Thrown while drawing, it reaches the page's boundary.
          setContent(() => {
            throw error
          }),
      )
    }, [Content])
    return Content ? <Content {...props} /> : fallback
  }
}
