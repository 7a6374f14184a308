/*
 * Runs the broadcast editor, the offers on profiles and the lists of people brought by a promotion
 * against a simulated host, mostly by opening whole pages and looking for their texts. Where a
 * case needs another reply, answer gets the path and the usual reply and returns what shall arrive
 * instead. Steps inside one test build on the state that the earlier ones left, so their order
 * matters.
 */
import { hostAnswers } from '@test/hostAnswers'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openRNPage } from '@/core/navigation/openSchema'
import { promotionText } from '@/page/profile/promotion/promotionText'
import { useBoostGrowthList } from '@/page/profile/promotion/useBoostList'

/**
 * Replaces the whole value in one change event; it does not add to what is there.
 */
const type = (input: HTMLElement, value: string) => fireEvent.change(input, { target: { value } })

test('a broadcast that the server refuses stays as it was typed; a saved one is offered to more people', async () => {
  const page = await openPage('EditTipsPage')
  const input = await page.findByLabelText('小广播')
  type(input, '违规的广告')
  fireEvent.click(page.getByText('保存'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('小广播包含违规内容，请修改'))
  // The refused text must still be in the field, so that it can be corrected.
  expect(input).toHaveProperty('value', '违规的广告')

  // One character more than longestTip. The button still works, and the refusal comes as a toast.
  type(input, '字'.repeat(101))
  fireEvent.click(page.getByText('保存'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('小广播最多100个字'))

  type(input, '找一位一起做播客的人')
  fireEvent.click(page.getByText('保存'))
  fireEvent.click(await page.findByText('3元试用，立即推广'))
  await waitFor(() => expect(page.host.pages.front?.target).toMatch(/uh_memlist\?fr=edit_tips$/))
  // Going to the shop has to close the sheet as well, or it would still lie over the editor on
  // return.
  await waitFor(() => expect(page.queryByText('小广播保存成功')).toBeNull())

  // The purchase sets hidePopups, so the next save ends in a plain toast where the earlier one
  // brought up the sheet.
  page.host.raise('action.to.webview', { action: 'buy_vip_success', data: {} })
  type(input, '找两位一起做播客的人')
  fireEvent.click(page.getByText('保存'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('保存成功'))
})

test('the card that the opener handed over stands below a saved broadcast', async () => {
  const below = await openPage('MinePage')
  // The career here is one ready string, which TipsCard shows as it is, without building it from
  // company and position.
  openRNPage(below, 'EditTipsPage', { card: { name: '程一二', career: '鹿栈 设计师' } })
  const page = await below.openTop()
  type(await page.findByLabelText('小广播'), '找一位设计师')
  fireEvent.click(page.getByText('保存'))
  await page.findByText('程一二')
  expect(page.getByText('鹿栈 设计师')).toBeTruthy()
})

// Each row holds the offer, the text elsewhere and the text on an iPhone. A trial needs match 1
// and no recall award: with match 1 and cost 3 it reads 3元, or free on an iPhone, while the other
// rows fall back to the usual membership text on both.
test.each([
  [{}, '开通会员，立即推广', '开通会员，立即推广'],
  [{ match: 1, cost: 3 }, '3元试用，立即推广', '免费试用，立即推广'],
  [{ match: 0, cost: 3 }, '开通会员，立即推广', '开通会员，立即推广'],
  [{ match: 1, cost: 3, show_recall_award: 1 }, '开通会员，立即推广', '开通会员，立即推广'],
])('the offer of %j, and the same on an iPhone', (offer, text, onIPhone) => {
  expect(promotionText(offer)).toBe(text)
  // Changes the platform for what follows, so the check for the other platform has to come before
  // it.
  startHost({ platform: 'ios' })
  expect(promotionText(offer)).toBe(onIPhone)
})

/**
 * The profile of 1001, who is the viewer here, because the offer shows on the own profile only.
 */
const profile = 'ContactDetail?uid=1001&dstu=1001'

test.each(['broadcast_userinfo_change', 'user_exp_changed'])(
  'after %s the owner of a profile is asked once to promote it',
  async action => {
    const page = await openPage(profile, {
      // A ret of 1 makes the hook change from the button to the dialog once one of the events
      // arrives.
      answer: (path, reply) => (path.includes('exposure-dialog-show') ? { ret: 1 } : reply),
    })
    await page.findByText('让更多人看到我')
    page.host.open('EditWorkExp')
    // The id is read while the editor is in front, because it is needed later to close just that
    // page.
    const editor = page.host.pages.front?.react_id ?? ''
    page.host.raise('action.to.webview', { action, data: {} })
    // The button goes at once, which shows that the dialog has taken its place, but the dialog
    // must not appear while the editor covers the profile.
    await waitFor(() => expect(page.queryByText('让更多人看到我')).toBeNull())
    expect(page.queryByText('资料已更新')).toBeNull()
    page.host.pages.close(editor)
    fireEvent.click(await page.findByText('以后再说'))
    await waitFor(() => expect(page.queryByText('资料已更新')).toBeNull())
    // Declining does not bring the button back: the hook stays with the dialog, which is now
    // closed.
    expect(page.queryByText('让更多人看到我')).toBeNull()
  },
)

test('on every profile it is asked whether the viewer has paid for it, but only the own one offers it', async () => {
  const asked: string[] = []
  const page = await openPage('ContactDetail?uid=1005&dstu=1005', {
    // push returns the new length, which is at least 1, so the expression always yields the reply
    // unchanged.
    answer: (path, reply) => asked.push(path) && reply,
  })
  await page.findAllByText('工作经历')
  expect(asked.filter(path => path.includes('check_is_in_exposure'))).toHaveLength(1)
  expect(page.queryByText('让更多人看到我')).toBeNull()
})

test('who has paid for it already is offered nothing', async () => {
  const page = await openPage('ContactDetail?uid=1003&dstu=1003', { account: 'recruiter' })
  await page.findAllByText('工作经历')
  expect(page.queryByText('让更多人看到我')).toBeNull()
})

test.each([
  ['the own one', 1001, 0],
  ["a colleague's", 1008, 0],
  ["somebody else's", 1005, 1],
])('who looks for work is not offered jobs of the own company: %s', async (_whose, uid, blocks) => {
  // Two rows expect no block, which would also hold before anything has loaded. Waiting for this
  // request keeps them from passing too early.
  let isAnswered = false
  const page = await openPage(`ContactDetail?uid=${uid}&dstu=${uid}`, {
    answer(path, reply) {
      isAnswered ||= path.includes('get_phase_by_uid')
      return reply
    },
  })
  await expect.poll(() => isAnswered).toBe(true)
  await hostAnswers()
  await expect.poll(() => page.queryAllByText('TA 的公司在招')).toHaveLength(blocks)
})

test('people whom a promoted profile has brought come page by page, and a page that failed can be asked for again', async () => {
  // A first page with more to come, a failure, then a last page without more.
  const replies = [
    { ret: 0, data: { contacts: [{ id: 1005 }], more: 1 } },
    undefined,
    { ret: 0, data: { contacts: [{ id: 1007 }] } },
  ]
  await openPage(null, { answer: (path, reply) => (path.includes('get_growth_list') ? replies.shift() : reply) })
  const { result } = renderHook(useBoostGrowthList, { wrapper: inPage() })
  // Page 1 is asked for twice because its first reply fails. Page 2 adds nothing, because the list
  // has ended by then.
  for (const page of [0, 1, 1, 2]) await act(() => result.current.loadData(page))
  expect(result.current.data?.contacts?.map(({ id }) => id)).toEqual([1005, 1007])
  // All three replies are used up, so the failed page really was asked for again.
  expect(replies).toEqual([])
})

testDamagedReplies('/user/v5/broadcast_text', answer => openPage('EditTipsPage', { answer }))

test('the people whom a promotion brought come page by page, and after a failure at a tap', async () => {
  const page = await openPage('BoostPeoplePage?type=growth', { mood: 'failing' })
  // The message can take longer to appear than the library's default wait of one second.
  const again = await page.findByText('点击重试', {}, { timeout: 10_000 })
  page.host.switches.mood = 'normal'
  fireEvent.click(again)
  const first = await page.findByText('陈述白')
  fireEvent.click(first)
  await waitFor(() => expect(page.host.pages.front?.req.query).toMatchObject({ uid: '1005' }))
})

testDamagedReplies('boost', answer => openPage('BoostPeoplePage?type=welcome', { answer }))
