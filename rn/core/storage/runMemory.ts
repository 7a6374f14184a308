import { currentPage } from '@/core/page/currentPage'

/** What lasts until the scripts are loaded anew, by what makes it. Emptied, the app is as after a start. */
export const runMemory = new Map<() => unknown, unknown>()

/** A reader of state that lasts for the run. It is made when it is first read. */
export const forRun =
  <State>(make: () => State) =>
  () => {
    if (!runMemory.has(make)) runMemory.set(make, make())
    return runMemory.get(make) as State
  }

/** The same for what is a member's own: another account on the phone begins anew. */
export function forMember<State>(make: () => State) {
  const states = forRun(() => new Map<string, State>())
  return () => {
    const u = String(currentPage.auth_info.u ?? '')
    const state = states().get(u) ?? make()
    states().set(u, state)
    return state
  }
}
