/*
 * Plays a whole invitation on the real page against the test host, then looks at the host's pages
 * and log.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test('a colleague is invited once, and a further tap on the button does not open their profile', async () => {
  const page = await openPage('CircleInvitePage?webcid=302')
  const [invite] = await page.findAllByText('邀请')
  fireEvent.click(invite as Element)
  await page.findByText('发送成功')
  passTime(1000)
  // The second tap meets a row that is already invited, so send returns before any request.
  fireEvent.click(page.getByText('已邀请'))
  passTime(1000)
  expect(page.host.pages.pages).toHaveLength(1)
  expect(page.host.log.entries.filter(({ title }) => title.endsWith('/circles_invite'))).toHaveLength(1)
})
