import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'

/** Under which name the member writes a comment. */
export const commentUserName = record({
  username_type: number,
  display_name: text,
  nickname: text,
  avatar: text,
  judge: number,
  /** 1 for the one that is chosen; the first of several counts. */
  is_default: number,
  idx: number,
})

export interface CommentUserName extends Shaped<typeof commentUserName> {}

/** What the member reads before anything is sent under it. Nobody writes under one that says nothing. */
const shownName: Shape<CommentUserName> = value => {
  const name = commentUserName(value)
  if (name?.display_name) return name
  return name?.nickname ? { ...name, display_name: name.nickname } : undefined
}

/** As the host keeps them. */
export const commentUserNames = listOf(shownName)
