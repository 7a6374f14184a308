import { isEqual } from 'es-toolkit'
import { ScrollView } from 'react-native'
import { OptionLine } from '@/components/picker/OptionLine'

interface Named {
  name?: string
}

interface Props<Option extends Named> {
  list?: readonly (Option | undefined)[]
  /** Begins the keys of the rows. */
  type?: string
  selected?: Named
  onChange?: (option: Option) => void
}

/** One of several options, in a filter's modal. */
export const FilterOptionList = <Option extends Named>({ list = [], type = '', selected, onChange }: Props<Option>) =>
  list.length > 0 ? (
    <ScrollView accessibilityRole="radiogroup">
      {list.map((option = {} as Option, index) => (
        <OptionLine
          // biome-ignore lint/suspicious/noArrayIndexKey: options may repeat
          key={`${type}_modal_item_${index}`}
          option={{ label: option.name ?? '', value: index }}
          active={isEqual(option, selected)}
          onPress={() => onChange?.(option)}
        />
      ))}
    </ScrollView>
  ) : null
