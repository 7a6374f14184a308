/** What the text holds, or the fallback when it is no JSON. */
export function safeJsonParse<T>(text: unknown, fallback: T): T
export function safeJsonParse<T>(text: unknown): T | undefined
export function safeJsonParse<T>(text: unknown, fallback?: T) {
  // What was never stored would pass for the text "null".
  if (text === null) return fallback
  try {
    return JSON.parse(text as string) as T
  } catch {
    return fallback
  }
}
