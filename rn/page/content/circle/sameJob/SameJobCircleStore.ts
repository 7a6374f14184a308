import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { isSameId } from '@/core/util/isSameId'
import { isCard, isTargetOf, type RemovedEntry } from '@/page/content/anonymous/list/isTargetOf'
import {
  type CircleFeeds,
  type CircleTop,
  type CircleTopic,
  getTopicListApi,
} from '@/page/content/circle/api/generalCircleApi'
import {
  getAllMajorApi,
  getMajorFeedListApi,
  type SameJobCircle,
  saveLatestJobApi,
} from '@/page/content/circle/api/sameJobApi'
import type { CircleCardType } from '@/page/content/circle/item/drawsInCircle'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { getCommunityIdentity } from '@/page/content/publish/getCommunityIdentity'
import { type PublishedFromPage, publishedFromPage } from '@/page/content/publish/queue/publishedFromPage'
import type { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { type AsFeedPage, asFeedPage } from '@/page/record/gossip/GossipPage'

type Id = number | string
type Envelope = AsFeedPage<CircleFeeds>

/** What stands between the posts of such a circle. */
const cardTypes: ReadonlySet<unknown> = new Set<CircleCardType>([
  'topic_card',
  'top_topic',
  'kol_card',
  'circle_banner',
])
const draws = (item: FeedItem & { card_type?: unknown }) => !isCard(item) || cardTypes.has(item.card_type)

const noMajor: NonNullable<CircleFeeds['current_profession']> = { id: '', name: '' }

/** What people of the same job write. The member chooses among the circles of all jobs. */
export class SameJobCircleStore extends PublishTaskListStore<Envelope> {
  /** The chosen circle. Until there is one, nothing is listed. */
  major_id: Id = ''
  ecid: Id = ''
  cur_tab = 'gossips'
  tab_config: CircleFeeds['tab_config'] = undefined
  circle_top: CircleTop = {}
  allMajors: readonly SameJobCircle[] = []
  /** Of the member. */
  position = ''
  /** 1: the member may only look at the circle. */
  is_general_circle_glanced = 0
  cmty_identity: unknown = undefined
  topList: readonly CircleTopic[] = []
  isTop = false
  override template_id: Envelope['template_id'] = 0
  /** As the server calls the circle. */
  curMajor = noMajor
  vesper_result: object = {}
  readonly extraFeedInfo = { page_belong: 'general_circle_tab', tab: 'general_circle_tab' }
  /** Where the member was last. */
  latestMajorId?: Id = undefined
  protected override readonly mayHaveNone = true

  constructor() {
    super()
    makeObservable(this, {
      major_id: observable,
      ecid: observable,
      cur_tab: observable,
      tab_config: observableRef,
      circle_top: observableRef,
      allMajors: observableRef,
      position: observable,
      is_general_circle_glanced: observable,
      cmty_identity: observableRef,
      topList: observableRef,
      isTop: observable,
    })
  }

  /** The same as `repeated`, as callers of this list know it. */
  get feedSet() {
    return this.repeated
  }

  /** The first load, and the one after a choice. Answers nothing when it fails, and without a circle. */
  readonly initList = async () => {
    if (!this.major_id) return void (await this.pages.load())
    this.getAllMajor().catch(() => {})
    this.getTopicList()
    this.get_publish_config()
    return this.pages.load()
  }

  /** Without the posts that were removed, those that follow have moved up to the first page. */
  override readonly loadMoreData = async () => {
    if (this.pages.next && this.list.length === 0) this.pages.next = 0
    return this.pages.loadMore()
  }

  readonly setCurMajorId = (id: Id, given?: Id) => {
    const ecid = given || this.allMajors.find(circle => isSameId(circle.id, id))?.ecid || id
    this.close()
    runInAction(() => Object.assign(this, { major_id: id, ecid, list: [], topList: [], circle_top: {} }))
    // Next time the member chooses again.
    saveLatestJobApi(id).catch(() => {})
  }

  readonly changeTab = (tab: string) => {
    runInAction(() => (this.cur_tab = tab))
    return this.startOver()
  }

  readonly refreshData = (tellStart = false) => this.refresh('', tellStart)

  readonly getAllMajor = async () => {
    const reply = await getAllMajorApi()
    runInAction(() => {
      this.allMajors = reply.circles ?? []
      this.position = reply.position ?? ''
      this.latestMajorId = reply.latest_cid
    })
    return reply
  }

  readonly getTopicList = async () => {
    const circle = this.ecid
    const { data = [] } = await getTopicListApi(circle).catch(() => ({ data: [] }))
    if (circle === this.ecid) runInAction(() => (this.topList = data))
  }

  readonly get_publish_config = async () => {
    const cmty_identity = await getCommunityIdentity()
    if (cmty_identity !== undefined) runInAction(() => (this.cmty_identity = cmty_identity))
    return cmty_identity
  }

  /** The member has written a post from this page: it stands first, unless another circle is shown by now. */
  readonly setPublishData = (event: PublishedFromPage, react_id: string) => {
    const published = publishedFromPage(event, react_id)
    const { webcid = this.major_id } = published?.extraInfomation ?? {}
    if (!published || !isSameId(webcid as Id, this.major_id)) return
    // A later page will bring it too.
    const [fresh] = this.intake.take({ feeds: [published.gossip] })
    if (fresh) runInAction(() => this.showOwn(fresh))
  }

  override deleteGossip(target: RemovedEntry) {
    const isGone = isTargetOf(target)
    if (this.list.some(isGone)) this.list = this.list.filter(item => !isGone(item))
  }

  protected override listenBesides() {
    return hearGossipRemoved(this.removeGossip)
  }

  protected override async askPage(page: number) {
    const { major_id: general_circle_id, cur_tab: tab, ecid } = this
    if (!general_circle_id) {
      await this.getAllMajor()
      return {}
    }
    return asFeedPage(await getMajorFeedListApi({ page, tab, general_circle_id, ecid }))
  }

  protected override onFirstPage(reply: Envelope) {
    this.tab_config = reply.tab_config
    this.template_id = reply.template_id ?? 0
    this.circle_top = reply.circle_top ?? {}
    this.curMajor = reply.current_profession ?? noMajor
    this.is_general_circle_glanced = reply.is_general_circle_glanced ?? 0
    this.vesper_result = reply.vesper_result ?? {}
  }

  /** The cards offer no reasons for not wanting a post. */
  protected override prepareItems(envelope: Envelope, intake: FeedIntake) {
    const feeds = envelope.feeds?.filter(draws)
    for (const item of feeds ?? []) delete item.common?.unwill_v2
    return super.prepareItems({ ...envelope, feeds }, intake)
  }
}
