import { allDrawn } from '@test/allDrawn'
import { type Fiber, tellDrawn } from '@test/tellDrawn'

let counts: Record<string, number> = {}
let platform = new Set<unknown>()

// React looks for its developer tools once, when it is first loaded: this module comes before it.
Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, { current }: { current: Fiber }) => tellDrawn(current, count),
    onCommitFiberUnmount() {},
  },
})

/** How often the change drew each component, such as `{ FeedPostCard: 1 }`. The platform's own are left out. */
export async function countRenders(change: () => unknown) {
  const { getConfig } = await import('@testing-library/react')
  const reactNative = await import('react-native')
  platform = new Set([...Object.values(reactNative), ...Object.values(reactNative.Animated)])
  counts = {}
  // Draws as outside of tests do: the change may wait for what it leads to.
  await getConfig().asyncWrapper(async () => {
    await change()
    await allDrawn()
  })
  return counts
}

function count({ type, elementType }: Fiber) {
  if (platform.has(type) || platform.has(elementType)) return
  const name = type.displayName || type.name || 'Anonymous'
  counts[name] = (counts[name] ?? 0) + 1
}
