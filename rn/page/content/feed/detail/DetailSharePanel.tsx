/*
 * Opens the share panel of a post each time `opening` changes, and on mount. The store's channels
 * become panel entries that carry their own pings, and the entry pressed comes back to
 * `onPressItem`, which sends it on by its channel.
 */
import { useEffect, useRef, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { Channels, type ShareEntry } from '@/core/share/ShareConfig'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { FEED_SHARE_PANEL_SELECT } from '@/page/post/actions/contentShare'
import { handleSharePanelChoice, isShareEntry } from '@/page/post/actions/handleSharePanelChoice'
import { FEED_SHARE_PANEL_SHOW } from '@/page/post/actions/hostShare'
import { sendShareFeedImgEmitter } from '@/page/post/actions/scriptEvents'
import { ContentSharePanel, type ContentSharePanelHandle } from '@/page/post/bar/share/ContentSharePanel'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

interface Props {
  detailStore: Pick<FeedDetailStore, 'feed' | 'shareChannel'>
  /** Another number opens the panel once more. */
  opening: number
}

/** Where a post can go from its own page, as a link or as a picture. */
export default function DetailSharePanel({ detailStore, opening }: Props) {
  const context = usePageContext()
  const panel = useRef<ContentSharePanelHandle>(null)
  // The function itself is passed, so React calls it once on mount. Showing and choosing thus
  // carry the same id, and so do later openings while this component stays mounted.
  const [operation_id] = useState(generateFeedHash)
  const { feed } = detailStore
  const { id } = feed

  const toPanelEntry = ({ id: share_channel, text, icon }: ShareEntry) => {
    const pings = [getPingSchema(FEED_SHARE_PANEL_SELECT, { click: share_channel, operation_id, id })]
    const entry = { text, icon, share_channel, operation_id }
    // The pings are the same, but the field differs by kind of entry: `share_pings` for a share,
    // `click_pings` for anything else.
    return isShareEntry(entry) ? { ...entry, share_pings: pings } : { ...entry, click_pings: pings }
  }
  const open = useEffectEvent(() => {
    // Read at the moment of opening, so the panel gets the channels as they are then. A missing
    // group counts as empty.
    const [share_options = [], function_options = []] = detailStore.shareChannel
    panel.current?.show({
      share_options: share_options.map(toPanelEntry),
      function_options: function_options.map(toPanelEntry),
      show_pings: [getPingSchema(FEED_SHARE_PANEL_SHOW, { operation_id, id, category: 1 })],
    })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening counts
  useEffect(() => open(), [opening])

  return (
    <ContentSharePanel
      ref={panel}
      onPressItem={item => {
        // A picture is not shared from here: the event asks for it, with `react_id` telling which
        // page is meant.
        if (item.share_channel === Channels.ShareImg)
          sendShareFeedImgEmitter({ type: 'card', react_id: context.react_id })
        else handleSharePanelChoice({ item, feed, context, share_menus_context: context })
      }}
    />
  )
}
