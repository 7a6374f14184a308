/** A part of the page, with the properties that React has last given it. */
export interface ShownView {
  kind: 'View' | 'Text' | 'TextInput'
  style: Record<string, unknown>
  /** The components that drew it, the nearest first. */
  owners: string[]
}

interface Fiber {
  tag: number
  type?: { displayName?: string; name?: string } | string | null
  stateNode: unknown
  memoizedProps: { style?: unknown }
  child: Fiber | null
  sibling: Fiber | null
}

const element = 5
const kinds = new Set(['View', 'Text', 'TextInput'])
const nameOf = ({ type }: Fiber) => (typeof type === 'object' || typeof type === 'function' ? nameOfType(type) : '')
const nameOfType = (type: { displayName?: string; name?: string } | null) => type?.displayName ?? type?.name ?? ''

const flatten = (style: unknown): Record<string, unknown> =>
  Array.isArray(style)
    ? Object.assign({}, ...style.map(flatten))
    : typeof style === 'object' && style
      ? { ...style }
      : {}

/** What every element of the page is to React. An element itself does not know its latest properties. */
export function shownViews() {
  const views = new Map<Element, ShownView>()
  const visit = (fiber: Fiber | null, view?: Omit<ShownView, 'owners'>, owners: string[] = []) => {
    for (let next = fiber; next; next = next.sibling) {
      const name = nameOf(next)
      if (next.tag === element) {
        if (view) views.set(next.stateNode as Element, { ...view, owners })
        visit(next.child, undefined, owners)
      } else if (kinds.has(name)) {
        // The last one above the element is the platform's own, whatever others are called.
        const { style } = next.memoizedProps
        visit(next.child, { kind: name as ShownView['kind'], style: flatten(style) }, owners)
      } else {
        visit(next.child, view, name ? [name, ...owners].slice(0, 6) : owners)
      }
    }
  }
  for (const root of document.querySelectorAll('*')) {
    const key = Object.keys(root).find(key => key.startsWith('__reactContainer$'))
    const container = key && (root as unknown as Record<string, Fiber | null>)[key]
    if (container) visit((container.stateNode as { current: Fiber }).current.child)
  }
  return views
}
