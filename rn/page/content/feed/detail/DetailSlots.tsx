import { observer } from 'mobx-react-lite'
import { ResourceSlotBlock } from '@/page/ad/ResourceSlotBlock'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'

interface Props {
  detailStore: FeedDetailStore
}

/** Offers and ads that the server puts right under the post. */
export const DetailSlots = observer(function DetailSlots({ detailStore }: Props) {
  const { resourceSlots, resourcePosition, feed } = detailStore
  if (resourcePosition !== 0 || resourceSlots.length === 0) return null
  return (
    <ResourceSlotBlock resourceSlots={resourceSlots} content_id={feed.id} content_type="1" pageName="feed_detail" />
  )
})
