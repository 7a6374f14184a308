import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { openSharePage } from '@/page/post/actions/cardActions'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The share panel over the list. Its page answers what was chosen. */
export function openItemShare({ react_id: reactId }: PageContextValue, feed: FeedItem) {
  const { request_id, config } = feed
  if (config?.shareable === 0) toast('该内容不支持分享')
  else openSharePage({ reactId, cardData: feed, type: 'feed', from: 'list', trackParams: toJson({ request_id }) })
}
