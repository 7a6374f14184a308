import { action, makeObservable, observable, observableRef } from 'mobx'
import type { ActionBarData } from '@/page/record/feed/FeedItem'

/** What the action bar of one card shows. The card's store makes it from `getActionBarData`. */
export class ActionBarStore {
  data: ActionBarData
  /** The kind of the member's like; 0 for a plain one, or none. */
  selectedLikeType: number
  /** The kind that was picked for the tap that is now handled. */
  targetLikeType = 0
  /** The "+1" is shown. */
  show_animating = false

  constructor(data: ActionBarData = {}) {
    this.data = data
    this.selectedLikeType = data.selected_like_type ?? 0
    makeObservable(this, {
      data: observableRef,
      selectedLikeType: observable,
      targetLikeType: observable,
      show_animating: observable,
      setLiked: action,
      setLikeCnt: action,
      setShareCnt: action,
      setCommentCnt: action,
      setSelectedLikeType: action,
      setTargetLikeType: action,
      setShowAnimating: action,
    })
  }

  get liked() {
    return this.data.liked ?? 0
  }

  get like_cnt() {
    return this.data.like_cnt ?? 0
  }

  get comment_cnt() {
    return this.data.comment_cnt ?? 0
  }

  get share_cnt() {
    return this.data.share_cnt ?? 0
  }

  get share_data() {
    return this.data.share_data ?? {}
  }

  get msg_ping() {
    return this.data.msg_ping ?? {}
  }

  /** Whether the author can be written to. */
  get showIM() {
    return Boolean(this.data.msg_ping?.length)
  }

  get selected_like_type() {
    return this.selectedLikeType
  }

  get like_results() {
    return this.data.like_results ?? []
  }

  get enableMultiLike() {
    return this.data.enable_multi_like === 1
  }

  setLiked(liked: number) {
    this.data = { ...this.data, liked }
  }

  setLikeCnt(like_cnt: number) {
    this.data = { ...this.data, like_cnt }
  }

  setShareCnt(share_cnt: number) {
    this.data = { ...this.data, share_cnt }
  }

  setCommentCnt(comment_cnt: number) {
    this.data = { ...this.data, comment_cnt }
  }

  setSelectedLikeType(type: number) {
    this.selectedLikeType = type
  }

  setTargetLikeType(type: number) {
    this.targetLikeType = type
  }

  setShowAnimating(isShown: boolean) {
    this.show_animating = isShown
  }
}
