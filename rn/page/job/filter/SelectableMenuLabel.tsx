/*
 * Shows the name of the current choice next to an icon, with the host's popup menu stretched over
 * the whole row. The menu speaks in positions and the caller in ids, so both directions are
 * translated here. No choice is remembered: the name changes when the caller passes another
 * `active`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KTPopupMenu } from '@/core/device/KTPopupMenu'

interface Choice<Id> {
  id: Id
  name: string
}

interface Props<Id> {
  menu: readonly Choice<Id>[]
  /** Without one of the menu the first is shown. */
  active?: Id
  onSelected: (id: Id) => void
  style?: StyleProp<ViewStyle>
}

const { Row, Label, Menu } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 28 }),
  Label: text({
    fontSize: 12,
    fontWeight: '400',
    lineHeight: 17,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
  Menu: part(KTPopupMenu, { position: 'absolute', inset: 0 }),
}))

/** One of several, from a menu of the host. */
export function SelectableMenuLabel<Id>({ menu, active, onSelected, style }: Props<Id>) {
  const { tokens } = useTheme()
  // An id that is not in the menu gives -1, which is raised to 0. The position thus stays valid
  // for a menu with entries.
  const selected_index = Math.max(
    0,
    menu.findIndex(({ id }) => id === active),
  )
  // An empty menu has no first entry either, so the label is then blank.
  const name = menu[selected_index]?.name
  const choose = (index: number) => {
    // A position outside the menu is dropped, and the caller hears nothing.
    const chosen = menu[index]
    if (chosen) onSelected(chosen.id)
  }
  return (
    <Row style={style}>
      <IconPicture kind="exchange" size={12} color={tokens['common-secondary']} />
      <Label>{name}</Label>
      <Menu
        accessibilityLabel={name}
        menu={{ menuItemList: [...menu], allow_selected: 1, selected_index }}
        onMenuSelected={choose}
      />
    </Row>
  )
}
