/*
 * Draws a title and two cells with a dash between them, each with its own hint, check, arrow and
 * press. `ExpFormRow` decides what counts as the second value and whether a cell is wrong;
 * `ValueCell` only shows the outcome. The row keeps no state: values come from the owner, and a
 * press goes back to it.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'

interface CellProps {
  value?: string
  hint: string
  isMissing: boolean
  isFirst?: boolean
  noArrow?: boolean
  onPress?: () => void
}

interface Props {
  title: string
  value?: string
  value2?: string
  valueHint: string
  valueHint2: string
  /** Says that the value will not do. */
  validator?: (value?: string) => boolean
  validator2?: (value?: string) => boolean
  onPress?: () => void
  onPress1?: () => void
  noArrow?: boolean
  /**
   * Hides the arrow alone; the cell can still be pressed while it has `onPress1`.
   */
  noArrow2?: boolean
  /** The value must be there by now. */
  valueNeedCheckFull?: boolean
  value2NeedCheckFull?: boolean
  /** The second value cannot be "至今". */
  endNoCurrent?: boolean
}

const { Row, Title, Cell, Value, Arrow, To } = makeParts((tokens, isDark) => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ flexShrink: 0, marginRight: 10, fontSize: 18, color: tokens['common-secondary'] }),
  Cell: touchable(
    {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      minWidth: 64,
      minHeight: 44,
    },
    // The two stand together at the right end.
    { first: { flexGrow: 1 } },
  ),
  Value: text(
    { flexShrink: 1, paddingRight: 15, fontSize: 18, color: tokens['common-tertiary'] },
    {
      filled: { color: isDark ? tokens['common-primary'] : '#383A4C' },
      wrong: { color: tokens['common-red'] },
    },
  ),
  Arrow: view({ position: 'absolute', right: 0 }),
  To: text({ marginHorizontal: 6, fontSize: 18, color: tokens['common-tertiary'] }),
}))

/** The host's wheels write a zero before the month, records may not. */
const shownMonth = (value?: string) => value?.replace(/^(\d{4})-0(\d)$/, '$1-$2')

/**
 * The month is shortened for the eye and the accessibility label only: "2019-03" is shown as
 * "2019-3", while "2019-12" stays as it is. An empty value gives way to the hint, which then
 * carries the red colour when `isMissing` is set. Without `onPress` the cell is disabled.
 */
function ValueCell({ value, hint, isMissing, isFirst, noArrow, onPress }: CellProps) {
  const { tokens } = useTheme()
  const press = useTapOnce(() => onPress?.())
  return (
    <Cell
      first={isFirst}
      activeOpacity={0.8}
      onPress={press}
      disabled={!onPress}
      accessibilityLabel={nameWith(hint, shownMonth(value))}
    >
      <Value numberOfLines={1} filled={Boolean(value)} wrong={isMissing}>
        {shownMonth(value) || hint}
      </Value>
      {noArrow ? null : (
        <Arrow>
          <IconPicture kind="right" size={8} color={tokens['common-tertiary']} />
        </Arrow>
      )}
    </Cell>
  )
}

const toNow = '至今'

/** A row with two values that belong together, such as the first and the last month. */
export function ExpFormRow(row: Props) {
  const { title, value, valueHint, validator, valueNeedCheckFull, value2NeedCheckFull, validator2, valueHint2 } = row
  // With `endNoCurrent` a stored "至今" is treated as no value at all: the cell shows its hint, and
  // turns red if `value2NeedCheckFull` is set.
  const second = row.endNoCurrent && row.value2 === toNow ? undefined : row.value2
  // Two ways to be wrong: empty while needed, or filled while the check answers false. An empty
  // value never reaches the check, and a filled one reaches it as stored, so a check must take
  // "2019-03" as well as "2019-3".
  const isWrong = (value?: string, isNeeded?: boolean, check?: Props['validator']) =>
    Boolean((isNeeded && !value) || (value && check && !check(value)))
  return (
    <Row>
      <Title>{title}</Title>
      <ValueCell
        isFirst
        value={value}
        hint={valueHint}
        isMissing={isWrong(value, valueNeedCheckFull, validator)}
        noArrow={row.noArrow}
        onPress={row.onPress}
      />
      <To>-</To>
      <ValueCell
        value={second}
        hint={valueHint2}
        isMissing={isWrong(second, value2NeedCheckFull, validator2)}
        noArrow={row.noArrow2}
        onPress={row.onPress1}
      />
    </Row>
  )
}
