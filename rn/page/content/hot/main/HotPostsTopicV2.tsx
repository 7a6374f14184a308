/*
 * Draws one row of the rank in one of two ways. An ad in the live list goes to `AdTopic`, which
 * leaves taps and visibility to the ad hooks; all else goes to `PlainTopic`, which tracks the tap
 * and opens the topic's target. An ad in a picture is a plain row too, with the mark where the
 * rank would be.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { AdCardHandle } from '@/page/ad/AdItem'
import { useAdCard } from '@/page/ad/card/useAdCard'
import { useAdInView } from '@/page/ad/useAdInView'
import type { HotTopic } from '@/page/content/hot/hotApi'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import { HotInfoICon } from '@/page/post/HotInfoICon'
import { Rank } from '@/page/post/Rank'

interface Props {
  /** In the rank, from 0. */
  position: number
  feedData: HotTopic
  extraFeedInfo?: ExtraFeedInfo
  /** It stands in a picture, which nobody taps. */
  isViewShot?: boolean
}

const { Row, Title, Info, Mark } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ flexShrink: 1, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
  Info: text({ marginLeft: 'auto', fontSize: 12, color: tokens['common-tertiary'] }),
  // As wide as a place in the rank, which an ad has not.
  Mark: text({ width: 20, fontSize: 10, textAlign: 'center', color: tokens['common-tertiary'] }),
}))

/**
 * A long title gives way, as it may shrink; the icon keeps its width.
 */
const inLine = { marginTop: 0, flexShrink: 0 }

/** A topic of the hot list. */
export const HotPostsTopicV2 = (props: Props) =>
  props.feedData.is_ad === 1 && !props.isViewShot ? <AdTopic {...props} /> : <PlainTopic {...props} />

/**
 * Calls no ad hooks, so that a picture of the list does not bring an ad to life a second time.
 */
function PlainTopic({ position, feedData, extraFeedInfo, isViewShot }: Props) {
  const context = usePageContext()
  const { id, title, target, hot_info, hot_type_card, is_ad } = feedData
  const open = () => {
    // `id` and `position` come last, so that fields of the same name in `extraFeedInfo` cannot
    // replace them. The first topic is reported as position 0.
    trackEvent('hotpost_list.topic.click', { ...extraFeedInfo, id, position })
    openSchemaThrottle(context, target)
  }
  // `isViewShot` is undefined in the live list, which leaves the row open to taps.
  return (
    <Row activeOpacity={0.9} pressThrottle={500} disabled={isViewShot} onPress={open}>
      {is_ad === 1 ? <Mark>广告</Mark> : <Rank position={position} />}
      <Title numberOfLines={1}>{title}</Title>
      <HotInfoICon hot_type_card={hot_type_card} style={inLine} />
      <Info>{hot_info}</Info>
    </Row>
  )
}

/**
 * A component of its own because hooks may not be called conditionally: the choice between ad and
 * topic is made before either one renders.
 */
const AdTopic = observer(function AdTopic({ feedData }: Props) {
  const handle = useRef<AdCardHandle>(null)
  const { ad, root, onPressCard } = useAdCard({ ref: handle, data: feedData, leavesAlone: true })
  useAdInView(handle, root)
  // `root` has to sit on a view around the whole row: it comes from `useAdCard` and is what
  // `useAdInView` is given to watch. The title falls back on the topic's own when the ad has none.
  return (
    <View ref={root}>
      <Row activeOpacity={0.9} onPress={onPressCard}>
        <Mark>广告</Mark>
        <Title numberOfLines={1}>{ad.title ?? feedData.title}</Title>
        <Info>{ad.brand}</Info>
      </Row>
    </View>
  )
})
