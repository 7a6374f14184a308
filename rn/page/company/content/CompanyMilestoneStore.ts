/*
 * Requests a company's milestones and keeps the heading that arrives with them. initStore must
 * come before the first load, as it sets the path and the fields of the request. The overridden
 * methods then end the list after one reply, turn its posts into social cards and take the header
 * out of its envelope.
 */
import { makeObservable, observableRef } from 'mobx'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedPageParams } from '@/page/content/feed/list/FeedListStore'
import { socialCardOf } from '@/page/content/feed/list/socialCardOf'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const header = record({ title: text, desc: text })
const headed = record({ header })

interface MilestoneOptions {
  ftype?: number | string
  fids?: string
  support_network_template_card?: number | string
  strategy?: number | string
}

/** What those who work at a company have come to: all at once, without further pages. */
export class CompanyMilestoneStore extends ApiFeedListStore {
  header?: Shaped<typeof header> = undefined

  constructor() {
    super()
    // A reference is enough, since onFirstPage replaces the header as a whole.
    makeObservable(this, { header: observableRef })
  }

  initStore({ ftype, fids, support_network_template_card, strategy }: MilestoneOptions) {
    this.setApi('contact/feed/v5/list_company_milestone')
    const tab = 'company_milestone_list'
    // These fields win over those of a single load: the test finds this very action in the
    // request, spelled like this, although onRefreshData passes its own.
    this.setRequestExtra({ action: 'unkown', ftype, fids, tab, support_network_template_card, strategy })
  }

  override async onRefreshData({ action }: FeedPageParams) {
    // Spread first, so the 0 replaces whatever remain the reply had, and the list does not ask for
    // more.
    return { ...(await this.ask({ action })), remain: 0 }
  }

  override js2MobxFeeds(feeds: readonly FeedItem[] = []) {
    return feeds.map(socialCardOf)
  }

  protected override onFirstPage(envelope: FeedEnvelope) {
    this.header = readAs(headed)(envelope).header
  }
}
