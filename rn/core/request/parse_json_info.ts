import { KeltoNative } from '@/core/host/KeltoNative'
import { showLoginExpired } from '@/core/request/loginExpired'
import type { Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'

/** The reply in a response of the script's own fetch. An expired login resolves with nothing. */
export async function parse_json_info(response: Response): Promise<Reply | undefined> {
  const reply: Reply = await response.json()
  const { result, code, error_code, error_msg, block_info } = reply
  // biome-ignore lint/suspicious/noDoubleEquals: older services answer 0, "0", "" or false
  if (result === 'ok' || code == 0) return reply

  if (Number(code) === 20002 || Number(error_code) === 20002) {
    showLoginExpired()
    return undefined
  }

  const limited = (response.status === 429 || error_code === 30000) && block_info
  if (limited) KeltoNative.banCaptcha?.('', block_info, response.url, () => {})

  const msg = error_msg || (limited ? '请求过于频繁，请稍后再试' : `未知错误: ${JSON.stringify(reply)}`)
  throw { msg, message: msg, err_code: code ?? error_code, err_body: response } satisfies RequestError
}
