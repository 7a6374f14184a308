import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isBy } from '@/page/record/feed/removedPosts'

/** Posts on their way are records, all others card stores. */
export type FeedRow = FeedCardStore | FeedItem

export const itemOf = (row: FeedRow) => (row instanceof FeedCardStore ? row.data : row)

export const js2MobxFeeds = (feeds: readonly FeedItem[] = []): readonly FeedRow[] => feeds.map(createStyleStore)

/** Among friends a post has the social design. */
export function asSocialPost({ style1, ...post }: FeedItem): FeedItem {
  return style1 ? { ...post, style46: { ...style1, isSocial: true }, isSocial: true } : { ...post }
}

export const js2MoodFeeds = (feeds: readonly FeedItem[] = []) => js2MobxFeeds(feeds.map(asSocialPost))

/** Whether a row stays when the posts of a member go. */
export const onTaskFeedFilterFunction = (row: FeedRow, uid: string) => !isBy(itemOf(row), uid)
