/*
 * Keeps the videos of the cards in view and has them preloaded once the list has rested for 200
 * ms. Cards report through show and hide, and the scroll handlers stop or restart the same timer.
 */
import { useEffect, useState } from 'react'
import { type ColumnEntry, getEntryKey } from '@/page/content/feed/pages/waterfall/placeInColumns'
import { preloadFeeds, resetVideoAccelerateCache } from '@/page/post/video/videoPreload'

/** The list has come to rest. */
const settleTime = 200

class VisibleVideos {
  readonly visibleVideoFeedMap = new Map<string, ColumnEntry>()
  private settleTimer?: ReturnType<typeof setTimeout>

  readonly show = (entry: ColumnEntry) => {
    // Cards without a video never enter the map, so they cause no preload.
    if (!entry.video) return
    this.visibleVideoFeedMap.set(getEntryKey(entry), entry)
    this.settle()
  }

  readonly hide = (entry: ColumnEntry) => {
    this.visibleVideoFeedMap.delete(getEntryKey(entry))
  }

  readonly wait = () => clearTimeout(this.settleTimer)

  readonly settle = () => {
    this.wait()
    // The map is read when the timer fires, so cards hidden during the wait are left out.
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
  // Runs close on unmount, which stops a pending preload and empties the map.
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
