import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { codeOf } from '@/core/request/Reply'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { feedActionChanged } from '@/page/content/feed/actions/feedBroadcasts'
import { getDetailHeaderApi } from '@/page/content/feed/actions/feedRequests'
import { applyFeedChange, type FeedChange } from '@/page/content/feed/model/FeedChange'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import type { Liker } from '@/page/content/feed/model/PostBlock'

const deletedCode = 30023

/** The state of one open detail page. */
export class FeedDetailStore {
  headerData: { feed?: FeedItem; feed_type?: string }
  headerLoaderStatus: 'fetching' | 'success' | 'error' | 'deleted' = 'fetching'
  errorMsg = ''
  /** Who likes the post, the last first. */
  likeList: readonly Liker[] = []

  /** The opening page may hand its copy over, to be shown until the reply is here. */
  constructor(opened?: FeedItem) {
    this.headerData = { feed: opened }
    makeObservable(this, {
      headerData: observableRef,
      headerLoaderStatus: observable,
      errorMsg: observable,
      likeList: observableRef,
      getDetailHeader: action,
      changeLikeList: action,
    })
  }

  /** Answers the post as the server has it now, or nothing when that failed. */
  async getDetailHeader(params: Parameters<typeof getDetailHeaderApi>[0]) {
    this.headerLoaderStatus = 'fetching'
    try {
      const reply = await getDetailHeaderApi(params)
      runInAction(() => {
        this.headerLoaderStatus = 'success'
        if (!reply.feed) return
        this.headerData = reply
        this.likeList = reply.feed.style1?.like_list ?? []
      })
      return reply.feed
    } catch (error) {
      runInAction(() => {
        this.headerLoaderStatus = codeOf((error as RequestError).err_code) === deletedCode ? 'deleted' : 'error'
        this.errorMsg = err_to_msg(error)
      })
    }
  }

  /** Follows what other pages do to the post. Answers how to stop. */
  readonly listen = () => feedActionChanged.hear(change => this.updateHeaderFeedAction(change))

  updateHeaderFeedAction(change: FeedChange) {
    const { feed } = this.headerData
    if (feed && isSameId(feed.id, change.fid)) applyFeedChange(feed, change)
  }

  /** Puts the member first, or takes the member out. */
  changeLikeList(kind: 'add' | 'delete', user: Liker) {
    const others = this.likeList.filter(({ id }) => !isSameId(id, user.id))
    this.likeList = kind === 'add' ? [user, ...others] : others
  }
}
