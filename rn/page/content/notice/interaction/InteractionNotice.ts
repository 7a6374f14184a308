import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { id, listOf, number, present, text } from '@/core/record/values'

const person = record({
  id,
  name: text,
  avatar: text,
  /** The app route of the profile. */
  target: text,
})

const comment = record({
  id,
  text,
  /** Only told of: what they look like does not matter here. */
  images: listOf(present<unknown>()),
  user: record({ username: text }),
})

const fields = record({
  /** The next page begins after it. */
  id,
  /** Given here when the server gives none. */
  uuid: text,
  /** The kind of the hub in which it stands. */
  notice_type: number,
  /** Of a notice without an `id`, whom it is about. */
  target_uid: id,
  /** 1 a comment or a reply, 2 a like of a post, 10 of a comment, 14 a mention in a post, 15 in a comment. */
  item_type: number,
  /** 1 to 7; a plain like has none. */
  like_type: number,
  /** The latest of those who did it. */
  users: listOf(person),
  /** How many did it, when that is more than `users` names. */
  user_cnt: number,
  cmt: comment,
  /** What `cmt` answers. */
  replied_cmt: comment,
  /** Of content that the member follows: how many comments are new. */
  new_cmts: number,
  /** The post under which it happened. */
  content: record({ text, pic: text }),
  time_str: text,
  target: text,
})

/** What others did to what the member wrote, or what the member did to theirs. */
export interface InteractionNotice extends Shaped<typeof fields> {
  /** Not read before this list was opened. */
  is_new?: boolean
}

export const interactionNotice: Shape<InteractionNotice> = fields

export type NoticePerson = NonNullable<InteractionNotice['users']>[number]
export type NoticeComment = NonNullable<InteractionNotice['cmt']>
