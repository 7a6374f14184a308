import { KeltoNative } from '@/core/host/KeltoNative'
import type { RequestOptions } from '@/core/host/methods/RequestMethods'
import { askCaptcha } from '@/core/request/askCaptcha'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { formHeaders } from '@/core/request/formPost'
import { isLoginExpired, loginExpiredText, showLoginExpired } from '@/core/request/loginExpired'
import { nativeRequest } from '@/core/request/nativeRequest'
import { messageOf, type Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { readReply, record } from '@/core/request/readReply'
import { type Destination, destinationOf, signedUrl, withQuery } from '@/core/request/requestUrl'
import { toQuery } from '@/core/util/query'

/** Says which refusals the caller wants as replies. */
type Tolerance = (reply: Reply) => boolean

const timeLimit = 10_000

/** The road of most requests: through the host where it sends them, else through the script's own fetch. */
export async function mainRequest<Fields>(
  path: string,
  params: object | null | undefined,
  host: string | undefined,
  options: RequestOptions,
  tolerates?: Tolerance,
) {
  const destination = destinationOf(path, params, host)
  const sent =
    options.method === 'POST'
      ? { ...options, headers: { ...formHeaders, ...options.headers }, body: toQuery(destination.params) }
      : options

  const { sendRequest } = KeltoNative
  const reply = sendRequest
    ? checkReply(await fetch_timeout(nativeRequest(sendRequest, destination, sent), timeLimit), tolerates)
    : await scriptRequest(destination, sent, tolerates)
  return reply as Reply<Fields>
}

async function scriptRequest(destination: Destination, options: RequestOptions, tolerates?: Tolerance) {
  const url = withQuery(signedUrl(destination), destination, options)
  const response = await fetch_timeout(fetch(url, options), timeLimit)
  // An expired login must not pass for a success.
  return readReply(response, { expired: record, limited: record, refused: record, tolerates })
}

function checkReply(reply: Reply, tolerates?: Tolerance) {
  if (reply.result === 'ok') return reply

  const { error_code, http_code, req_path = '' } = reply
  const expired = isLoginExpired(error_code)
  if (expired) showLoginExpired(true)
  const limited = askCaptcha(reply, http_code, req_path)
  if (!expired && !limited && tolerates?.(reply)) return reply

  const msg = expired ? loginExpiredText : messageOf(reply) || '请求失败'
  throw { msg, message: msg, err_code: error_code || -1, err_body: reply } satisfies RequestError
}
