import { readUserV3 } from '@/core/member/UserV3'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, listOf, number, text } from '@/core/record/values'
import { headwear } from '@/page/record/person/adornments'

const area = record({ key: text, cnt: number, newcnt: number, txt: text, url: text, showping: text }, 'key')

/** A count of the member's, such as how many have visited the profile. */
export interface CountArea extends Shaped<typeof area> {}

const item = record(
  {
    key: text,
    title: text,
    /** A picture in the place of the title. */
    title_icon: text,
    title_icon_dark: text,
    icon: text,
    icon_dark: text,
    newcnt: number,
    url: text,
    showping: text,
  },
  'key',
)

/** A service in the grid. */
export interface ServiceItem extends Shaped<typeof item> {}

const row = record(
  {
    key: text,
    title: text,
    subtitle: text,
    subtitlecolor: text,
    subicon: text,
    /** The name of its count among the badges. */
    badge_key: text,
    newcnt: number,
    url: text,
    showping: text,
    clickping: text,
  },
  'key',
)

/** An entry in one of the lists. */
export interface EntryRow extends Shaped<typeof row> {}

const rows = listOf(row)

/** Several lists, or the rows of one. */
const lists: Shape<EntryRow[][]> = value => {
  if (!Array.isArray(value)) return undefined
  const all = Array.isArray(value[0]) ? value : [value]
  return all.flatMap(list => {
    const read = rows(list)
    return read?.length ? [read] : []
  })
}

const completion = record({
  headline: text,
  /** In percent. */
  completion_rate: number,
  guide_icon: text,
  /** 0 for none. */
  guide_text: value => text(value || undefined),
  guide_url: text,
  /** Opened just before. */
  guide_ping: text,
})

/** How far the profile is filled in, and what leads on. */
export interface Completion extends Shaped<typeof completion> {}

export const mineRecord = record({
  info: readUserV3,
  headwear,
  profile_completion_data: completion,
  service_count_areas: listOf(area),
  service_content_items: listOf(item),
  card_items: lists,
  /** The two counts that other pages keep on the phone. */
  service_content_items__medal_wall: number,
  service_content_items__medal_activity: number,
  ad: record({ image: text, image_dark: text, title: text, url: text, showping: text }, 'image', 'url'),
  badge: record({ badges: asItCame<Record<string, unknown>>() }),
  new_visitor_count: asItCame<{ new_visitor_count?: unknown } | undefined>(),
  resume_guide_badge: record({ week_visit: number, today_visit: number, total_to_fill: number }),
})

/** All that the me tab shows. */
export interface MineRecord extends Shaped<typeof mineRecord> {}
