import type { World } from '../createWorld'
import { posts } from '../posts/posts'
import { worldPart } from '../worldPart'
import type { Notice, NoticeDraft } from './Notice'
import { receivedComments, receivedLikes, sentCommentLikes, sentComments } from './writtenNotices'

/** Of whom the written notices tell. */
const main = 1001

const nothing = { 1: 0, 2: 0, 16: 0, 17: 0, '-1': 0 }
const news = worldPart(() => new Map([[main, { ...nothing, 1: 3, 2: 12, 16: 2, '-1': 1 }]]))

/** By kind, how many notices the member has not read yet. */
export function unreadNotices(world: World, member: number) {
  const known = news(world).get(member) ?? { ...nothing }
  news(world).set(member, known)
  return known
}

type Source = (world: World, member: number) => Notice[]

const written =
  (firstId: number, drafts: NoticeDraft[]): Source =>
  ({ start }, member) =>
    member === main
      ? drafts.map(({ ago, ...draft }, index) => ({ ...draft, id: firstId + index, at: start - ago * 60_000 }))
      : []

/** The comments under posts by `owner`, written by `author`, where those are named. */
const comments = (world: World, fits: (author: number, owner: number) => boolean): Notice[] =>
  posts(world).flatMap(post =>
    post.comments
      .filter(({ author }) => fits(author, post.author))
      .map(({ id, author, text, at }) => ({
        ...{ id, type: 1, by: [author], post: post.id, at },
        comment: { id, by: author, text },
      })),
  )

const likedPosts: Source = (world, member) =>
  posts(world)
    .filter(({ likers }) => likers.has(member))
    .map(({ id, at }) => ({ id, type: 2, by: [member], post: id, at }))

const lists: Record<string, Source[]> = {
  'comment received': [
    written(1, receivedComments),
    (world, member) => comments(world, (author, owner) => owner === member && author !== member),
  ],
  'comment send': [written(101, sentComments), (world, member) => comments(world, author => author === member)],
  'like received': [written(201, receivedLikes)],
  'like send': [written(301, sentCommentLikes), likedPosts],
}

/** What others did to what the member wrote, or what the member did, the latest first. */
export const noticesOf = (world: World, member: number, list: 'comment' | 'like', tab: 'received' | 'send') =>
  (lists[`${list} ${tab}`] ?? []).flatMap(source => source(world, member)).sort((one, other) => other.at - one.at)
