/*
 * Draws what the state of an InlineVideo asks for and hands the events of the surface back to it.
 * A source brings the surface into being, its ready event takes the picture away, and release
 * empties the source and brings the picture back. Later layers lie over earlier ones, with the
 * play icon and the time raised above the rest by their zIndex.
 */
import { observer } from 'mobx-react-lite'
import type { ImageStyle, StyleProp } from 'react-native'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, part, text, view } from '@/components/parts/Part'
import { formatTime } from '@/core/util/formatTime'
import type { InlineVideo } from '@/page/post/video/InlineVideo'
import { VideoSurface } from '@/page/post/video/VideoSurface'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'
import again from '@/resource/video/again.png'
import play from '@/resource/video/play.png'

interface Props {
  player: InlineVideo
  video: VideoRecord
  /**
   * Sets the volume to 0 as well.
   */
  muted?: boolean
  /** Starts anew at its end. */
  repeat?: boolean
  playIconStyle?: StyleProp<ImageStyle>
}

/**
 * Pins a layer to all four sides, so that the layers cover one another exactly.
 */
const whole = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
/**
 * PlayIcon starts at 50% and is pulled back by 22, half of this 44, to sit in the middle. A new
 * size needs new margins there; EndIcon is centred by its veil.
 */
const icon = { width: 44, height: 44 } as const

const { Surface, Poster, Ground, PlayIcon, Time, Veil, Waiting, EndIcon } = makeParts(() => ({
  Surface: part(VideoSurface, whole),
  Poster: netImage(whole),
  // Of a video without a picture.
  Ground: view({ ...whole, backgroundColor: '#2a2c35' }),
  PlayIcon: image({
    ...icon,
    position: 'absolute',
    top: '50%',
    left: '50%',
    zIndex: 10,
    marginTop: -22,
    marginLeft: -22,
    backgroundColor: 'transparent',
  }),
  Time: text({
    position: 'absolute',
    right: 8,
    bottom: 8,
    zIndex: 10,
    fontSize: 12,
    fontWeight: '500',
    color: '#ffffff',
    textShadowColor: 'rgba(0,0,0,0.6)',
    textShadowRadius: 4,
  }),
  Veil: view({ ...whole, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.2)' }),
  Waiting: part(LoadingIcon, { width: 28, height: 28, tintColor: '#ffffff' }),
  EndIcon: image(icon),
}))

/** What lies in the box of a video: its picture, and the player over it once it was started. */
export const InlineVideoView = observer(function InlineVideoView({
  player,
  video,
  muted = true,
  repeat = true,
  playIconStyle,
}: Props) {
  // The current time is not read here, so progress events redraw only TimeLeft and not the
  // surface.
  const { source, paused, seek, showPoster, hideTime, isEnded, isBuffering } = player
  // With repeat, the player is told of no end, and the end icon stays away. Without it, onEnd sets
  // the time to 0, pauses and sets isEnded, which puts the end icon in the place of the play icon.
  // An error releases the player, so the surface goes and the next tap can load again.
  return (
    <>
      {source ? (
        <Surface
          source={source}
          paused={paused}
          seek={seek}
          muted={muted}
          volume={muted ? 0 : 1}
          rate={1}
          repeat={repeat}
          resizeMode="cover"
          disableFocus
          mixWithOthers
          ignoreSilentSwitch={false}
          playInBackground={false}
          playWhenInactive={false}
          onVideoLoad={({ nativeEvent }) => player.onLoad(nativeEvent.duration)}
          onVideoProgress={({ nativeEvent }) => player.onProgress(nativeEvent.currentTime)}
          onVideoBuffer={({ nativeEvent }) => player.onBuffer(nativeEvent.isBuffering)}
          onVideoEnd={repeat ? undefined : player.onEnd}
          onVideoError={player.release}
          onVideoReady={player.onReady}
        />
      ) : null}
      {showPoster ? video.cover_url ? <Poster source={{ uri: video.cover_url }} /> : <Ground /> : null}
      {isBuffering && !paused ? (
        <Veil>
          <Waiting accessibilityLabel="加载中" />
        </Veil>
      ) : null}
      {isEnded ? (
        <Veil>
          <EndIcon source={again} />
        </Veil>
      ) : null}
      {paused && !isEnded ? <PlayIcon source={play} style={playIconStyle} /> : null}
      {hideTime ? null : <TimeLeft player={player} />}
    </>
  )
})

/** Apart, since it changes each second. Before the first play the picture has nothing beside the icon. */
const TimeLeft = observer(function TimeLeft({ player }: { player: InlineVideo }) {
  // Rounded up, so 9.2 of 10 seconds still shows 1 second left. Until the length is known,
  // duration is 0 and the result is 0 or, with a remembered time, negative; then nothing is drawn.
  const left = Math.ceil(player.duration - player.currentTime)
  return left > 0 ? <Time>{formatTime(left)}</Time> : null
})
