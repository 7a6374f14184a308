/** Keys that act wherever the focus is, except where one writes. */
export const shortcuts = (actions: Record<string, () => void>) => (event: KeyboardEvent) => {
  const action = Object.hasOwn(actions, event.key) && actions[event.key]
  if (!action || (event.target as Element).closest?.('input:not([type=radio], [type=checkbox]), textarea')) return
  event.preventDefault()
  action()
}
