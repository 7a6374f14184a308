/*
 * Stacks a rewarded video page in layers: the player, a touch area over it, the spinner or failure
 * notice, the children, and on top a row with hints and one control. The player's load, progress,
 * end and error events go into the store, and paused, seek, muted and the control come back from
 * it. The components are observers, so a change in the store redraws them.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { LoadingSpinner } from '@/components/loader/LoadingSpinner'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import type { IncentiveVideoStore } from '@/page/ad/video/IncentiveVideoStore'
import { VideoSurface } from '@/page/post/video/VideoSurface'

interface Props {
  store: IncentiveVideoStore
  /** What lies over the video. */
  children?: ReactNode
}

const whole = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
const pill = { justifyContent: 'center', height: 32, paddingHorizontal: 14, borderRadius: 16 } as const
// They stand on pictures of any colour, and on the black beside them.
const grey = { backgroundColor: 'rgba(72,74,84,0.72)' } as const

const { Page, Surface, Tap, Middle, Notice, Top, Hints, Hint, HintText, Control, ControlText } = makeParts(() => ({
  Page: view({ flex: 1, backgroundColor: '#000000' }),
  Surface: part(VideoSurface, whole),
  Tap: touchable(whole),
  Middle: view({ ...whole, alignItems: 'center', justifyContent: 'center' }),
  Notice: text({ fontSize: 14, color: 'rgba(255,255,255,0.7)' }),
  Top: view({
    position: 'absolute',
    top: STATUS_BAR_HEIGHT + 8,
    right: 16,
    left: 16,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 8,
  }),
  Hints: view({ flex: 1, flexDirection: 'row', gap: 8 }),
  Hint: view({ ...pill, ...grey }, { long: { flexShrink: 1 } }),
  HintText: text({ fontSize: 13, color: '#ffffff' }),
  Control: touchable({ ...pill, ...grey }),
  ControlText: text({ fontSize: 14, fontWeight: '500', color: '#ffffff' }),
}))

/** A rewarded video on the whole page, and the button by which one skips or leaves it. */
export const IncentiveVideoView = observer(function IncentiveVideoView({ store, children }: Props) {
  // When the store marks the video broken, the player is taken away and the notice shown, while
  // the touch area stays. An ad without an address has neither touch area nor notice, but a broken
  // store still offers the close button.
  const { pageData, isLoading, isBroken } = store
  const source = pageData.video?.url
  // Later siblings lie on top. Middle covers the whole page, so it must let touches through, or
  // presses would not reach the touch area beneath it.
  return (
    <Page>
      {source && !isBroken ? (
        <Surface
          source={source}
          paused={store.paused || store.isEnded}
          seek={store.seek}
          muted={store.muted}
          volume={store.muted ? 0 : 1}
          resizeMode="contain"
          playInBackground={false}
          playWhenInactive={false}
          onVideoLoad={({ nativeEvent }) => store.onLoad(nativeEvent.duration)}
          onVideoProgress={({ nativeEvent }) => store.onProgress(nativeEvent.currentTime)}
          onVideoEnd={() => store.onEnd()}
          onVideoError={() => store.onError()}
        />
      ) : null}
      {source ? <Tap accessibilityLabel="查看广告" activeOpacity={1} onPress={() => store.handleVideoClick()} /> : null}
      <Middle pointerEvents="none">
        {isLoading ? <LoadingSpinner /> : null}
        {source && isBroken ? <Notice>视频加载失败</Notice> : null}
      </Middle>
      {children}
      <TopRow store={store} />
    </Page>
  )
})

/**
 * The keys are the two values that the store's control can have; when it is undefined no button is
 * drawn.
 */
const controls = { skip: '跳过', close: '关闭' }

const TopRow = observer(function TopRow({ store }: Pick<Props, 'store'>) {
  // Since control and rewardText are read in this observer, a change in them redraws the row
  // without redrawing the player's parent.
  const { control, rewardText, pageData } = store
  // With box-none, presses beside the button fall through to the video's touch area while the
  // button still takes its own.
  return (
    <Top pointerEvents="box-none">
      <Hints pointerEvents="none">
        {pageData.ad_mark ? (
          <Hint>
            <HintText>广告</HintText>
          </Hint>
        ) : null}
        {rewardText ? (
          <Hint long>
            <HintText numberOfLines={1}>{rewardText}</HintText>
          </Hint>
        ) : null}
      </Hints>
      {control ? (
        <Control hitSlop={8} onPress={() => store.handleHeadRight()}>
          <ControlText>{controls[control]}</ControlText>
        </Control>
      ) : null}
    </Top>
  )
})
