import { useRef } from 'react'
import useSWR, { unstable_serialize, useSWRConfig } from 'swr'
import type { Shape } from '@/core/record/Shape'
import { type ProfileHost, profileFetcher } from '@/page/profile/data/profileFetcher'

interface Options<Data> {
  host?: ProfileHost
  /** What stands for the answer once the request has failed for good, and there was none before. */
  fallback?: Data
}

/**
 * Asks for a part of the profile, unless the path is empty. Whoever on the page asks for the same has the same answer.
 * The shape puts the answer right before it is kept.
 */
export function useProfileRequest<Data>(
  path: string | null | false | undefined,
  shape: Shape<Data>,
  { host = 'node', fallback }: Options<Data> = {},
) {
  const hasFailed = useRef(false)
  const { cache } = useSWRConfig()
  return useSWR(path ? ([path, host] as const) : null, async (key): Promise<Data | undefined> => {
    try {
      const answer = await profileFetcher(...key)
      hasFailed.current = false
      return shape(answer)
    } catch (error) {
      const isLast = hasFailed.current
      hasFailed.current = !isLast
      if (isLast && fallback !== undefined) return cache.get(unstable_serialize(key))?.data ?? fallback
      throw error
    }
  })
}
