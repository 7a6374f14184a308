/*
 * Drives the editor of a job from outside, as a member would: it presses rows, plays the answers
 * of the pages they open and looks at toasts, dialogs, the page stack and the log of requests.
 * Most tests start with openEditor, which puts the editor on top of a page that lists the jobs,
 * then fill in or change fields and save. The helpers wait for each step to show before the next,
 * since the pages and the pickers appear only after a press has been dealt with.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { useBroadcast } from '@/core/events/useBroadcast'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { expChanged } from '@/page/person/editExperience'

/** What the pages answer that a row opens. */
const tell = ({ host }: OpenedPage, message: object) => host.raise('action.to.webview', message)
/**
 * The answers about industry and tags carry this source; those about company and position go
 * without it.
 */
const own = { source: 'editWorkExpHOC' }

/**
 * Presses a row and plays the page that it opens. The page has to be on the stack before the
 * message is raised, and the message goes out before the page closes. The exact count also fails
 * the test if one press opens two pages.
 */
async function choose(form: OpenedPage, row: string, message: object) {
  const { pages } = form.host
  const before = pages.pages.length
  fireEvent.click(form.getByText(row))
  await waitFor(() => expect(pages.pages.length).toBe(before + 1))
  tell(form, message)
  pages.close()
}
const write = (form: OpenedPage, row: string, sug_type: string, data: string) =>
  choose(form, row, { action: 'ProfileSearchSugChoose', data: { sug_type, data } })

const pickMonth = (form: OpenedPage, row: string, ...texts: string[]) =>
  pickMonthOf(form, () => fireEvent.click(form.getByLabelText(row)), ...texts)

/**
 * Picks from the wheels whatever opens them: a row, a button or the popup of jobs that go on.
 */
async function pickMonthOf(form: OpenedPage, open: () => void, ...texts: string[]) {
  open()
  // Throwing makes waitFor try again, so this lasts until the topmost entry of the list is a
  // picker.
  const picker = await waitFor(() => {
    const [shown] = form.host.overlays.shown
    if (shown?.kind !== 'picker') throw new Error('No picker')
    return shown
  })
  // Each wheel is a function of the texts chosen before it. For 2021年 and 3月 the first is called
  // with an empty list and the second with 2021年. A text that its wheel lacks gives -1.
  const places = texts.map((text, at) => picker.wheels[at]?.(texts.slice(0, at)).indexOf(text) ?? -1)
  form.host.overlays.close(picker, () => picker.onPick(places, texts))
}

/**
 * Fills in every field that the tests of a new job need. The company is awaited before the
 * position is written, so that the answers arrive one after the other.
 */
async function fillIn(form: OpenedPage, company = '白塔咨询') {
  await write(form, '公司', 'company', company)
  await form.findByText(company)
  await write(form, '职位', 'position', '产品经理')
  // One match is not enough here: the position has to show in two places before the next row is
  // pressed.
  await waitFor(() => expect(form.getAllByText('产品经理')).toHaveLength(2))
  const profession_id = [
    { code: '07', name: '专业服务', level: 1 },
    { code: '0701', name: '品牌咨询', level: 2 },
  ]
  await choose(form, '行业', { action: 'profession/v2', ...own, profession_id })
  await choose(form, '技能标签', {
    action: 'tag_select_result',
    ...own,
    data: { react_id: form.react_id, tags: '访谈,SQL' },
  })
  press(form, '部门')
  fireEvent.change(await form.findByLabelText('部门'), { target: { value: '增长组' } })
  // The form's own 保存 comes first in the list, that of the department's page second.
  const [, saveDepartment] = form.getAllByText('保存')
  fireEvent.click(saveDepartment as HTMLElement)
  await form.findByText('增长组')
  await pickMonth(form, '入职时间', '2021年', '3月')
  await pickMonth(form, '离职时间', '至今')
  await form.findByText('访谈、SQL')
}

/**
 * Presses at once, without moving the clock, so two calls in a row make a double tap.
 */
const press = (form: OpenedPage, text: string) => fireEvent.click(form.getByText(text))
/**
 * Moves the clock on by a second first, so that the press is not taken for the second of a double
 * tap.
 */
const save = async (form: OpenedPage) => {
  passTime(1000)
  press(form, '保存')
}
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text
/**
 * Counts requests and not successes: one that was refused or questioned is in the log as well.
 */
const saves = ({ host }: OpenedPage) => host.log.entries.filter(({ title }) => title.includes('user/v3/update_bg'))

/**
 * Presses the button of the dialog that is up and checks that the dialog had the text.
 */
const answer = async (form: OpenedPage, text: string, button: string) =>
  expect(JSON.stringify(await answerHost(form.host, button))).toContain(text)

/**
 * Looks for the page by its react_id, as several editors may have been opened in one test.
 */
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)

/** Any page that shows the member's jobs. */
function Jobs() {
  // Stays empty until expChanged is heard, so text in it proves that the editor told other pages.
  const [jobs, show] = useState('')
  const read = async () => {
    const { work_exp = [] } = (await getMyInfoPromise()) ?? {}
    // The flag tells whether the job has a positive number as its id, which a job that was never
    // stored would lack. A stored one reads "true 白塔咨询", and several are joined by commas.
    show(work_exp.map(({ id, company }) => `${Number(id) > 0} ${company}`).join())
  }
  useBroadcast(expChanged, read)
  return jobs
}

/** Opens the editor over a page that shows the jobs. */
async function openEditor(query = '', switches?: TestSwitches) {
  // The list is opened first and stays mounted below the editor, where it can hear of changes.
  const jobs = await openPage(<Jobs />, switches)
  jobs.host.open(`EditWorkExp${query}`)
  const form = await jobs.openTop()
  // The button for deleting is drawn only for a job with an id, so its text shows that the stored
  // job has loaded. A new job has just the row to wait for.
  await form.findByText(query.includes('id=') ? '删除这段经历' : '公司')
  return { jobs, form }
}

test('of two taps one saves the first job, and other pages show it at once', async () => {
  // The account starts without the job, so the text awaited below can only come from this save.
  const { jobs, form } = await openEditor('', { account: 'newcomer' })
  await fillIn(form)
  press(form, '保存')
  press(form, '保存')
  await jobs.findByText('true 白塔咨询')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  expect([saves(form).length, toast(form)]).toEqual([1, '保存成功'])
})

test('a new job sends nothing of a shield that nobody has chosen: it could end one that was set elsewhere', async () => {
  // The query brings up the row with the switch, which is awaited but never pressed. Saving must
  // then leave out the request about private_company altogether.
  const { form } = await openEditor('?from=MyResume_profile_new&resume_privacy=1', { account: 'newcomer' })
  await form.findByText('对该公司屏蔽简历')
  await fillIn(form)
  await save(form)
  await waitFor(() => expect(isOpen(form)).toBe(false))
  expect(form.host.log.entries.filter(({ title }) => title.includes('private_company'))).toEqual([])
})

test('a refusal says why, and whatever it was, nothing typed is lost', async () => {
  // The company's name decides how the server answers, so one form goes through each kind of
  // refusal in turn: a toast, a dialog, a lost connection and a question. The other fields are
  // filled in once and must last to the end.
  const { form } = await openEditor('', { account: 'newcomer' })
  await fillIn(form, '违规公司')
  await save(form)
  await expect.poll(() => toast(form)).toContain('不符合填写规范')

  await write(form, '公司', 'company', '敏感公司')
  await form.findByText('敏感公司')
  await save(form)
  await answer(form, '内容包含敏感信息', '确定')
  // The same value is sent again, and this time the dialog has to name the support as well.
  await save(form)
  await answer(form, '如需帮助或反馈，请联系在线客服', '取消')

  await write(form, '公司', 'company', '可疑公司')
  await form.findByText('可疑公司')
  // The failure of the network is set only around this save; the next one must reach the server
  // again.
  form.host.switches.mood = 'offline'
  await save(form)
  await expect.poll(() => toast(form)).toContain('网络')
  form.host.switches.mood = 'normal'

  // 重新输入 keeps the editor open with all its values. The save after it sends the same company and
  // has to succeed without a further question.
  await save(form)
  await answer(form, '确认保存吗', '重新输入')
  expect(isOpen(form)).toBe(true)
  for (const text of ['可疑公司', '增长组', '访谈、SQL', '2021-3', '至今', '品牌咨询']) form.getByText(text)
  await save(form)
  await waitFor(() => expect(toast(form)).toBe('保存成功'))
})

test('a suspect value that is confirmed is saved by that answer', async () => {
  const { form } = await openEditor('', { account: 'newcomer' })
  await fillIn(form, '可疑公司')
  press(form, '保存')
  await answer(form, '确认保存吗', '确认保存')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  // The first request was questioned, the second is sent by the confirming button without another
  // press on 保存.
  expect(saves(form)).toHaveLength(2)
  // The last record of the press is the one that counts, as it must carry the final result.
  const pressed = form.host.log.entries.filter(({ title }) => title === 'edit_work_exp.top_save.click')
  expect(JSON.stringify(pressed.at(-1)?.detail)).toContain('"result":"ok"')
})

test('an industry that was guessed late leaves the one that the member chose', async () => {
  // Stays undefined while the editor opens, so a guess asked for in that time passes through
  // unchanged.
  let form: OpenedPage | undefined
  const chosen = [{ code: '02', name: '金融', level: 1 }]
  const opened = await openEditor('', {
    answer(path, reply) {
      // He is quicker than the server.
      if (form && path.includes('predict_profession'))
        tell(form, { action: 'profession/v2', ...own, profession_id: chosen })
      return reply
    },
  })
  form = opened.form
  await write(form, '公司', 'company', '北京鹿栈数据技术有限公司')
  await form.findByText('金融')
  // The position is written as well, and 金融 must still stand after it.
  await write(form, '职位', 'position', '产品经理')
  await waitFor(() => expect(form?.getAllByText('产品经理')).toHaveLength(2))
  form.getByText('金融')
})

test('a new job has its industry guessed also in the guide that leads to a job', async () => {
  // Opened directly and not by openEditor, as this is another page and no list of jobs is needed
  // below.
  const form = await openPage('GuideWorkExp?from=job_detail&sign=v1', { account: 'newcomer' })
  await form.findByText('公司')
  await write(form, '公司', 'company', '北京鹿栈数据技术有限公司')
  await form.findByText('企业服务')
})

test('leaving asks only where something would be lost', async () => {
  const { form } = await openEditor('?id=10011')
  await write(form, '公司', 'company', '白塔咨询')
  await form.findByText('白塔咨询')
  form.host.back()
  await answer(form, '内容尚未保存', '取消')
  form.getByText('白塔咨询')
  // Two quick presses may bring up one question only. It is answered once, and a second one would
  // still be among the overlays checked at the end.
  fireEvent.click(form.getByLabelText('返回'))
  fireEvent.click(form.getByLabelText('返回'))
  await answer(form, '内容尚未保存', '放弃')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  expect(form.host.overlays.shown).toEqual([])

  // The same job without a change closes at once, with no dialog.
  const { form: untouched } = await openEditor('?id=10011')
  untouched.host.back()
  await waitFor(() => expect(isOpen(untouched)).toBe(false))
  expect(untouched.host.overlays.shown).toEqual([])
})

test('of two taps that leave a guide one leads on', async () => {
  const variables = { edit_exp_stay_popup: '0' }
  const { form } = await openEditor('?id=10011&guideFlow=1&hasJumpData=1', {
    // Replaces only the reply with the variables, here with the popup on staying set to 0; other
    // replies pass as they are.
    answer: (path, reply) => (path.includes('get_variables') ? { result: 'ok', variables } : reply),
  })
  fireEvent.click(form.getByLabelText('返回'))
  fireEvent.click(form.getByLabelText('返回'))
  await waitFor(() => expect(isOpen(form)).toBe(false))
  // The first is the page with the jobs. A second tap that got through would add a further page
  // after ExpFriendsPage.
  expect(form.host.pages.pages.map(({ target }) => target)).toEqual(['Test', 'ExpFriendsPage'])
})

test('a job is deleted after a question, and gone from other pages', async () => {
  const { jobs, form } = await openEditor('?id=10012')
  press(form, '删除这段经历')
  await answer(form, '确认删除独立播客《下班以后》这段经历吗？', '删除')
  // Matches the whole text of the list, so the deleted job must be missing and the other two still
  // there.
  await jobs.findByText('true 杭州盐粒音画科技有限公司,true 杭州慢递网络有限公司')
  await waitFor(() => expect(isOpen(form)).toBe(false))
})

test('who saves a job that goes on can first end the others, and it is saved once they have ended', async () => {
  const { form } = await openEditor('?id=10011')
  press(form, '保存')
  press(form, '保存')
  await form.findByText('请先将之前经历设置结束时间')
  await pickMonthOf(form, () => press(form, '设置结束时间'), '2023年', '6月')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  // One request ends the earlier job and the other saves the edited one; the second tap on 保存 adds
  // none.
  expect(saves(form)).toHaveLength(2)
})

test('working for oneself takes the place of a company that was just chosen', async () => {
  const { form } = await openEditor('?id=10011')
  await write(form, '公司', 'company', '白塔咨询')
  await form.findByText('白塔咨询')
  await pickMonthOf(form, () => press(form, '职业状态'), '自由职业')
  // The text has to stand twice, so it shows in one more place than the row that was pressed.
  await waitFor(() => expect(form.getAllByText('自由职业')).toHaveLength(2))
})

test('a job that has to end is not saved as one that goes on', async () => {
  // With endNoCurrent a job without an end month is held back by a toast, and choosing a month
  // lets the same form through.
  const { form } = await openEditor('?id=10011&endNoCurrent=1')
  await save(form)
  await expect.poll(() => toast(form)).toBe('请选择离职时间')
  await pickMonth(form, '离职时间', '2023年', '6月')
  await save(form)
  await waitFor(() => expect(isOpen(form)).toBe(false))
})

test('a job that could take the place of a verified one on the card is asked about, and the one on the card is not', async () => {
  const { form: onCard } = await openEditor('?id=10181', { account: 'lapsed' })
  await save(onCard)
  await onCard.findByText('请先将之前经历设置结束时间')
  // A second press while the popup is shown goes on without ending the other jobs. Here the page
  // then closes with no question about the card.
  await save(onCard)
  await waitFor(() => expect(isOpen(onCard)).toBe(false))

  const { form } = await openEditor('?id=10182', { account: 'lapsed' })
  await pickMonth(form, '离职时间', '至今')
  await save(form)
  await form.findByText('请先将之前经历设置结束时间')
  // The same way past the popup, but this job brings the question, and its answer decides which
  // position the member's info has afterwards.
  await save(form)
  await answer(form, '已提交的认证申请被撤回', '设定名片')
  await waitFor(() => expect(isOpen(form)).toBe(false))
  expect(await getMyInfoPromise()).toMatchObject({ position: '市场调研员' })
})

test('a changed field draws its own row', async () => {
  const { form } = await openEditor('?id=10011')
  const chosen = { position_type: { code: '9', name: '数据产品' } }
  // Counts what is drawn while one message is dealt with: one row for the changed field, and no
  // ExpFormRow.
  const drawn = await countRenders(() => tell(form, { action: 'broadcast_position_type', data: chosen }))
  form.getByText('数据产品')
  expect(drawn).toMatchObject({ FormValueRow: 1 })
  expect(drawn).not.toHaveProperty('ExpFormRow')
})

testDamagedReplies('pfile/work_exp', answer => openPage('EditWorkExp?id=10011', { answer, without: ['getMyInfo'] }))

test.each(['', '&from=job_detail'])(
  'with "%s" a refused description is marked, also while a newer one is under review',
  async from => {
    // The from in the second query is among the fields by which a form is chosen, so the mark is
    // checked for both ways in.
    const { form } = await openEditor(`?id=10011&refill_desc=1${from}`)
    // Compares the description's colour with that of the company's name, so the test does not
    // depend on a certain shade of red.
    const colour = (text: RegExp) => getComputedStyle(form.getByText(text)).color
    await waitFor(() => expect(colour(/^负责剪辑工具/)).not.toBe(colour(/^杭州盐粒音画/)))
  },
)
