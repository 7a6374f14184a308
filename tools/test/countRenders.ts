/** What React tells its developer tools about one element of the page. */
interface Fiber {
  tag: number
  flags: number
  type: { displayName?: string; name?: string }
  elementType: unknown
  alternate: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
}

/** React's numbers for functions, classes, forwarded references and plain memos. */
const componentTags = [0, 1, 11, 15]
const performedWork = 1

let counts: Record<string, number> = {}
let platform = new Set<unknown>()

// React looks for its developer tools once, when it is first loaded: this module comes before it.
Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, { current }: { current: Fiber }) => countDrawn(current),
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
    // React draws in turns of the event loop. On a busy machine it needs several.
    for (let turn = 0; turn < 10; turn++) await new Promise(resolve => setImmediate(resolve))
  })
  return counts
}

function countDrawn(fiber: Fiber) {
  const before = fiber.alternate
  const drawn = componentTags.includes(fiber.tag) && (!before || fiber.flags & performedWork)
  if (drawn && !platform.has(fiber.type) && !platform.has(fiber.elementType)) {
    const name = fiber.type.displayName || fiber.type.name || 'Anonymous'
    counts[name] = (counts[name] ?? 0) + 1
  }

  // The same child as before: nothing below was drawn.
  if (before?.child === fiber.child) return
  for (let child = fiber.child; child; child = child.sibling) countDrawn(child)
}
