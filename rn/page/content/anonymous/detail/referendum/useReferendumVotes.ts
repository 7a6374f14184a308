import { useSending } from '@/core/form/useSending'
import { showDialog } from '@/core/message/showDialog'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import type { Privilege } from '@/page/content/anonymous/detail/referendum/referendumPrivileges'
import { tellReferendum } from '@/page/content/anonymous/detail/referendum/tellReferendum'
import type { ReferendumReply } from '@/page/content/gossip/api/referendumApi'
import type { ReferendumOption } from '@/page/content/record/gossip/ReferendumRecord'

export interface ReferendumStores {
  referendumStore: ReferendumStore
  detailStore: GossipDetailStore
}

type Answer = Promise<ReferendumReply | undefined>

/** What the member can do about a referendum. Each is asked first. */
export function useReferendumVotes({ referendumStore, detailStore }: ReferendumStores) {
  const { u } = usePageContext().auth_info
  const { id: gid, circles } = detailStore.gossipData
  const referendum = referendumStore.referendumGossip ?? {}
  const { gossip_del_vote_id } = referendum
  const post = { circles, gid }

  const track = (event: string, fields: object) =>
    trackEvent(`gossip_detail.${event}`, { gid, circles, gossip_vote_id: gossip_del_vote_id, ...fields })

  const { isSending, send } = useSending(async (ask: () => Answer) => {
    const reply = await ask()
    if (reply) tellReferendum(detailStore, reply)
  })
  const confirm = (question: string, panel_type: string, ask: () => Answer) => {
    const trackButton = (button_type: string) =>
      track('referendum_popup.panel_button.click', { panel_type, button_type })
    showDialog('', question, [
      { text: '取消', style: 'cancel', onPress: () => trackButton('cancel') },
      {
        text: '确认',
        onPress() {
          trackButton('confirm')
          send(ask)
        },
      },
    ])
  }

  const vote = useTapOnce((option: ReferendumOption, vote_option: 0 | 1) => {
    if (isSending) return
    track('referendum_card.vote_button.click', { vote_option })
    const { id: option_id, vote_id, vote_submit_text = '投票后不能更改，确认投票吗？' } = option
    confirm(vote_submit_text, 'referendum_vote', () =>
      referendumStore.vote({ ...post, vote_id, option_id, gossip_del_vote_id, u }),
    )
  })

  const exercise = useTapOnce(({ isVeto, vote_id, option_id }: Privilege) => {
    if (isSending) return
    const ballot = { vote_id, option_id, ...post }
    if (isVeto)
      confirm(referendum.one_vote_against_text ?? '确认否决本次公投吗？', 'referendum_vetoed', () =>
        referendumStore.voteAgainst(ballot),
      )
    else
      confirm(referendum.privilege_submit_text ?? '确认将该选项的票数翻倍吗？', 'referendum_double', () =>
        referendumStore.voteDouble(ballot),
      )
  })

  return { track, vote, exercise }
}
