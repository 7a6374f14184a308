/*
 * Presses one of three options by its text and compares the complete list of `onChange` calls, so
 * a second, unwanted call would fail as well.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'

const options = ['A', 'B', 'C'].map(label => ({ value: label.toLowerCase(), label }))
const [a, b, c] = options

// Where `chosen` is undefined no call is expected: in a single choice, a press on the chosen
// option does nothing.
test.each([
  { multi: false, value: [a], press: 'A', chosen: undefined },
  { multi: false, value: [a], press: 'B', chosen: [b] },
  { multi: true, value: [a, b], press: 'A', chosen: [b] },
  { multi: true, value: [a, b], press: 'C', chosen: [a, b, c] },
])('multi $multi: a press on $press', ({ multi, value, press, chosen }) => {
  const onChange = vi.fn()
  // Records that the caller read anew are the same options.
  const copies = structuredClone(value) as typeof options
  render(<RadioOptionGroup options={options} multi={multi} value={copies} onChange={onChange} />)
  fireEvent.click(screen.getByText(press))
  expect(onChange.mock.calls).toEqual(chosen ? [[chosen]] : [])
})
