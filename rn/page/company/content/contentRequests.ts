/*
 * Holds the two requests for posts about a company and the shapes their replies are read with.
 * Both come from one builder and differ only in their path; their items are feed posts that also
 * know whether they are pinned.
 */
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, listOf, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet } from '@/core/request/ktRequest'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

const subTab = record({ tab_id: text, name: text, tab_text: text })
export const subTabs = { tabs: listOf(subTab), current_tab: text }

/** A part of a list, as the server names it. */
export interface ContentSubTab extends Shaped<typeof subTab> {}

/**
 * An empty name also gives way to tab_text, and with neither the title is empty.
 */
export const titleOf = ({ name, tab_text }: ContentSubTab) => name || tab_text || ''

const pin = record({ is_on_top: flag })

export interface ContentItem extends FeedItem, Shaped<typeof pin> {}

/**
 * Two readers in a row: feedItem receives what pin made of the value, so an item has passed
 * through both.
 */
const contentItem: Shape<ContentItem> = value => feedItem(pin(value))

const contentPage = record({
  feeds: listOf(contentItem),
  remain: flag,
  request_id: text,
  ...subTabs,
})

/**
 * Nothing is sent until the inner function gets its params. A reply that the shape cannot read
 * becomes an empty record, so callers can take fields from it directly.
 */
const ask = (path: string) => (params: object) =>
  askWithFeedNews(async () => contentPage(answered(await ktGet(path, params))) ?? {})

/** What the community says of a company. */
export const getFeedListApi = ask('cooperation/front-stage/get-feed-content-list')

/** What a company says itself. */
export const getEnterpriseListApi = ask('cooperation/front-stage/get-enterprise-content-list')
