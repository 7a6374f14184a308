import type { NativeSyntheticEvent, ViewProps } from 'react-native'
import { hostView } from '@/core/host/hostView'
import { type Json, toJson } from '@/core/host/Json'

export interface PopupMenu {
  /** The host shows the `name` of each. */
  menuItemList: object[]
  /** 1 marks the current item. */
  allow_selected?: number
  selected_index?: number
}

interface NativeMenuProps extends ViewProps {
  menuItemsParameter: Json<PopupMenu>
  onChange: (event: NativeSyntheticEvent<{ type: string; value?: number }>) => void
}

interface Props extends ViewProps {
  menu: PopupMenu
  onMenuSelected?: (index: number) => void
  onMenuShow?: () => void
}

/** The host's popup menu. It lies unseen over the control that opens it. */
export function KTPopupMenu({ menu, onMenuSelected, onMenuShow, ...view }: Props) {
  const NativeMenu = hostView<NativeMenuProps>('RNPopupMenu')
  if (!NativeMenu) return null

  const onChange: NativeMenuProps['onChange'] = ({ nativeEvent: { type, value } }) => {
    if (type === 'index') onMenuSelected?.(Number(value))
    else if (type === 'show') onMenuShow?.()
  }
  return <NativeMenu {...view} menuItemsParameter={toJson(menu)} onChange={onChange} />
}
