import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { appendParams } from '@/core/util/urls'

/** Asks friends to help, who open more people to the member by that. Older hosts cannot. */
export function useFriendSignalAssistShare() {
  const { react_id } = usePageContext()
  return (channel = 'all', fields: object = {}, query: object = {}) => {
    const share = {
      title: '帮我助力，一起来栖栖，解锁交友权益',
      name: '',
      desc: '',
      url: appendParams(`${AppConfig.node}n/content/mobile/friend-signal/assist`, query),
      ...fields,
    }
    KeltoNative.native_share_v5?.(react_id, channel, withoutCredentials(toJson(share)))
  }
}
