/*
 * Tests the pickers with two levels through the roles they draw: entries of the first level are
 * tabs, those of the second are radios. The helpers open a tab, choose a radio and read which pair
 * is marked, and each test compares that or the calls of onChange. Props stay as given unless a
 * test renders again, so a choice that was told does not move the value by itself.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { CityPicker } from '@/components/picker/CityPicker'
import { RegionPicker } from '@/components/picker/RegionPicker'
import { regions } from '@/components/picker/regions'
import { TwoLevelDropDownPicker } from '@/components/picker/TwoLevelDropDownPicker'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'

const open = (name: string) => fireEvent.click(screen.getByRole('tab', { name }))
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }))
/**
 * The first must exist, or getByRole throws; the second is undefined when no radio is checked.
 */
const active = () => [
  screen.getByRole('tab', { selected: true }).textContent,
  screen.queryByRole('radio', { checked: true })?.textContent,
]

test('a region without restriction is 全部 to see and empty to hear; the popup stays open', () => {
  const onChange = vi.fn()
  render(<RegionPicker locations={regions} visible value={{ province: '', city: '' }} onChange={onChange} />)
  expect(active()).toEqual(['全部', '全部'])
  choose('全部')
  open('浙江')
  choose('全部')
  choose('杭州')
  // Opening 浙江 told nothing: the three answers come from the three choices. That later choices
  // still work shows that the popup did not close after the first.
  expect(onChange.mock.calls.flat()).toEqual([
    { province: '', city: '' },
    { province: '浙江', city: '' },
    { province: '浙江', city: '杭州' },
  ])
})

test('opened again in haste, it shows the value, not what was looked at before', () => {
  const picker = (visible: boolean) => (
    <RegionPicker
      locations={regions}
      visible={visible}
      value={{ province: '浙江', city: '杭州' }}
      onChange={() => {}}
    />
  )
  const { rerender } = render(picker(true))
  // 江苏 is only opened, not chosen, so the value stays 杭州 in 浙江, and that must be marked after
  // closing and opening again.
  open('江苏')
  rerender(picker(false))
  rerender(picker(true))
  expect(active()).toEqual(['浙江', '杭州'])
})

/**
 * The first entry has nothing below it, and the values mix text and numbers.
 */
const industries = [
  { name: '全部', value: '全部', majors: [] },
  { name: '金融', value: 2, majors: [{ name: '银行', value: 21 }] },
]

test('entries known by their values are told whole; one with nothing below it can be chosen too', () => {
  const onL2Change = vi.fn()
  // The active values are texts, while the data holds the numbers 2 and 21; they have to match all
  // the same.
  render(
    <TwoLevelListPicker
      dataStore={industries}
      queryKeys={{ name: 'name', value: 'value', l1: 'profession', l2: 'major' }}
      isCbItem
      defaultActiveValue={{ l1: '2', l2: '21' }}
      onL2Change={onL2Change}
    />,
  )
  expect(active()).toEqual(['金融', '银行'])
  choose('银行')
  open('全部')
  choose('全部')
  // With no majors below it, the entry stands in for its own second level and is told under both
  // names.
  const all = { name: '全部', value: '全部' }
  expect(onL2Change.mock.calls.flat()).toEqual([
    { profession: { name: '金融', value: 2 }, major: { name: '银行', value: 21 } },
    { profession: all, major: all },
  ])
})

// In the second row the name 全国 at the second level plays no part, since 全部 above it restricts
// nothing; the text comes from def_show_text.
test.each([
  [{}, {}, '全国'],
  [{ name: '全部' }, { name: '全国' }, '全国'],
  [{ name: '浙江' }, { name: '全部' }, '浙江'],
  [{ name: '浙江' }, { name: '杭州' }, '杭州'],
])('a field for %o and %o', (level1, level2, text) => {
  const onChange = vi.fn()
  // The selected names are not in this list, so the field must take its text from the selection.
  // 银行 can still be chosen without opening 金融 first.
  const list = [{ name: '金融', items: [{ name: '银行' }] }]
  const field = { list, def_show_text: '全国', selected_level1: level1, selected_level2: level2, onChange }
  render(<TwoLevelDropDownPicker {...field} />)
  fireEvent.click(screen.getByRole('button', { name: text }))
  choose('银行')
  expect(onChange.mock.calls).toEqual([[{ level1: list[0], level2: list[0]?.items[0] }]])
})

test('a city that many look for brings its province', async () => {
  const onChange = vi.fn()
  render(<CityPicker visible value={{ province: '浙江', city: '杭州' }} onChange={onChange} />)
  // The province is not picked: 江苏 has to come from the city, although the value given was in 浙江.
  fireEvent.click(await screen.findByText('苏州'))
  expect(onChange).toHaveBeenCalledWith({ province: '江苏', city: '苏州' })
})
