import { memo, type Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { mergePings } from '@/core/tracking/pingUrls'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { FeedVideoView } from '@/page/post/video/FeedVideoView'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  /** Lists ask a card for its video, to play it. */
  ref?: Ref<InlineVideoHandle>
  feed: FeedItem
  post: Pick<PostBlock, 'video' | 'imgs' | 'imgs_click_ping' | 'imgs_click_pings'>
  list_width: number
  /** Where the video has other room than the pictures. */
  video_width?: number
  /** Three pictures at most. */
  isHidden?: boolean
  getActionBarData?: () => object
  /** A picture was tapped; it comes before the viewer opens. */
  onPress?: () => void
  imageStyle?: StyleProp<ViewStyle>
  videoStyle?: StyleProp<ViewStyle>
}

const lastInCard = { marginBottom: 0 }

/** The video of a post, or else its pictures. */
export const PostMedia = memo(function PostMedia({
  ref,
  feed,
  post: { video, imgs, imgs_click_ping, imgs_click_pings },
  list_width,
  video_width = list_width,
  videoStyle = lastInCard,
  ...pictures
}: Props) {
  if (video)
    return (
      <FeedVideoView
        ref={ref}
        supportPlayVideo
        data={video}
        list_width={video_width}
        fid={feed.id}
        feed={feed}
        style={videoStyle}
      />
    )
  return (
    <FeedImageGrid
      {...pictures}
      images={imgs}
      list_width={list_width}
      feed_data={feed}
      clickPings={mergePings(imgs_click_ping, imgs_click_pings)}
    />
  )
})
