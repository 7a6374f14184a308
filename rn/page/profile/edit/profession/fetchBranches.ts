import { AppConfig } from '@/core/config/AppConfig'
import { readBranches } from '@/core/member/Branch'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { get } from '@/core/request/formPost'
import type { Reply } from '@/core/request/Reply'
import { readReply, record } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'

interface Asker {
  auth_info: AuthInfo
  /** Whoever registers has no login yet, but an id. */
  regUid?: string
}

/** Some answer with the bare list, which cannot say that it is "ok". */
const policy = { limited: record, refused: (_error: unknown, reply: Reply) => reply, tolerates: Array.isArray }

/** The host signs no request before there is a login: this one carries what the page was opened with. */
export async function fetchBranches(path: string, field: string, query: object, { auth_info, regUid }: Asker) {
  const params = { ...query, ...auth_info, u: auth_info.u || regUid }
  const response = await get(appendParams(`${AppConfig.online_url}${path}`, params))
  return readBranches(await readReply(response, policy), field)
}
