/*
 * Shows the gifts of an anonymous post, keeps their place free while they are awaited, or shows
 * nothing, as the store has it. Once a gift is sent, the block asks the store for the record
 * again.
 */
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { watchRecord } from '@/core/store/sharedRecord'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GiftRecordBlock } from '@/page/growth/GiftRecordBlock'

interface Props {
  detailStore: GossipDetailStore
  isCompanyCircle: boolean
}

const place = { height: 48 }

/** Who gave gifts for an anonymous post. */
export const GossipGiftBlock = observer(function GossipGiftBlock({ detailStore, isCompanyCircle }: Props) {
  // A record wins over the two flags: `supportGift` and `areAwaited` matter only as long as there
  // is none.
  const { giftRecord, gifts, supportGift } = detailStore
  const { id, is_my_gossip } = watchRecord(detailStore.gossipData)
  // What stands below must not move away under a finger.
  if (!giftRecord) return supportGift && gifts.areAwaited ? <View style={place} /> : null
  // `is_my_gossip` need not be a boolean, so it is made one. The circle flag sets both `isCompany`
  // and `scene`, which therefore agree.
  return (
    <GiftRecordBlock
      onPage
      isOwner={Boolean(is_my_gossip)}
      recordUser={giftRecord.users}
      giftCount={giftRecord.giftCount}
      type="gossip"
      isCompany={isCompanyCircle}
      scene={isCompanyCircle ? 'content_nondata' : 'content_data'}
      contentId={id}
      sendGiftSuccess={() => detailStore.getGiftRecord()}
    />
  )
})
