import { action, makeObservable, observableRef } from 'mobx'
import { pickHint, SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import { loadGossipUserNames } from '@/page/content/comment/identity/loadUserNames'
import { changeUserNames, getCommentUserNames, isOnlyContainsRealName } from '@/page/content/comment/identity/userNames'
import { DetailCommentingStore } from '@/page/content/comment/store/DetailCommentingStore'
import { refuseGossipGlance } from '@/page/content/comment/store/refuseGlance'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import type { CommentUserName } from '@/page/content/record/comment/CommentUserName'

/** What the pages of an anonymous post, and of one that is scored, have in common where comments are written. */
export class GossipCommentingStore extends DetailCommentingStore {
  headerData: GossipHeader = {}
  /** "scoring_object_detail" where a comment can carry a score. */
  readonly type?: string = undefined
  /** The stars that the board shows, where a comment can carry a score. */
  currentMyScore?: number = undefined
  protected readonly contentType = 2
  /** What the empty input says unless somebody has put another text there. */
  defaultPlaceholder = ''

  constructor() {
    super()
    makeObservable(this, { headerData: observableRef, setCommentPlaceholder: action })
  }

  /** The names for the answer that is being written. */
  get curReplayUserNames() {
    const { commentUserNames: defaultUserNames, replyData } = this
    return getCommentUserNames({ defaultUserNames, main: this.headerData.gossip, cmt2: replyData })
  }

  override get offeredUserNames() {
    return this.curReplayUserNames
  }

  override readonly changeUserNames = (name: Pick<CommentUserName, 'idx'>) => {
    if (isOnlyContainsRealName(this.curReplayUserNames)) return
    this.setUserNames(changeUserNames(this.commentUserNames, name))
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

  protected override readonly readUserNames = () => loadGossipUserNames(this.headerData.gossip)

  protected override get stoppedAt() {
    return { from: 'gossip_detail', gid: this.headerData.gossip?.id }
  }

  protected override refuseGlance() {
    return refuseGossipGlance(this.headerData)
  }
}
