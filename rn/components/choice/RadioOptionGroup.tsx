import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

export interface Option {
  value: string | number
  label: string
}

interface Props<Item extends Option> {
  options: readonly Item[]
  /** The chosen ones. */
  value?: readonly Item[]
  multi?: boolean
  onChange: (chosen: Item[]) => void
}

const { Grid, Cell, RadioItem } = makeParts(tokens => ({
  Grid: view({ flexDirection: 'row', flexWrap: 'wrap', rowGap: vwv(24) }),
  // A third of the row takes the tap; the outer chips end where the row ends.
  Cell: touchable({ width: '33.33%' }, { middle: { alignItems: 'center' }, last: { alignItems: 'flex-end' } }),
  RadioItem: text(
    {
      width: vwv(190),
      height: vwv(56),
      paddingHorizontal: vwv(12),
      borderRadius: vwv(28),
      overflow: 'hidden',
      fontSize: vwv(24),
      lineHeight: vwv(56),
      textAlign: 'center',
      color: tokens['common-primary'],
      backgroundColor: tokens['tag-gray-bg'],
    },
    { active: { color: tokens['common-blue'], backgroundColor: tokens['tag-selected-bg'] } },
  ),
}))

const slop = { top: vwv(12), bottom: vwv(12) }

/** Chips of which one or several are chosen. The caller keeps the choice. */
export function RadioOptionGroup<Item extends Option>({ options, value = [], multi = false, onChange }: Props<Item>) {
  const isChosen = (option: Item) => value.some(chosen => chosen.value === option.value)

  const press = (option: Item) => {
    if (!isChosen(option)) onChange(multi ? [...value, option] : [option])
    else if (multi) onChange(value.filter(chosen => chosen.value !== option.value))
  }
  return (
    <Grid accessibilityRole={multi ? undefined : 'radiogroup'}>
      {options.map((option, index) => (
        <Cell
          key={option.value}
          middle={index % 3 === 1}
          last={index % 3 === 2}
          accessibilityRole={multi ? 'checkbox' : 'radio'}
          aria-checked={isChosen(option)}
          hitSlop={slop}
          onPress={() => press(option)}
        >
          <RadioItem active={isChosen(option)} numberOfLines={1}>
            {option.label}
          </RadioItem>
        </Cell>
      ))}
    </Grid>
  )
}
