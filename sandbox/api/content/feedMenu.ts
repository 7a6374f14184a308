/*
 * Builds the menu of a single post for the member who opens it. Anonymous posts are handed to
 * gossipMenu; for the others the groups depend on whether the member wrote the post and has
 * collected it.
 */
import { Hono } from 'hono'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import { people } from '../../world/people'
import { collectionOf } from '../../world/posts/ownLists'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { findGossip } from './findGossip'
import { findPost } from './findPost'
import { gossipMenu } from './gossipMenu'

export const feedMenu = new Hono<ApiEnv>().basePath('/open/feed/v6')

/** What the menu of a post's own page offers. */
feedMenu.get('/more_menu', c => {
  const { world, member, params } = c.var
  // egid only tells that the post is anonymous. The number to look up is in content_id in both
  // cases.
  if (params.egid) return ok(c, { data: gossipMenu(findGossip(c, params.content_id), world, member) })
  const { id, author } = findPost(world, params.content_id)
  const isOwn = author === member.id
  const isCollected = collectionOf(world, member.id).has(id)
  const name = people(world).get(author)?.name ?? ''
  // One's own post offers deletion and no gift. Somebody else's offers the gift, and a second
  // group for seeing less of the author or the subject.
  const groups: UnwillEntry[] = [
    {
      text: '内容互动',
      sub_items: [
        { text: '分享', type: 125 },
        { text: isCollected ? '移除收藏' : '收藏', type: 126 },
        { text: '复制', type: 127, desc: '只复制正文' },
        ...(isOwn ? [] : [{ text: '送礼物', type: 198, desc: `谢谢${name}` }]),
      ],
    },
    isOwn
      ? { text: '管理', sub_items: [{ text: '删除', type: 102 }] }
      : {
          text: '少看一点',
          toast: '好的，以后少给你看',
          sub_items: [
            { text: `不看${name}的动态`, type: 30, extra: name },
            { text: '就是不感兴趣', type: 50 },
            { text: '举报', type: -1 },
          ],
        },
  ]
  return ok(c, { data: groups })
})
