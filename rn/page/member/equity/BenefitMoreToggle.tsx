/*
 * Draws the cell that ends a benefit list, with an arrow that turns to match the list. The caller
 * owns the state: `more` comes in, a press only calls `onChange`, and the changed `more` then
 * swaps the label and starts the turn.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  /** Whether all are shown. */
  more: boolean
  onChange: () => void
}

const { Cell, Arrow, Label } = makeParts((_tokens, isDark) => ({
  Cell: touchable({ alignItems: 'center', width: '25%', marginTop: 16 }),
  Arrow: animatedView({ alignItems: 'center', justifyContent: 'center', width: 40, height: 40 }),
  Label: text({ marginTop: 6, fontSize: 12, lineHeight: 17, color: isDark ? memberColor.champagne : '#724804' }),
}))

/** Ends a list of benefits: shows them all, or the first ones. */
export function BenefitMoreToggle({ more, onChange }: Props) {
  const { isDark } = useTheme()
  // The lazy initializer makes one value for the life of the cell. It starts at 0, so a cell
  // mounted with `more` already true still turns once.
  const [turn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const motion = Animated.timing(turn, {
      toValue: more ? 1 : 0,
      duration: 250,
      easing: Easing.linear,
      useNativeDriver: true,
    })
    motion.start()
    // Stops a turn under way when `more` changes again or the cell unmounts, so two animations
    // never drive `turn` together.
    return () => motion.stop()
  }, [more, turn])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <Cell aria-expanded={more} onPress={onChange}>
      <Arrow style={{ transform: [{ rotate }] }}>
        <IconPicture kind="down" size={18} color={isDark ? memberColor.champagne : memberColor.gold} />
      </Arrow>
      <Label>{more ? '收起更多' : '查看更多'}</Label>
    </Cell>
  )
}
