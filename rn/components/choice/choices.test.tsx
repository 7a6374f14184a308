/*
 * Tests what the choice components report and who holds their state: the check row holds its own,
 * while the switch leaves it to its caller.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CheckRow } from '@/components/choice/CheckRow'
import { KitSwitch } from '@/components/choice/KitSwitch'
import { Radio } from '@/components/choice/Radio'
import { Segmented } from '@/components/choice/Segmented'

test('a check row keeps its own state and needs somebody who hears of it', () => {
  const onClick = vi.fn()
  const { container, rerender } = render(<CheckRow title="不再提醒" onClick={onClick} />)
  const row = screen.getByRole('checkbox')
  fireEvent.click(row)
  // A `defaultSelect` that comes after the press must not undo it.
  rerender(<CheckRow title="不再提醒" defaultSelect={false} onClick={onClick} />)
  expect(row.getAttribute('aria-checked')).toBe('true')
  fireEvent.click(row)
  expect(onClick.mock.calls).toEqual([[true], [false]])

  // Without `onClick` nobody would hear of a tick, so the row shows nothing.
  rerender(<CheckRow title="不再提醒" />)
  expect(container.textContent).toBe('')
})

test('a switch asks for the other state and shows what its caller says', () => {
  const onChange = vi.fn()
  render(<KitSwitch checked checkedText="开启中" unCheckedText="点击开启" onChange={onChange} />)
  fireEvent.click(screen.getByRole('switch'))
  expect(onChange).toHaveBeenCalledWith(false)
  // The caller has left `checked` as it was, so the text is still that of the on state, although
  // the press asked for off.
  expect(screen.getByRole('switch').textContent).toBe('开启中')
})

test('the selected segment reports a press too; a disabled radio takes none', () => {
  const onChange = vi.fn()
  const options = [
    { value: 0, labelName: '最热' },
    { value: 1, labelName: '最新' },
  ]
  render(
    <>
      <Segmented options={options} value={1} onChange={onChange} />
      <Radio selected disabled onPress={onChange} />
    </>,
  )
  fireEvent.click(screen.getByRole('tab', { selected: true }))
  // The option comes first, then the 1, which is here both its index and its value.
  expect(onChange.mock.calls).toEqual([[options[1], 1]])
  // The disabled radio cannot be found by its role, so there is nothing to press.
  expect(screen.queryByRole('radio')).toBeNull()
})
