import type { NativeSyntheticEvent, ViewProps } from 'react-native'
import { hostView } from '@/core/host/hostView'

type Handler<Payload = object> = (event: NativeSyntheticEvent<Payload>) => void

export interface SeekTarget {
  /** Both in seconds. */
  time: number
  tolerance: number
}

export interface VideoSurfaceProps extends ViewProps {
  /** The address of the video. */
  source: string
  paused: boolean
  /** A new record moves the video there. */
  seek?: SeekTarget
  muted?: boolean
  volume?: number
  rate?: number
  repeat?: boolean
  resizeMode: 'cover' | 'contain'
  /** Other sounds of the phone go on. */
  disableFocus?: boolean
  mixWithOthers?: boolean
  ignoreSilentSwitch?: boolean
  playInBackground?: boolean
  playWhenInactive?: boolean
  onVideoLoad?: Handler<{ duration: number }>
  onVideoProgress?: Handler<{ currentTime: number }>
  onVideoEnd?: Handler
  onVideoBuffer?: Handler<{ isBuffering: boolean }>
  onVideoError?: Handler
  /** The first frame can be seen. */
  onVideoReady?: Handler
}

/** The host's player. Older hosts have none, and the video's picture stays. */
export function VideoSurface(props: VideoSurfaceProps) {
  const HostView = hostView<VideoSurfaceProps>('KTVideoView')
  return HostView && <HostView {...props} />
}
