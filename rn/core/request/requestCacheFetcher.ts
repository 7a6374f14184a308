import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

type Key = string | readonly [path: string, host?: string]

/** Fetches what a request cache lacks. The cache hands the parts of a key over as one list. */
export function requestCacheFetcher<Fields>(key: Key, host?: string) {
  const [path, keyHost = 'node'] = typeof key === 'string' ? [key, host] : key
  return kel_get<Fields>(path, null, keyHost === 'node' ? AppConfig.node : keyHost)
}
