/*
 * Checks the rules of the choice on plain data first, then plays the pages against a mocked host.
 * The data tests cover which texts and which guide follow from the ticked rows, and what counts as
 * a page of the member centre. The page tests follow a member out of the question and look at the
 * host's open pages, its log and the records sent.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { btnInfoOf, curSelectOptions, guideKindOf, offerOptions, toggled } from '@/page/growth/intent/intentOptions'
import { isMemberCentre } from '@/page/growth/intent/isMemberCentre'

/**
 * Taps the rows one after another: reduce hands each place to toggled together with the options so
 * far. The same place twice takes the tick away again.
 */
const choose = (...places: number[]) => places.reduce(toggled, offerOptions())

// Places count from 0: job, people, hiring. Row 1 has a button text of its own but no gift, so it
// does not lead and the common texts stay. Rows 2 and 0 together also give the common texts, since
// two are chosen, yet the guide is hr.
test.each([
  [[], '进入首页逛逛', '领取福利礼包', undefined],
  [[0], '看看工作机会', '领取求职礼包', 'job'],
  [[2], '去招人', '领取招聘礼包', 'hr'],
  [[1], '进入首页逛逛', '领取福利礼包', 'other'],
  [[2, 0], '进入首页逛逛', '领取福利礼包', 'hr'],
  [[0, 0], '进入首页逛逛', '领取福利礼包', undefined],
])('the rows %j lead to "%s", "%s" and the guide %s', (places, btnText, btnVipText, kind) => {
  const options = choose(...places)
  expect(btnInfoOf(options)).toMatchObject({ btnText, btnVipText })
  expect(guideKindOf(options)).toBe(kind)
})

test('the variant 6 has the same rows, and counts two of them the other way round', () => {
  // Maps are compared without regard to order, so the shuffled rows of variant 6 can be held
  // against the plain ones.
  const counted = (code?: string) => new Map(curSelectOptions(code).map(({ option, pingType }) => [option, pingType]))
  const plain = counted('1')
  expect([...plain.keys()]).toEqual(['找工作', '找人脉', '招聘人才', '玩社区吃瓜爆料', '与同事匿名讨论'])
  // Later pairs replace earlier ones with the same key: people goes from 5 to 3 and hiring from 3
  // to 5, and the other three stay.
  expect(counted('6')).toEqual(new Map([...plain, ['找人脉', 3], ['招聘人才', 5]]))
})

// The second name is an encoded address and has to be decoded to be known. The third ends in a
// broken escape, on which decodeURIComponent throws; the answer must be false and not an error.
test.each([
  ['member_single_vip_center', true],
  [encodeURIComponent('https://a.example/bizmember/pay/vip_center?fr=1'), true],
  ['%E0%A4%A', false],
  [undefined, false],
])('%s is a page of the member centre: %s', (kt_page_name, isOne) => {
  expect(isMemberCentre({ kt_page_name })).toBe(isOne)
})

const says = ({ host }: OpenedPage, text: string) => waitFor(() => expect(host.overlays.toast?.text).toBe(text))
/**
 * Notes each record of a choice that is sent, and passes all replies on unchanged.
 */
const sent = () => {
  const intents: string[] = []
  const answer = (path: string, reply: unknown) => {
    if (path.includes('record_intent_log')) intents.push(path)
    return reply
  }
  return { intents, answer }
}

test('who has chosen goes to the tab of it, once, though the record is lost', async () => {
  const intents: string[] = []
  const page = await openPage('GrowthRegistryToAction?abTest=1', {
    answer(path, reply) {
      if (!path.includes('record_intent_log')) return reply
      intents.push(path)
      return { result: 'error', error_msg: '失败' }
    },
  })
  const { host, react_id } = page
  fireEvent.click(page.getByText('进入首页逛逛'))
  await says(page, '请选择至少1个想体验的功能')
  // The refused tap went through the button's tap guard too, so the clock moves on before the same
  // button is used again.
  passTime(1000)
  fireEvent.click(page.getByText('找工作'))
  const enter = page.getByText('看看工作机会')
  fireEvent.click(enter)
  fireEvent.click(enter)
  await waitFor(() => expect(host.pages.pages.some(page => page.react_id === react_id)).toBe(false))
  // Two taps, but one tab opened: 401 belongs to the job row.
  expect(host.log.entries.filter(({ title }) => title === 'open_schema').map(({ detail }) => detail)).toEqual([
    [expect.anything(), 'vornkelto://home?hosttype=401'],
  ])
  expect(intents).toHaveLength(1)
  // The toast is still the one from the first tap, so the failed record was not shown to the
  // member.
  expect(host.overlays.toast?.text).toBe('请选择至少1个想体验的功能')
})

test('from the gift the way leads back to the guide, and from there home', async () => {
  const { intents, answer } = sent()
  const page = await openPage('GrowthRegistryToVipAction?abTest=2', { answer })
  const { host, react_id } = page
  fireEvent.click(page.getByText('招聘人才'))
  fireEvent.click(page.getByText('找工作'))
  fireEvent.click(page.getByText('领取福利礼包'))
  // With two rows chosen the link is the common one. The pattern ends after fr=new_req because a
  // gift row's own link would go on with target_mem_id.
  await expect.poll(() => host.pages.front?.target).toMatch(/uh_memlist\?fr=new_req$/)
  expect(intents).toHaveLength(1)
  // Closing the page in front is how the member comes back from the gift.
  act(() => host.pages.close(host.pages.front?.react_id ?? ''))
  // Both gift rows were chosen, and the adviser for hiring is the one offered.
  await page.findByText('添加招聘顾问', {}, { timeout: 3000 })
  fireEvent.click(page.getByLabelText('关闭弹窗'))
  await waitFor(() => expect(host.pages.pages.some(page => page.react_id === react_id)).toBe(false))
})

test('the recall tells how many positions there are, and lets everybody look around', async () => {
  const { intents, answer } = sent()
  const page = await openPage('GrowthRegistryToSilentUsers', { answer })
  // The number stands in the job row only after the count has arrived and is above 0.
  await page.findByText(/^有\d+个职位适合你$/)
  fireEvent.click(page.getByText('先随便逛逛'))
  await waitFor(() => expect(page.host.pages.pages.some(({ react_id }) => react_id === page.react_id)).toBe(false))
  // Looking around leaves without a choice, so no record is sent.
  expect(intents).toEqual([])
})

test('a host that closes only the page in front leaves the question beneath the home', async () => {
  const { host, getByLabelText } = await openPage('GrowthRegistryToVipAction', { without: ['close_self'] })
  fireEvent.click(getByLabelText('关闭'))
  await waitFor(() => expect(host.log.entries.map(({ title }) => title)).toContain('open_schema'))
  // Something that must not happen can only be judged once the host has nothing more to do; a late
  // close would otherwise slip past the check.
  await hostRests()
  expect(host.log.entries.map(({ title }) => title)).not.toContain('close')
})

// Limited to the one path, so the other replies of the page stay whole.
testDamagedReplies('user/guide', answer => openPage('GrowthRegistryToVipAction?abTest=2', { answer }))
testDamagedReplies('recommend_jobs', answer => openPage('GrowthRegistryToSilentUsers', { answer }))
