import { useState } from 'react'
import { type Option, RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { everything } from '@/components/picker/readLevels'
import { type GivenOption, readOption } from '@/components/picker/readOption'

type Value = Option['value']

interface Props {
  /** Under which the choice is told. */
  queryKey: string
  mode?: 'single' | 'multiple'
  dataStore: readonly GivenOption[]
  defaultActiveValue?: readonly Value[]
  /** A new one takes the chips back to `defaultActiveValue`. */
  resetTs?: number
  onChange?: (choice: Record<string, Value | Value[]>) => void
}

/** Chips that keep their own choice and tell it as `{ degree: '本科' }`, or as a list where several may be chosen. */
export function OptionChips({ queryKey, mode, dataStore, defaultActiveValue = [], resetTs, onChange }: Props) {
  const [values, setValues] = useState(defaultActiveValue)
  const [lastReset, setLastReset] = useState(resetTs)
  if (resetTs !== lastReset) {
    setLastReset(resetTs)
    setValues(defaultActiveValue)
  }
  const options = dataStore.map(readOption)
  const multi = mode === 'multiple'

  const change = (chosen: Option[]) => {
    const next = aloneOrNot(chosen, options).map(({ value }) => value)
    setValues(next)
    onChange?.({ [queryKey]: multi ? next : (next[0] as Value) })
  }
  return (
    <RadioOptionGroup
      options={options}
      value={options.filter(({ value }) => values.includes(value))}
      multi={multi}
      onChange={change}
    />
  )
}

/** The option that restricts nothing stands alone, and comes back when no other is left. */
function aloneOrNot(chosen: Option[], options: Option[]) {
  const all = options.find(({ value }) => value === everything)
  const latest = chosen.at(-1)
  if (!all) return chosen
  return !latest || latest === all ? [all] : chosen.filter(option => option !== all)
}
