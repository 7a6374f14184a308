/*
 * Ranks posts by likes and answers the hot tabs, their categories and the guest list with them.
 * Both post lists start from hottest, which yields only post ids; feedEntries or feedPage then
 * turn these into feed items. The guest list passes its items through withHeat as a last step,
 * since the heat is read from the finished card.
 */
import { type Context, Hono } from 'hono'
import { formatNum } from '@/core/util/counts'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { boiling, hotTabs, hotTopics } from '../../world/hotTopics'
import { countLikes } from '../../world/posts/likes'
import type { Post } from '../../world/posts/Post'
import { posts } from '../../world/posts/posts'
import { professions } from '../../world/professions'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { bannerUrl } from '../pictures/urls'
import { ok } from '../reply'
import { feedEntries, feedPage } from './feedEntries'

/** What is hot: the tabs, and the first of them. */
export const hotRank = new Hono<ApiEnv>().basePath('/open/feed/v6')

/**
 * The filter makes a new array even when it keeps every post, so sorting here leaves the order of
 * the world's posts alone.
 */
const hottest = (c: Context<ApiEnv>, isWanted: (post: Post) => boolean = () => true) =>
  posts(c.var.world)
    .filter(isWanted)
    .sort((one, other) => countLikes(other) - countLikes(one))
    .slice(0, 30)
    .map(({ id }) => ({ post: id }))

hotRank.get('/hot_rank/tabs', c => ok(c, { tabs: pageOf(c, hotTabs).items }))

hotRank.get('/hot_rank/tab_list', c => {
  const { world, member, params } = c.var
  if (params.tab_id === 'topic') {
    const topics = pageOf(c, hotTopics, hotTopics.length).items
    const banner = {
      img: bannerUrl('books', '今天聊点什么', '话题广场每天上午十一点更新'),
      target: 'vornkelto://rct?component=GossipTopicsSquare',
    }
    return ok(c, { topics, banner: topics.length > 0 ? banner : undefined })
  }
  // An absent or unknown category finds no profession, and the list then holds posts by everybody.
  const profession = professions.find(({ id }) => String(id) === params.category_id)
  const entries = hottest(c, ({ author }) => !profession || profession.members.includes(author))
  return ok(c, { data: feedEntries(pageOf(c, entries, entries.length).items, world, member) })
})

hotRank.get('/hot_rank/categories', c => ok(c, { list: professions.map(({ id, title: name }) => ({ id, name })) }))

const withHeat = ({ common, style1, ...feed }: FeedItem): FeedItem => {
  const likes = Number(common?.action_bar?.like_cnt) || 0
  // The mark starts at exactly 10,000 likes; 9,999 gets none. A card without a like count has heat
  // 0.
  const hot_type_card = likes >= 10_000 ? boiling : undefined
  return {
    ...feed,
    common: { ...common, hot_info: `${formatNum(likes)}热度` },
    style1: style1 && { ...style1, hot_type_card },
  }
}

hotRank.get('/hot_posts_list_guest', c => {
  const { feeds, ...page } = feedPage(c, hottest(c))
  return ok(c, { feeds: feeds.map(withHeat), ...page })
})
