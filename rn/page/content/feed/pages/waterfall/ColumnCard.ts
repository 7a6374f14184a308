import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { type AdRecord, adRecord, adTrackList } from '@/page/record/ad/AdRecord'
import { type Gossip, gossip } from '@/page/record/gossip/Gossip'

const fields = record({
  /** Of ads: which card draws them. */
  card_type: text,
  is_ai_ad: asItCame<boolean | undefined>(),
  ad_id: id,
  ad_track_list: adTrackList,
  ad_expire_time: number,
  ad_landing_url: text,
  ad_brand: text,
  ad_icon: text,
  ad_desc: text,
  ad_animation_delay: number,
  /** The size of a picture has two names. */
  img_list: listOf(record({ url: text, width: number, height: number, tx: number, ty: number }, 'url')),
})

/** What stands in a list of two columns: an anonymous post, or an ad in the same form. */
export interface ColumnCard extends Omit<Gossip, 'card_type'>, Shaped<typeof fields> {
  /** Its show record has been sent. */
  exposed?: boolean
}

export const readColumnCard = (item: unknown) => (fields(gossip(item)) ?? {}) as ColumnCard

type AdFields = 'template_id' | 'track_list' | 'expire_time' | 'landing_url' | 'brand' | 'icon' | 'extra'

export const readColumnAd = (item: unknown) => readColumnCard(adRecord(item)) as ColumnCard & Pick<AdRecord, AdFields>
