import { readJson } from '@/core/host/Json'

/** The decoded message. Its `data` may itself have come as text, and is then decoded too; what is broken counts as {}. */
export function formatData(text: unknown): Record<string, unknown> {
  const message = typeof text === 'string' ? readJson<unknown>(text, {}) : text
  if (!message || typeof message !== 'object') return {}

  const { data } = message as { data?: unknown }
  if (typeof data !== 'string') return message as Record<string, unknown>
  try {
    return { ...message, data: JSON.parse(data) }
  } catch {
    return {}
  }
}
