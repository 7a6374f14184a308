import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'

/** The web host, the API's, or an address. */
export type ProfileHost = 'node' | 'server' | (string & {})

const hosts: Record<string, () => string> = { node: () => AppConfig.node, server: () => AppConfig.online_url }

/** Asks for a part of a profile. */
export const fetchReply = (path: string, host: ProfileHost = 'node') =>
  kel_get<{ data?: unknown }>(path, null, hosts[host]?.() ?? host)

/** The same without its envelope: most replies have their payload under `data`, some beside `result`. */
export async function profileFetcher(path: string, host?: ProfileHost): Promise<unknown> {
  const reply = await fetchReply(path, host)
  return reply.data ?? reply
}
