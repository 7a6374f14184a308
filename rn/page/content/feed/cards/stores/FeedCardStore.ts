/*
 * Keeps one feed item for its card and carries out the card's taps, such as opening, sharing and
 * commenting. The state lies in two places: the item record, which is changed in place, and the
 * action bar's store, which counts for itself. Methods that touch both do so in one action, so
 * that observers never see them half changed. News comes in through takeItem, onActionToWebView
 * and the methods named for a change. A subclass picks its block with `key` and may override the
 * protected parts.
 */
import { makeObservable, observableRef, runInAction } from 'mobx'
import { showActionSheet } from '@/core/message/showActionSheet'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { appendParams } from '@/core/util/urls'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { CardHeaderStore } from '@/page/content/feed/cards/stores/CardHeaderStore'
import { cardNews } from '@/page/content/feed/cards/stores/cardNews'
import { openItemShare } from '@/page/content/feed/cards/stores/openItemShare'
import { canShowActionBar, clickShareItem, getActionBarData } from '@/page/post/actions/cardActions'
import type { CollectedAs } from '@/page/post/actions/collectFeed'
import { deleteFeed } from '@/page/post/actions/deleteFeed'
import { broadcastFeedCommentAdd } from '@/page/post/actions/feedNews'
import { pingAtPosition, pingComment, pingQuickComment, pingShare } from '@/page/post/actions/feedPings'
import { sendComment } from '@/page/post/actions/feedRequests'
import { checkOnline, isOnline } from '@/page/post/actions/isOnline'
import { longPressEntries } from '@/page/post/actions/longPressEntries'
import { clickCard } from '@/page/post/actions/openFeed'
import { ActionBarStore } from '@/page/post/bar/like/ActionBarStore'
import { keepLikeList } from '@/page/post/bar/like/keepLikeList'
import { runClickLikeOption } from '@/page/post/bar/like/runClickLikeOption'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { BlockKey } from '@/page/record/feed/cardBlocks'
import { applyFeedChange, barAfter, type FeedChange } from '@/page/record/feed/FeedChange'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'
import { changeCollected, changeComments, changeVote, type VoteData } from '@/page/record/feed/feedChanges'
import type { PostHeader } from '@/page/record/feed/PostBlock'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

/** What a card hands over with a tap. */
export interface CardTap {
  context: PageContextValue
  /** In the list, from 0. */
  position?: number
  /** The same, as the action bar has it. */
  idx?: number
  /** Names the list. */
  scene?: string
}

type PageTap = Pick<CardTap, 'context'>
type CommentTap = CardTap & { comment: CommentRecord; frm?: string }
type ChosenChannel = Parameters<typeof clickShareItem>[0]['item']

/**
 * The card of one item: what it shows, and what its taps do. The item is a server record like any other: cards read it
 * through `watchRecord(dataStore.data)`, and are drawn again when it changes.
 */
export class FeedCardStore<Block extends object = object> {
  /**
   * takeItem replaces this with another record, so read it anew at each use instead of keeping it
   * across a wait, unless the old record is the one meant.
   */
  data: FeedItem
  headerStore: CardHeaderStore
  readonly actionBarStore: ActionBarStore
  /** The ready-made comments that were sent, or are on their way: each goes out once. */
  readonly sendMap: Record<string, true> = {}
  /** Marks what the card leads to. */
  protected readonly frm: string = ''
  protected readonly collectedAs: CollectedAs = Number

  constructor(
    data: FeedItem = {},
    protected readonly key?: BlockKey,
  ) {
    // Writes into the caller's own record. An item with a common part gets an empty comment list;
    // one without stays as it is, so `comments` can still be undefined.
    if (data.common) data.common.comments ??= { lst: [], n: 0 }
    this.data = data
    // Needs this.data, since `header` goes through styleData to the item. An override of styleData
    // runs here as well, before the fields of its subclass are set, so it may rely on `key` and
    // `data` but not on fields of its own.
    this.headerStore = new CardHeaderStore(this.header)
    this.actionBarStore = new ActionBarStore(getActionBarData(data))
    // By reference only: MobX reports that another item or header store was put in, not a change
    // inside the item. Those are made through helpers such as changeRecord.
    makeObservable(this, { data: observableRef, headerStore: observableRef })
  }

  /** The block that the card draws. */
  get styleData(): Block {
    // With the key style4 this reads data.style4, without a key data.styleData. A missing block
    // becomes an empty object, so callers can take fields from it directly. The cast checks
    // nothing, and any field may be undefined.
    return ((this.key ? this.data[this.key] : this.data.styleData) ?? {}) as Block
  }

  private get header() {
    return (this.styleData as { header?: PostHeader }).header
  }

  get unwills_data() {
    return FeedUnwill.getUnwillsData(this.data)
  }

  get can_delete() {
    // Only the number 1 counts, while can_collect and is_collected accept any truthy value.
    return this.data.config?.can_delete === 1
  }

  get can_unwill() {
    return !this.can_delete && FeedUnwill.canShowUnwill(this.data)
  }

  get can_collect() {
    return Boolean(this.data.config?.can_collect)
  }

  get is_collected() {
    return Boolean(this.data.config?.is_collected)
  }

  get is_online_feed() {
    return isOnline(this.data)
  }

  get show_action_bar() {
    return canShowActionBar(this.data)
  }

  get canShowComments() {
    return Boolean(this.data.config?.show_comment)
  }

  get canShowQuickComments() {
    // Answers with the block itself, not with true, and with false when either the flag or the
    // block is missing.
    return this.data.config?.show_quick_comment ? (this.quickComments ?? false) : false
  }

  get quickComments() {
    return this.data.common?.quick_comment
  }

  get comments() {
    return this.data.common?.comments
  }

  /** The member's own picture. */
  get user_avatar() {
    return this.quickComments?.avatar
  }

  /** Shows another record of the same item, or what was changed in the one that it has. */
  takeItem(item: FeedItem) {
    runInAction(() => {
      this.data = item
      // Compares the objects, not their contents. A record that brings the same header object
      // keeps its store, so parts that read the header have no cause to be drawn again.
      if (this.header !== this.headerStore.data) this.headerStore = new CardHeaderStore(this.header)
      // An item without counts leaves them to the bar, which has followed the member's taps.
      if (item.common?.action_bar) this.showOnBar(getActionBarData(item))
    })
  }

  onPressCard({ context, position, frm = this.frm }: CardTap & { frm?: string }) {
    if (checkOnline(this.data)) clickCard({ context, feed: this.data, keyboard: 0, position, frm })
  }

  onLongPressCard({ context }: PageTap) {
    const { copy_text: copyText } = this.styleData as { copy_text?: string }
    const { data: feedData, can_delete: canDelete, collectedAs } = this
    const entries = longPressEntries({ context, feedData, copyText, canDelete, collectedAs })
    // The sheet gets the texts in the order of `entries`, so the index it returns finds the
    // matching action. An index outside the list runs nothing.
    showActionSheet(
      context.react_id,
      entries.map(({ text }) => text),
      index => entries[index]?.run(),
    )
  }

  onDelete({ context }: PageTap) {
    deleteFeed({ context, feedData: this.data })
  }

  onClickLikeOption(tap: CardTap) {
    // Read before the like is handled, so that keepLikeList gets the list as it stood before the
    // tap.
    const before = this.data.style46?.like_list
    return runClickLikeOption(this, tap, {
      onLikeChanged: news => keepLikeList(this.data, news, this.user_avatar, before),
    })
  }

  onClickCommentOption({ context, idx, position = idx }: CardTap) {
    const { data: feed } = this
    if (!checkOnline(feed)) return
    pingComment({ feed, context })
    clickCard({ context, feed, keyboard: 1, position, frm: this.frm, abandonPing: true })
  }

  onClickShareOption({ context }: CardTap) {
    const { data: feed } = this
    if (!checkOnline(feed)) return
    pingShare({ feed, context })
    openItemShare(context, feed)
  }

  /** Shares into one channel. */
  onClickShareItem({ item, context }: PageTap & { item: ChosenChannel }) {
    const { data: feed, actionBarStore: bar } = this
    if (!checkOnline(feed)) return
    // Taken from the bar and not from the item, since the bar follows the member's taps even where
    // the item has no counts.
    const { share_cnt, comment_cnt, like_cnt, liked } = bar
    clickShareItem({
      ...{ feed, item, context, share_cnt, comment_cnt, like_cnt, liked },
      // Goes through the method so that an override takes effect: AnonymousPostCardStore ignores
      // the count here.
      onFinish: news => this.onShared(news),
    })
  }

  protected onShared({ share_cnt }: { share_cnt: number }) {
    this.actionBarStore.setShareCnt(share_cnt)
  }

  onClickUnwillItem(unwill: UnwillEntry, toast?: string) {
    FeedUnwill.dropItem({ feed: this.data, unwill, toast })
  }

  /** Opens the post at one of the comments that the card shows. */
  onClickCommentItem({ context, comment, idx, position = idx, frm = this.frm }: CommentTap) {
    const { data: feed, comments } = this
    if (comments?.click_ping) pingAtPosition({ context, pingUrls: [comments.click_ping], position })
    const query = { id: feed.id, use_rn: 1, cid: comment.id, frm: frm || undefined }
    openSchema('', appendParams('vornkelto://feeddetail', query), { feed })
  }

  async sendQuickComment({ context, text }: PageTap & { text: string }) {
    const { data: feed, sendMap } = this
    if (sendMap[text] === true || !checkOnline(feed) || feed.id === undefined) return
    // Marked before the first wait, so a second tap on the same text is turned away while the
    // profile check or the request is still running.
    changeRecord(sendMap, () => (sendMap[text] = true))
    // Makes the text available again after a refused profile check or a failure. Success leaves
    // the mark, which is why a text goes out once per store.
    const free = () => changeRecord(sendMap, () => delete sendMap[text])
    if (!(await badProfileIntercept())) return free()
    pingQuickComment({ feed, context, text })
    try {
      const { comment } = await sendComment({ context, rn: 1, text, fid: feed.id })
      this.addComment(comment)
      this.tellComment(context, comment)
    } catch (error) {
      free()
      toast_error_handler(error)
    }
  }

  /** A ready-made comment of the member is online. */
  protected tellComment(_context: PageContextValue, comment?: CommentRecord) {
    // An answer without a comment still raises the counts in addComment, but there is nothing to
    // broadcast.
    const { id: fid } = this.data
    if (comment && fid !== undefined) broadcastFeedCommentAdd({ comment, fid })
  }

  private addComment(comment?: CommentRecord) {
    const { data: feed, actionBarStore: bar } = this
    const { comments, action_bar } = feed.common ?? {}
    const { lst = [], n = 0 } = comments ?? {}
    // The bar's count and the list's `n` rise separately, as they may differ: a bar at 12 over a
    // list with n = 2 becomes 13 and 3.
    const comment_cnt = bar.comment_cnt + 1
    runInAction(() => {
      bar.setCommentCnt(comment_cnt)
      changeRecord(feed, () => {
        // Builds new objects instead of pushing into the old ones, and puts the member's comment
        // first. An item without an action_bar does not gain one here; its count lives in the bar
        // alone.
        feed.common = {
          ...feed.common,
          comments: { ...comments, lst: comment ? [comment, ...lst] : lst, n: n + 1 },
          action_bar: action_bar && { ...action_bar, comment_cnt },
        }
      })
    })
  }

  /** Takes what was heard of any post. A list that holds many cards has `cardNews` for all of them. */
  onActionToWebView(payload: unknown) {
    cardNews(() => [this]).take(payload)
  }

  onFeedActionChanged(change: FeedChange) {
    // Changes are told for any post, so one for another id must leave this card alone.
    if (!isSameId(this.data.id, change.fid)) return
    runInAction(() => {
      applyFeedChange(this.data, change)
      this.changeBar(change)
    })
  }

  onFeedCollected({ fid, is_collected }: { fid: number | string; is_collected?: unknown }) {
    changeCollected([this.data], fid, is_collected)
  }

  onCommentChanged(change: Parameters<typeof changeComments>[1]) {
    changeComments([this.data], change)
  }

  /** A poll has new results. The name is the one that callers know. */
  onNetWrokFeedActionChanged({ voteData: { voteInfo, voteResult } = {} }: { voteData?: VoteData }) {
    changeVote([this.data], voteInfo?.fid, voteResult)
  }

  /** The bar counts apart from the item, which may have no counts at all. */
  protected changeBar(change: FeedChange) {
    // The chosen like is kept beside the bar's data, so it is merged in first; otherwise barAfter
    // would reckon from a state without it.
    const { data, selectedLikeType: selected_like_type } = this.actionBarStore
    this.showOnBar(barAfter({ ...data, selected_like_type }, change))
  }

  private showOnBar(state: ActionBarData) {
    this.actionBarStore.data = state
    // A state without a like type resets the choice to 0, so that the previous one does not
    // linger.
    this.actionBarStore.setSelectedLikeType(state.selected_like_type ?? 0)
  }
}
