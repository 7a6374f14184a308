/*
 * Serves the messages from companies page by page, together with what the member has not read yet.
 * Asking for the start of the list marks them all as read.
 */
import { Hono } from 'hono'
import type { CompanyNotice } from '@/page/content/notice/company/CompanyNotice'
import { type CompanyMessage, companyNotices } from '../../world/company/companyNotices'
import type { ApiEnv } from '../ApiEnv'
import { noticePage } from '../content/noticePage'
import { ok } from '../reply'
import { timeAgo } from '../timeAgo'

/**
 * Folded messages get the same record, one inside the other. Two of them give the text '还有2条消息'.
 */
const messageRecord = ({ id, type, name, avatar, text, target, at, folded = [] }: CompanyMessage): CompanyNotice => ({
  ...{ id, type, name, avatar, text, target },
  crtime: at,
  time_str: timeAgo(at),
  sub_notis: folded.map(messageRecord),
  sub_notis_text: folded.length > 0 ? `还有${folded.length}条消息` : '',
})

/** What companies have told the member. */
export const companyMessages = new Hono<ApiEnv>().basePath('/open/cooperation')

companyMessages.get('/company_msgs', c => {
  const { world, member, params } = c.var
  const { messages, unread } = companyNotices(world)
  // Read before the entry is deleted, so this reply can still tell which messages are new.
  const count = unread.get(member.id) ?? 0
  // Only a request without `before_id` clears the count; loading older messages leaves it alone.
  if (params.before_id === undefined) unread.delete(member.id)
  const { items, ...rest } = noticePage(c, messages, messages.slice(0, count))
  return ok(c, { messages: items.map(messageRecord), ...rest })
})
