import type { ComponentType } from 'react'
import { type ColumnCardProps, GossipWaterfallCard } from '@/page/content/feed/pages/waterfall/GossipWaterfallCard'

type Kind = 'gossip' | 'ai_trend_ad' | 'ai_trend_video_ad'

/** What draws a card in two columns. One without an entry draws nothing. */
export const WaterfallCardMap: Partial<Record<Kind, ComponentType<ColumnCardProps>>> = {
  gossip: GossipWaterfallCard,
}
