/*
 * Sets the tags of a post in one row: hot posts, the theme, then a label in the same form as the
 * hot tag but without a default icon. A tap is reported through `onClickArea` with the number of
 * its area, on top of what the tag does itself. Without that callback the listeners get nothing to
 * call.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { PressableTagParts } from '@/components/tag/PressableTagParts'
import { TapListener } from '@/core/exposure/TapListener'
import { FeedHotPostTag } from '@/page/post/blocks/text/FeedHotPostTag'
import { FeedTag } from '@/page/post/blocks/text/FeedTag'
import type { ThemeTagStore } from '@/page/post/blocks/text/ThemeTagStore'
import { FeedClickArea } from '@/page/record/feed/feedEvents'
import type { SmallTag } from '@/page/record/feed/PostBlock'

interface Props {
  dataStore?: ThemeTagStore
  hot_posts_tag?: SmallTag
  /**
   * Its width is not taken off the theme's `maxWidth`; the hot tag's is, at 168. In a list of 343
   * the theme may take 343 - 168 = 175 beside a hot tag, and 343 without.
   */
  label_tag?: SmallTag
  /** Of the content column. */
  list_width: number
  isV6?: boolean
  /** Gets the part that was tapped: a tag, or the button that follows the theme. */
  onClickArea?: (area: number) => void
}

const { Row, HotTag, Theme } = makeParts((tokens, isDark) => ({
  Row: part(PressableTagParts.TagWrapper, { rowGap: 8 }),
  HotTag: part(FeedHotPostTag, { maxWidth: 142, marginRight: 8 }),
  Theme: part(FeedTag, { marginRight: 8, backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA' }),
}))

/** The tags under a post: hot posts, then the theme in what room is left. */
export const FeedTagRow = ({ dataStore, hot_posts_tag, label_tag, list_width, isV6, onClickArea }: Props) => (
  <TapListener onTap={onClickArea && (() => onClickArea(FeedClickArea.tag))}>
    <Row>
      {hot_posts_tag ? <HotTag data={hot_posts_tag} tagTextStyle={{ paddingHorizontal: isV6 ? 0 : 6 }} /> : null}
      {dataStore ? (
        <Theme
          dataStore={dataStore}
          maxWidth={list_width - (hot_posts_tag ? 168 : 0)}
          onPressFollow={onClickArea && (() => onClickArea(FeedClickArea.follow_tag))}
        />
      ) : null}
      {label_tag ? <HotTag data={label_tag} defaultIcon={null} /> : null}
    </Row>
  </TapListener>
)
