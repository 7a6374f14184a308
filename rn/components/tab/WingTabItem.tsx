/*
 * Draws one tab as a pill between two wings, with gold behind it and a triangle below while it is
 * active. It keeps no state: being active means that its index equals active_index, so a press
 * changes the look only once the caller passes a new one.
 */
import type { LayoutChangeEvent } from 'react-native'
import { StyleSheet } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import wing from '@/resource/kit/badge/wing.png'
import wingGold from '@/resource/kit/badge/wingGold.png'

interface Props {
  item: string
  active_index: number
  index: number
  onTabClick: (item: string, index: number) => void
  /**
   * Gets the index as well, so one handler can measure all tabs of a strip.
   */
  onLayout?: (event: LayoutChangeEvent, index: number) => void
}

const gold = ['#FFEFC8', '#E7B479']

/**
 * The triangle is made of borders alone: 6 on each side and 6 on top give a shape 12 wide and 6
 * high that points down. It fills the wrapper's bottom padding of 6, which inactive tabs have too,
 * so a tab stays 32 + 6 = 38 high when it is selected. The pill hides its overflow to cut the
 * gradient to the round ends.
 */
const { Wrapper, Tab, Label, TabWing, Triangle } = makeParts((tokens, isDark) => ({
  Wrapper: view({ alignItems: 'center', paddingBottom: 6 }),
  Tab: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    overflow: 'hidden',
  }),
  Label: text(
    { marginHorizontal: 4, fontSize: 14, color: isDark ? tokens['common-secondary'] : '#806D4D' },
    { active: { fontWeight: 'bold', color: '#573300' } },
  ),
  // One drawing serves both sides.
  TabWing: image({ width: 12, height: 16 }, { right: { transform: [{ scaleX: -1 }] } }),
  Triangle: view({
    position: 'absolute',
    bottom: 0,
    borderTopWidth: 6,
    borderTopColor: '#F3D2A1',
    borderLeftWidth: 6,
    borderLeftColor: 'transparent',
    borderRightWidth: 6,
    borderRightColor: 'transparent',
  }),
}))

/** One tab of a golden strip. Its caller lays the tabs out. */
export function WingTabItem({ item, active_index, index, onTabClick, onLayout }: Props) {
  const isActive = active_index === index
  const source = isActive ? wingGold : wing
  // The gradient must come first in the pill, as later children are drawn over it.
  return (
    <Wrapper onLayout={event => onLayout?.(event, index)}>
      <Tab
        key={`tab_item_${index}`}
        accessibilityRole="tab"
        aria-selected={isActive}
        activeOpacity={1}
        pressThrottle={250}
        hitSlop={4}
        onPress={() => onTabClick(item, index)}
      >
        {isActive ? <AngleGradient degree={90} colors={gold} style={StyleSheet.absoluteFill} /> : null}
        <TabWing source={source} />
        <Label active={isActive}>{item}</Label>
        <TabWing source={source} right />
      </Tab>
      {isActive ? <Triangle /> : null}
    </Wrapper>
  )
}
