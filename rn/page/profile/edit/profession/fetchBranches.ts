import { AppConfig } from '@/core/config/AppConfig'
import { getCompatibleArray } from '@/core/config/getCompatibleArray'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { listOf } from '@/core/record/values'
import { get } from '@/core/request/formPost'
import { parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { branch } from '@/page/profile/edit/profession/treeNodes'

interface Asker {
  auth_info: AuthInfo
  /** Whoever registers has no login yet, but an id. */
  regUid?: string
}

/** The host signs no request before there is a login: this one carries what the page was opened with. */
export async function fetchBranches(path: string, field: string, query: object, { auth_info, regUid }: Asker) {
  const params = { ...query, ...auth_info, u: auth_info.u || regUid }
  const reply = await get(appendParams(`${AppConfig.online_url}${path}`, params)).then(parse_json_info2)
  return listOf(branch)(getCompatibleArray(reply, field)) ?? []
}
