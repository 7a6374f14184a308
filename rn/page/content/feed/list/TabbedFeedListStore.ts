import { makeObservable, observable, observableRef } from 'mobx'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

export interface TabbedEnvelope extends FeedEnvelope {
  tabs?: readonly unknown[]
  current_tab?: number | string
}

/** A list whose first page also says which tabs there are, and which of them it belongs to. An heir gives the request. */
export class TabbedFeedListStore extends FeedListStore<FeedCardStore, TabbedEnvelope> {
  tabs: TabbedEnvelope['tabs'] = undefined
  current_tab: TabbedEnvelope['current_tab'] = undefined
  protected override readonly emptyText = '内容为空'

  constructor() {
    super()
    makeObservable(this, { tabs: observableRef, current_tab: observable })
  }

  override setFeedEnvelop(envelope: TabbedEnvelope) {
    super.setFeedEnvelop(envelope)
    this.tabs = envelope.tabs
    this.current_tab = envelope.current_tab
  }
}
