import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { InlineVideoView } from '@/page/post/video/InlineVideoView'
import { asPlainPost, openFullScreenVideo } from '@/page/post/video/openFullScreenVideo'
import { type InlineVideoHandle, useInlineVideo } from '@/page/post/video/useInlineVideo'
import { VideoFrame } from '@/page/post/video/VideoFrame'
import { getPlayerSize } from '@/page/post/video/videoSize'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

export interface FeedVideoPlayerProps {
  ref?: Ref<InlineVideoHandle>
  videoData: VideoRecord
  playerWidth?: number
  fid?: number | string
  feedData?: FeedItem
  /** A tap opens the full screen. */
  supportPlayVideo?: boolean
  /** In the place of the full screen. */
  clickCallback?: () => void
  /** Told of each tap, whatever it does. */
  onVideoClick?: (event: GestureResponderEvent) => void
  /** Of the page that opens the full screen; the one around it, if not given. */
  reactId?: string
  fromDetail?: unknown
  muted?: boolean
  style?: StyleProp<ViewStyle>
}

/** The video of a post where the list alone starts it: a tap stops it and opens it in full. */
export const FeedVideoPlayer = observer(function FeedVideoPlayer({
  ref,
  videoData,
  playerWidth = 327,
  fid,
  feedData,
  supportPlayVideo,
  clickCallback,
  onVideoClick,
  reactId,
  fromDetail,
  muted = true,
  style,
}: FeedVideoPlayerProps) {
  const context = usePageContext()
  const { player, view } = useInlineVideo({ ref, video: videoData, fid })
  const press = useTapOnce((event: GestureResponderEvent) => {
    player.pauseVideo()
    onVideoClick?.(event)
    if (clickCallback) clickCallback()
    else if (supportPlayVideo)
      openFullScreenVideo({
        react_id: reactId || context.react_id,
        box: view.current,
        video: player.withLength(videoData),
        fid,
        feed: feedData && { ...asPlainPost(feedData), fromDetail },
        source: feedData?.is_collection ? 'collection' : 'feed',
      })
  })
  const size = getPlayerSize(videoData, playerWidth)
  if (!size.width || !size.height) return null

  return (
    <VideoFrame box={view} size={size} style={style} label="全屏播放" onPress={press}>
      <InlineVideoView player={player} video={videoData} muted={muted} />
    </VideoFrame>
  )
})
