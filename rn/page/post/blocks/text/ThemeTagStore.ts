import { debounce } from 'es-toolkit'
import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { type Opener, openSchemaThrottle } from '@/core/navigation/openSchema'
import { record } from '@/core/record/record'
import { id, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import type { RequestError } from '@/core/request/RequestError'
import { logSchema } from '@/core/tracking/pingUrls'
import { isSameId } from '@/core/util/isSameId'
import type { ThemeTag } from '@/page/record/feed/PostBlock'

/** The member follows a theme from now on, or no longer. */
export const themeFollowed = inOrder(
  'tag_id',
  broadcastOf({
    tag: 'feed_theme_followed',
    data: record({ tag_id: id, state: number, sent_at: number }, 'tag_id', 'state'),
  }),
)

const alreadyDone = 21010

/** The theme under a post, and whether the member follows it. */
export class ThemeTagStore {
  data: ThemeTag
  is_follow: number
  follow_status: 'idle' | 'fetching' = 'idle'
  /** False while the tag still shows that the theme has just been followed. */
  animating_finish = true

  private wanted = 0

  constructor(data: ThemeTag) {
    this.data = data
    this.is_follow = data.is_follow ?? 0
    makeObservable(this, {
      data: observableRef,
      is_follow: observable,
      follow_status: observable,
      animating_finish: observable,
      onFollowFinish: action,
      onAnimationFinish: action,
      onThemeFollowed: action,
    })
  }

  get text() {
    return this.data.text
  }

  get icon() {
    return this.data.icon
  }

  get slogan() {
    return this.data.slogan
  }

  get slogan_color() {
    return this.data.slogan_color
  }

  get background_color() {
    return this.data.background_color || '#999EAA1F'
  }

  get show_tag() {
    return Boolean(this.text)
  }

  get show_follow_status() {
    const { force_hide_focus = 1 } = this.data
    return !this.is_follow && !force_hide_focus
  }

  /** Opens the theme, once for several quick taps. */
  readonly onTagPress = debounce(
    (opener: Opener) => {
      logSchema(opener, this.data.click_pings)
      openSchemaThrottle(opener, this.data.target)
    },
    250,
    { edges: ['leading'] },
  )

  /** Asks to follow the theme, or to follow it no longer. `done` comes after a success, and calls `onFollowFinish`. */
  readonly onClickFollow = async (done: () => void) => {
    if (this.follow_status === 'fetching') return
    logSchema('', this.data.follow_pings)
    this.wanted = this.is_follow ? 0 : 1
    runInAction(() => {
      this.follow_status = 'fetching'
    })
    try {
      await kel_get('feed/v5/follow_theme', { theme_id: this.data.id, follow: this.wanted })
    } catch (error) {
      if (Number((error as RequestError).err_code) !== alreadyDone) {
        toast_error_handler(error)
        runInAction(() => {
          this.follow_status = 'idle'
        })
        return
      }
    }
    done()
  }

  onFollowFinish() {
    this.follow_status = 'idle'
    this.setFollow(this.wanted)
    const { id } = this.data
    if (id !== undefined) themeFollowed.send({ tag_id: id, state: this.wanted })
  }

  onAnimationFinish() {
    this.animating_finish = true
  }

  /** Takes what the page or its list has heard. */
  onActionToWebView(payload: unknown) {
    const change = themeFollowed.read(payload)
    if (change) this.onThemeFollowed(change)
  }

  onThemeFollowed({ tag_id, state }: { tag_id: number | string; state: number }) {
    if (state !== this.is_follow && isSameId(tag_id, this.data.id)) this.setFollow(state)
  }

  private setFollow(state: number) {
    // The post's own record too: a card that is made anew from it knows.
    this.data.is_follow = state
    this.is_follow = state
    this.animating_finish = false
  }
}
