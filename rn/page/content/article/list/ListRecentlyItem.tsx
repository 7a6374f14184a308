/*
 * Draws the row that marks where the last reading ended, with the time since then in words; a tap
 * runs the list's `goTopAndRefresh`. As the first row it draws nothing, since no newer article
 * stands above it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import type { HeadlineFeedItem } from '@/page/content/article/list/HeadlineFeedItem'
import refresh from '@/resource/headline/load_new_icon.png'

interface Props {
  feed: HeadlineFeedItem
  pos: number
  goTopAndRefresh: () => void
}

const { Row, Words, Icon } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 40,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ fontSize: 13, color: tokens['common-blue'] }),
  Icon: image({ width: 16, height: 16 }),
}))

export function lastSeenText({ minutes = 0, hours = 0 }: { minutes?: number; hours?: number } = {}) {
  // Missing or zero minutes give the plain text even when hours are 5. Exactly 10 hours are still
  // told in hours, 12 are not.
  if (minutes <= 0 || hours > 10) return '上次看到这里'
  // Hours may be a fraction: 30 minutes with 0.5 hours are told in minutes, 300 with 5 in hours.
  // Nothing is rounded here.
  return hours < 1 ? `${minutes}分钟前看到这里` : `${hours}小时前看到这里`
}

/** Where the member stopped reading. Above it is what has come since then. */
export const ListRecentlyItem = ({ feed, pos, goTopAndRefresh }: Props) =>
  pos === 0 ? null : (
    <Row pressThrottle={800} onPress={goTopAndRefresh}>
      <Words>{lastSeenText(feed.feed)} 点击刷新</Words>
      <Icon source={refresh} />
    </Row>
  )
