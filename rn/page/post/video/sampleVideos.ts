/*
 * Builds video records that differ in their size fields, cover and address, so that samples can
 * show each way a card is measured, for example by `fixed` and `max` or by `width` and `height`.
 */
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

/**
 * Entries spread this first and then write their own fields, so a later `cover_url: undefined`
 * wins over the one given here.
 */
const clip = (name: string) => ({ url: `/videos/${name}.webm`, cover_url: `/videos/${name}.webp`, duration: 9000 })

/** Videos of the development host, for samples. */
export const sampleVideos = {
  wide: { ...clip('office'), w: 480, h: 270, mode: 0 },
  tall: { ...clip('road'), w: 270, h: 480, fixed: 360, max: 480 },
  square: { ...clip('market'), w: 360, h: 360, fixed: 400, max: 400 },
  withoutPicture: { ...clip('office'), cover_url: undefined, width: 16, height: 9 },
  broken: { url: '/videos/none.webm', cover_url: '/videos/road.webp', w: 480, h: 270, mode: 0, duration: 65_000 },
} satisfies Record<string, VideoRecord>
