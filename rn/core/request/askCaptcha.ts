import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { keepFromToast } from '@/core/message/keepFromToast'
import { openOnce } from '@/core/request/openOnce'
import { codeOf, type Reply } from '@/core/request/Reply'
import { withoutCredentials } from '@/core/request/withoutCredentials'

/** Hands a rate-limited reply over to the host's captcha, which takes the place of the failure's text. */
export function askCaptcha({ error_code, block_info }: Reply, status: number | undefined, url: string, text: string) {
  const limited = (status === 429 || codeOf(error_code) === 30000) && Boolean(block_info)
  if (limited) {
    const open = (onClose: () => void) =>
      hostDid(KeltoNative.banCaptcha, '', block_info, withoutCredentials(url), onClose)
    if (openOnce('captcha', open)) keepFromToast(text)
  }
  return limited
}
