/*
 * Sends one request through the host's `send` and turns what comes back into a `Reply` or a thrown
 * `TransportError`. The address is marked and given its parameters, `ask` awaits the host, `read`
 * parses the body, and two tracking calls record how long it took. Failures of `ask` and `read`
 * both pass through `transportError`, so callers get one shape whether the connection or the body
 * was at fault.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { hostGlobals } from '@/core/host/hostGlobals'
import { toJson } from '@/core/host/Json'
import type { KeltoNative } from '@/core/host/KeltoNative'
import type { HostReply, RequestOptions } from '@/core/host/methods/RequestMethods'
import { currentPage } from '@/core/page/currentPage'
import { trackPageRequest } from '@/core/page/PageTrack'
import { asReply, type Reply } from '@/core/request/Reply'
import { type TransportError, transportText, unreadableText } from '@/core/request/RequestError'
import { type Destination, withQuery } from '@/core/request/requestUrl'
import { trackEvent } from '@/core/tracking/trackEvent'
import { appendParams, removeParams } from '@/core/util/urls'

export type Send = NonNullable<typeof KeltoNative.sendRequest>

/**
 * A request on the host's transport, which signs it for the member. Resolves with any record that the server answers.
 * Those of the older layer tell another version, and their replies stay as the server wrote them.
 */
export async function nativeRequest(
  send: Send,
  destination: Destination,
  options: RequestOptions,
  { older = false } = {},
) {
  const version = older ? { rn_ts_version: hostGlobals.rn_ts_version } : { rn_req_version: AppConfig.rn_req_version }
  const marked = appendParams(destination.url, { rn: 1, use_native_net: 1, ...version })
  const requestUrl = withQuery(marked, destination, options)

  // The host adds the login record only for own addresses, unless the caller declines. There `u`
  // and `access_token` leave the address first, so that the caller's copies do not travel beside
  // the host's.
  const add_common_params = destination.own && options.add_common_params !== false
  const target = add_common_params ? removeParams(requestUrl, ['u', 'access_token']) : requestUrl

  // Read before the wait, since another page may be current by the time the answer arrives.
  const { react_id } = currentPage
  const js_request_ts = Date.now()
  const answer = await ask(() => send(target, toJson({ ...options, add_common_params })), requestUrl)
  const js_response_ts = Date.now()
  trackPageRequest(react_id, requestUrl, js_request_ts, js_response_ts)

  const reply = read(answer, requestUrl, older)
  const js_parse_end = Date.now()
  const { begin_request_ts, end_response_ts } = answer
  // The newer layer needs both host times: with a begin of 5 and no end the record becomes
  // `js_parse_time` and carries neither.
  const timed = older || (begin_request_ts && end_response_ts)
  trackEvent('content_log', {
    log_name: timed ? 'native_request_time' : 'js_parse_time',
    js_request_ts,
    ...(timed && { native_request_ts: begin_request_ts ?? '', native_response_ts: end_response_ts ?? '' }),
    js_response_ts,
    js_parse_start: js_response_ts,
    js_parse_end,
    request_url: requestUrl,
  })
  return reply
}

async function ask(send: () => Promise<HostReply>, requestUrl: string) {
  try {
    // The copy turns an answer of null into an empty record, which `read` then rejects as
    // unreadable.
    return { ...(await send()) }
  } catch (error) {
    // A host may reject with nothing; `Object(undefined)` is an empty record, so `message` can
    // still be read.
    const lost: HostError = Object(error)
    throw transportError(lost, transportText(lost.message), requestUrl)
  }
}

function read({ data, http_code }: HostReply, requestUrl: string, older: boolean): Reply {
  try {
    const reply = asReply(JSON.parse(data))
    return older ? reply : Object.assign(reply, { http_code, req_path: requestUrl })
  } catch (error) {
    // A code that is a number stands for the server's word: on the older layer callers tell a lost connection by that.
    const code = older ? undefined : http_code
    const broken = { code, message: (error as Error).message, responseText: data }
    throw transportError(broken, unreadableText, requestUrl)
  }
}

interface HostError {
  code?: string | number
  message?: string
  responseText?: string
}

const transportError = (
  { code, message: reason, responseText }: HostError,
  msg: string,
  requestUrl: string,
): TransportError => ({ err_code: code, msg, message: msg, reason, responseText, requestUrl })
