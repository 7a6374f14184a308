/*
 * Lets a salary range be set by a slider or by preset chips, which show one shared state. Both
 * report through `choose`, which stores the range with its text and tells the parent. `chosen`
 * counts only at mount, so a parent that wants to reset the choice has to mount this anew.
 */
import { memo, useCallback, useRef, useState } from 'react'
import { type Option, RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { RangeSlider } from '@/components/picker/RangeSlider'
import {
  anySalary,
  getSalaryRangeLabel,
  highest,
  isAnySalary,
  SALARY_RANGE_OPTIONS,
  type SalaryRange,
  salaryRangeOf,
  salaryRangeText,
} from '@/page/job/filter/salaryRanges'
import type { MoreOptions } from '@/page/job/home/filter/MoreOptions'

type SalaryInfo = MoreOptions['salaryInfo']

interface Props {
  chosen: SalaryInfo
  onChange: (salaryInfo: SalaryInfo) => void
}

const { Line, Title, Range } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Range: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

/**
 * Value and label are the same text, so the preset in use can be found by `salary.text`.
 */
const presets: Option[] = ['全部', ...SALARY_RANGE_OPTIONS.map(({ label }) => label)].map(label => ({
  value: label,
  label,
}))

/** Ranges that are offered have a label, any other one has its two ends. */
export const salaryInfoOf = (range: SalaryRange): SalaryInfo => ({
  text: getSalaryRangeLabel(...range) || salaryRangeText(range),
  range,
})

/** A range a month, of those that are offered or any other. While it slides, its text is drawn anew and not much else. */
export function SalaryChoice({ chosen, onChange }: Props) {
  const [salary, setSalary] = useState(chosen)
  // Holds the latest `onChange`, so `choose` can stay the same function for good. If it changed
  // with each render, the `memo` around `Presets` would have no effect.
  const tell = useRef(onChange)
  tell.current = onChange
  const choose = useCallback((range: SalaryRange) => {
    const next = salaryInfoOf(range)
    setSalary(next)
    tell.current(next)
  }, [])
  const [low, high] = salary.range
  return (
    <>
      <Line>
        <Title>月薪</Title>
        {isAnySalary(salary.range) ? null : <Range>{salary.text}</Range>}
      </Line>
      <RangeSlider
        min={anySalary[0]}
        max={highest}
        defaultLow={low}
        defaultHigh={high}
        onChange={(from, to) => choose([from, to])}
      />
      <Presets chosen={presets.find(({ value }) => value === salary.text)} choose={choose} />
    </>
  )
}

interface PresetsProps {
  chosen?: Option
  choose: (range: SalaryRange) => void
}

/**
 * Skips drawing while the slider moves between ranges without a label: `chosen` stays `undefined`
 * and `choose` is stable. When a preset does match, `find` returns the same object from `presets`
 * each time.
 */
const Presets = memo(function Presets({ chosen, choose }: PresetsProps) {
  // A range of its own matches no preset, so no chip is marked.
  const value = chosen ? [chosen] : []
  return (
    <RadioOptionGroup
      options={presets}
      value={value}
      onChange={([preset]) => choose(salaryRangeOf(preset?.label ?? ''))}
    />
  )
})
