import { AppConfig } from '@/core/config/AppConfig'
import { showDialog } from '@/core/message/showDialog'
import { openWebPage } from '@/core/navigation/openSchema'
import { readAs, record } from '@/core/record/record'
import { flag, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { getGlobalConfig } from '@/core/storage/hostConfig'
import { describeError, ping } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'

const status = readAs(record({ need_auth: flag }))

/** Whether a member with a number from abroad must show who they are first. A failed question counts as no. */
export async function checkOverseaMobileStatus(from: string) {
  const tell = (action: string, fields?: object) =>
    ping({ event_name: 'platform_oversea_mobile_check_req', from, action, ...fields })
  tell('begin_req')
  const answer = await kel_get('sdk/global/get_oversea_mobile_status', undefined, AppConfig.node)
    .then(status)
    .catch((error: unknown): { need_auth?: unknown } => {
      tell('req_error', { error: describeError(error) })
      return {}
    })
  tell('req_ok', answer)
  return { need_auth: Boolean(answer.need_auth) }
}

/** The host knows it from its configuration. */
export async function isOverseaMobileInvalid() {
  const { data } = await getGlobalConfig<{ invalid_status?: unknown }>('gossip_config')
  return number(data?.invalid_status) === 1
}

interface Stopped {
  /** Where the member was stopped. */
  from?: string
  [field: string]: unknown
}

/** Stands in the way of writing, messages and friend requests until the member has shown who they are. */
export function showOverseaMobileInterceptDialog(stopped: Stopped = {}) {
  const verify = () => {
    ping('id_authentication_click', stopped)
    const label = 'overseas_mobile_intercept'
    const page = { page: 'facepp_2', from: stopped.from || label, label }
    openWebPage(appendParams(`${AppConfig.node}contact/auth_identity`, page), '实名认证', true)
  }
  ping('outside_number_identity_authentication_show', stopped)
  showDialog('账号身份认证', '根据相关法律法规，您需要完成真实身份核验后方可使用发帖、消息、加好友等功能。', [
    { text: '稍后认证', onPress: () => ping('mailbox_authentication_click', stopped) },
    { text: '前往实名认证', onPress: verify },
  ])
}

/** For whoever is about to write: whether the member was stopped, and told so. */
export async function checkOverseaInvalid(attempt: Stopped) {
  const invalid = await isOverseaMobileInvalid()
  if (invalid) showOverseaMobileInterceptDialog(attempt)
  return { invalid }
}
