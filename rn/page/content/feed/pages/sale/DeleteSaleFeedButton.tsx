/*
 * A bin icon that hands its post, together with the page context, to onDeleteSaleFeed.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { onDeleteSaleFeed } from '@/page/content/feed/pages/sale/productFeeds'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * The icon of 16 with 4 of padding on each side takes up 24, and the hitSlop of 8 widens the touch
 * area to 40.
 */
const { Place } = makeParts(() => ({ Place: touchable({ padding: 4 }) }))

/** Of a post that is online, or still in the host's queue. */
export function DeleteSaleFeedButton({ item }: { item: FeedItem }) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const remove = () => {
    // One of the two is enough: a post without an id can go by its hash. With neither, the tap
    // does nothing.
    if (item.id || item.hash) onDeleteSaleFeed(context, item)
  }
  return (
    <Place activeOpacity={1} accessibilityLabel="删除" hitSlop={8} pressThrottle={300} onPress={remove}>
      <IconPicture kind="bin" size={16} color={tokens['common-tertiary']} />
    </Place>
  )
}
