import { omit } from 'es-toolkit'
import { action, makeObservable, reaction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import { readJson, toJson } from '@/core/host/Json'
import { getCacheKey, setCacheData } from '@/page/content/feed/home/mainFeedCache'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isSameItem } from '@/page/record/feed/feedIds'

/** What a list stamps on its items holds for this run alone. */
const copyOf = <Value>(value: Value) => readJson(toJson(value), value)

/**
 * The first page as the next start will show it. It follows what members do to its posts: a deleted one must not be back
 * then, and a like not be gone.
 */
export class KeptFeeds extends FeedListBase {
  private envelope?: FeedEnvelope
  /** By the items that the list shows: an ad without an id is known by nothing else. */
  private copies = new Map<FeedItem, FeedItem | undefined>()

  /** The key is that of the member who is signed in when the page is kept. */
  constructor(private readonly getKey = () => getCacheKey()) {
    super()
    makeObservable(this, { take: action, add: action })
  }

  /** A first page has come from the server. */
  keep(envelope: FeedEnvelope & { list?: unknown }) {
    this.take({ ...omit(envelope, ['list']), cache_data_time: Date.now() })
    this.save()
  }

  /** The page that an earlier run has kept. */
  take(envelope: FeedEnvelope) {
    this.envelope = envelope
    this.list = copyOf(envelope.feeds) ?? []
    this.copies = new Map(envelope.feeds?.map((item, index) => [item, this.list[index]]))
  }

  /** A post of the member is online. The page may have brought it before the host told. */
  add(post: FeedItem) {
    this.list = [copyOf(post), ...this.list.filter(item => !isSameItem(post)(item))]
    this.save()
  }

  readonly save = () => {
    if (this.envelope) this.write({ ...this.envelope, feeds: [...this.list] }, this.getKey())
  }

  protected write(envelope: FeedEnvelope, key: string) {
    setCacheData(envelope, key)
  }

  /** Answers how to stop. */
  readonly follow = () =>
    hearAll(
      this.listen(),
      imagePreviewChanged.hear(this.actionToImgPreviewChange),
      reaction(
        () => this.list.length,
        (count, before) => count < before && this.save(),
      ),
    )

  override removeItem(item: FeedItem) {
    super.removeItem(this.copies.get(item) ?? item)
  }

  /** What a card brought along belongs to the moment. */
  override insertBelow() {}
}
