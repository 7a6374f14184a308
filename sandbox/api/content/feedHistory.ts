import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import { historyOf } from '../../world/posts/history'
import type { FeedEntry } from '../../world/posts/homePages'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { feedPage } from './feedEntries'

/** What a member has read. */
export const feedHistory = new Hono<ApiEnv>().basePath('/open/feed/v6')

feedHistory.get('/get_browse_histories', c => {
  const { world, member, params } = c.var
  const history = historyOf(world, member.id)
  // It counts what follows: what is deleted from earlier pages moves none of the later ones.
  const rest = Number(params.page_cursor)
  if (rest) c.set('params', { ...params, page: '0' })
  const page = feedPage(c, rest ? history.slice(-rest) : history)
  return ok(c, { ...page, page_cursor: page.remain, total: history.length })
})

interface Selected {
  content_id: number | string
  /** 2 is a post, 1 an anonymous one. */
  src_type: number
}

const keyOf = (entry: FeedEntry) =>
  'post' in entry ? `${entry.post} 2` : 'gossip' in entry ? `${entry.gossip} 1` : undefined

feedHistory.post('/remove_browse_histories', c => {
  const { world, member, params } = c.var
  const history = historyOf(world, member.id)
  const named = readJson<Selected[]>(params.feeds, []).map(({ content_id, src_type }) => `${content_id} ${src_type}`)
  // With everything chosen, the named ones are those that stay.
  const keepsNamed = params.select_all === '1'
  const kept = history.filter(entry => named.includes(keyOf(entry) ?? '') === keepsNamed)
  history.splice(0, history.length, ...kept)
  return ok(c)
})
