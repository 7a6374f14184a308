import type { HostParts } from './HostParts'

type Done = (errors: null) => void

/** The key-value store that the app brings along for itself, as its native half. */
export const asyncStorage = ({ storage }: HostParts) => ({
  multiGet: (keys: string[], answer: (errors: null, entries: [string, string | null][]) => void) =>
    answer(
      null,
      keys.map(key => [key, storage.getItem(key)]),
    ),
  multiSet(entries: [string, string][], done: Done) {
    for (const [key, text] of entries) storage.setItem(key, text)
    done(null)
  },
  multiRemove(keys: string[], done: Done) {
    for (const key of keys) storage.removeItem(key)
    done(null)
  },
})
