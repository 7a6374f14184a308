import type { Context } from 'hono'
import type { ApiEnv } from './ApiEnv'
import { moodHeader } from './moods'

/** The part of a list that comes after the row with the id `before_id`; with 0 it begins. The last page names no next one. */
export function pageBefore<Row extends { id: number }>(c: Context<ApiEnv>, list: readonly Row[]) {
  const { before_id = '0', count = '10' } = c.var.params
  const all = c.req.header(moodHeader) === 'empty' ? [] : list
  const start = all.findIndex(({ id }) => id === Number(before_id)) + 1
  const data = all.slice(start, start + Number(count))
  const has_more = start + data.length < all.length
  return { data, has_more: Number(has_more), ...(has_more && { min_id: data.at(-1)?.id }) }
}
