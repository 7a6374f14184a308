import { type Fiber, tellDrawn } from '@test/tellDrawn'
import type { Page } from 'playwright-core'

// What the page counts.
declare global {
  var drawn: Record<string, number>
  var mostPlayers: number
}

/** Runs in the page, before its scripts. */
function watch(tell: typeof tellDrawn) {
  // Posts kept from the last start would be drawn first.
  localStorage.clear()
  Object.assign(globalThis, { drawn: {}, mostPlayers: 0 })
  const note = ({ type: { displayName, name = '' } }: Fiber) => {
    drawn[displayName ?? name] = (drawn[displayName ?? name] ?? 0) + 1
  }
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot(_renderer: number, { current }: { current: Fiber }) {
        tell(current, note)
        mostPlayers = Math.max(mostPlayers, document.querySelectorAll('video').length)
      },
      onCommitFiberUnmount() {},
    },
  })
}

/** Loads the page anew, and has it count in `drawn` how often each component is drawn. */
export async function watchDrawing(phone: Page) {
  await phone.addInitScript(`${tellDrawn}; (${watch})(tellDrawn)`)
  await phone.reload()
}
