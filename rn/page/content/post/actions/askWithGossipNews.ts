import { askWithFeedNews } from '@/page/content/post/actions/askWithFeedNews'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'

/** The same for lists of anonymous posts, whose pages bring them as `data`. */
export async function askWithGossipNews<Page extends { data?: FeedItem[] }>(ask: () => Promise<Page>): Promise<Page> {
  const { page, feeds } = await askWithFeedNews(async () => {
    const page = await ask()
    return { page, feeds: page.data as readonly FeedItem[] | undefined }
  })
  return { ...page, data: feeds }
}
