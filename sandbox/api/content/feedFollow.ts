/*
 * Serves the posts of the people a member follows, suggestions of whom else to follow, and a small
 * report. The three routes rest on cued, the set of ids the member follows: the feed keeps posts
 * whose author is in it, the suggestions keep people who are not, and the report gives its size.
 */
import { Hono } from 'hono'
import { samplePeople } from '../../world/people'
import { cued } from '../../world/posts/cued'
import { posts } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { feedPage } from './feedEntries'

/** What those write whom a member follows, and whom else to follow. */
export const feedFollow = new Hono<ApiEnv>().basePath('/open/feed/v6')

feedFollow.get('/follow_feed', c => {
  const { world, member } = c.var
  const followed = cued(world, member.id)
  const entries = posts(world)
    .filter(({ author }) => followed.has(author))
    .map(({ id }) => ({ post: id }))
  // The number is that of everybody followed, including those who have no post in the list.
  return ok(c, { ...feedPage(c, entries), pop_text: `你关注的 ${followed.size} 位朋友都在这里` })
})

feedFollow.get('/cue_user_rec_list', c => {
  const { world, member, params } = c.var
  const followed = cued(world, member.id)
  // The member and those already followed are left out, which is why followed can be a plain 0 in
  // each record below.
  const others = samplePeople.filter(({ id }) => id !== member.id && !followed.has(id))
  const { items, ...rest } = pageOf(c, others, Number(params.page_size ?? 15))
  return ok(c, {
    list: items.map(person => ({ ...contactCard(person, world, member.id), rec_reason: person.motto, followed: 0 })),
    ...rest,
  })
})

/** The report of a member's week among followers. */
export const cueReport = new Hono<ApiEnv>().basePath('/web/sdk/content/cube')

cueReport.get('/cue_report', c => {
  const { world, member } = c.var
  const own = posts(world).filter(({ author }) => author === member.id)
  // Both follower numbers are derived from the member's own posts: 2 posts make 34 followers, 2 of
  // them new. Only followed is a real count.
  return ok(c, {
    report_data: {
      followers: own.length * 17,
      new_followers: own.length,
      followed: cued(world, member.id).size,
      summary: own.length ? '这周有人因为你的一句话，改掉了一个按钮。' : '写下第一条动态，就会有人路过。',
    },
  })
})
