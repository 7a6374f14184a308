/** What lasts until the scripts are loaded anew, by what makes it. Emptied, the app is as after a start. */
export const runMemory = new Map<() => unknown, unknown>()

/** A reader of state that lasts for the run. It is made when it is first read. */
export const forRun =
  <State>(make: () => State) =>
  () => {
    if (!runMemory.has(make)) runMemory.set(make, make())
    return runMemory.get(make) as State
  }
