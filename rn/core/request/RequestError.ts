/** What a failed request rejects with. `msg` is the text for the member. */
export interface RequestError {
  msg: string
  message: string
  err_code?: number | string
  err_body?: unknown
}

/** The text of any failure, for a toast. */
export function err_to_msg(error: unknown, fallback = '请求失败') {
  const { msg, message } = (error ?? {}) as Partial<RequestError>
  return msg || message || fallback
}
