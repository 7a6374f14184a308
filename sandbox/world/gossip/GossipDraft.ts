import type { Gossip } from '@/page/record/gossip/Gossip'
import type { Scene } from '../posts/Scene'

/** An anonymous post as it is written down. Its time and the traces of others are made with the world. */
export interface GossipDraft {
  /** The name that it shows. */
  name: string
  /** Who of the sample people wrote it; mostly somebody else did. */
  by?: number
  title?: string
  text: string
  pictures?: Scene[]
  /** Width and height of its pictures. */
  shape?: readonly [number, number]
  likes: number
  comments: number
  vote?: GossipPoll
  topics?: string[]
  /** The post of the theme under which members score this one. */
  theme?: number
  /** Members add posts to it that are scored. */
  isTheme?: boolean
  /** What the server says of it besides. */
  state?: Partial<Gossip>
}

export interface GossipPoll {
  subject: string
  /** How many options somebody may choose; -1 is any number. */
  limit: number
  options: [text: string, votes: number][]
}

export interface GossipGroup {
  /** The posts are numbered from here: new ones go to the end, so that the others keep their ids. */
  firstId: number
  /** Where they were written. Without one they are for everybody. */
  circle?: GossipCircle
  posts: GossipDraft[]
}

export interface GossipCircle {
  id: number
  title: string
  /** Of the people of one company. */
  company?: number
  /** Many circles in one. */
  combined?: 'intern' | 'city'
}
