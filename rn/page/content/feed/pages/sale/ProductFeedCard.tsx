/*
 * Draws one product post for its seller: publishing banner, header, text, media, quote, and a foot
 * with visitors and delete. The post is shared and changed in place, so the drawn fields are read
 * through watchRecord and not straight from the prop. That visitors or the success banner were
 * seen is only reported through the two callbacks; the page's handlers then alter the post.
 */
import { observer } from 'mobx-react-lite'
import { useWindowDimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { DeleteSaleFeedButton } from '@/page/content/feed/pages/sale/DeleteSaleFeedButton'
import { ProductFeedHeader } from '@/page/content/feed/pages/sale/ProductFeedHeader'
import type { VisitedFeed } from '@/page/content/feed/pages/sale/productFeedList'
import { openFeedVisitor, STATUS_INFO } from '@/page/content/feed/pages/sale/productFeeds'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { checkOnline, isOnline } from '@/page/post/actions/isOnline'
import { openFeedDetail } from '@/page/post/actions/openFeedDetail'
import { CardText } from '@/page/post/blocks/text/CardText'
import { MemberFeedImages } from '@/page/post/MemberFeedImages'
import { MemberFeedQuote } from '@/page/post/MemberFeedQuote'
import { MemberFeedVideo } from '@/page/post/MemberFeedVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  item: VisitedFeed
  onVisitorsSeen: (fid: FeedItem['id']) => void
  onSuccessSeen: (fid: FeedItem['id']) => void
}

const { Card, Foot, Visitors, VisitorsText, Dot } = makeParts(tokens => ({
  Card: touchable({
    gap: 8,
    marginHorizontal: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 4 }),
  Visitors: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: tokens['common-blue-bg'],
  }),
  VisitorsText: text({ fontSize: 12, lineHeight: 17, fontWeight: '600', color: tokens['common-blue'] }),
  Dot: view({ width: 6, height: 6, borderRadius: 3, backgroundColor: tokens['common-red'] }),
}))

/** A post that advertises a product: how it fares, and who has seen it. */
export const ProductFeedCard = observer(function ProductFeedCard({ item, onVisitorsSeen, onSuccessSeen }: Props) {
  const context = usePageContext()
  // Leaves out the card's side margins and padding, 2 × 12 + 2 × 12 = 48; a window 375 wide leaves
  // 327 for the media.
  const list_width = useWindowDimensions().width - 48
  const {
    id,
    hash,
    style1,
    local_task_status = 0,
    local_task_target,
    publish_progress,
    has_new_visit,
  } = watchRecord(item)
  // A post without a queue status counts as status 0 here. The success banner also needs
  // local_task_target, which the page's handler resets once the banner has finished, so that it is
  // not shown again.
  const banner = STATUS_INFO[local_task_status]
  const open = useTapOnce(() => {
    // A post that fails checkOnline does not get its detail page opened.
    if (checkOnline(item)) openFeedDetail({ context, feedData: item })
  })
  const openVisitors = useTapOnce(() => {
    // Marked as seen before the visitor page opens, so the red dot does not wait for the member to
    // come back.
    onVisitorsSeen(id)
    openFeedVisitor(context.react_id, id)
  })
  // In the foot, an empty Foot stands in when the visitors button is missing; with space-between,
  // the delete button would otherwise slide to the left edge.
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={open}>
      {banner && (banner.type !== 'success' || local_task_target) ? (
        <PublishStatusView
          hash={hash}
          local_task_status={local_task_status}
          publish_progress={publish_progress}
          publish_sending_msg={banner.text}
          publish_error_msg={banner.text}
          publish_tip={banner.text}
          onFinish={() => onSuccessSeen(id)}
        />
      ) : null}
      <ProductFeedHeader item={item} />
      {style1?.text ? (
        <CardText text={style1.text} fontSize={15} lineHeight={22} numberOfLines={4} onPress={open} />
      ) : null}
      <MemberFeedImages images={style1?.imgs} list_width={list_width} styles={close} />
      <MemberFeedVideo feed={item} video={style1?.video} list_width={list_width} />
      <MemberFeedQuote feed={item} quote_card={style1?.quote_card} />
      <Foot>
        {isOnline(item) && id ? (
          <Visitors accessibilityLabel={has_new_visit ? '查看访客，有新访客' : '查看访客'} onPress={openVisitors}>
            <VisitorsText>查看访客</VisitorsText>
            {has_new_visit ? <Dot /> : null}
          </Visitors>
        ) : (
          <Foot />
        )}
        <DeleteSaleFeedButton item={item} />
      </Foot>
    </Card>
  )
})

/**
 * The card's gap of 8 already parts the images from the text, so they bring no top margin of their
 * own.
 */
const close = { marginTop: 0 }
