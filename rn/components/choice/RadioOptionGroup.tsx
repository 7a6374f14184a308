/*
 * Lays out options in three columns and works out the next choice on a press. `press` asks
 * `isChosen` and hands `onChange` a complete new list, leaving the old one untouched. That list
 * has to come back as `value` before the chips change.
 */
import { GridLayout } from '@/components/layout/GridLayout'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

export interface Option {
  /**
   * Tells options apart and is the React key, so it must be unique in the list.
   */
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

const { RadioItem } = makeParts(tokens => ({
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

/** Chips of which one or several are chosen. The caller keeps the choice. */
export function RadioOptionGroup<Item extends Option>({ options, value = [], multi = false, onChange }: Props<Item>) {
  // Compares values, not objects, so copies of the options still count as chosen.
  const isChosen = (option: Item) => value.some(chosen => chosen.value === option.value)

  // With `multi` and a, b chosen, a press on c gives a, b, c, and a press on a gives b. In a
  // single choice a press on b replaces a, and the chosen option cannot be taken back.
  const press = (option: Item) => {
    if (!isChosen(option)) onChange(multi ? [...value, option] : [option])
    else if (multi) onChange(value.filter(chosen => chosen.value !== option.value))
  }
  return (
    <GridLayout column={3} rowSpacing={vwv(24)}>
      {options.map(option => (
        <KTTouchableOpacity
          key={option.value}
          accessibilityRole={multi ? 'checkbox' : 'radio'}
          aria-checked={isChosen(option)}
          hitSlop={vwv(12)}
          onPress={() => press(option)}
        >
          <RadioItem active={isChosen(option)} numberOfLines={1}>
            {option.label}
          </RadioItem>
        </KTTouchableOpacity>
      ))}
    </GridLayout>
  )
}
