/*
 * Draws a row of tabs that scrolls, with a dot beside those that have something new. It holds no
 * choice of its own: a tap reports the tab and its place through `onChange`, and the parent sends
 * back a new `active_index`.
 */
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTabInSight } from '@/components/tab/useTabInSight'
import { CountBadge } from '@/components/tag/CountBadge'
import type { RadarTab } from '@/page/network/radar/radarTabKinds'

interface Props {
  tabs: readonly RadarTab[]
  /**
   * A place in `tabs`. With -1, as before a first choice, no tab is marked as selected.
   */
  active_index: number
  onChange: (tab: RadarTab, index: number) => void
}

const { Bar, Item, Name } = makeParts(tokens => ({
  Bar: view({ backgroundColor: tokens['bg-card'] }),
  Item: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 12 }),
  Name: text(
    { fontSize: 15, color: tokens['common-secondary'] },
    { active: { fontWeight: '600', color: tokens['common-primary'] } },
  ),
}))

/** The tabs of the radar. A dot marks what is new. */
export function RadarTabBar({ tabs, active_index, onChange }: Props) {
  // The two work as a pair: `scrollProps` goes to the scroll view and `placeTab` hears the layout
  // of each tab under its index. Tabs that did not report would leave the hook without their
  // places.
  const { scrollProps, placeTab } = useTabInSight(active_index)
  return (
    <Bar>
      <KTScrollView {...scrollProps} isMainScrollView={false} accessibilityRole="tablist">
        {tabs.map((tab, index) => (
          <Item
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
            key={index}
            accessibilityRole="tab"
            aria-selected={index === active_index}
            activeOpacity={0.7}
            onLayout={event => placeTab(event, index)}
            onPress={() => onChange(tab, index)}
          >
            <Name active={index === active_index}>{tab.text}</Name>
            <CountBadge dot show={Boolean(tab.dot)} />
          </Item>
        ))}
      </KTScrollView>
    </Bar>
  )
}
