import { observer } from 'mobx-react-lite'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { GiftRecordBlock } from '@/page/growth/GiftRecordBlock'

interface Props {
  detailStore: FeedDetailStore
}

/** Who gave gifts for the post. */
export const GiftBlock = observer(function GiftBlock({ detailStore }: Props) {
  const { giftRecord } = detailStore
  const { id, config } = useCardItem(detailStore.feed)
  return giftRecord ? (
    <GiftRecordBlock
      isOwner={Boolean(config?.my_feed)}
      recordUser={giftRecord.users}
      giftCount={giftRecord.giftCount}
      type="realname"
      isCompany={false}
      scene="content_data"
      contentId={id}
      sendGiftSuccess={() => detailStore.getGiftRecord()}
    />
  ) : null
})
