/*
 * Draws the menu that the title bar opens through a `MenuHandle`. `PopupMenu` holds the options
 * and gets `Place` as its renderer, which positions the box from the measured layouts. The theme
 * is set to dark inside, whatever the page has.
 */
import type { Ref } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import type { MenuBoxProps } from '@/components/menu/MenuBox'
import { MenuOption } from '@/components/menu/MenuOption'
import { type MenuHandle, PopupMenu } from '@/components/menu/PopupMenu'
import { placeMenu } from '@/components/menu/placeMenu'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ThemeProvider } from '@/components/theme/ThemeProvider'

export interface BarMenuOption {
  /**
   * Also the key of the option, so two options of one menu must not share a title.
   */
  title: string
  callback?: () => void
  /**
   * A number works like a flag: 0 draws no dot, 3 draws the same dot as true.
   */
  show_dot?: boolean | number
}

interface Props {
  ref: Ref<MenuHandle>
  menu: readonly BarMenuOption[]
  menuWrapStyle?: StyleProp<ViewStyle>
}

/**
 * Shared by the box and its pointer. When `menuWrapStyle` brings a background, the pointer takes
 * that colour too, so the two look like one piece.
 */
const ground = 'rgba(0, 0, 0, 0.8)'

/**
 * `divided` draws the line under an option and is set for all but the last: of three options, the
 * first two have it.
 */
const { Box, Pointer, Option, Title, Dot } = makeParts(tokens => ({
  Box: view({ width: 150, borderRadius: 4, backgroundColor: ground }),
  Pointer: view({ position: 'absolute', top: -7, right: 5 }),
  Option: view(
    { marginLeft: 20, marginRight: 12, paddingVertical: 12, flexDirection: 'row' },
    { divided: { borderBottomWidth: 0.8, borderBottomColor: 'rgba(255, 255, 255, 0.1)' } },
  ),
  Title: text({ flexShrink: 1, fontSize: 15, color: '#FFFFFF' }),
  Dot: view({
    width: 5,
    height: 5,
    marginTop: -1,
    marginLeft: 6,
    borderRadius: 2.5,
    backgroundColor: tokens['common-red'],
  }),
}))

/** The dark menu of a title bar, which hangs from the bar's right end. */
export const OptionsMenu = ({ ref, menu, menuWrapStyle }: Props) => (
  <PopupMenu ref={ref} style={styles.anchor} renderer={Place}>
    <ThemeProvider mode="dark">
      <Box style={menuWrapStyle}>
        <Pointer>
          <IconPicture
            kind="pointer"
            width={12}
            height={7}
            color={StyleSheet.flatten(menuWrapStyle)?.backgroundColor ?? ground}
          />
        </Pointer>
        {menu.map(({ title, callback, show_dot }, index) => (
          <MenuOption key={title} onSelect={callback}>
            <Option divided={index < menu.length - 1}>
              <Title numberOfLines={1}>{title}</Title>
              {show_dot ? <Dot /> : null}
            </Option>
          </MenuOption>
        ))}
      </Box>
    </ThemeProvider>
  </PopupMenu>
)

/**
 * Takes `layouts` out, so that it does not reach the view. The `style` handed in comes last and
 * wins over the computed place.
 */
const Place = ({ layouts, style, ...box }: MenuBoxProps) => (
  <View {...box} style={[styles.place, placeMenu(layouts), style]} />
)

/**
 * The anchor is a strip 1 wide, 10 from the right end at the bar's lower edge.
 */
const styles = StyleSheet.create({
  anchor: { position: 'absolute', right: 10, bottom: 0, width: 1 },
  place: { position: 'absolute' },
})
