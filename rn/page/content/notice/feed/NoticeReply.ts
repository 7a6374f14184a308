import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, id, listOf } from '@/core/record/values'

/** A page of notices, the latest first. */
export interface NoticeReply<Notice> {
  messages: Notice[]
  /** Older ones exist. */
  more?: boolean | number
  /** Of the oldest one here: the next page begins after it. */
  min_id?: number | string
  /** As of when the badge counts these as read. */
  badges_uptime?: number | string
}

export function noticeReply<Notice>(notice: Shape<Notice>): Shape<NoticeReply<Notice>> {
  const reply = record({ messages: listOf(notice), more: flag, min_id: id, badges_uptime: id })
  return value => {
    const read = reply(value)
    return read && { ...read, messages: read.messages ?? [] }
  }
}
