import type { Switches } from '../Switches'
import type { Emit } from './broadcast'

/** Raises events, but broadcasts between pages only as well as they travel now: late, twice, or in the wrong order. */
export function troubledEmit(emit: Emit, switches: Switches): Emit {
  let held: object[] = []
  const letGo = () => {
    const events = held.reverse()
    held = []
    for (const event of events) emit('action.to.webview', event)
  }

  return (name, event) => {
    const { broadcasts } = name === 'action.to.webview' ? switches : { broadcasts: 'normal' }
    if (broadcasts === 'reversed') {
      if (held.length === 0) setTimeout(letGo, 100)
      held.push(event)
      return
    }
    if (broadcasts !== 'late') emit(name, event)
    if (broadcasts !== 'normal') setTimeout(() => emit(name, event), 200)
  }
}
