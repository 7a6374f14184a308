/** What a failed request rejects with. `msg` is the text for the member. */
export interface RequestError {
  msg: string
  message: string
  err_code?: number | string
  err_body?: unknown
}

/** What the main road rejects with when there was no reply to read. */
export interface TransportError extends Omit<RequestError, 'err_body'> {
  responseText?: string
  requestUrl: string
  /** The transport's own words, for the log. */
  reason?: string
}

interface Failure {
  msg?: unknown
  error_msg?: unknown
  message?: unknown
  json?: unknown
  responseText?: unknown
}

const isChinese = (text: string) => /\p{Script=Han}/u.test(text)

/** What a parser or a transport says in its own words, which are not for members. */
const isPlatformText = (error: unknown, text: string) =>
  !isChinese(text) &&
  (error instanceof TypeError || error instanceof SyntaxError || (error as Failure).responseText !== undefined)

export const unreadableText = '请求失败'
/** The older layers quote the whole reply after it: that is for records. */
export const unknownText = '未知错误: '
export const lostText = '网络连接失败，请检查网络'

/** A transport may say what is wrong with the connection, or only what the phone calls it. */
export const transportText = (text: unknown) => (typeof text === 'string' && isChinese(text) ? text : lostText)

/** The text of any failure, for a toast. It may be a text, an error, a failed reply, or a response that carries one. */
export function err_to_msg(error: unknown, fallback = unreadableText): string {
  const { msg, error_msg, message, json } = (typeof error === 'string' ? { msg: error } : (error ?? {})) as Failure
  const text = [message, msg, error_msg].find(known => known && typeof known === 'string') as string | undefined
  // Of a reply without a reason the road says only that it has failed: the caller may know better words.
  if (text)
    return text === unreadableText || text.startsWith(unknownText) || isPlatformText(error, text) ? fallback : text
  return json && typeof json === 'object' ? err_to_msg(json, fallback) : fallback
}

/** The server has judged. Otherwise it is out of order or its answer was lost, and it may have done what it was asked. */
export function isRefused(error: unknown) {
  const { err_body } = Object(error) as Partial<RequestError>
  const { status, http_code = status } = Object(err_body) as { status?: number; http_code?: number }
  return Boolean(err_body) && Number(http_code ?? 200) < 500
}

/** The reason that the server gave, or the caller's words: what is known of a lost connection is none. */
export const refusalText = (error: unknown, fallback: string) =>
  (error as { err_body?: unknown } | null)?.err_body ? err_to_msg(error, fallback) : fallback
