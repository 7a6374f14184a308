import { omit } from 'es-toolkit'
import { makeObservable, observable, runInAction } from 'mobx'
import { adsParams } from '@/page/ad/adsParams'
import { GossipListStore, type OnPublish } from '@/page/content/anonymous/list/GossipListStore'
import { getCacheKey, type KeptList, setCacheData } from '@/page/content/anonymous/list/mainListCache'
import { KeptFeeds } from '@/page/content/feed/home/KeptFeeds'
import type { HeardEvent } from '@/page/content/feed/list/FeedListBase'
import { getGossipApi } from '@/page/content/gossip/api/getGossipApi'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import { type FeedIntake, updateFeedEnvelopHash } from '@/page/content/record/feed/FeedIntake'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import { asFeedPage } from '@/page/content/record/gossip/GossipPage'

interface Envelope extends FeedEnvelope {
  community_identity_publish_forbidden?: boolean | number
}

class KeptGossips extends KeptFeeds {
  protected override write({ feeds: data, cache_data_time, ...rest }: FeedEnvelope, key: string) {
    setCacheData({ ...rest, data }, key, cache_data_time)
  }
}

/** The anonymous posts of everybody. */
export class GossipMainListStore extends GossipListStore<Envelope> {
  /** The member may not publish under the nickname. */
  publishForbidden = false
  readonly kept = new KeptGossips(getCacheKey)
  protected override readonly keepsRepeats = true

  constructor() {
    super()
    makeObservable(this, { publishForbidden: observable })
  }

  readonly initPage = () => this.loadFirst('')

  /** The host shows its spinner already when it asked by itself. */
  readonly refreshData = (reason: string) => this.refresh(reason, reason !== 'by_user')

  readonly actionToWebviewHandlerExt = (event: HeardEvent, onPublish?: OnPublish) =>
    this.actionToWebviewHandler(event, onPublish)

  /** Takes the list that was kept at an earlier start. */
  readonly initCacheData = ({ data: feeds = [], ...rest }: KeptList) => {
    if (feeds.length === 0) return
    const { remain = 0 } = rest
    runInAction(() => {
      this.kept.take({ ...rest, feeds })
      this.list = this.updateGossipCard(
        feeds.filter(item => this.draws(item)),
        undefined,
        true,
      )
      Object.assign(this, { remain, loaderStatus: 'success' })
      this.pages.next = remain > 0 ? 1 : undefined
    })
  }

  /** Stamps posts as the list shows them. */
  readonly updateGossipCard = (list: readonly FeedItem[] = [], request_id?: string, is_cache?: boolean) => {
    const { feeds } = updateFeedEnvelopHash({ feeds: [...list], request_id })
    if (is_cache) for (const item of feeds) item.is_cache = true
    return feeds
  }

  /** The member's own post, which has just gone online, is there at the next start too. */
  readonly keepOwnPost = () => {
    const [post] = this.list
    if (post) this.kept.add(omit(post, ['local_task_status', 'local_task_target', 'publish_progress', 'exposed']))
  }

  protected override async askPage(page: number, action: string) {
    return asFeedPage(await getGossipApi({ ...(page === 0 && !this.pages.isShown && adsParams), page, action }))
  }

  protected override prepareItems(envelope: Envelope, intake: FeedIntake) {
    if (envelope.feeds?.length) this.publishForbidden = Boolean(envelope.community_identity_publish_forbidden)
    return super.prepareItems(envelope, intake)
  }

  protected override onFirstPage(envelope: Envelope) {
    this.kept.keep(envelope)
  }
}
