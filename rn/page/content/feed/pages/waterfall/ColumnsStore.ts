import { makeObservable, observableRef, runInAction } from 'mobx'
import { PagedFeedStore } from '@/page/content/feed/list/PagedFeedStore'
import type { ColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'
import {
  type Column,
  type ColumnEntry,
  type Columns,
  emptyColumns,
  getCardTotalHeight,
  getTextHeight,
  placeInColumns,
} from '@/page/content/feed/pages/waterfall/placeInColumns'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { gossipFeedId } from '@/page/record/feed/feedIds'
import { countsOfGossip, type GossipChange } from '@/page/record/gossip/GossipChange'

interface Size {
  x?: number
  y?: number
}

/** Some name the post with the word that feeds put before its number. An ad may have the same number. */
const isPost = (id: FeedItem['id']) => (entry: ColumnEntry) =>
  id !== undefined && !entry.is_ai_ad && gossipFeedId(entry.id) === gossipFeedId(id)

/** Ads are as high in any column. */
const adHeight = 260

/** A feed in two columns, whose pictures are as high as their proportions ask for, within bounds. */
export abstract class ColumnsStore extends PagedFeedStore {
  /** Empty until the first page is here. */
  waterfallList: Columns | readonly [] = []
  cardWidth = 0
  imageMinHeight = 0
  imageMaxHeight = 0

  constructor() {
    super()
    makeObservable(this, { waterfallList: observableRef })
  }

  /** What is drawn of an item. */
  protected abstract cardOf(item: FeedItem): ColumnCard

  /** What is known of the size of its picture, in the order in which it is to be trusted. */
  protected sizesOf({ video, pics: [picture] = [] }: ColumnCard): Size[] {
    return [
      { x: video?.w, y: video?.h },
      { x: picture?.tx, y: picture?.ty },
    ]
  }

  /** Belongs before the first load. */
  readonly setCardWidth = (width: number) => {
    this.cardWidth = width
    this.imageMinHeight = (width * 3) / 4
    this.imageMaxHeight = (width * 4) / 3
  }

  readonly initData = async (action: string) => {
    const envelope = await this.loadFirst(action)
    if (envelope && this.isBare) {
      runInAction(() => {
        this.loaderStatus = 'empty'
        this.loaderErrorMsg = '没有数据'
      })
      this.loadMoreData()
    }
    return envelope
  }

  readonly refreshData = async (action: string, tellStart = false) => {
    const envelope = await this.refresh(action, tellStart)
    // None of its items may have a picture.
    if (envelope && this.isBare) this.loadMoreData()
    return envelope
  }

  /** The new items, and the columns with them. */
  handleFeedsData(items: readonly FeedItem[] = [], request_id?: string, reset = false) {
    const feedList = this.prepareItems({ feeds: items.filter(Boolean), request_id }, this.intake)
    return { feedList, renderList: this.place(feedList, reset) }
  }

  readonly getImgHeight = (size?: Size | null) => {
    const { x, y } = size ?? {}
    const { cardWidth, imageMinHeight, imageMaxHeight } = this
    if (!x || !y || !cardWidth) return imageMinHeight
    return Math.round(Math.min(Math.max((cardWidth * y) / x, imageMinHeight), imageMaxHeight))
  }

  readonly getTextHeight = getTextHeight
  readonly getCardTotalHeight = getCardTotalHeight

  /** There is nothing to see in either column. */
  get isBare() {
    return this.waterfallList.every(({ data }) => data.length === 0)
  }

  /** An item without a picture is left out, and remembered: a later page may bring it again. */
  protected override prepareItems(envelope: FeedEnvelope, intake: FeedIntake) {
    return intake.take(envelope).filter(item => {
      const { pics, video } = this.cardOf(item)
      return Boolean(pics?.length || video?.turl)
    })
  }

  protected override showItems(items: readonly FeedItem[], isFirst: boolean) {
    this.waterfallList = this.place(items, isFirst)
    // A later page may be the first with anything to see.
    if (items.length > 0) this.loaderStatus = 'success'
  }

  protected override missingOwn() {
    const isShown = ({ id }: FeedItem) => this.waterfallList.some(({ data }) => data.some(isPost(id)))
    return this.newcomers.filter(post => isShown(post) && this.intake.add(post))
  }

  protected override onNothingNew() {
    this.loadMoreStatus = 'empty'
    this.loaderErrorMsg = '没有数据'
  }

  protected override tipOf() {
    return '加载成功'
  }

  override updateGossipFeedAction(change: GossipChange) {
    const isMeant = isPost(change.id)
    const update = (entry: ColumnEntry) => (isMeant(entry) ? { ...entry, ...countsOfGossip(change) } : entry)
    this.changeColumns(isMeant, ({ totalHeight, data }) => ({ totalHeight, data: data.map(update) }))
  }

  override deleteGossip(post: { id?: FeedItem['id'] }) {
    this.removeEntries(isPost(post.id))
  }

  /** A post that is not wanted is named as feeds name it. */
  override deleteFeed({ fid }: { fid?: FeedItem['id'] }) {
    this.removeEntries(({ id, is_ai_ad }) => !is_ai_ad && gossipFeedId(id) === fid)
  }

  private removeEntries(isGone: (entry: ColumnEntry) => boolean) {
    this.changeColumns(isGone, column => {
      const data = column.data.filter(entry => !isGone(entry))
      return { totalHeight: data.reduce((sum, entry) => sum + getCardTotalHeight(entry), 0), data }
    })
  }

  /** Changes the columns that show the post. */
  private changeColumns(isMeant: (entry: ColumnEntry) => boolean, change: (column: Column) => Column) {
    const columns = this.waterfallList.map(column => (column.data.some(isMeant) ? change(column) : column))
    runInAction(() => (this.waterfallList = columns as object as Columns))
  }

  private place(items: readonly FeedItem[], reset: boolean) {
    const [left, right] = this.waterfallList
    const entries = items.map((item): ColumnEntry => {
      const card = this.cardOf(item)
      const size = this.sizesOf(card).find(({ x, y }) => x && y)
      return { ...card, imgH: card.is_ai_ad ? adHeight : this.getImgHeight(size) }
    })
    return placeInColumns(reset || !left || !right ? emptyColumns : [left, right], entries)
  }
}
