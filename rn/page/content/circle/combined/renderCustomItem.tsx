import type { ComponentType } from 'react'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import { TopBannerCarousel } from '@/page/content/circle/item/CircleBanner'
import type { RenderCustomItem } from '@/page/content/circle/item/CircleListItem'
import { AIPublishCard } from '@/page/content/circle/publish/AIPublishCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface CardProps {
  feedData: FeedItem
}

function AICard({ feedData }: CardProps) {
  const circle = useCircle()
  const { selectedWebcid, pageConfig } = circle
  // Whoever liked it finds the way on beside the list, unless they have gone to another circle.
  const onClose = () => setTimeout(() => circle.selectedWebcid === selectedWebcid && circle.showGuidePublishIcon(), 800)
  return (
    <AIPublishCard
      feedData={feedData}
      webcid={selectedWebcid}
      publishTips={'发布成功!\n点击右下 + 可继续发帖'}
      onClose={pageConfig === 'tab_page' ? onClose : undefined}
    />
  )
}

/** On a page of its own the circle has none. */
const CombinationBanner = (props: CardProps) =>
  useCircle().pageConfig === 'tab_page' ? <TopBannerCarousel {...props} /> : null

/** The cards between the posts of a circle that joins several companies, by `card_type`. The store knows which of them it shows. */
const cards: Record<string, ComponentType<CardProps>> = {
  ai_publish_card: AICard,
  combination_banner: CombinationBanner,
  top_banner_carousel: TopBannerCarousel,
}

export const renderCustomItem: RenderCustomItem = feedData => {
  const Card = cards[(feedData as { card_type?: string }).card_type ?? '']
  return Card && <Card feedData={feedData} />
}
