import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { formatData } from '@/core/events/formatData'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { getDetailHeaderApi } from '@/page/content/feed/actions/feedRequests'
import { applyFeedChange, type FeedChange } from '@/page/content/feed/model/FeedChange'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const deletedCode = 30023

/** The state of one open detail page. */
export class FeedDetailStore {
  feed?: FeedItem
  headerLoaderStatus: 'fetching' | 'success' | 'error' | 'deleted' = 'fetching'
  errorMsg = ''

  /** The opening page may hand its copy over, to be shown until the reply is here. */
  constructor(opened?: FeedItem) {
    this.feed = opened && structuredCopy(opened)
    makeObservable(this, {
      feed: observableRef,
      headerLoaderStatus: observable,
      errorMsg: observable,
      getDetailHeader: action,
      updateHeaderFeedAction: action,
    })
  }

  /** Answers the post as the server has it now, or nothing when that failed. */
  async getDetailHeader(params: Parameters<typeof getDetailHeaderApi>[0]) {
    this.headerLoaderStatus = 'fetching'
    try {
      const { feed } = await getDetailHeaderApi(params)
      runInAction(() => {
        this.headerLoaderStatus = 'success'
        if (feed) this.feed = feed
      })
      return feed
    } catch (error) {
      runInAction(() => {
        this.headerLoaderStatus = (error as RequestError).err_code === deletedCode ? 'deleted' : 'error'
        this.errorMsg = err_to_msg(error)
      })
    }
  }

  actionToWebviewHandler = (event: { data?: unknown }) => {
    const { data } = formatData(event.data) as { data?: FeedChange & { tag?: string } }
    if (data?.tag === 'feed_action_changed') this.updateHeaderFeedAction(data)
  }

  updateHeaderFeedAction(change: FeedChange) {
    const { feed } = this
    if (feed && isSameId(feed.id, change.fid)) changeRecord(feed, () => applyFeedChange(feed, change))
  }
}

const structuredCopy = <T>(record: T): T => JSON.parse(JSON.stringify(record))
