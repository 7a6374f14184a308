import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import { handsItemOver } from '@/page/post/actions/openFeed'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Opening {
  context: PageContextValue
  feedData: FeedItem
  queryParams?: object
}

/** The route of the item's detail page; an empty text when it has none. */
export function getDetailSchema({ context, feedData: { config }, queryParams }: Opening) {
  const { component } = context.req
  return config?.target
    ? appendParams(config.target, { ...queryParams, ...(component && { rn_src_page: component }) })
    : ''
}

/** Opens the item's own route. Where the route says so, the page shows the item at once, before its own reply. */
export function openFeedDetail(opening: Opening) {
  const { context, feedData } = opening
  if (feedData.id && feedData.config?.target)
    openSchemaThrottle(context, getDetailSchema(opening), dataFor(feedData, feedData.config.target))
}

function dataFor(feed: FeedItem, target: string) {
  const { style1, style35, style44 } = feed
  if (handsItemOver(target) && style1) return { feed }
  const gossip = style35 ?? style44
  return gossip ? { gossip } : {}
}
