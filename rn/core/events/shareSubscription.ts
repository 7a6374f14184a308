interface Subscription {
  remove: () => void
}

/** Subscribes once for all who ask, and until the last of them has removed what he got. */
export function shareSubscription(subscribe: () => Subscription) {
  const holders = new Set<Subscription>()
  let shared: Subscription | undefined

  return () => {
    const holder: Subscription = {
      remove() {
        if (!holders.delete(holder) || holders.size > 0) return
        shared?.remove()
        shared = undefined
      },
    }
    holders.add(holder)
    shared ??= subscribe()
    return holder
  }
}
