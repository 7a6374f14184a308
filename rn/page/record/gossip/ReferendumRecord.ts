import { isEqual } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { checkTrue } from '@/page/record/gossip/checkTrue'

const option = record({
  id,
  vote_id: id,
  vote_count: number,
  /** The question before a vote for it. */
  vote_submit_text: filledText,
  /** 1 when the company has doubled its votes. */
  is_privilage_vote: number,
})

/** Colleagues vote whether an anonymous post is deleted, or may call for such a vote. */
export const referendumRecord = record({
  /** Missing while there is none. */
  gossip_del_vote_id: idIfAny,
  status: number,
  vote_id: id,
  vote_info: record({
    /** For the deletion, and against it. */
    vote_options: listOf(option),
    /** There once the member has voted, whatever it holds. Until then an empty list may come. */
    user_vote_info: value => (checkTrue(value) && !isEqual(value, []) ? value : undefined),
  }),
  one_vote_against: flag,
  one_vote_against_text: filledText,
  can_privilege_option: flag,
  privilege_submit_text: filledText,
  is_privilege_user: flag,
  author_avatar: text,
  author_nick_name: filledText,
  dead_line_time: text,
  /** Why it was called for. */
  text,
  can_create_gossip_delete_vote: flag,
  can_not_create_gossip_delete_vote_text: text,
})

export interface ReferendumRecord extends Shaped<typeof referendumRecord> {}
export interface ReferendumOption extends Shaped<typeof option> {}
