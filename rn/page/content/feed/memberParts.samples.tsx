/*
 * Lists two feed parts with fixed props for the samples: the counts both filled and empty, the
 * quote with one titled card.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { InteractionCounts } from '@/page/content/feed/InteractionCounts'
import { MemberFeedQuote } from '@/page/content/feed/MemberFeedQuote'

const samples: Samples[] = [
  samplesOf(InteractionCounts, { 平常: { like_cnt: 128, comment_cnt: 36, share_cnt: 4 }, 没有: {} }),
  samplesOf(MemberFeedQuote, { 平常: { quote_card: { card: { title: '删掉四万行代码之后，系统快了三倍' } } } }),
]
export default samples
