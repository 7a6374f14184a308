import { action, makeObservable, observableRef } from 'mobx'
import { pickHint, SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import { loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import { refuseGossipGlance } from '@/page/content/comment/store/refuseGlance'
import { unnamed } from '@/page/content/comment/userNames'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** What the pages of an anonymous post, and of one that is scored, have in common where comments are written. */
export class GossipCommentingStore extends DetailCommentingStore {
  headerData: GossipHeader = {}
  /** "scoring_object_detail" where a comment can carry a score. */
  readonly type?: string = undefined
  /** The stars that the board shows, where a comment can carry a score. */
  currentMyScore?: number = undefined
  protected readonly contentType = 2
  protected override readonly unnamed = unnamed.nickname
  /** The comment above the answer that is being answered. */
  replayLv1CommentData: CommentRecord | null = null
  /** What the empty input says unless somebody has put another text there. */
  defaultPlaceholder = ''

  constructor() {
    super()
    makeObservable(this, {
      headerData: observableRef,
      replayLv1CommentData: observableRef,
      setCommentPlaceholder: action,
    })
  }

  protected override get above() {
    return { main: this.headerData.gossip, cmt1: this.replayLv1CommentData, cmt2: this.replyData }
  }

  /** The names for the answer that is being written. */
  get curReplayUserNames() {
    return super.offeredUserNames
  }

  override setReplyData(target: ReplyTarget | null = null, above: CommentRecord | null = null) {
    super.setReplyData(target)
    this.replayLv1CommentData = above
  }

  override initPlaceholder() {
    if (this.type === 'scoring_object_detail') this.commentPlaceholder = pickHint(SCORE_GOSSIP_COMMENT_HINTS)
    else super.initPlaceholder()
    this.defaultPlaceholder = this.commentPlaceholder
  }

  setCommentPlaceholder(text: string) {
    this.commentPlaceholder = text
  }

  /** Takes back a score that was chosen and not sent. */
  initCurrentMyScore() {}

  protected override readonly readUserNames = () => loadGossipUserNames(this.headerData.gossip)

  protected override get stoppedAt() {
    return { from: 'gossip_detail', gid: this.headerData.gossip?.id }
  }

  protected override refuseGlance() {
    return refuseGossipGlance(this.headerData)
  }
}
