/*
 * Shapes for cards whose content is a body, links, small posts, a line of notice or interests, and
 * a plain one for the rest. cardBlocks assigns them to card styles. Small records come first and
 * are built into the blocks below, so their order matters: a const must exist before a block uses
 * it.
 */
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { hotTypeCard, noteLine, postHeader, postImage } from '@/page/record/feed/PostBlock'
import { pings } from '@/page/record/feed/pings'

/**
 * Blocks take this in by shorthand, so its name is also the name of the field that is read.
 */
const imgs = listOf(postImage)

const cardBody = record({ title: text, text, imgs, target: text })

/** A post whose body is a card of its own. */
export const cardBodyBlock = record({
  header: postHeader,
  note: noteLine,
  title: text,
  text,
  imgs,
  /** What the body opens when its card has no target. */
  t: text,
  card: cardBody,
  cards: listOf(cardBody),
  default_show_count: number,
  hot_type_card: hotTypeCard,
})

/**
 * Pings here belong to a single link; those for scrolling lie on the block around it.
 */
const linkEntry = record({
  text,
  vice_text: text,
  hot_icon: text,
  new_icon: text,
  target: text,
  click_pings: pings,
  show_pings: pings,
})

/** Links in two columns, or beside one another. */
export const linksBlock = record({
  title: text,
  style_type: number,
  scroll_ping: text,
  scroll_pings: pings,
  cards: listOf(linkEntry),
})

/**
 * Shared by the carousel and the block of several posts. Its header is a small record of its own,
 * not a `postHeader`.
 */
const smallPost = record({
  header: record({ icon: text, title: text, desc: text }),
  title: text,
  text,
  imgs,
  target: text,
  click_pings: pings,
  show_pings: pings,
})

export const carouselBlock = record({ title: text, icon: text, target: text, cards: listOf(smallPost) })

export const severalPostsBlock = record({
  header: record({ icon: text, text, target: text, click_pings: pings }),
  note: noteLine,
  cards: listOf(smallPost),
  default_show_count: number,
  more_show_pings: pings,
  /** Lies over the card's own style. */
  wrapStyle: record({}),
})

export const noticeLineBlock = record({ rich_text: text, text, rich_text2: text })

const interestTag = record({ text, tag_id: id, click_pings: pings })
/**
 * Closing is recorded for the block as a whole, a tap for the single tag.
 */
export const interestsBlock = record({ title: text, tags: listOf(interestTag), click_close_pings: pings })

/** What the cards without a form of their own have in common. */
export const plainBlock = record({ header: postHeader, title: text, text, imgs, target: text })

/**
 * These types are derived from the shapes: a field added to a record above appears here without a
 * second edit.
 */
export interface CardBody extends Shaped<typeof cardBody> {}
export interface CardBodyBlock extends Shaped<typeof cardBodyBlock> {}
export interface LinkEntry extends Shaped<typeof linkEntry> {}
export interface LinksBlock extends Shaped<typeof linksBlock> {}
export interface SmallPost extends Shaped<typeof smallPost> {}
export interface CarouselBlock extends Shaped<typeof carouselBlock> {}
export interface SeveralPostsBlock extends Shaped<typeof severalPostsBlock> {}
export interface NoticeLineBlock extends Shaped<typeof noticeLineBlock> {}
export interface InterestTag extends Shaped<typeof interestTag> {}
export interface InterestsBlock extends Shaped<typeof interestsBlock> {}
export interface PlainBlock extends Shaped<typeof plainBlock> {}
