/*
 * Draws the tabs of a store as chips, marks the one at `activeTabIndex` and reports a press by its
 * index. It keeps no selection of its own: the mark moves only when the owner changes the store,
 * which the observer then follows.
 */
import { observer } from 'mobx-react-lite'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 as px } from '@/components/scale/px2dpBy393'

interface Props {
  store: {
    tabs: readonly { name: string; type?: number | string }[]
    /**
     * A position in `tabs`. One outside of it marks no chip.
     */
    activeTabIndex: number
  }
  /**
   * Also called for the chip that is active already.
   */
  onTabChange?: (index: number) => void
  /** It stands at the top of the page while the list is scrolled. */
  sticky?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * When sticky, the bar grows by just its top padding: 52 - 12 leaves the 40 that the row takes.
 */
const { Bar, Chip, Name } = makeParts(tokens => ({
  Bar: view({ height: px(40), backgroundColor: tokens['bg-page'] }, { sticky: { height: px(52), paddingTop: px(12) } }),
  Chip: touchable(
    {
      justifyContent: 'center',
      height: px(28),
      paddingHorizontal: px(12),
      borderRadius: px(14),
      backgroundColor: tokens['tag-filter-bg'],
    },
    { active: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Name: text(
    { fontSize: px(12), textAlign: 'center', color: tokens['common-primary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/**
 * As high as the plain bar, so chips of 28 are centred with 6 above and below.
 */
const row = { alignItems: 'center', gap: px(8), height: px(40), paddingHorizontal: px(12) } as const

/** Chips in a row that scrolls sideways. */
export const CategoryTabBar = observer(function CategoryTabBar({ store, onTabChange, sticky = false, style }: Props) {
  const { tabs, activeTabIndex } = store
  if (tabs.length === 0) return null
  return (
    <Bar sticky={sticky} style={style}>
      <ScrollView
        horizontal
        accessibilityRole="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={row}
      >
        {tabs.map(({ name, type = 'category' }, index) => {
          const active = index === activeTabIndex
          // The key joins type and name, and a tab without a type counts as 'category'. Two tabs
          // may share a name only if their types differ.
          return (
            <Chip
              key={`${type}_${name}`}
              active={active}
              activeOpacity={0.8}
              accessibilityRole="tab"
              accessibilityState={{ selected: active }}
              onPress={() => onTabChange?.(index)}
            >
              <Name active={active}>{name}</Name>
            </Chip>
          )
        })}
      </ScrollView>
    </Bar>
  )
})
