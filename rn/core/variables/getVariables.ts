import { AppConfig } from '@/core/config/AppConfig'
import { currentPage } from '@/core/page/currentPage'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { parse_json_info2 } from '@/core/request/readReply'
import { ping, ping_catch_error } from '@/core/tracking/ping'
import { toQuery } from '@/core/util/query'

/** Mostly texts, such as "0" and "1". */
export type VariableValue = string | number | boolean | null

/** By name, what each variable is when the server says nothing. */
export type VariableDefaults = Record<string, VariableValue>

/** Every variable that was asked for, and whether the server gave none at all. */
export type RemoteVariables<Defaults = VariableDefaults> = { [Name in keyof Defaults]: VariableValue } & {
  isCatchError?: boolean
}

/** Slower answers are reported. */
const slow = 15_000

/** The variables that the server assigns to the member, over the given defaults. Never rejects. */
export async function getVariables<Defaults extends VariableDefaults>(
  defaults?: Defaults,
  extra: object = {},
  timeLimit = 0,
): Promise<RemoteVariables<Defaults>> {
  if (!defaults) return {} as RemoteVariables<Defaults>

  const names = Object.keys(defaults)
  const { u, appid, version, channel } = currentPage.auth_info
  const query = toQuery({ u, appid, version, channel, variables: names.join(','), ...extra })
  const url = `${AppConfig.online_url}pbs/vesper/get_variables?${query}`

  const start = Date.now()
  const given = await fetchVariables(url, timeLimit)
  const time = Date.now() - start
  if (time > slow) ping('get_variables_time', { url, time })

  const values = Object.fromEntries(names.map(name => [name, given[name] || defaults[name]]))
  return (Object.keys(given).length > 0 ? values : { ...values, isCatchError: true }) as RemoteVariables<Defaults>
}

async function fetchVariables(url: string, timeLimit: number): Promise<VariableDefaults> {
  try {
    const reply = fetch(url).then(parse_json_info2<{ variables?: VariableDefaults }>)
    return (await (timeLimit > 0 ? fetch_timeout(reply, timeLimit) : reply))?.variables ?? {}
  } catch (e) {
    ping_catch_error({ e, error_from: 'variables getVariables', url })
    return {}
  }
}
