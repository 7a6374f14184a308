/*
 * Lines up the tags below a post, each drawn just when its data is there. The hot posts tag and
 * the label share one component, but the label is given no default icon.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { PressableTagParts } from '@/components/tag/PressableTagParts'
import { FeedHotPostTag } from '@/page/content/feed/cards/blocks/text/FeedHotPostTag'
import { FeedTag } from '@/page/content/feed/cards/blocks/text/FeedTag'
import type { ThemeTagStore } from '@/page/content/feed/cards/stores/ThemeTagStore'
import type { SmallTag } from '@/page/content/feed/model/PostBlock'

interface Props {
  dataStore?: ThemeTagStore
  hot_posts_tag?: SmallTag
  label_tag?: SmallTag
  /** Of the content column. */
  list_width: number
  /**
   * Takes away the padding of 6 at the sides of the hot tag's text. The label stays as it is.
   */
  isV6?: boolean
}

/**
 * A hot tag takes up to 142 and a margin of 8. Beside it the theme gives up 168: in a column of
 * 343 it may be 175 wide, without a hot tag the full 343.
 */
const { Row, HotTag, Theme } = makeParts((tokens, isDark) => ({
  Row: part(PressableTagParts.TagWrapper, { rowGap: 8 }),
  HotTag: part(FeedHotPostTag, { maxWidth: 142, marginRight: 8 }),
  Theme: part(FeedTag, { marginRight: 8, backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA' }),
}))

/** The tags under a post: hot posts, then the theme in what room is left. */
export const FeedTagRow = ({ dataStore, hot_posts_tag, label_tag, list_width, isV6 }: Props) => (
  <Row>
    {hot_posts_tag ? <HotTag data={hot_posts_tag} tagTextStyle={{ paddingHorizontal: isV6 ? 0 : 6 }} /> : null}
    {dataStore ? <Theme dataStore={dataStore} maxWidth={list_width - (hot_posts_tag ? 168 : 0)} /> : null}
    {label_tag ? <HotTag data={label_tag} defaultIcon={null} /> : null}
  </Row>
)
