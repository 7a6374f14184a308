import type { World } from './createWorld'
import { gossips } from './gossip/gossips'
import { posts } from './posts/posts'
import { type TopicDraft, topicDrafts } from './topicDrafts'
import { worldPart } from './worldPart'

export interface TopicPost {
  id: number
  /** Anonymous posts are numbered by themselves. */
  isGossip: boolean
}

export interface Topic extends Omit<TopicDraft, 'feeds' | 'gossips' | 'followers'> {
  /** The best first, and a new one before them. */
  posts: TopicPost[]
  /** Those that its host has put on top. */
  pinned: TopicPost[]
  followers: Set<number>
  /** Under which name its creator wrote it. */
  username_type?: number
}

/** The topics of the community, those that most talk about first. */
export const topics = worldPart(world => {
  const named = (name: string) =>
    gossips(world)
      .filter(({ topics }) => topics.includes(name))
      .map(({ id }) => id)
  return topicDrafts.map(({ feeds = [], gossips: chosen = [], followers, ...draft }): Topic => {
    const anonymous = [...new Set([...named(draft.name), ...chosen])]
    return {
      ...draft,
      posts: [...feeds.map(id => ({ id, isGossip: false })), ...anonymous.map(id => ({ id, isGossip: true }))],
      pinned: [],
      followers: new Set(followers),
      username_type: draft.by && 6,
    }
  })
})

export const isSamePost = (one: TopicPost, other: TopicPost) => one.id === other.id && one.isGossip === other.isGossip

/** The posts of a topic that nobody has taken back. */
export const shownPosts = (world: World, { posts: filed }: Pick<Topic, 'posts'>) =>
  filed.flatMap(place => {
    const post = (place.isGossip ? gossips(world) : posts(world)).find(({ id }) => id === place.id)
    return post ? { place, post } : []
  })

/** What a member has written into a topic. */
export const writtenBy = (world: World, topic: Topic, member: number) =>
  shownPosts(world, topic)
    .map(({ post }) => post)
    .filter(({ author }) => author === member)

/** Files a new post under the topics that the editor was given. */
export function fileUnderTopics(world: World, post: TopicPost, chosen: readonly { id?: number | string }[]) {
  for (const topic of topics(world)) {
    if (chosen.some(({ id }) => Number(id) === topic.id)) topic.posts.unshift(post)
  }
}
