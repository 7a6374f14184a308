/*
 * Shows the current order of the friends and lets another be picked from a popup menu. It holds no
 * choice itself: `onChange` hands the pick to FriendsPage, whose `rank` comes back as a prop and
 * goes into the filter of the list.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'
import { ORDER_OPTIONS, type OrderOption } from '@/page/network/list/orderOptions'
import { friendsPageParts } from '@/page/network/ownFriends/friendsPageParts'

interface Props {
  rank: OrderOption
  onChange: (rank: OrderOption) => void
}

const { HeaderRight, RankText, RankIcon } = friendsPageParts

/**
 * The Record type demands a name for each OrderOption, the empty one included, which FriendsPage
 * starts with. The sequence in the menu follows ORDER_OPTIONS, not this object.
 */
const names: Record<OrderOption, string> = {
  '': '综合排序',
  active: '活跃度',
  pass_rate: '好友通过率',
  reply_rate: '回复率',
  career_level: '职级',
}

/** By what the friends are ordered. */
export function RankChoice({ rank, onChange }: Props) {
  return (
    <PopupMenu
      trigger={
        <HeaderRight>
          <RankText>{names[rank]}</RankText>
          <RankIcon source={iconPictures.down} />
        </HeaderRight>
      }
    >
      {ORDER_OPTIONS.map(option => (
        <MenuOption key={option} text={names[option]} selected={option === rank} onSelect={() => onChange(option)} />
      ))}
    </PopupMenu>
  )
}
