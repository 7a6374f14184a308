/** Those that listen to their layout, from within. */
export function viewsAround(element: Element | null): Element[] {
  if (!element) return []
  const around = viewsAround(element.parentElement)
  return (element as { __reactLayoutHandler?: unknown }).__reactLayoutHandler ? [element, ...around] : around
}
