/*
 * Shows options as radio lines and remembers the chosen value itself, telling the caller after a
 * press. Values are both the React keys and what is compared, so they must differ from one
 * another.
 */
import { useState } from 'react'
import { Radio } from '@/components/choice/Radio'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  options?: readonly Option[]
  initialValue?: Option['value']
  onValueChange?: (value: Option['value']) => void
}

const { Group, Line, Label } = makeParts(tokens => ({
  Group: view({}),
  Line: touchable({ flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 8 }),
  Label: text({ flexShrink: 1, marginLeft: 10, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Lines with a round mark, of which one is chosen. The group keeps its own choice. */
export function RadioGroup({ options = [], initialValue, onValueChange }: Props) {
  // Read on the first render only: a later initialValue does not move the mark unless the group is
  // mounted anew. Undefined starts with no line marked, provided no option has that value.
  const [chosen, choose] = useState(initialValue)
  return (
    <Group accessibilityRole="radiogroup">
      {options.map(({ value, label }) => (
        <Line
          key={value}
          accessibilityRole="radio"
          aria-checked={value === chosen}
          onPress={() => {
            // Pressing the line that is already chosen tells the caller again.
            choose(value)
            onValueChange?.(value)
          }}
        >
          <Radio selected={value === chosen} />
          <Label>{label}</Label>
        </Line>
      ))}
    </Group>
  )
}
