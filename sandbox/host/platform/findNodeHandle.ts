const handles = new WeakMap<object, number>()
const nodes = new Map<number, WeakRef<object>>()

/** The number by which the device knows a drawn view; null for anything else. */
export function findNodeHandle(view: unknown): number | null {
  if (typeof view === 'number') return view
  if (!view || typeof view !== 'object') return null

  const { getScrollableNode } = view as { getScrollableNode?: () => unknown }
  const node = 'nodeType' in view ? view : getScrollableNode?.call(view)
  if (!node || typeof node !== 'object') return null

  const handle = handles.get(node) ?? nodes.size + 1
  handles.set(node, handle)
  nodes.set(handle, new WeakRef(node))
  return handle
}

/** The view behind a handle; a view stands for itself. */
export const nodeOf = (view: unknown) => (typeof view === 'number' ? nodes.get(view)?.deref() : view)
