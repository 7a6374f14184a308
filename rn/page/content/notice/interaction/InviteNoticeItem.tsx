/*
 * Draws an invitation as an ordinary notice row with fixed wording and a clear background. The row
 * tracks nothing itself, and `onPress` is called in addition to opening the notice's `target`.
 */
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { InteractionNoticeItem } from '@/page/content/notice/interaction/InteractionNoticeItem'

interface Props {
  itemData: InteractionNotice
  onPress?: () => void
}

const clear = { backgroundColor: 'transparent' }

/** Somebody asks the member to take part. */
export const InviteNoticeItem = ({ itemData, onPress }: Props) => (
  <InteractionNoticeItem
    item={itemData}
    subTitle="邀请你参与讨论"
    cardStyle={clear}
    ignoreDefaultPing
    onPress={onPress}
  />
)
