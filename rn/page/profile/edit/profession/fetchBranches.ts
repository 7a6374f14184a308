import { AppConfig } from '@/core/config/AppConfig'
import { readBranches } from '@/core/member/Branch'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { get } from '@/core/request/formPost'
import { parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'

interface Asker {
  auth_info: AuthInfo
  /** Whoever registers has no login yet, but an id. */
  regUid?: string
}

/** The host signs no request before there is a login: this one carries what the page was opened with. */
export async function fetchBranches(path: string, field: string, query: object, { auth_info, regUid }: Asker) {
  const params = { ...query, ...auth_info, u: auth_info.u || regUid }
  const reply = await get(appendParams(`${AppConfig.online_url}${path}`, params)).then(parse_json_info2)
  return readBranches(reply, field)
}
