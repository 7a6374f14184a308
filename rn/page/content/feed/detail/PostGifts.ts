import { makeObservable, observable, observableRef } from 'mobx'
import { besideRecord } from '@/core/list/besideRecord'
import { type GiftGiver, getContentGiftRecord } from '@/page/growth/getContentGiftRecord'

interface GiftRecord {
  giftCount: number
  /** Empty records are places that nobody has taken yet. */
  users: readonly GiftGiver[]
}

const places = 5

/** The gifts for the post of a page, as their block draws them. */
export class PostGifts {
  /** Missing until they are known, and after a failure. */
  record: GiftRecord | null = null
  areAwaited = true

  /** 1 for a post, 2 for an anonymous one. */
  constructor(private readonly contentType: 1 | 2) {
    makeObservable(this, { record: observableRef, areAwaited: observable })
  }

  readonly load = besideRecord(
    async (content_id: number | string): Promise<GiftRecord> => {
      const { data = {} } = await getContentGiftRecord({ content_type: this.contentType, content_id })
      const { list, received_gift_count: giftCount = 0 } = data
      const free = Math.max(0, places - (list?.length ?? places))
      return { giftCount, users: [...(list ?? []), ...Array.from({ length: free }, () => ({}))] }
    },
    record => {
      this.record = record ?? null
      this.areAwaited = false
    },
  )
}
