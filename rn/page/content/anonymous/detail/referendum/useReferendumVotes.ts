/*
 * Turns a press on a vote or a privilege into a question, then a request through the referendum
 * store, then news for other pages. Both senders go through confirm, which tracks the member's
 * answer whether it was yes or no. A question that is declined, or a request that brings no reply,
 * ends there and tells nobody.
 */
import { useSending } from '@/core/form/useSending'
import { isAgreed } from '@/core/message/showDialog'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import type { Privilege } from '@/page/content/anonymous/detail/referendum/referendumPrivileges'
import { tellReferendum } from '@/page/content/anonymous/detail/referendum/tellReferendum'
import type { ReferendumReply } from '@/page/content/gossip/api/referendumApi'
import type { ReferendumOption } from '@/page/record/gossip/ReferendumRecord'

export interface ReferendumStores {
  referendumStore: ReferendumStore
  detailStore: GossipDetailStore
}

/** What the member can do about a referendum, one thing at a time. Each is asked first. */
export function useReferendumVotes({ referendumStore, detailStore }: ReferendumStores) {
  const { u } = usePageContext().auth_info
  const { id: gid, circles } = detailStore.gossipData
  // Until a referendum is loaded this is an empty object, so its id is undefined and the default
  // questions below apply.
  const { referendumGossip: referendum = {} } = referendumStore
  const { gossip_del_vote_id } = referendum
  const post = { circles, gid }

  const track = (event: string, fields: object) =>
    trackEvent(`gossip_detail.${event}`, { gid, circles, gossip_vote_id: gossip_del_vote_id, ...fields })

  // The promise settles only after the question, the request and the telling are over, and both
  // senders hand it on to useSending. The request comes as a function so that it cannot start
  // before the member agrees.
  const confirm = async (question: string, panel_type: string, ask: () => Promise<ReferendumReply | undefined>) => {
    const isConfirmed = await isAgreed('', question, '确认')
    track('referendum_popup.panel_button.click', { panel_type, button_type: isConfirmed ? 'confirm' : 'cancel' })
    const reply = isConfirmed ? await ask() : undefined
    if (reply) tellReferendum(detailStore, reply)
  }

  // The 0 or 1 in vote_option is only tracked; the request names the choice by vote_id and
  // option_id.
  const { send: vote } = useSending((option: ReferendumOption, vote_option: 0 | 1) => {
    track('referendum_card.vote_button.click', { vote_option })
    const { id: option_id, vote_id, vote_submit_text = '投票后不能更改，确认投票吗？' } = option
    return confirm(vote_submit_text, 'referendum_vote', () =>
      referendumStore.vote({ ...post, vote_id, option_id, gossip_del_vote_id, u }),
    )
  })
  // A veto is against the referendum as a whole and comes without an option_id, which is then
  // undefined in its ballot. A doubling carries the ids of its option.
  const { send: exercise } = useSending(({ isVeto, vote_id, option_id }: Privilege) => {
    const ballot = { vote_id, option_id, ...post }
    const { one_vote_against_text = '确认否决本次公投吗？', privilege_submit_text = '确认将该选项的票数翻倍吗？' } =
      referendum
    return isVeto
      ? confirm(one_vote_against_text, 'referendum_vetoed', () => referendumStore.voteAgainst(ballot))
      : confirm(privilege_submit_text, 'referendum_double', () => referendumStore.voteDouble(ballot))
  })
  return { track, vote, exercise }
}
