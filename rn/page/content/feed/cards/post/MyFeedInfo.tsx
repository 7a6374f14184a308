/*
 * Draws one row with the time of a post on the left and its read count on the right. The count
 * takes one of two forms: a tappable pill that opens the gift dialog, if the post has
 * `flow_enabled` and the caller didn't ask for the plain form, or else bare text. Both get their
 * words from `readings`, so a negative count reads the same in either.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePageContext } from '@/core/page/PageContext'
import { formatNum } from '@/core/util/counts'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openGiftDialog } from '@/page/growth/openGiftDialog'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'
import heat from '@/resource/feed/post/heat.png'

interface Props {
  feed: FeedItem
  post: Pick<PostBlock, 'header' | 'flow_enabled'>
  /** Goes with the record that promotion was offered. */
  pingParams?: Record<string, unknown>
  /** The exact count, and no way to more readers. */
  isPlain?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The badge is placed absolutely and sticks out past the pill's top right corner, so it takes no
 * room in the row.
 */
const { Row, Note, Pill, Count, Badge } = makeParts((tokens, isDark) => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 }),
  Note: text({ fontSize: 14, fontWeight: '400', color: tokens['common-tertiary'] }),
  Pill: touchable({
    padding: 7,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: isDark ? tokens['common-disabled'] : 'rgba(0, 0, 0, .12)',
    borderRadius: 106,
  }),
  Count: text({ fontSize: 10, lineHeight: 14, color: tokens['common-primary'] }),
  Badge: image({ position: 'absolute', top: -6, right: -8, width: 22, height: 12 }),
}))

/** When the member's own post was written and how often it was read. Some can be brought to more readers. */
export function MyFeedInfo({ feed, post: { header, flow_enabled }, pingParams, isPlain, style }: Props) {
  const { react_id } = usePageContext()
  // A missing count becomes 0 and is shown as such; only a negative one means that reads weren't
  // counted.
  const { views = 0 } = feed.common?.action_bar ?? {}
  // With `isPlain`, 12345 and the unit '次阅读' give '12345次阅读'; otherwise `formatNum` writes the
  // number. For -1 the unit is dropped.
  const readings = (unit: string) => (views < 0 ? '未统计阅读数' : `${isPlain ? views : formatNum(views)}${unit}`)
  const sendGift = useTapOnce(() => openGiftDialog({ react_id, type: 'realname', contentId: feed.id }))
  return (
    <Row style={style}>
      <Note>{header?.time_subtitle}</Note>
      {flow_enabled && !isPlain ? (
        <ExposureTracker event="creator_content.main.to_heat.show" once click={false} extra={pingParams}>
          <Pill activeOpacity={1} onPress={sendGift}>
            <Count>{readings('阅读')}</Count>
            <Badge source={heat} />
          </Pill>
        </ExposureTracker>
      ) : (
        <Note>{readings('次阅读')}</Note>
      )}
    </Row>
  )
}
