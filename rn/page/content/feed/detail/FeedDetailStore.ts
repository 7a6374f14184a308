import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { formatData } from '@/core/events/formatData'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { getDetailHeaderApi } from '@/page/content/feed/actions/feedRequests'
import { countsOf, type FeedChange } from '@/page/content/feed/model/FeedChange'
import type { FeedItem, Liker } from '@/page/content/feed/model/FeedItem'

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
      updateHeaderFeedAction: action,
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
        this.headerLoaderStatus = (error as RequestError).err_code === deletedCode ? 'deleted' : 'error'
        this.errorMsg = err_to_msg(error)
      })
    }
  }

  actionToWebviewHandler = (event: { data?: unknown }) => {
    const { data } = formatData(event.data) as { data?: FeedChange & { tag?: string } }
    if (data?.tag === 'feed_action_changed') this.updateHeaderFeedAction(data)
  }

  /** Unlike the lists, the page keeps the like kinds that a change does not name. */
  updateHeaderFeedAction(change: FeedChange) {
    const { feed } = this.headerData
    if (!feed?.common || !isSameId(feed.id, change.fid)) return

    const { action_bar, attitude } = feed.common
    const { selected_like_type, like_results } = change
    const kinds = {
      ...(selected_like_type !== undefined && { selected_like_type }),
      ...(like_results && { like_results }),
    }
    changeRecord(feed, () => {
      feed.common = {
        ...feed.common,
        action_bar: action_bar && { ...action_bar, ...countsOf(change), ...kinds },
        attitude: attitude && { ...attitude, ...kinds, selected_like_type },
      }
    })
  }

  /** Puts the member first, or takes the member out. */
  changeLikeList(kind: 'add' | 'delete', user: Liker) {
    const others = this.likeList.filter(({ id }) => !isSameId(id, user.id))
    this.likeList = kind === 'add' ? [user, ...others] : others
  }
}
