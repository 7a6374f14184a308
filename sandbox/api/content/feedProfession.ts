/*
 * Serves the posts written by members of one profession, plus the lists from which a profession or
 * a hot-list category is picked. Both update routes end in choose, which checks the id against
 * professions, while the feed takes its profession from the request alone.
 */
import { type Context, Hono } from 'hono'
import { posts } from '../../world/posts/posts'
import { professions } from '../../world/professions'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { feedPage } from './feedEntries'

/** What people of one profession write. */
export const feedProfession = new Hono<ApiEnv>().basePath('/open/feed/v6')

const named = professions.map(({ id, title }) => ({ id, title }))

feedProfession.post('/same_profession/feeds', c => {
  const { world, params } = c.var
  const profession = professions.find(({ id }) => String(id) === params.profession_id)
  if (!profession) throw new ApiError(30404, '没有找到这个职业')

  const { id, title, members } = profession
  const entries = posts(world)
    .filter(({ author }) => members.includes(author))
    .map(post => ({ post: post.id }))
  // The post named by top_content_id moves to the front. top holds the same objects as entries, so
  // includes, which compares by reference, drops it from the rest and it is not listed twice. An
  // unknown id leaves top empty and the order unchanged.
  const top = entries.filter(({ post }) => String(post) === params.top_content_id)
  return ok(c, {
    ...feedPage(c, [...top, ...entries.filter(entry => !top.includes(entry))]),
    current_profession: { id, title },
    template_id: 4,
    pop_text: entries.length ? `${title}们都在这里` : '这一行的人还没有开口',
  })
})

feedProfession.get('/same_profession/profession_list', c => ok(c, { data: named }))
feedProfession.get('/hot_list_entry/category_list', c => ok(c, { list: named }))

/** The server notes what a member chose. Lists are asked by their own number. */
const choose = (c: Context<ApiEnv>, id?: string) => {
  if (!professions.some(known => String(known.id) === id)) throw new ApiError(30404, '没有找到这个职业')
  return ok(c)
}

feedProfession.get('/same_profession/update_profession', c => choose(c, c.var.params.profession_id))
feedProfession.get('/hot_list_entry/update_user_category', c => choose(c, c.var.params.category_id))
