import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'

export const adTemplateData = record({
  /** 8 to 11: its layout. */
  template_id: number,
  img_list: listOf(text),
  content: text,
  ad_url: text,
  ad_mark: flag,
  close: flag,
  /** Of the picture. */
  w: number,
  h: number,
  adaptType: number,
  track: record({
    /** The ad's own address. The others belong to those who measure for the advertiser. */
    base_url: text,
    third_party_imp_list: listOf(text),
    third_party_click_list: listOf(text),
    third_party_close_list: listOf(text),
  }),
})

/** One ad beside a content, as the older servers send it. */
export interface AdTemplateData extends Shaped<typeof adTemplateData> {
  isClosed?: boolean
  /** Its arrival was told, and later its show. */
  isAnnounced?: boolean
  isShown?: boolean
}
