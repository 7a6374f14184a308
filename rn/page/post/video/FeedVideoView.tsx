import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import type { GestureResponderEvent, ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { batchpingback } from '@/core/tracking/pingUrls'
import { InlineVideoView } from '@/page/post/video/InlineVideoView'
import { asPlainPost, openFullScreenVideo } from '@/page/post/video/openFullScreenVideo'
import { type InlineVideoHandle, useInlineVideo } from '@/page/post/video/useInlineVideo'
import { VideoFrame } from '@/page/post/video/VideoFrame'
import { getVideoSize } from '@/page/post/video/videoSize'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

export interface FeedVideoViewProps {
  ref?: Ref<InlineVideoHandle>
  data: VideoRecord
  /** The room that the list has for it. */
  list_width: number
  /** Makes it a square. */
  simple_ratio?: boolean
  fid?: number | string
  feed?: FeedItem
  /** Cards say so of all their videos. */
  supportPlayVideo?: boolean
  /** In the place of the full screen. */
  clickCallback?: (event: GestureResponderEvent) => void
  muted?: boolean
  playIconStyle?: StyleProp<ImageStyle>
  style?: StyleProp<ViewStyle>
}

/** The video of a post in a card. The first tap plays it there, the second opens it in full. */
export const FeedVideoView = observer(function FeedVideoView({
  ref,
  data,
  list_width,
  simple_ratio = false,
  fid,
  feed,
  clickCallback,
  muted = true,
  playIconStyle,
  style,
}: FeedVideoViewProps) {
  const context = usePageContext()
  const { player, view } = useInlineVideo({ ref, video: data, fid })
  const size = getVideoSize(data, list_width, simple_ratio)
  if (!size.width || !size.height) return null

  const press = (event: GestureResponderEvent) => {
    if (player.paused) {
      player.playVideo()
      return
    }
    player.pauseVideo()
    batchpingback(data.click_pings, context)
    if (clickCallback) clickCallback(event)
    else
      openFullScreenVideo({
        react_id: context.react_id,
        box: view.current,
        video: player.withLength(data),
        fid,
        feed: feed && asPlainPost(feed),
      })
  }
  return (
    <VideoFrame box={view} size={size} style={style} label={player.paused ? '播放视频' : '全屏播放'} onPress={press}>
      <InlineVideoView player={player} video={data} muted={muted} playIconStyle={playIconStyle} />
    </VideoFrame>
  )
})
