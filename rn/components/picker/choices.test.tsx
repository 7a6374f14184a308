/*
 * Tests pickers by what is drawn and what their callbacks are told: chips, an option popup,
 * columns and the country picker. The column tests drive the list by scroll events and a fake
 * clock, since a column reports its place only after a pause. The expected values rest on the
 * small data sets in each test, except for the country picker, which finds its city in the tables
 * of the app.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { ColumnPicker } from '@/components/picker/ColumnPicker'
import CountryPicker from '@/components/picker/CountryPicker'
import { OptionChips } from '@/components/picker/OptionChips'
import { OptionPickerPopup } from '@/components/picker/OptionPickerPopup'

test('全部 stands alone among chips, and comes back when no other is left or the caller resets them', () => {
  const onChange = vi.fn()
  const chips = (resetTs: number) => (
    <OptionChips
      queryKey="degrees"
      mode="multiple"
      dataStore={['全部', { name: '本科', value: 1 }, { label: '硕士', value: 2 }]}
      defaultActiveValue={['全部']}
      resetTs={resetTs}
      onChange={onChange}
    />
  )
  const { rerender } = render(chips(1))
  // 硕士 is clicked the second time when it alone is left, which brings 全部 back. After that 本科
  // pushes 全部 out, 全部 pushes 本科 out, and 硕士 pushes 全部 out again.
  for (const name of ['本科', '硕士', '本科', '硕士', '本科', '全部', '硕士']) fireEvent.click(screen.getByText(name))
  const told = onChange.mock.calls.map(([choice]) => choice.degrees)
  expect(told).toEqual([[1], [1, 2], [2], ['全部'], [1], ['全部'], [2]])

  rerender(chips(2))
  expect(screen.getByRole('checkbox', { checked: true }).textContent).toBe('全部')
  // Still the seven calls of the seven clicks: a reset by the caller is not reported back to it.
  expect(onChange).toHaveBeenCalledTimes(7)
})

test('a popup with a value that no option has marks none', () => {
  const onChange = vi.fn()
  // The values are the indexes 0 and 1, so 5 matches neither.
  const options = ['甲', '乙'].map((label, value) => ({ label, value }))
  render(<OptionPickerPopup visible options={options} value={5} onChange={onChange} />)
  expect(screen.queryByRole('radio', { checked: true })).toBeNull()
  fireEvent.click(screen.getByRole('radio', { name: '乙' }))
  expect(onChange.mock.calls).toEqual([[options[1]]])
})

test('a column that settles brings the next one, which keeps its text where it can', () => {
  vi.useFakeTimers()
  const onItemSelected = vi.fn()
  const data = {
    subtitle: ['最低', '最高'],
    data0: ['10k', '11k', '12k'],
    data1: { '10k': ['11k', '15k'], '11k': ['12k', '13k', '15k'], '12k': ['13k'] },
    value: '0-1',
  }
  render(<ColumnPicker data={data} onItemSelected={onItemSelected} />)
  // Scrolls the named column through the offsets 20 ms apart, too short for it to settle between
  // them, then waits long enough. Only the last offset counts.
  const turn = (column: string, ...tops: number[]) => {
    const list = screen.getByRole('radiogroup', { name: column })
    for (const top of tops) {
      vi.advanceTimersByTime(20)
      list.scrollTop = top
      fireEvent.scroll(list)
    }
    act(() => vi.advanceTimersByTime(300))
  }
  // 41 is nearest to row 1, so 11k is chosen; 15k is kept and now stands at place 2.
  turn('最低', 10, 30, 41)
  turn('最高', 0)
  // 90 gives row 2, 12k. The upper end was 12k, which the new list lacks, so it falls back to
  // place 0.
  turn('最低', 90)
  expect(onItemSelected.mock.calls).toEqual([['1-2'], ['1-0'], ['2-0']])
})

test('columns that were drawn before their entries came turn to the given place', () => {
  const { rerender } = render(<ColumnPicker data={{ data0: [], data1: {} }} />)
  const [list] = screen.getAllByRole('radiogroup')
  const scroll = vi.fn()
  // The spy is put on the element already drawn, so it catches just the scrolling that the new
  // data causes.
  Object.assign(list as object, { scroll })
  rerender(<ColumnPicker data={{ data0: ['10k', '11k'], data1: { '11k': ['12k', '15k'] }, value: '1-1' }} />)
  // Place 1 times the row height of 40.
  expect(scroll).toHaveBeenCalledWith(expect.objectContaining({ top: 40 }))
  expect(screen.getAllByRole('radio', { checked: true }).map(row => row.textContent)).toEqual(['11k', '15k'])
})

test('a place that was saved as a city alone is found in its country', async () => {
  // Only the city is filled in; the tables have 京都 under 京都府 in 日本.
  const value = { country_region: '', province: '', city: '京都' }
  const page = await openPage(<CountryPicker visible value={value} onChange={vi.fn()} />)
  await page.findByRole('radio', { name: '京都', checked: true })
})
