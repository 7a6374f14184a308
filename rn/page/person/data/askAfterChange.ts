import { useCallback } from 'react'
import { type Middleware, unstable_serialize, useSWRConfig } from 'swr'

/** A change made by hand voids an answer that is on its way, and what else that would have brought: so it asks again. */
export const askAfterChange: Middleware = useNext => (key, fetcher, config) => {
  const answer = useNext(key, fetcher, config)
  const { mutate } = answer
  const { cache } = useSWRConfig()
  const name = typeof key === 'function' ? '' : unstable_serialize(key)
  const change = useCallback(
    (...args: Parameters<typeof mutate>) => {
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
