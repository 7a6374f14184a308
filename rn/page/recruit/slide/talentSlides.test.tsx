/*
 * Checks greeting, marking and going on with a chat on both slide pages, the talents of a day and
 * the selection. `open` starts a page with replies that a test can delay or replace, and counts
 * the requests by a part of their path. The tests lean on the order of events: late replies are
 * let go by hand, and `hostRests` is awaited before checking that something did not happen.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const ofDay = 'TalentSlideList?date=2024-05-20'
const template = '你好，你的经历和我们的职位很契合，期待和你沟通。'

/** Notes what was asked for. */
async function open(
  screen: string,
  account: TestSwitches['account'],
  answer: TestSwitches['answer'] = (_, reply) => reply,
) {
  // Filled as requests are answered, and new for each `open`, so counts do not run over from one
  // test to the next.
  const asked: string[] = []
  const page = await openPage(screen, {
    account,
    answer(path, reply) {
      asked.push(path)
      return answer(path, reply)
    },
  })
  // The chat buttons stand on the cards, so the list has loaded once they are found.
  await page.findAllByText('立即沟通')
  return { page, count: (name: string) => asked.filter(path => path.includes(name)).length }
}

const toasts = (page: OpenedPage, text: string) => expect.poll(() => page.host.overlays.toast?.text).toBe(text)
/**
 * Several cards are drawn at once, so a text may be there more than once; `at` picks the card, the
 * first by default.
 */
const press = (page: OpenedPage, text: string, at = 0) => fireEvent.click(page.getAllByText(text)[at] as Element)

test('somebody is greeted once, and the chat goes on from there', async () => {
  const { page, count } = await open(ofDay, 'recruiter')
  press(page, '立即沟通')
  await page.findByText(/^写给林亦舒/)
  await waitFor(() => expect(page.getByRole('textbox')).toHaveProperty('value', template))
  press(page, '发送')
  // The second press must not send again, which the count of 1 below confirms.
  press(page, '发送')
  await toasts(page, '发送成功，可在消息中继续沟通')
  expect(count('recruiter/send')).toBe(1)

  // Longer than the 500 ms for which the chat button throttles presses.
  passTime(1000)
  fireEvent.click((await page.findAllByText('继续沟通'))[0] as Element)
  await expect.poll(() => page.host.pages.front?.target).toContain('messagebox')
  // Still the one request from the first greeting: going on with the chat asked for no greeting
  // data.
  expect(count('direct_chat_data')).toBe(1)
})

test('a template that comes late is for whom it was asked, and writes over nothing', async () => {
  // Replaced at once by the promise's `resolve`, as the function given to a promise runs
  // synchronously; calling `tell` later lets the reply through.
  let tell = (_: unknown) => {}
  const late = new Promise(resolve => {
    tell = resolve
  })
  const { page } = await open(ofDay, 'recruiter', (path, reply) =>
    path.includes('talent_slide/templates') ? late.then(() => reply) : reply,
  )
  press(page, '立即沟通')
  const field = await page.findByRole('textbox')
  expect(field).toHaveProperty('value', '')
  fireEvent.change(field, { target: { value: '在吗' } })
  tell(undefined)
  await page.findByText(/今天还可以免费沟通2次/)
  expect(field).toHaveProperty('value', '在吗')
})

test('the sheet is for whom the recruiter tapped last', async () => {
  let tell = () => {}
  const late = new Promise<void>(resolve => {
    tell = resolve
  })
  // Just the request for the first talent, 1501, is held back, so the sheet of the second one is
  // filled first.
  const { page } = await open(ofDay, 'recruiter', (path, reply) =>
    path.includes('direct_chat_data') && path.includes('u2=1501') ? late.then(() => reply) : reply,
  )
  press(page, '立即沟通')
  press(page, '立即沟通', 1)
  await page.findByText(/^写给周牧之/)
  tell()
  // Gives the late reply time to do harm; checked at once, the name could be absent merely because
  // nothing had happened yet.
  await hostRests()
  expect(page.queryByText(/^写给林亦舒/)).toBeNull()
})

test.each([ofDay, 'FeaturedTalentDetail'])('a chat that began on another page goes on from %s', async screen => {
  const { page, count } = await open(screen, 'recruiter')
  // The uid of a talent on the page under test, as the two pages have different lists.
  const uid = screen === ofDay ? 1501 : 1541
  page.host.raise('action.to.webview', { action: 'new_direct_chat_send_success', data: { uid } })
  fireEvent.click(await page.findByText('继续沟通'))
  await expect.poll(() => page.host.pages.front?.target).toContain('messagebox')
  expect(count('direct_chat_data')).toBe(0)
})

test('after a refusal the words are still there', async () => {
  // A refusal arrives with `result: 'ok'`, so it has to be told by the other fields.
  const { page } = await open(ofDay, 'recruiter', (path, reply) =>
    path.includes('recruiter/send') ? { result: 'ok', ret: 0, error_msg: '内容含有敏感词' } : reply,
  )
  press(page, '立即沟通')
  await waitFor(() => expect(page.getByRole('textbox')).toHaveProperty('value', template))
  press(page, '发送')
  await toasts(page, '内容含有敏感词')
  expect(page.getByRole('textbox')).toHaveProperty('value', template)
})

test('who is no member is led to the membership, and asks for nothing else', async () => {
  const { page, count } = await open('FeaturedTalentDetail', 'member')
  press(page, '立即沟通')
  await expect.poll(() => page.host.pages.front?.target).toMatch(/uh_memlist.*target_mem_id=5/)
  // No greeting was prepared: the membership is settled before the sheet asks for its data.
  expect(count('direct_chat_data')).toBe(0)
})

test('whoever is marked leaves, as does who was greeted, unless the mark failed', async () => {
  let fails = true
  const { page, count } = await open('FeaturedTalentDetail', 'recruiter', (path, reply) =>
    fails && path.includes('talent_slide/mark') ? { result: 'error', error_msg: '失败' } : reply,
  )
  const greet = async () => {
    // The sheet of an earlier greeting has to be gone, or its field would be taken for that of the
    // new one.
    await waitFor(() => expect(page.queryByRole('textbox')).toBeNull())
    press(page, '立即沟通')
    await waitFor(() => expect(page.getByRole('textbox')).toHaveProperty('value', template))
    press(page, '发送')
  }
  press(page, '不合适')
  await hostRests()
  page.getByText('为你推荐 1/10')
  await greet()
  // The greeting itself succeeded and just the mark failed, so the card stays, now with 继续沟通, and
  // the count remains 10.
  await page.findByText('继续沟通')
  await hostRests()
  page.getByText('为你推荐 1/10')

  fails = false
  passTime(1000)
  press(page, '不合适')
  press(page, '不合适')
  await page.findByText('为你推荐 1/9')
  // One failed dislike, one failed like after the greeting, and a single request for the two quick
  // taps.
  expect(count('talent_slide/mark')).toBe(3)
  await greet()
  await page.findByText('为你推荐 1/8')
})

test('an old link says so', async () => {
  // The reply has no `msg`, so the page falls back on its own text.
  const answer = (path: string, reply: unknown) =>
    path.includes('talent_slide/list') ? { result: 'ok', data: { list: [] } } : reply
  const page = await openPage(ofDay, { account: 'recruiter', answer })
  await page.findByText('推荐链接已失效')
})

for (const screen of [ofDay, 'FeaturedTalentDetail']) {
  testDamagedReplies(answer => openPage(screen, { account: 'recruiter', answer }))
}
