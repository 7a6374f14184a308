import { forRun } from '@/core/storage/runMemory'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { feedKey } from '@/page/record/feed/feedIds'

const ownPrefix = 'feed-'
const stamped = forRun(() => ({ lastKey: 0 }))

/** The key with which the server has sent an item. One that it got here is new with each reply. */
export const sentKeyOf = ({ uuid }: FeedItem) => (uuid?.startsWith(ownPrefix) ? undefined : uuid)

/** Items name the request that brought them in their records. */
export function stampRequest(feeds: readonly FeedItem[] = [], request_id?: string) {
  if (request_id) for (const item of feeds) item.request_id = request_id
}

function stamp(item: FeedItem, request_id?: string) {
  const key = ownPrefix + ++stamped().lastKey
  // A post that went online keeps its hash as its key: another one would draw its card anew.
  if (!Number(item.hash)) item.uuid ??= key
  stampRequest([item], request_id)
}

/** Takes the pages of one list: an item that it has already is dropped, the others are stamped. */
export class FeedIntake {
  readonly taken = new Set<string>()

  take({ feeds = [], request_id }: FeedEnvelope, stamps?: Partial<FeedItem>): FeedItem[] {
    const fresh = feeds.filter(item => this.add(item))
    for (const item of fresh) {
      stamp(item, request_id)
      Object.assign(item, stamps)
    }
    return fresh
  }

  /** Notes an item that came another way. Answers whether it is new; one without an id, such as an ad, always is. */
  add(item: FeedItem) {
    if (item.id === undefined) return true
    const key = feedKey(item)
    const isNew = !this.taken.has(key)
    this.taken.add(key)
    return isNew
  }
}

/** For lists that show whatever comes, repeats too: the page with its items stamped. */
export function updateFeedEnvelopHash<Envelope extends FeedEnvelope>(envelope?: Envelope) {
  const feeds = envelope?.feeds ?? []
  for (const item of feeds) stamp(item, envelope?.request_id)
  return { ...envelope, feeds } as Envelope & { feeds: readonly FeedItem[] }
}
