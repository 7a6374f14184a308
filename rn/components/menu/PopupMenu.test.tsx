/*
 * Checks where a menu is placed, by calling `placeMenu` with plain numbers, and then how it opens
 * and closes, by rendering it. Opening waits for measurements, so the tests look for options with
 * `findByRole`.
 */
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { MenuOption } from '@/components/menu/MenuOption'
import { type MenuHandle, PopupMenu } from '@/components/menu/PopupMenu'
import { placeMenu } from '@/components/menu/placeMenu'
import { Text } from '@/core/theme/Text'

/**
 * Reaches down to 24 + 700 = 724. With the margin of 8, a menu may cover 32 to 716 from top to
 * bottom and 8 to 367 across.
 */
const area = { x: 0, y: 24, width: 375, height: 700 }
const options = { width: 160, height: 200 }

// At the very edge the trigger ends at 375 and the menu would start at 215, but 375 - 160 - 8 =
// 207 is the limit. Low down, 640 + 200 + 8 passes 724 while 576 are free above, so the top is 600
// - 200. At a height of 900 the lower limit falls to -184, and the upper margin wins with 32.
test.each([
  ['below its trigger', { x: 20, y: 100 }, {}, { left: 20, top: 140 }],
  ['on the right, it ends where the trigger does', { x: 320, y: 100 }, {}, { left: 200, top: 140 }],
  ['at the very edge, a little inside', { x: 335, y: 100 }, {}, { left: 207, top: 140 }],
  ['low on the screen, above the trigger', { x: 20, y: 600 }, {}, { left: 20, top: 400 }],
  ['too high for either side, as low as it fits', { x: 20, y: 300 }, { height: 500 }, { left: 20, top: 216 }],
  ['too high for the screen, from its top', { x: 20, y: 300 }, { height: 900 }, { left: 20, top: 32 }],
])('a menu lies %s', (_name, place, size, expected) => {
  const trigger = { ...place, width: 40, height: 40 }
  expect(placeMenu({ area, trigger, options: { ...options, ...size } })).toEqual(expected)
})

test('a choice closes the menu and is told once; the back button and a tap beside it only close', async () => {
  const onSelect = vi.fn()
  const { host } = await openPage(
    <PopupMenu trigger={<Text>排序</Text>}>
      <MenuOption text="最热" onSelect={onSelect} />
      <MenuOption text="最新" disabled onSelect={onSelect} />
    </PopupMenu>,
  )
  const open = () => {
    fireEvent.click(screen.getByRole('button', { name: '排序' }))
    return screen.findByRole('menuitem', { name: '最热' })
  }
  const isClosed = () => expect.poll(() => screen.queryByRole('menu')).toBeNull()

  fireEvent.click(await open())
  await isClosed()
  expect(onSelect).toHaveBeenCalledOnce()

  await open()
  // The disabled option shares the spy, so a press that got through would show in the count at the
  // end.
  fireEvent.click(screen.getByRole('menuitem', { name: '最新' }))
  host.back()
  await isClosed()
  await open()
  fireEvent.click(screen.getByLabelText('关闭菜单'))
  await isClosed()
  expect(onSelect).toHaveBeenCalledOnce()
  // The back button was used up by the menu, so the page beneath it is still there.
  expect(host.pages.pages).toHaveLength(1)
})

test('without a trigger it opens by reference', async () => {
  const menu = createRef<MenuHandle>()
  render(
    <PopupMenu ref={menu}>
      <MenuOption text="投诉" />
    </PopupMenu>,
  )
  // Not awaited: `open` measures its anchor first, and the option appears only after that.
  menu.current?.open()
  await screen.findByRole('menuitem', { name: '投诉' })
})
