/*
 * Draws the row that chooses a list of jobs and opens its filters. On the left stand the titles of
 * the lists or, while the member's wishes are unknown, a heading that folds as the jobs scroll; on
 * the right stand the filter buttons. The row holds no state: the caller passes in what is chosen
 * and learns of taps through the handlers.
 */
import type { Animated, StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import type { RelatedMajor } from '@/page/job/home/filter/collectActiveFilters'
import { FilterButton, isSmallScreen, JobCategoryFilterButton } from '@/page/job/home/filter/FilterButton'
import type { Place } from '@/page/job/home/filter/places'
import { ping } from '@/page/job/jobPing'

interface Props {
  /** The lists to choose from. Two have room. */
  filters: readonly string[]
  /**
   * Counts within filters from 0. Since two titles are drawn, an index of 2 or more marks neither.
   */
  activeIndex: number
  /** One of them carries a mark until it is opened. */
  showNewTabTips?: boolean
  /**
   * Needed together with showNewTabTips: left out, it equals no index and no mark is drawn.
   */
  newTabIndex?: number
  style?: StyleProp<ViewStyle>
  selectCity?: readonly Place[]
  /**
   * Lights the city button, while selectCity gives its words. The caller has to keep the two in
   * step.
   */
  hasFilterCity?: boolean
  /**
   * Gives both the number and the light of the last button; 0 or nothing leaves it plain.
   */
  hasFilterMoreOptionsCount?: number
  /**
   * The one button that can also stand beside the heading; the other two go away with the lists.
   */
  showSelectMutualMajorsBtn?: boolean
  showNew?: boolean
  majorList?: readonly RelatedMajor[]
  /** Nothing is known of what the member looks for: a heading stands in the place of the lists. */
  isHunttingEmpty?: boolean
  /** The list's offset, by which the heading folds. */
  animateScrollY?: Animated.Value
  /** Where the button under the heading begins to stick. */
  stickyEmptyBtnHeight?: number
  /**
   * Called for the title that is already chosen too, so the caller decides what a second tap does.
   */
  handleClickItem: (index: number) => void
  handleClickCityBtn: () => void
  handleClickRelatedLv3Btn: () => void
  handleClickMore: () => void
}

const { Row, Side, Tab, Title, New, Heading, Line, Words } = makeParts((tokens, isDark) => ({
  Row: animatedView({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingLeft: 16,
    paddingRight: isSmallScreen() ? 8 : 16,
  }),
  Side: view({ flexDirection: 'row', alignItems: 'center', gap: 16, height: 44 }, { buttons: { gap: 8 } }),
  Tab: touchable({ flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center' }),
  Title: text(
    { fontSize: 14, lineHeight: 20, color: isDark ? tokens['common-secondary'] : '#6E727A' },
    { active: { fontWeight: '600', color: isDark ? tokens['common-primary'] : '#15161F' } },
  ),
  New: text({ marginLeft: 2, fontSize: 9, lineHeight: 12, color: tokens['common-red'] }),
  Heading: animatedView({ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 }),
  Line: view({ width: 32, height: 1, backgroundColor: tokens['common-border'] }),
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** From one value to another while the button under the heading comes to the top. */
const folding = (scrollY: Animated.Value | undefined, height: number, outputRange: [number, number]) =>
  scrollY?.interpolate({ inputRange: [height - 110, height - 90], outputRange, extrapolate: 'clamp' }) ?? outputRange[0]

/** Which list of jobs is shown, and what narrows it. */
export function JobFilterBar({ isHunttingEmpty = false, majorList, selectCity = [], ...bar }: Props) {
  const { hasFilterMoreOptionsCount = 0, animateScrollY, stickyEmptyBtnHeight = 400 } = bar
  // With the default of 400 the row is 44 high up to an offset of 290, 32 at 300, and 20 from 310
  // on. Without animateScrollY it stays at 44. React Native's native driver cannot animate a
  // height, so the offset has to be driven from JavaScript. Beside the lists this is false, which
  // a style array skips, and the row keeps its own height.
  const height = isHunttingEmpty && { height: folding(animateScrollY, stickyEmptyBtnHeight, [44, 20]) }
  // Runs over the same 20 points as the height, so the heading is at half its size at 300 and gone
  // when the row is at its lowest.
  const scale = folding(animateScrollY, stickyEmptyBtnHeight, [1, 0])
  // The folding height comes after the caller's style and therefore wins over a height given
  // there.
  return (
    <Row style={[bar.style, height]}>
      {isHunttingEmpty ? (
        <Heading style={{ transform: [{ scale }] }}>
          <Line />
          <Words accessibilityRole="header">为你推荐</Words>
          <Line />
        </Heading>
      ) : (
        <Tabs {...bar} />
      )}
      <Side buttons>
        {isHunttingEmpty ? null : (
          <FilterButton
            title="城市"
            chosenTagLen={selectCity.length}
            hasFilter={bar.hasFilterCity}
            selectCity={selectCity}
            onClick={bar.handleClickCityBtn}
          />
        )}
        {bar.showSelectMutualMajorsBtn ? (
          <InView once onShow={() => ping('job_index_of_c_end.filter.show')}>
            <JobCategoryFilterButton
              showNew={bar.showNew}
              majorList={majorList}
              onClick={bar.handleClickRelatedLv3Btn}
            />
          </InView>
        ) : null}
        {isHunttingEmpty ? null : (
          <FilterButton
            title="更多"
            chosenTagLen={hasFilterMoreOptionsCount}
            hasFilter={hasFilterMoreOptionsCount > 0}
            onClick={bar.handleClickMore}
          />
        )}
      </Side>
    </Row>
  )
}

type TabsProps = Pick<Props, 'filters' | 'activeIndex' | 'showNewTabTips' | 'newTabIndex' | 'handleClickItem'>

/**
 * Titles serve as keys, so the two that are drawn must differ. A line of 20 with 12 more above and
 * below gives 44 to tap, the height of the row.
 */
const Tabs = ({ filters, activeIndex, showNewTabTips, newTabIndex, handleClickItem }: TabsProps) => (
  <Side accessibilityRole="tablist">
    {filters.slice(0, 2).map((title, index) => (
      <Tab
        key={title}
        accessibilityRole="tab"
        aria-selected={index === activeIndex}
        activeOpacity={0.8}
        hitSlop={12}
        onPress={() => handleClickItem(index)}
      >
        <Title active={index === activeIndex}>{title}</Title>
        {showNewTabTips && index === newTabIndex ? <New numberOfLines={1}>new</New> : null}
      </Tab>
    ))}
  </Side>
)
