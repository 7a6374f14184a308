import { FeedTagRow } from '@/page/post/blocks/text/FeedTagRow'
import { useThemeTag } from '@/page/post/blocks/text/useThemeTag'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  post: Pick<PostBlock, 'tag' | 'hot_posts_tag' | 'label_tag'>
  list_width: number
  /** Gets the part that was tapped. */
  onClickArea?: (area: number) => void
}

/** The tags of a post, for a card without a store. */
export function PostTags({ post: { tag, hot_posts_tag, label_tag }, list_width, onClickArea }: Props) {
  const dataStore = useThemeTag(tag)
  if (!tag?.text && !hot_posts_tag?.text && !label_tag?.text) return null
  return (
    <FeedTagRow
      isV6
      dataStore={dataStore}
      hot_posts_tag={hot_posts_tag}
      label_tag={label_tag}
      list_width={list_width}
      onClickArea={onClickArea}
    />
  )
}
