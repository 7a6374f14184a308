import type { Context } from 'hono'
import type { ApiEnv } from './ApiEnv'
import { moodHeader } from './moods'

/** The part of a list that the request asks for with `page` (from 0) and `count`, and how many items follow. */
export function pageOf<Item>(c: Context<ApiEnv>, list: Item[], size = Number(c.var.params.count ?? 10)) {
  const { page: number = 0 } = c.var.params
  const all = c.req.header(moodHeader) === 'empty' ? [] : list
  const page = Number(number)
  const end = (page + 1) * size

  return { items: all.slice(page * size, end), remain: Math.max(0, all.length - end), page }
}
