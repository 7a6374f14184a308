/*
 * Draws talent cards inside a list provider, presses them and checks which page opens, what its
 * query carries and which words appear. `open` is the shared way in: it takes the card and the
 * facts of the list, and the page it returns exposes the host's pages, overlays and log for the
 * assertions. Pages open some time after a press, so those assertions poll. The table of call
 * states needs no page and calls its function directly.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import type { ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import { hostGlobals } from '@/core/host/hostGlobals'
import { bankPhoneStep } from '@/page/recruit/card/bankPhoneStep'
import { CandidateCard } from '@/page/recruit/card/CandidateCard'
import { SignalLine } from '@/page/recruit/card/SignalLine'
import { SkillCandidateCard } from '@/page/recruit/card/SkillCandidateCard'
import { TalentBankCandidateCard } from '@/page/recruit/card/TalentBankCandidateCard'
import { TalentBasicsLine } from '@/page/recruit/card/TalentBasicsLine'
import { TalentSignalCard } from '@/page/recruit/card/TalentSignalCard'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'

const talent: TalentItem = { uid: 1501, name: '林亦舒', trackable_token: 'tk' }

/**
 * The facts become props of the provider, so a test names just those it depends on. The list has
 * no rows, and the card's talent stands alone.
 */
const open = (card: ReactElement, facts: TalentListFacts = {}) =>
  openPage(
    <TalentListProvider talents={() => []} {...facts}>
      {card}
    </TalentListProvider>,
    { account: 'recruiter' },
  )

/**
 * `TalentContactButton` takes 2 as the paid mode and then sends `goFastFr` as the source.
 * `position` supplies the job ids for a talent that has no `jid` of its own.
 */
const paid = { communicateNowCommercializeSwitch: 2, goFastFr: 'fast', position: { jid: 61014, ejid: 'job-61014' } }

// Each row lists only the query fields it cares about. The same skill card passes '0' for button
// type 4 and '1' for type 2, and without facts its source falls back to `new_tab_excellent_card`.
test.each<
  [name: string, card: (item: TalentItem) => ReactElement, type: number, facts: TalentListFacts, opened: object]
>([
  ['skills', item => <SkillCandidateCard item={item} />, 4, paid, { from: 'fast', showJobsDirectChatBtn: '0' }],
  ['skills, chatted', item => <SkillCandidateCard item={item} />, 2, paid, { showJobsDirectChatBtn: '1' }],
  ['skills, unpaid', item => <SkillCandidateCard item={item} />, 4, {}, { from: 'new_tab_excellent_card' }],
  ['bank', item => <TalentBankCandidateCard item={item} />, 4, paid, { show_enterprise_call: 'true', jid: '61014' }],
  ['signal', item => <TalentSignalCard item={item} />, 4, paid, { from: 'fast', jid: '61014', trackable_token: 'tk' }],
  ['signal, chatted', item => <TalentSignalCard item={item} />, 2, {}, { from: '', jobsDirectChatBtn: '继续沟通' }],
  ['move', item => <TalentSignalCard item={item} isDynamic />, 4, paid, { trackable_token: 'tk', jid: undefined }],
])('the profile learns what the card knows: %s', async (_, card, contact_btn_type, facts, fields) => {
  const page = await open(card({ ...talent, contact_btn_type }), facts)
  fireEvent.click(page.getByText('林亦舒'))
  await expect.poll(() => page.host.pages.front?.req.component).toBe('ContactDetail')
  const query: Record<string, unknown> = page.host.pages.front?.req.query ?? {}
  // Cuts the query down to the fields of the row, so further fields do not fail it. A missing
  // field reads as undefined: that is how the `move` row states that no `jid` is passed, although
  // `paid` holds 61014.
  expect(Object.fromEntries(Object.keys(fields).map(name => [name, query[name]]))).toEqual(fields)
})

// Both rows get the same paid list. The contact button sends `goFastFr` ('fast') as `from` in paid
// mode and `pingScene` ('list') otherwise, so the first row shows a card that does not follow the
// mode of the list.
test.each([
  ['usual', <CandidateCard key="" item={{ ...talent, contact_btn_type: 5 }} />, 'list'],
  ['skills', <SkillCandidateCard key="" item={{ ...talent, contact_btn_type: 5 }} />, 'fast'],
])('the paid mode of a list counts for the cards that follow it: %s', async (_, card, from) => {
  const page = await open(card, { ...paid, pingScene: 'list' })
  fireEvent.click(page.getByText('极速联系'))
  // The order of the query counts here, since it is matched as one piece of text.
  await expect.poll(() => page.host.pages.front?.target).toContain(`uh_chat?u2=1501&from=${from}&fr=fast&jid=61014`)
})

test.each([
  ['usual', <CandidateCard key="" item={{ ...talent, tip: '刚刚活跃' }} />],
  ['skills', <SkillCandidateCard key="" item={{ ...talent, tip: '刚刚活跃' }} />],
  ['bank', <TalentBankCandidateCard key="" item={{ ...talent, tip: '刚刚活跃' }} />],
])('every card shows what the server says about the talent: %s', async (_, card) => {
  // `getByText` throws when the words are missing, so the bare call below is the assertion.
  const page = await open(card)
  page.getByText('刚刚活跃')
})

test('a list that takes over keeps the profile closed', async () => {
  const onDirectChatClick = vi.fn(() => true)
  const page = await open(<TalentSignalCard item={talent} />, { onDirectChatClick })
  fireEvent.click(page.getByText('林亦舒'))
  // That nothing opens cannot be polled for: a count taken too early would pass even if a page
  // were still on its way.
  await hostRests()
  expect(onDirectChatClick).toHaveBeenCalledWith(0)
  // The one page is the one that holds the card.
  expect(page.host.pages.pages).toHaveLength(1)
  const events = page.host.log.entries.filter(({ kind }) => kind === 'track').map(({ title }) => title)
  expect(events).toContain('jobs_candidate_card_click')
  expect(events).not.toContain('job_talent_signal_card_click')
})

// The columns are state, coupons left and the expected step. State 6 turns on the coupons: 0 gives
// words, 1 asks. State 4 gives its words even with 9 coupons, and undefined means that there is no
// step.
test.each([
  [4, 9, { say: '对方为热门候选人，近期接到电话过多，建议通过其他方式沟通' }],
  [2, 0, 'push'],
  [1, 0, { say: '虚拟电话索要中' }],
  [6, 0, { say: '操作失败，电话沟通券余额：0 请联系管理员分配' }],
  [6, 1, 'ask'],
  [5, 1, 'ask'],
  [0, 1, undefined],
  [7, 1, undefined],
  [3, undefined, undefined],
])('call state %i with %s coupons', (call_state_new, coupons, step) => {
  expect(bankPhoneStep({ call_state_new }, coupons)).toEqual(step)
})

// The label 修改分组 goes with a talent that has a `group_name`, so finding the button by it already
// checks the first half.
test('the button of the talent bank shows whether somebody is in a group, and opens the groups', async () => {
  const openGroups = vi.fn()
  const item = { ...talent, group_name: '前端/储备' }
  const page = await open(<TalentBankCandidateCard item={item} />, { openGroups })
  fireEvent.click(page.getByLabelText('修改分组'))
  expect(openGroups).toHaveBeenCalledWith(item)
})

// It takes both the state 4 and the switch of the list. `bankPhoneStep` answers the same state
// with mere words; here a dialog comes up instead.
test('who cannot be phoned leads to the phone service, where the list offers it', async () => {
  const item = { ...talent, virtualPhonebtnStatus: { call_state_new: 4 } }
  const page = await open(<TalentBankCandidateCard item={item} />, { virPhoneConsultationForJobIndexRecommended: 1 })
  fireEvent.click(page.getByLabelText('打电话'))
  await expect.poll(() => page.host.overlays.shown.length).toBe(1)
  expect(page.host.overlays.shown[0]).toMatchObject({ title: '联系不到候选人？快来试试企业版打电话服务吧！' })
})

test('a signal opens by the host, or else as a web page; a route on an older host stays closed', async () => {
  // Gender 1 turns `{ta}` into 他, which the expected text below spells out.
  const signal = (url: string) => (
    <SignalLine
      item={{ ...talent, gender: 1, tips_ex: { prefix: '{ta}浏览了', content: { text: '职位', url }, suffix: '。' } }}
    />
  )
  // Kept to be put back at the end, since these globals outlive the pages of this test.
  const { Kelto_Native } = hostGlobals
  hostGlobals.Kelto_Native = undefined
  const closed = await open(signal('vornkelto://jobdetail?jid=1'))
  expect(closed.container.textContent).toContain('他浏览了 职位。')
  fireEvent.click(closed.getByText('职位'))
  const page = await open(signal('https://jobs.example/1'))
  // Cleared once more after the second page is open, so that the coming press certainly meets a
  // host without the native object.
  hostGlobals.Kelto_Native = undefined
  // Looked at only now, after the second page has opened, which leaves a page from the first press
  // time to show up.
  expect(closed.host.pages.pages).toHaveLength(1)
  passTime(500)
  fireEvent.click(page.getByText('职位'))
  await expect.poll(() => page.host.pages.front?.target).toMatch('https://jobs.example/1')

  // The native function is set after the page was drawn, so this also pins down that it is looked
  // up at the press.
  const native_open_schema = vi.fn()
  hostGlobals.Kelto_Native = { native_open_schema }
  fireEvent.click(page.getByText('职位'))
  expect(native_open_schema).toHaveBeenCalledWith('https://jobs.example/1', null)
  hostGlobals.Kelto_Native = Kelto_Native
})

// `work_time_str` wins over `wt`, and an age of 0 is left out. With `isV4` false the degree comes
// from `edu.degree`, and `degree_str` is passed over: the second row shows no 本科. With it
// undefined, `degree_str` is shown.
test.each<[item: TalentItem, isV4: boolean | undefined, words: string]>([
  [{ uid: 1, wt: '3年', degree_str: '本科', age: 29 }, undefined, '3年工作经验本科29岁'],
  [{ uid: 1, work_time_str: '5年', wt: '3年', degree_str: '本科', age: 0 }, false, '5年工作经验'],
  [{ uid: 1, edu: { degree: '硕士' }, degree_str: '本科' }, false, '硕士'],
])('the basics of %o', async (item, isV4, words) => {
  const page = await openPage(<TalentBasicsLine item={item} isV4={isV4} />)
  expect(page.container.textContent).toBe(words)
})
