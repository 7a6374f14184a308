import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { HostReply, RequestOptions } from '@/core/host/methods/RequestMethods'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { loginExpiredText, showLoginExpired } from '@/core/request/loginExpired'
import type { Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { isOwnHost } from '@/core/request/requestUrl'
import { appendParams, removeParams } from '@/core/util/urls'

type Send = NonNullable<typeof KeltoNative.sendRequest>

const markers = { rn: 1, use_native_net: 1, rn_req_version: AppConfig.rn_req_version }

/** A request on the host's transport, which signs it for the member. */
export async function nativeRequest(
  send: Send,
  base: string,
  params: object | null | undefined,
  options: RequestOptions,
) {
  const marked = appendParams(base, markers)
  const url = options.method === 'POST' ? marked : appendParams(marked, params)
  const signed = { add_common_params: isOwnHost(url), ...options }

  return checkReply(await fetch_timeout(transport(send, url, signed), 10_000))
}

async function transport(send: Send, url: string, options: RequestOptions) {
  const js_request_ts = Date.now()
  const target = options.add_common_params === false ? url : removeParams(url, ['u', 'access_token'])

  let answer: HostReply
  try {
    answer = await send(target, toJson(options))
  } catch (error) {
    const { code, message, responseText } = (error ?? {}) as { code?: string; message?: string; responseText?: string }
    throw { err_code: code, msg: message, message, responseText, requestUrl: url }
  }

  const js_response_ts = Date.now()
  const reply = parseReply(answer, url)
  // The address may carry the token even where the request keeps it.
  logTimes(answer, { js_request_ts, js_response_ts, request_url: removeParams(url, ['access_token']) })
  return reply
}

function parseReply({ data, http_code }: HostReply, url: string): Reply {
  try {
    const reply = JSON.parse(data)
    if (!reply || typeof reply !== 'object') throw new SyntaxError('The reply is no record')
    return Object.assign(reply, { http_code, req_path: url })
  } catch (error) {
    const { message } = error as Error
    throw { err_code: http_code, msg: message, message, responseText: data, requestUrl: url }
  }
}

function logTimes(
  { begin_request_ts, end_response_ts }: HostReply,
  {
    js_request_ts,
    js_response_ts,
    request_url,
  }: { js_request_ts: number; js_response_ts: number; request_url: string },
) {
  const hostTimes =
    begin_request_ts && end_response_ts
      ? { native_request_ts: begin_request_ts, native_response_ts: end_response_ts }
      : undefined
  const record = {
    log_name: hostTimes ? 'native_request_time' : 'js_parse_time',
    js_request_ts,
    ...hostTimes,
    js_response_ts,
    js_parse_start: js_response_ts,
    js_parse_end: Date.now(),
    request_url,
  }
  KeltoNative.log_v2_track_event?.('content_log', toJson(record))
}

function checkReply(reply: Reply): Reply {
  if (reply.result === 'ok') return reply

  const { error_code, error_msg, http_code, block_info, req_path = '' } = reply
  const expired = [20000, 20001, 20002].includes(Number(error_code))
  if (expired) showLoginExpired(() => KeltoNative.logout?.())
  if ((http_code === 429 || error_code === 30000) && block_info) {
    KeltoNative.banCaptcha?.('', block_info, req_path, () => {})
  }

  const msg = expired ? loginExpiredText : error_msg || '请求失败'
  throw { msg, message: msg, err_code: error_code || -1, err_body: reply } satisfies RequestError
}
