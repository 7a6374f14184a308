import { isEmptyObject } from 'es-toolkit'
import type { StyleProp, ViewStyle } from 'react-native'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import type { VideoRecord } from '@/page/content/record/gossip/VideoRecord'
import { FeedVideoView } from '@/page/content/video/FeedVideoView'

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
