import * as reactNative from 'react-native'

interface Fiber {
  type: unknown
  memoizedProps: { style?: unknown } | null
  child: Fiber | null
  sibling: Fiber | null
  _debugOwner?: Fiber
}

const platform = new Set<unknown>([...Object.values(reactNative), reactNative.Animated.View])

/** The style objects that the app has handed to the platform's views in a page. */
export function stylesIn(container: Element) {
  const key = Object.keys(container).find(name => name.startsWith('__reactContainer')) ?? ''
  const { stateNode } = (container as unknown as Record<string, { stateNode: { current: Fiber } }>)[key] ?? {}
  const styles: object[] = []
  const visit = (fiber: Fiber | null | undefined) => {
    for (let at = fiber; at; at = at.sibling) {
      // What the platform's views hand on to each other is their own.
      if (platform.has(at.type) && !platform.has(at._debugOwner?.type)) {
        const given = [at.memoizedProps?.style].flat(Number.POSITIVE_INFINITY)
        styles.push(...given.filter(style => typeof style === 'object' && style !== null))
      }
      visit(at.child)
    }
  }
  visit(stateNode?.current)
  return styles
}
