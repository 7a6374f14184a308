/*
 * Checks the small pieces of the job pages by what they leave in the document and by the order of
 * their callbacks. Most tests render one component, some inside the page context from `inPage`.
 * The last one opens a whole page and works through the overlays of its host, because the tip is
 * shown by a function call and not by a rendered component.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { Image } from 'react-native'
import { expect, test, vi } from 'vitest'
import { CollapsibleCard } from '@/components/layout/CollapsibleCard'
import { setCurrentPage } from '@/core/page/currentPage'
import { Text } from '@/core/theme/Text'
import { AnimatedIcon } from '@/page/job/piece/AnimatedIcon'
import { CompanyLogoStrip } from '@/page/job/piece/CompanyLogoStrip'
import { NumberBadge } from '@/page/job/piece/NumberBadge'
import { OptionDialog } from '@/page/job/piece/OptionDialog'
import { StretchedBanner } from '@/page/job/piece/StretchedBanner'
import { showDialog } from '@/page/job/tipsDialog'

const wrapper = inPage()

// The columns are the props, the number of root elements and the text. A number of 0 or less draws
// nothing, even with `icon`; 100 is cut to 99+; `icon` hides the number, and with no number at all
// it still draws a mark.
test.each([
  [{ number: -3 }, 0, ''],
  [{ number: 0, icon: true }, 0, ''],
  [{ number: 99 }, 1, '99'],
  [{ number: 100 }, 1, '99+'],
  [{ number: 5, icon: true }, 1, ''],
  [{ icon: true }, 1, ''],
])('a badge of %j', (props, marks, words) => {
  const { container } = render(<NumberBadge {...props} />)
  expect([container.childElementCount, container.textContent]).toEqual([marks, words])
})

// A single logo fills two places, while four logos fill four. A missing or empty string leaves no
// image.
test.each([
  [undefined, 0],
  ['', 0],
  ['/a.png', 2],
  ['/a.png,/b.png,/c.png,/d.png', 4],
])('signs of companies in "%s"', (logos, places) => {
  const { container } = render(<CompanyLogoStrip logos={logos} />, { wrapper })
  expect(container.querySelectorAll('img')).toHaveLength(places)
})

// Two equal addresses would clash if they alone were the keys, and React could then keep an old
// image after the change. The expected 2 is what a single logo gives on a fresh render.
test('companies that share a sign leave nothing behind when others take their place', () => {
  const { container, rerender } = render(<CompanyLogoStrip logos="/none.png,/none.png" />, { wrapper })
  rerender(<CompanyLogoStrip logos="/a.png" />)
  expect(container.querySelectorAll('img')).toHaveLength(2)
})

test('a card asks to be closed, and to be opened again', () => {
  const onPress = vi.fn()
  // The card does not close by itself. With `childrenShow` left out it counts as open, so the
  // first tap asks for false; after the test passes false, the next tap asks for true.
  const card = (childrenShow?: boolean) => (
    <CollapsibleCard title="屏蔽公司" childrenShow={childrenShow} onPress={onPress}>
      <Text>内容</Text>
    </CollapsibleCard>
  )
  const { rerender } = render(card())
  fireEvent.click(screen.getByText('屏蔽公司'))
  rerender(card(false))
  fireEvent.click(screen.getByText('屏蔽公司'))
  expect(onPress.mock.calls).toEqual([[false], [true]])
})

test('a choice is told before the dialog closes', () => {
  // Both callbacks write into one list, since two separate spies would not show which came first.
  const told: unknown[] = []
  const options = [{ value: 2, label: '暂不考虑' }]
  const tell = (word: unknown) => () => told.push(word)
  render(<OptionDialog visible options={options} onChange={value => told.push(value)} onClose={tell('closed')} />, {
    wrapper,
  })
  fireEvent.click(screen.getByText('暂不考虑'))
  expect(told).toEqual([2, 'closed'])
})

// The page context here has no version, so the icon must take it from the current page. An image
// is expected for 5.9.9 and none for 6.0.0.
test.each(['5.9.9', '6.0.0'])('a page that does not know the version asks the one in front: %s', version => {
  setCurrentPage({ auth_info: { u: '1', version }, req: { component: '' }, react_id: '1' })
  const { container } = render(<AnimatedIcon />, { wrapper: inPage({ auth_info: { u: '1' } }) })
  expect(container.querySelector('img') === null).toBe(version === '6.0.0')
})

test('a stretched banner is as high as if it reached from side to side', () => {
  // Answers at once with a picture four times as wide as high.
  vi.spyOn(Image, 'getSize').mockImplementation((_uri, tell) => tell?.(200, 50) as never)
  const { container } = render(<StretchedBanner />)
  const { width, height } = getComputedStyle(container.firstElementChild as Element)
  // The height follows from the full window width, though the banner is 24 narrower. In a window
  // of 1024 the height is 1024 * 50 / 200 = 256 and the width 1000, and 1000 + 24 = 256 * 4.
  expect(Number.parseFloat(width) + 24).toBe(Number.parseFloat(height) * 4)
})

test('the next step waits for the only button of a tip, which may have no word', async () => {
  const { host } = await openPage(null)
  const next = vi.fn()
  showDialog({ title: '提示', sub_title: '对方暂不接受沟通' }, next)
  await expect.poll(() => host.overlays.shown).toHaveLength(1)
  const [dialog] = host.overlays.shown
  expect(dialog).toMatchObject({ title: '提示', message: '对方暂不接受沟通', buttons: [{ text: '' }] })
  // Going back must not count as an answer to the tip.
  host.back()
  expect(next).not.toHaveBeenCalled()
  // The check on `kind` narrows the overlay to one that has buttons. Closing it with the handler
  // of the button stands for a tap, after which `next` must run exactly once.
  if (dialog?.kind === 'dialog') host.overlays.close(dialog, dialog.buttons[0]?.onPress)
  await expect.poll(() => next.mock.calls).toHaveLength(1)
})
