/*
 * Wraps its content in a button that calls `pressAction` on a tap and opens a row of kinds on a
 * long press. The row stands in a modal, and `place` holds both whether it is open and where it
 * lies. Choosing a kind closes the row and reports that kind as JSON; a press beside it or going
 * back only closes it.
 */
import { useRef, useState } from 'react'
import type { ViewProps } from 'react-native'
import { Image, Pressable, StyleSheet, Text, useColorScheme, useWindowDimensions, View } from 'react-native-web'
import { readJson } from '@/core/host/Json'
import { Modal } from './Modal'

/**
 * `type` is the React key in the row, so it must differ between kinds.
 */
interface Kind {
  type: number
  name?: string
  icon?: string
}

interface Props extends ViewProps {
  likePopupParameter: string
  pressAction: () => void
  showAction: () => void
  hiddenAction: () => void
  resultAction: (event: { nativeEvent: { result: string } }) => void
}

/**
 * Used by `open` and by the row's style alike: if the two differed, a row above the button would
 * overlap it or leave a gap.
 */
const height = 64
const edge = 8

/** The host's like popup: a tap is handed on, a long press offers the kinds in a row above. */
export function LikePopupView({ likePopupParameter, ...props }: Props) {
  const { pressAction, showAction, hiddenAction, resultAction, ...view } = props
  // Without `itemInners` the row opens empty.
  const { itemInners: kinds = [] } = readJson<{ itemInners?: Kind[] }>(likePopupParameter, {})
  const anchor = useRef<View>(null)
  const [place, setPlace] = useState<object>()
  const screen = useWindowDimensions()
  const isDark = useColorScheme() === 'dark'

  // Measured at each opening, since the button may have scrolled. With its top at 100, which is
  // more than 64 + 8, the row starts at 36 and ends where the button begins. With its top at 50
  // there is no room above, and the row starts at the button's bottom. A screen 390 wide leaves
  // the row at most 374.
  const open = () => {
    const { top, bottom } = (anchor.current as unknown as HTMLElement).getBoundingClientRect()
    setPlace({ top: top > height + edge ? top - height : bottom, right: edge, maxWidth: screen.width - 2 * edge })
    showAction()
  }
  const close = () => {
    setPlace(undefined)
    hiddenAction()
  }
  // Closes first, so `hiddenAction` is called before `resultAction`.
  const choose = (kind: Kind) => {
    close()
    resultAction({ nativeEvent: { result: JSON.stringify(kind) } })
  }

  return (
    <>
      <Pressable {...view} ref={anchor} role="button" aria-label="点赞" onPress={pressAction} onLongPress={open} />
      <Modal transparent visible={Boolean(place)} onRequestClose={close}>
        <Pressable style={StyleSheet.absoluteFill} aria-label="关闭" onPress={close} />
        <View role="menu" style={[styles.row, { backgroundColor: isDark ? '#2C2D33' : '#FFFFFF' }, place]}>
          {kinds.map(kind => (
            <Pressable key={kind.type} role={'menuitem' as 'button'} style={styles.kind} onPress={() => choose(kind)}>
              <Image source={{ uri: kind.icon }} style={styles.icon} />
              <Text style={[styles.name, { color: isDark ? '#C9CBD4' : '#6E727A' }]}>{kind.name}</Text>
            </Pressable>
          ))}
        </View>
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    flexDirection: 'row',
    height,
    paddingHorizontal: 8,
    borderRadius: 12,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.24)',
  },
  kind: { alignItems: 'center', justifyContent: 'center', gap: 4, width: 46 },
  icon: { width: 28, height: 28 },
  name: { fontSize: 11 },
})
