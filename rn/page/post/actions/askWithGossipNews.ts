import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The same for lists of anonymous posts. Most pages bring them as `data`. */
export async function askWithGossipNews<Page extends object>(ask: () => Promise<Page>, field = 'data'): Promise<Page> {
  const { page, feeds } = await askWithFeedNews(async () => {
    const page = await ask()
    return { page, feeds: (page as Record<string, readonly FeedItem[] | undefined>)[field] }
  })
  return { ...page, [field]: feeds }
}
