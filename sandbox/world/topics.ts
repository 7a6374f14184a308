import type { World } from './createWorld'
import { gossips } from './gossip/gossips'
import type { Person } from './people'
import { posts } from './posts/posts'
import { type TopicDraft, topicDrafts } from './topicDrafts'
import { worldPart } from './worldPart'

export interface TopicPost {
  id: number
  /** Anonymous posts are numbered by themselves. */
  isGossip: boolean
}

export interface Topic extends Omit<TopicDraft, 'feeds' | 'gossips' | 'followers'> {
  /** The best first. Anonymous posts that name the topic stand before them. */
  posts: TopicPost[]
  /** Those that its host has put on top, and taken out. */
  pinned: TopicPost[]
  removed: TopicPost[]
  followers: Set<number>
  /** Under which name its creator wrote it. */
  username_type?: number
}

const places = (ids: readonly number[], isGossip: boolean) => ids.map(id => ({ id, isGossip }))

/** The topics of the community, those that most talk about first. */
export const topics = worldPart(() =>
  topicDrafts.map(
    ({ feeds = [], gossips = [], followers, ...draft }): Topic => ({
      ...draft,
      posts: [...places(feeds, false), ...places(gossips, true)],
      pinned: [],
      removed: [],
      followers: new Set(followers),
      username_type: draft.by && 6,
    }),
  ),
)

export const isSamePost = (one: TopicPost, other: TopicPost) => one.id === other.id && one.isGossip === other.isGossip

export const withoutPosts = (list: readonly TopicPost[], gone: readonly TopicPost[]) =>
  list.filter(post => !gone.some(other => isSamePost(post, other)))

/** Posts with their places, save those that their authors have taken back. */
export const findPosts = (world: World, list: readonly TopicPost[]) =>
  list.flatMap(place => {
    const post = (place.isGossip ? gossips(world) : posts(world)).find(({ id }) => id === place.id)
    return post ? { place, post } : []
  })

/** What stands in a topic. */
export function postsIn(world: World, { name, posts: filed, removed }: Topic) {
  const named = gossips(world).filter(({ topics }) => topics.includes(name))
  const anonymous = places(
    named.map(({ id }) => id),
    true,
  )
  return findPosts(world, withoutPosts([...anonymous, ...withoutPosts(filed, anonymous)], removed))
}

/** What colleagues tell one another stays among them. */
export const isOpenTo = ({ isPrivate, company }: Topic, member: Person) => !isPrivate || company === member.company

/** What a member has written into a topic. */
export const writtenBy = (world: World, topic: Topic, member: number) =>
  postsIn(world, topic)
    .map(({ post }) => post)
    .filter(({ author }) => author === member)
