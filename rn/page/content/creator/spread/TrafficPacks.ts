import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { broadcastOf } from '@/core/events/broadcastOf'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number } from '@/core/record/values'
import { spreadFidApi } from '@/page/content/creator/api/spreadApi'
import { getListApi as getSpreadLog } from '@/page/content/creator/api/spreadLogApi'
import { accepted, readAnswer } from '@/page/content/creator/readAnswer'
import { spreadLog } from '@/page/content/creator/spread/spreadLog'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const target = record({ fid: id, src_type: number }, 'fid', 'src_type')

/** What a pack is given to. Anonymous posts are numbered by themselves: without their type another post would get it. */
interface SpreadTarget extends Shaped<typeof target> {}

/** "unsure": nobody knows whether the server has spent the pack. */
type SpreadState = 'free' | 'sending' | 'spent' | 'tooOld' | 'unsure'

export interface SpreadItem extends FeedItem {
  /** 1: it has got a pack; 2: it is too old for one. */
  spread_status?: number | string
}

/** A post of the member has got a traffic pack. */
export const packSpent = broadcastOf({ action: 'creator_pack_spent', data: target })

const targetOf = ({ id = '', style44 }: FeedItem): SpreadTarget =>
  style44 ? { fid: style44.id ?? '', src_type: 2 } : { fid: id, src_type: 1 }

const keyOf = ({ fid, src_type }: SpreadTarget) => `${src_type}_${fid}`

const states: Record<string, SpreadState> = { 1: 'spent', 2: 'tooOld' }

/** Gives traffic packs to posts. What is known here counts more than a list that was asked for earlier. */
export class TrafficPacks {
  /** The post of which the member is asked whether it shall get one. */
  chosen?: SpreadItem = undefined
  private readonly known = observable.map<string, SpreadState>()

  constructor() {
    makeObservable(this, { chosen: observableRef })
  }

  readonly choose = (post?: SpreadItem) =>
    runInAction(() => (this.chosen = post && this.stateOf(post) === 'free' ? post : undefined))

  readonly listen = () => packSpent.hear(spent => this.set(spent, 'spent'))

  stateOf(post: SpreadItem): SpreadState {
    return this.known.get(keyOf(targetOf(post))) ?? states[String(post.spread_status)] ?? 'free'
  }

  readonly spend = async (post: SpreadItem) => {
    if (this.stateOf(post) !== 'free') return
    const target = targetOf(post)
    this.set(target, 'sending')
    try {
      accepted(await spreadFidApi(target.fid, target.src_type))
      this.finish(target)
    } catch (error) {
      await this.settle(target, error)
    }
  }

  /** Looks once more for a pack of which nobody knows whether it was spent. */
  readonly check = async (post: SpreadItem) => {
    if (this.stateOf(post) !== 'unsure') return
    const target = targetOf(post)
    this.set(target, 'sending')
    await this.settle(target)
  }

  /** An answer may be lost after the pack was spent: before it can be tried again, the log has to say that it was not. */
  private async settle(target: SpreadTarget, reason?: unknown) {
    try {
      const { data } = await getSpreadLog().then(readAnswer(spreadLog))
      if (!data) throw new TypeError('The reply has no log')
      if (data.some(entry => keyOf(entry) === keyOf(target))) return this.finish(target)
      runInAction(() => this.known.delete(keyOf(target)))
      toast_error_handler(reason ?? '流量包没有使用，可以再试一次')
    } catch (error) {
      this.set(target, 'unsure')
      toast_error_handler(reason ?? error)
    }
  }

  private finish(target: SpreadTarget) {
    this.set(target, 'spent')
    packSpent.send(target)
    toast('已使用流量包，更多人会看到这条内容')
  }

  private set(target: SpreadTarget, state: SpreadState) {
    runInAction(() => this.known.set(keyOf(target), state))
  }
}
