import { kt_get } from '@/core/request/kt_get'
import type { AskOptions } from '@/core/request/mainRequest'
import { codeOf, type Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'

interface Answer {
  data?: unknown
  msg?: string
}

/** Asks a path under `enterprise/`. Its services answer a `code`: any but 0 is a failure, with the server's reason. */
export async function enterpriseGet<Fields = unknown>(path: string, params?: object, options?: AskOptions) {
  const reply: Reply<Answer> = await kt_get<Answer>(path, params, options)
  if (codeOf(reply.code) === 0) return reply as Reply<Answer & Fields>
  const msg = reply.msg || '请求失败，请稍后重试'
  throw { msg, message: msg, err_code: reply.code, err_body: reply } satisfies RequestError
}
