/*
 * Opens the phone privacy page against a test host and checks it by its visible texts and radios.
 * The answer hook of openPage lets a test replace, delay or lose single replies, which is how
 * refusals, late answers and broken connections are played.
 */
import { passTime } from '@test/clock'
import { hostAnswers } from '@test/hostAnswers'
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const tap = async (page: OpenedPage, text: string) => fireEvent.click(await page.findByText(text))
/**
 * Only titles that begin this way count, so the values beside them, such as 去设置, stay out of the
 * list.
 */
const rows = (page: OpenedPage) => page.queryAllByText(/^设置(每日|建议|拨打)/).map(({ textContent }) => textContent)
const chosen = (page: OpenedPage) =>
  page.queryAllByRole('radio', { checked: true }).map(({ textContent }) => textContent)

const all = ['设置每日联系次数', '设置建议联系时间', '设置拨打权限']

// An undefined last column means that the dialog must open with no radio checked.
test.each([
  ['who is protected', 'VirtualPhonePrivacyPage', 'member', all, '我投递或沟通过的招聘方'],
  ['who is not', 'VirtualPhonePrivacyPage', 'newcomer', ['设置拨打权限'], undefined],
  ['the compact page', 'VirtualPhonePrivacyPage?compact=1', 'paying', ['设置每日联系次数'], '每天 3 次'],
] as const)('%s finds these settings, and what is in force', async (_who, target, account, settings, inForce) => {
  const page = await openPage(target, { account })
  // Opens the dialog of the last row: the caller's for the full page, the frequency's for the
  // compact one.
  await tap(page, settings.at(-1) ?? '')
  expect(rows(page)).toEqual(settings)
  // The query in chosen doesn't wait, so the radios must be there before it reads them.
  await page.findAllByRole('radio')
  expect(chosen(page)).toEqual(inForce ? [inForce] : [])
})

test('a choice is stored, and one that was refused is not shown', async () => {
  // Read at each request, so setting it later makes only the following saves fail.
  let isDown = false
  const page = await openPage('VirtualPhonePrivacyPage', {
    answer: (path, reply) =>
      isDown && path.includes('settings/virtual_phone') ? { result: 'error', error_msg: '服务繁忙' } : reply,
  })
  const choose = async (label: string) => {
    await tap(page, '设置每日联系次数')
    await tap(page, label)
    await tap(page, '确定')
    // The dialog must be gone first, or its option with the same label could be taken for the
    // value in the row.
    await expect.poll(() => page.queryByText('确定')).toBeNull()
    passTime(1000)
  }
  await choose('每周 3 次')
  await page.findByText('每周 3 次')
  isDown = true
  await choose('每天 1 次')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('服务繁忙')
  // Throws unless the text is there exactly once: the row still shows the stored value after the
  // refusal.
  page.getByText('每周 3 次')
})

test('of two choices the later one stays, however late the answer to the first comes', async () => {
  // The promise runs its function at once, so the real resolver is in place before any request can
  // wait for it.
  let answerFirst = () => {}
  const first = new Promise<void>(resolve => {
    answerFirst = resolve
  })
  const page = await openPage('VirtualPhonePrivacyPage', {
    answer: async (path, reply) => {
      // Holds back only the answer to the save of three calls; the one with five passes.
      if (path.includes('settings/virtual_phone') && path.includes('calls_limit=3')) await first
      return reply
    },
  })
  for (const label of ['每周 3 次', '每天 5 次']) {
    await tap(page, '设置每日联系次数')
    await tap(page, label)
    await tap(page, '确定')
    await expect.poll(() => page.queryByText('确定')).toBeNull()
    passTime(1000)
  }
  await hostAnswers()
  answerFirst()
  await hostAnswers()
  await page.findByText('每天 5 次')
})

test('who may call is never guessed: what did not come is asked for, and so is what became of a lost answer', async () => {
  let isDown = true
  const below = await openPage('VirtualPhonePrivacyPage', {
    answer(path, reply) {
      // The reply was already made when this throws, so the change has reached the host and only
      // its answer is lost.
      if (path.includes('settings/virtual_phone')) throw new Error('断网')
      return isDown && path.includes('get_privacy') ? { result: 'error', error_msg: '服务繁忙' } : reply
    },
  })
  await below.findByText('点击重试')
  expect(rows(below)).toEqual([])
  isDown = false
  await tap(below, '点击重试')
  await below.findByText('我投递或沟通过的招聘方')

  // A second page over the first shows whether both end with the same settings.
  act(() => below.host.open('VirtualPhonePrivacyPage'))
  const page = await below.openTop()
  await tap(page, '设置拨打权限')
  await tap(page, '暂不接听')
  await tap(page, '确定')
  // With the save's answer lost, this can only come from asking again, and it must reach the page
  // below as well.
  await below.findByText('去设置')
  expect(rows(below)).toEqual(['设置拨打权限'])
  expect(rows(page)).toEqual(['设置拨打权限'])
})

testDamagedReplies('virtual_phone/get_privacy', answer => openPage('VirtualPhonePrivacyPage', { answer }))
