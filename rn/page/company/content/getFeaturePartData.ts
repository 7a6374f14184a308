/*
 * Collects the entries for a company's featured row from two requests made at once. Each reply is
 * checked by its own result and cut down to what a card needs; the type added here lets the cards
 * tell an activity from a post or an anonymous rating.
 */
import { record } from '@/core/record/record'
import { filledText, text } from '@/core/record/values'
import { getMarkedReview, getSelectActivity } from '@/page/company/data/companyRequests'
import type { FeedItem } from '@/page/record/feed/FeedItem'

export interface FeaturePart {
  webcid?: string
  /** Of the company as an account. */
  cid?: number | string
  content_type: string
  /** The marked rating is shown too. */
  isShowRatingTab: boolean
}

interface Activity {
  type: 'activity'
  img_url: string
  title?: string
  link?: string
}

interface Author {
  name?: string
  avatar?: string
}

/** The rating that the company has marked: a post, or an anonymous one. */
type MarkedPost = FeedItem & { type: 'feed'; author_info: Author; text: string }
type MarkedGossip = FeedItem & { type: 'gossip'; author_info?: Author; text: string }

export type FeatureEntry = Activity | MarkedPost | MarkedGossip

/**
 * The last argument names the field a record cannot do without: with no filled img_url there is no
 * style79, and without that no activity.
 */
const activity = record({ link: text, style79: record({ img_url: filledText, title: text }, 'img_url') }, 'style79')
const author = record({ title_text: filledText, title: text, icon: text })
const post = record({ style1: record({ text: filledText, header: author }) })
const gossip = record({ text: filledText, author_info: record({ name: text, avatar: text }) }, 'text')

/** What a company puts forward: the marked rating first, then its activities. Either may fail alone. */
export async function getFeaturePartData({ webcid, cid, content_type, isShowRatingTab }: FeaturePart) {
  // The marked rating is requested even if it will not be shown; isShowRatingTab is applied to its
  // answer below.
  const [picked, marked] = await Promise.all([getSelectActivity({ cid, content_type }), getMarkedReview({ webcid })])
  // Only the first group of the data counts. A reply that is not ok, or has no group, gives an
  // empty list.
  const items = (picked.result === 'ok' && picked.data?.[0]?.items) || []
  // flatMap drops and converts in one pass: an item without a picture returns an empty list and
  // vanishes.
  const activities = items.flatMap((item): Activity[] => {
    const { style79, link } = activity(item) ?? {}
    return style79 ? [{ ...style79, link, type: 'activity' }] : []
  })
  const review = isShowRatingTab && marked.result === 'ok' && marked.data ? markedEntry(marked.data) : undefined
  return review ? [review, ...activities] : activities
}

function markedEntry(data: FeedItem): FeatureEntry | undefined {
  const { style1 } = post(data) ?? {}
  // A missing style1 marks the anonymous kind, which must then have a text of its own to become an
  // entry.
  if (!style1) {
    const written = gossip(data)
    return written && { ...data, ...written, type: 'gossip' }
  }
  // Defaults are filled from left to right, so title has to stand before title_text, which falls
  // back on it. A header with only the title 林晚 gives that name; no header at all gives an empty
  // name and avatar.
  const { text, header: { title = '', title_text = title, icon = '' } = {} } = style1
  return text ? { ...data, type: 'feed', author_info: { name: title_text, avatar: icon }, text } : undefined
}
