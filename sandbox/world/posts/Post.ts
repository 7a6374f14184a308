import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'
import type { Scene } from './Scene'

export interface Post {
  id: number
  /** The author's member id. */
  author: number
  /** In milliseconds, as all times of the world. */
  at: number
  title?: string
  text: string
  pictures: Picture[]
  /** The kind of like by member id; who liked last comes last. */
  likers: Map<number, number>
  comments: Comment[]
  crowd: Crowd
  /** Comments that lists offer to send with one tap. */
  quick?: string[]
  card?: CardOf
}

/** What draws a post in lists, in the place of its usual block. */
export type CardOf = (own: PostBlock) => FeedItem

export interface Picture {
  scene: Scene
  w: number
  h: number
  /** Not set: that of its place in the post. */
  url?: string
}

/** What was said under a post. An anonymous post may be by nobody of the sample. */
export interface Thread extends Pick<Post, 'id' | 'comments'> {
  author?: number
  /** The nickname under which an anonymous one was written. */
  name?: string
}

export interface Comment {
  id: number
  author: number
  at: number
  text: string
  /** With links; `text` is then without them. */
  marked?: string
  /** Written under another name. */
  mask?: { name: string; compos?: string; avatar?: string }
  /** The comment under which an answer stands, and the answer there that it answers. */
  under?: number
  to?: number
  /** Members who like it, and who think little of it. */
  likers?: Set<number>
  unwilled?: Set<number>
  /** How many pictures it has. */
  pictures?: number
  /** What its author chose in the post's poll. */
  vote?: string
  /** What its author gives the thing under discussion: 1 to 5. */
  score?: number
  hasEgg?: boolean
  /** Adds little, and is shown on request. */
  isFolded?: boolean
}

/** What members outside the sample did. They have no names, only numbers. */
export interface Crowd {
  /** Likes by kind. */
  likes: Record<number, number>
  shares: number
}
