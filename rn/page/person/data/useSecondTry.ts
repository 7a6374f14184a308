import { useRef } from 'react'
import { type Key, unstable_serialize, useSWRConfig } from 'swr'

/**
 * For requests with a fallback: it stands for the answer once the request has failed for good, and there was none before.
 * The first failure reaches the cache, which tries once more.
 */
export function useSecondTry() {
  const failed = useRef(new Set<string>())
  const { cache } = useSWRConfig()
  return async <Data>(key: Key, ask: () => Promise<Data>, fallback?: Data): Promise<Data> => {
    const name = unstable_serialize(key)
    try {
      const answer = await ask()
      failed.current.delete(name)
      return answer
    } catch (error) {
      const isLast = failed.current.delete(name)
      if (!isLast) failed.current.add(name)
      if (isLast && fallback !== undefined) return cache.get(name)?.data ?? fallback
      throw error
    }
  }
}
