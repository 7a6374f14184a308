import type { CardOf, Comment } from './Post'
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
  comments?: ([by: number, text: string] | CommentDraft)[]
  /** Comments that lists offer to send with one tap. */
  quick?: string[]
  /** What draws it in lists, where that is no usual post. */
  card?: CardOf
}

export interface CommentDraft extends Pick<Comment, 'mask' | 'pictures' | 'vote' | 'score' | 'hasEgg' | 'isFolded'> {
  by: number
  text: string
  likes?: number
  /** The post's author likes it. */
  authorLikes?: boolean
  answers?: AnswerDraft[]
}

interface AnswerDraft extends Omit<CommentDraft, 'answers'> {
  /** The place of the answer that it answers, if it is not the comment itself. */
  to?: number
}

export interface Topic {
  /** The posts are numbered from here: new ones go to the end, so that the others keep their ids. */
  firstId: number
  /** What people say under any post of the topic. */
  remarks: string[]
  posts: Draft[]
}
