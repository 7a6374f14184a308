import { useEffect, useState } from 'react'
import type { ColumnEntry } from '@/page/content/feed/pages/waterfall/placeInColumns'
import { preloadFeeds, resetVideoAccelerateCache } from '@/page/content/video/videoPreload'

/** The list has come to rest. */
const settleTime = 200

class VisibleVideos {
  readonly visibleVideoFeedMap = new Map<unknown, ColumnEntry>()
  private settleTimer?: ReturnType<typeof setTimeout>

  readonly show = (entry: ColumnEntry) => {
    if (!entry.video) return
    this.visibleVideoFeedMap.set(entry.id, entry)
    this.settle()
  }

  readonly hide = ({ id }: ColumnEntry) => {
    this.visibleVideoFeedMap.delete(id)
  }

  readonly wait = () => clearTimeout(this.settleTimer)

  readonly settle = () => {
    this.wait()
    this.settleTimer = setTimeout(() => preloadFeeds([...this.visibleVideoFeedMap.values()]), settleTime)
  }

  readonly close = () => {
    this.wait()
    this.visibleVideoFeedMap.clear()
    resetVideoAccelerateCache()
  }
}

/** Has the host load the videos of the cards in view, so that their posts open with them. */
export function useColumnVideos() {
  const [videos] = useState(() => new VisibleVideos())
  useEffect(() => videos.close, [videos])
  return {
    videos,
    listProps: {
      onScrollBeginDrag: videos.wait,
      onScrollEndDrag: videos.settle,
      onMomentumScrollBegin: videos.wait,
      onMomentumScrollEnd: videos.settle,
    },
  }
}
