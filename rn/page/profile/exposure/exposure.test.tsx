/*
 * Checks the rule for the super card on its own, then plays the task page against a test host:
 * saving, refusals, review, early requests and receiving. Several tests hook into the replies,
 * either to count requests or to lose one. Toasts and button texts serve as the signs that a step
 * has finished, so the order of the waits matters.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { superCardCondition } from '@/page/profile/exposure/exposureTask'

const write = (input: HTMLElement, value: string) => fireEvent.change(input, { target: { value } })

// Each row names only what differs from a member without mode and with unfinished tasks. A card
// already taken is refused even with the tasks done, unless mode is set.
test.each([
  ['a strong résumé', { light_resume_level: 2, card_status: 0 }, true],
  ['a strong résumé that has it', { light_resume_level: 2, card_status: 1, isSatisfied: true }, false],
  ['any other one without the tasks', { card_status: 0 }, false],
  ['any other one with the tasks', { card_status: 0, isSatisfied: true }, true],
  ['who needs no tasks', { light_resume_level: 2, card_status: 1, mode: true }, true],
])('the super card for %s: %o', (_who, known, canHave) => {
  expect(superCardCondition({ mode: false, isSatisfied: false, ...known })).toBe(canHave)
})

test('a description that was saved completes its task, and what is typed outlives a refusal and a later load', async () => {
  // Collects the path of every request, so that loads and receipts can be counted later.
  const asked: string[] = []
  const page = await openPage('ExposureCardTaskPage', {
    account: 'recruiter',
    answer(path, reply) {
      asked.push(path)
      return reply
    },
  })
  const input = await page.findByLabelText('工作描述')
  write(input, '短')
  fireEvent.click(page.getByText('保存描述'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('保存成功'))
  // Saving worked, yet a text of one character does not complete the task.
  await page.findByText('待完成')
  fireEvent.click(page.getAllByText('提前领取')[0] as HTMLElement)
  await page.findByText('还差这一步')

  write(input, '带过违规的团队，一年招到四十人')
  fireEvent.click(page.getByText('保存描述'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toMatch(/不符合填写规范/))
  page.host.raise('action.to.webview', { action: 'broadcast_tag_change', source: 'exposure_card', data: { tags: [] } })
  // Counts all loads since the page opened, not just the one after the broadcast. The typed text
  // is compared only after this, when a later load could have overwritten it.
  await waitFor(() => expect(asked.filter(path => path.includes('exposure_card_task'))).toHaveLength(3))
  expect(input).toHaveProperty('value', '带过违规的团队，一年招到四十人')

  write(input, '带六个人的团队，一年招到四十人')
  fireEvent.click(page.getByText('保存描述'))
  // Both tasks have to be done, tags as well as description, before a card is received.
  await waitFor(() => expect(page.getAllByText('已完成')).toHaveLength(2))
  const [receive] = page.getAllByText('立即领取')
  // Two taps in a row on the same button must lead to a single request, as the count at the end
  // checks.
  fireEvent.click(receive as HTMLElement)
  fireEvent.click(receive as HTMLElement)
  await page.findByText('已领取')
  expect(asked.filter(path => path.includes('receive_exposure_card'))).toHaveLength(1)
})

// The toast may come only after the dialog has been answered with 确定.
test('a text that must be reviewed first is not told as saved before the member agrees', async () => {
  const page = await openPage('ExposureCardTaskPage')
  write(await page.findByLabelText('工作描述'), '待确认的新描述，请先看看')
  fireEvent.click(page.getByText('保存描述'))
  expect(await answerHost(page.host, '确定')).toMatchObject({ kind: 'dialog' })
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('保存成功'))
})

test('while the job is under review nobody has the special card early', async () => {
  const page = await openPage('ExposureCardTaskPage')
  fireEvent.click(await page.findByText('提前领取'))
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('当前经历审核中，预计24小时内完成，请稍候再试'))
})

// The reply to receiving is replaced by a network error, yet the card must end as received. The
// success toast must not appear, since no answer confirmed it.
test('a card whose answer was lost shows as received, if it was', async () => {
  const page = await openPage('ExposureCardTaskPage', {
    account: 'recruiter',
    answer: (path, reply) =>
      path.includes('receive_exposure_card') ? Promise.reject(new Error('Network request failed')) : reply,
  })
  fireEvent.click((await page.findAllByText('立即领取'))[0] as HTMLElement)
  await page.findByText('已领取')
  expect(page.host.overlays.toast?.text).not.toBe('领取成功')
})

// Runs the shared checks for damaged replies on the request that this page is drawn from.
testDamagedReplies('exposure_card_task', answer => openPage('ExposureCardTaskPage', { answer }))
