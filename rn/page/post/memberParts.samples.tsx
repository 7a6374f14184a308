/*
 * Feeds the sample gallery with the pieces of a post on a member's page: its counts, pictures and
 * quote, including a post without counts and a row that doesn't tell how many pictures are left.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { InteractionCounts } from '@/page/post/InteractionCounts'
import { MemberFeedImages } from '@/page/post/MemberFeedImages'
import { MemberFeedQuote } from '@/page/post/MemberFeedQuote'

/**
 * The number in the query gives each picture an address of its own, though the file is the same.
 */
const images = [1, 2, 3, 4, 5].map(number => ({ url: `/api/pictures/post/51001/1.svg?${number}`, w: 600, h: 600 }))

const samples: Samples[] = [
  samplesOf(InteractionCounts, { 平常: { like_cnt: 128, comment_cnt: 36, share_cnt: 4 }, 没有: {} }),
  samplesOf(MemberFeedImages, {
    五张: { images, list_width: 343 },
    不说还有几张: { images, list_width: 343, is_hidden: false },
  }),
  samplesOf(MemberFeedQuote, { 平常: { quote_card: { card: { title: '删掉四万行代码之后，系统快了三倍' } } } }),
]
export default samples
