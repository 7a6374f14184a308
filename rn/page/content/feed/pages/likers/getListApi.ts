import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { showcaseSummary } from '@/page/record/person/showcaseSummary'

const card = record({
  /** Opens the profile. */
  id,
  name: text,
  avatar: text,
  company: text,
  position: text,
  judge: number,
  mem_id: number,
  mem_st: number,
  trackable_token: text,
})

const labels = listOf(record({ label: text }))

const liker = record(
  {
    id,
    card,
    /** What stands out about the member, by codes. */
    lightdata: listOf(record({ lightid: number })),
    /** How the reader knows the member: one word, or several. */
    tags: (value: unknown) => text(value) ?? labels(value),
    active_text: text,
    showcase: showcaseSummary,
    /** The profile may show the card until it has loaded. */
    inProfileLcpAb: flag,
  },
  'id',
)

export interface FeedLiker extends Shaped<typeof liker> {}

const page = record({ list: listOf(liker), remain: number })

/** A page of those who like the post `fid`. */
export const getListApi = (params: { fid?: string; page?: number; count?: number }) =>
  kel_get('social_feed/feed/v6/like_list', params).then(readAs(page))
