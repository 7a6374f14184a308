/*
 * Describes the replies about wishes as shapes, which the requests apply to the data they receive.
 * The types are derived from the shapes, so a field is added in one place and both follow. Readers
 * still have to expect fields that are absent.
 */
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { gossip } from '@/page/record/gossip/Gossip'

/**
 * Serves both the list and the member's own wish, which is why the two can be compared by gid and
 * assist_value.
 */
const rankEntry = record({ gid: id, rank: number, assist_value: number, card: gossip }, 'gid')

/** A place of the ranking; 1 is the best. */
export interface RankEntry extends Shaped<typeof rankEntry> {}

const ownRank = record({ has_published: flag, user_top_wish: rankEntry })

/** How the member does, by their best wish. */
export interface OwnRank extends Shaped<typeof ownRank> {}

const activity = record({ is_in_activity: flag, start_time: text, end_time: text })

export interface WishActivity extends Shaped<typeof activity> {}

/**
 * Both lists of wishes are read with this shape. askWishes takes show_ranking and activity_info
 * from the interns' reply, and webcid from the other.
 */
export const wishCards = record({
  cards: listOf(gossip),
  has_more: flag,
  webcid: text,
  show_ranking: flag,
  activity_info: activity,
})

/**
 * The member's own standing comes beside the list, so it can be present when the list is empty.
 */
export const ranking = record({ ranking: listOf(rankEntry), bottom_info: ownRank })

/** A wish that the server has written for the member. */
export const wishText = record({ content: text })

export interface WishText extends Shaped<typeof wishText> {}

const marqueeWish = record({ id, content: text }, 'content')

export interface MarqueeWish extends Shaped<typeof marqueeWish> {}

export const marquee = record({ wish_list: listOf(marqueeWish), in_intern_circle: flag })

export const openWish = record({ show_guide: flag })

export interface OpenWish extends Shaped<typeof openWish> {}
