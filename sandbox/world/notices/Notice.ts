export interface Notice {
  id: number
  /** 1 a comment or a reply, 2 a like of a post, 10 of a comment, 14 a mention in a post, 15 in a comment. */
  type: 1 | 2 | 10 | 14 | 15
  /** The sample people who did it, the latest first. */
  by: number[]
  /** How many did it, with those who have no names. */
  crowd?: number
  /** Somebody who writes under a nickname, in the place of `by`. */
  nickname?: string
  likeKind?: number
  /** The comment that was written or liked. */
  comment?: NoticeComment
  /** What the comment answers. */
  answered?: NoticeComment
  post?: number
  gossip?: number
  at: number
}

export interface NoticeComment {
  id?: number
  /** Somebody of the sample people; under a nickname nobody. */
  by?: number
  text: string
  pictures?: number
}

/** Where it was, who did it, and how many minutes ago. */
export type NoticeDraft = Omit<Notice, 'id' | 'at'> & { ago: number }
