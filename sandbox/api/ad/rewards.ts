import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

export const rewards = new Hono<ApiEnv>().basePath('/open/ad')

/** What a member gets for the video, for the advertised app after it, and for both. */
const amounts: Record<string, string> = {
  1: '获得 10 积分',
  2: '再得 10 积分',
  3: '获得 20 积分',
}

rewards.get('/reward', c => {
  const { full, reward_type = '1' } = c.var.params
  if (full) throw new ApiError(4101, '今天的奖励已经领完了')
  return ok(c, { msg: amounts[reward_type], reward_status: Number(reward_type) })
})
