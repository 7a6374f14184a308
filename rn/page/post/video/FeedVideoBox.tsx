/*
 * Draws a video in the size that the caller gives. The player from useInlineVideo holds the state;
 * as an observer, the component follows its paused flag, which decides the label and whether a tap
 * starts or stops. Without supportPlayVideo there is neither a picture nor a tap handler.
 */
import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { InlineVideoView } from '@/page/post/video/InlineVideoView'
import { type InlineVideoHandle, useInlineVideo } from '@/page/post/video/useInlineVideo'
import { VideoFrame } from '@/page/post/video/VideoFrame'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

export interface FeedVideoBoxProps {
  ref?: Ref<InlineVideoHandle>
  data?: VideoRecord
  /**
   * Play times are passed between players under this id.
   */
  fid?: number | string
  width: number
  height: number
  style?: StyleProp<ViewStyle>
  /** Without it, the box stays empty. */
  supportPlayVideo?: boolean
  playIconStyle?: StyleProp<ImageStyle>
}

/**
 * One shared object, so that a missing record is the same one at each render.
 */
const noVideo: VideoRecord = {}
/**
 * Stands before the caller's style, whose marginVertical therefore wins.
 */
const apart = { marginVertical: 10 }

/** A video that plays once in a box of a given size. A tap starts and stops it. */
export const FeedVideoBox = observer(function FeedVideoBox({
  ref,
  data = noVideo,
  fid,
  width,
  height,
  style,
  supportPlayVideo,
  playIconStyle,
}: FeedVideoBoxProps) {
  const { player, view } = useInlineVideo({ ref, video: data, fid })
  return (
    <VideoFrame
      box={view}
      size={{ width, height }}
      style={[apart, style]}
      label={player.paused ? '播放视频' : '暂停'}
      onPress={supportPlayVideo ? () => (player.paused ? player.playVideo() : player.pauseVideo()) : undefined}
    >
      {supportPlayVideo ? (
        <InlineVideoView player={player} video={data} repeat={false} playIconStyle={playIconStyle} />
      ) : null}
    </VideoFrame>
  )
})
