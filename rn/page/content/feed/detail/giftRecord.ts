import { type GiftGiver, getContentGiftRecord } from '@/page/growth/getContentGiftRecord'

export interface GiftRecord {
  giftCount: number
  /** Empty records are places that nobody has taken yet. */
  users: readonly GiftGiver[]
}

const places = 5

/** The gifts for a post, 2 an anonymous one, as their block draws them. */
export async function fetchGiftRecord(content_id: number | string, content_type: 1 | 2 = 1): Promise<GiftRecord> {
  const { data: { list, received_gift_count: giftCount = 0 } = {} } = await getContentGiftRecord({
    content_type,
    content_id,
  })
  const free = Math.max(0, places - (list?.length ?? places))
  return { giftCount, users: [...(list ?? []), ...Array.from({ length: free }, () => ({}))] }
}
