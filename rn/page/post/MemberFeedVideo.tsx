import { isEmptyObject } from 'es-toolkit'
import type { StyleProp, ViewStyle } from 'react-native'
import { FeedVideoView } from '@/page/post/video/FeedVideoView'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

interface Props {
  feed?: FeedItem
  video?: VideoRecord | null
  /** The room that it has. */
  list_width?: number
  styles?: StyleProp<ViewStyle>
}

const lastInCard = { marginBottom: 0 }

/** The video of a post, for lists that draw their posts themselves. */
export const MemberFeedVideo = ({ feed = {}, video, list_width, styles = lastInCard }: Props) =>
  video && !isEmptyObject(video) && list_width ? (
    <FeedVideoView supportPlayVideo data={video} list_width={list_width} fid={feed.id} feed={feed} style={styles} />
  ) : null
