import type { Post } from './Post'

/** The kinds of like, numbered from 1. */
export const likeKinds = ['嘴替', '牛', '启发', '鼓掌', 'mark', '支持', '点赞'].map((name, index) => ({
  type: index + 1,
  name,
}))

/** A like without a chosen kind has kind 0 and counts as this one. */
const plainLike = 7

export function likesByKind({ crowd, likers }: Post) {
  const counts = { ...crowd.likes }
  for (const kind of likers.values()) {
    const counted = kind || plainLike
    counts[counted] = (counts[counted] ?? 0) + 1
  }
  return counts
}

export const countLikes = (post: Post) => Object.values(likesByKind(post)).reduce((sum, count) => sum + count, 0)

export function like({ likers }: Post, member: number, kind = 0) {
  likers.delete(member)
  likers.set(member, kind)
}

export const unlike = ({ likers }: Post, member: number) => likers.delete(member)
