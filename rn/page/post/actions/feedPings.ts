import type { PageContextValue } from '@/core/page/PageContext'
import { recordExposeInfo } from '@/core/tracking/exposeRecorder'
import { logSchema, logV2, mergePings } from '@/core/tracking/pingUrls'
import { toQuery } from '@/core/util/query'
import { addQueryStr } from '@/core/util/urls'
import type { FeedItem } from '@/page/record/feed/FeedItem'

// The server gives a post's pings ready-made. Here they learn what only the app knows.

/** Marks, in the records of the network tab, what its feed led to. */
export const FRM_FRIEND_FEED = 'friend_feed'

interface Shown {
  context: PageContextValue
  feed: FeedItem
  /** In the list, from 0. */
  position?: number
}

interface Pings {
  context?: PageContextValue
  pingUrls?: readonly string[]
  position?: number
  extra?: object
}

/** How the server calls the lists of two pages when one of them is a tab. */
const tabWords: Record<string, string> = { GeneralCircle: 'general_circle', CompanyCircle: 'gossip_circle' }

function withTabWord(url: string, { req }: PageContextValue) {
  const word = tabWords[req.component]
  return word ? url.replace(`tab=${word}`, `tab=${word}_tab`) : url
}

/** Without a position, -1, they are sent as they came. */
export function pingAtPosition({ context, pingUrls, position = -1, extra = {} }: Pings) {
  if (!context || !pingUrls?.length) return
  if (position === -1) {
    logSchema(context, pingUrls)
    return
  }
  const query = [toQuery({ position }), toQuery(extra)].filter(Boolean).join('&')
  for (const url of pingUrls) if (url) logSchema(context, withTabWord(addQueryStr(url, query), context))
}

export function showPing({ context, feed, scene, position, extra }: Shown & { scene?: string; extra?: object }) {
  if (!feed.config) return
  const { show_ping, show_pings } = feed.config
  pingAtPosition({ context, pingUrls: mergePings(show_ping, show_pings), position, extra })
  recordExposeInfo({ feed, scene })
}

/** For a card that has no show record of its own. */
export const firstShowCard = ({ context, feed, scene, position }: Shown & { scene?: string }) =>
  showPing({ context, feed, scene, position })

export function clickPing({ context, feed, position }: Shown) {
  if (!feed.config) return
  const { click_ping, click_pings } = feed.config
  pingAtPosition({ context, pingUrls: mergePings(click_ping, click_pings), position })
}

export const beginShowCard = ({ context, feed, position }: Omit<Shown, 'feed'> & { feed?: FeedItem }) =>
  pingAtPosition({ context, pingUrls: feed?.config?.show_begin_pings, position })

type OnBar = Pick<Shown, 'context' | 'feed'>

const likeWords = ['unlike', 'like']

/** `liked` is the new state. */
export function pingLike({ feed, context, liked = -1 }: OnBar & { liked?: number }) {
  const { like_ping, like_pings } = feed.common?.action_bar ?? {}
  const action = toQuery({ action: likeWords[liked] ?? '' })
  const urls = mergePings(like_ping, like_pings).map(url => withTabWord(addQueryStr(url, action), context))
  logSchema(context, urls)
}

export function pingShare({ feed, context }: OnBar) {
  const { share_ping, share_pings } = feed.common?.action_bar ?? {}
  const urls = mergePings(share_ping, share_pings).map(url => withTabWord(url, context))
  logSchema(context, urls)
}

export function pingComment({ feed, context }: OnBar) {
  const { comment_ping, comment_pings } = feed.common?.action_bar ?? {}
  const urls = mergePings(comment_ping, comment_pings).map(url => withTabWord(url, context))
  logSchema(context, urls)
}

export function pingQuickComment({ feed, context, text = '' }: OnBar & { text?: string }) {
  const { ping } = feed.common?.quick_comment ?? {}
  if (ping) logSchema(context, addQueryStr(ping, toQuery({ quick_text: text })))
}

interface SentQuickComment {
  context: PageContextValue
  fid?: number | string
  /** Where the card stands. */
  fr?: string
}

export const pingQuickCommentSuccess = ({ context, fid, fr }: SentQuickComment) =>
  logV2(context, 'feed_quick_comment_success', { fid, fr })
