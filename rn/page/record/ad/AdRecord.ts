import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { type UnwillEntry, unwillOffer } from '@/page/record/feed/UnwillEntry'

/** The addresses to ask for when an event happens. */
const adTrackEntry = record({ event: number, urls: listOf(text) }, 'event')
export const adTrackList = listOf(adTrackEntry)

const picture = record({ url: text, width: number, height: number }, 'url')

/** A reason without addresses of its own, which might be routes: `unwill_click_ping` tells of them all. */
const withoutPings = ({ click_pings, click_sub_back_pings, sub_items, ...reason }: UnwillEntry): UnwillEntry =>
  sub_items ? { ...reason, sub_items: sub_items.map(withoutPings) } : reason

/** Why the member may not want to see the ad. */
const unwill = record({
  unwill_click_ping: text,
  items: (value: unknown) => unwillOffer({ items: value })?.items?.map(withoutPings),
})

/** "26" and "26a" are 26 too. */
export const templateId: Shape<number> = value => {
  const read = Number.parseInt(text(value) ?? '', 10)
  return Number.isNaN(read) ? undefined : read
}

export const adVideo = record({ url: text, cover_url: text, width: number, height: number, w: number, h: number })

/** The app that an ad offers. */
export const adDownload = record({
  download_type: number,
  url: text,
  app_name: text,
  /** As the host shall read it: some say "46.2M". */
  app_size: id,
  user_rights: text,
  privacy: text,
})

export const adRecord = record({
  id: text,
  ad_id: id,
  template_id: templateId,
  track_list: adTrackList,
  /** After it none of the ad's addresses is asked for. */
  expire_time: number,
  click_coordinate_type: number,
  landing_url: text,
  title: text,
  text,
  brand: text,
  /** All that one in a line of words says. */
  desc: text,
  icon: text,
  ad_mark: flag,
  close: flag,
  img_list: listOf(picture),
  video: adVideo,
  adaptType: number,
  download: adDownload,
  coupon: record({}),
  extra: record({
    unwill,
    click_area: record({ sensitivity: number, title: text }),
    ad_show_delay: number,
  }),
})

/** One ad, as the ad server sends it. */
export interface AdRecord extends Shaped<typeof adRecord> {
  /** The member has closed it where no list lets go of it: it stays closed when its row is drawn anew. */
  isClosed?: boolean
  /** Its show has been told. */
  isShown?: boolean
}
export interface AdTrackEntry extends Shaped<typeof adTrackEntry> {}
