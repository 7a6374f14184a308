import { action, makeObservable, observableRef } from 'mobx'
import { pickHint, SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import {
  choose,
  getCommentUserNames,
  isOnlyContainsRealName,
  onlyRealNames,
} from '@/page/content/comment/identity/userNames'
import { isForRealNames, loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import { refuseGossipGlance } from '@/page/content/comment/store/refuseGlance'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** What the pages of an anonymous post, and of one that is scored, have in common where comments are written. */
export class GossipCommentingStore extends DetailCommentingStore {
  headerData: GossipHeader = {}
  /** "scoring_object_detail" where a comment can carry a score. */
  readonly type?: string = undefined
  /** The stars that the board shows, where a comment can carry a score. */
  currentMyScore?: number = undefined
  protected readonly contentType = 2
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

  /** The names for the answer that is being written. */
  get curReplayUserNames() {
    const { commentUserNames: defaultUserNames, replayLv1CommentData: cmt1, replyData: cmt2 } = this
    return getCommentUserNames({ defaultUserNames, main: this.headerData.gossip, cmt1, cmt2 })
  }

  override get offeredUserNames() {
    return this.curReplayUserNames
  }

  override setReplyData(target: ReplyTarget | null = null, above: CommentRecord | null = null) {
    super.setReplyData(target)
    this.replayLv1CommentData = above
  }

  override readonly changeUserNames = ({ idx = -1 }: Pick<CommentUserName, 'idx'>) => {
    if (isOnlyContainsRealName(this.curReplayUserNames)) return
    const chosen = this.commentUserNames[idx]
    this.setUserNames(choose(this.commentUserNames, name => name === chosen))
    this.initPlaceholder()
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

  protected override readonly readUserNames = () => {
    const { gossip = {} } = this.headerData
    // The post may have become disputed since the names were read.
    if (isForRealNames(gossip)) this.setUserNames(onlyRealNames(this.commentUserNames))
    return loadGossipUserNames(gossip)
  }

  protected override get stoppedAt() {
    return { from: 'gossip_detail', gid: this.headerData.gossip?.id }
  }

  protected override refuseGlance() {
    return refuseGossipGlance(this.headerData)
  }
}
