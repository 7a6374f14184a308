/*
 * Asks for the friends' birthdays and turns the reply into card stores. `initStore` has to run
 * before the first load, because it sets the path and the fields sent along. The overrides then
 * shape the request, the items and the header.
 */
import { makeObservable, observableRef } from 'mobx'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { socialCardOf } from '@/page/content/feed/list/socialCardOf'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Options {
  ftype?: number | string
  fids?: string
  support_network_template_card?: number
  strategy?: number | string
}

/** What the server says above the birthdays. */
type Header = Record<string, unknown>

/** The friends whose birthday it is. */
export class BirthdayFeedListStore extends ApiFeedListStore {
  header?: Header = undefined

  constructor() {
    super()
    // Observed by reference: observers hear of a new header, not of a change inside one.
    makeObservable(this, { header: observableRef })
  }

  initStore({ ftype, fids, support_network_template_card, strategy }: Options) {
    this.setApi('contact/feed/v5/list_d1_birthday')
    const tab = 'birthday_card_list'
    this.setRequestExtra({ action: 'unkown', ftype, fids, tab, support_network_template_card, strategy })
  }

  /** The first page has no number. */
  override onRefreshData({ page, ...params }: FeedPageParams) {
    // A `page` of 0 or undefined is falsy and is taken out of the request, while 2 is sent.
    return this.ask(page ? { ...params, page } : params)
  }

  override js2MobxFeeds(feeds: readonly FeedItem[] = []): readonly FeedCardStore[] {
    return feeds.map(socialCardOf)
  }

  protected override onFirstPage(envelope: FeedEnvelope & { header?: Header }) {
    // A reply without a header clears the earlier one.
    this.header = envelope.header
  }
}
