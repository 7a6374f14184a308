import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { isOnWifi } from '@/core/device/isOnWifi'
import { commentPlaceholder } from '@/page/content/comment/identity/commentHints'
import type { CommentHost, KeyboardPanelKind, ReplyTarget } from '@/page/content/comment/store/CommentHost'
import {
  type Above,
  changeUserNames,
  getCommentUserNames,
  getDefaultName,
  isForRealNames,
  unnamed,
} from '@/page/content/comment/userNames'
import { isOverseaMobileInvalid, showOverseaMobileInterceptDialog } from '@/page/person/overseaMobile'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** What pages with comments have in common: who writes, what the empty input says, and whom it answers. */
export abstract class CommentingStore implements CommentHost {
  commentUserNames: readonly CommentUserName[] = []
  commentPlaceholder = ''
  keyboardPanelVisible: KeyboardPanelKind = 'none'
  replyData: ReplyTarget | null = null
  isWifi = false
  overseaInvalid = false
  /** Where the member came from, for the records. */
  srcPingArgs: Record<string, unknown> = {}
  /** Where the host has kept no names. */
  protected readonly unnamed: CommentUserName = unnamed.realName
  private askedNames?: Promise<readonly CommentUserName[]> = undefined

  constructor() {
    makeObservable(this, {
      commentUserNames: observableRef,
      commentPlaceholder: observable,
      keyboardPanelVisible: observable,
      isWifi: observable,
      replyData: observableRef,
      setUserNames: action,
      initPlaceholder: action,
      setReplyData: action,
      changeKeyboardPanelVisible: action,
    })
  }

  protected abstract readUserNames(): Promise<readonly CommentUserName[]>
  /** The member may only look. Answers whether somebody has been told. */
  protected abstract refuseGlance(): boolean
  /** Names the page where a number from abroad stops the member. */
  protected abstract readonly stoppedAt: { from: string; fid?: unknown }

  /** The author of the content wants it so. */
  protected get allowsRealNameOnly() {
    return false
  }

  /** Comments may be shared as pictures. */
  get canShareImg() {
    return false
  }

  /** What the comment that is being written stands under. */
  protected get above(): Above {
    return { cmt2: this.replyData }
  }

  /** The names for it: a disputed text is answered under the real name. */
  get offeredUserNames() {
    return getCommentUserNames({ defaultUserNames: this.commentUserNames, ...this.above })
  }

  get isForRealNames() {
    return isForRealNames(this.above)
  }

  get currentUserName() {
    return getDefaultName(this.offeredUserNames)
  }

  get currentUserType() {
    return this.currentUserName?.username_type
  }

  readonly loadUserNames = async () => {
    const asked = this.readUserNames()
    this.askedNames = asked
    const names = await asked
    // More may be known of the content since then.
    if (this.askedNames !== asked) return
    // The host may have none for the moment: those that it gave before still hold.
    if (names.length > 0) this.setUserNames(names)
    else if (this.commentUserNames.length === 0) this.setUserNames([this.unnamed])
  }

  setUserNames(names: readonly CommentUserName[]) {
    this.commentUserNames = names
  }

  readonly changeUserNames = (name: CommentUserName) => {
    this.setUserNames(changeUserNames(this.commentUserNames, name))
    this.initPlaceholder()
  }

  initPlaceholder() {
    const { commentUserNames, isWifi, allowsRealNameOnly } = this
    // Of all names: what is answered now may offer the real one alone, the next comment does not.
    const username_type = getDefaultName(commentUserNames)?.username_type
    this.commentPlaceholder = commentPlaceholder({ username_type, isWifi, allowsRealNameOnly })
  }

  readonly checkOverseaInvalid = async () => {
    this.overseaInvalid = await isOverseaMobileInvalid()
  }

  readonly fetchNetInfo = async () => {
    const isWifi = await isOnWifi()
    runInAction(() => (this.isWifi = isWifi))
  }

  /** Who writes decides what the empty input says. */
  readonly prepareInput = async () => {
    this.checkOverseaInvalid()
    await Promise.all([this.fetchNetInfo(), this.loadUserNames()])
    runInAction(() => this.initPlaceholder())
  }

  readonly setSrcPingArgs = (fields: object) => void Object.assign(this.srcPingArgs, fields)

  setReplyData(target: ReplyTarget | null) {
    this.replyData = target
  }

  changeKeyboardPanelVisible(kind: KeyboardPanelKind) {
    this.keyboardPanelVisible = kind
  }

  /** Whether the member's number may write. If not, they have been told why. */
  readonly checkNumber = () => {
    if (this.overseaInvalid) showOverseaMobileInterceptDialog(this.stoppedAt)
    return !this.overseaInvalid
  }

  /** The same, where who may only look is told too. */
  readonly beforeInputPress = () => !this.refuseGlance() && this.checkNumber()

  readonly openKeyboardPanel = (kind: KeyboardPanelKind) => {
    const isOpen = this.beforeInputPress()
    if (isOpen) this.changeKeyboardPanelVisible(kind)
    return isOpen
  }
}
