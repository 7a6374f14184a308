/*
 * Sends a request through the host or the script's fetch, and resolves only with a reply that
 * counts as a success or that the caller tolerates. mainRequest settles destination, headers and
 * body; then either road sends under the same time limit. The host's replies are judged by
 * checkReply, the script's by readReply. On the host's road an expired login or a rate limit is
 * handed to its dialog or captcha before the promise rejects.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import type { RequestOptions } from '@/core/host/methods/RequestMethods'
import { askCaptcha } from '@/core/request/askCaptcha'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { formHeaders } from '@/core/request/formPost'
import { forPageInFront } from '@/core/request/forPageInFront'
import { isLoginExpired, loginExpiredText, showLoginExpired } from '@/core/request/loginExpired'
import { nativeRequest, type Send } from '@/core/request/nativeRequest'
import { messageOf, type Reply } from '@/core/request/Reply'
import { type RequestError, unreadableText } from '@/core/request/RequestError'
import { readReply, record } from '@/core/request/readReply'
import { type Destination, destinationOf, fitFor, signedUrl, withQuery } from '@/core/request/requestUrl'
import { scriptFetch } from '@/core/request/scriptFetch'
import { toQuery } from '@/core/util/query'

export interface AskOptions extends RequestOptions {
  /** The member wrote or sent something: they are told that it failed wherever they are by then. */
  outlivesPage?: boolean
}

/** Says which refusals the caller wants as replies. */
type Tolerance = (reply: Reply) => boolean

const timeLimit = 10_000

/** The road of most requests: through the host where it sends them, else through the script's own fetch. */
export async function mainRequest<Fields>(
  path: string,
  params: object | null | undefined,
  host: string | undefined,
  { outlivesPage, ...options }: AskOptions,
  tolerates?: Tolerance,
) {
  const destination = destinationOf(path, params, host)
  const own = fitFor(destination.url, options)
  // The form's headers come first, so a caller can replace the Content-Type; the body is
  // form-encoded all the same.
  const sent =
    own.method === 'POST'
      ? { ...own, headers: { ...formHeaders, ...own.headers }, body: toQuery(destination.params) }
      : own

  const { sendRequest } = KeltoNative
  const answer = sendRequest
    ? hostRequest(sendRequest, destination, sent, tolerates)
    : scriptRequest(destination, sent, tolerates)
  const reply = answer as Promise<Reply<Fields>>
  return outlivesPage ? reply : forPageInFront(reply)
}

async function hostRequest(send: Send, destination: Destination, options: RequestOptions, tolerates?: Tolerance) {
  // A timeout rejects before checkReply runs, so it opens neither dialog nor captcha.
  return checkReply(await fetch_timeout(nativeRequest(send, destination, options), timeLimit), tolerates)
}

async function scriptRequest(destination: Destination, options: RequestOptions, tolerates?: Tolerance) {
  const url = withQuery(signedUrl(destination), destination, options)
  const response = await fetch_timeout(scriptFetch(url, options), timeLimit)
  // The response's status is only a default: an `http_code` in the reply itself wins. Without a
  // tolerance the result is false.
  const isWanted: Tolerance = reply => Boolean(tolerates?.({ http_code: response.status, ...reply }))
  // An expired login must not pass for a success.
  return readReply(response, { expired: record, limited: record, refused: record, tolerates: isWanted })
}

function checkReply(reply: Reply, tolerates?: Tolerance) {
  if (reply.result === 'ok') return reply

  const { error_code, http_code, req_path = '' } = reply
  const expired = isLoginExpired(error_code)
  if (expired) showLoginExpired(true)
  const msg = expired ? loginExpiredText : messageOf(reply) || unreadableText
  // The text has to be settled by now, since askCaptcha keeps exactly this text from the toast
  // when the captcha opens.
  const limited = askCaptcha(reply, http_code, req_path, msg)
  // Tolerance is asked last. A reply with status 429 and a block_info may lack `result`,
  // `error_code` and `error_msg`, which kt_get would accept, yet it must still reject.
  if (!expired && !limited && tolerates?.(reply)) return reply

  // err_body holds the whole reply, by which isRefused and refusalText tell a server's judgement
  // from a lost connection. A missing or zero code becomes -1.
  throw { msg, message: msg, err_code: error_code || -1, err_body: reply } satisfies RequestError
}
