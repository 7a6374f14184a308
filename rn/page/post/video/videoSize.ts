import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

interface Size {
  width: number
  height: number
}

const none: Size = { width: 0, height: 0 }

/** The server's sizes are drawn for a screen of 750 pixels, where a unit has two. */
const pixelRatio = 2

/** How large a video stands in a card. One whose size is unknown is not shown. */
export function getVideoSize(video: VideoRecord, listWidth: number, isSquare = false): Size {
  const { width, height, w = 0, h = 0, mode, fixed, max = Number.POSITIVE_INFINITY } = video
  if (width && height) return { width: listWidth, height: (listWidth * height) / width }
  if (Math.min(listWidth, w, h) < 0.01) return none
  // A post on its way does not say yet how large its video is to be.
  if (mode === 0 || mode === '0' || !fixed) return { width: listWidth, height: (listWidth * h) / w }

  const source =
    w > h
      ? { width: Math.min((w * fixed) / h, max), height: fixed }
      : { width: fixed, height: Math.min((h * fixed) / w, max) }
  const shownWidth = Math.min(source.width, listWidth * pixelRatio) / pixelRatio
  return { width: shownWidth, height: isSquare ? shownWidth : source.height / pixelRatio }
}

const upright: Size = { width: 180, height: 240 }
const lying: Size = { width: 240, height: 135 }

/** The same for `FeedVideoPlayer`, whose lists give no measures. */
export function getPlayerSize({ width, height, w = 1, h = 1 }: VideoRecord, playerWidth: number): Size {
  if (Math.min(playerWidth, w, h) < 0.01) return none
  if (width && height) return { width: playerWidth, height: (playerWidth * height) / width }
  return h > w ? upright : lying
}
