import type { ComponentType } from 'react'
import { TrendAvatarsCard } from '@/page/network/trend/TrendAvatarsCard'
import { TrendAvatarsCornerCard } from '@/page/network/trend/TrendAvatarsCornerCard'
import { TrendBannerCard } from '@/page/network/trend/TrendBannerCard'
import { TrendLogoCornerCard } from '@/page/network/trend/TrendLogoCornerCard'
import { TrendNumberCard } from '@/page/network/trend/TrendNumberCard'
import type { TrendCardProps } from '@/page/network/trend/TrendTracker'

/** The layout of each kind, by the words of the server. */
const layouts: Partial<Record<string, ComponentType<TrendCardProps>>> = {
  number: TrendNumberCard,
  logo_corner: TrendLogoCornerCard,
  avatars_corner: TrendAvatarsCornerCard,
  avatars: TrendAvatarsCard,
  banner: TrendBannerCard,
}

/** A trend in the layout of its kind. Of a kind that this app does not know it draws nothing. */
export function TrendCard(card: TrendCardProps) {
  const Layout = layouts[card.item.type ?? '']
  return Layout ? <Layout {...card} /> : null
}
