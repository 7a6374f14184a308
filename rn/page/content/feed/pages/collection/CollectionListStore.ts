import { computed, makeObservable } from 'mobx'
import { StorePages } from '@/core/list/StorePages'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { getCollectionListApi } from '@/page/content/gossip/api/getCollectionListApi'
import { askWithFeedNews } from '@/page/post/actions/askWithFeedNews'
import { updateFeedEnvelopHash } from '@/page/record/feed/FeedIntake'

/** A collection of posts, which comes whole. */
export class CollectionListStore {
  /** Holds them, and follows what members do to them. */
  readonly posts = new FeedListBase()
  private params: object = {}
  private readonly pages = new StorePages(this.posts, {
    ask: () => askForPosts(this.params),
    take: ({ list }) => {
      if (list.length > 0) this.posts.list = list
    },
  })

  constructor() {
    makeObservable(this, { list: computed })
  }

  get list() {
    return this.posts.list.length > 0 ? this.posts.list : null
  }

  get loaderStatus() {
    return this.posts.loaderStatus
  }

  /** What it already shows stays when it loads anew, until other posts are here. */
  readonly getCollectionList = (params: object) => {
    this.params = params
    return this.pages.load()
  }
}

async function askForPosts(params: object) {
  const { feeds } = await askWithFeedNews(async () => {
    const { contents, request_id } = await getCollectionListApi(params)
    if (!contents) throw new TypeError('The reply has no contents')
    return updateFeedEnvelopHash({ feeds: contents, request_id })
  })
  return [{ list: feeds }, 1] as const
}
