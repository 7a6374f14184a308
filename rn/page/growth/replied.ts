import type { RequestError } from '@/core/request/RequestError'

const expired: RequestError = { msg: '登录已过期，请重新登录', message: '' }

/** After an expired login `ktGet` answers nothing: that is a failure, and no empty page. */
export function replied<Reply>(reply: Reply | undefined) {
  if (!reply) throw expired
  return reply
}
