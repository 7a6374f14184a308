/*
 * Lists options as rows of which one is ticked, remembering the chosen value itself. Given options
 * are first brought into one shape by readOption; their values then serve as keys and must differ.
 */
import { useState } from 'react'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { FilterOptionSheetParts } from '@/components/picker/FilterOptionSheetParts'
import { OptionLine } from '@/components/picker/OptionLine'
import { type GivenOption, readOption } from '@/components/picker/readOption'

interface Props {
  dataStore: readonly GivenOption[]
  defaultActiveValue?: Option['value']
  onChange?: (value: Option['value']) => void
}

const { OptionWrapper } = FilterOptionSheetParts

/** One option a line. The list keeps its own choice. */
export function SingleChoiceList({ dataStore, defaultActiveValue, onChange }: Props) {
  // The default counts on the first render only; a later one does not move the tick.
  const [chosen, choose] = useState(defaultActiveValue)
  return (
    <OptionWrapper accessibilityRole="radiogroup">
      {dataStore.map(readOption).map(option => (
        <OptionLine
          key={option.value}
          option={option}
          active={option.value === chosen}
          onPress={() => {
            // The tick moves at once, whether or not a caller listens, and a repeated press is
            // told again.
            choose(option.value)
            onChange?.(option.value)
          }}
        />
      ))}
    </OptionWrapper>
  )
}
