/*
 * Opens an own profile, goes twice from its menu to the card editor and back, and then counts the
 * log entries that report the red dot. Both visits together must leave exactly one.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act, fireEvent, screen } from '@testing-library/react'
import { expect, test } from 'vitest'

test('the red dot at the way to the own card is followed once', async () => {
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001')
  const followed = () => profile.host.log.entries.filter(({ title }) => title.includes('set_business_card_red_dot'))
  for (const _visit of [1, 2]) {
    passTime(1000)
    fireEvent.click(await profile.findByLabelText('更多'))
    fireEvent.click(await screen.findByRole('menuitem', { name: '编辑名片' }))
    await expect.poll(() => profile.host.pages.front?.target).toBe('EditBusinessCard')
    act(() => profile.host.back())
    // Back on a single page, or the next round would look for the menu too early.
    await expect.poll(() => profile.host.pages.pages).toHaveLength(1)
  }
  expect(followed()).toHaveLength(1)
})
