import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSwipe } from '@/components/list/useSwipe'
import { color } from '@/components/theme/palette'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'

interface Props {
  /** Of the button behind the row. */
  label: string
  /** On a press of that button. The row closes by itself. */
  onAction: () => void
  /** Needs a ground of its own, or the button shows through. */
  children: ReactNode
}

/**
 * A row that a swipe to the left moves aside, to show the button behind it. In a `SwipeRowList` one is open at a time.
 * Screen readers find the button without a swipe: it follows the row.
 */
export function SwipeRow({ label, onAction, children }: Props) {
  const { place, panHandlers, isAside, close } = useSwipe(openWidth)
  const act = () => {
    close()
    onAction()
  }
  return (
    <View style={styles.row}>
      <Animated.View {...panHandlers} style={[styles.front, { transform: [{ translateX: place }] }]}>
        {children}
        {/* Always there: the end of a touch is not heard when its view has gone meanwhile. */}
        <View
          pointerEvents={isAside ? 'auto' : 'none'}
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={close}
        />
      </Animated.View>
      <View style={styles.rowBack}>
        <KTTouchableOpacity style={styles.backRightBtn} pressThrottle={500} onPress={act}>
          <Text style={styles.backTextWhite}>{label}</Text>
        </KTTouchableOpacity>
      </View>
    </View>
  )
}

const openWidth = 75

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  front: { zIndex: 1 },
  rowBack: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'flex-end' },
  backRightBtn: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    minHeight: 68,
    backgroundColor: color.red_600,
  },
  backTextWhite: { fontSize: 13, color: color.gray_000 },
})
