import type { PageContextValue } from '@/core/page/PageContext'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { logSchema } from '@/core/tracking/pingUrls'
import { isWebAddress } from '@/core/util/urls'
import { isAdExpired } from '@/page/post/ad/isAdExpired'
import { userAgentHeader } from '@/page/post/ad/userAgentHeader'

type Page = Partial<Pick<PageContextValue, 'react_id' | 'webviewUserAgent'>>

interface Ping {
  url?: string
  context?: Page
  expire_time?: number
}

/** Tells an ad server or whoever measures for it. The reply belongs to strangers: nobody reads it. */
export function adPing({ url, context, expire_time }: Ping) {
  if (!url || !isWebAddress(url) || isAdExpired(expire_time)) return
  fetch(withoutCredentials(url), { method: 'GET', headers: userAgentHeader(context?.webviewUserAgent) }).catch(() => {})
}

interface Pings extends Omit<Ping, 'url'> {
  urlArray?: readonly string[] | null
}

/** The same for a list, in which links to events of the host may stand. It may open no other route. */
export function adBatchPing({ urlArray, context = {}, expire_time }: Pings) {
  if (isAdExpired(expire_time)) return
  for (const url of urlArray ?? []) {
    if (/^vornkelto:\/\/pingv2\b/.test(url)) logSchema(context.react_id, url)
    else adPing({ url, context })
  }
}
