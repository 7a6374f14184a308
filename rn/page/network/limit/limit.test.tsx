/*
 * Tests the sheet shown at the daily limit, the buttons of the membership quota and the receiving
 * of an award. Most cases go through openQuota, which opens the sheet, presses the link to the
 * quota and waits for the rules, so that the popup is known to be there.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { AddFriendButton } from '@/page/network/AddFriendButton'

const verified = 'AddFriendLimited?high_guide_scene=verified_over_daily_limit'

async function openQuota(target = verified, switches: Parameters<typeof openPage>[1] = {}) {
  const page = await openPage(target, switches)
  fireEvent.click(await page.findByText('查看我的好友额度'))
  await page.findByText('额度规则')
  return page
}

testDamagedReplies('/member/', answer => openQuota(verified, { answer }))

test('over the limit of the day: the sheet, and from there the member centre in its place', async () => {
  const page = await openPage(<AddFriendButton contact={{ id: 1129 }} />)
  fireEvent.click(page.getByText('加好友'))
  const sheet = await page.openTop()
  const pay = await sheet.findByText('去开通')
  fireEvent.click(pay)
  // The second press checks that only one member centre is opened. The list of pages below also
  // shows that the sheet is gone.
  fireEvent.click(pay)
  const targets = () => page.host.pages.pages.map(({ target }) => target)
  await expect.poll(targets).toEqual(['Test', expect.stringMatching(/uh_memlist\?fr=unverified_over_daily_limit/)])
  page.getByText('加好友')
})

/**
 * The type is a number in quotaItems but text here, as it has passed through a query.
 */
const topUp = { target: 'MemberPayPop', fr: 'addfr_member_topup', type: '2', equity_type: 'addfr' }

// Days 30 and 31 stand on either side of the limit for a renewal. With an empty balance the zeros
// of quotaRequests apply, and these must not look like a membership that has just ended.
test.each<[string, object, string, object]>([
  ['never a member', {}, '开通会员', { fr: 'addfr_member_amount' }],
  ['over for 30 days', { mem_expire_days: 30, mem_quota_remain: 5 }, '立即续费', { fr: 'addfr_member_renewal' }],
  ['over for 31 days', { mem_expire_days: 31, mem_quota_remain: 5 }, '开通会员', { fr: 'addfr_member_amount' }],
  ['a member', { mem_st: '1', mem_quota_remain: 5 }, '充值', topUp],
])('further requests of a membership: %s', async (_case, balance, text, query) => {
  const page = await openQuota(verified, {
    answer: (path, reply) => (path.includes('req_balance') ? { result: 'ok', ...balance } : reply),
  })
  fireEvent.click(await page.findByText(text))
  // The parameters may be in the query of the page or still in its target, so both are merged
  // before comparing.
  const opened = () => {
    const { front } = page.host.pages
    return { target: front?.target, ...front?.req.query, ...fromQuery(front?.target.split('?')[1] ?? '') }
  }
  await expect.poll(opened).toMatchObject(query)
})

test('what a task has earned is received once, and counts at once', async () => {
  const page = await openQuota()
  await page.findByText(/活动额度 2个/)
  const [first] = await page.findAllByText('领取')
  if (!first) throw new Error('No award')
  fireEvent.click(first)
  // The award is 5, so 2 becomes 7. Were the second press to count as well, the number would go
  // beyond that.
  fireEvent.click(first)
  await page.findByText(/活动额度 7个/)
  expect(page.getAllByText('领取')).toHaveLength(1)
})
