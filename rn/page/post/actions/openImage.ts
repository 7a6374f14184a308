import type { PageContextValue } from '@/core/page/PageContext'
import { previewImages } from '@/core/share/previewImages'
import { forRun } from '@/core/storage/runMemory'
import { getImageActionBarData } from '@/page/post/actions/getImageActionBarData'
import { isOnline } from '@/page/post/actions/isOnline'
import { getDetailSchema } from '@/page/post/actions/openFeedDetail'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostImage } from '@/page/record/feed/PostBlock'

interface Viewing {
  context: PageContextValue
  /** The picture that was tapped. */
  idx: number
  images: readonly PostImage[]
  /** Where the first picture lies on the screen. */
  pageX: number
  pageY: number
  img_width: number
  img_height: number
  /** The size of a cell of the grid. */
  elem_width?: number
  elem_height?: number
  /** Only one row is shown: further pictures lie behind its last one. */
  isHidden?: boolean
  /** The post, whose action bar stands below the pictures. */
  feed_data?: FeedItem
  /** Its own page gives the bar by itself, without a way to where the member is already. */
  actionBarData?: object
}

const viewer = forRun(() => ({ openedAt: 0 }))

/** When the viewer was opened last. It shares the post as it was then. */
export const viewerOpenedAt = () => viewer().openedAt

/** Opens the pictures of a post in the host's viewer, which grows from the tapped one. */
export function openImage({ context, images, isHidden, feed_data: feedData, actionBarData, ...grid }: Viewing) {
  viewer().openedAt = Date.now()
  const bar = () => feedData && getImageActionBarData(feedData, getDetailSchema({ context, feedData }))
  previewImages({
    ...grid,
    react_id: context.react_id,
    images: images.map(image => ({ ...image, x: image.x ?? image.w ?? 0, y: image.y ?? image.h ?? 0 })),
    hideImage: isHidden,
    feedData,
    // One that is on its way can be neither liked nor opened yet.
    actionBarData: isOnline(feedData ?? {}) ? (actionBarData ?? bar()) : undefined,
  })
}
