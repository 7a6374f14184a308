/*
 * Draws one row with the publishing time at the left and the interaction counts at the right.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { InteractionCounts } from '@/page/post/InteractionCounts'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const { Row, Time } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 }),
  Time: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** When a product post was published, and how much it was answered. */
export function ProductFeedHeader({ item: { style1, common } }: { item: FeedItem }) {
  const { time_subtitle, subtitle } = style1?.header ?? {}
  // An empty time_subtitle falls through to subtitle as well. With neither, Time stays as an empty
  // text, so space-between still keeps the counts at the right.
  const time = time_subtitle || subtitle
  const { like_cnt, comment_cnt, share_cnt } = common?.action_bar ?? {}
  return (
    <Row>
      <Time numberOfLines={1}>{time ? `${time} 发布` : ''}</Time>
      <InteractionCounts like_cnt={like_cnt} comment_cnt={comment_cnt} share_cnt={share_cnt} />
    </Row>
  )
}
