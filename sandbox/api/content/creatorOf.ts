import type { Context } from 'hono'
import { creators } from '../../world/creators'
import type { ApiEnv } from '../ApiEnv'
import { ApiError } from '../reply'

/** The member who asks, as a creator. */
export function creatorOf(c: Context<ApiEnv>) {
  const creator = creators(c.var.world).get(c.var.member.id)
  if (!creator) throw new ApiError(30410, '还没有开通创作者身份')
  return creator
}
