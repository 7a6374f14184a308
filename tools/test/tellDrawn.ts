/** What React tells its developer tools about one element of the page. */
export interface Fiber {
  tag: number
  flags: number
  type: { displayName?: string; name?: string }
  elementType: unknown
  alternate: Fiber | null
  child: Fiber | null
  sibling: Fiber | null
}

/** Tells each component that React has just drawn, from this one down. Browsers are handed its text: it needs nothing else. */
export function tellDrawn(fiber: Fiber, tell: (drawn: Fiber) => void) {
  // React's numbers for functions, classes, forwarded references and plain memos.
  const isComponent = [0, 1, 11, 15].includes(fiber.tag)
  const performedWork = 1
  const before = fiber.alternate
  if (isComponent && (!before || fiber.flags & performedWork)) tell(fiber)

  // The same child as before: nothing below was drawn.
  if (before?.child === fiber.child) return
  for (let child = fiber.child; child; child = child.sibling) tellDrawn(child, tell)
}
