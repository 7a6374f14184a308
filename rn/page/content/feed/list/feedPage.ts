import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** A page says this of itself alone. What else it says, such as a country, holds for the pages after it too. */
const ofOnePage = { before_id: undefined, request_id: undefined }

/** What the server has answered for a page, as `StorePages` takes it. */
export function feedPage<Envelope extends FeedEnvelope>(envelope: Envelope, page: number) {
  const next = Math.max(page, envelope.page ?? 0) + 1
  return [{ ...ofOnePage, page, ...envelope, list: envelope.feeds }, next] as const
}
