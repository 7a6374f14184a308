/*
 * Wraps a view in a button that opens a menu, placed by where the view stands in the window at the
 * moment of the press. The items come in as JSON text; opening and choosing go back as 'show' and
 * 'index' events. One piece of state holds both the menu's position and whether it is open, and
 * Modal draws the menu above the page.
 */
import { useRef, useState } from 'react'
import type { ViewProps } from 'react-native'
import { Pressable, ScrollView, StyleSheet, Text, useColorScheme, useWindowDimensions, View } from 'react-native-web'
import { readJson } from '@/core/host/Json'
import { Modal } from './Modal'

interface Menu {
  menuItemList?: { name?: string }[]
  allow_selected?: number
  selected_index?: number
}

interface Props extends ViewProps {
  menuItemsParameter: string
  onChange: (event: { nativeEvent: { type: 'show' | 'index'; value?: number } }) => void
}

/**
 * The place is worked out from these two numbers and the styles below draw with them, so both stay
 * in step when one changes.
 */
const itemHeight = 48
const padding = 8
/** The nearest that a menu comes to the edge of the screen. */
const edge = 8

/** Android's popup menu: a touch on the view opens it below, or above where there is no room. */
export function PopupMenu({ menuItemsParameter, onChange, ...view }: Props) {
  // A text without a list gives an empty menu, where the map below would otherwise fail.
  const { menuItemList = [], allow_selected, selected_index } = readJson<Menu>(menuItemsParameter, {})
  const anchor = useRef<View>(null)
  // Undefined means closed: Modal takes its visible flag from this.
  const [place, setPlace] = useState<object>()
  const screen = useWindowDimensions()
  const colours = useColorScheme() === 'dark' ? dark : light

  const open = () => {
    const { left, right, top, bottom } = (anchor.current as unknown as HTMLElement).getBoundingClientRect()
    // Three items need 3 * 48 + 2 * 8 = 160. A list too long for the screen leaves 8 free at both
    // ends and scrolls, since this number becomes its maxHeight.
    const height = Math.min(menuItemList.length * itemHeight + 2 * padding, screen.height - 2 * edge)
    // On a screen 800 high, a view from 660 to 700 has no room below, as 700 + 160 + 8 is 868: the
    // menu starts at 660 - 160 = 500. Without Math.max a tall menu could begin above the screen.
    const y = bottom + height + edge <= screen.height ? bottom : Math.max(edge, top - height)
    // How wide the menu is depends on its texts: on the right half it ends where the view does.
    const x = left > screen.width / 2 ? { right: Math.max(edge, screen.width - right) } : { left: Math.max(edge, left) }
    setPlace({ ...x, top: y, maxHeight: height })
    // Sent at each opening. Leaving without a choice sends nothing more.
    onChange({ nativeEvent: { type: 'show' } })
  }
  const close = () => setPlace(undefined)
  // The answer is the place in the list, counted from 0, so two items of the same name stay apart.
  const choose = (value: number) => {
    close()
    onChange({ nativeEvent: { type: 'index', value } })
  }

  return (
    <>
      <Pressable {...view} ref={anchor} role="button" aria-haspopup="menu" onPress={open} />
      <Modal transparent visible={Boolean(place)} animationType="fade" onRequestClose={close}>
        <Pressable style={StyleSheet.absoluteFill} aria-label="关闭" onPress={close} />
        <ScrollView role="menu" style={[styles.menu, { backgroundColor: colours.card }, place]}>
          {menuItemList.map(({ name }, index) => {
            // Shows only where allow_selected is neither absent nor 0: otherwise no ring is drawn
            // and aria-checked stays false.
            const isSelected = index === selected_index
            return (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: the place is what the host answers with
                key={index}
                role={'menuitemradio' as 'menuitem'}
                aria-checked={Boolean(allow_selected) && isSelected}
                style={({ pressed }) => [styles.item, pressed && { backgroundColor: colours.pressed }]}
                onPress={() => choose(index)}
              >
                <Text style={[styles.name, { color: colours.text }]}>{name}</Text>
                {allow_selected ? (
                  <View style={[styles.ring, { borderColor: isSelected ? colours.accent : colours.faint }]}>
                    {isSelected && <View style={[styles.dot, { backgroundColor: colours.accent }]} />}
                  </View>
                ) : null}
              </Pressable>
            )
          })}
        </ScrollView>
      </Modal>
    </>
  )
}

const light = {
  card: '#FFFFFF',
  text: 'rgba(0, 0, 0, 0.87)',
  faint: 'rgba(0, 0, 0, 0.54)',
  accent: '#0052FF',
  pressed: 'rgba(0, 0, 0, 0.1)',
}

const dark = {
  card: '#424242',
  text: '#FFFFFF',
  faint: 'rgba(255, 255, 255, 0.7)',
  accent: '#82A9FF',
  pressed: 'rgba(255, 255, 255, 0.16)',
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    minWidth: 112,
    maxWidth: 280,
    paddingVertical: padding,
    borderRadius: 4,
    boxShadow: '0 3px 5px -1px rgb(0 0 0 / 20%), 0 6px 10px rgb(0 0 0 / 14%), 0 1px 18px rgb(0 0 0 / 12%)',
  },
  item: { height: itemHeight, flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 16 },
  name: { flexGrow: 1, flexShrink: 1, fontSize: 16 },
  ring: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
})
