/*
 * Renders the salary picker with a small table and checks which rows start out chosen, the lowest
 * salary first and then the highest.
 */
import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { SalaryRangePicker } from '@/page/recruit/publish/field/SalaryRangePicker'

/**
 * option('9k', '10k', '20k') is a lowest salary of 9k that goes with a highest of 10k or 20k.
 */
const option = (value: string, ...childs: string[]) => ({ value, childs: childs.map(value => ({ value })) })
const constData = [option('9k', '10k', '20k'), option('10k', '12k', '15k'), option('12k', '15k')]

// 12_900 is rounded down and so finds the row 12k.
test.each([
  ['the usual range', undefined, ['10k', '15k']],
  ['0 is no salary', { minValue: 0, maxValue: 12_000 }, ['10k', '12k']],
  ['whole thousands', { minValue: 12_900, maxValue: 15_000 }, ['12k', '15k']],
  // Another lowest salary has it.
  ['a highest salary that does not go with the lowest', { minValue: 10_000, maxValue: 20_000 }, ['9k', '10k']],
])('%s', (_what, defaultValue, chosen) => {
  render(<SalaryRangePicker constData={constData} defaultValue={defaultValue} />)
  expect(screen.getAllByRole('radio', { checked: true }).map(row => row.textContent)).toEqual(chosen)
})
