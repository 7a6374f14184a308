import { BarPicture } from '@/components/bar/BarPicture'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'

export interface MoreMenuRecord {
  menuItemList: readonly { name: string }[]
  /** 1 marks the current item. */
  allow_selected?: number
  selected_index?: number
}

interface Props {
  moreMenu: MoreMenuRecord
  onMoreMenuSelected?: (index: number) => void
}

/** The three dots at the right end of a title bar, and the menu that hangs from them. */
export const MoreMenu = ({ moreMenu, onMoreMenuSelected }: Props) => (
  <PopupMenu label="更多" trigger={<BarPicture source={DefaultIcons.more} />}>
    {moreMenu.menuItemList.map(({ name }, index) => (
      <MenuOption
        key={name}
        text={name}
        selected={Boolean(moreMenu.allow_selected) && index === moreMenu.selected_index}
        onSelect={() => onMoreMenuSelected?.(index)}
      />
    ))}
  </PopupMenu>
)
