import { readJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, present, text, textIfAny } from '@/core/record/values'
import { uniqueId } from '@/core/util/uniqueId'
import { type AdRecord, adRecord } from '@/page/record/ad/AdRecord'
import { wornMedal } from '@/page/record/person/adornments'

const user = record({
  id,
  /** Names the member in routes, where there is one. */
  ktid: text,
  encode_ktid: text,
  name: text,
  avatar: text,
  /** Written under a nickname: the name opens an anonymous profile. */
  is_anony: flag,
  /** Company and position. */
  compos: text,
  custom_title: text,
  judge: number,
  position_judge: number,
  vip_member: number,
  vip_level: number,
  vip_status: number,
  mem_st: number,
  mem_id: number,
  medal_info: wornMedal,
  webcid: text,
  empid: textIfAny,
  profile_type: number,
  username_type: number,
  /** The app route of the author's profile. */
  target: text,
  trackable_token: text,
  from: text,
})

const image = record({ url: text, turl: text })

const option = record({ text, target: text }, 'text')

const fields = record(
  {
    id,
    /** Without marks; `rt` goes before it. */
    t: text,
    copy_text: text,
    rt: text,
    u: user,
    /** Whom it answers. */
    ru: user,
    reply_to_name: text,
    /** What opens at a tap on the comment in a card. */
    target: text,
    imgs: listOf(image),
    /** For the host's viewer, which knows what they hold. */
    pics: listOf(present<object>()),
    time_str: text,
    ip_loc: text,
    likes: number,
    mylike: number,
    is_author_liked: flag,
    is_first: flag,
    is_feed_author: flag,
    god_comment_type: number,
    vote_text: text,
    score: number,
    /** How many answers it has. */
    n: number,
    cmt: (value: unknown): CommentRecord[] | undefined => answers(value),
    is_unwill: number,
    is_company_complaint: flag,
    options: listOf(option),
    cmt_options: asItCame<unknown>(),
    comment_debug_info: asItCame<unknown>(),
    /** A record or its JSON text. */
    easter_egg_config: asItCame<unknown>(),
    seq_id: number,
    ai_rec_feed_count: number,
    ai_intent_type: number,
    ai_disclaimer_text: text,
  },
  'id',
)

/** One comment, or an answer to one. */
export interface CommentRecord extends Shaped<typeof fields> {
  /** Arrived while the page is open, and not read yet. */
  unread_sign?: number
  /** An answer just written stays in sight beyond the two that are shown. */
  local_reply_display?: boolean
  fold?: number
  /** An ad that stands among the comments, and no comment. */
  newAdStyle?: AdRecord
}

const adOf = (value: unknown) => adRecord((value as { newAdStyle?: unknown } | null)?.newAdStyle)

export const commentRecord: Shape<CommentRecord> = value => (adOf(value) ? undefined : fields(value))
const answers = listOf(commentRecord)

/** As broadcasts bring it: a record or its JSON text. */
export const toldComment: Shape<CommentRecord> = value =>
  commentRecord(typeof value === 'string' ? readJson<unknown>(value, undefined) : value)

export interface CommentUser extends Shaped<typeof user> {}
export interface CommentImage extends Shaped<typeof image> {}
export interface CommentOption extends Shaped<typeof option> {}

/** An ad may have no id, or the number of a comment: here it gets one of its own. */
const commentOrAd: Shape<CommentRecord> = value => {
  const newAdStyle = adOf(value)
  return newAdStyle ? { id: `ad_${uniqueId()}`, newAdStyle } : fields(value)
}

const page = {
  lst: listOf(commentOrAd),
  page: number,
  more: flag,
  /** Of the content, answers included. */
  n: number,
  /** Left out as improper. */
  ambiguity_count: number,
  folded_cnt: number,
}

/** One page of comments. */
export const commentListEnvelope = record(page)

/** One page of the answers to a comment. */
export const answerListEnvelope = record({
  ...page,
  lst: answers,
  src_comment: commentRecord,
  /** The member only looks at the circle, and may not write there. */
  is_general_circle_glanced: flag,
  is_company_circle_glanced: flag,
  feed_type: text,
})

export interface CommentListEnvelope extends Shaped<typeof commentListEnvelope> {}
export interface AnswerListEnvelope extends Shaped<typeof answerListEnvelope> {}
