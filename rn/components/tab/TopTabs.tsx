/*
 * Draws a scrolling row of text tabs whose selection belongs to the caller: a press only reports
 * key and index, and the highlight moves when a new activeIndex comes in. Layouts of the tabs go
 * to useTabInSight, whose props drive the row.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTabInSight } from '@/components/tab/useTabInSight'
import { isIOS } from '@/core/device/isIOS'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'

interface TopTab {
  /**
   * Serves as the React key too, so it must be unique among the tabs.
   */
  key: string
  title: string
  /** A dot shows that it is above 0. */
  badge?: number
}

interface Props {
  tabs: readonly TopTab[]
  activeIndex: number
  onTabClick: (key: string, index: number) => void
}

/**
 * These faces are named on iOS alone. Elsewhere the family stays undefined and fontWeight by
 * itself makes the difference.
 */
const font = (face: string) => (isIOS() ? `PingFangSC-${face}` : undefined)

/**
 * The dot is 8 wide and ends 12 past the right edge of its tab, so it covers 4 to 12 of the 24
 * between two tabs and touches neither title.
 */
const { Row, Tab, Title, Dot } = makeParts((tokens, isDark) => ({
  // The room above scrolls too: a dot reaches into it.
  Row: scrollView({ flexGrow: 0, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 12 }),
  Tab: touchable({ marginRight: 24 }),
  Title: text(
    {
      fontFamily: font('Regular'),
      fontSize: 15,
      fontWeight: '400',
      color: isDark ? tokens['common-secondary'] : '#86909C',
    },
    {
      active: {
        fontFamily: font('Semibold'),
        fontWeight: '600',
        color: isDark ? tokens['common-primary'] : '#1D2129',
      },
    },
  ),
  Dot: view({
    position: 'absolute',
    top: -1,
    right: -12,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#FF4D4F',
  }),
}))

const event = 'top.tabs'
/**
 * Above and below, this matches the row's padding of 12. At the sides, two neighbours take 8 each
 * of the 24 between them, so their areas do not overlap.
 */
const touchArea = { top: 12, bottom: 12, left: 8, right: 8 }

/** Text tabs at the top of a page. They scroll where the page is too narrow for them. */
export const TopTabs = observer(function TopTabs({ tabs, activeIndex, onTabClick }: Props) {
  // The hook needs both halves: placeTab on each tab's layout and scrollProps on the row.
  const { scrollProps, placeTab } = useTabInSight(activeIndex)
  // The outer tracker has clicks turned off and the inner ones exposure, so the row is tracked as
  // one and presses tab by tab.
  return (
    <ExposureTracker event={event} once click={false}>
      <Row {...scrollProps} accessibilityRole="tablist">
        {tabs.map(({ key, title, badge = 0 }, index) => (
          <ExposureTracker
            key={key}
            event={event}
            exposure={false}
            extra={{ tab_key: key, tab_title: title, tab_index: index }}
          >
            <Tab
              accessibilityRole="tab"
              aria-selected={index === activeIndex}
              activeOpacity={0.3}
              hitSlop={touchArea}
              onLayout={event => placeTab(event, index)}
              onPress={() => onTabClick(key, index)}
            >
              <Title active={index === activeIndex}>{title}</Title>
              {badge > 0 ? <Dot /> : null}
            </Tab>
          </ExposureTracker>
        ))}
      </Row>
    </ExposureTracker>
  )
})
