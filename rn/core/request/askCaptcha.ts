import { KeltoNative } from '@/core/host/KeltoNative'
import type { Reply } from '@/core/request/Reply'
import { withoutToken } from '@/core/request/requestUrl'

/** Hands a rate-limited reply over to the host's captcha, which needs no token. Answers whether it was one. */
export function askCaptcha({ error_code, block_info }: Reply, status: number | undefined, url: string) {
  const limited = (status === 429 || error_code === 30000) && Boolean(block_info)
  if (limited) KeltoNative.banCaptcha?.('', block_info, withoutToken(url), () => {})
  return limited
}
