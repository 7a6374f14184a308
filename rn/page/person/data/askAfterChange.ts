import { useCallback } from 'react'
import { type Middleware, unstable_serialize, useSWRConfig } from 'swr'

/** Of profiles that are no longer open. Nobody sees what changes there. */
export const closedCaches = new WeakSet<object>()

/**
 * A change made by hand voids an answer that is on its way, and what else that would have brought: so it asks again. Once
 * the profile has closed it does nothing.
 */
export const askAfterChange: Middleware = useNext => (key, fetcher, config) => {
  const answer = useNext(key, fetcher, config)
  const { mutate } = answer
  const { cache } = useSWRConfig()
  const name = typeof key === 'function' ? '' : unstable_serialize(key)
  const change = useCallback(
    async (...args: Parameters<typeof mutate>) => {
      if (closedCaches.has(cache)) return undefined
      const isAwaited = args[1] === false && cache.get(name)?.isValidating
      const changed = mutate(...args)
      if (isAwaited) mutate()
      return changed
    },
    [mutate, cache, name],
  )
  answer.mutate = change as typeof mutate
  return answer
}
