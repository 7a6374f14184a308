/*
 * Checks the fading title bar on a page with a simulated host: the opacity for a scroll offset,
 * fading without a drawing, the menu, and the closing of the page. `openBar` opens the page and
 * adds `scrollTo`, which goes through the bar's handle as a scrolling page would. What reaches the
 * host is read from its log or from the state of its front page.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { act, fireEvent, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import type { FadingTitleBarHandle, FadingTitleBarProps } from '@/components/bar/FadingTitleBarProps'
import infoDark from '@/resource/kit/bar/infoDark.png'
import infoLight from '@/resource/kit/bar/infoLight.png'

/** How much of it is seen, with all that lies around it. */
function opacityOf(view: Element | null) {
  let opacity = 1
  // Opacities of nested views multiply, so the walk goes up to the root. The string '0' is truthy
  // and stays 0; only a missing value falls back to 1.
  for (let node = view; node; node = node.parentElement) opacity *= Number(getComputedStyle(node).opacity || 1)
  return opacity
}

async function openBar(props: FadingTitleBarProps, switches = {}) {
  const bar = createRef<FadingTitleBarHandle>()
  const page = await openPage(<FadingTitleBar ref={bar} title="校友" {...props} />, switches)
  // `act` lets the effects of an offset finish before the next expectation reads the page.
  return { ...page, scrollTo: (y: number) => act(() => bar.current?.updateByScrollY(y)) }
}

// The offsets are measured against a bar height of 68, so 34 gives 0.5. Offsets past the height or
// below zero are held at 1 and 0, and without `fullMode` the bar is there in full.
test.each([
  [{ fullMode: true }, 34, 0.5],
  [{ fullMode: true }, 68, 1],
  [{ fullMode: true }, 500, 1],
  [{ fullMode: true }, -20, 0],
  [{}, 0, 1],
])('%j, scrolled by %i: an opacity of %f', async (props, scrollY, expected) => {
  const getTitle = vi.fn(() => '校友')
  await openBar({ ...props, scrollY, getTitle })
  expect(getTitle).toHaveBeenLastCalledWith(expected > 0.5, expected)
})

test('the page scrolls: the bar and its icons fade in, the status bar turns dark, and nothing is drawn', async () => {
  const { host, scrollTo } = await openBar({
    fullMode: true,
    useSetNativeProps: true,
    immerseMode: true,
    rightIcon2: infoLight,
    rightIcon2Default: infoDark,
    rightIcon2Label: '说明',
  })
  const light = () => host.pages.front?.light
  // Three values: the title, the icon for the picture, and the icon for the shown bar.
  const seen = () => [screen.getByText('校友'), ...screen.getByLabelText('说明').children].map(opacityOf)
  expect(seen()).toEqual([0, 1, 0])
  await expect.poll(light).toBe(false)

  // Offset 35 is the first past the limit, as 34 / 68 is exactly 0.5, so the loop crosses the
  // switch and an empty count covers both sides of it.
  const renders = await countRenders(() => {
    for (let y = 0; y <= 100; y++) scrollTo(y)
  })
  expect(renders).toEqual({})
  expect(seen()).toEqual([1, 0, 1])
  await expect.poll(light).toBe(true)
  scrollTo(17)
  // 17 / 68 is 0.25. The title follows that directly, while the icons, still below the limit of
  // 0.5, stay wholly on the first picture.
  expect(seen()).toEqual([0.25, 1, 0])
  await expect.poll(light).toBe(false)
})

test('the menu: a button only with options, the keyboard goes first, a choice runs its callback', async () => {
  const callback = vi.fn()
  const { host } = await openBar({
    menu: [
      { title: '编辑', callback },
      { title: '删除', show_dot: true },
    ],
  })
  const choose = async (title: string) => {
    fireEvent.click(screen.getByRole('button', { name: '更多' }))
    fireEvent.click(await screen.findByRole('menuitem', { name: title }))
    // The menu has to be gone before the next choice presses the button again.
    await expect.poll(() => screen.queryByRole('menu')).toBeNull()
  }
  await choose('编辑')
  // This option has no callback; choosing it must still close the menu.
  await choose('删除')
  expect(callback).toHaveBeenCalledOnce()
  expect(host.log.entries.map(({ title }) => title)).toContain('hide_input')
})

test.each([
  ['closePage', []],
  ['close_self', ['closePage']],
  ['close', ['closePage', 'close_self']],
])('a double tap on the back button closes one page, by %s on a host without %j', async (method, without) => {
  const { host } = await openBar({ rightIcon: infoLight, menu: [] }, { without })
  // `rightIcon` alone draws no button when the menu is empty, so the back button is the only one.
  expect(screen.getAllByRole('button')).toHaveLength(1)
  // Drops what opening the page has logged, so that the last expectation sees only the taps.
  host.log.clear()
  const back = screen.getByRole('button', { name: '返回' })
  fireEvent.click(back)
  fireEvent.click(back)
  expect(host.log.entries.map(({ title }) => title)).toEqual([method])
})
