export type { ExtraFeedInfo, FeedCard, FeedCardProps } from '@/page/content/feed/cards/frame/FeedCard'
