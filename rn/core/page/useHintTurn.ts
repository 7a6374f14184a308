import { useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { HeldState } from '@/core/list/HeldState'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'

/** By page, the hints that want to be seen, in the order in which they came. */
class HintTurns extends HeldState<Record<string, readonly object[] | undefined>> {
  enter(page: string, hint: object) {
    this.change({ [page]: [...this.of(page), hint] })
    return () => this.change({ [page]: this.of(page).filter(other => other !== hint) })
  }

  of(page: string) {
    return this.state[page] ?? []
  }
}

const hintTurns = forRun(() => new HintTurns({}))

/** For bubbles that come by themselves: of those that are due on a page, one is shown at a time. */
export function useHintTurn(isDue: boolean) {
  const { react_id } = usePageContext()
  const [hint] = useState(() => ({}))
  const [turns] = useState(hintTurns)
  const isFirst = useSyncExternalStore(turns.subscribe, () => turns.of(react_id)[0] === hint)
  useLayoutEffect(() => (isDue ? turns.enter(react_id, hint) : undefined), [isDue, turns, react_id, hint])
  return isDue && isFirst
}
