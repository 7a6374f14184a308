import { KeltoNative } from '@/core/host/KeltoNative'
import type { RequestOptions } from '@/core/host/methods/RequestMethods'
import { currentPage } from '@/core/page/currentPage'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { loginExpiredText } from '@/core/request/loginExpired'
import { nativeRequest } from '@/core/request/nativeRequest'
import { parse_json_info } from '@/core/request/parse_json_info'
import type { Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { isOwnHost, requestUrl } from '@/core/request/requestUrl'
import { toQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'

/** Asks the API. Resolves with the whole reply; rejects with a `RequestError` whose `msg` the caller shows. */
export const kel_get = <Fields>(path: string, params?: object | null, host?: string, options?: RequestOptions) =>
  request<Fields>(path, params, host, { ...options, method: 'GET' })

/** The same with the parameters in the body. Nested values are JSON text already. */
export const kel_post = <Fields>(path: string, params?: object | null, host?: string, options?: RequestOptions) =>
  request<Fields>(path, params, host, {
    ...options,
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...options?.headers },
    body: toQuery(params ?? {}),
  })

function request<Fields>(
  path: string,
  params: object | null | undefined,
  host: string | undefined,
  options: RequestOptions,
) {
  const url = requestUrl(path, host)
  const { sendRequest } = KeltoNative
  const reply = sendRequest ? nativeRequest(sendRequest, url, params, options) : scriptRequest(url, params, options)
  return reply as Promise<Reply<Fields>>
}

async function scriptRequest(base: string, params: object | null | undefined, options: RequestOptions) {
  const signed = isOwnHost(base) ? appendParams(base, currentPage.auth_info) : base
  const url = options.method === 'POST' ? signed : appendParams(signed, params)
  const { method, headers, body } = options

  const reply = await parse_json_info(await fetch_timeout(fetch(url, { method, headers, body }), 10_000))
  if (reply) return reply
  // The dialog is open already; the caller must not take this for a success.
  throw { msg: loginExpiredText, message: loginExpiredText, err_code: 20002 } satisfies RequestError
}
