import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, text } from '@/core/record/values'
import { uniqueId } from '@/core/util/uniqueId'

const fields = record({
  target: text,
  /** When it was sent, as tracking knows it. */
  crtime: id,
  notice_tag: id,
  send_uid_list: asItCame<unknown>(),
  ktid: id,
  trackable_token: text,
  avatar: text,
  is_anony: flag,
  /** 2 and 10 tell of several senders. */
  notice_type: id,
  notice_extra_info: record({ avatars: listOf(text) }),
  /** Stands for the notices that are folded behind this one. */
  sub_notis_text: text,
  /** Who did it. */
  name: text,
  /** What they did. */
  text,
  /** What they wrote. */
  comment: text,
  time_str: text,
  /** The post under which it happened. */
  content: record({ text, pic: text }),
})

/** Something that happened to the member's posts and comments. */
export interface FeedNotice extends Shaped<typeof fields> {
  /** Given here: the server names none. */
  uuid?: string
  sub_notis?: FeedNotice[]
}

export const feedNotice: Shape<FeedNotice> = value => {
  const notice: FeedNotice | undefined = fields(value)
  return notice && { ...notice, uuid: uniqueId(), sub_notis: listOf(feedNotice)(notice.sub_notis) }
}
