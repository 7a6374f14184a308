/*
 * Wraps the shared feed row for use inside a topic and decides what stands at the right of the
 * post's header. A host gets the entrance for managing the post, other members see a mark on
 * promoted posts, and the rest stay empty. The choice travels to the card as a render function
 * inside itemProps, so the memoized values here keep unchanged rows from redrawing.
 */
import { memo, type Ref, useCallback, useMemo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import type { FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { FeedRow } from '@/page/content/feed/list/FeedRow'
import { feedCardMap } from '@/page/content/topic/detail/feedCardMap'
import { HostManageEntrance } from '@/page/content/topic/detail/HostManageEntrance'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'
import promoted from '@/resource/topic/promoted.png'

interface Props {
  item: FeedItem
  index: number
  headerData: GlobalTopicHeaderData
  showHostManageEntrance?: boolean
  showCircleInfo?: boolean
  // The list adds these.
  ref?: Ref<FeedCellHandle>
  extraFeedInfo?: ExtraFeedInfo
}

const { Promoted } = makeParts(() => ({ Promoted: image({ width: 28, height: 16, resizeMode: 'contain' }) }))

/**
 * The tag is read from style1 where the item has one, otherwise from the item itself. With an
 * empty style1 object, a tag of 1 on the item does not count.
 */
const isPromoted = (item: FeedItem) => (item.style1 ?? (item as Gossip)).global_topic_ad_tag === 1

/** A post in a topic. It does not name the topic once more. */
export const GlobalTopicFeedRow = memo(function GlobalTopicFeedRow(props: Props) {
  const { ref = null, item, index, headerData, showHostManageEntrance, showCircleInfo, extraFeedInfo } = props
  // Passing this instead of the index keeps the callback stable: moving from index 5 to 4 changes
  // nothing, moving from 1 to 0 does.
  const isFirst = index === 0
  const renderHeaderRightIcon = useCallback(() => {
    if (showHostManageEntrance) return <HostManageEntrance item={item} headerData={headerData} isFirst={isFirst} />
    return isPromoted(item) ? <Promoted accessibilityLabel="推广" source={promoted} /> : null
  }, [item, headerData, showHostManageEntrance, isFirst])
  const itemProps = useMemo(
    () => ({ showTopics: false, showCircleInfo, renderHeaderRightIcon }),
    [showCircleInfo, renderHeaderRightIcon],
  )
  return (
    <FeedRow
      row={item}
      index={index}
      cellRef={ref}
      feedCardMap={feedCardMap}
      extraFeedInfo={extraFeedInfo}
      itemProps={itemProps}
    />
  )
})
