/*
 * Draws the gift record of a post from the detail store, or holds a strip of its height open while
 * the record is awaited. A gift that was sent makes the store ask for the record again, and as an
 * observer the block follows the new one.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { GiftRecordBlock } from '@/page/growth/GiftRecordBlock'

interface Props {
  detailStore: FeedDetailStore
}

const { Place } = makeParts(tokens => ({ Place: view({ height: 48, backgroundColor: tokens['bg-card'] }) }))

/** Who gave gifts for the post. */
export const GiftBlock = observer(function GiftBlock({ detailStore }: Props) {
  // Without a record, a post that takes no gifts or no longer awaits them gets no strip either.
  const { giftRecord, gifts, supportGift } = detailStore
  const { id, config } = useCardItem(detailStore.feed)
  // What stands below must not move away under a finger.
  if (!giftRecord) return supportGift && gifts.areAwaited ? <Place /> : null
  return (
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
  )
})
