/*
 * Passes a share to the host as cleaned JSON text, or asks the member to upgrade. Both conditions
 * must hold: the host has the method, and the app's version reaches the minimum for its platform.
 */
import { isIOS } from '@/core/device/isIOS'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { currentPage } from '@/core/page/currentPage'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { gte } from '@/core/version/gte'

interface Share {
  react_id: string
  title?: string
  name?: string
  desc?: string
  url?: string
  icon_url?: string
  wechat_mini_program?: unknown
  /** Such as "wechat". Without one the member chooses. */
  channel?: string
}

const isRecentEnough = (version?: string) => gte(version, isIOS() ? '5.0.18' : '5.0.22')

/** Opens the host's share panel, or one channel of it. */
export function nativeShare({ react_id, channel = 'all', ...share }: Share) {
  // The fields are picked by name, so anything else that a caller's record carries does not reach
  // the host.
  const { title, name, desc, url, icon_url, wechat_mini_program } = share
  if (KeltoNative.native_share_v5 && isRecentEnough(currentPage.auth_info.version))
    KeltoNative.native_share_v5(
      react_id,
      channel,
      withoutCredentials(toJson({ title, name, desc, url, icon_url, wechat_mini_program })),
    )
  else toast('请升级至最新版本！')
}
