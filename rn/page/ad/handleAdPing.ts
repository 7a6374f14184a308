import { isSameId } from '@/core/util/isSameId'
import { adPing } from '@/page/post/ad/adPing'
import type { AdTrackEntry } from '@/page/record/ad/AdRecord'

/** What is told of an ad. */
export const AdTrackEvent = {
  show: 4,
  click: 5,
  downloadStart: 9,
  downloadEnd: 10,
  installStart: 11,
  installEnd: 12,
  open: 13,
  skip: 14,
  close: 15,
  videoLoaded: 16,
  videoQuarter: 17,
  videoHalf: 18,
  videoThreeQuarters: 19,
  videoEnd: 20,
} as const

type TrackList = readonly AdTrackEntry[] | null

/** The addresses of one event. Of two entries for it the later one counts. */
export const getTrackUrls = (track_list: TrackList | undefined, event: number | string): AdTrackEntry =>
  track_list?.findLast(entry => isSameId(entry.event, event)) ?? { event: Number(event), urls: [] }

/** Tells all who want to know of this event. */
export function handleAdPing(event: number | string, track_list?: TrackList, expire_time?: number) {
  for (const url of getTrackUrls(track_list, event).urls ?? []) adPing({ url, expire_time })
}
