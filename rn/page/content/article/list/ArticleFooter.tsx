/*
 * Draws the bottom line of an article row: source, number of comments, time and, where `onClose`
 * is given, a close button. It observes the feed through `watchRecord`, so a changed comment count
 * can redraw this line without new props from the row.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import type { ArticleContent } from '@/page/content/article/list/HeadlineFeedItem'

interface Props {
  feed: ArticleContent
  onClose?: () => void
}

/**
 * The automatic margin of `last` takes up the free space, pushing the time and the button after it
 * to the right. The time is drawn even when empty, which keeps the button there.
 */
const { Row, Line, Close } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 }),
  Line: text({ fontSize: 10, lineHeight: 14, color: tokens['common-tertiary'] }, { last: { marginLeft: 'auto' } }),
  Close: touchable({ padding: 2 }),
}))

/**
 * The icon of 10 with a padding of 2 is 14 across; 12 more on each side make 38 to touch.
 */
const aroundClose = { top: 12, right: 12, bottom: 12, left: 12 }

/** Where an article comes from and when, and the way to be rid of it. */
export const ArticleFooter = observer(function ArticleFooter({ feed, onClose }: Props) {
  const { tokens } = useTheme()
  const { source, total_cnt = 0, time_str = '' } = watchRecord(feed)
  return (
    <Row>
      {source?.name ? <Line numberOfLines={1}>{source.name}</Line> : null}
      {total_cnt > 0 ? <Line>{total_cnt}个评论</Line> : null}
      <Line last>{time_str}</Line>
      {onClose ? (
        <Close accessibilityLabel="不感兴趣" hitSlop={aroundClose} pressThrottle={800} onPress={onClose}>
          <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
        </Close>
      ) : null}
    </Row>
  )
})
