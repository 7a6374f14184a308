import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const directChatData = record({
  greet: record({ last_greet: text, templates: listOf(record({ content: text, is_selected: number })) }),
  /** 1 allows a greeting. */
  can_dc_chat: number,
  recruiter_dc_info: record({ today_free_left: number }),
})
export interface DirectChatData extends Shaped<typeof directChatData> {}

/**
 * What the member may write to somebody they do not know yet, and what they wrote last.
 * The path is ours until the server's own is known.
 */
export const getDirectChatData = (pair: { u: number | string; u2: number | string }): Promise<DirectChatData> =>
  kel_get('contact/v4/direct_chat_data', pair).then(readAs(directChatData))
