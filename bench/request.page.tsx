/*
 * Times a request made with kel_get against the same path asked of the host directly, where only
 * the JSON is parsed.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { KeltoNative } from '@/core/host/KeltoNative'
import { kel_get } from '@/core/request/kel_get'
import { compareTimes, row } from './row'

const path = 'feed/v6/home_feeds'

/** The host's answer and nothing else. */
async function askHost() {
  const answer = await KeltoNative.sendRequest?.(AppConfig.online_url + path, '{"add_common_params":true}')
  return JSON.parse(answer?.data ?? '')
}

row('a request through the whole road, ms', () => compareTimes(() => kel_get(path), askHost))
