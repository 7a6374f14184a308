import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { postWithPingProfile } from '@/core/request/postWithPingProfile'
import { appendParams } from '@/core/util/urls'

/** As what the card shows somebody. */
export const identityKinds = { working: 1, student: 4 } as const

const onApi = (path: string, auth_info: object) => appendParams(`${AppConfig.online_url}${path}`, auth_info)

/** Tells the server whether the member works or studies. Nobody waits for it, and the guide goes on without it. */
export function tellIdentity(context: PageContextValue, identity_type: number) {
  const { auth_info } = context
  const requests = [
    postWithPingProfile({
      url: onApi('user/v3/update_business_card', auth_info),
      body: { no_feed: 1, infos: toJson({ identity_type }), source: 'useBusinessSave' },
      context,
      key: 'businessCardSave',
      event_name: 'profile_business_save',
    }),
    postWithPingProfile({
      url: onApi('other/v4/user_identify', auth_info),
      body: { u: auth_info.u },
      context,
      key: '',
      event_name: '',
    }),
  ]
  for (const request of requests) request.catch(() => {})
}
