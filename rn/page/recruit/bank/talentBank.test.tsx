/*
 * Opens the talent bank and single group pages in a simulated host and follows what a recruiter
 * does there, from taps to the texts left on screen. The helpers build a group's address, fill in
 * a name and answer the host's group dialog. Replies are changed through the answer option, which
 * receives the path and the usual reply, so a test alters one request and leaves the others alone.
 * Two tables at the end check limitOf and groupTitle directly.
 */
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import { tallScreen } from '@test/tallScreen'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { groupTitle } from '@/page/recruit/bank/groupTitle'
import { limitOf } from '@/page/recruit/bank/TalentMoves'
import type { TickList } from '../../../../sandbox/host/native/Overlay'

/**
 * The name is encoded because it stands in a query string; the id comes as a whole pair, since its
 * key differs between personal and corporate groups.
 */
const group = (name: string, total: number, id: string) =>
  `TalentBankDetail?group_name=${encodeURIComponent(name)}&talent_total=${total}&${id}`
const frontend = group('前端', 45, 'user_group_id=72001')

const write = (page: OpenedPage, label: string, name: string) => {
  fireEvent.change(page.getByLabelText(label), { target: { value: name } })
  fireEvent.click(page.getByText('确定'))
}

/** Ticks the groups in the host's dialog, and no others. */
async function chooseGroups(page: OpenedPage, ...names: string[]) {
  // The dialog opens only after its groups were fetched, so the kind is polled before the cast
  // below relies on it.
  await expect.poll(() => page.host.overlays.shown.at(-1)?.kind).toBe('ticks')
  const dialog = page.host.overlays.shown.at(-1) as TickList
  // Names must match exactly, and calling without names unticks everything, which takes the talent
  // out of all groups.
  const ticked = dialog.groups.map(({ title, items }) => ({
    title,
    items: items.map(({ text }) => ({ text, isTicked: names.includes(text) })),
  }))
  page.host.overlays.close(dialog, () => dialog.onConfirm(ticked))
  return dialog
}

test('a group is created once, renamed and deleted, and the bank follows', async () => {
  const bank = await openPage('TalentBankManage', { account: 'recruiter' })
  fireEvent.click(await bank.findByText('个人人才库'))
  write(bank, '新建分组', ' ')
  await expect.poll(() => bank.host.overlays.toast?.text).toBe('分组名不能为空')
  write(bank, '新建分组', '前端')
  await expect.poll(() => bank.host.overlays.toast?.text).toBe('已有同名分组')
  write(bank, '新建分组', '设计')
  // A second tap while the first is under way: the count of 7 below, and 6 after the deletion,
  // shows that one group was made.
  fireEvent.click(bank.getByText('确定'))
  await bank.findByText('7个分组·58人')

  fireEvent.click(bank.getByText('设计'))
  const detail = await bank.openTop()
  await detail.findByText('暂未收藏人才')
  fireEvent.click(detail.getByLabelText('更多'))
  fireEvent.click(await detail.findByText('编辑组名'))
  write(detail, '编辑组名', '设计和体验')
  await detail.findByText('设计和体验(0)')
  await bank.findByText('设计和体验')

  fireEvent.click(detail.getByLabelText('更多'))
  fireEvent.click(await detail.findByText('删除分组'))
  fireEvent.click(await detail.findByText('删除'))
  await bank.findByText('6个分组·58人')
  // Deleting the group also closes its detail page, leaving the bank alone.
  expect(bank.host.pages.pages).toHaveLength(1)
})

test('there are only so many groups', async () => {
  const page = await openPage('TalentBankManage', { account: 'company' })
  await page.findByText('4个分组·23人')
  // While folded, bankRows yields three corporate groups, so this one appears after the tap on the
  // unfold row.
  expect(page.queryByText('离职员工')).toBeNull()
  fireEvent.click(page.getByText('查看更多'))
  page.getByText('离职员工')
  fireEvent.click(page.getByText('个人人才库'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('分组已达到上限')
})

test('who was taken out of the group leaves it', async () => {
  tallScreen()
  const page = await openPage(frontend, { account: 'recruiter' })
  fireEvent.click((await page.findAllByText('前端'))[0] as Element)
  // The other group has the name of this one in its own.
  const dialog = await chooseGroups(page, '前端组')
  expect(dialog.groups.map(({ title }) => title)).toEqual(['个人人才分组'])
  await page.findByText('前端(44)')
  await waitFor(() => expect(page.queryByText('林亦舒')).toBeNull())
})

test('when the last one shown has left, those behind come at once', async () => {
  // Every page of talents is cut to its first entry, so removing that one empties the list
  // although the group holds more.
  const answer = (path: string, reply: unknown) =>
    path.includes('get_talent_list') ? { ...(reply as object), data: (reply as { data: [] }).data.slice(0, 1) } : reply
  const page = await openPage(frontend, { account: 'recruiter', answer })
  fireEvent.click(await page.findByText('前端'))
  await chooseGroups(page)
  await page.findByText('周牧之')
})

// usePhoneStates asks for the states above version 3 only: 3 gives no request, 4 gives one.
test.each([
  [3, 0],
  [4, 1],
])('with version %i of the workbench the phone states of a page are asked for %i times', async (version, times) => {
  const answer = (path: string, reply: unknown) =>
    path.includes('version_check') ? { result: 'ok', data: { version } } : reply
  const page = await openPage(frontend, { account: 'recruiter', answer })
  await page.findByText('林亦舒')
  // Without this wait, a count of zero could merely mean that the request had not been sent yet.
  await hostRests()
  expect(page.host.log.entries.filter(({ title }) => title.includes('btn_status'))).toHaveLength(times)
})

test('an older workbench tells with the talents how they can be phoned', async () => {
  const page = await openPage(frontend, { account: 'olderRecruiter' })
  fireEvent.click((await page.findAllByLabelText('打电话'))[2] as Element)
  await expect.poll(() => page.host.pages.front?.target).toMatch(/virtualphone/)
})

// The first reply fails by its message despite the result "ok"; the second has neither that result
// nor a message, so the fixed words appear.
test.each([
  [{ result: 'ok', error_msg: '暂时无法查看', data: [] }, '暂时无法查看'],
  [{ code: 0, data: [] }, '网络错误，请重试'],
])('a failure that an answer tells is no empty group: %o', async (reply, words) => {
  const answer = (path: string, usual: unknown) => (path.includes('get_talent_list') ? reply : usual)
  const page = await openPage(frontend, { account: 'recruiter', answer })
  await page.findByText(words)
})

test('a refused change leaves a talent where they are', async () => {
  const answer = (path: string, reply: unknown) =>
    path.includes('group_talent/modify') ? { result: 'error', error_msg: '保存失败' } : reply
  const page = await openPage(frontend, { account: 'recruiter', answer })
  fireEvent.click((await page.findAllByText('前端'))[0] as Element)
  await chooseGroups(page)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('保存失败')
  // Waiting until the host rests gives a wrongful removal time to show before the total and the
  // name are checked.
  await hostRests()
  page.getByText('前端(45)')
  page.getByText('林亦舒')
})

test.each([
  ['recruiter', '企业客户可看到更多动态', true],
  ['paying', '升级会员', false],
  ['newRecruiter', '暂无人才动态', false],
] as const)('what ends the moves for %s', async (account, end, hasSecond) => {
  tallScreen()
  const page = await openPage('TalentBankManage', { account })
  fireEvent.click(await page.findByText('人才动态'))
  await page.findByText(end)
  expect(Boolean(page.queryByText('周牧之'))).toBe(hasSecond)
})

test('the moves are whole once a membership for companies is bought', async () => {
  tallScreen()
  const page = await openPage('TalentBankManage', {
    account: 'paying',
    // The card carries this membership from the start, yet the moves stay cut short until the
    // event is sent: the event is what makes the page look again.
    answer: (path, reply) =>
      path.includes('user/mycard') ? { result: 'ok', mycard: { id: 1004, mem_id: 6, mem_st: 1 } } : reply,
  })
  fireEvent.click(await page.findByText('人才动态'))
  await page.findByText('升级会员')
  expect(page.queryByText('周牧之')).toBeNull()
  membershipBought.send({ st: 1 })
  await page.findByText('周牧之')
  expect(page.queryByText('升级会员')).toBeNull()
})

// With 20 moves, mem_id 6 gives 0 while mem_st is 1, but 1 when it is 2. For mem_id 3 the number
// of moves decides: 20 give 1, none give 2.
test.each([
  [{ mem_id: 6, mem_st: 1 }, 20, 0],
  [{ mem_id: 6, mem_st: 2 }, 20, 1],
  [{ mem_id: 5, mem_st: 1 }, 20, 2],
  [{ mem_id: 3, mem_st: 1 }, 20, 1],
  [{ mem_id: 3, mem_st: 1 }, 0, 2],
  [undefined, 20, 2],
])('%o with %i moves', (mem_info, moves, limit) => {
  expect(limitOf(mem_info, moves)).toBe(limit)
})

test('whoever leaves all groups leaves the moves too', async () => {
  const page = await openPage('TalentBankManage', { account: 'company' })
  fireEvent.click(await page.findByText('人才动态'))
  await page.findAllByText('林亦舒')
  fireEvent.click(page.getAllByText('核心人才/前端')[0] as Element)
  await chooseGroups(page)
  // The talent leaves the moves, and the total in the other tab falls from 23 to 22 as well.
  await waitFor(() => expect(page.queryByText('林亦舒')).toBeNull())
  fireEvent.click(page.getByText('人才管理'))
  await page.findByText('4个分组·22人')
})

// Ten letters still fit whole. Eleven are cut to nine on a screen wider than 370, otherwise to
// six, and the total follows the dots.
test.each([
  ['一二三四五六七八九十', 375, '一二三四五六七八九十(3)'],
  ['一二三四五六七八九十一', 375, '一二三四五六七八九...(3)'],
  ['一二三四五六七八九十一', 360, '一二三四五六...(3)'],
])('the title of %s on a screen of %i', (name, width, title) => {
  expect(groupTitle(name, 3, width)).toBe(title)
})

testDamagedReplies(answer => openPage('TalentBankManage', { account: 'company', answer }))
testDamagedReplies(answer => openPage(frontend, { account: 'recruiter', answer }))
