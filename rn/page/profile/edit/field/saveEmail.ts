/*
 * Posts an e-mail address as the one changed field of the member's card. The field goes as JSON
 * text inside `infos`, while the login's parameters are appended to the address of the request.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { postWithPingProfile } from '@/core/request/postWithPingProfile'
import { appendParams } from '@/core/util/urls'

const source = 'EditProfileBaseInfo'

/** The answer has the member's whole new record. */
export const saveEmail = (email: string, context: PageContextValue) =>
  postWithPingProfile<{ user?: object }>({
    url: appendParams(`${AppConfig.online_url}user/v3/update_business_card`, context.auth_info),
    body: { no_feed: 1, infos: toJson({ email }), source },
    context,
    key: 'save',
    event_name: '',
  })
