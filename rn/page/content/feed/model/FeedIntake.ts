import type { FeedEnvelope } from '@/page/content/feed/model/FeedEnvelope'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

let lastKey = 0

/** Takes the pages of one list: an item that an earlier page brought is dropped, the others are stamped. */
export class FeedIntake {
  private readonly taken = new Set<string>()

  take({ feeds = [], request_id }: FeedEnvelope): FeedItem[] {
    const fresh = feeds.filter(({ id }) => id === undefined || !this.taken.has(String(id)))
    for (const item of fresh) {
      this.taken.add(String(item.id))
      lastKey += 1
      item.uuid ??= `feed-${lastKey}`
      if (request_id) item.request_id = request_id
    }
    return fresh
  }
}
