/*
 * Builds the menu on an anonymous post's own page, one for its author and another for other
 * readers. Entries that switch something offer the opposite of the present state, read from shown
 * for the author and from followers for a reader. Posts in lists get the smaller menuOf in
 * gossipRecord; entries found in both use the same type numbers, so a change belongs in both
 * places.
 */
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'
import type { World } from '../../world/createWorld'
import type { AnonymousPost } from '../../world/gossip/gossips'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { Person } from '../../world/people'

/** What the menu of an anonymous post's own page offers. */
export function gossipMenu(post: AnonymousPost, world: World, member: Person): UnwillEntry[] {
  const { id, author, circle, followers } = post
  if (author === member.id) {
    const isShown = memberGossip(world, member.id).shown.has(id)
    // The entry for visibility within the circle appears only if the post stands in a company or
    // combined circle.
    return [
      { text: '内容互动', sub_items: [{ text: '分享', type: 125 }] },
      {
        text: '管理',
        sub_items: [
          isShown ? { text: '取消在社区身份主页展示', type: 108 } : { text: '在社区身份主页展示', type: 107 },
          ...(circle?.company || circle?.combined ? [{ text: '仅圈内可见', type: 131, state: 1 }] : []),
          { text: '删除', type: 102 },
        ],
      },
    ]
  }
  return [
    {
      text: '内容互动',
      sub_items: [
        { text: '分享', type: 125 },
        followers.has(member.id) ? { text: '取消关注该内容', type: 110 } : { text: '关注该内容', type: 109 },
        { text: '送礼物', type: 198, desc: '谢谢作者' },
        { text: '小纸条', type: 199, desc: '用昵称聊聊' },
      ],
    },
    {
      text: '不感兴趣',
      toast: '好的，以后少给你看',
      sub_items: [
        { text: '内容质量差', type: 11 },
        { text: '不想看这个圈子', type: 12 },
        { text: '看过类似的', type: 13 },
      ],
    },
    {
      text: '反馈',
      sub_items: [
        { text: '实名声明', type: 103 },
        { text: '举报', type: -1 },
      ],
    },
  ]
}
