/*
 * Drives the preference form through taps and reads the result from labels, toasts, open pages and
 * the host's log. Several tests open the form a second time, since a newly opened form shows what
 * was stored and not what the first one still holds. The answer option of openPage changes, fails
 * or holds back single replies; with it the tests bring loading, saving and changes from other
 * pages into the order in which something could get lost.
 */
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'

const tap = async (page: OpenedPage, text: string) => fireEvent.click(await page.findByText(text))
const add = async (page: OpenedPage, what: string) => fireEvent.click(await page.findByLabelText(`添加${what}`))
/**
 * Lists the removable tags in page order: positions, then places, then industries. "删除北京" becomes
 * "北京". The salary has no such label and has to be checked separately.
 */
const wishes = (page: OpenedPage) =>
  page.queryAllByLabelText(/^删除/).map(tag => tag.getAttribute('aria-label')?.replace('删除', ''))

async function addPlace(page: OpenedPage, province: string, city: string) {
  await add(page, '期望城市')
  await tap(page, province)
  await tap(page, city)
  passTime(1000)
}

/**
 * Looks at the latest toast only. A test that expects the same text twice has to clear the toast
 * in between, or the second wait would end at once.
 */
const hears = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))

/**
 * Reports a resume with nothing but an education, and lets the other replies through unchanged.
 */
const withoutWork = (path: string, reply: unknown) =>
  path.includes('user_combined_guide_info') ? { result: 'ok', data: { education: { complete: 1 } } } : reply

/** Opens the form anew, as the server has it. */
async function openAgain({ host, openTop }: OpenedPage) {
  // The new form opens on top of the first, which stays open beneath it.
  act(() => host.open('vornkelto://rct?component=SetHunting'))
  return openTop()
}

test('positions by level and by search, a province, three industries and a salary are all there again', async () => {
  const form = await openPage('SetHunting', { account: 'newcomer' })
  NativeModules.KeltoNative.showPickerEX = (_id: string, _options: string, answer: (choice: string) => void) =>
    answer('1-2')

  await add(form, '期望职位')
  const levels = await form.openTop()
  await tap(levels, '设计')
  await tap(levels, '原画师')

  await add(form, '期望职位')
  const search = await form.openTop()
  // A search result names all levels of the position, while its tag shows only the last:
  // "技术-后端开发-后端工程师" becomes "后端工程师".
  fireEvent.change(await search.findByLabelText('搜索职位'), { target: { value: '后端' } })
  await tap(search, '技术-后端开发-后端工程师')

  await addPlace(form, '浙江', '杭州')
  await addPlace(form, '浙江', '宁波')
  // The whole province takes the place of its cities, so 杭州 and 宁波 are gone from the expected tags
  // and 浙江 stands there once.
  await addPlace(form, '浙江', '全部')

  await add(form, '期望行业')
  const industries = await form.openTop()
  for (const name of ['企业服务', '游戏', '工具软件']) await tap(industries, name)
  await tap(industries, '确定（3/3）')
  await add(form, '期望薪资')

  // The position added last stands first; the industries keep the order in which they were tapped.
  const expected = ['后端工程师', '原画师', '浙江', '企业服务', '游戏', '工具软件']
  await vi.waitFor(() => expect(wishes(form)).toEqual(expected))
  // The text is taken from the page, so that the reopened form can be compared with whatever the
  // picker's answer led to.
  const salary = (await form.findByText(/^\d+k-\d+k$/)).textContent ?? ''
  await tap(form, '保存')
  await hears(form, '保存成功')

  const again = await openAgain(form)
  await again.findByText(salary)
  expect(wishes(again)).toEqual(expected)
})

test('three industries can be chosen whatever there was before, and take its place', async () => {
  const form = await openPage('SetHunting')
  await form.findByLabelText('删除教育.产品')
  await add(form, '期望行业')
  const industries = await form.openTop()
  await tap(industries, '游戏')
  await tap(industries, '确定（3/3）')
  // The first three tags are one position and two places, so the slice leaves the industries. Of
  // the three that were there, 教育.产品 has made room for 游戏.
  await vi.waitFor(() => expect(wishes(form).slice(3)).toEqual(['企业服务', '金融业', '游戏']))
})

test('the job tab follows a changed preference', async () => {
  const tab = await openPage('SeekerJobIndex')
  await tab.findByText('后端工程师')
  // Without this check the last line would prove nothing, as the position might have been in the
  // tab all along.
  expect(tab.queryByText('原画师')).toBeNull()
  act(() => tab.host.open('vornkelto://rct?component=SetHunting'))
  const form = await tab.openTop()
  await add(form, '期望职位')
  const levels = await form.openTop()
  await tap(levels, '设计')
  await tap(levels, '原画师')
  await form.findByLabelText('删除原画师')
  await tap(form, '保存')
  // Each of several positions has a list of its own.
  await tab.findAllByText('原画师')
})

test.each([
  ['nothing', {}, 'SeekerJobIndex'],
  ['an offer of the membership', { job_tab_start: '3' }, 'SeekerJobIndex'],
  ['an unfinished resume', { answer: withoutWork }, 'CanTalkCollection'],
] as const)('a form that was saved closes, followed by %s', async (_what, switches, front) => {
  const tab = await openPage('SeekerJobIndex', switches)
  act(() => tab.host.open('vornkelto://rct?component=SetHunting'))
  const form = await tab.openTop()
  await form.findByLabelText('删除北京')
  await tap(form, '保存')
  // Only the row with the offer has something to close before the form can go.
  if ('job_tab_start' in switches) fireEvent.click(await form.findByLabelText('关闭'))
  // Waits until the form has left the stack; before that, the page in front would still be the
  // form.
  await vi.waitFor(() => expect(tab.host.pages.pages.map(({ target }) => target)).not.toContain('SetHunting'))
  expect(tab.host.pages.front?.target).toBe(front)
})

test('who has left before the preference was saved is led to no other page', async () => {
  // Filled once the save request is sent. Calling it lets the reply through, so the test decides
  // when the save ends.
  let save: (() => void) | undefined
  const tab = await openPage('SeekerJobIndex', {
    answer: (path, reply) =>
      path.includes('preference/opportunity?')
        ? new Promise(resolve => (save = () => resolve(reply)))
        : withoutWork(path, reply),
  })
  act(() => tab.host.open('vornkelto://rct?component=SetHunting'))
  const form = await tab.openTop()
  await form.findByLabelText('删除北京')
  await tap(form, '保存')
  await vi.waitFor(() => expect(save).toBeDefined())
  // The member leaves while the save is still waiting for its reply.
  act(() => tab.host.pages.close())
  save?.()
  await hears(tab, '保存成功')
  // The reply to this request tells of an unfinished resume, which leads to CanTalkCollection when
  // the form is still open. The page in front is checked only after the request was made and
  // answered, since an earlier check would pass too soon.
  await vi.waitFor(() => expect(tab.host.log.entries.some(({ title }) => title.includes('guide_info'))).toBe(true))
  await hostAnswers()
  expect(tab.host.pages.front?.target).toBe('SeekerJobIndex')
})

test('what is taken out while the preference is being saved is not stored either', async () => {
  // Holds one entry for each save request, in the order sent, so each can be answered on its own.
  const late: (() => void)[] = []
  const form = await openPage('SetHunting', {
    answer: (path, reply) =>
      path.includes('preference/opportunity?') ? new Promise(resolve => late.push(() => resolve(reply))) : reply,
  })
  await form.findByLabelText('删除北京')
  await tap(form, '保存')
  await vi.waitFor(() => expect(late).toHaveLength(1))
  // The first request already carries 北京. The form compares what it sent with what it holds now,
  // finds them different, and sends a second request without it.
  fireEvent.click(form.getByLabelText('删除北京'))
  late[0]?.()
  // The toast comes only after the second reply, because the form saves until nothing has changed
  // in the meantime.
  await vi.waitFor(() => expect(late).toHaveLength(2))
  late[1]?.()
  await hears(form, '保存成功')
  const again = await openAgain(form)
  await again.findByLabelText('删除上海.浦东')
  expect(wishes(again)).not.toContain('北京')
})

test('a fourth place is refused; leaving with changes asks first', async () => {
  const form = await openPage('SetHunting')
  await form.findByLabelText('删除北京')
  // 北京 and 上海.浦东 are stored already, so 深圳 is the third place and still fits, while 成都 would be
  // the fourth.
  await addPlace(form, '广东', '深圳')
  await addPlace(form, '四川', '成都')
  await hears(form, '最多选择3个期望城市')
  expect(wishes(form)).toContain('深圳')
  expect(wishes(form)).not.toContain('成都')

  fireEvent.click(form.getByLabelText('返回'))
  await vi.waitFor(() => expect(form.host.overlays.shown[0]).toMatchObject({ message: '内容尚未保存，确认放弃吗' }))
})

test.each([
  ['once', '深圳'],
  ['always', undefined],
])('what was stored is never lost where it could not be loaded: %s', async (times, added) => {
  // Fails just the request that loads the preference; the save itself would go through.
  let isDown = true
  const form = await openPage('SetHunting', {
    answer: (path, reply) => (isDown && path.includes('info_v2') ? { result: 'error', error_msg: '服务繁忙' } : reply),
  })
  await hears(form, '服务繁忙')
  await addPlace(form, '广东', '深圳')
  // In the case "once" the load works again by the time of the save. The form then loads what is
  // stored, puts 深圳 on top of it and sends the whole. In the case "always" this load fails too,
  // and nothing is sent.
  isDown = times === 'always'
  // The failed load has left the same text that the second case waits for.
  form.host.overlays.toast = undefined
  await tap(form, '保存')
  await hears(form, added ? '保存成功' : '服务繁忙')
  isDown = false
  const again = await openAgain(form)
  await again.findByLabelText('删除北京')
  // Where nothing was added the entry is undefined and is filtered out, which leaves the stored
  // wishes as they were.
  const stored = ['产品经理', added, '北京', '上海.浦东', '企业服务', '金融业', '教育.产品']
  expect(wishes(again)).toEqual(stored.filter(Boolean))
})

test('who has no preference yet and changes nothing leaves without a question', async () => {
  const form = await openPage('SetHunting', { account: 'newcomer' })
  await form.findByText('仅关注行情')
  // This closes the question about the state of the search, which opens by itself for a newcomer.
  // The next tap goes to the form's own back button.
  fireEvent.click(form.getByLabelText('关闭'))
  await vi.waitFor(() => expect(form.queryByText('仅关注行情')).toBeNull())
  fireEvent.click(form.getByLabelText('返回'))
  // The page closes itself right away, so no question about unsaved changes came up.
  await vi.waitFor(() => expect(form.host.log.entries.at(-1)?.title).toBe('close_self'))
})

test('what another page has saved is not undone where it could not be loaded', async () => {
  let isDown = false
  const form = await openPage('SetHunting', {
    answer: (path, reply) => (isDown && path.includes('info_v2') ? { result: 'error' } : reply),
  })
  await form.findByLabelText('删除北京')
  const other = await openAgain(form)
  await addPlace(other, '广东', '深圳')
  // The other form has loaded its preference and can save without this request. The first form
  // hears of the change but cannot load it, so it no longer counts what it holds as current.
  isDown = true
  await tap(other, '保存')
  await hears(form, '保存成功')
  await vi.waitFor(() => expect(form.host.pages.pages).toHaveLength(1))
  isDown = false
  form.host.overlays.toast = undefined
  fireEvent.click(form.getByLabelText('删除产品经理'))
  // Saving loads the preference first and applies the removal of 产品经理 to it. If the form sent its
  // old copy instead, 深圳 would be lost.
  await tap(form, '保存')
  await hears(form, '保存成功')
  const again = await openAgain(form)
  await again.findByLabelText('删除深圳')
  expect(wishes(again)).not.toContain('产品经理')
})

test("the answers to an editor's questions are no wishes", async () => {
  const form = await openPage('SetHunting')
  await form.findByLabelText('删除北京')
  const before = wishes(form)
  const tell = (action: string, data: object) => act(() => form.host.raise('action.to.webview', { action, data }))
  // Neither an empty message nor a position with only a code and a name adds a tag.
  tell('broadcast_position_type', {})
  tell('broadcast_position_type', { position_type: { code: '1', name: '厨师' } })
  // The source marks this as the answer to an editor of work experience. The message after it has
  // no source and is taken as a wish.
  tell('profession/v2', { source: 'editWorkExpHOC', profession_id: [{ code: '07', name: '餐饮' }] })
  tell('profession/v2', { profession_id: [{ code: '08', name: '物流' }] })
  await form.findByLabelText('删除物流')
  // An industry of this kind goes in front of the others, right after the position and the two
  // places.
  expect(wishes(form)).toEqual([...before.slice(0, 3), '物流', ...before.slice(3)])
})

test('who has not said how open the search is, is asked once', async () => {
  const form = await openPage('SetHunting', { account: 'newcomer' })
  await form.findByText('最近是否关注新机会？')
  const shown = form.host.log.entries.find(({ title }) => title === 'job_set_hunting_show')
  expect(shown?.detail).toMatchObject({ popup_status: 1 })
  await tap(form, '仅关注行情')
  await tap(form, '确定')
  await vi.waitFor(() => expect(form.queryByText('最近是否关注新机会？')).toBeNull())
  // The popup is gone by now, so the text found here is that of the row in the form.
  form.getByText('仅关注行情')

  const again = await openAgain(form)
  await again.findByText('仅关注行情')
  // The state was stored with the answer, so the reopened form has no reason to ask.
  expect(again.queryByText('最近是否关注新机会？')).toBeNull()
})

test('a question for the state that could not open is not recorded as shown', async () => {
  let isDown = false
  const form = await openPage('SetHunting', {
    account: 'newcomer',
    answer: (_path, reply) => (isDown ? { result: 'error', error_msg: '服务繁忙' } : reply),
  })
  await form.findByText('仅关注行情')
  // The question that opened by itself is closed first; it accounts for the one record that is
  // expected at the end.
  fireEvent.click(form.getByLabelText('关闭'))
  await vi.waitFor(() => expect(form.queryByText('仅关注行情')).toBeNull())
  isDown = true
  await tap(form, '求职状态')
  await hears(form, '服务繁忙')
  // Gives a record that comes late the time to reach the log before it is counted.
  await hostAnswers()
  const shows = form.host.log.entries.filter(({ title }) => title === 'candidate_set_hunting_popup_show')
  expect(shows).toHaveLength(1)
})

test('a slow server neither undoes what the member does meanwhile, nor asks again', async () => {
  const late: (() => void)[] = []
  const form = await openPage('SetHunting', {
    account: 'lapsed',
    // Holds back two kinds of request: the constants that the salary picker needs, and the one on
    // whether to ask for the state.
    answer: (path, reply) =>
      /zhaopin_const|auto_popup/.test(path) ? new Promise(resolve => late.push(() => resolve(reply))) : reply,
  })
  const showPickerEX = vi.fn((_id: string, _options: string, answer: (choice: string) => void) => answer('1-2'))
  NativeModules.KeltoNative.showPickerEX = showPickerEX
  const salary = await form.findByLabelText(/期望薪资/)
  fireEvent.click(salary)
  // The second tap comes while the constants are still loading and must not lead to a second
  // picker.
  fireEvent.click(salary)
  const [gone = '', ...others] = wishes(form)
  fireEvent.click(form.getByLabelText(`删除${gone}`))
  // The member gives the state unasked, before the server has said whether to ask for it.
  await tap(form, '求职状态')
  await tap(form, '仅关注行情')
  await tap(form, '确定')
  await vi.waitFor(() => expect(form.queryByText('最近是否关注新机会？')).toBeNull())

  // All held replies arrive at once, after the member's edits. The removed wish has to stay away,
  // the picker opens once, and the question does not come back.
  await act(async () => {
    for (const answer of late) answer()
  })
  await form.findByText('2k-5k')
  expect(wishes(form)).toEqual(others)
  expect(showPickerEX).toHaveBeenCalledOnce()
  expect(form.queryByText('最近是否关注新机会？')).toBeNull()
})

test('a form that is still loading when another page saves waits for what is stored then', async () => {
  const late: (() => void)[] = []
  const form = await openPage('SetHunting', {
    answer: (path, reply) =>
      path.includes('info_v2') ? new Promise(resolve => late.push(() => resolve(reply))) : reply,
  })
  await vi.waitFor(() => expect(late).toHaveLength(1))
  // Tells the form that the preference has changed elsewhere, which starts a second load while the
  // first is still open.
  act(() => form.host.raise('action.to.webview', { action: 'job_hunt_state_update' }))
  await vi.waitFor(() => expect(late).toHaveLength(2))
  // This reply belongs to the load that was replaced. The form must not show it, and goes on
  // loading until the second one is there.
  late[0]?.()
  await hostAnswers()
  expect(form.queryByText('期望职位')).toBeNull()
  late[1]?.()
  await form.findByLabelText('删除北京')
  const shown = form.host.log.entries.filter(({ title }) => title === 'job_set_hunting_show')
  // Two loads ran, but the form is recorded as shown only once.
  expect(shown.map(({ detail }) => detail)).toEqual([expect.objectContaining({ is_new_hunt: 1 })])
})

test('what comes while a place is being chosen stays', async () => {
  const form = await openPage('SetHunting')
  await form.findByLabelText('删除北京')
  await add(form, '期望城市')
  await tap(form, '广东')
  const position_type = { 0: '设计', 1: '视觉', 2: '原画师' }
  // Arrives between the choice of the province and that of the city. The three levels become one
  // tag, named after the last.
  act(() => form.host.raise('action.to.webview', { action: 'broadcast_position_type', data: { position_type } }))
  await form.findByLabelText('删除原画师')
  await tap(form, '深圳')
  await form.findByLabelText('删除深圳')
  // Fails if the place is added to the settings as they were when the dialog opened, since those
  // lack the new position.
  form.getByLabelText('删除原画师')
})

test('a double tap on a wish or on the state asks once, and is recorded once', async () => {
  const form = await openPage('SetHunting')
  const recorded = (event: string) => form.host.log.entries.filter(({ title }) => title === event)
  const places = await form.findByLabelText('添加期望城市')
  for (const row of [places, form.getByLabelText('添加期望职位'), form.getByText('求职状态')]) {
    fireEvent.click(row)
    fireEvent.click(row)
  }
  await form.findByText('最近是否关注新机会？')
  // Six taps on three rows leave three records, one for each row.
  expect(recorded('job_set_hunting_form_item_click')).toHaveLength(3)
  expect(recorded('candidate_set_hunting_popup_show')).toHaveLength(1)
})

testDamagedReplies('opportunity/info_v2', answer => openPage('SetHunting', { answer }))
