import { useEffect } from 'react'
import { type Animated, Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, netImage, text, touchable, view } from '@/components/parts/Part'
import type { ScrollValue } from '@/components/tab/TabBarProps'

interface Props {
  /** The last level that is shown. */
  maxLevel: number
  /** The rim on which the levels stand, and what points at the one in the middle. */
  tracker: string
  cursor: string
  /** The place of the pages, and a value that follows it. */
  scrollValue: ScrollValue
  outerScrollValue?: Animated.Value
  activeTab: number
  tags: readonly { label: string; activeColor: string }[]
  onPressTab: (index: number) => void
}

/** From the middle of a label to that of the wheel. */
const radius = 1550
const step = 0.015 * Math.PI
const rim = (11 / 393) * Dimensions.get('window').width

const { Strip, Place, Tag, Label, Rim, Cursor } = makeParts(() => ({
  Strip: view({ height: rim + 27 }),
  Place: animatedView({ position: 'absolute', top: 0, alignSelf: 'center' }),
  Tag: touchable({ width: 64, height: 27, alignItems: 'center', justifyContent: 'center' }),
  Label: text(
    { fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#ffffff80' },
    { activeColor: (color: string) => ({ color, fontSize: 17, lineHeight: 24 }) },
  ),
  Rim: netImage({ position: 'absolute', bottom: 0, width: '100%', height: rim }),
  Cursor: netImage({ position: 'absolute', top: 27, alignSelf: 'center', width: 12, height: 8 }),
}))

/** The levels on the rim of a large wheel, which turns with the pages. */
export function LevelRotaryTabs({ maxLevel, tracker, cursor, activeTab, tags, onPressTab, ...values }: Props) {
  const { scrollValue, outerScrollValue } = values
  useEffect(() => {
    if (!outerScrollValue) return
    const listener = scrollValue.addListener(({ value }) => outerScrollValue.setValue(value))
    return () => scrollValue.removeListener(listener)
  }, [scrollValue, outerScrollValue])

  return (
    <Strip accessibilityRole="tablist">
      {tags.slice(0, maxLevel + 1).map(({ label, activeColor }, index) => {
        const rotate = scrollValue.interpolate({
          inputRange: [0, 1],
          outputRange: [`${index * step}rad`, `${(index - 1) * step}rad`],
        })
        const isActive = index === activeTab
        return (
          <Place key={label} style={{ transform: [{ translateY: radius }, { rotate }, { translateY: -radius }] }}>
            <Tag accessibilityRole="tab" aria-selected={isActive} onPress={() => onPressTab(index)}>
              <Label activeColor={isActive ? activeColor : undefined}>{label}</Label>
            </Tag>
          </Place>
        )
      })}
      <Rim source={{ uri: tracker }} resizeMode="stretch" />
      <Cursor source={{ uri: cursor }} resizeMode="contain" />
    </Strip>
  )
}
