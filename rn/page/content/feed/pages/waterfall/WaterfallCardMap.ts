/*
 * Ties each kind of column entry to the component that draws it. The Record type makes a new kind
 * fail to compile until it has a card.
 */
import type { ComponentType } from 'react'
import { AiTrendAdCard } from '@/page/ad/AiTrendAdCard'
import { AiTrendVideoAdCard } from '@/page/ad/AiTrendVideoAdCard'
import { type ColumnCardProps, GossipWaterfallCard } from '@/page/content/feed/pages/waterfall/GossipWaterfallCard'

type Kind = 'gossip' | 'ai_trend_ad' | 'ai_trend_video_ad'

/** What draws a card in two columns. */
export const WaterfallCardMap: Record<Kind, ComponentType<ColumnCardProps>> = {
  gossip: GossipWaterfallCard,
  ai_trend_ad: AiTrendAdCard,
  ai_trend_video_ad: AiTrendVideoAdCard,
}
