/*
 * Maps the props of the app's video surface onto a video element, and the element's events back
 * onto the app's handlers. Source, sound and looping are plain attributes; position, volume, speed
 * and playing have to be set on the element itself, which the two effects do.
 */
import { useEffect, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native-web'
import type { VideoSurfaceProps } from '@/page/post/video/VideoSurface'

const whole = { position: 'absolute', width: '100%', height: '100%' } as const

/** The host's player, over the browser's own. */
export function VideoView({ source, paused, seek, muted, volume = 1, rate = 1, ...props }: VideoSurfaceProps) {
  const { repeat, resizeMode, onVideoLoad, onVideoProgress, onVideoEnd, onVideoBuffer, onVideoError, onVideoReady } =
    props
  const element = useRef<HTMLVideoElement>(null)
  // Handlers may be absent. Those without a payload still get an empty nativeEvent, so reading a
  // field of it does not fail.
  const tell = <Payload,>(handler: ((event: never) => void) | undefined, payload?: Payload) =>
    handler?.({ nativeEvent: payload ?? {} } as never)

  // Follows the object, not the number: a new object with the same time seeks again. A time of 0
  // works too, as only the object is tested.
  useLayoutEffect(() => {
    const video = element.current
    if (video && seek) video.currentTime = seek.time
  }, [seek])
  // Volume and speed are set before playing starts. A change of either runs the whole effect,
  // which pauses or plays again as paused says.
  useEffect(() => {
    const video = element.current
    if (!video) return
    Object.assign(video, { volume, playbackRate: rate })
    if (paused) video.pause()
    // It may be stopped, or go away, before it has begun.
    else video.play()?.catch(() => {})
  }, [paused, volume, rate])

  return (
    <View style={props.style}>
      <video
        ref={element}
        src={source}
        muted={muted}
        loop={repeat}
        playsInline
        style={{ ...whole, objectFit: resizeMode }}
        onLoadedMetadata={({ currentTarget }) => tell(onVideoLoad, { duration: currentTarget.duration })}
        onLoadedData={() => tell(onVideoReady)}
        onTimeUpdate={({ currentTarget }) => tell(onVideoProgress, { currentTime: currentTarget.currentTime })}
        onWaiting={() => tell(onVideoBuffer, { isBuffering: true })}
        onPlaying={() => tell(onVideoBuffer, { isBuffering: false })}
        onEnded={() => tell(onVideoEnd)}
        onError={() => tell(onVideoError)}
      />
    </View>
  )
}
