/*
 * Tells a member what friends have posted, either in full through `friendPosts` or as brief lines
 * for a tab, and whether the weekly report has something to show. For the brief form the friends'
 * posts are divided by the member's circle, and `briefOf` turns one or several posts into a line.
 */
import { type Context, Hono } from 'hono'
import { friendCircle } from '../../world/friendCircles'
import { friends } from '../../world/friends'
import type { Post } from '../../world/posts/Post'
import { everyPost } from '../../world/posts/posts'
import { videos } from '../../world/posts/videos'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl } from '../pictures/urls'
import { ok } from '../reply'
import { friendPosts } from './friendPosts'
import { peopleOf } from './friendsOf'
import { authorsOf, newsOfWeek } from './weeklyReport'

export const friendNews = new Hono<ApiEnv>().basePath('/open/contact/feed')

/** One line of the tab for posts by one or several people. */
function briefOf(c: Context<ApiEnv>, posts: readonly Post[]) {
  const [first] = posts
  // The result is an array with one line or none, so callers can spread it and no posts leave no
  // gap behind.
  if (!first) return []
  // The set names an author once, even with several posts in the line.
  const authors = peopleOf(c, new Set(posts.map(({ author }) => author)))
  // One post is described by its own id, its title or text, and flags for pictures and video.
  // Several give an array of ids and a text with their number, and both flags are 0.
  const isOne = posts.length === 1
  return [
    {
      fid: isOne ? first.id : posts.map(({ id }) => id),
      avatar_list: authors.slice(0, 3).map(({ id }) => avatarUrl(id)),
      name: authors.map(({ name }) => name).join('、'),
      text: isOne ? first.title || first.text : `发布了${posts.length}条动态`,
      has_pic: Number(isOne && first.pictures.length > 0),
      has_video: Number(isOne && first.id in videos),
    },
  ]
}

friendNews.get('/v5/d1feed', c => {
  const { world, member, params } = c.var
  if (!params.need_brief) return ok(c, friendPosts(c))
  const { chosen } = friendCircle(world, member.id)
  const known = friends(world).get(member.id)
  const posts = everyPost(world).filter(({ author }) => known?.has(author))
  const near = posts.filter(({ author }) => chosen.has(author))
  const others = posts.filter(({ author }) => !chosen.has(author))
  // The circle gets one line at most. Of the other posts the first three share a line and the next
  // two have one each, so seven posts make three lines and the last two are left out. `new` stops
  // at 6.
  return ok(c, {
    brief_feeds_list_new: near.slice(0, 1).flatMap(post => briefOf(c, [post])),
    brief_feeds_list_all_new: [
      ...briefOf(c, others.slice(0, 3)),
      ...others.slice(3, 5).flatMap(post => briefOf(c, [post])),
    ],
    new: Math.min(posts.length, 6),
  })
})

friendNews.get('/weekly_enter', c => {
  const { world, member } = c.var
  // Counts authors rather than pieces of news, and with none of them `show` is 0.
  const changed = authorsOf(newsOfWeek(world, friends(world).get(member.id) ?? new Set()))
  const url = 'vornkelto://rct?component=CareerTrendsWeeklyPage&tab=week_home'
  return ok(c, { show: Number(changed > 0), text: `你的${changed}位好友这周有新变化`, url })
})
