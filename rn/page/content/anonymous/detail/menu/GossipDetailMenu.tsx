/*
 * Gives the title bar a button that sends the post to a WeChat friend and one that opens its menu.
 * Both read the post from the store at the tap, and both turn away a member who may not share
 * before the post is sent or the menu is fetched. The options are fetched first, and only a menu
 * with something to offer raises the counter `opening`, which mounts the panel and tells it to
 * show.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { useSending } from '@/core/form/useSending'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import { trackEvent } from '@/core/tracking/trackEvent'
import { loadLater } from '@/core/util/loadLater'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { ReferendumStore } from '@/page/content/anonymous/detail/referendum/ReferendumStore'
import { shareGossip } from '@/page/content/gossip/actions/shareGossip'
import { generateFeedHash } from '@/page/record/feed/getItemKey'
import type { Gossip } from '@/page/record/gossip/Gossip'

// Few readers open it.
const GossipMenuPanel = loadLater(() => import('@/page/content/anonymous/detail/menu/GossipMenuPanel'))

interface Props {
  detailStore: GossipDetailStore
  referendumStore: ReferendumStore
  /** The member only looks at the circle. */
  forbidShare?: boolean
  isCompanyCircle: boolean
  openGifts: () => void
}

const forColleagues = '仅在职状态确认员工可使用此功能'

/** Why a post cannot go to friends, if so. */
function refusalOf({ is_company_complaint, is_company_clar, shareable }: Gossip) {
  // The first reason that fits wins: a post both disputed and answered by its company gets the
  // words about the dispute.
  if (is_company_complaint) return '该内容存在争议，暂时无法分享'
  if (is_company_clar) return '岗谈已被实名声明，暂时无法分享'
  // Only a 0 refuses. A post that says nothing about it may be shared.
  return shareable === 0 ? '该内容暂不支持分享' : undefined
}

/** The buttons in the title bar of an anonymous post: it goes to friends, and has a menu. */
export const GossipDetailMenu = observer(function GossipDetailMenu({ forbidShare = false, ...page }: Props) {
  const { react_id } = usePageContext()
  const { detailStore, referendumStore } = page
  // Made once per mount, so the record of the click and the share that follows carry the same id.
  const [operation_id] = useState(generateFeedHash)
  // Stays 0 until the first opening, and until then the panel is not rendered.
  const [opening, setOpening] = useState(0)

  const traceWxShareBtn = (event: string, fields: object) =>
    trackEvent(event, {
      gid: detailStore.gossipData.id,
      rn: 1,
      from: 'top_right',
      page_belong: 'gossip_detail',
      operation_id,
      ...fields,
    })
  const shareToWx = useTapOnce(() => {
    const { gossipData: gossip } = detailStore
    // Comes before the refusal is worked out, so that refused taps are recorded too.
    traceWxShareBtn('gossip_share_board_click', { action: Channels.WeiXinFriend })
    const refusal = forbidShare ? forColleagues : refusalOf(gossip)
    if (refusal) toast(refusal)
    else shareGossip({ react_id, channel: Channels.WeiXinFriend, gossip, operation_id })
  })
  const { send: handleMore } = useSending(async () => {
    if (detailStore.gossipData.id === undefined) return
    if (forbidShare) return toast(forColleagues)
    // Without a menu nothing happens. `[{ sub_items: [] }]` ends in the toast, while a group that
    // has no `sub_items` at all still opens the panel, since undefined is not 0.
    const menu = await showProgressWhenSlow(detailStore.getMenuOptions(Boolean(referendumStore.referendumGossip)))
    // A group may come without anything in it.
    if (menu?.some(({ sub_items }) => sub_items?.length !== 0)) setOpening(opening + 1)
    else if (menu) toast('暂时没有可用的操作')
  })

  if (detailStore.gossipData.id === undefined) return null
  return (
    <>
      <ImageIcon source={DefaultIcons.chats} label="分享给微信好友" onPress={shareToWx} />
      <ImageIcon source={DefaultIcons.more} label="更多" onPress={handleMore} />
      {opening > 0 ? <GossipMenuPanel {...page} opening={opening} /> : null}
    </>
  )
})
