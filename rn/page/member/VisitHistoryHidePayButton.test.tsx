/*
 * Buys a membership through the button, from tapping it to confirming the payment, and checks
 * whether the settings page opens afterwards.
 */
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { VisitHistoryHidePayButton } from '@/page/member/VisitHistoryHidePayButton'

// Only the first source leads on to the setting; the second buys just the same but must open no
// page.
test.each([
  ['visit_history_hide', 1],
  ['visit_history', 0],
])('a membership bought from %s leads to the setting that it unlocks: %i', async (fr, count) => {
  const page = await openPage(<VisitHistoryHidePayButton fr={fr} />, {
    answer: (path, reply) => (path.includes('get_memdeal_data') ? { result: 'ok', memdeal: { st: 1 } } : reply),
  })
  const bought: unknown[] = []
  membershipBought.hear(purchase => bought.push(purchase))
  fireEvent.click(await page.findByText('立即开通'))
  await page.findByText('开通商务会员')
  fireEvent.click(await page.findByRole('checkbox'))
  fireEvent.click(await page.findByText(/^立即支付/))
  const { overlays, pages } = page.host
  const overlay = await waitFor(() => {
    const [overlay] = overlays.shown
    // Throwing makes waitFor try again until the payment sheet is there.
    if (overlay?.kind !== 'sheet') throw new Error('Nobody asks for money')
    return overlay
  })
  overlays.close(overlay, overlay.options.find(({ text }) => text === '成功')?.onPress)
  // Wait for the purchase before counting pages: an expected count of 0 would otherwise hold
  // before anything was bought.
  await expect.poll(() => bought).toHaveLength(1)
  const settings = () => pages.pages.filter(({ target }) => target.includes('profile_invisible_setting?fr='))
  await waitFor(() => expect(settings()).toHaveLength(count))
})
