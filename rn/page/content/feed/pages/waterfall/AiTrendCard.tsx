/*
 * Draws one entry of a column: its kind picks both the card component and the name of the guard
 * around it. The kind is read from the entry alone, so the guard names and WaterfallCardMap must
 * cover the same three kinds.
 */
import { RenderGuard } from '@/components/page/RenderGuard'
import type { ColumnInfo } from '@/page/content/feed/pages/waterfall/GossipWaterfallCard'
import type { ColumnEntry } from '@/page/content/feed/pages/waterfall/placeInColumns'
import { WaterfallCardMap } from '@/page/content/feed/pages/waterfall/WaterfallCardMap'

interface Props {
  feedData: ColumnEntry
  contentWidth: number
  /** In its column. */
  position: number
  extraFeedInfo?: ColumnInfo
}

const guards = { gossip: 'gossipCard', ai_trend_ad: 'aiTrendAdCard', ai_trend_video_ad: 'aiTrendVideoAdCard' }

/**
 * The video kind is settled by card_type even without is_ai_ad; otherwise only the flag counts. An
 * entry with card_type 'ai_trend_ad' but no is_ai_ad is drawn as gossip.
 */
export function kindOf({ card_type, is_ai_ad }: ColumnEntry) {
  if (card_type === 'ai_trend_video_ad') return card_type
  return is_ai_ad ? 'ai_trend_ad' : 'gossip'
}

/** An entry of two columns, by the card of its kind. One that fails leaves its place empty. */
export function AiTrendCard({ feedData, contentWidth, position, extraFeedInfo }: Props) {
  const kind = kindOf(feedData)
  const Card = WaterfallCardMap[kind]
  return (
    <RenderGuard name={guards[kind]} data={feedData}>
      <Card
        feedData={feedData}
        contentWidth={contentWidth}
        imageHeight={feedData.imgH}
        position={position}
        extraInfo={extraFeedInfo}
      />
    </RenderGuard>
  )
}
