/*
 * Holds the list of anonymous posts: it loads the first page, refreshes it, appends further pages,
 * and keeps a copy of the first page for a later start. Two ListRequests carry the traffic,
 * `opening` for the first load and `requests` for refreshes and next pages. An answer that has
 * posts goes through takePage, which stamps them, hands them to the inherited showItems and sets
 * the statuses. The first load and loadMoreData catch their own errors and turn them into a status
 * by way of fail.
 */
import { omit } from 'es-toolkit'
import { makeObservable, observable, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { err_to_msg } from '@/core/request/RequestError'
import { uniqueId } from '@/core/util/uniqueId'
import { GossipListStore, type OnPublish } from '@/page/content/anonymous/list/GossipListStore'
import { getCacheKey, type KeptList, setCacheData } from '@/page/content/anonymous/list/mainListCache'
import { KeptFeeds } from '@/page/content/feed/home/KeptFeeds'
import type { HeardEvent } from '@/page/content/feed/list/FeedListBase'
import { getGossipApi } from '@/page/content/gossip/api/getGossipApi'
import { adsParams } from '@/page/post/ad/adsParams'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { stampRequest } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { asFeedPage } from '@/page/record/gossip/GossipPage'

interface Envelope extends FeedEnvelope {
  community_identity_publish_forbidden?: boolean | number
}

class KeptGossips extends KeptFeeds {
  protected override write({ feeds: data, cache_data_time, ...rest }: FeedEnvelope, key: string) {
    // The envelope calls its posts `feeds`, the cache calls them `data`. The time is passed as an
    // argument of its own and is not part of the stored object.
    setCacheData({ ...rest, data }, key, cache_data_time)
  }
}

/** The anonymous posts of everybody. */
export class GossipMainListStore extends GossipListStore<Envelope> {
  /** The member may not publish under the nickname. */
  publishForbidden: boolean | number = false
  readonly kept = new KeptGossips(getCacheKey)
  /** Apart from the others: after a refresh that fails, the first load still answers. */
  private readonly opening = new ListRequests()
  /**
   * Shared by refreshes and next pages, so that a refresh can void a next page that is still on
   * its way.
   */
  private readonly requests = new ListRequests()

  constructor() {
    super()
    makeObservable(this, { publishForbidden: observable })
  }

  readonly initPage = async () => {
    this.set({ loaderStatus: 'loading' })
    try {
      await this.opening.first(
        () => this.askPage(0, '', adsParams),
        envelope => {
          // An answer without posts does not reach takeFirstPage, so it cannot overwrite the kept
          // copy.
          if (envelope.feeds?.length) this.takeFirstPage(envelope)
          else this.set({ loaderStatus: 'empty', loaderErrorMsg: '没有数据' })
        },
      )
    } catch (error) {
      this.fail('loaderStatus', error)
    }
  }

  /** The host shows its spinner already when it asked by itself. */
  readonly refreshData = (reason: string) => this.refresh(reason, reason !== 'by_user')

  override readonly loadMoreData = async () => {
    if (this.loadMoreStatus === 'loading' || !this.remain) return
    // Set before anything is awaited, so a second call right after this one already turns back at
    // the check above.
    this.set({ loadMoreStatus: 'loading' })
    try {
      // `page` moves on only in takeNextPage. With page 0 shown this asks for page 1, and after a
      // failure the same number is asked again.
      await this.requests.next(() => this.askPage(this.page + 1, 'load_more'), this.takeNextPage)
    } catch (error) {
      this.fail('loadMoreStatus', error)
    }
  }

  override readonly close = () => {
    this.opening.drop()
    this.requests.drop()
  }

  readonly actionToWebviewHandlerExt = (event: HeardEvent, onPublish?: OnPublish) =>
    this.actionToWebviewHandler(event, onPublish)

  /** Takes the list that was kept at an earlier start. */
  readonly initCacheData = ({ data: feeds = [], remain = 0, ...rest }: KeptList) => {
    if (feeds.length === 0) return
    this.kept.take({ ...rest, remain, feeds })
    const list = this.updateGossipCard(feeds, rest.request_id, true)
    // Page 0 makes 1 the next page to ask for. A kept `remain` of 3 gives 'success', so
    // loadMoreData can go on; 0 gives 'empty'.
    this.set({ list, page: 0, remain, loaderStatus: 'success', loadMoreStatus: remain > 0 ? 'success' : 'empty' })
  }

  /** Stamps posts as the list shows them. Pages may repeat one, whose hash would be the key of two rows. */
  readonly updateGossipCard = (list?: readonly FeedItem[] | null, request_id?: string, is_cache?: boolean) => {
    // Only the array is copied. The stamp, the uuid and the cache mark are written into the very
    // post objects that were passed in.
    const feeds = [...(list ?? [])]
    stampRequest(feeds, request_id)
    for (const item of feeds) {
      // A post that already has a uuid keeps it, so stamping it again does not change it.
      item.uuid ||= uniqueId()
      if (is_cache) item.is_cache = true
    }
    return feeds
  }

  /** The member's own post, which has just gone online, is there at the next start too. */
  readonly keepOwnPost = () => {
    // Takes whatever stands first for the member's post, so call this while that post is still at
    // the top.
    const [post] = this.list
    // omit returns a copy: the post on screen keeps these four fields, the kept one goes without
    // them.
    if (post) this.kept.add(omit(post, ['local_task_status', 'local_task_target', 'publish_progress', 'exposed']))
  }

  protected override async askPage(page: number, action: string, context: object = {}) {
    // `context` is spread first, so it cannot override `page` or `action`.
    return asFeedPage(await getGossipApi({ ...context, page, action }))
  }

  /**
   * A refresh that brings no posts leaves the list, `page` and `remain` as they were. A rejection
   * is not caught here but goes to the caller.
   */
  protected override askFirst(reason: string) {
    return this.requests.first(
      () => this.askPage(0, reason),
      envelope => {
        if (envelope.feeds?.length) {
          // An older first page must not replace it.
          this.opening.drop()
          this.takeFirstPage(envelope, { page: 0, refreshing: false })
        } else {
          // A next page that was on its way is void all the same.
          this.set({
            ...{ refreshing: false, loaderStatus: 'success' },
            ...(this.loadMoreStatus === 'loading' && { loadMoreStatus: 'success' }),
          })
        }
      },
    )
  }

  private takeFirstPage(envelope: Envelope, fields: Partial<GossipMainListStore> = {}) {
    this.kept.keep(envelope)
    this.takePage(envelope, true, { ...fields, loaderStatus: 'success' })
  }

  private readonly takeNextPage = (envelope: Envelope) => {
    // An answer without posts does not advance `page`.
    if (envelope.feeds?.length) this.takePage(envelope, false, { page: this.page + 1 })
    else this.set({ loadMoreStatus: 'empty' })
  }

  private takePage(envelope: Envelope, isFirst: boolean, fields: Partial<GossipMainListStore>) {
    // What the answer leaves out counts as 0 and false: without `remain` nothing more is loaded,
    // and an earlier ban on publishing is lifted.
    const { feeds, request_id, remain = 0, community_identity_publish_forbidden: publishForbidden = false } = envelope
    // One action around both steps, so observers see the new rows together with their statuses and
    // never one without the other.
    runInAction(() => {
      this.showItems(this.updateGossipCard(feeds, request_id), isFirst)
      this.set({ ...fields, remain, publishForbidden, loadMoreStatus: remain > 0 ? 'success' : 'empty' })
    })
  }

  private fail(status: 'loaderStatus' | 'loadMoreStatus', error: unknown) {
    this.set({ [status]: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
  }

  private set(fields: Partial<GossipMainListStore>) {
    runInAction(() => Object.assign(this, fields))
  }
}
