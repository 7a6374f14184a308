import useSWR from 'swr'
import type { Shape } from '@/core/record/Shape'
import { type ProfileHost, profileFetcher } from '@/page/person/data/profileFetcher'
import { useSecondTry } from '@/page/person/data/useSecondTry'

interface Options<Data> {
  host?: ProfileHost
  /** What stands for the answer once the request has failed for good, and there was none before. */
  fallback?: Data
  /** Another path asks for the same: the last answer stands until that has one. */
  keepPreviousData?: boolean
}

/** Where there is nothing to tell, the server sends an empty list in the place of a record. */
const withoutEmptyList = (answer: unknown) => (Array.isArray(answer) && answer.length === 0 ? {} : answer)

/**
 * Asks for a part of the profile, unless the path is empty. Whoever on the page asks for the same has the same answer.
 * The shape puts the answer right before it is kept.
 */
export function useProfileRequest<Data>(
  path: string | null | false | undefined,
  shape: Shape<Data>,
  { host = 'node', fallback, keepPreviousData }: Options<Data> = {},
) {
  const withFallback = useSecondTry()
  return useSWR(
    path ? ([path, host] as const) : null,
    key =>
      withFallback<Data | undefined>(
        key,
        async () => {
          const answer = await profileFetcher(...key)
          // Without any answer, those who wait for one would wait for ever.
          return shape(answer) ?? shape(withoutEmptyList(answer)) ?? fallback
        },
        fallback,
      ),
    { keepPreviousData },
  )
}
