import type { CardOf } from './Post'
import type { Scene } from './Scene'

/** A post as it is written down in the topic files. Its time, likers and further comments are made with the world. */
export interface Draft {
  /** Who wrote it. */
  by: number
  title?: string
  text: string
  pictures?: Scene[]
  likes: number
  /** Who said what under it. */
  comments?: [by: number, text: string][]
  /** Comments that lists offer to send with one tap. */
  quick?: string[]
  /** What draws it in lists, where that is no usual post. */
  card?: CardOf
}

export interface Topic {
  /** The posts are numbered from here: new ones go to the end, so that the others keep their ids. */
  firstId: number
  /** What people say under any post of the topic. */
  remarks: string[]
  posts: Draft[]
}
