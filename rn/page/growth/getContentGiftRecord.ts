import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

/** Places that nobody has taken yet are empty records. */
const giftGiver = record({ id, name: text, avatar: text })

const giftRecord = record({ data: record({ list: listOf(giftGiver), received_gift_count: number }) })

export interface GiftGiver extends Shaped<typeof giftGiver> {}

interface Content {
  /** 1 for a post, 2 for an anonymous one. */
  content_type: 1 | 2
  content_id?: number | string
}

/** Who gave gifts for a post. The path stands here alone until the server's own is known. */
export const getContentGiftRecord = (content: Content) =>
  kel_get('gift/content_record', content).then(readAs(giftRecord))
