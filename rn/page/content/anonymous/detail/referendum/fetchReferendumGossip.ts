/*
 * Loads the referendum of a post through the store and, once an answer has come, reports the state
 * of its card in one show event. The store keeps the answer for display; here it serves tracking
 * alone.
 */
import { trackEvent } from '@/core/tracking/trackEvent'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Colleagues may be voting on whether the post of an open page is deleted. */
export async function fetchReferendumGossip(referendumStore: ReferendumStore, { id: gid, circles }: Gossip) {
  const reply = await referendumStore.getReferendumGossip({ gid, circles })
  // Without an answer nothing is tracked. An answer without a referendum still is, with vote_state
  // 0.
  if (!reply) return
  const { gossip_del_vote_id, vote_info, status, ...rights } = reply.delete_gossip_vote ?? {}
  trackEvent('gossip_detail.middle.referendum_card.show', {
    gid,
    circles,
    gossip_vote_id: gossip_del_vote_id,
    vote_state: vote_info?.user_vote_info ? 1 : 0,
    referendum_state: status,
    one_vote_against: rights.one_vote_against,
    is_privilege_user: rights.is_privilege_user,
    can_privilege_option: rights.can_privilege_option,
  })
}
