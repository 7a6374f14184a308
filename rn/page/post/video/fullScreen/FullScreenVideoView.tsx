/*
 * Draws the state of a full-screen video store and sends touches and player events back to it.
 * From back to front come the video, its picture, a veil while paused, and the error text or the
 * controls. Progress events change the store's time, which only the progress bar reads, so the
 * rest is not drawn again for them.
 */
import { observer } from 'mobx-react-lite'
import { BackButton } from '@/components/bar/BackButton'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, touchable, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { formatTime } from '@/core/util/formatTime'
import type { FullScreenVideoStore } from '@/page/post/video/fullScreen/FullScreenVideoStore'
import { PositionSlider } from '@/page/post/video/fullScreen/PositionSlider'
import { VideoControlParts } from '@/page/post/video/fullScreen/VideoControlParts'
import { VideoSurface } from '@/page/post/video/VideoSurface'
import pauseSign from '@/resource/video/pauseSign.png'
import playSign from '@/resource/video/playSign.png'

const { Wrap, PlayImage, Control, TimeOption, LeftTime, RightTime, ProgressBar, ErrorContaner, ErrorTips } =
  VideoControlParts

/**
 * Parts placed this way leave the row of `Wrap`, so the play button or the error text alone is
 * centred in it.
 */
const whole = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const

/**
 * The back button starts below the status bar, since the video itself reaches under it.
 */
const { Surface, Poster, Veil, TopControl, PlayButton } = makeParts(() => ({
  Surface: part(VideoSurface, whole),
  Poster: netImage(whole),
  Veil: view({ ...whole, backgroundColor: 'rgba(0,0,0,0.2)' }),
  TopControl: view({ position: 'absolute', top: STATUS_BAR_HEIGHT, left: 8 }),
  PlayButton: touchable({ padding: 16 }),
}))

/** The video and its controls, which a tap anywhere shows and hides. */
export const FullScreenVideoView = observer(function FullScreenVideoView({ store }: { store: FullScreenVideoStore }) {
  // Reading these fields during the render is what makes the observer follow them. The store's
  // handlers can be passed on bare, as they are arrow functions bound to it.
  const { videoUrl, poster, paused, seek, showVideoControl, showPoster, playStatus } = store
  // A failure takes the player away altogether. A tap on the error text calls `pressPlay`, which
  // resets the status, so a new player is mounted with the address and a seek to 0. The back
  // button and the progress bar stay, because the store shows the controls on failure.
  const isBroken = playStatus === 'error'
  // The innermost touchable takes a tap, so pressing play or the error text does not also toggle
  // the controls through `Wrap`.
  return (
    <Wrap activeOpacity={1} accessibilityRole="none" onPress={store.toggleControls}>
      {isBroken ? null : (
        <Surface
          source={videoUrl}
          paused={paused}
          seek={seek}
          muted={store.muted}
          volume={store.volume}
          rate={store.rate}
          resizeMode="contain"
          playInBackground={false}
          playWhenInactive={false}
          onVideoProgress={({ nativeEvent }) => store.onProgress(nativeEvent.currentTime)}
          onVideoEnd={store.onEnd}
          onVideoError={store.onError}
          onVideoReady={store.onReady}
        />
      )}
      {poster && showPoster && !isBroken ? <Poster source={{ uri: poster }} resizeMode="contain" /> : null}
      {paused ? <Veil pointerEvents="none" /> : null}
      {isBroken ? (
        <ErrorContaner onPress={store.pressPlay}>
          <ErrorTips>视频加载失败，点击重试</ErrorTips>
        </ErrorContaner>
      ) : null}
      {showVideoControl && !isBroken ? (
        <PlayButton accessibilityLabel={paused ? '播放' : '暂停'} onPress={store.pressPlay}>
          <PlayImage source={paused ? playSign : pauseSign} />
        </PlayButton>
      ) : null}
      {showVideoControl ? (
        <>
          <TopControl>
            <BackButton color="#ffffff" />
          </TopControl>
          <Progress store={store} />
        </>
      ) : null}
    </Wrap>
  )
})

/** Apart, since it changes with each second. */
const Progress = observer(function Progress({ store }: { store: FullScreenVideoStore }) {
  // The length is set when the store is built and is not observed. It is 0 when the post names
  // none, and then the slider stays at its start and ignores a finger.
  const { currentTime, duration, seekTo } = store
  return (
    <Control>
      <TimeOption>
        <LeftTime>{formatTime(currentTime)}</LeftTime>
        <RightTime>{formatTime(duration)}</RightTime>
      </TimeOption>
      <ProgressBar>
        <PositionSlider value={currentTime} maximum={duration} onChange={seekTo} />
      </ProgressBar>
    </Control>
  )
})
