/*
 * Sends requests through the host or the script's fetch and turns the answer into a reply, into
 * nothing, or into a RequestError. ktRequest prefers the host and falls back to the script if
 * sendRequest is absent or the app's version is too low; request goes straight to the script. Both
 * roads share the time limit and, unless outlivesPage is set, tie a failure to the page in front.
 * An expired login resolves with undefined, so callers must check for a reply before they read its
 * fields.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { hostGlobals } from '@/core/host/hostGlobals'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { formHeaders } from '@/core/request/formPost'
import { forPageInFront } from '@/core/request/forPageInFront'
import { isLoginExpired, showLoginExpired } from '@/core/request/loginExpired'
import type { AskOptions } from '@/core/request/mainRequest'
import { nativeRequest } from '@/core/request/nativeRequest'
import { codeOf, messageOf, type Reply } from '@/core/request/Reply'
import { type RequestError, type TransportError, unknownText, unreadableText } from '@/core/request/RequestError'
import { destinationOf, fitFor, signedUrl, withQuery } from '@/core/request/requestUrl'
import { replyIn, scriptFetch } from '@/core/request/scriptFetch'
import { trackEvent } from '@/core/tracking/trackEvent'
import { toQuery } from '@/core/util/query'
import { appendParams } from '@/core/util/urls'
import { compareVersion } from '@/core/version/compareVersion'

// The second request layer. Its replies and failures differ from those of `kel_get` in ways that its callers know: an
// expired login resolves with nothing, once its dialog is open.

interface KtOptions extends Omit<AskOptions, 'add_common_params'> {
  /** In milliseconds; 0 waits for ever. */
  timeout?: number
}

export const NODE_HOST = AppConfig.node
export const ONLINE_HOST = AppConfig.online_url
/**
 * Arguments are accepted and ignored, so the answer does not depend on them.
 */
export const devHost = (..._: unknown[]) => ONLINE_HOST

/** A header, not the setting of `fetch`. */
const headers = { credentials: 'same-origin' }

/**
 * The caller's options come after the default headers and replace them as a whole, not name by
 * name. The method comes last and cannot be overridden.
 */
export const ktGet = <Fields>(path: string, params?: object, host?: string, options?: KtOptions) =>
  ktRequest<Fields>(path, params, host, { headers, ...options, method: 'GET' })

/**
 * The body is encoded from the parameters that destinationOf returns for this address, not from
 * the caller's own object. ktRequest then works out the destination again for the address itself.
 */
export const ktPost = <Fields>(path: string, params?: object, host?: string, options?: KtOptions) =>
  ktRequest<Fields>(path, params, host, withBody(destinationOf(path, params, host).params, options))

/** The same two, always through the script's own fetch. */
export const get = <Fields>(path: string, params?: object, host?: string) =>
  request<Fields>(path, params, host, { headers, method: 'GET' })

export const post = <Fields>(path: string, params?: object, host?: string, options?: KtOptions) =>
  request<Fields>(path, params, host, withBody(destinationOf(path, params, host).params, options))

/**
 * Chooses the encoding by Content-Type: JSON text for `application/json`, a query string for the
 * form type. For another type, or headers that name none, no body is made here and one already in
 * the options stays as it is.
 */
function withBody(params: object, options?: KtOptions): KtOptions {
  const sent = { headers: formHeaders, ...options, method: 'POST' } as const
  // Headers ignores the case of the name, but the value must match in full: `application/json;
  // charset=utf-8` counts as another type.
  const type = new Headers(sent.headers).get('Content-Type')
  if (type === 'application/json') return { ...sent, body: JSON.stringify(params) }
  return type === formHeaders['Content-Type'] ? { ...sent, body: toQuery(params) } : sent
}

/** Through the host where it can, else through the script's own fetch. */
export const ktRequest = <Fields>(path: string, params?: object, host?: string, options: KtOptions = {}) =>
  forItsPage(hostRequest<Fields>(path, params, host, options), options)

export const request = <Fields>(path: string, params?: object, host?: string, options: KtOptions = {}) =>
  forItsPage(scriptRequest<Fields>(path, params, host, options), options)

const forItsPage = <Answer>(answer: Promise<Answer>, { outlivesPage }: KtOptions) =>
  outlivesPage ? answer : forPageInFront(answer)

async function hostRequest<Fields>(path: string, params?: object, host?: string, options: KtOptions = {}) {
  const { sendRequest } = KeltoNative
  const lastWithout = isIOS() ? '5.2.68' : '5.2.62'
  // Only a 1 from compareVersion lets the host send, so an iPhone on 5.2.68 itself still takes the
  // script's road.
  if (!sendRequest || compareVersion(currentPage.auth_info.version, lastWithout) !== 1) {
    return scriptRequest<Fields>(path, params, host, options)
  }

  const destination = destinationOf(path, params, host)
  // GET is only the default: a method in the fitted options replaces it.
  const sent = { method: 'GET', ...fitFor(destination.url, options) } as const
  const answer = nativeRequest(sendRequest, destination, sent, { older: true })
  // The logging sits inside the time limit. A transport failure is recorded and becomes a
  // RequestError, even if it comes after the caller has been told of a timeout; the timeout itself
  // rejects with the error of fetch_timeout and is not recorded here.
  const reply = await inTime(answer.catch(rejectLogged), options)
  if (reply.result === 'ok') return reply as Reply<Fields>
  if (isLoginExpired(reply.error_code)) {
    showLoginExpired(true)
    return undefined
  }
  // A code that is missing, empty or 0 becomes -1, so err_code is truthy for each refusal on this
  // road.
  throw requestError(messageOf(reply) || unreadableText, reply.error_code || -1)
}

/**
 * It throws in every case, and the type `never` lets the caught promise keep the type of its
 * reply.
 */
function rejectLogged({ err_code, msg, reason, responseText, requestUrl }: TransportError): never {
  trackEvent('content_log', {
    log_name: 'native_request_error',
    code: err_code,
    message: reason,
    request_url: requestUrl,
    responseText,
  })
  throw requestError(msg, err_code)
}

async function scriptRequest<Fields>(path: string, params?: object, host?: string, options: KtOptions = {}) {
  const destination = destinationOf(path, params, host)
  // The version joins the address after signedUrl has returned, so signedUrl does not take it into
  // account.
  const signed = appendParams(signedUrl(destination), { rn_ts_version: hostGlobals.rn_ts_version })
  const sent = fitFor(destination.url, options)
  const response = await inTime(scriptFetch(withQuery(signed, destination, options), sent), options)

  const reply = (await replyIn(response)) as Reply<{ error?: unknown }>
  const { result, code, error_code, error } = reply
  // Either sign of success is enough: `{ code: 0 }` passes without a `result`.
  if (result === 'ok' || codeOf(code) === 0) return reply as Reply<Fields>
  // Only 20002 means an expired login on this road, in either field; the host's road also accepts
  // 20000 and 20001.
  if (codeOf(code) === 20002 || codeOf(error_code) === 20002) {
    showLoginExpired()
    return undefined
  }
  // The reply's own message comes first, then an `error` if it is text. Failing both, the whole
  // reply is quoted after unknownText, a prefix by which err_to_msg knows to use the caller's
  // words instead.
  const text = messageOf(reply) || (typeof error === 'string' && error) || unknownText + JSON.stringify(reply)
  throw requestError(text, code ?? error_code)
}

/**
 * Both names carry the same text, because some callers read `msg` while err_to_msg looks at
 * `message` first.
 */
const requestError = (msg: string, err_code?: number | string): RequestError => ({ msg, message: msg, err_code })

/**
 * The ten seconds stand in only for an undefined timeout, so a caller's 0 gets through and
 * switches the limit off.
 */
const inTime = <T>(answer: Promise<T>, { timeout = 10_000 }: KtOptions) => timeoutFetch(answer, timeout)

/**
 * For zero, a negative number or no number, the promise itself is returned and no timer starts.
 */
export const timeoutFetch = <T>(promise: Promise<T>, ms = 0) => (ms > 0 ? fetch_timeout(promise, ms) : promise)
