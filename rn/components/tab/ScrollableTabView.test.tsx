/*
 * Checks which pages the tab view draws, which one is active and what it reports, for swipes,
 * presses and pages that come late; the last test does the same for bare `TabPane`s. Each page
 * prints its label and the `appState` of its context, so one text tells both that it is drawn and
 * whether it runs or rests. The swipe tests start with `openTabs`, whose answer scrolls to a place
 * counted in pages.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { type ComponentProps, use } from 'react'
import { Dimensions } from 'react-native'
import { expect, test, vi } from 'vitest'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabPane } from '@/components/tab/TabPane'
import { UnderlineTabBar } from '@/components/tab/UnderlineTabBar'
import { PageStateContext } from '@/core/page/PageStateContext'
import { Text } from '@/core/theme/Text'

function Page({ tabLabel }: { tabLabel: string }) {
  return <Text>{`${tabLabel} ${use(PageStateContext).appState}`}</Text>
}

const pages = ['综合', '找人', '动态', '职位'].map(label => <Page key={label} tabLabel={label} />)
const width = 375

/**
 * Only the active page says "running", so its text leads up to the scroll view, the first ancestor
 * that scrolls sideways. The element two steps above that gets the layout, from which the view
 * takes its page width.
 */
async function openTabs(props: ComponentProps<typeof ScrollableTabView> = {}) {
  await openPage(<ScrollableTabView {...props}>{pages}</ScrollableTabView>)
  let view = screen.getByText(/running/) as HTMLElement
  while (!/auto|scroll/.test(getComputedStyle(view).overflowX)) view = view.parentElement as HTMLElement
  layOut(view.parentElement?.parentElement, { width })
  return (place: number) => {
    // Events that follow too soon are left out.
    passTime(20)
    // Place 0.9 lies at 0.9 × 375 = 337.5.
    view.scrollLeft = place * width
    fireEvent.scroll(view)
  }
}
const active = () => screen.getByRole('tab', { selected: true }).textContent

test('a swipe draws nothing until it reaches a page, and then only who asks whether it is shown', async () => {
  const onChangeTab = vi.fn()
  const swipeTo = await openTabs({ initialPage: 1, onChangeTab })
  expect(active()).toBe('找人')
  // The space in the pattern matters: the tab itself reads just 综合, and only a drawn page has a
  // word after it.
  expect(screen.queryByText(/综合 /)).toBeNull()

  // What comes into sight is drawn, and stays.
  swipeTo(0.9)
  screen.getByText('综合 paused')
  // About eighty steps, all between the two pages. The thumb or underline may follow
  // `scrollValue`, but no component may render for it.
  const renders = await countRenders(() => {
    for (let place = 0.9; place > 0.1; place -= 0.01) swipeTo(place)
  })
  expect(renders).toEqual({})

  swipeTo(0)
  // The new page may be taken up some time after the scroll event, hence the poll.
  await expect.poll(active).toBe('综合')
  screen.getByText('综合 running')
  screen.getByText('找人 paused')
  expect(onChangeTab.mock.calls).toEqual([[{ i: 0 }]])
})

test('a tab leads to its page past the others, which are not drawn for that', async () => {
  const onChangeTab = vi.fn()
  const swipeTo = await openTabs({ onChangeTab })
  fireEvent.click(screen.getByRole('tab', { name: '职位' }))
  expect(active()).toBe('职位')
  // The way to page 3 passes over 1 and 2. They must neither become active nor be drawn, and the
  // caller hears of page 3 alone.
  for (const place of [0, 0.5, 1, 1.7, 2, 3]) swipeTo(place)

  expect(active()).toBe('职位')
  expect(screen.getAllByText(/running|paused/).map(page => page.textContent)).toEqual(['综合 paused', '职位 running'])
  expect(onChangeTab.mock.calls).toEqual([[{ i: 3 }]])
})

test('a finger may stop the way to a page: the nearest one counts', async () => {
  const swipeTo = await openTabs()
  fireEvent.click(screen.getByRole('tab', { name: '职位' }))
  // The way there has begun.
  await new Promise(resolve => setTimeout(resolve))
  // The scroll now comes to rest at 1 instead of going on to 3, so 找人 must replace the pressed
  // tab.
  swipeTo(0.8)
  swipeTo(1)
  await expect.poll(active).toBe('找人')
})

test('pages may come later than their bar', () => {
  const draw = (shown: typeof pages) => (
    <ScrollableTabView initialPage={2} renderTabBar={() => <UnderlineTabBar />}>
      {shown}
    </ScrollableTabView>
  )
  // Without pages the inner view has the key `none`, with them `pages`. The change mounts it anew,
  // so `initialPage` is read again when index 2 exists.
  const { rerender } = render(draw([]))
  rerender(draw(pages))
  expect(active()).toBe('动态')
  expect(screen.getAllByText(/running|paused/).map(page => page.textContent)).toEqual(['动态 running'])

  for (const tab of screen.getAllByRole('tab')) layOut(tab, { width: 90 })
  const underline = screen.getByRole('tablist').lastElementChild as Element
  // The view itself got no layout here and still counts with the window's width. An eighth of that
  // is half of the equal share of four tabs.
  expect(getComputedStyle(underline).width).toBe(`${Dimensions.get('window').width / 8}px`)
})

test('a pane is first drawn when it is shown; hidden it rests, or goes', () => {
  const panes = (shown: number, destroys = false) =>
    pages.map((page, index) => (
      <TabPane key={page.key} isActive={index === shown} destroyInactiveTabPane={destroys}>
        {page}
      </TabPane>
    ))
  const { rerender } = render(panes(0))
  const drawn = () => screen.getAllByText(/running|paused/).map(page => page.textContent)
  expect(drawn()).toEqual(['综合 running'])
  rerender(panes(1))
  expect(drawn()).toEqual(['综合 paused', '找人 running'])
  // `destroyInactiveTabPane` also drops a pane that was already drawn and is now hidden.
  rerender(panes(1, true))
  expect(drawn()).toEqual(['找人 running'])
  // Taking the flag back does not bring the dropped pane back: it has to be shown again first.
  rerender(panes(1))
  expect(drawn()).toEqual(['找人 running'])
})
