import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf, number, text } from '@/core/record/values'

const entrance = record({
  code: text,
  title: text,
  /** Stands in its place while there is something new. */
  active_title: text,
  title_image: text,
  /** Shown large. */
  cnt: number,
  /** How many are new. */
  badge: number,
  dot: number,
  tag: text,
  url: text,
  /** Opened where there is no `url`. */
  schema: text,
  source: text,
})

/** A way from the job tab to something of the member's own, and what is new there. */
export interface GalleryEntrance extends Shaped<typeof entrance> {}

export const galleryEntranceData = record({
  basicInfo: record({ moreSettings: entrance, galleryEntranceSize: number }),
  galleryEntranceConfig: listOf(entrance),
})

export interface GalleryEntranceData extends Shaped<typeof galleryEntranceData> {}

export const mcEntranceConfig = record({
  title: text,
  describe: text,
  dot: number,
  badge: number,
  total_unread: number,
  /** Companies that wait for an answer. */
  unhandled_logo_list: listOf(filledText),
})

/** The way to the opportunities that companies offer. What the server says besides stays. */
export interface McEntranceConfig extends Shaped<typeof mcEntranceConfig> {
  [field: string]: unknown
}
