import { action, makeObservable, observable } from 'mobx'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import type { FeedEnvelope } from '@/page/content/record/feed/FeedEnvelope'
import { type FeedIntake, updateFeedEnvelopHash } from '@/page/content/record/feed/FeedIntake'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

type Id = number | string

/** A feed about something that the member chooses, such as a profession or a country. */
export abstract class ChosenFeedStore extends PublishTaskListStore {
  /** Names what members publish from this list. */
  template_id: FeedEnvelope['template_id'] = 0
  /** The posts of the earlier choice are gone, and those of the new one not here. */
  isSwitching = false
  protected override readonly mayHaveNone = true
  /** A page without new posts ends the list, until the member reaches its end once more. */
  protected override readonly mostPages = 1
  /** What the first page was asked for last. */
  private wanted?: Id

  constructor() {
    super()
    makeObservable<this, 'load'>(this, { isSwitching: observable, load: action })
  }

  /** The same as `repeated`, as callers of these lists know it. */
  get feedSet() {
    return this.repeated
  }

  /** Asks for the posts of a choice or, without one, of what the member chose before. */
  protected abstract askFor(choice: Id | undefined, page: number): Promise<FeedEnvelope>

  /** The choice whose posts are listed. */
  protected abstract readonly current?: Id

  /** The first page of a choice says what that is. */
  protected abstract takeChoice(envelope: FeedEnvelope): void

  /** The first load or, as a switch, that of another choice. Answers nothing when it fails. */
  abstract initList(choice?: Id, isSwitch?: boolean): Promise<FeedEnvelope | undefined>

  protected load(choice: Id | undefined, isSwitch: boolean) {
    this.wanted = choice
    this.isSwitching = isSwitch
    return this.loadFirst('')
  }

  /** Loads from its start what was asked for last, be that the first load or a switch. */
  readonly reload = () => this.initList(this.wanted, this.isSwitching)

  readonly refreshData = (tellStart = false) => this.refresh('', tellStart)

  protected override askPage(page: number) {
    return this.askFor(this.isFirstLoading ? this.wanted : this.current, page)
  }

  /** The cards offer neither to delete a post nor to hide it, and no anonymous one counts as the member's own. */
  protected override prepareItems(envelope: FeedEnvelope, intake: FeedIntake) {
    for (const item of updateFeedEnvelopHash(envelope).feeds) {
      delete item.config?.can_delete
      delete item.common?.unwill_v2
      // It may come without a block around it.
      const post: Gossip = item.style44 ?? (item as Gossip)
      delete post.is_my_gossip
      delete post.unwill_v2
    }
    return super.prepareItems(envelope, intake)
  }

  protected override onFirstPage(envelope: FeedEnvelope) {
    // A refresh changes the posts alone, unless it makes up for a first load that has failed.
    if (!this.isFirstLoading && this.loaderStatus !== 'error') return
    this.isSwitching = false
    this.template_id = envelope.template_id
    this.takeChoice(envelope)
  }

  protected override get isFirstLoading() {
    return super.isFirstLoading || this.isSwitching
  }

  protected override beginFirst() {
    if (!this.isSwitching) return super.beginFirst()
    // A next page of the earlier choice may be on its way.
    this.requests.drop()
    this.list = []
    this.remain = 0
    this.loadMoreStatus = 'loading'
    if (this.loaderStatus === 'error') this.loaderStatus = 'loading'
  }

  protected override failFirst(text: string) {
    if (this.isSwitching) this.loadMoreStatus = 'error'
    if (!this.isSwitching || this.loaderStatus === 'loading') super.failFirst(text)
    this.loaderErrorMsg = text
  }
}
