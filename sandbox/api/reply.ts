import type { Context } from 'hono'
import type { ContentfulStatusCode } from 'hono/utils/http-status'

export const ok = <Payload extends object>(c: Context, payload?: Payload) => c.json({ result: 'ok', ...payload })

/** Thrown anywhere in a handler, it becomes the reply. The text is for the member. */
export class ApiError extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly status: ContentfulStatusCode = 200,
    readonly fields: object = {},
  ) {
    super(message)
  }
}

export function replyError(error: Error, c: Context) {
  if (!(error instanceof ApiError)) console.error(error)
  const { code, message, status, fields } = error instanceof ApiError ? error : outOfOrder()
  return c.json({ result: 'error', error_code: code, error_msg: message, ...fields }, status)
}

export const outOfOrder = () => new ApiError(500, '服务开小差了，请稍后再试', 500)
/** Of the codes that mean it, the one that every request layer of the app knows. */
export const loginExpired = () => new ApiError(20002, '登录已过期，请重新登录')
