/*
 * Renders the tab bars one by one and checks what a member sees in them and which presses reach
 * the page. The bars are found by text and by the role and selected state of their tabs, so those
 * accessibility props are part of what the tests hold fixed. Nearly all of them share the two
 * names below, whose ids equal their indexes.
 */
import { inPage } from '@test/inPage'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { vwv } from '@/components/scale/design750'
import { ArrowTabRow } from '@/components/tab/ArrowTabRow'
import { KitTabBar, type KitTabBarHandle } from '@/components/tab/KitTabBar'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import { TopTabs } from '@/components/tab/TopTabs'
import { WingTabItem } from '@/components/tab/WingTabItem'

const names = ['推荐', '关注']
const tabs = names.map((name, id) => ({ id, name }))
const press = (name: string) => fireEvent.click(screen.getByText(name))
const active = () => screen.getAllByRole('tab', { selected: true }).map(tab => tab.textContent)

// The two versions are neighbours on either side of the change in size. The version comes from the
// page's auth_info, so the row has to be rendered inside the page wrapper.
test.each([
  ['6.1.67', 24],
  ['6.1.68', 28],
])('filters in version %s have texts of %i', (version, size) => {
  // The second filter has an empty label, so its name has to be shown in its place.
  const filters = [
    { value: 'city', label: '北京' },
    { value: 'more', label: '', name: '筛选', active: true },
  ]
  const { container } = render(<ArrowTabRow tabs={filters} onTabClick={() => {}} arrowIcon={false} />, {
    wrapper: inPage({ auth_info: { u: '', version } }),
  })
  expect(getComputedStyle(screen.getByText('筛选')).fontSize).toBe(`${vwv(size)}px`)
  expect(container.querySelector('[aria-pressed=true]')?.textContent).toBe('筛选')
  expect(container.querySelector('img')).toBeNull()
})

// A count is shown when it is a number or a numeric text, 0 included. Number('') and Number(' ')
// are both 0 in JavaScript, so blank texts need a check of their own or they would show as (0).
test.each([
  [12, '推荐(12)'],
  ['0', '推荐(0)'],
  ['', '推荐'],
  [' ', '推荐'],
  ['很多', '推荐'],
  [undefined, '推荐'],
])('the count %j beside the first pill: %s', (sum, first) => {
  render(<PillScrollTabBar tabs={names} activeTab={0} sum={sum} />)
  expect(screen.getAllByRole('tab').map(tab => tab.textContent)).toEqual([first, '关注'])
})

test('who is told of which press', () => {
  const clickItem = vi.fn()
  render(<ScrollTextTabs tabs={tabs} activeTabIndex={0} clickItem={clickItem} />)
  press('推荐')
  press('关注')
  // The press on the tab that is already active is not told; only the second one is, with the tab
  // and its index.
  expect(clickItem.mock.calls).toEqual([[tabs[1], 1]])

  const onTabClick = vi.fn()
  render(<WingTabItem item="人脉榜" index={2} active_index={0} onTabClick={onTabClick} />)
  press('人脉榜')
  press('人脉榜')
  // Two presses in a row are told once, although active_index stays 0 between them.
  expect(onTabClick.mock.calls).toEqual([['人脉榜', 2]])
})

test('top tabs show a dot for what is new, without a number', () => {
  const onTabClick = vi.fn()
  const top = [
    { key: 'friends', title: '好友', badge: 5 },
    { key: 'visitors', title: '访客', badge: 0 },
  ]
  render(<TopTabs tabs={top} activeIndex={1} onTabClick={onTabClick} />)
  const [friends, visitors] = screen.getAllByRole('tab')
  // The dot is one more child element and adds no text, so the 5 must not turn up in the title.
  expect(friends?.childElementCount).toBe(Number(visitors?.childElementCount) + 1)
  expect(friends?.textContent).toBe('好友')
  press('好友')
  expect(onTabClick.mock.calls).toEqual([['friends', 0]])
})

test('a bar with tabs of its own tells of presses, and not of what its page sets', () => {
  const onTabChange = vi.fn()
  const bar = createRef<KitTabBarHandle>()
  render(<KitTabBar ref={bar} tabs={tabs} onTabChange={onTabChange} />)
  press('关注')
  expect(active()).toEqual(['关注'])
  // Calls through the ref change state outside of any event, so act is needed for the new
  // selection to be drawn before it is read.
  act(() => bar.current?.resetTabBar())
  expect(active()).toEqual(['推荐'])
  act(() => bar.current?.setTab(1))
  expect(active()).toEqual(['关注'])
  // Only the press is in the list: resetTabBar and setTab moved the selection silently, which
  // keeps a page that sets the tab from being called back.
  expect(onTabChange.mock.calls).toEqual([[{ tabIndex: 1, tab: tabs[1] }]])
})
