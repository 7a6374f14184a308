interface TimedEvent {
  name: string
  /** When it happened, in milliseconds. */
  time: number
  data: object
}

const lifetime = 2000

/** What the member did in the last seconds: it tells which tap a request came from. */
class EventBuffer {
  private events: TimedEvent[] = []

  push(name: string, data: object = {}) {
    this.events.push({ name, time: Date.now(), data })
    this.trim()
  }

  /** The newest event of the names. Only others end the search when they lie before the window. */
  findOne(names: string | readonly string[], window = lifetime) {
    const wanted = [names].flat()
    const from = Date.now() - window
    this.trim()
    const last = this.events.findLast(({ name, time }) => wanted.includes(name) || time < from)
    return last && wanted.includes(last.name) ? last : null
  }

  private trim() {
    const oldest = Date.now() - lifetime
    const kept = this.events.findIndex(({ time }) => time >= oldest)
    this.events = kept < 0 ? [] : this.events.slice(kept)
  }
}

export const TimedEventBuffer = new EventBuffer()
