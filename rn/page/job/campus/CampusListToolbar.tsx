/*
 * Draws the tabs that choose a list, the button that opens the filter and, while positions are
 * applied, a line that names them and can clear them. It keeps no state: `mode` and `positions`
 * come from the caller, and each tap goes back through a callback.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'

/**
 * The values are the modes of the list: `CampusJobs` starts with 'recommend' and treats 'saved'
 * apart, dropping a job there once it is given up. A mode that is not listed here leaves every tab
 * unmarked.
 */
const campusListModes = [
  { value: 'recommend', label: '推荐' },
  { value: 'latest', label: '最新' },
  { value: 'saved', label: '收藏' },
]

interface Props {
  mode: string
  /** The applied ones. */
  positions: readonly string[]
  /**
   * Called for the tab that is already active too.
   */
  onMode: (mode: string) => void
  /**
   * Goes through `useTapOnce`, unlike the other two.
   */
  onFilter: () => void
  onClear: () => void
}

/**
 * `Line` is placed absolutely, so the label does not move when its tab becomes active.
 */
const { Row, Tabs, Tab, TabText, Line, Filter, FilterText, Applied, Summary, Clear } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 16,
  }),
  Tabs: view({ flexDirection: 'row', gap: 24 }),
  Tab: touchable({ alignItems: 'center', justifyContent: 'center', height: 44 }),
  TabText: text(
    { fontSize: 15, color: tokens['common-secondary'] },
    { active: { fontWeight: '600', color: tokens['common-primary'] } },
  ),
  Line: view({
    position: 'absolute',
    bottom: 4,
    width: 16,
    height: 3,
    borderRadius: 2,
    backgroundColor: tokens['common-blue'],
  }),
  Filter: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 }),
  FilterText: text({ fontSize: 14, color: tokens['common-secondary'] }, { active: { color: tokens['common-blue'] } }),
  Applied: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingBottom: 8 }),
  Summary: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Clear: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

/**
 * Two positions read "已选：翻译、法务". A long text is cut to one line, while the number on the filter
 * button still tells how many there are.
 */
const getCampusPositionFilterText = (positions: readonly string[]) => `已选：${positions.join('、')}`

/** Which jobs are shown. */
export function CampusListToolbar({ mode, positions, onMode, onFilter, onClear }: Props) {
  const { tokens } = useTheme()
  // Decides three things together: the button's blue colour, its number ("更多·4" for four
  // positions, plain "更多" for none) and whether the line below is drawn.
  const isFiltered = positions.length > 0
  return (
    <>
      <Row>
        <Tabs accessibilityRole="tablist">
          {campusListModes.map(({ value, label }) => (
            <Tab
              key={value}
              accessibilityRole="tab"
              aria-selected={value === mode}
              hitSlop={8}
              onPress={() => onMode(value)}
            >
              <TabText active={value === mode}>{label}</TabText>
              {value === mode ? <Line /> : null}
            </Tab>
          ))}
        </Tabs>
        <Filter hitSlop={8} onPress={useTapOnce(onFilter)}>
          <FilterText active={isFiltered}>{isFiltered ? `更多·${positions.length}` : '更多'}</FilterText>
          <IconPicture kind="down" size={10} color={tokens[isFiltered ? 'common-blue' : 'common-secondary']} />
        </Filter>
      </Row>
      {isFiltered ? (
        <Applied>
          <Summary numberOfLines={1}>{getCampusPositionFilterText(positions)}</Summary>
          <Clear accessibilityRole="button" suppressHighlighting onPress={onClear}>
            清除
          </Clear>
        </Applied>
      ) : null}
    </>
  )
}
