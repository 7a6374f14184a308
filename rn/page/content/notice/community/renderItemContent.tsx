/*
 * Picks the component that previews a single notice in the hub, by the kind of the entry it stands
 * under. The renderers take the same item and tap handler and adapt them to what each component
 * expects. A kind without a renderer gives undefined, and the hub then draws no preview.
 */
import { Dimensions } from 'react-native'
import type { CommunityNoticeEntry } from '@/page/content/notice/community/CommunityNoticeStore'
import { FollowContentNoticeItem } from '@/page/content/notice/interaction/FollowContentNoticeItem'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'
import { InteractionNoticeItem } from '@/page/content/notice/interaction/InteractionNoticeItem'
import { InviteNoticeItem } from '@/page/content/notice/interaction/InviteNoticeItem'

interface Preview {
  item: InteractionNotice
  onPress: () => void
}

const clear = { backgroundColor: 'transparent' }

const renderComment = (preview: Preview) => <InteractionNoticeItem {...preview} listType="comment" cardStyle={clear} />
const renderLike = (preview: Preview) => <InteractionNoticeItem {...preview} listType="like" cardStyle={clear} />
/**
 * The width is worked out at each call, so it follows the current window: 390 wide leaves 390 -
 * 148 - 32 = 210.
 */
const renderFollowContent = (preview: Preview) => (
  <FollowContentNoticeItem {...preview} cardStyle={clear} contentWidth={Dimensions.get('window').width - 148 - 32} />
)
const renderInvite = ({ item, onPress }: Preview) => <InviteNoticeItem itemData={item} onPress={onPress} />

/**
 * Looked up by the entry's notice_type, not the item's own. Kind 16 is left out on purpose, so its
 * items are never drawn in the hub.
 */
const renders: Record<string, typeof renderComment> = {
  1: renderComment,
  2: renderLike,
  17: renderFollowContent,
  '-1': renderInvite,
}

/** A notice under its kind. New followers are only counted. */
export const renderItemContent = ({ notice_type }: CommunityNoticeEntry, preview: Preview) =>
  renders[notice_type]?.(preview)
