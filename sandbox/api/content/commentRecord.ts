import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { companies } from '../../world/companies'
import type { World } from '../../world/createWorld'
import { people } from '../../world/people'
import type { Comment, Post } from '../../world/posts/Post'
import { avatarUrl } from '../pictures/urls'
import { timeAgo } from '../timeAgo'

const realName = 6

function userRecord(world: World, id: number) {
  const { name, company = 0, position } = people(world).get(id) ?? { name: '', position: '' }
  return {
    id,
    ktid: String(id),
    name,
    avatar: avatarUrl(id),
    compos: [companies(world).get(company)?.name, position].filter(Boolean).join(' · '),
    username_type: realName,
  }
}

export const answersTo = ({ comments }: Post, { id }: Comment) => comments.filter(({ under }) => under === id)

/** A comment as the app gets it, with the first of its answers. */
export function commentRecord(comment: Comment, post: Post, world: World, member: number): CommentRecord {
  const { id, text, author, at, to, likers = new Set() } = comment
  const answers = answersTo(post, comment)
  return {
    id,
    t: text,
    rt: text,
    u: userRecord(world, author),
    ru: to === undefined ? undefined : userRecord(world, to),
    time_str: timeAgo(at),
    ip_loc: people(world).get(author)?.city,
    likes: likers.size,
    mylike: likers.has(member) ? 1 : 0,
    is_author_liked: likers.has(post.author) ? 1 : 0,
    is_first: post.comments[0]?.id === id ? 1 : 0,
    is_feed_author: author === post.author ? 1 : 0,
    n: answers.length,
    cmt: answers.slice(0, 2).map(answer => commentRecord(answer, post, world, member)),
    options: [
      { text: '复制', target: '' },
      { text: '举报', target: `vornkelto://complain?complain_id=${id}&type=4` },
    ],
  }
}
