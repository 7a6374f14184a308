/*
 * Maps the key of a card style to the shape that reads its block. FeedItem spreads this table into
 * the fields of an item, so a block arrives there under the same key, and an entry added here
 * becomes a field of FeedItem too. Several keys share one shape, such as `postBlock` for style1
 * and style72, so a change to that shape reaches all of them. The keys are not bare numbers, which
 * would be enumerated before the others; so they keep the order written here.
 */
import type { Shape } from '@/core/record/Shape'
import { adRecord } from '@/page/record/ad/AdRecord'
import { styleAdBlock } from '@/page/record/ad/StyleAdBlock'
import {
  cardBodyBlock,
  carouselBlock,
  interestsBlock,
  linksBlock,
  noticeLineBlock,
  plainBlock,
  severalPostsBlock,
} from '@/page/record/feed/contentBlocks'
import { friendsBlock } from '@/page/record/feed/friendsBlock'
import { jobQuestionBlock } from '@/page/record/feed/jobQuestionBlock'
import { postBlock, socialPostBlock } from '@/page/record/feed/PostBlock'
import { friendNoticeBlock, moodBlock, newFriendBlock, noticeBlock, personBlock } from '@/page/record/feed/socialBlocks'
import { gossip } from '@/page/record/gossip/Gossip'

/** The blocks of an item by card style. Of an item that carries several, the first one here counts. */
export const cardBlocks = {
  style1: postBlock,
  style35: gossip,
  style44: gossip,
  style4: personBlock,
  style46: socialPostBlock,
  style34: cardBodyBlock,
  style49: jobQuestionBlock,
  style53: moodBlock,
  style56: noticeBlock,
  style63: friendNoticeBlock,
  style61: plainBlock,
  style57: noticeBlock,
  style64: noticeBlock,
  style65: plainBlock,
  style74: plainBlock,
  style66: plainBlock,
  style72: postBlock,
  style79: postBlock,
  style80: newFriendBlock,

  style8: postBlock,
  style25: severalPostsBlock,
  style26: carouselBlock,
  style32: interestsBlock,
  style33: linksBlock,
  style38: noticeLineBlock,
  style60: postBlock,
  style62: postBlock,
  style70: postBlock,
  style71: postBlock,
  style73: plainBlock,
  style75: postBlock,
  style76: plainBlock,
  style77: plainBlock,
  style78: plainBlock,
  style81: postBlock,
  style83: plainBlock,
  style85: plainBlock,
  style86: plainBlock,
  style87: friendsBlock,
  style88: plainBlock,
  style_circle: plainBlock,
  style_major_circle: plainBlock,
  style_job_apply: plainBlock,
  style_quick_release: plainBlock,

  newAdStyle: adRecord,
  style_ad: styleAdBlock,
} satisfies Record<string, Shape<object>>

/**
 * Follows the table by itself: `satisfies` checks the entries yet keeps the literal keys, where an
 * annotation as Record<string, …> would widen this to string.
 */
export type BlockKey = keyof typeof cardBlocks
