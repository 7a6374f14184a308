/** Every reply of the API. Its payload stands beside `result`. */
export type Reply<Fields = unknown> = Fields & {
  result: string
  error_code?: number
  error_msg?: string
  code?: number | string
  http_code?: number
  req_path?: string
  block_info?: unknown
}

/** Some services answer `null` or a bare text, which is as broken as a page of HTML. */
export function asReply(body: unknown): Reply {
  if (!body || typeof body !== 'object') throw new SyntaxError('The reply is no record')
  return body as Reply
}

/** What the server says to the member, if anything. */
export const messageOf = ({ error_msg }: Reply) => (typeof error_msg === 'string' ? error_msg : '')

/** The number in a code, which may come as text. */
export const codeOf = (code: unknown) => (code && typeof code === 'object' ? Number.NaN : Number(code))
