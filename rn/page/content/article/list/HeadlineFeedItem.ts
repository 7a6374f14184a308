import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { pings } from '@/page/record/feed/pings'

/** Some come as their address alone. */
const picture: Shape<string> = value => text(value) ?? text((value as { turl?: unknown } | null)?.turl)

const tag = record({ name: text, target: text, click_pings: pings, show_pings: pings }, 'name')
export interface ArticleTag extends Shaped<typeof tag> {}

const person = {
  uid: id,
  name: text,
  /** The avatar. */
  src: text,
  position: text,
  mem_st: number,
  mem_id: number,
  judge: number,
  position_judge: number,
}

const recommender = record({
  ...person,
  rec_num: number,
  /** "gold" for one whose recommendations are worth it. */
  rec_user_level: text,
  /** "friend1" for a friend, who needs no introduction. */
  egroup: text,
})
const author = record({ ...person, is_column: flag })
export interface ArticleRecommender extends Shaped<typeof recommender> {}
export interface ColumnAuthor extends Shaped<typeof author> {}

const content = record({
  /** 33 for an article, 52 for one that lies elsewhere; any other is a column. */
  type: number,
  title: text,
  summary: text,
  pics: listOf(picture),
  /** `cont_type` 1 leaves room for one picture alone. */
  source: record({ name: text, cont_type: number }),
  total_cnt: number,
  time_str: text,
  out_link: text,
  target: text,
  /** 1 for a promoted one, whose `promotion_type` may lead elsewhere. */
  ads_label: number,
  promotion_type: number,
  /** 3 for the page of a topic. */
  prefix_type: number,
  data_id: id,
  config: record({ click_pings: pings }),
  company_tags: listOf(tag),
  /** Since the member read last. */
  minutes: number,
  hours: number,
  rec_info: record({
    peer_rec: recommender,
    is_follow: flag,
    column: author,
    abstract: text,
    logo_imgs: listOf(asItCame<unknown>()),
    userRecTag: record({ tips: text, name: text, target: text, click_pings: pings, show_pings: pings }),
  }),
})
export interface ArticleContent extends Shaped<typeof content> {}

export const headlineFeedItem = record({ fid: id, efid: text, feed: content })
export interface HeadlineFeedItem extends Shaped<typeof headlineFeedItem> {}

/** Tells where the member stopped reading, and is no article. */
export const isLastSeen = ({ fid, feed }: HeadlineFeedItem) => fid === undefined && feed?.minutes !== undefined
