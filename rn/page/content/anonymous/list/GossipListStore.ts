import { action, makeObservable, runInAction } from 'mobx'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { isCard, isTargetOf, type RemovedEntry } from '@/page/content/anonymous/list/isTargetOf'
import { addObject, type ScoredObject, takeScore } from '@/page/content/anonymous/list/scores'
import type { HeardEvent } from '@/page/content/feed/list/FeedListBase'
import { PublishTaskListStore } from '@/page/content/feed/list/queue/PublishTaskListStore'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { publishQueueChanged } from '@/page/content/publish/publishListeners'
import { getFormatCard } from '@/page/content/publish/queue/getFormatCard'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getBlockKey, getCardType } from '@/page/record/feed/getCardType'
import { isTaskOnline } from '@/page/record/feed/PublishTaskStatus'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipChange } from '@/page/record/gossip/GossipChange'

/** What the host tells of a post of the member that is on its way. */
interface PublishChange {
  /** "add", "change" or "delete". */
  action?: string
  feeds?: readonly PublishTask[]
  target?: string
}

/** Told after each such change, with the post and the action. */
export type OnPublish = (post: PublishTask, action?: string) => void

/** The whole post as it is now; or an object that it has got; or a score that one of its objects has got. */
export type GossipUpdate = Gossip & ScoredObject

const { GossipPublishTarget, ComposedPublishTarget } = publishTargets

/** A list of anonymous posts. Above them stand the member's own that are on their way, the oldest first. */
export abstract class GossipListStore<
  Envelope extends FeedEnvelope = FeedEnvelope,
> extends PublishTaskListStore<Envelope> {
  constructor() {
    super()
    makeObservable(this, { updateList: action, changePublishGossipStatus: action })
  }

  get publishList() {
    return this.publishFeedList
  }

  set publishList(posts: readonly FeedItem[]) {
    this.pending.rows = posts.toReversed()
  }

  override get publishFeedList() {
    return [...this.pending.rows].reverse()
  }

  /** Of the cards that come between the posts, those that the page has. Others would leave a gap. */
  protected draws(item: FeedItem) {
    return getCardType(item) !== undefined
  }

  protected override listenBesides() {
    return hearGossipRemoved(this.removeGossip)
  }

  protected override prepareItems(envelope: Envelope, intake: FeedIntake) {
    return intake.take({ ...envelope, feeds: envelope.feeds?.filter(item => this.draws(item)) })
  }

  /** For pages that hand over what they hear, also of the member's own posts. */
  override readonly actionToWebviewHandler = (event: HeardEvent, onPublish?: OnPublish) => {
    const change = publishQueueChanged.read(event.data)
    if (!change) this.takeEvent(event)
    else if (isOwnTarget(change.target) && change.feeds?.length) this.takePublishChange(change, onPublish)
  }

  readonly setPublishData = (change: PublishChange, onPublish?: OnPublish) => this.takePublishChange(change, onPublish)

  private takePublishChange({ action, feeds = [], target }: PublishChange, onPublish?: OnPublish) {
    const [post] = target === ComposedPublishTarget ? getFormatCard(feeds, action) : feeds
    if (!post) return
    if (action === 'add') this.addPublishGossip(post)
    if (action === 'change') this.changePublishGossipStatus(post)
    if (action === 'delete') this.delPublishGossip(post)
    onPublish?.(post, action)
  }

  readonly addPublishGossip = (post: PublishTask) => this.onPublishTaskAdd({ feeds: [ownPost(post)] })

  /** It goes on, has failed, or is online: then it stands first in the list. One that was never on its way is ignored. */
  readonly changePublishGossipStatus = (post: PublishTask) => {
    if (!this.pending.rows.some(this.pending.isOf(post))) return
    if (isTaskOnline(post.local_task_status)) this.onPublishTaskSuccess([ownPost(post)])
    else this.pending.change(post, () => ownPost(post))
  }

  /** The host may be late: then the post is in the list already. */
  readonly delPublishGossip = (post: PublishTask) => {
    this.onPublishTaskDelete([post])
    const isGone = this.pending.isOf(post)
    if (this.list.some(isGone)) runInAction(() => (this.list = this.list.filter(item => !isGone(item))))
  }

  readonly updateActionData = (change: GossipChange) => this.updateGossipFeedAction(change)

  override updateGossipFeedVote(post: GossipUpdate) {
    this.updateList(post)
  }

  readonly updateList = (update: GossipUpdate) => {
    const isMeant = (item: FeedItem) => isSameId(item.id, update.id) || isSameId(item.hash, update.hash)
    const pending = this.pending.rows.find(isMeant)
    if (pending) return replaceEntry(pending, update)

    const shown = this.list.find(item => isPlain(item) && isMeant(item)) as Gossip | undefined
    // A feed may show the post in a block of its own.
    if (!shown) super.updateGossipFeedVote(update)
    if (shown?.vote && update.vote) return changeRecord(shown, () => (shown.vote = update.vote))
    if (shown && update.scoring_object) return addObject(shown, update)
    if (shown) replaceEntry(shown, update)
    takeScore(this.list, update)
  }

  override deleteGossip(target: RemovedEntry) {
    const isGone = isTargetOf(target)
    if (this.list.some(isGone)) this.list = this.list.filter(item => !isGone(item))
    this.pending.keep(post => !isGone(post))
  }
}

const isOwnTarget = (target?: string) => target === GossipPublishTarget || target === ComposedPublishTarget

const ownPost = (post: PublishTask): PublishTask => ({ ...post, is_my_gossip: 1 })

/** Neither a card between the posts nor one under a real name, which may have the same number. */
const isPlain = (item: FeedItem) => !isCard(item) && !getBlockKey(item)

/** The card stays the same one, which was seen once, names its request, and knows the post in the host's queue. */
function replaceEntry(item: FeedItem, update: Gossip) {
  const { uuid, request_id, tag, hash, is_my_gossip, local_task_status } = item as Gossip
  const { exposed } = item
  changeRecord(item as Record<string, unknown>, shown => {
    for (const name of Object.keys(shown)) delete shown[name]
    Object.assign(shown, { hash, is_my_gossip, local_task_status }, update, { uuid, request_id, tag, exposed })
  })
}
