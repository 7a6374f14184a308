import { makeObservable, observableRef, runInAction } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import type { HostParts } from './HostParts'
import { networkOf } from './methods/requests'
import { openTarget } from './openTarget'

/** What the app says of the post whose pictures are shown. An address that is empty is not the member's to use. */
export interface PicturePost {
  /** 1: a post, 2: an anonymous one. */
  type: number
  id: number | string
  /** The post itself, for the page of the share panel. */
  data?: object
  is_praised?: number
  praise_count?: number
  spread_count?: number
  comment_count?: number
  /** "_LIKE_" in it stands for the new state. */
  praise_api_url?: string
  spread_schema?: string
  comment_schema?: string
  toast?: string
}

/** The buttons below the pictures of a post. Every page is told what came of them. */
export class PictureActions {
  constructor(
    public post: PicturePost,
    private readonly host: HostParts,
  ) {
    makeObservable(this, { post: observableRef })
  }

  like = async () => {
    const { praise_api_url, praise_count = 0 } = this.post
    if (!praise_api_url) return this.refuse()
    const is_praised = this.post.is_praised ? 0 : 1
    try {
      const address = AppConfig.online_url + praise_api_url.replace('_LIKE_', String(is_praised))
      const reply = await (await networkOf(this.host)(address, { add_common_params: true })).json()
      if (reply.result !== 'ok') throw new Error(reply.error_msg)
      this.change({ is_praised, praise_count: Math.max(0, praise_count + (is_praised ? 1 : -1)) })
    } catch (error) {
      this.host.overlays.set({ toast: { text: (error as Error).message } })
    }
  }

  share = () => {
    const { spread_schema, type, data } = this.post
    if (!spread_schema) return this.refuse()
    const page_id = this.host.pages.front?.react_id
    openTarget(this.host, spread_schema, { page_id, [type === 2 ? 'gossip' : 'feed']: data })
  }

  comment = () => {
    const { comment_schema } = this.post
    if (comment_schema) openTarget(this.host, comment_schema)
    else this.refuse()
  }

  private refuse() {
    this.host.overlays.set({ toast: { text: this.post.toast || '暂时不能这样做' } })
  }

  private change(changes: Partial<PicturePost>) {
    runInAction(() => {
      this.post = { ...this.post, ...changes }
    })
    const { type, id, is_praised, praise_count, spread_count, comment_count } = this.post
    const counts = { is_praised, praise_count, spread_count, comment_count }
    this.host.emit('img_preview_action_changed', { data: toJson({ type, id, ...counts }) })
  }
}
