import { forRun } from '@/core/storage/runMemory'

/** How long a button that has claimed the hint may take to show it. */
export const FIRST_LIKE_HINT_TRIGGER_WINDOW = 1000

const state = forRun(() => ({
  shown: new Set<string>(),
  /** The timers that end the reservations, by key. */
  reserved: new Map<string, ReturnType<typeof setTimeout>>(),
}))

function release(key: string) {
  clearTimeout(state().reserved.get(key))
  state().reserved.delete(key)
}

/**
 * Many like buttons are on the screen, and any may show the hint of the first like: one does, once. Keys are those under
 * which the host remembers that it was shown.
 */
export const FirstLikeHintRegistry = {
  hasFirstLikeHintShown: (key: string, localHasShown = false) => localHasShown || state().shown.has(key),

  canReserveFirstLikeHint: (key: string, localHasShown = false) =>
    !FirstLikeHintRegistry.hasFirstLikeHintShown(key, localHasShown) && !state().reserved.has(key),

  reserveFirstLikeHint(key: string, localHasShown = false) {
    if (!FirstLikeHintRegistry.canReserveFirstLikeHint(key, localHasShown)) return false
    const { reserved } = state()
    reserved.set(
      key,
      setTimeout(() => reserved.delete(key), FIRST_LIKE_HINT_TRIGGER_WINDOW),
    )
    return true
  },

  markFirstLikeHintShown(key: string) {
    state().shown.add(key)
    release(key)
  },

  /** Takes over what the host remembers. Answers whether the hint was ever shown. */
  syncFirstLikeHintShown(key: string, storageHasShown = false) {
    const hasShown = FirstLikeHintRegistry.hasFirstLikeHintShown(key, storageHasShown)
    if (hasShown) FirstLikeHintRegistry.markFirstLikeHintShown(key)
    return hasShown
  },
}
