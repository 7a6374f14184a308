import { createMiddleware } from 'hono/factory'
import { moodHeader } from './moods'
import { ApiError, loginExpired, outOfOrder } from './reply'

/** Answers as the named mood would. That of empty lists is `pageOf`'s. */
export const imitateMood = createMiddleware(async (c, next) => {
  const mood = c.req.header(moodHeader)
  if (mood === 'failing') throw outOfOrder()
  if (mood === 'expired') throw loginExpired()
  if (mood === 'captcha') {
    throw new ApiError(30000, '操作太频繁，请完成验证', 429, { block_info: { type: 'slide', ticket: c.req.path } })
  }
  if (mood === 'slow') await new Promise(resolve => setTimeout(resolve, 1500))
  await next()
})
