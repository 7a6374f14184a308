/*
 * Draws a large pressable card with an icon beside a line of words, and tells assistive technology
 * whether it is pressed. The parts carry the resting look for light and dark themes. When the card
 * is active, the caller's ground is laid over that look, the icon is swapped and the words turn
 * white.
 */
import type { ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'

interface Props {
  onPress: () => void
  /**
   * Left out, it counts as inactive: the card keeps its own ground and shows `icon`.
   */
  active?: boolean
  /** The ground while it is active. */
  activeBg: string
  icon: ImageSourcePropType
  activeIcon: ImageSourcePropType
  text: string
}

const { Card, Icon, Words } = makeParts((tokens, isDark) => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 24,
    marginBottom: 12,
    padding: 20,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['common-blue-bg'] : '#F5F8FF',
  }),
  Icon: image({ width: 28, height: 28, marginRight: 20 }),
  Words: text(
    { flex: 1, fontSize: 18, lineHeight: 25, color: isDark ? tokens['common-primary'] : '#222222' },
    { active: { color: '#FFFFFF' } },
  ),
}))

/** One of few large choices. */
export const OptionCardButton = ({ onPress, active, activeBg, icon, activeIcon, text: words }: Props) => (
  <Card aria-pressed={active} onPress={onPress} style={active && { backgroundColor: activeBg }}>
    <Icon source={active ? activeIcon : icon} />
    <Words active={active}>{words}</Words>
  </Card>
)
