import { readJson } from '@/core/host/Json'
import type { LogEntry } from '../HostLog'

type Described = Omit<LogEntry, 'id' | 'at'>

/** What the log says of a call: a broadcast by its tag, a tracking record by its event, any other by its name. */
export function describeCall(method: string, args: unknown[]): Described {
  const values = args.filter(arg => typeof arg !== 'function').map(decode)
  const [first, second, third] = values

  if (method === 'log_v2_track_event')
    return { kind: 'track', title: String(first), note: brief(second), detail: second }
  if (method === 'send_broadcast') return { kind: 'broadcast', title: nameOf(second) ?? String(first), detail: second }
  if (method === 'sendBroadcastAtChannel') return { kind: 'broadcast', title: String(second), detail: third }
  return { kind: 'host', title: method, note: values.map(brief).join(', '), detail: values }
}

/** Records travel as text, and may hold further ones. */
function decode(value: unknown): unknown {
  const decoded = typeof value === 'string' && /^\s*[[{]/.test(value) ? readJson<unknown>(value, value) : value
  if (!decoded || typeof decoded !== 'object' || Array.isArray(decoded)) return decoded
  return Object.fromEntries(Object.entries(decoded).map(([name, field]) => [name, decode(field)]))
}

function nameOf(message: unknown) {
  const { action, data } = (message ?? {}) as { action?: string; data?: { tag?: string } }
  return data?.tag ?? action
}

function brief(value: unknown) {
  const text = typeof value === 'string' ? value : (JSON.stringify(value) ?? '')
  return text.length > 80 ? `${text.slice(0, 80)}…` : text
}
