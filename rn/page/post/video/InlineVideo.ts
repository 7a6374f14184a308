import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { KeltoNative } from '@/core/host/KeltoNative'
import { forRun } from '@/core/storage/runMemory'
import { isSameId } from '@/core/util/isSameId'
import { getPlayAddress } from '@/page/post/video/getPlayAddress'
import { playedTimes } from '@/page/post/video/playedTimes'
import { playTimeChanged } from '@/page/post/video/playTimeChanged'
import type { SeekTarget } from '@/page/post/video/VideoSurface'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

interface Shown {
  video: VideoRecord
  fid?: number | string
}

/** The one that has the app's only player. */
const stage = forRun((): { holder?: InlineVideo } => ({}))

/** The label leaves the picture so long after the start. */
const labelTime = 3000

/** How a video in a card plays. It has a player from its first play until it is out of sight or another begins. */
export class InlineVideo {
  paused = true
  /** What the player plays. */
  source = ''
  // Given a value: what has none does not exist on the device, and cannot be observed.
  seek: SeekTarget | undefined = undefined
  /** In seconds, as all times here. */
  duration = 0
  currentTime = 0
  showPoster = true
  hideTime = false
  isEnded = false
  /** The network is slower than the video. */
  isBuffering = false
  isPageInFront = true

  private shown: Shown = { video: {} }
  /** What the video was last played from. It outlives the player. */
  private address = ''
  private hideTimer?: ReturnType<typeof setTimeout>
  private stopListening?: () => void

  constructor() {
    makeObservable(this, {
      paused: observable,
      source: observable,
      seek: observableRef,
      duration: observable,
      currentTime: observable,
      showPoster: observable,
      hideTime: observable,
      isEnded: observable,
      isBuffering: observable,
      show: action,
      playVideo: action,
      pauseVideo: action,
      release: action,
    })
  }

  /** The card may have got a newer record of its post, or another post. */
  show(shown: Shown) {
    if (String(shown.fid) !== String(this.shown.fid)) {
      this.release()
      this.address = ''
      this.duration = 0
      this.isEnded = false
      this.currentTime = playedTimes.get(shown.fid)
    }
    this.shown = shown
  }

  playVideo = () => {
    if (!this.paused || !this.isPageInFront) return
    const before = stage().holder
    if (before !== this) before?.release()
    stage().holder = this

    this.paused = false
    this.isEnded = false
    if (this.source || this.currentTime > 0) this.seek = { time: this.currentTime, tolerance: 0.5 }
    if (!this.source) this.load()
    clearTimeout(this.hideTimer)
    this.hideTimer = setTimeout(() => this.set({ hideTime: true }), labelTime)
  }

  pauseVideo = () => {
    if (this.paused) return
    this.paused = true
    this.hideTime = false
    clearTimeout(this.hideTimer)
    this.syncPlayTime()
  }

  /** Gives the player back. The next play goes on where this one stopped. */
  release = () => {
    this.pauseVideo()
    this.source = ''
    this.showPoster = true
    this.isBuffering = false
    if (stage().holder === this) stage().holder = undefined
  }

  /** Tells the other players of the post how far it is. */
  syncPlayTime = () => {
    const { fid, video } = this.shown
    const { currentTime, duration, address } = this
    if (fid === undefined || !(currentTime >= 0 && currentTime <= duration)) return
    const played = KeltoNative.getHttpProxyCacheServerUrl ? { video_url: address || video.url } : { url: video.url }
    playTimeChanged.send({ fid, time: Math.round(currentTime * 1000), ...played })
  }

  addPlayTimeListener = () => {
    this.stopListening ??= playTimeChanged.hear(({ fid, time }) => {
      if (isSameId(fid, this.shown.fid)) this.setTime(time / 1000)
    })
  }

  close = () => {
    this.release()
    this.stopListening?.()
    this.stopListening = undefined
  }

  /** The record for another player, who asks it for the length. */
  withLength = (video: VideoRecord): VideoRecord =>
    this.duration > 0 ? { ...video, duration: video.duration || this.duration * 1000 } : video

  // What the player tells.

  onLoad = (duration: number) => this.set({ duration })
  onReady = () => this.set({ showPoster: false })
  onProgress = (time: number) => this.setTime(time)
  onBuffer = (isBuffering: boolean) => this.set({ isBuffering })
  onEnd = () => {
    this.setTime(0)
    this.pauseVideo()
    this.set({ isEnded: true })
  }

  private async load() {
    const source = await getPlayAddress(this.shown.video)
    // It may have been stopped, or have lost its turn meanwhile.
    if (this.paused || this.source) return
    this.address = source
    if (source) this.set({ source })
    else runInAction(this.release)
  }

  private setTime(currentTime: number) {
    this.set({ currentTime })
    playedTimes.set(this.shown.fid, currentTime)
  }

  private set(changes: Partial<InlineVideo>) {
    runInAction(() => Object.assign(this, changes))
  }
}
