import type { Context } from 'hono'
import { createMiddleware } from 'hono/factory'
import { moodHeader } from './moods'
import { ApiError, loginExpired, outOfOrder } from './reply'

export const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** What stands in the place of a reply when a machine on the way answers. */
export const htmlPage = (c: Context) => c.html('<!doctype html><title>502</title><h1>502 Bad Gateway</h1>')

/** The page of a list that fails, as the request counts it. */
const failingPages = new Map([
  ['failingStart', '0'],
  ['failingThird', '2'],
])

/** Answers as the named mood would. That of empty lists is `pageOf`'s. */
export const imitateMood = createMiddleware(async (c, next) => {
  const mood = c.req.header(moodHeader) ?? ''
  const failingPage = failingPages.get(mood)
  if (mood === 'failing' || (failingPage && c.req.query('page') === failingPage)) throw outOfOrder()
  if (mood === 'expired') throw loginExpired()
  if (mood === 'captcha') {
    throw new ApiError(30000, '操作太频繁，请完成验证', 429, { block_info: { type: 'slide', ticket: c.req.path } })
  }
  if (mood === 'page') return htmlPage(c)
  if (mood === 'slow') await pause(1500)
  if (mood === 'late') await pause(11_000)
  await next()
})
