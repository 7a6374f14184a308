import type { Context } from 'hono'
import { stumbles } from '../../world/stumbles'
import type { ApiEnv } from '../ApiEnv'
import { pause } from '../imitateMood'
import { outOfOrder } from '../reply'
import { searchIndex, wordsOf } from './searchIndex'

/** What the request searches for, under the names that any list gives it. Some words are answered in a way of their own. */
export async function searched(c: Context<ApiEnv>) {
  const { params, world } = c.var
  const query = params.query ?? params.w ?? params.keyword ?? ''
  const page = Number(params.page ?? 0)
  if (query === '失败' && page === 0) throw outOfOrder()
  if (query === '慢') await pause(3000)
  if (query === '产品' && page === 2 && stumbles(world).delete('page 2 of a search')) throw outOfOrder()
  return { query, found: searchIndex(c, query), highlight_words: wordsOf(query) }
}
