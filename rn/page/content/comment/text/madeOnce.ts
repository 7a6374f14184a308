import type { ThemeTokens } from '@/core/theme/Theme'

/** Rows are drawn often, and what they say stays the same: a text is made once for each record and theme. */
export function madeOnce<T extends object>(make: (record: T, tokens: ThemeTokens) => string) {
  const made = new WeakMap<T, { tokens: ThemeTokens; text: string }>()
  return (record: T, tokens: ThemeTokens) => {
    let last = made.get(record)
    if (last?.tokens !== tokens) {
      last = { tokens, text: make(record, tokens) }
      made.set(record, last)
    }
    return last.text
  }
}
