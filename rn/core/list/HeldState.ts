/** A state outside of the components that draw it: `useSyncExternalStore(held.subscribe, held.getState)`. */
export class HeldState<State extends object> {
  private readonly listeners = new Set<() => void>()

  constructor(protected state: State) {}

  readonly getState = () => this.state

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => this.listeners.delete(listener)
  }

  protected change(changes: Partial<State>) {
    this.state = { ...this.state, ...changes }
    for (const listener of this.listeners) listener()
  }
}
