/*
 * Checks that the membership card asks again after a purchase, and that it stays usable when the
 * server fails, either later on or from the start.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { MeMemberCard } from '@/page/member/MeMemberCard'

test('the card of the me tab follows a purchase, and stays when it cannot be asked for again', async () => {
  let isOffline = false
  const page = await openPage(<MeMemberCard />, {
    answer: (path, reply) => (path.includes('tab-sec-card') && isOffline ? { result: 'error' } : reply),
  })
  await page.findByText('立即开通')
  // `answer` reads this variable at each request, so the first load succeeds and the one after the
  // purchase fails.
  isOffline = true
  membershipBought.send({ st: 1 })
  // One request from opening the card and one from the purchase.
  await expect.poll(() => page.host.log.entries.filter(({ title }) => title.endsWith('tab-sec-card'))).toHaveLength(2)
  fireEvent.click(page.getByText('立即开通'))
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist')
  // The failed reload stays silent.
  expect(page.host.overlays.toast).toBeUndefined()
})

test('without any answer it leads to the member centre', async () => {
  const page = await openPage(<MeMemberCard />, { mood: 'failing' })
  // This label is the card's own fallback, used when no `btn` has come.
  fireEvent.click(await page.findByText('去看看'))
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist')
})
