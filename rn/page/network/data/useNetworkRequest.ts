import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import type { Shape } from '@/core/record/Shape'
import { requestCacheFetcher } from '@/core/request/requestCacheFetcher'

interface Options<Data> {
  host?: 'node' | 'server'
  /** What stands for the answer of a request that failed. */
  fallback: Data
}

/**
 * Asks for a part of the network tab, unless the path is empty. Whoever on the page asks for the same has the same
 * answer, and `mutate` asks anew for all of them.
 */
export function useNetworkRequest<Data>(
  path: string | false,
  shape: Shape<Data>,
  { host = 'node', fallback }: Options<Data>,
) {
  const address = host === 'node' ? host : AppConfig.online_url
  return useSWR(path ? [path, address] : null, async ([path, address]) => {
    try {
      return shape(await requestCacheFetcher([path, address])) ?? fallback
    } catch {
      return fallback
    }
  })
}
