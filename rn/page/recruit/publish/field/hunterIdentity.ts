import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { kel_post } from '@/core/request/kel_get'
import { refusalText } from '@/core/request/RequestError'
import { hunterApplied } from '@/page/recruit/publish/data/hunterApplied'
import { serverPaths } from '@/page/recruit/serverPaths'

/** Whether the server accepts what was typed. If not, the member has been told why. */
export async function censorJobQuery(auth_info: AuthInfo, values: object) {
  const query = { ...auth_info, infos: toJson(values) }
  const refusal = await showProgressWhenSlow(
    kel_post<{ error_msg?: string }>(serverPaths.checkText, query, AppConfig.node),
  ).then(
    ({ error_msg }) => error_msg,
    error => refusalText(error, '网络有点问题，请重试'),
  )
  if (refusal) toast(refusal)
  return { status: refusal ? 0 : 1 }
}

/** Only headhunters publish for other companies. Answers whether the member is one now. */
export async function applyToBeHunter(auth_info: AuthInfo) {
  const isApplied = await kel_post(serverPaths.applyHunter, auth_info, AppConfig.node, { outlivesPage: true }).then(
    () => true,
    () => false,
  )
  toast(isApplied ? '申请成功' : '操作失败，请再次尝试')
  if (isApplied) hunterApplied.send({ is_hunter: 1 })
  return isApplied
}
