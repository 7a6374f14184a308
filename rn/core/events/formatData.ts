import { readJson } from '@/core/host/Json'

/** A record that may have come as its JSON text. Anything else counts as an empty one. */
export function readRecord(value: unknown): Record<string, unknown> {
  const record = typeof value === 'string' ? readJson<unknown>(value, {}) : value
  return record && typeof record === 'object' ? (record as Record<string, unknown>) : {}
}

/** The decoded message. Its `data` may itself have come as text, and is then decoded too; what is broken counts as {}. */
export function formatData(text: unknown): Record<string, unknown> {
  const message = readRecord(text)
  if (typeof message.data !== 'string') return message
  try {
    return { ...message, data: JSON.parse(message.data) }
  } catch {
    return {}
  }
}
