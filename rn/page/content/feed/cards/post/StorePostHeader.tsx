import type { ComponentProps } from 'react'
import type { CardActions } from '@/page/content/feed/cards/frame/CardActions'
import type { HeaderProps } from '@/page/content/feed/cards/header/HeaderProps'
import { NetworkContentCardHeader } from '@/page/content/feed/cards/header/NetworkContentCardHeader'
import { SocialHeader } from '@/page/content/feed/cards/header/SocialHeader'
import {
  FRIEND_FEED_CARD_AVATAR_SIZE_V6,
  FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
} from '@/page/content/feed/cards/social/friendFeed'
import type { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'

type SocialLook = Pick<ComponentProps<typeof SocialHeader>, 'adjustLineStyle' | 'showLine3' | 'showVipBadge'>

interface Props extends Omit<HeaderProps, 'dataStore' | 'can_delete' | 'can_unwill' | 'style'>, SocialLook {
  dataStore: PostCardStore
  actions: CardActions
  /** The newer header; the older one has two lines. */
  isV6?: boolean
  showTopTen?: boolean
  /** Of the card's content. */
  list_width: number
  /** Leaves no room for a control in the card's corner. */
  isWide?: boolean
}

/** There stands what the member can do to the card, or what makes the post hot. */
const besideControl = { marginRight: 20 }
const besideHotInfo = { marginRight: 84 }

/** Who wrote a post. */
export function StorePostHeader({ dataStore, actions, isV6, showTopTen, isWide, ...given }: Props) {
  const can_delete = dataStore.can_delete && !showTopTen
  const can_unwill = dataStore.can_unwill && !showTopTen
  const isBesideControl = !dataStore.show_note && !isWide && (can_delete || can_unwill)
  const header: ComponentProps<typeof NetworkContentCardHeader> & SocialLook = {
    avatarWidth: FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
    avatarSize: FRIEND_FEED_CARD_AVATAR_SIZE_V6,
    ...given,
    dataStore: dataStore.headerStore,
    can_delete,
    can_unwill,
    onClickCard: actions.onPressCard,
    style: showTopTen ? besideHotInfo : isBesideControl && besideControl,
  }
  return isV6 ? <SocialHeader {...header} /> : <NetworkContentCardHeader {...header} />
}
