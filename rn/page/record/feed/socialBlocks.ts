/*
 * Describes the fields that are read from the social cards of a feed, one record for each card,
 * and derives the type of each block from its record. Cards with a `header` share the shape that
 * posts use, so `authorsOf` finds their author there; a friend notice names its person in
 * `avatar_field.fuid` instead. Notice and person blocks have neither field, so no author is found
 * in them.
 */
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { postHeader } from '@/page/record/feed/PostBlock'

/** A mood or a question to friends. */
export const moodBlock = record({
  header: postHeader,
  mood: record({ url: text }),
  target: text,
  title: text,
  text,
  copy_text: text,
})

/** Something new of a contact. */
export const friendNoticeBlock = record({
  header_field: record({ icon: text, name: text }),
  avatar_field: record({
    fuid: id,
    avatar: text,
    name: text,
    name_sub_str: text,
    desc: text,
    vip: record({ mem_id: number, mem_st: number }),
    target: text,
    click_ping: text,
  }),
  body_field: record({ theme_line: text, theme_sub_line: text }),
})

/**
 * Shorthand makes this constant's name the field name in `noticeBlock`, so a new name here needs
 * `button:` written out there.
 */
const button = record({ text, target: text, click_ping: text })

/** A notice with a button. */
export const noticeBlock = record({
  icon: text,
  avatar: text,
  title: text,
  name: text,
  desc: text,
  text,
  sub_text: text,
  target: text,
  click_ping: text,
  button,
})

/** The older card of a person's day: anniversaries, moves. */
export const personBlock = record({
  icon: text,
  title: text,
  avatar: text,
  name: text,
  name_sub_str: text,
  desc: text,
  text,
  card_bg: text,
  target: text,
  company_icon: text,
  company_name: text,
  company_target: text,
})

/** A member has made a new friend. */
export const newFriendBlock = record({
  header: postHeader,
  note: record({ icon: text, text }),
  text,
  d1_card: record({
    uid: id,
    trackable_token: text,
    name: text,
    avatar: text,
    desc: text,
    mem_id: number,
    mem_st: number,
    relation: listOf(text),
  }),
})

/**
 * The types follow from the records above, so a field is added or changed there alone.
 */
export interface MoodBlock extends Shaped<typeof moodBlock> {}
export interface FriendNoticeBlock extends Shaped<typeof friendNoticeBlock> {}
export interface NoticeBlock extends Shaped<typeof noticeBlock> {}
export interface PersonBlock extends Shaped<typeof personBlock> {}
export interface NewFriendBlock extends Shaped<typeof newFriendBlock> {}
