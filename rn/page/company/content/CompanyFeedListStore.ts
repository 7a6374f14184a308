import { makeObservable, observable, observableRef } from 'mobx'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { text } from '@/core/record/values'
import { type ContentSubTab, subTabs } from '@/page/company/content/contentRequests'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

const rank = record({ icon: text, title: text, desc: text, target: text }, 'title')
const head = record({ rank, ...subTabs })

/** Where those who work at a company stand. */
export interface FeedRank extends Shaped<typeof rank> {}

/** What those who work at a company post: one part of it, and what stands above all parts. */
export class CompanyFeedListStore extends ApiFeedListStore {
  rank?: FeedRank = undefined
  tabs: readonly ContentSubTab[] = []
  current_tab: ContentSubTab['tab_id'] = undefined

  constructor(webcid?: string, tab_id?: string) {
    super()
    makeObservable(this, { rank: observableRef, tabs: observableRef, current_tab: observable })
    // Ours until the server's own is known.
    this.setApi('cooperation/front-stage/get-company-feed-list')
    this.setRequestExtra({ webcid, tab_id })
  }

  protected override onFirstPage(envelope: FeedEnvelope) {
    const { rank, tabs = [], current_tab } = readAs(head)(envelope)
    Object.assign(this, { rank, tabs, current_tab })
  }
}
