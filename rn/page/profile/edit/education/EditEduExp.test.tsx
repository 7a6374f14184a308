/*
 * Drives the editor of studies on a simulated host through filling in, saving, leaving and
 * deleting. openEditor puts a page that lists the member's studies beneath the editor, so a test
 * sees both what a save broadcasts and where the member lands. write and turn fill the rows as the
 * suggestion pages and wheels would, and answer replies to a dialog. The damaged replies at the
 * end open the editor alone, as they concern its loading.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import dayjs from 'dayjs'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { useBroadcast } from '@/core/events/useBroadcast'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { expChanged } from '@/page/person/editExperience'

/** Any page that shows the member's studies. */
function Studies() {
  // Empty until expChanged is first heard, so any text here proves that the broadcast came. Stored
  // studies read like "true 临江中学 2016-6", where true stands for an id above 0.
  const [studies, show] = useState('')
  const read = async () => {
    const { education = [] } = (await getMyInfoPromise()) ?? {}
    show(`有 ${education.map(({ id, school, end_date }) => `${Number(id) > 0} ${school} ${end_date}`).join()}`)
  }
  useBroadcast(expChanged, read)
  return studies
}

async function openEditor(query = '', switches?: TestSwitches) {
  const studies = await openPage(<Studies />, switches)
  studies.host.open(`EditEduExp${query}`)
  const form = await studies.openTop()
  // With an id the button for deleting is awaited, without one the row of the school, so a test
  // starts on a drawn form.
  await form.findByText(query.includes('id=') ? '删除这段经历' : '学校')
  return { studies, form }
}

const press = (form: OpenedPage, text: string) => fireEvent.click(form.getByText(text))
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)

/** A page of suggestions that the row opens answers. A double tap opens one. */
async function write(form: OpenedPage, row: string, data: object) {
  const { pages } = form.host
  const before = pages.pages.length
  press(form, row)
  press(form, row)
  // Exactly one page more, though the row was pressed twice.
  await waitFor(() => expect(pages.pages.length).toBe(before + 1))
  form.host.raise('action.to.webview', { action: 'ProfileSearchSugChoose', data })
  // The answer does not close the page of suggestions, so it is closed here to bring the form back
  // to the top.
  pages.close()
}

/** Turns the wheels to these texts; without any they stay where they were. */
async function turn(form: OpenedPage, open: () => void, ...texts: string[]) {
  open()
  const picker = await waitFor(() => {
    const [shown] = form.host.overlays.shown
    if (shown?.kind !== 'picker') throw new Error('No picker')
    return shown
  })
  // What a wheel offers may depend on the choices to its left: for 2016年 and 6月 the second wheel
  // is asked with 2016年. A text that is not offered gives -1.
  const places = texts.map((text, at) => picker.wheels[at]?.(texts.slice(0, at)).indexOf(text) ?? -1)
  form.host.overlays.close(picker, () => picker.onPick(places, texts))
}

const answer = async (form: OpenedPage, text: string, button: string) =>
  expect(JSON.stringify(await answerHost(form.host, button))).toContain(text)

test('the first attempt marks what is missing, the second says it, and what is whole is saved once', async () => {
  const { studies, form } = await openEditor('', { account: 'newcomer' })
  press(form, '保存')
  press(form, '保存')
  expect(toast(form)).toBeUndefined()
  // Two presses at once count as one attempt, which only marks the rows. A second later the next
  // press counts as another and brings the toast.
  passTime(1000)
  press(form, '保存')
  await expect.poll(() => toast(form)).toBe('请先完善你的学历信息')

  await write(form, '学校', { sug_type: 'school', text: '临江大学', sid: 701 })
  await form.findByText('临江大学')
  await turn(form, () => press(form, '学历'), '硕士')
  await form.findByText('硕士')
  await write(form, '专业', { sug_type: 'department', data: '统计学' })
  await form.findByText('统计学')
  // Reckoned from today, so the graduation lies ahead whenever the test runs.
  const nextYear = dayjs().year() + 1
  await turn(form, () => fireEvent.click(form.getByLabelText('毕业时间')), `${nextYear}年`, '6月')
  await form.findByText(`${nextYear}-6`)

  passTime(1000)
  press(form, '保存')
  press(form, '保存')
  await studies.findByText(new RegExp(`true 临江大学 ${nextYear}-6`))
  await waitFor(() => expect(isOpen(form)).toBe(false))
  // The save was pressed twice here too, yet a single request went out.
  expect(form.host.log.entries.filter(({ title }) => title.includes('user/v3/update_bg'))).toHaveLength(1)
})

test('an older school that a student adds leaves the card as it is', async () => {
  const { studies, form } = await openEditor('', { account: 'newcomer' })
  const before = await getMyInfoPromise()
  await write(form, '学校', { sug_type: 'school', text: '临江中学', sid: 702 })
  await turn(form, () => press(form, '学历'), '高中')
  await form.findByText('高中')
  await turn(form, () => fireEvent.click(form.getByLabelText('毕业时间')), '2016年', '6月')
  await form.findByText('2016-6')
  press(form, '保存')
  await studies.findByText(/true 临江中学 2016-6/)
  // The card's company must be the same as before, although the record has gained a school.
  expect((await getMyInfoPromise())?.company).toBe(before?.company)
})

test('a start after the end is put right by the degree', async () => {
  const { form } = await openEditor('?id=10016')
  await form.findByText('2018-6')
  // 2020-9 lies after the end, 2018-6. The form does not keep it but goes to 2014-9, four school
  // years before that end.
  await turn(form, () => fireEvent.click(form.getByLabelText(/^入学时间/)), '2020年', '9月')
  await form.findByText('2014-9')
  expect(toast(form)).toBe('入学时间不能大于毕业时间')
})

test('what was written stays when leaving is taken back, and a direction alone asks nothing', async () => {
  const { form } = await openEditor('?id=10016')
  const major_id = [{ code: '301', name: '品牌策划', level: 1 }]
  form.host.raise('action.to.webview', { action: 'major/v2', source: 'editWorkExpHOC', major_id })
  form.host.raise('action.to.webview', { action: 'major/v2', source: 'editEduExpHOC', major_id })
  await form.findByText('品牌策划')

  press(form, '在校经历')
  fireEvent.change(await form.findByLabelText('在校经历'), { target: { value: '办过三届校园音乐节' } })
  // The form beneath may have a button with the same label; the last one belongs to the
  // description on top.
  fireEvent.click(form.getAllByLabelText('返回').at(-1) as HTMLElement)
  await answer(form, '内容尚未保存', '取消')
  fireEvent.click(form.getAllByText('保存').at(-1) as HTMLElement)
  await form.findByText('办过三届校园音乐节')
  form.host.back()
  // Saving the description only brought its text into the form. Nothing has reached the server, so
  // leaving the form asks once more.
  await answer(form, '内容尚未保存', '放弃')
  await waitFor(() => expect(isOpen(form)).toBe(false))

  const { form: other } = await openEditor('?id=10016')
  other.host.raise('action.to.webview', { action: 'major/v2', source: 'editEduExpHOC', major_id })
  await other.findByText('品牌策划')
  // No dialog is answered here: the editor has to close at once, although the direction differs
  // from the stored one.
  other.host.back()
  await waitFor(() => expect(isOpen(other)).toBe(false))
})

test('studies are deleted after a question', async () => {
  const { studies, form } = await openEditor('?id=10016')
  press(form, '删除这段经历')
  await answer(form, '确认删除本段经历吗？', '删除')
  // The whole text has to match, so 有 with nothing after it means that no studies are left.
  await studies.findByText('有')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  expect(toast(form)).toBe('删除教育经历成功')
})

// Each row holds what is added to the query, a part of the page that should come to the front, and
// the toast. Without a target the member is back on the list of studies.
test.each([
  ['', undefined, '保存成功'],
  ['&from=job_detail_accept_talk', undefined, '保存成功'],
  ['&from=guide_resume_for_student', undefined, undefined],
  ['&from=certification_guide', 'exp_scene=education', undefined],
  ['&from=rank_card_guide', 'contact/rank_detail?u2=1001', undefined],
  ['&hideSaveToast=1', undefined, undefined],
])('saved studies opened with "%s" lead to %s', async (query, target, words) => {
  const { studies, form } = await openEditor(`?id=10016${query}`)
  press(form, '保存')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  const { front } = form.host.pages
  if (target) expect(front?.target).toContain(target)
  else expect(front?.react_id).toBe(studies.react_id)
  expect(toast(form)).toBe(words)
})

test('who opened the studies from the card is told when they go to review', async () => {
  const answer = (path: string, reply: unknown) => {
    if (!path.includes('update_bg')) return reply
    const { user, ...rest } = Object(reply)
    // The reply has the school under sus_school alone. The editor finds this entry by the id 10016
    // that it already has; update_id matters for new studies only, so 0 does no harm.
    return { ...rest, update_id: 0, user: { ...user, education: [{ id: 10016, sus_school: '临江大学' }] } }
  }
  const { form } = await openEditor('?id=10016&scene=Editbusiness_card', { answer })
  press(form, '保存')
  await waitFor(() => expect(toast(form)).toBe('经历审核中，稍后更新到当前身份'))
})

test('new studies lead to the schoolmates', async () => {
  const { form } = await openEditor()
  await write(form, '学校', { sug_type: 'school', text: '临江大学', sid: 701 })
  await form.findByText('临江大学')
  await turn(form, () => press(form, '学历'), '本科')
  await form.findByText('本科')
  press(form, '保存')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  // Unlike stored studies saved without a special origin, new ones do not lead back to the page
  // beneath.
  expect(form.host.pages.front?.target).toContain('value_recommend_list')
})

testDamagedReplies('pfile/education', damage => {
  // The first of two may go missing: they are not the ones that are edited.
  const answer = (path: string, reply: unknown) => {
    if (!path.includes('pfile/education')) return reply
    const { education, ...rest } = Object(reply)
    return damage?.(path, { ...rest, education: [{ id: 1 }, ...education] })
  }
  // Without getMyInfo the editor has no record to find 10016 in, so it must ask pfile/education,
  // whose reply is the one being damaged.
  return openPage('EditEduExp?id=10016', { answer, without: ['getMyInfo'] })
})
