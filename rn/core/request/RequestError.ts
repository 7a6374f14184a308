/** What a failed request rejects with. `msg` is the text for the member. */
export interface RequestError {
  msg: string
  message: string
  err_code?: number | string
  err_body?: unknown
}

/** What the main road rejects with when there was no reply to read: the transport's own words, or a parser's. */
export interface TransportError extends Omit<RequestError, 'err_body'> {
  responseText?: string
  requestUrl: string
}

interface Failure {
  /** See `worded`. */
  forMembers?: unknown
  msg?: unknown
  error_msg?: unknown
  message?: unknown
  json?: unknown
}

const isChinese = (text: string) => /\p{Script=Han}/u.test(text)

/** What the platform says in its own words, which are not for members. */
const isPlatformText = (error: unknown, text: string) =>
  !isChinese(text) && (error instanceof TypeError || error instanceof SyntaxError)

export const unreadableText = '请求失败'
const lostText = '网络错误，请重试'

/** A transport may say what is wrong with the connection, or only what the phone calls it. */
export const transportText = (text: unknown) => (typeof text === 'string' && isChinese(text) ? text : lostText)

/** Leaves the error's own words for the log, and adds what members read in their place. */
export function worded<E extends object>(error: E, text: string): E {
  const words = { value: text, configurable: true, writable: true }
  // Callers show the `msg`, which the platform's errors lack.
  return Object.defineProperties(error, { forMembers: words, ...(!('msg' in error) && { msg: words }) })
}

/** The text of any failure, for a toast. It may be a text, an error, a failed reply, or a response that carries one. */
export function err_to_msg(error: unknown, fallback = unreadableText): string {
  const failure = (typeof error === 'string' ? { msg: error } : (error ?? {})) as Failure
  const { forMembers, msg, error_msg, message, json } = failure
  const texts = [forMembers, msg, error_msg, message]
  const text = texts.find(known => known && typeof known === 'string') as string | undefined
  if (text) return isPlatformText(error, text) ? fallback : text
  return json && typeof json === 'object' ? err_to_msg(json, fallback) : fallback
}
