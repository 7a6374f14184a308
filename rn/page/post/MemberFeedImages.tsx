import type { StyleProp, ViewStyle } from 'react-native'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import type { PostImage } from '@/page/record/feed/PostBlock'

interface Props {
  images?: PostImage[] | null
  /** Says how many there are beside the three that are shown. */
  is_hidden?: boolean
  /** Rounder corners. */
  is_v6?: boolean
  /** The room that they have. */
  list_width?: number
  styles?: StyleProp<ViewStyle>
}

const belowText = { marginTop: 12 }
const olderCorners = { borderRadius: 4 }

/** The pictures of a post, for lists that draw their posts themselves. */
export function MemberFeedImages({ images, is_hidden = true, is_v6 = true, list_width, styles = belowText }: Props) {
  if (!images?.length || !list_width) return null
  const imageStyle = [!is_v6 && olderCorners, styles]
  return <FeedImageGrid images={images} showMore={is_hidden} list_width={list_width} imageStyle={imageStyle} />
}
