import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { isOnWifi } from '@/core/device/isOnWifi'
import { hostView } from '@/core/host/hostView'
import { showDialog } from '@/core/message/showDialog'
import { getResourceUri } from '@/core/share/getResourceUri'
import { AllowPlaySwitch, changeAllowPlay } from '@/page/post/video/AllowPlaySwitch'
import type { SeekTarget } from '@/page/post/video/VideoSurface'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

/** While the video plays, the controls leave it so long after the last touch. */
const controlTime = 3000

/** Older hosts have none. */
const hasPlayer = () => hostView('KTVideoView') !== null

/** A video that fills the page. All times are in seconds. */
export class FullScreenVideoStore {
  videoUrl: string
  duration: number
  currentTime: number
  paused = true
  showVideoControl = false
  /** The picture of the video, until its first frame can be seen. */
  showPoster = true
  playStatus: 'success' | 'error' = 'success'
  playFromBeginning = false
  // Given a value: what has none does not exist on the device, and cannot be observed.
  seek: SeekTarget | undefined = undefined
  readonly rate = 1
  readonly volume = 1
  readonly muted = false
  /** The address of its picture. */
  readonly poster?: string
  private readonly address: string
  private controlTimer?: ReturnType<typeof setTimeout>
  private isInFront = true
  private pausedByHost = false
  private isClosed = false
  /** Whoever taps once more is not asked twice. */
  private isAsking = false
  /** Here or in its card. */
  private hasPlayed: boolean

  constructor({ url, path, cover_url, duration = 0 }: VideoRecord, startTime = 0) {
    this.address = url || (path ? getResourceUri({ path }) : '')
    this.videoUrl = this.address
    this.poster = cover_url
    this.hasPlayed = startTime > 0
    this.duration = duration / 1000
    // One that was seen to its end begins anew. Posts may not say how long theirs is.
    this.currentTime = !duration || startTime < this.duration - 1 ? startTime : 0
    if (this.currentTime > 0) this.seek = { time: this.currentTime, tolerance: 0.5 }
    makeObservable<this, 'play' | 'pause'>(this, {
      videoUrl: observable,
      currentTime: observable,
      paused: observable,
      showVideoControl: observable,
      showPoster: observable,
      playStatus: observable,
      seek: observableRef,
      play: action,
      pause: action,
      pressPlay: action,
      seekTo: action,
      toggleControls: action,
      onHostPause: action,
      onHostResume: action,
      onProgress: action,
      onEnd: action,
      onError: action,
      onReady: action,
    })
    if (!this.videoUrl || !hasPlayer()) {
      this.playStatus = 'error'
      this.showVideoControl = true
    } else if (this.mayPlay) this.paused = false
  }

  private get mayPlay() {
    return this.hasPlayed || AllowPlaySwitch.allow_play
  }

  open = () => {
    this.isClosed = false
    if (this.paused && this.playStatus === 'success') this.playIfAllowed()
  }

  pressPlay = () => {
    if (!hasPlayer()) return
    if (this.playStatus === 'error') {
      this.videoUrl = this.address
      this.playStatus = 'success'
      this.showVideoControl = true
      this.moveTo(0)
    }
    if (!this.paused) this.pause()
    else if (this.mayPlay) this.play()
    else this.playIfAllowed()
  }

  seekTo = (time: number) => {
    this.moveTo(time)
    this.playFromBeginning = false
    this.showControls()
  }

  toggleControls = () => {
    if (this.showVideoControl) this.hideControls()
    else this.showControls()
  }

  onHostPause = () => {
    this.isInFront = false
    this.pausedByHost ||= !this.paused
    this.paused = true
  }

  /** What the member stopped stays as it is. */
  onHostResume = () => {
    this.isInFront = true
    if (this.pausedByHost) this.paused = false
    this.pausedByHost = false
  }

  onProgress = (time: number) => {
    // The player still tells of its end after the start was asked for.
    if (!this.playFromBeginning) this.currentTime = time
  }

  onEnd = () => {
    this.playFromBeginning = true
    this.pause()
  }

  onError = () => {
    this.playStatus = 'error'
    this.pause()
  }

  onReady = () => {
    this.showPoster = false
  }

  close = () => {
    this.isClosed = true
    clearTimeout(this.controlTimer)
  }

  private play() {
    this.hasPlayed = true
    if (this.isInFront) this.paused = false
    else this.pausedByHost = true
    if (this.playFromBeginning) this.moveTo(0)
    this.playFromBeginning = false
    if (this.showVideoControl) this.showControls()
  }

  private pause() {
    this.paused = true
    // One that has ended or failed while the page was covered does not go on at the return.
    this.pausedByHost = false
    this.showControls()
  }

  /** Without a Wi-Fi videos cost data: the member is asked before the first one, once for all of them. */
  private async playIfAllowed() {
    if (this.isAsking) return
    this.isAsking = true
    const isFree = await isOnWifi()
    const isWaiting = !this.isClosed && this.paused
    if (isWaiting && !isFree) return this.askToPlay()
    this.isAsking = false
    if (isWaiting) this.play()
  }

  private askToPlay() {
    runInAction(() => this.showControls())
    showDialog('播放视频', '使用移动网络时，播放视频会消耗流量。', [
      {
        text: '取消',
        style: 'cancel',
        onPress: () => {
          this.isAsking = false
        },
      },
      {
        text: '继续播放',
        onPress: () => {
          this.isAsking = false
          changeAllowPlay(true)
          if (this.paused) this.play()
        },
      },
    ])
  }

  private moveTo(time: number) {
    this.currentTime = time
    this.seek = { time, tolerance: 0 }
  }

  private showControls() {
    clearTimeout(this.controlTimer)
    this.showVideoControl = true
    if (!this.paused) this.controlTimer = setTimeout(() => runInAction(this.hideControls), controlTime)
  }

  private hideControls = () => {
    clearTimeout(this.controlTimer)
    this.showVideoControl = false
  }
}
