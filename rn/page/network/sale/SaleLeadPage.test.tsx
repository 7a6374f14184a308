/*
 * Opens pages of leads by route in a test host, taps on visible words, and waits for what turns up
 * on screen, in the host's toast or in its log. Replies can be swapped or held back through
 * `answer`, and news such as `leadClaimed` can be sent from the test as if another page had done
 * something. Whatever should be missing is looked for after something else has been awaited, since
 * a page that is still loading lacks it too.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { getInfoString, getTags } from '@/page/network/sale/LeadCompany'
import { leadClaimed } from '@/page/network/sale/leadNews'

/**
 * `switches` is spread last, so a test can replace the account as well as add an `answer` of its
 * own.
 */
const open = (query: string, switches = {}) =>
  openPage(`SaleLeadPage?query=${query}`, { account: 'seller', ...switches })

/**
 * Clicks the first match when the words occur more than once. The clock moves on by 1000
 * beforehand, which sets successive taps apart; a test about two quick clicks fires them itself.
 */
async function tap(page: OpenedPage, text: string) {
  const [found] = await page.findAllByText(text)
  passTime(1000)
  fireEvent.click(found as HTMLElement)
}

test('who was claimed by others first is claimed after a question, and follows what other pages do', async () => {
  const page = await open('裴照')
  await tap(page, '领取')
  await page.findByText('此线索已被他人领取，是否继续领取？')
  await tap(page, '否')
  // Nothing appears after a "no", so there is nothing to find: the host has to come to rest before
  // the absence means anything.
  await hostRests()
  expect(page.queryByText('已领取')).toBeNull()
  await tap(page, '领取')
  await tap(page, '是')
  await page.findByText('已领取')
  expect(page.host.overlays.toast?.text).toBe('领取成功')

  // `is_follow` in the news is the new state, not the one before: false puts the claim button back
  // although nobody tapped on this page.
  leadClaimed.send({ uid2: 1102, is_follow: false })
  await page.findByText('领取')
})

test('an invitation is confirmed on a card, and sent once', async () => {
  const page = await open('林晚')
  await tap(page, '电话沟通')
  const send = await page.findByText('发送邀约')
  // Time moves once for both clicks, so the second follows the first at once and must not send
  // again.
  passTime(1000)
  fireEvent.click(send)
  fireEvent.click(send)
  await page.findByText('对方确认后即可电话沟通')
  const told = page.host.log.entries
    .filter(({ title }) => title === 'member_sale_phone_call')
    .map(({ detail }) => detail)
  // Arrays match only at equal length, so a second `send_invitation` would fail here as well as a
  // wrong order. The first three records come from the tap on the card's control, the last two
  // from the sheet's button.
  expect(told).toMatchObject(
    ['apply_invitation', 'apply_invitation_back', 'modal_show', 'send_invitation', 'send_invitation_success'].map(
      target_type => ({ target_type, receiver_uid: 1001 }),
    ),
  )
})

test.each([
  ['范書平', '暂时无法电话沟通', '对方已婉拒，30天后可再次邀约'],
  ['裴照', '点击发起电话沟通邀约', '今日邀约次数已用完，明天再试试'],
])('%s cannot be called, and the member learns why', async (name, state, reason) => {
  // The state stands on the card before any tap; the reason comes as a toast after it, and the
  // toast is read from the host rather than from the page, hence the poll.
  const page = await open(name)
  await page.findByText(state)
  await tap(page, '电话沟通')
  await expect.poll(() => page.host.overlays.toast?.text).toBe(reason)
})

test('who has agreed is called', async () => {
  const page = await open('季云舒')
  // This card's last button carries a phone number, so going on hands the number to the host
  // instead of sending an invitation.
  await tap(page, '电话沟通')
  await tap(page, '立即拨打')
  await expect.poll(() => JSON.stringify(page.host.overlays.shown)).toContain('4000000000')
})

test('an invitation that fails says why', async () => {
  const failure = { result: 'error', error_code: 500, error_msg: '线路繁忙' }
  // Paths with `apply_` fail and the rest answer as usual, so the list still loads and the failure
  // meets the tap alone.
  const page = await open('林晚', {
    answer: (path: string, reply: unknown) => (path.includes('apply_') ? failure : reply),
  })
  await tap(page, '电话沟通')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('线路繁忙')
})

test('a team has done more than fits: ten records, equal ones among them, and how many there are', async () => {
  const page = await open('季云舒')
  await tap(page, '团队跟进记录')
  await page.findByText('团队跟进记录·12')
  expect(page.getAllByText('电话沟通', { exact: true })).toHaveLength(3)
  expect(page.getByText('发起电话邀约(待确认)')).toBeTruthy()
  expect(page.getByText('等12条跟进记录')).toBeTruthy()
})

test('"more" releases a lead after a question', async () => {
  const page = await open('季云舒')
  fireEvent.click(await page.findByLabelText('更多'))
  await tap(page, '释放')
  await page.findByText('确认移出线索池吗?')
  await tap(page, '确定')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('释放成功')
  await page.findByText('领取')
})

test("leads are there too when nobody knows the viewer's own membership", async () => {
  const refusal = { result: 'error', error_msg: '稍后再来' }
  // The viewer's card is refused while the leads are answered, so the list must not wait for the
  // membership to be known.
  const page = await open('裴照', {
    answer: (path: string, reply: unknown) => (path.includes('user/mycard') ? refusal : reply),
  })
  await page.findByText('领取')
})

test('who was asked to be a friend is not asked again', async () => {
  const page = await open('裴照')
  fireEvent.click(await page.findByLabelText('更多'))
  await tap(page, '加好友')
  await expect.poll(() => page.host.overlays.toast?.text).toContain('申请成功')
  fireEvent.click(page.getByLabelText('更多'))
  await page.findByText('好友申请中')
})

test('news that change nothing draw no card', async () => {
  const page = await open('季云舒')
  await page.findByText('已领取')
  // The lead is already claimed, so this news repeats what the card shows. The card compares a
  // copy of the record by value and has no reason to draw again.
  const drawn = await countRenders(async () => {
    leadClaimed.send({ uid2: 1101, is_follow: true })
    await hostRests()
  })
  // A component that was not drawn may have no count at all, which stands for 0.
  expect(drawn.MemberSaleFCContactCard ?? 0).toBe(0)
})

test('a company shows its facts, and no filter that was not set', () => {
  // `domain` holds the words of an unset filter: "北京,上海,所属行业" is split in three and loses the
  // last. The empty `people` drops out between the stage and the three positions, without leaving
  // a double space.
  const company = { id: 1, city: '北京,上海', domain: '所属行业', stage: 'A轮', people: '', job_cnt: 3 }
  expect([getTags(company), getInfoString(company)]).toEqual([['北京', '上海'], 'A轮 3职位'])
  // Without an `id` there are no tags even where a city is given, and 0 positions are left out
  // instead of being written as "0职位".
  expect([getTags({ city: '北京' }), getInfoString({ ...company, job_cnt: 0 })]).toEqual([[], 'A轮'])
})

testDamagedReplies(answer => openPage('SaleLeadPage', { account: 'seller', answer }))

test('who was claimed in a list is released on the profile, and the list follows', async () => {
  const list = await open('季云舒')
  // The name leads to the profile, while the list stays open below and has to learn of the release
  // made there.
  await tap(list, '季云舒')
  const profile = await list.openTop()
  await profile.findByText('已在你的线索池')
  await tap(profile, '释放')
  await tap(profile, '确定')
  await profile.findByText('还不是你的线索')
  await list.findByText('领取')
})

test('who does not sell is offered no claim on a profile', async () => {
  const profile = await openPage('ContactDetail?uid=1108')
  // The work history shows that the profile has loaded; before that the missing button would prove
  // nothing.
  await profile.findByText('工作经历')
  expect(profile.queryByText('领取')).toBeNull()
})

test('a claim from two buttons goes out once, and a profile that was still loading knows of it', async () => {
  // Part of a path, and the functions that let go of the replies waiting for it. Paths that match
  // neither name are answered at once.
  const held = new Map<string, (() => void)[]>([
    ['member_sale_follow', []],
    ['profile/basic', []],
  ])
  const list = await open('林晚', {
    answer(path: string, reply: unknown) {
      const [, waiting] = [...held].find(([name]) => path.includes(name)) ?? []
      return waiting ? new Promise(resolve => waiting.push(() => resolve(reply))) : reply
    },
  })
  // `splice(0)` empties the list as it reads it, so a request made after this release waits for
  // the next call.
  const answer = async (name: string) => {
    for (const release of held.get(name)?.splice(0) ?? []) release()
    await hostRests()
  }
  list.host.open('ContactDetail?uid=1001')
  const profile = await list.openTop()
  // The profile must have asked before the claim is made: its held reply already exists and still
  // tells of an unclaimed lead.
  await expect.poll(() => held.get('profile/basic')).toHaveLength(1)
  await tap(list, '领取')
  fireEvent.click(await list.findByLabelText('更多'))
  passTime(1000)
  // The same words stand on the card and in the sheet of "more". The last match is a second button
  // for the same lead, pressed while the first claim is still unanswered.
  fireEvent.click(list.getAllByText('领取').at(-1) as HTMLElement)
  await hostRests()
  // One waiting request for two taps: `claimLead` turns away a lead whose id is already under way.
  expect(held.get('member_sale_follow')).toHaveLength(1)

  await answer('member_sale_follow')
  await list.findByText('已领取')
  // Released twice, because a request that the profile makes after the first release is held in
  // turn. The older reply must not undo the claim.
  await answer('profile/basic')
  await answer('profile/basic')
  await profile.findByText('已在你的线索池')
})
