export const EVENT_NAMES = {
  FEED_CLICK: 'feed_click',
  FEED_COMMENT: 'feed_comment',
  FEED_LIKE: 'feed_like',
  FEED_SPREAD: 'feed_spread',
  FEED_REFRESH_SHOW: 'feed_refresh_feedshow',
} as const

/** The names of the areas by code, and the codes by name. */
function twoWay<Area extends string>(codes: Record<Area, number>) {
  const names = Object.fromEntries(Object.entries<number>(codes).map(([name, code]) => [code, name as Area]))
  return { ...names, ...codes } as Record<Area, number> & Partial<Record<number, Area>>
}

// Which part of a card was tapped. The lists of the server's reports differ: each card has its own.

export const AdClickArea = twoWay({
  text: 1,
  img: 2,
  header: 3,
  quote_card: 5,
  unwill: 7,
  video: 11,
  content_url: 12,
  global_jump: 16,
  hot_cmt: 17,
  topic: 20,
  vote: 21,
})

export const AppClickArea = twoWay({
  text: 1,
  img: 2,
  header: 3,
  quote_card: 4,
  unwill: 7,
  video: 11,
  hot_cmt: 17,
  topic: 20,
  vote: 21,
})

export const CompanyClickArea = twoWay({ card: 5, title: 50, header: 51, company: 52 })

const contentAreas = {
  text: 1,
  img: 2,
  header: 3,
  quote_card: 4,
  card: 5,
  tag: 6,
  unwill: 7,
  follow_tag: 8,
  button: 9,
  video: 11,
}

export const ClickArea = twoWay({ ...contentAreas, topic_card: 12, gossip_tag: 13, good_cmt: 14, good_cmt_img: 15 })
export const FeedClickArea = twoWay({ ...contentAreas, content_url: 12 })

export const CommentClickArea = twoWay({
  like: 0,
  comment_text: 1,
  comment_reply: 2,
  comment_lv2: 3,
  comment_lv2_more: 4,
  unlike: 5,
  long_press_comment_reply: 6,
})

export const MAIN_FEED_TYPE = [201, 204, 211, 212, 208, 218, 219, 220]
