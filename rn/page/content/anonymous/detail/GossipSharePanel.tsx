/*
 * Turns the share state of the store into an open panel and sends the chosen entry on. When a
 * render brings another `opening`, an effect builds the entries from the store's channels and
 * shows the panel through its ref; dismissing the panel is reported back to the store. A pressed
 * entry goes one of two ways: a picture is asked for with an event, the rest goes to the share
 * board.
 */
import { useEffect, useRef, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { gossipShotAsked } from '@/page/content/gossip/actions/gossipEvents'
import { GossipShareBoard } from '@/page/content/gossip/share/GossipShareBoard'
import type { PanelEntry } from '@/page/post/actions/panelEntries'
import { ContentSharePanel, type ContentSharePanelHandle } from '@/page/post/bar/share/ContentSharePanel'
import { GetGossipPanelData, pingsOf } from '@/page/post/share/gossipPanelData'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

interface Props {
  detailStore: Pick<GossipDetailStore, 'gossipData' | 'shareChannel' | 'sharePanel' | 'changeSharePanelStatus'>
}

/** Where an anonymous post can go from its own page. It opens whenever the store says so. */
export default function GossipSharePanel({ detailStore }: Props) {
  const context = usePageContext()
  const panel = useRef<ContentSharePanelHandle>(null)
  // The generator is passed uncalled, so its first result is kept while the panel is mounted. The
  // pings and the entries thus carry the same id, also when the panel opens again.
  const [operation_id] = useState(generateFeedHash)
  const { gossipData: gossip, sharePanel } = detailStore

  const open = useEffectEvent(() => {
    // The effect also runs on mounting and when `sharePanel` goes away, as `opening` is then
    // undefined or changes to it. There is nothing to show in these cases.
    if (!detailStore.sharePanel) return
    // `opening` only sets off the effect and is kept out of the pings.
    const { opening: _opening, ...fields } = detailStore.sharePanel
    const { click, ...pings } = pingsOf({ ...fields, rn: 1, gid: gossip.id, operation_id })
    // The first row of channels becomes the share options, the second the functions. With a single
    // row `function_options` is an empty list; a third would be dropped.
    const [share_options = [], function_options = []] = detailStore.shareChannel.map(
      row =>
        GetGossipPanelData(
          row.map(({ id }) => id),
          click,
          operation_id,
        ) as PanelEntry[],
    )
    panel.current?.show({ ...pings, share_options, function_options })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening counts
  useEffect(() => open(), [sharePanel?.opening])

  return (
    <ContentSharePanel
      ref={panel}
      onDismiss={() => detailStore.changeSharePanelStatus(false)}
      onPressItem={item => {
        const isPicture = item.share_channel === Channels.ShareImg
        if (isPicture) gossipShotAsked.send({ type: 'card', react_id: context.react_id })
        else GossipShareBoard.onHandlePressItem({ item, type: 'share', gossip, context })
      }}
    />
  )
}
