import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

export const unwillRowHeight = 52

/** So many find room on every screen. */
export const shownUnwills = (items: UnwillEntry[] = []) => items.slice(0, 10)
