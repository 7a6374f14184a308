import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

/** A chosen reason as the server takes it: an empty field is a text too. */
export const toChoice = ({ sub_items, ...entry }: UnwillEntry) =>
  ({ ...entry, type: entry.type ?? '', extra: entry.extra ?? '' }) as UnwillEntry
