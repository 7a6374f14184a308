/*
 * Checks the underline bar by its drawn result. Nothing has a size until layOut reports one, so
 * each test that looks at the underline first lays out the tabs and then reads the computed style.
 * Scrolling is played by setting the animated value that the bar interpolates.
 */
import { layOut } from '@test/layOut'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Animated } from 'react-native'
import { expect, test } from 'vitest'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { UnderlineTabBar, type UnderlineTabBarProps } from '@/components/tab/UnderlineTabBar'

/**
 * The props come last in the spread, so a case can replace the width of 400.
 */
function drawBar(Bar: typeof TabBarV5, props: UnderlineTabBarProps) {
  const scrollValue = new Animated.Value(props.activeTab ?? 0)
  const view = render(<Bar containerWidth={400} scrollValue={scrollValue} activeTab={0} {...props} />)
  const tabs = screen.getAllByRole('tab')
  // The underline is drawn after the tabs. While the last child is still a tab, there is none.
  const underline = () => {
    const last = screen.getByRole('tablist').lastElementChild
    return last?.role === 'tab' ? undefined : getComputedStyle(last as Element)
  }
  return { ...view, tabs, underline, moveTo: (place: number) => act(() => scrollValue.setValue(place)) }
}

test('the underline comes when every tab has a width, and stands between the tabs while pages are swiped', () => {
  const { tabs, underline, moveTo } = drawBar(UnderlineTabBar, {
    tabs: ['推荐', '关注', '同事'],
    tabUnderlineDefaultWidth: 20,
  })
  layOut(tabs[0], { x: 0, width: 60 })
  // A layout without width is ignored, so only two of three tabs count as measured and the
  // underline has to wait.
  layOut(tabs[1], { x: 0, width: 0 })
  layOut(tabs[2], { x: 120, width: 60 })
  expect(underline()).toBeUndefined()
  layOut(tabs[1], { x: 20, width: 60 })

  const places = [0, 1, 1.5, 2, -0.4, 2.4].map(place => {
    moveTo(place)
    return underline()?.transform
  })
  // Centres follow from x + (60 - 20) / 2, which gives 20, 40 and 140. Place 1.5 lies halfway
  // between 40 and 140, at 90; -0.4 and 2.4 are clamped to the ends.
  expect(places).toEqual([20, 40, 90, 140, 20, 140].map(x => `translateX(${x}px)`))
})

// Without a width the underline takes 400 / (2 * 4) = 50. A single tab is centred in the bar: 400
// - 20 = 380, half of it is 190, and (380 - 190) / 2 = 95. The usual look leaves 375 - 40 = 335,
// and (335 - 24) / 2 = 155.5.
test.each<[string, typeof TabBarV5, UnderlineTabBarProps, object]>([
  ['without a width', UnderlineTabBar, { tabs: ['1', '2', '3', '4'] }, { width: '50px', borderRadius: '2px' }],
  ['one tab', UnderlineTabBar, { tabs: ['1'], style: { marginLeft: 20 } }, { transform: 'translateX(95px)' }],
  [
    'the usual look',
    TabBarV5,
    { tabs: ['1'], containerWidth: 375 },
    { width: '24px', height: '2px', borderRadius: '0px', transform: 'translateX(155.5px)' },
  ],
])('the underline of a bar, %s', (_name, Bar, props, expected) => {
  const { tabs, underline } = drawBar(Bar, props)
  for (const tab of tabs) layOut(tab, { x: 0, width: 80 })
  expect(underline()).toMatchObject(expected)
})

// Sizes are taken once, but a bar that began empty takes them again with its first tabs: 400 / (2
// * 2) = 100.
test('tabs that come after the bar get an underline of their own width', () => {
  const { rerender } = render(<UnderlineTabBar tabs={[]} containerWidth={400} />)
  rerender(<UnderlineTabBar tabs={['1', '2']} containerWidth={400} />)
  for (const tab of screen.getAllByRole('tab')) layOut(tab, { x: 0, width: 200 })
  expect(getComputedStyle(screen.getByRole('tablist').lastElementChild as Element).width).toBe('100px')
})

test('a press tells the pages and then the caller, also on the active tab; labels carry subtitles', () => {
  const told: string[] = []
  const { tabs } = drawBar(UnderlineTabBar, {
    tabs: ['关注,3', '粉丝'],
    imgs: [undefined, 'https://files.example/fans.png'],
    goToPage: index => told.push(`page ${index}`),
    onClickTab: index => told.push(`click ${index}`),
  })
  for (const tab of tabs) fireEvent.click(tab)
  expect(told).toEqual(['page 0', 'click 0', 'page 1', 'click 1'])

  // The subtitle stands at the measured width of its tab, which is known to the drawing only after
  // both layouts are in.
  layOut(tabs[0], { x: 0, width: 64 })
  layOut(tabs[1], { x: 64, width: 64 })
  expect(getComputedStyle(screen.getByText('3')).left).toBe('64px')
  screen.getByText('关注')
  // The picture replaces the written title, which remains only as its accessibility label.
  expect(screen.queryByText('粉丝')).toBeNull()
})
