import { computed, makeObservable, observable, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { getCollectionListApi } from '@/page/content/gossip/api/getCollectionListApi'
import { askWithFeedNews } from '@/page/content/post/actions/askWithFeedNews'
import { updateFeedEnvelopHash } from '@/page/content/record/feed/FeedIntake'

/** A collection of posts, which comes whole. */
export class CollectionListStore {
  loaderStatus: LoadStatus = 'loading'
  /** Holds them, and follows what members do to them. */
  readonly posts = new FeedListBase()
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, { loaderStatus: observable, list: computed })
  }

  get list() {
    return this.posts.list.length > 0 ? this.posts.list : null
  }

  /** What it already shows stays when it loads anew, until other posts are here. */
  readonly getCollectionList = async (params: object) => {
    try {
      const reply = await this.requests.first(() => askWithFeedNews(() => askForPosts(params)))
      if (!reply) return
      runInAction(() => {
        this.loaderStatus = reply.feeds.length > 0 ? 'success' : 'empty'
        if (reply.feeds.length > 0) this.posts.list = reply.feeds
      })
    } catch {
      runInAction(() => (this.loaderStatus = 'error'))
    }
  }
}

async function askForPosts(params: object) {
  const { contents, request_id } = await getCollectionListApi(params)
  if (!contents) throw new TypeError('The reply has no contents')
  return updateFeedEnvelopHash({ feeds: contents, request_id })
}
