/*
 * Checks when a purchase brings up the guide: once for a kind that is known, not at all for an
 * unknown one, and not on a page that was covered for long. The purchase is broadcast by hand, and
 * the server's answer is set by each test.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { MemberGuide } from '@/page/member/MemberGuide'

/**
 * Two guides are mounted on purpose: both could hear the same purchase, yet one alone may answer
 * it.
 */
const guides = (show_type: number) =>
  openPage(
    <>
      <MemberGuide />
      <MemberGuide />
    </>,
    { answer: (path, reply) => (path.includes('success_noti') ? { result: 'ok', show_type } : reply) },
  )

test('who has bought a membership is shown once what it opens', async () => {
  const page = await guides(3)
  membershipBought.send({ st: 1 })
  const buttons = await page.findAllByText('进入会员中心')
  // Two buttons here would mean that both guides had opened.
  expect(buttons).toHaveLength(1)
  fireEvent.click(buttons[0] as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toContain('uh_memlist?tpl=show&fr=contact_detail')
})

test('nobody is shown a guide that the server does not know', async () => {
  const page = await guides(1)
  membershipBought.send({ st: 1 })
  // Shows that the server was asked, and once for both guides, so the missing guide is due to its
  // answer.
  await expect.poll(() => page.host.log.entries.filter(({ title }) => title.endsWith('success_noti'))).toHaveLength(1)
  await hostRests()
  expect(page.queryByText('进入会员中心')).toBeNull()
})

test('a page that was long covered says nothing of a purchase', async () => {
  const page = await guides(3)
  // Another page covers the guides before the purchase is sent.
  page.host.open('CoreChecks')
  await page.openTop()
  membershipBought.send({ st: 1 })
  await hostRests()
  // Two minutes pass before the cover is closed, so the purchase is old when the page returns.
  passTime(120_000)
  page.host.pages.close()
  await hostRests()
  expect(page.queryByText('进入会员中心')).toBeNull()
  // The server was not even asked, so the guide was dropped before any request.
  expect(page.host.log.entries.filter(({ title }) => title.endsWith('success_noti'))).toEqual([])
})
