import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { withoutToken } from '@/core/request/requestUrl'

/** One record of how a request went. */
export const logRequest = (record: object, request_url: string) =>
  KeltoNative.log_v2_track_event?.(
    'content_log',
    hideToken(toJson({ ...record, request_url: withoutToken(request_url) })),
  )

/** Errors and replies may quote the address that was asked, and with it the member's token. */
export function hideToken(text: string) {
  const { access_token } = currentPage.auth_info
  return access_token ? text.replaceAll(access_token, '') : text
}
