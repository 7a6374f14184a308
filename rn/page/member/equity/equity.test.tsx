/*
 * Checks the membership benefits from the numbers up to the page. The first test calls the table
 * builder directly; the others render components against a test host and look at their texts, the
 * request log and the toast. Together they guard the shared state: the builder's one object, the
 * SWR cache and the claims under way.
 */
import { hostRests } from '@test/hostRests'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, render, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { buildEquityTableData } from '@/page/member/equity/equityTable'
import { MemberEquityImage } from '@/page/member/equity/MemberEquityImage'
import RecruitEquityTable from '@/page/member/equity/RecruitEquityTable'
import { SelectedMemberBenefits } from '@/page/member/equity/SelectedMemberBenefits'
import { TryGiftList } from '@/page/member/equity/TryGiftList'
import { PayIOSContext } from '@/page/member/ios/PayIOSContext'

// The amounts follow `equities_list`, written as without/with a membership; the closing "/" is
// `adsearch`, which has no data. One month is worth 150 × 1.2 + 30 × 8 + 22 × 8 = 596 yuan, so 198
// leaves 398 and 700 leaves -104. A cost of 0 is counted as a week.
test.each([
  [{ cost: 0 }, '7天，为您节省68元', '0/10 70/105 0/5 0/7 /'],
  [{ cost: 30, days: 7 }, '7天，为您节省38元', '0/10 70/105 0/5 0/7 /'],
  [{ cost: 198, real_cnt: 1 }, '1个月，为您节省398元', '0/10 300/450 0/30 0/22 /'],
  [{ cost: 1998, real_cnt: 12 }, '12个月，为您节省5154元', '0/10 3600/5400 0/360 0/264 /'],
  [{ cost: 19.99, real_cnt: 1 }, '1个月，为您节省576.01元', '0/10 300/450 0/30 0/22 /'],
  [{ cost: 700, real_cnt: 1 }, '1个月，为您节省-104元', '0/10 300/450 0/30 0/22 /'],
])('an offer of %o: %s', (offer, summary, amounts) => {
  const { desc, equities } = buildEquityTableData(offer)
  expect(desc).toBe(`会员时长${summary}`)
  const texts = equities.map(row => `${row.not_member_user.text}/${row.member_user.text}`)
  expect(texts.join(' ').replaceAll('个', '')).toBe(amounts)
})

test('two tables keep their own numbers, and the first column leads to what the rights are', async () => {
  const page = await openPage(
    <>
      <RecruitEquityTable cost={198} real_cnt={1} />
      <RecruitEquityTable cost={1998} real_cnt={12} />
    </>,
  )
  // 450 is one month's amount and 5400 is 450 × 12; both must stand on the page at once.
  expect(page.getByText('450个')).toBeTruthy()
  expect(page.getByText('5400个')).toBeTruthy()
  // Both headers carry this label, so the first match belongs to the first table. The footer icons
  // are labelled otherwise.
  fireEvent.click(page.getAllByLabelText('权益说明')[0] as HTMLElement)
  await waitFor(() => expect(page.host.pages.front?.target).toContain('bizmember/pay/vip_rights?source_mem_id=5'))
})

test('benefits unfold, and fold again for the card that comes next', () => {
  startHost()
  // Eight benefits, so that the last, such as 甲8, lies beyond the ones shown while folded.
  const cardOf = (name: string) => ({
    mem_card: { name },
    equity: Array.from({ length: 8 }, (_, place) => ({ name: `${name}${place + 1}` })),
  })
  const inFront = (name: string) => (
    <PayIOSContext value={{ ios_select_mem_info: cardOf(name) }}>
      <SelectedMemberBenefits />
    </PayIOSContext>
  )
  const page = render(inFront('甲'), { wrapper: inPage() })
  expect(page.queryByText('甲8')).toBeNull()
  fireEvent.click(page.getByText('查看更多'))
  // `getByText` throws when nothing matches, so these bare calls are checks too.
  page.getByText('甲8')
  page.getByText('收起更多')
  // The same `SelectedMemberBenefits` stays mounted here, so the folding must come from the change
  // of card and not from a new page.
  page.rerender(inFront('乙'))
  page.getByText('查看更多')
  expect(page.queryByText('乙8')).toBeNull()
})

test('the pictures of all memberships are asked for once; a kind without one takes no room', async () => {
  const { host } = await openPage(
    <>
      <MemberEquityImage />
      <MemberEquityImage mem_id="5" />
      <MemberEquityImage mem_id={1} />
    </>,
  )
  await hostRests()
  // Three components mount, but their common SWR key leaves a single request in the log.
  expect(host.log.entries.filter(({ title }) => title.endsWith('equity-img-list'))).toHaveLength(1)
  // The two are the default kind and "5", which also proves that a string finds its picture.
  await waitFor(() => expect(document.querySelectorAll('img')).toHaveLength(2))
})

test('a gift is claimed once for a double tap; a refused one stays, and says nothing', async () => {
  const page = await openPage(<TryGiftList />)
  const claims = () => page.host.log.entries.filter(({ title }) => title.endsWith('draw_try_gift'))
  const [first, , last] = await page.findAllByText('领取')
  // The second tap comes before the first claim is answered.
  for (const _tap of [1, 2]) fireEvent.click(first as HTMLElement)
  await page.findByText('已领取')
  expect(page.host.overlays.toast?.text).toBe('领取成功')
  expect(claims()).toHaveLength(1)

  // Clears the toast of the first claim; otherwise it would still be there when the refused one is
  // checked for silence.
  page.host.overlays.toast = undefined
  fireEvent.click(last as HTMLElement)
  // Counts both gifts: one claim from the double tap and one for the last gift.
  await expect.poll(() => claims()).toHaveLength(2)
  await hostRests()
  expect(page.host.overlays.toast).toBeUndefined()
  // The match is on the whole text, so 已领取 is not counted: of three gifts, the refused one and the
  // untouched one remain.
  expect(page.getAllByText('领取')).toHaveLength(2)
})
