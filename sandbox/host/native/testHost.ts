import { HostLog } from '../HostLog'
import { defaults, type Switches } from '../Switches'
import { createHost } from './createHost'
import type { Surroundings } from './HostParts'

interface DeviceEvent {
  name: string
  data: Record<string, unknown>
}

/** A host whose device events are kept, with their texts decoded. One without such a text is its own data. */
export function createTestHost(switches: Partial<Switches> = {}, request: Surroundings['request'] = unreachable) {
  const events: DeviceEvent[] = []
  const kept = new Map<string, string>()
  const log = new HostLog()
  const host = createHost({
    request,
    storage: {
      getItem: key => kept.get(key) ?? null,
      setItem: (key, text) => kept.set(key, text),
      removeItem: key => kept.delete(key),
    },
    switches: { ...defaults, ...switches },
    log,
    emit(name, event: { data?: string }) {
      events.push({ name, data: event.data === undefined ? { ...event } : decode(event.data) })
    },
  })
  return { host, events, log, ...host.modules }
}

/** Calls of the host are worked off after the current task. */
export const nextTask = () => new Promise(resolve => setTimeout(resolve))

const unreachable = () => {
  throw new Error('No request was expected')
}

function decode(text: string) {
  const message = JSON.parse(text)
  return typeof message.data === 'string' ? JSON.parse(message.data) : message
}
