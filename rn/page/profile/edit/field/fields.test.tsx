/*
 * Drives the field pages through a simulated host and checks what the member would see: toasts,
 * open pages and the text on them. Most tests open a page by its address, act on it by label or
 * text, and then wait for the outcome; the name field is rendered alone inside a small form. What
 * goes out is read from broadcasts, callbacks and the host's log.
 */
import { answerHost } from '@test/answerHost'
import { hostAnswers } from '@test/hostAnswers'
import { inPage } from '@test/inPage'
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, render, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { hearAll } from '@/core/events/broadcastOf'
import { jump_verified } from '@/page/person/jump_verified'
import { infoTaken, infoTyped } from '@/page/profile/edit/field/infoInputEvents'
import { RealNameInput } from '@/page/profile/edit/RealNameInput'

/**
 * Gives undefined as long as no toast has been shown.
 */
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
/**
 * Looks the page up by react_id in the host's own list, so a closed page is told apart from one
 * that is merely covered.
 */
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)
/**
 * Waits for the field to appear, because a page may still be loading when it has been opened.
 */
const write = async (page: OpenedPage, label: string, value: string) =>
  fireEvent.change(await page.findByLabelText(label), { target: { value } })

test('an owner without a self-introduction writes one, and the profile shows it', async () => {
  const profile = await openPage('ContactDetail', { account: 'newcomer' })
  fireEvent.click(await profile.findByText(/点击添加自我介绍/))
  const sheet = await profile.openTop()
  await write(sheet, '编辑个人简介', '可疑的人')
  fireEvent.click(sheet.getByText('确定'))
  // The server asks whether it is meant.
  await waitFor(() => expect(profile.host.overlays.shown.at(-1)).toMatchObject({ kind: 'dialog' }))
  // The dialog is still unanswered here, so the sheet must not have closed yet.
  expect(isOpen(sheet)).toBe(true)
  await answerHost(profile.host)
  await profile.findByText('可疑的人')
  expect(isOpen(sheet)).toBe(false)
})

test('an address is checked before it is sent, and the name of a certificate is left to who has asked', async () => {
  const email = await openPage('ProfileInfoInput?input_type=email')
  await write(email, '输入邮箱地址', 'linwan')
  fireEvent.click(email.getByText('确定'))
  await waitFor(() => expect(toast(email)).toBe('邮箱格式不正确'))

  const [typed, taken] = [vi.fn(), vi.fn()]
  // Listening has to begin before the page sends anything; stop ends both at once.
  const stop = hearAll(infoTyped.hear(typed), infoTaken.hear(taken))
  const certificate = await openPage('ProfileInfoInput?input_type=certificate')
  // The space at the end is deliberate: the broadcast below must carry the name without it.
  await write(certificate, '自定义添加证书', '潜水教练 ')
  fireEvent.click(certificate.getByText('确定'))
  await waitFor(() => expect(typed).toHaveBeenCalledWith({ input_type: 'certificate', input_value: '潜水教练' }))
  // infoTaken follows a save to the member's card, and a certificate is not saved there.
  expect(taken).not.toHaveBeenCalled()
  stop()
})

test('without a field that it knows, the sheet leaves the page below to the finger', async () => {
  const below = await openPage('MinePage')
  // No field is set up for phone, so the sheet has to close by itself.
  below.host.open('ProfileInfoInput?input_type=phone')
  const sheet = await below.openTop()
  await waitFor(() => expect(isOpen(sheet)).toBe(false))
})

/**
 * Holds the name as a real form would and reports each one taken, which lets the test count them.
 */
function NameForm({ taken }: { taken: (name: string) => void }) {
  const [name, setName] = useState('林晚')
  const take = (name: string) => {
    taken(name)
    setName(name)
  }
  return <RealNameInput value={name} onChangeText={take} useSeconedPage />
}

test('a name that the server refuses never reaches the form', async () => {
  const { overlays } = startHost()
  const taken = vi.fn()
  const form = render(<NameForm taken={taken} />, { wrapper: inPage() })
  fireEvent.click(form.getByLabelText('修改姓名'))
  const type = (value: string) => {
    fireEvent.change(form.getByLabelText('姓名'), { target: { value } })
    fireEvent.click(form.getByText('保存'))
  }
  type('违规')
  await waitFor(() => expect(overlays.toast?.text).toContain('不符合填写规范'))
  // The line break has to be gone from the name that is taken. The single call expected below also
  // shows that the refused name was not passed on.
  type('林\n晓')
  await form.findByLabelText('林晓')
  expect(taken.mock.calls).toEqual([['林晓']])
})

test('the picture follows the host, and only where there is one', async () => {
  const page = await openPage('EditSelfAvatar?avatar=https://a.cn/1.png?s=1')
  const shown = () => page.getByLabelText('当前头像')
  await page.findByLabelText('当前头像')
  // By then it listens.
  await act(async () => {})
  // Raises the host's message for changed member info. Of the three that follow, the first has
  // figure 0, and the second differs from the picture shown only in scheme and query; both are
  // passed over. The third brings another file and is taken.
  const tell = (data: object) => page.host.raise('action.to.webview', { action: 'User_Info_Changed', data })
  tell({ id: 1, avatar: 'https://a.cn/2.png', figure: 0 })
  tell({ id: 1, avatar: 'http://a.cn/1.png?s=2', figure: 1 })
  tell({ id: 1, avatar: 'https://a.cn/3.png', figure: 1 })
  await waitFor(() => expect(toast(page)).toBe('头像上传成功'))
  expect(shown().outerHTML).toContain('3.png')
})

test('colleagues are verified only where there are some', async () => {
  const page = await openPage('CoreChecks')
  await jump_verified('profile')
  await waitFor(() =>
    expect(page.host.pages.front?.target).toMatch(/relation_certification.*source=profile&from=profile/),
  )
  // This account has no colleagues to verify, so the page in front must still be the one that was
  // opened.
  const alone = await openPage('CoreChecks', { account: 'newcomer' })
  await jump_verified('profile')
  expect(alone.host.pages.front?.target).toBe('CoreChecks')
})

// Each row gives the query, the last toast and the requests expected. Only the first has both
// ab_result=1 and an ejid, and only there does a resume go out.
test.each([
  ['ab_result=1&ejid=job-62002&scene=1', '已发送简历', ['send_resume', 'save_receiver_intention']],
  ['ab_result=1&scene=1', '提交成功', []],
  ['ejid=e1&scene=1', '提交成功', []],
])('a guide with %s ends with %s', async (query, text, paths) => {
  const page = await openPage(`EditProfileBaseInfo?${query}`, { account: 'recruiter' })
  await write(page, '邮箱', 'jiahe@example')
  fireEvent.click(page.getByText('提交'))
  await waitFor(() => expect(toast(page)).toBe(text))
  const titles = page.host.log.entries.map(({ title }) => title).join()
  // The filter keeps the order of its own list, so this checks which requests were made and not
  // which came first.
  expect(['send_resume', 'save_receiver_intention'].filter(path => titles.includes(path))).toEqual(paths)
})

test('a guide that began with a job of the own company asks before the resume goes there', async () => {
  const page = await openPage('EditProfileBaseInfo?ab_result=1&ejid=job-62001', { account: 'recruiter' })
  await write(page, '邮箱', 'jiahe@example')
  fireEvent.click(page.getByText('提交'))
  // Declining must stop the resume. The host's answers are awaited before the log is read, so the
  // check does not run too early.
  await answerHost(page.host, '取消')
  await hostAnswers()
  expect(page.host.log.entries.filter(({ title }) => title.includes('send_resume'))).toEqual([])
})

// Opens the form with damaged replies to combined_guide, the request on which the choice between
// form and completed page rests.
testDamagedReplies('combined_guide', answer => openPage('EditProfileBaseInfo', { answer }))
