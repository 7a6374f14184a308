import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { FeedHotPostTag } from '@/page/post/blocks/text/FeedHotPostTag'
import { FeedTag } from '@/page/post/blocks/text/FeedTag'

interface Props {
  dataStore: Pick<PostCardStore, 'tagStore' | 'hot_posts_tag'>
  /** Names the list. */
  scene?: string
  list_width: number
}

const { Row, HotTag } = makeParts(() => ({
  Row: view({ flexDirection: 'row', marginTop: 16 }),
  HotTag: part(FeedHotPostTag, { maxWidth: 160, marginRight: 8 }),
}))

/** The page of a company is about nothing else. */
export const showsTags = (scene?: string) => scene !== 'company_home_feed'

/** The tags under a post among what friends do: hot posts, then the theme in what room is left. */
export const StorePostTags = observer(function StorePostTags({ dataStore, scene, list_width }: Props) {
  const { tagStore, hot_posts_tag } = dataStore
  if (!showsTags(scene) || (!tagStore?.show_tag && !hot_posts_tag)) return null
  return (
    <Row>
      {hot_posts_tag ? <HotTag data={hot_posts_tag} /> : null}
      {tagStore ? <FeedTag dataStore={tagStore} maxWidth={list_width - (hot_posts_tag ? 168 : 0)} /> : null}
    </Row>
  )
})
