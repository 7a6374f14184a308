import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, present, text } from '@/core/record/values'

const option = record({
  id,
  vote_id: id,
  vote_count: number,
  /** The question before a vote for it. */
  vote_submit_text: text,
  /** 1 when the company has doubled its votes. */
  is_privilage_vote: number,
})

/** Colleagues vote whether an anonymous post is deleted, or may call for such a vote. */
export const referendumRecord = record({
  /** Missing while there is none, for which some answers say 0. */
  gossip_del_vote_id: value => (Number(value) === 0 ? undefined : id(value)),
  status: number,
  vote_id: id,
  vote_info: record({
    /** For the deletion, and against it. */
    vote_options: listOf(option),
    /** There once the member has voted. */
    user_vote_info: present<unknown>(),
  }),
  one_vote_against: flag,
  one_vote_against_text: text,
  can_privilege_option: flag,
  privilege_submit_text: text,
  is_privilege_user: flag,
  author_avatar: text,
  author_nick_name: text,
  dead_line_time: text,
  /** Why it was called for. */
  text,
  can_create_gossip_delete_vote: flag,
  can_not_create_gossip_delete_vote_text: text,
})

export interface ReferendumRecord extends Shaped<typeof referendumRecord> {}
export interface ReferendumOption extends Shaped<typeof option> {}
