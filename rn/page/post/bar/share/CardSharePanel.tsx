import { useEffect, useRef } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { handleSharePanelChoice } from '@/page/post/actions/handleSharePanelChoice'
import { GetBaseChannelData, type PanelEntry } from '@/page/post/actions/panelEntries'
import { sendShareFeedImgEmitter } from '@/page/post/actions/scriptEvents'
import { ContentSharePanel, type ContentSharePanelHandle } from '@/page/post/bar/share/ContentSharePanel'
import { getFeedPanelData } from '@/page/post/bar/share/getFeedPanelData'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  feed: FeedItem
  /** Another number opens the panel once more. */
  opening: number
  /** Goes with its records. */
  pingParam?: object
  /** The page shares its post as a picture too. */
  canShareImg?: boolean
}

/** The share panel of a card that asks nothing of its page. */
export default function CardSharePanel({ feed, opening, pingParam, canShareImg }: Props) {
  const context = usePageContext()
  const panel = useRef<ContentSharePanelHandle>(null)

  const open = useEffectEvent(async () => {
    const { function_options, ...rows } = await getFeedPanelData(feed, pingParam)
    const picture = canShareImg ? GetBaseChannelData(Channels.ShareImg) : undefined
    panel.current?.show({ ...rows, function_options: picture ? [picture, ...function_options] : function_options })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening counts
  useEffect(() => {
    open()
  }, [opening])

  const choose = (item: PanelEntry) => {
    if (item.share_channel === Channels.ShareImg) sendShareFeedImgEmitter({ type: 'card', react_id: context.react_id })
    else handleSharePanelChoice({ item, feed, context, share_menus_context: context, delete_auto_close: false })
  }
  return <ContentSharePanel ref={panel} onPressItem={choose} />
}
