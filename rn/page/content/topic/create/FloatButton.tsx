/*
 * Draws a blue pill at a fixed place over its parent, with a label and, if an address is given, a
 * small picture before it. The caller supplies the tap and may pass a style.
 */
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

export interface FloatButtonProps {
  text: string
  /** The address of a picture. */
  icon?: string
  style?: StyleProp<ViewStyle>
  onPress: () => void
}

/**
 * `left: '50%'` puts the left edge in the middle, and the negative margin moves the pill back by
 * half its width: 128 / 2 = 64. Change both together, or it stands off centre.
 */
const { Pill, Label } = makeParts(() => ({
  Pill: touchable({
    position: 'absolute',
    bottom: 34,
    left: '50%',
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 44,
    marginLeft: -64,
    borderRadius: 22,
    backgroundColor: '#1963FF',
    boxShadow: '0 4px 12px rgba(25, 99, 255, 0.3)',
  }),
  Label: text({ fontSize: 14, fontWeight: '500', color: color.gray_000 }),
}))

/** Floats over a list, in the middle of its foot. */
export const FloatButton = ({ text, icon, style, onPress }: FloatButtonProps) => (
  <Pill activeOpacity={1} style={style} onPress={onPress}>
    {icon ? <Image source={{ uri: icon }} style={styles.icon} /> : null}
    <Label>{text}</Label>
  </Pill>
)

const styles = StyleSheet.create({ icon: { width: 12, height: 12, marginRight: 4 } })
