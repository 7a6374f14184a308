import { action, computed, makeObservable, observableRef } from 'mobx'
import { isSameId } from '@/core/util/isSameId'
import type { CommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'

type Id = number | string

/** After writing the comment, by its marker, or by a like. */
type CommentEggSource = 'post' | 'click' | 'like'

export interface CommentEggPlay {
  commentId: Id
  config: CommentEggConfig
  source: CommentEggSource
}

interface Asked extends Pick<CommentEggPlay, 'source'> {
  commentId?: Id
  config?: CommentEggConfig | null
}

/** Which easter egg plays in a list of comments: one at a time, and what is asked for meanwhile is dropped. */
export class CommentEggPlaybackStore {
  current: CommentEggPlay | null = null
  /** Of the comment just written: it plays once its row is seen. */
  private awaited: CommentEggPlay | null = null
  private readonly isOnScreen = new Map<string, boolean>()

  constructor() {
    makeObservable(this, {
      current: observableRef,
      isPlaying: computed,
      requestClickPlay: action,
      requestLikePlay: action,
      requestPostPlay: action,
      setCommentVisible: action,
      finish: action,
      reset: action,
    })
  }

  get isPlaying() {
    return this.current !== null
  }

  /** Each answers whether the egg plays now. */
  readonly requestClickPlay = (commentId?: Id, config?: CommentEggConfig | null) =>
    this.play({ commentId, config, source: 'click' })

  readonly requestLikePlay = (commentId?: Id, config?: CommentEggConfig | null) =>
    this.play({ commentId, config, source: 'like' })

  readonly requestPostPlay = (commentId?: Id, config?: CommentEggConfig | null) => {
    if (commentId === undefined || !config) return false
    if (this.isOnScreen.get(String(commentId))) return this.play({ commentId, config, source: 'post' })
    this.awaited = { commentId, config, source: 'post' }
    return false
  }

  readonly setCommentVisible = (commentId: Id | undefined, isVisible: boolean) => {
    if (commentId === undefined) return
    this.isOnScreen.set(String(commentId), isVisible)
    const { awaited, current } = this
    if (!isVisible && isSameId(current?.commentId, commentId)) this.current = null
    if (isVisible && awaited && isSameId(awaited.commentId, commentId)) {
      this.awaited = null
      this.play(awaited)
    }
  }

  readonly finish = (play: CommentEggPlay) => {
    if (this.current === play) this.current = null
  }

  readonly reset = () => {
    this.current = null
    this.awaited = null
    this.isOnScreen.clear()
  }

  private play({ commentId, config, source }: Asked) {
    // An answer to a like may come when the row has left: nobody would see the egg, nor end it.
    if (this.current || commentId === undefined || !config || this.isOnScreen.get(String(commentId)) === false)
      return false
    this.current = { commentId, config, source }
    return true
  }
}
