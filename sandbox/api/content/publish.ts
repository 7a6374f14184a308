/*
 * Takes in whatever a member publishes and sends it down one of three ways: a company question, an
 * anonymous post or an ordinary post. Only the ordinary post goes on to be marked as a product or
 * joined to an article.
 */
import { Hono } from 'hono'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import { articleTexts } from '../../world/articleTexts'
import { productPosts } from '../../world/productPosts'
import type { ApiEnv } from '../ApiEnv'
import { addQuestion } from '../company/addQuestion'
import { ok } from '../reply'
import { addGossip } from './addGossip'
import { addPost } from './addPost'
import { opinionRecord } from './articles'
import { feedItem } from './feedItem'

/** Posts with pictures can be brought to more readers by a gift. */
const helpsOn = { text: '发布成功，送礼让更多人看到', btn_text: '送礼助力', type: 2, track_type: 'gift' }

/** What the native application itself asks for: the app never does. */
export const publish = new Hono<ApiEnv>().basePath('/open/host')

publish.post('/publish', c => {
  const { world, member, params } = c.var
  // Order matters: the company target wins over an alias, and both return before addPost could
  // create a second record.
  if (params.target === 'company_pub') return ok(c, { feed: addQuestion(c) })
  if (params.alias) return ok(c, { gossip: addGossip(c, params.alias) })
  const post = addPost(c)
  if (params.target === publishTargets.MemberSaleTarget) productPosts(world).add(post.id)
  const feed = feedItem(post, world, member)
  const article = articleTexts(world).get(Number(params.join_article))
  // The post becomes the article's newest opinion, and its record carries the opinion's fields
  // instead of the gift hint.
  if (article) {
    article.opinions.unshift({ post: post.id, quote: params.quote_text })
    return ok(c, { feed: { ...feed, ...opinionRecord(world, member, post, params.quote_text) } })
  }
  // The hint is added only if the finished record has at least one picture.
  return ok(c, { feed: feed.style1?.imgs?.length ? { ...feed, publish_tip_new: helpsOn } : feed })
})
