import type { ComponentProps } from 'react'
import { CooperationPostCard } from '@/page/post/blocks/media/CooperationPostCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props extends Omit<ComponentProps<typeof CooperationPostCard>, 'feed'> {
  feed?: FeedItem
}

/** For callers who name it: what a post offers to work on together, if it does. */
export const CooperationCardSlot = ({ feed = {}, ...card }: Props) => <CooperationPostCard feed={feed} {...card} />
