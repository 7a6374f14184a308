/*
 * These tests follow the one stored draft through sending, late answers, refusals and closed
 * forms. Each opens a list page as home, opens forms above it, and reads the draft straight from
 * the host's cache. The answer to a new position is held back by a promise where the order
 * matters, so a form can be closed or another one filled before it arrives.
 */
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getCache } from '@/core/storage/hostStorage'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'

const offer = '检测到你有未填写完的职位，是否要继续上次的编辑？'
const whole: JobParams = {
  ...{ position: '版面设计师', position_type: '设计,视觉,视觉设计师', work_time: 3, degree: 1, salary_min: 15 },
  ...{ salary_max: 25, industry: '0101', description: '把字排好。' },
}

/** A recruiter whose new positions are answered by `reply`, which may come late. */
async function openHome(reply: (known: unknown) => unknown = known => known) {
  const home = await openPage('JobListPage', {
    account: 'recruiter',
    answer(path, known) {
      // Just the request for a new position is handed to the test; other paths keep the known
      // answer, apart from the industries.
      if (path.includes('add_job?')) return reply(known)
      // No industry is asked for.
      return path.includes('mapping_pfs') ? { result: 'ok' } : known
    },
  })
  const open = async (query = '') => {
    act(() => home.host.open(`vornkelto://rct?component=PublishJobForm${query}`))
    const form = await home.openTop()
    await form.findByText('发布')
    return form
  }
  return { home, open }
}
const fill = (page: OpenedPage, params: JobParams) =>
  act(async () => {
    // Values come in as if a page of fields had answered, addressed to this form by its react_id.
    jobFieldFilled.send({ react_id: page.react_id, params })
    await hostAnswers()
  })
const publish = async (page: OpenedPage) => {
  passTime(1000)
  fireEvent.click(await page.findByText('发布'))
}
const dialog = ({ host }: OpenedPage) => {
  const top = host.overlays.shown.at(-1)
  return top?.kind === 'dialog' ? top : undefined
}
const answerDialog = async (page: OpenedPage, title: string, text: string) => {
  await vi.waitFor(() => expect(dialog(page)?.title).toBe(title))
  const top = dialog(page)
  act(() => top && page.host.overlays.close(top, top.buttons.find(button => button.text === text)?.onPress))
}
const leave = async (page: OpenedPage) => {
  passTime(1000)
  fireEvent.click(await page.findByLabelText('返回'))
  await hostAnswers()
  // The question does not come up on every way out, for instance not while the position is being
  // sent, so it is answered only if it is there.
  if (dialog(page)?.title === '职位还没有发布') await answerDialog(page, '职位还没有发布', '离开')
  await vi.waitFor(() => expect(page.host.pages.pages.map(({ react_id }) => react_id)).not.toContain(page.react_id))
}
const hears = (page: OpenedPage, text: string) => vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe(text))
const draft = async () => (await getCache<JobParams & { mayBePublished?: boolean }>('pre_save_job_data')) ?? undefined

test('a lost answer is known also to the draft of a form that was closed by then, and to one after a crash', async () => {
  // Does nothing until the request goes out and puts its own reject here, so it must be called
  // after publishing.
  let arrive = () => {}
  const { home, open } = await openHome(
    () => new Promise((_resolve, reject) => (arrive = () => reject(new Error('connection lost')))),
  )
  const first = await open()
  await fill(first, whole)
  await publish(first)
  // The mark is already set while the answer is outstanding. That is what a crash at this moment
  // would leave behind.
  await vi.waitFor(async () => expect(await draft()).toMatchObject({ position: '版面设计师', mayBePublished: true }))
  await leave(first)
  arrive()
  // The form is closed by now, so the message is looked for through the home page, which shares
  // the host.
  await hears(home, '没有收到发布结果，请先到职位管理查看是否已发布')

  const second = await open()
  await answerDialog(second, offer, '继续编辑')
  await publish(second)
  // The doubt travelled with the draft: going on with it sets mayBePublished on the new form,
  // which therefore asks before it sends again.
  await answerDialog(second, '确定再次发布吗？', '取消')
})

test('a position that arrives late takes no other draft with it', async () => {
  let arrive = () => {}
  const { home, open } = await openHome(known => new Promise(resolve => (arrive = () => resolve(known))))
  const first = await open()
  await fill(first, whole)
  await publish(first)
  await leave(first)
  // No draft is offered here, because the first position is still on its way.
  const second = await open()
  // Typing makes the second form the holder of the draft, so the first one's success may no longer
  // clear it.
  await fill(second, { position: '编辑' })
  await leave(second)
  arrive()
  await hears(home, '发布成功')
  expect(await draft()).toMatchObject({ position: '编辑' })
})

test('an imported position that goes out as it came leaves the draft of another one', async () => {
  const { home, open } = await openHome()
  // Put there directly, so no open form counts as its holder. With an import link the draft is not
  // offered, and an unchanged form does not overwrite it.
  KeltoNative.putCache?.('pre_save_job_data', JSON.stringify({ position: '编辑', u: '1003' }))
  const form = await open('&importUrl=https%253A%252F%252Fjobs.example%252Fp%252F1')
  await publish(form)
  await hears(home, '发布成功')
  expect(await draft()).toMatchObject({ position: '编辑' })
})

// The last column says whether the reply proves that nothing was published. An empty reply proves
// nothing, so its draft keeps the mark.
test.each([
  ['a login', { code: 20002 }, true],
  ['a seat', { code: 20003 }, true],
  ['a reason', {}, false],
])('refused for want of %s, a position is known to be unpublished: %s', async (_what, reply, isKnown) => {
  const { open } = await openHome(() => reply)
  const form = await open()
  await fill(form, whole)
  await publish(form)
  await vi.waitFor(async () => expect(await draft()).toMatchObject({ ...whole, mayBePublished: !isKnown }))
})

test('what a page of fields answers while the position is sent counts if that is refused', async () => {
  let refuse = () => {}
  const { open } = await openHome(
    () => new Promise(resolve => (refuse = () => resolve({ result: 'error', error_msg: '描述太短' }))),
  )
  const form = await open()
  await fill(form, whole)
  await publish(form)
  // The answer is still held back here, so this change falls between sending and refusal.
  await fill(form, { description: '把所有的字排好。' })
  refuse()
  await hears(form, '描述太短')
  await form.findByText('把所有的字排好。')
})
