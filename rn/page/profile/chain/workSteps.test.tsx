/*
 * Runs the work and studies steps of the guide against a simulated host and checks what comes of
 * them: which pages lie on the stack, what was sent and which toast shows. The tests open a step
 * by its route, usually above AccountSettings, tap through it and wait for the stack to settle.
 * The stack is listed from the bottom, so a page that has closed is missing from the entries after
 * AccountSettings.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'

/**
 * extra means nothing to the steps; it shows whether further fields survive the way to the next
 * page.
 */
const params = encodeURIComponent('{"title":"现在做什么？","extra":1}')
const step = (from: string, more = '') => `GlobalWorkGuide?from=${from}&variable=v1&params=${params}${more}`

const targets = ({ host }: OpenedPage) => host.pages.pages.map(({ target }) => target)
const sent = ({ host }: OpenedPage, path: string) => host.log.entries.filter(({ title }) => title.includes(path))
const toast = ({ host }: OpenedPage) => host.overlays.toast?.text

/**
 * With a page below, a step that closes leaves a stack that can be checked instead of an empty
 * one.
 */
async function openAbove(target: string, switches = {}) {
  const below = await openPage('AccountSettings', switches)
  below.host.open(target)
  return below.openTop()
}

/** The page that a row opens answers, and closes. */
async function choose(form: OpenedPage, row: string, message: object) {
  const { pages } = form.host
  // Counted before the tap, so the wait ends once the row's page has been added, and the message
  // is not raised too early.
  const before = pages.pages.length
  fireEvent.click(form.getByText(row))
  await waitFor(() => expect(pages.pages).toHaveLength(before + 1))
  form.host.raise('action.to.webview', message)
  pages.close()
}

test('who works is asked where, not whether he studies; the job is saved once, and the next step is about it', async () => {
  const status = await openAbove(step('guide_resume_for_new_exp'))
  const choice = await status.findByText('我在工作')
  fireEvent.click(choice)
  // The second tap must have no effect: below, a single user_identify request is expected.
  fireEvent.click(choice)
  // Still two pages: the question has closed, and the company step, also a GlobalWorkGuide, has
  // taken its place.
  await waitFor(() => expect(targets(status)).toEqual(['AccountSettings', 'GlobalWorkGuide']))
  expect(status.host.pages.front?.req).toMatchObject({
    from: 'guide_resume_for_non_exp',
    params: { title: '最近在哪儿工作？', extra: 1 },
    variable: 'v1',
  })
  expect(sent(status, 'user_identify')).toHaveLength(1)

  const form = await status.openTop()
  await form.findByText('入职时间')
  expect(form.queryByText('我是学生')).toBeNull()
  fireEvent.click(form.getByText('下一步'))
  await waitFor(() => expect(toast(form)).toBe('请输入公司名称'))
  await choose(form, '公司', {
    action: 'ProfileSearchSugChoose',
    data: { sug_type: 'company', data: '北京鹿栈数据技术有限公司' },
  })
  await form.findByText('企业服务')
  await new Promise(resolve => setTimeout(resolve, 260))
  fireEvent.click(form.getByText('下一步'))
  // Again a double tap, which must lead to one update_bg request.
  fireEvent.click(form.getByText('下一步'))
  await waitFor(() => expect(form.host.pages.front?.req.from).toBe('guide_resume_for_tags'))
  await waitFor(() => expect(targets(form)).toEqual(['AccountSettings', 'GlobalWorkGuide']))
  expect(sent(form, 'user/v3/update_bg')).toHaveLength(1)
  const tags = await form.openTop()
  await tags.findAllByRole('checkbox')
})

test('the guide of the studies lies over the question until they are saved', async () => {
  const status = await openAbove(step('guide_resume_for_new_exp'))
  fireEvent.click(await status.findByText('我是学生'))
  await waitFor(() => expect(targets(status)).toEqual(['AccountSettings', 'GlobalWorkGuide', 'GlobalEduGuide']))
  const studies = await status.openTop()
  await studies.findByText('临江理工大学')
  // Saving closes two pages, the guide of the studies and the question under it, which listens for
  // the change.
  fireEvent.click(studies.getByText('保存'))
  await waitFor(() => expect(targets(status)).toEqual(['AccountSettings']))
})

test('who studies after all is led to the studies, and a guide that names nothing else is over', async () => {
  const form = await openAbove(step('guide_resume_for_non_exp'))
  fireEvent.click(await form.findByText('我是学生'))
  await waitFor(() => expect(targets(form)).toEqual(['AccountSettings', 'GlobalEduGuide']))

  // Only the tutorial_update reply is replaced. It names the tags step, but the question accepts
  // GlobalEduGuide alone as the next page, so it closes and opens nothing.
  const answer = (path: string, reply: unknown) =>
    path.includes('tutorial_update') ? { result: 'ok', context: { guide_type: 'guide_resume_for_tags' } } : reply
  const status = await openAbove(step('guide_resume_for_new_exp'), { answer })
  fireEvent.click(await status.findByText('我是学生'))
  await waitFor(() => expect(targets(status)).toEqual(['AccountSettings']))
})

test.each([
  ['guide_resume_for_description', '请添加经历描述'],
  ['guide_resume_for_invalid_date', '请选择在职时间'],
])('%s saves nothing while that is missing', async (from, text) => {
  const form = await openAbove(step(from))
  fireEvent.click(await form.findByText('下一步'))
  await waitFor(() => expect(toast(form)).toBe(text))
  // The path is matched in part, so no request with update_bg in its title may have gone out.
  expect(sent(form, 'update_bg')).toEqual([])
})

test.each(['我在工作', '我是学生'])(
  'an older host without pages to open still lets go of the question: %s',
  async choice => {
    // Without open_rn_page the host cannot open the next step, and the question must close rather
    // than stay in the way.
    const status = await openAbove(step('guide_resume_for_new_exp'), { without: ['open_rn_page'] })
    fireEvent.click(await status.findByText(choice))
    await waitFor(() => expect(targets(status)).toEqual(['AccountSettings']))
  },
)

test.each(['GlobalWorkGuide', 'GlobalEduGuide'])('%s can be left at a step that it does not know', async page => {
  const unknown = await openAbove(`${page}?from=guide_to_the_moon`)
  fireEvent.click(await unknown.findByLabelText('关闭'))
  await waitFor(() => expect(targets(unknown)).toEqual(['AccountSettings']))
})

testDamagedReplies('skill_tags', answer => openPage(step('guide_resume_for_tags', '&id=10011'), { answer }))
testDamagedReplies('enrich_sample', answer => openPage('GlobalEduGuide?from=guide_resume_for_student', { answer }))

test.each([
  ['我在工作', '关闭'],
  ['我是学生', '保存'],
])("a step of the host's own flow goes on after %s and %s", async (choice, ending) => {
  const below = await openPage('AccountSettings')
  // The step already has a query of its own; its question mark becomes an ampersand because the
  // component is itself a parameter here.
  const first = `vornkelto://rct?component=${step('guide_resume_for_new_exp').replace('?', '&')}&scene=guide`
  KeltoNative.startWorkflow?.(below.react_id, [first, 'vornkelto://rct?component=MinePage'], null, true)
  await waitFor(() => expect(targets(below)).toHaveLength(2))
  const status = await below.openTop()
  fireEvent.click(await status.findByText(choice))
  // Until another page is in front, openTop could return the question again.
  await waitFor(() => expect(status.host.pages.front?.react_id).not.toBe(status.react_id))
  const next = await status.openTop()
  // One pattern for both cases: the row named exactly 公司 on the company step, or the school on the
  // studies step.
  await next.findByText(/^公司$|临江理工大学/)
  fireEvent.click(ending === '关闭' ? next.getByLabelText(ending) : next.getByText(ending))
  await waitFor(() => expect(targets(below)).toEqual(['AccountSettings', 'MinePage']))
})

test('where the server asks about a job first, the guide goes on after the answer', async () => {
  let asks = true
  const form = await openAbove(step('guide_resume_for_invalid_date', '&id=10011'), {
    answer(path: string, reply: unknown) {
      // Only the first saving request is met with a question; asks then turns false, and the one
      // sent after 确定 gets the usual reply. Callback paths are let through unchanged.
      if (!path.includes('update_bg') || path.includes('callback') || !asks) return reply
      asks = false
      return { result: 'ok', user: { sus_msg: '修改后需要重新审核，确定保存吗？' } }
    },
  })
  await form.findByText('至今')
  fireEvent.click(form.getByText('下一步'))
  await answerHost(form.host, '确定')
  await waitFor(() => expect(form.host.pages.front?.req.from).toBe('guide_resume_for_tags'))
  await waitFor(() => expect(targets(form)).toEqual(['AccountSettings', 'GlobalWorkGuide']))
})
