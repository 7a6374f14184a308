/** Something that passed between the app and the world outside. */
export interface LogEntry {
  id: number
  at: number
  kind: 'request' | 'broadcast' | 'track' | 'host'
  /** The path, the action or tag, the event's or the method's name. */
  title: string
  /** One line more: the status and time of a request, the fields of a record. */
  note?: string
  failed?: boolean
  /** The whole of it, for whoever opens the entry. */
  detail?: unknown
}

/** The last things that passed. Whoever listens is told of each. */
export class HostLog {
  entries: readonly LogEntry[] = []
  private readonly listeners = new Set<() => void>()
  private lastId = 0

  add(entry: Omit<LogEntry, 'id' | 'at'>) {
    this.lastId += 1
    this.entries = [...this.entries.slice(-499), { ...entry, id: this.lastId, at: Date.now() }]
    for (const listener of this.listeners) listener()
  }

  clear = () => {
    this.entries = []
    for (const listener of this.listeners) listener()
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }
}
