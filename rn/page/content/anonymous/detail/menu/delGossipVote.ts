import { toast } from '@/core/message/toast'
import { Channels } from '@/core/share/ShareConfig'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { tellReferendum } from '@/page/content/anonymous/detail/referendum/tellReferendum'
import { shareGossipToChannel } from '@/page/content/gossip/actions/shareGossip'
import { isShared } from '@/page/content/gossip/actions/shareToHost'

/** By the route the host knows that its editor asks for a reason, and begins a referendum with it. */
const content_config = {
  title: '发起删帖公投',
  text_holder: '请详细描述发起公投理由。\n你输入的公投理由将使用“花名”身份发布，公开展示。',
  route: 2,
}

interface Page {
  react_id?: string
  detailStore: GossipDetailStore
  referendumStore: ReferendumStore
}

/** Calls for a referendum on the post of a page, where the member may. */
export function delGossipVote({ react_id = '', detailStore, referendumStore }: Page) {
  const { gossipData: post } = detailStore
  const { id: gid, circles } = post
  trackEvent('gossip_detail.share_panel.referendum_pub_button.click', { circle_id: circles, gid })

  const onBegun = async (answer: unknown) => {
    if (!isShared(answer)) return
    const reply = await referendumStore.getReferendumGossip({ gid, circles })
    if (reply) tellReferendum(detailStore, reply)
  }
  const { can_create_gossip_delete_vote: isAllowed, can_not_create_gossip_delete_vote_text: reason } =
    referendumStore.referendumGossip ?? {}
  if (isAllowed)
    // The menu closes first.
    setTimeout(
      () => shareGossipToChannel(react_id, { ...post, content_config }, Channels.KeltoCompanyCircle, onBegun),
      300,
    )
  else if (reason) toast(reason)
}
