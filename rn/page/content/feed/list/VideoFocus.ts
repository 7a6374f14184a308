import { Dimensions } from 'react-native'
import { AllowPlaySwitch } from '@/page/post/video/AllowPlaySwitch'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'

export interface VideoInView {
  /** The card may have got it since, or given it up. */
  getVideo: () => InlineVideoHandle | null | undefined
  /** Ads start by themselves; other videos once the member has agreed to it. */
  isAd: boolean
}

interface Measured extends VideoInView {
  video: InlineVideoHandle
  /** From the middle of the screen. */
  distance: number
}

/** Of the videos that a list shows, the one nearest to the middle of the screen plays. */
export class VideoFocus {
  private videos: readonly VideoInView[] = []
  private isScrolling = false
  /** Answers to earlier measurements are void. */
  private latest = {}

  show(videos: readonly VideoInView[]) {
    this.videos = videos
    this.latest = {}
    this.resume()
  }

  readonly startScrolling = () => {
    this.isScrolling = true
  }

  readonly stopScrolling = () => {
    this.isScrolling = false
    this.resume()
  }

  /** Looks again which is the nearest. */
  resume() {
    if (this.isScrolling || this.videos.length === 0) return
    const pass = {}
    this.latest = pass
    const { height: screen } = Dimensions.get('screen')
    const videos = this.videos.flatMap(shown => {
      const video = shown.getVideo()
      return video ? { ...shown, video } : []
    })
    const measured: Measured[] = []

    const note = (result: Measured) => {
      measured.push(result)
      if (this.latest === pass && !this.isScrolling && measured.length === videos.length) choose(measured)
    }
    for (const shown of videos) {
      const view = shown.video.getNode()
      if (!view) note({ ...shown, distance: Number.POSITIVE_INFINITY })
      else
        view.measureInWindow((_x, top, _width, height) =>
          note({ ...shown, distance: Math.abs(screen / 2 - (top + height / 2)) }),
        )
    }
  }
}

function choose(measured: Measured[]) {
  const [nearest, ...others] = measured.sort((one, other) => one.distance - other.distance)
  // Before the next one plays, or both would for a moment.
  for (const { video } of others) video.pauseVideo()
  if (nearest && (nearest.isAd || AllowPlaySwitch.allow_play)) nearest.video.playVideo()
}
