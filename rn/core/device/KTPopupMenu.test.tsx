/*
 * Draws the menu in a page of the test host and works it as a member would, by its label, its
 * entries and the host's back. Both callbacks push into one list, so their order is checked too.
 */
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { KTPopupMenu } from '@/core/device/KTPopupMenu'

const menu = { menuItemList: [{ name: '最新回复' }, { name: '最热' }], allow_selected: 1, selected_index: 0 }

test('the host opens the menu, and tells which entry was chosen', async () => {
  const heard: unknown[] = []
  const { host } = await openPage(
    <KTPopupMenu
      menu={menu}
      accessibilityLabel="排序"
      onMenuShow={() => heard.push('show')}
      onMenuSelected={index => heard.push(index)}
    />,
  )
  fireEvent.click(screen.getByLabelText('排序'))
  expect(screen.getAllByRole('menuitemradio').map(item => item.getAttribute('aria-checked'))).toEqual(['true', 'false'])
  fireEvent.click(screen.getByText('最热'))
  expect(heard).toEqual(['show', 1])

  fireEvent.click(screen.getByLabelText('排序'))
  // Going back closes the menu without a choice: a second "show" is heard, but no index.
  host.back()
  await expect.poll(() => screen.queryByText('最热')).toBeNull()
  expect(heard).toEqual(['show', 1, 'show'])
})

test('a host without the menu draws nothing', async () => {
  // With no native view of that name the component returns null, so its label is not there either.
  await openPage(<KTPopupMenu menu={menu} accessibilityLabel="排序" />, { without: ['RNPopupMenu'] })
  expect(screen.queryByLabelText('排序')).toBeNull()
})
