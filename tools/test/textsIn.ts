/** What stands in an element, in its order: texts, and in brackets the labels. */
export function textsIn(element: Element): string[] {
  const label = element.getAttribute('aria-label')
  const inside = [...element.childNodes].flatMap(child =>
    child instanceof Element ? textsIn(child) : (child.textContent?.replaceAll('\n', ' ') ?? ''),
  )
  return [...(label ? [`[${label}]`] : []), ...inside]
}
