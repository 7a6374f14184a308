import { toJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, listOf, number, text } from '@/core/record/values'
import { adDownload, adVideo } from '@/page/record/ad/AdRecord'

export const style1Ad = record({
  show_pings: listOf(text),
  close_pings: listOf(text),
  /** For a tap and for the steps of a download. */
  track_list: listOf(record({ event: number, track_urls: listOf(text) }, 'event')),
  expire_time: number,
  // Sent back with the reason why the ad is not wanted.
  creative_id: asItCame<unknown>(),
  ad_type: asItCame<unknown>(),
  landing_url: text,
  download: adDownload,
  video: adVideo,
})

/** What makes an ad of an ordinary post. */
export interface Style1Ad extends Shaped<typeof style1Ad> {
  /** Its show has been told. */
  isShown?: boolean
  /** The member has closed it, and it has no id by which lists would know it. */
  isClosed?: boolean
}

/** The reason why the member does not want an ad, as the server of feeds takes it. */
export const adReason = <Reason extends object>(reason: Reason, { creative_id, ad_type }: Style1Ad) => ({
  ...reason,
  extra: toJson({ creative_id, ad_type, ad_flow_feedback_close: 1 }),
})
