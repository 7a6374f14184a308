import { type SetStateAction, useSyncExternalStore } from 'react'

/** A hook like `useState` whose state all components that use it share. It outlives them. */
export function createGlobalState<State>(initial: State) {
  let state = initial
  const setters = new Set<() => void>()

  const setState = (next: SetStateAction<State>) => {
    state = next instanceof Function ? next(state) : next
    for (const set of [...setters]) set()
  }
  const subscribe = (set: () => void) => {
    setters.add(set)
    return () => void setters.delete(set)
  }
  return () => [useSyncExternalStore(subscribe, () => state), setState] as const
}

export default createGlobalState
