import useSWR from 'swr'
import type { Shape } from '@/core/record/Shape'
import { type ProfileHost, profileFetcher } from '@/page/person/data/profileFetcher'
import { useSecondTry } from '@/page/person/data/useSecondTry'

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
  const withFallback = useSecondTry()
  return useSWR(path ? ([path, host] as const) : null, key =>
    withFallback<Data | undefined>(key, async () => shape(await profileFetcher(...key)), fallback),
  )
}
