/*
 * Checks the sheets of a circle in two ways: by what the server's reply says of the member, and by
 * broadcasts sent by hand. The sheets are looked up in the whole document body, since they need
 * not lie inside the page's own container.
 */
import { openPage } from '@test/openPage'
import { fireEvent, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { authGuideShown, freeAuthTipShown, unverifiedShown } from '@/page/content/circle/company/circleModals'

const screen = within(document.body)

/** The member's circle, with other things said of how they stand in it. */
const openAs = (standing: object, open = 'GossipCircle?webcid=303') =>
  openPage(open, {
    // Only the reply with the circle's posts is altered; the standing is laid over its fields, and
    // other replies pass through as they are.
    answer: (path, reply) => (path.includes('company_circle_feeds') ? { ...(reply as object), ...standing } : reply),
  })

// The last two rows cover both forms of tip_dialogue: plain words and a record with a title.
test.each([
  [{ circle_judge: 1 }, '认证后，和同事聊起来'],
  [{ circle_judge: 1, circle_status: 5, need_show_free_verify_modal: '1' }, '免认证体验同事圈'],
  [{ show_free_auth_tip: 1, tip_dialogue: '更新一下' }, '你已获得免认证特权'],
  [{ tip_dialogue: '请更新一下工作经历' }, '请更新一下工作经历'],
  [{ tip_dialogue: { title: '还在这里吗？' } }, '还在这里吗？'],
])('%o is told once, in a sheet of its own', async (standing, words) => {
  await openAs(standing)
  await screen.findByText(words)
  // Close marks outside a modal are left out of the count, so exactly one open sheet passes.
  expect(screen.getAllByLabelText('关闭').filter(mark => mark.closest('[aria-modal="true"]'))).toHaveLength(1)
})

test('one sheet follows the other; what other pages ask, and what was told already, opens none', async () => {
  const page = await openAs({})
  await page.findByText(/新品内部代号叫/)
  // This page's pageConfig is second_page, so a request from tab_page must not queue a sheet.
  authGuideShown.send({ pageConfig: 'tab_page', tipDialogue: '别的页面' })
  unverifiedShown.send({ pageConfig: 'second_page' })
  freeAuthTipShown.send({ pageConfig: 'second_page' })
  await screen.findByText('认证后，和同事聊起来')
  expect(screen.queryByText('你已获得免认证特权')).toBeNull()
  fireEvent.click(screen.getByText('先看看'))
  fireEvent.click(await screen.findByText('我知道了'))
  await expect.poll(() => screen.queryByText('你已获得免认证特权')).toBeNull()
  // Unverified was already told for this circle and is dropped. The guide sent next is not among
  // the kinds told once, so it opens.
  unverifiedShown.send({ pageConfig: 'second_page' })
  authGuideShown.send({ pageConfig: 'second_page', tipDialogue: '轮到这一句' })
  await screen.findByText('轮到这一句')
  expect(screen.queryByText('认证后，和同事聊起来')).toBeNull()
})
