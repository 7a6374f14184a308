import { type Opener, openSchema } from '@/core/navigation/openSchema'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { toQuery } from '@/core/util/query'
import { isWebAddress } from '@/core/util/urls'

/** The link by which the host records an event. */
export const getPingSchema = (event: string, fields?: object | null) =>
  `vornkelto://pingv2?event=${event}${fields ? `&${toQuery(fields)}` : ''}`

/** One record of a page. */
export function logV2(page: Opener, event: string, params: object | null = {}) {
  if (event && typeof event === 'string') openSchema(page, getPingSchema(event, params))
}

/** What the server gives to be fired, singly or as a list. Anything else among it is left out. */
type Pings = string | readonly string[] | null

const pingsIn = (given?: Pings) => [given].flat().filter(url => typeof url === 'string' && url !== '') as string[]

/** Fires each: links to events of the host, and web addresses. */
export function logSchema(page: Opener, urls?: Pings) {
  for (const url of pingsIn(urls)) {
    if (isWebAddress(url)) trackHttpUrl(url)
    else openSchema(page, url)
  }
}

export const batchpingback = (urls: readonly string[] | null | undefined, page: Opener) => logSchema(page, urls)

export const sendUrlPing = ({ react_id, url }: { react_id?: string; url: string }) => logSchema(react_id, url)

export const trackSchemaUrl = (url: string) => logSchema('', url)

export const trackSchemaUrls = (urls?: readonly string[] | null) => logSchema('', urls)

/** Requests a web address once; nobody reads the answer. */
export function trackHttpUrl(url: string) {
  fetch(withoutCredentials(url)).catch(() => {})
}

/** The server gives its pings singly, as a list, or both ways. Each is fired once. */
export const mergePings = (single?: string | null, list?: readonly string[] | null) => [
  ...new Set([...pingsIn(single), ...pingsIn(list)]),
]
