/*
 * Holds the wall of wishes and the ranking behind it, with the texts, cover and campaign data
 * around them. initPage starts everything: the first page fills the list, and further pages use
 * the gid and webcid the store holds by then. The two lists have their own load states, and the
 * status getters show that of the active tab. Cards the member publishes are put in front and kept
 * through a first page still under way. listen keeps the cards in step with what happens on other
 * pages.
 */
import { uniqBy } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { besideRecord } from '@/core/list/besideRecord'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { type PagesState, StorePages } from '@/core/list/StorePages'
import type { RequestError } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { askWishes, type WishesQuery, type WishPage, withKey } from '@/page/content/circle/wish/askWishes'
import { loadCardCover } from '@/page/content/circle/wish/cardCovers'
import { TabType } from '@/page/content/circle/wish/TabType'
import { getRankDataApi, getWishCardMarqueeData, getWishCardTextApi } from '@/page/content/circle/wish/wishApi'
import type { MarqueeWish, OwnRank, RankEntry, WishActivity, WishText } from '@/page/content/circle/wish/wishRecords'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { PublishWishGuideStore } from '@/page/content/publish/sheet/PublishWishGuideStore'
import { gossipActionChanged, gossipDeleted } from '@/page/post/actions/gossipBroadcasts'
import { internCircle } from '@/page/record/circle/CircleEntrance'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { applyGossipChange, type GossipChange } from '@/page/record/gossip/GossipChange'

interface Opening extends Omit<WishesQuery, 'isIntern'> {
  /** The circle of the interns, whatever else is named. */
  isComboCircle?: boolean | number
}

/**
 * Text, so that 7 and '7' count as the same wish.
 */
const idOf = ({ id }: Gossip) => String(id)

interface WallState extends PagesState {
  /** With which the first page has failed. */
  errorCode: number
}

/**
 * Starts as loading, so a list that was never asked for does not look empty. NaN stands for no
 * code.
 */
const wallState = () =>
  observable<WallState>({
    loaderStatus: 'loading',
    loadMoreStatus: 'success',
    loaderErrorMsg: '',
    errorCode: Number.NaN,
  })

/**
 * Keeps the code of the failure and throws the error on, so the pages still learn that the request
 * failed. An error without a code gives NaN.
 */
const noteCode = (state: WallState) => (error: RequestError) => {
  runInAction(() => (state.errorCode = Number(error.err_code)))
  throw error
}

/** The wishes of a circle, and those that were blessed most. */
export class WishActivityStore {
  gid = ''
  webcid = ''
  list: readonly Gossip[] = []
  page = 0
  remain = false

  activeInfo?: WishActivity = undefined
  isActive = false
  isShowRank = false
  rankData: readonly RankEntry[] = []
  myRank?: OwnRank = undefined
  rankEnterTime = ''
  activeTab: string = TabType.Wish

  cardCover = ''
  wishContent?: WishText = undefined
  marqueeData: readonly MarqueeWish[] = []
  isCanPublish = false

  /** The two lists load and fail apart from each other. */
  private readonly states = { wish: wallState(), ranking: wallState() }
  /**
   * Like states above, it must come before the fields built from it, as fields are set in written
   * order.
   */
  private readonly guide = new PublishWishGuideStore()
  /**
   * What the wall was opened with. The first page is asked by this, further pages by gid and
   * webcid.
   */
  private asked: WishesQuery = {}
  /** By the member, since the first page was asked for: it may not have them yet. */
  private written: readonly Gossip[] = []

  readonly wishes = new StorePages(this.states.wish, {
    ask: page => this.askWishes(page),
    // told is the rest of the page, written straight onto the store, so its field names must match
    // those here.
    take: ({ list, reply, ...told }, isFirst) => {
      // A first page replaces the list except for cards written meanwhile. Those that have left
      // the list since are not brought back; the test is by object identity. Further pages go
      // behind everything already here.
      const before = isFirst ? this.written.filter(card => this.list.includes(card)) : this.list
      // uniqBy keeps the first of equal ids, so a card already shown wins: the written 9 before a
      // page of 9 and 8 gives 9, 8, with the member's own object for 9.
      Object.assign(this, told, { list: uniqBy([...before, ...list], idOf) })
      // Comes after the assignment because webcid may only now be known. The check on asked spares
      // a wall opened as the interns' own from loading all this twice.
      if (isFirst && this.webcid === internCircle && !this.asked.isIntern) this.joinInterns()
      // Wishes may still follow where the first pages have none.
      return (isFirst && told.remain) || undefined
    },
    keyOf: card => idOf(card),
  })

  readonly ranks = new StorePages(this.states.ranking, {
    ask: async () => {
      // An answer without data leaves list undefined, which take tells apart from a ranking with
      // no entries.
      const { ranking: list, bottom_info } = (await getRankDataApi().catch(noteCode(this.states.ranking))).data ?? {}
      // The ranking is a single page; ask has to return its content together with a page number.
      return [{ list, bottom_info }, 1] as const
    },
    take: ({ list, bottom_info }) => {
      this.rankData = list ?? []
      this.myRank = bottom_info
      // Only a ranking that is there can be empty.
      return list === undefined || undefined
    },
  })

  constructor() {
    makeObservable(this, {
      gid: observable,
      webcid: observable,
      list: observableRef,
      page: observable,
      remain: observable,
      activeInfo: observableRef,
      isActive: observable,
      isShowRank: observable,
      rankData: observableRef,
      myRank: observableRef,
      rankEnterTime: observable,
      activeTab: observable,
      cardCover: observable,
      wishContent: observableRef,
      marqueeData: observableRef,
      isCanPublish: observable,
    })
  }

  private get shown() {
    // All status getters go through here, so changing the tab switches them together without a new
    // request.
    return this.activeTab === TabType.Ranking ? this.states.ranking : this.states.wish
  }
  get pageStatus() {
    return this.shown.loaderStatus === 'error' ? 'error' : 'success'
  }
  /** A list that has failed is empty: `pageStatus` tells why. */
  get loaderStatus(): LoadStatus {
    // A failed load thus reads 'error' in pageStatus but 'empty' here and in loadMoreStatus.
    return this.pageStatus === 'error' ? 'empty' : this.shown.loaderStatus
  }
  /** Only a list of wishes that is here can have further pages. */
  get loadMoreStatus(): LoadStatus {
    const hasPages = this.shown === this.states.wish && this.loaderStatus === 'success'
    // In the ranking this simply repeats loaderStatus.
    return hasPages ? this.shown.loadMoreStatus : this.loaderStatus
  }
  get loaderErrorMsg() {
    return this.shown.loaderErrorMsg
  }
  get pageErrorMsg() {
    return this.pageStatus === 'error' ? this.loaderErrorMsg : ''
  }
  get pageErrorCode() {
    // The code of an old failure stays in the state, so it is given out only while the page really
    // shows an error.
    return this.pageStatus === 'error' ? this.shown.errorCode : Number.NaN
  }
  get showPublishWishGuide() {
    return this.guide.showPublishWishGuide
  }

  readonly checkShowPublishWishGuide = this.guide.checkAddWishGuide
  readonly setShowPublishWishGuide = this.guide.setShowPublishWishGuide

  readonly setActiveTab = (activeTab: string) => this.set({ activeTab })
  readonly setRankEnterTime = (rankEnterTime: string) => this.set({ rankEnterTime })

  /**
   * With isComboCircle set, gid and webcid are ignored in favour of the interns' circle.
   */
  readonly initPage = ({ gid = '', webcid = '', isComboCircle }: Opening) => {
    const isIntern = Boolean(isComboCircle)
    if (isIntern) this.initInternList()
    else this.initList({ gid, webcid })
    this.prefetchCardCover(isIntern)
    // Must follow the loading of the list: load sets webcid before it first waits, and the request
    // for the texts reads it from the store.
    this.initWishCardData(isIntern)
  }

  /** Answers what the server says. */
  readonly initList = ({ gid, webcid }: Opening) => this.load({ gid, webcid })
  readonly initInternList = () => this.load({ isIntern: true, webcid: internCircle })

  private async load(asked: WishesQuery) {
    const { gid = '', webcid = '' } = asked
    // Stored before the loading starts, because askWishes reads it for page 0.
    this.asked = asked
    // Ids that were not given become '', so nothing of an earlier wall is left; the first page can
    // fill them in.
    this.set({ gid, webcid })
    return (await this.wishes.load())?.reply
  }

  readonly loadMore = () => this.wishes.loadMore()
  readonly initRankList = () => {
    this.setActiveTab(TabType.Ranking)
    return this.ranks.load()
  }

  /** What helps the member to write a wish. Without it they write all by themselves. */
  readonly initWishCardData = besideRecord(
    async (isIntern: boolean) => {
      const { webcid } = this
      // Both are asked at once and stored together, so if one fails neither is taken.
      const [text, marquee] = await Promise.all([
        getWishCardTextApi({ webcid }, isIntern),
        getWishCardMarqueeData(isIntern),
      ])
      // A missing list becomes an empty one, and a missing flag below means the member cannot
      // publish.
      const { wish_list: marqueeData = [], in_intern_circle } = marquee.data ?? {}
      return { wishContent: text.data, marqueeData, isCanPublish: Boolean(in_intern_circle) }
    },
    found => Object.assign(this, found),
  )

  readonly prefetchCardCover = besideRecord(loadCardCover, (cover = this.cardCover) => (this.cardCover = cover))

  /** A wall that was opened by a wish learns only from its first page that the wish is one of the interns. */
  private joinInterns() {
    // Repeats with true what initPage did with false, so cover and texts become those of the
    // interns.
    this.prefetchCardCover(true)
    this.initWishCardData(true)
    this.getCampaign()
  }

  private readonly getCampaign = besideRecord(
    async () => {
      // Calls the imported askWishes, not the method of that name, which would empty written. Only
      // the campaign's fields are taken from the answer; the list and its paging stay untouched.
      const [{ activeInfo, isActive, isShowRank }] = await askWishes({ isIntern: true }, 0)
      return { activeInfo, isActive, isShowRank }
    },
    found => Object.assign(this, found),
  )

  readonly insertWishCard = (card: Gossip) => {
    // A card without an id could be neither matched nor removed later.
    if (!card.id) return
    // A card already listed is replaced and moves to the front: inserting 7 into 3, 7 gives 7, 3.
    const others = this.list.filter(({ id }) => !isSameId(id, card.id))
    const own = withKey(card)
    // The very same object goes into written and list, because the first page looks for it by
    // identity.
    this.written = [own, ...this.written]
    this.set({ list: [own, ...others] })
  }

  /**
   * Leaves written as it is; a card missing from list is passed over there anyway. The ranking
   * keeps its entry.
   */
  readonly removeWishCard = (id?: Gossip['id']) => this.set({ list: this.list.filter(card => !isSameId(card.id, id)) })

  /** What other pages do to the wishes. Answers how to stop. */
  readonly listen = () =>
    hearAll(
      gossipActionChanged.hear(this.change),
      gossipDeleted.hear(({ id }) => this.removeWishCard(id)),
      hearGossipRemoved(({ id, gid = id }) => this.removeWishCard(gid)),
      this.wishes.close,
      this.ranks.close,
    )

  private readonly change = (change: GossipChange) => {
    // A wish can stand on the wall and in the ranking, so both are searched. The cards are changed
    // in place and neither array is replaced, so views have to watch the card, not the list.
    for (const card of [...this.list, ...this.rankData.map(({ card }) => card)]) {
      if (card && isSameId(card.id, change.id)) applyGossipChange(card, change)
    }
  }

  private askWishes(page: number): Promise<[WishPage, number]> {
    if (page === 0) {
      // From here on written collects only what the member adds while this request runs; older
      // cards are expected from the server.
      this.written = []
      // Only the first page notes its code; a failed further page leaves errorCode alone.
      return askWishes(this.asked, page).catch(noteCode(this.states.wish))
    }
    // One that was opened by a wish has learnt since whose it is.
    const { gid, webcid } = this
    // gid and webcid are read from the store, where the first page may have filled them in.
    return askWishes({ gid, webcid, isIntern: webcid === internCircle }, page)
  }

  private set(fields: Partial<WishActivityStore>) {
    // One action, so observers see all fields change together.
    runInAction(() => Object.assign(this, fields))
  }
}
