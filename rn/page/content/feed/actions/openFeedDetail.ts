import { openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** Opens the item's own route. Where the route says so, the page shows the item at once, before its own reply. */
export function openFeedDetail(context: PageContextValue, feed: FeedItem, query: object = {}) {
  const { id, config, style1 } = feed
  if (!id || !config?.target) return

  const route = appendParams(config.target, { ...query, rn_src_page: context.req.component })
  openSchemaThrottle(context, route, route.includes('use_cache=1') && style1 ? { feed } : {})
}
