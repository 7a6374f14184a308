/*
 * Draws the grey pills that open the filter dialogs. The two exported buttons only work out a
 * label and whether the pill is lit, and FilterPill does the drawing for both. Nothing chosen is
 * kept here: it comes in by props, and a tap goes out through onClick.
 */
import { Dimensions } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { RelatedMajor } from '@/page/job/home/filter/collectActiveFilters'
import { type Place, placeName } from '@/page/job/home/filter/places'

/**
 * A window of exactly 375 is not small. The width is read at each call without listening for
 * changes, so a pill follows a new width only when it renders again.
 */
export const isSmallScreen = () => Dimensions.get('window').width < 375

const { Pill, Label, New, NewText } = makeParts((tokens, isDark) => ({
  Pill: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Label: text(
    { fontSize: 12, lineHeight: 16, color: isDark ? tokens['common-secondary'] : '#6E727A' },
    { active: { color: isDark ? tokens['common-blue'] : '#1963FF' }, small: { maxWidth: 60 } },
  ),
  New: view({
    position: 'absolute',
    top: -5,
    right: -12,
    width: 30,
    alignItems: 'center',
    borderRadius: 3,
    backgroundColor: isDark ? '#4D2326' : '#FFE5E8',
  }),
  NewText: text({ fontSize: 10, lineHeight: 13, color: tokens['common-red'] }),
}))

/**
 * With 3 chosen, 职类 becomes 职类·3; with none the title stands alone.
 */
const counted = (title: string, count: number) => (count > 0 ? `${title}·${count}` : title)

interface PillProps {
  label: string
  isActive: boolean
  isNew?: boolean
  onPress?: () => void
  style?: object
}

function FilterPill({ label, isActive, isNew, onPress, style }: PillProps) {
  const { tokens } = useTheme()
  return (
    <Pill hitSlop={touchArea} onPress={onPress} style={[isNew && besideNew, style]}>
      <Label active={isActive} small={isSmallScreen()} numberOfLines={1}>
        {label}
      </Label>
      <IconPicture kind="down" size={12} color={tokens[isActive ? 'common-blue' : 'common-tertiary']} />
      {isNew ? (
        <New>
          <NewText>NEW</NewText>
        </New>
      ) : null}
    </Pill>
  )
}

/**
 * The pill is 24 high, and 10 more above and below make 44 to tap. The sides stay as they are, so
 * that neighbours in a row do not take each other's taps.
 */
const touchArea = { top: 10, bottom: 10 }
/**
 * NEW hangs 12 over the right edge; with this margin only 4 of that reach past the pill's own
 * room.
 */
const besideNew = { marginRight: 8 }

interface FilterButtonProps {
  onClick?: () => void
  style?: object
  title?: string
  chosenTagLen?: number
  hasFilter?: boolean
  selectCity?: readonly Place[]
}

/** Opens a dialog of filters, and says how many are chosen there. A single city is named. */
export function FilterButton({ title = '', chosenTagLen = 0, selectCity = [], ...button }: FilterButtonProps) {
  const [place] = selectCity
  // The province and the city must both be there. One place that lacks either falls back to the
  // count, 城市·1, and two places give 城市·2.
  const isNamed = title === '城市' && selectCity.length === 1 && place?.province && place.city
  const label = isNamed && place ? placeName(place) : counted(title, chosenTagLen)
  // The colour follows hasFilter alone: a count above zero does not light the pill by itself.
  return <FilterPill label={label} isActive={button.hasFilter ?? false} onPress={button.onClick} style={button.style} />
}

interface CategoryButtonProps {
  onClick?: () => void
  showNew?: boolean
  majorList?: readonly RelatedMajor[]
}

/** Opens the fields of work near a position. */
export function JobCategoryFilterButton({ onClick, showNew, majorList = [] }: CategoryButtonProps) {
  // The list also holds fields that are not checked: of five with two checked the label is 职类·2.
  const count = majorList.filter(({ checked }) => checked).length
  return <FilterPill label={counted('职类', count)} isActive={count > 0} isNew={showNew} onPress={onClick} />
}
