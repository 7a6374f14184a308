/*
 * Checks how long the banner stays away once closed, for both of its looks, and that a lapsed
 * member does not get it. The clock is moved by hand, and the banner is opened anew after each
 * move.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { JobIndexBuyExpBanner } from '@/page/member/JobIndexBuyExpBanner'

const offer = '定向曝光给招聘方，求职效率提3倍！'
const day = 24 * 60 * 60 * 1000

test.each([
  ['the redesigned job tab', true, 7],
  ['any other page', false, 1],
])('closed on %s, the offer stays away for its days', async (_where, isRedesginExp, days) => {
  const closed = vi.fn()
  const open = () =>
    openPage(<JobIndexBuyExpBanner isRedesginExp={isRedesginExp} closeCallback={closed} />, { account: 'career' })
  const page = await open()
  await page.findByText(offer)
  fireEvent.click(page.getByLabelText('关闭'))
  await waitFor(() => expect(page.queryByText(offer)).toBeNull())
  expect(closed).toHaveBeenCalledOnce()

  // One minute short of the term: for 7 days that is 604,800,000 - 60,000 ms.
  passTime(days * day - 60_000)
  const next = await open()
  await hostRests()
  expect(next.queryByText(offer)).toBeNull()
  // Together with the first step this is one second past the term, so the offer is due again.
  passTime(61_000)
  await (await open()).findByText(offer)
})

test('whose membership has ended is offered nothing', async () => {
  const page = await openPage(<JobIndexBuyExpBanner />, { account: 'lapsed' })
  // Gives the banner time to appear before its absence is checked.
  await hostRests()
  expect(page.queryByText(offer)).toBeNull()
})
