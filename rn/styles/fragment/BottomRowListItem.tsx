/*
 * Draws a card whose children come first, followed by a row with a one-line note and a button. The
 * note and the button are drawn even when text or onPress is left out.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { color } from '@/components/theme/palette'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'

interface Props {
  /** Stands beside the button. */
  text?: string
  button: string
  /**
   * Goes straight to the button. Leaving it out does not hide the button.
   */
  onPress?: () => void
  children?: ReactNode
}

/** A card of a list, with a note and a button below what it holds. */
export const BottomRowListItem = ({ text, button, onPress, children }: Props) => (
  <View style={styles.item}>
    {children}
    <View style={styles.bottom}>
      <Text numberOfLines={1} style={styles.bottomText}>
        {text}
      </Text>
      <KTTouchableOpacity onPress={onPress} style={styles.btn}>
        <Text style={styles.btnText}>{button}</Text>
      </KTTouchableOpacity>
    </View>
  </View>
)

/**
 * bottomText takes all the width that the button leaves, so the button stays at the right edge
 * even without a note. A radius of 14 is half the button's height of 28, which rounds its ends
 * fully.
 */
const styles = StyleSheet.create({
  item: { padding: 16, borderRadius: 8, backgroundColor: color.gray_000 },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  bottomText: { flex: 1, fontSize: 12, color: color.gray_600 },
  btn: {
    width: 88,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: '#1963FF',
  },
  btnText: { fontSize: 12, color: color.gray_000 },
})

export default BottomRowListItem
