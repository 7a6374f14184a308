/*
 * Runs the circle page against a simulated host and checks what a member would see: moving between
 * circles and tabs, prompts, refreshes, empty or failing replies, and closing early. Most cases
 * open the page through a helper, act on visible text and wait for the outcome. Several replace
 * the reply of `company_circle_feeds` through the `answer` option to bring about a state that the
 * standard data lacks.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { cleanup, fireEvent, within } from '@testing-library/react'
import { NativeModules, Text } from 'react-native'
import { expect, test } from 'vitest'
import { sendGossipFeedActionChangedBroadcast } from '@/page/post/actions/gossipNews'

/**
 * Waits for a post from the standard data, so that a test which starts here acts on a loaded list
 * and not on a page still loading.
 */
const openCircle = async (options: Parameters<typeof openPage>[1] = {}) => {
  const page = await openPage('CompanyCircle', options)
  await page.findByText('该帖正在公投，结果公布前请理性讨论')
  return page
}

test('another circle, and back', async () => {
  const page = await openCircle()
  fireEvent.click(page.getByText('檐下三杯'))
  await page.findByText(/新品内部代号叫/)
  fireEvent.click(page.getByText('盐粒音画'))
  await page.findByText(/年会节目报名/)
  expect(page.queryByText(/新品内部代号叫/)).toBeNull()
})

// Starts in circle 303, where the offer must be absent. Going to the own company turns
// `isOwnCompanyShown` true, and the page's reaction to that change asks for the offer.
test('news of the own company are offered also to whoever comes from another circle', async () => {
  const page = await openPage('GossipCircle?webcid=303')
  await page.findByText(/新品内部代号叫/)
  expect(page.queryByText(/^订阅圈子动态/)).toBeNull()
  fireEvent.click(page.getByText('盐粒音画'))
  await page.findByText(/^订阅圈子动态/)
})

test('a tab that was seen before loads anew after the order has changed', async () => {
  const page = await openCircle()
  fireEvent.click(page.getByText('前同事说'))
  await page.findByText(/梦见打卡机/)
  fireEvent.click(page.getByText('同事圈'))
  // The button is looked for beside the order's own label, as a search of the whole page could
  // meet other buttons.
  const order = page.getByText('新回复').parentElement as HTMLElement
  fireEvent.click(within(order).getByRole('button'))
  fireEvent.click(page.getByText('新发布'))
  // The old post has to be gone first: otherwise the last search could find the row from before
  // and pass without a new load.
  await expect.poll(() => page.queryByText(/梦见打卡机/)).toBeNull()
  fireEvent.click(page.getByText('前同事说'))
  await page.findByText(/梦见打卡机/)
})

test('the tip about the order of posts stands beside no tab without one', async () => {
  const page = await openCircle()
  const tip = '点这里，换一种顺序看帖子'
  await page.findByText('许下一个愿望')
  page.host.back()
  await page.findByText(tip)
  fireEvent.click(page.getByText('评分'))
  await expect.poll(() => page.queryByText(tip)).toBeNull()
  fireEvent.click(page.getByText('同事圈'))
  await page.findByText(tip)
})

test('each visit to a tab is recorded', async () => {
  const page = await openCircle()
  // Builds the event name from its middle part: 'former' counts entries titled
  // "company_circle_former_list_page_show".
  const visits = (kind: string) =>
    page.host.log.entries.filter(({ title }) => title === `company_circle_${kind}_list_page_show`).length
  // Two rounds show that a return is recorded again and not just the first visit. Waiting for each
  // count keeps a tab from being left before its record is out.
  for (const visit of [1, 2]) {
    fireEvent.click(page.getByText('前同事说'))
    await expect.poll(() => visits('former')).toBe(visit)
    fireEvent.click(page.getByText('评分'))
    await expect.poll(() => visits('scoring_subject')).toBe(visit)
  }
})

test('while another page lies over it no window opens by itself', async () => {
  // The reply for the posts is held back until the test releases it, so the certification page is
  // in front before the circle has anything to show.
  let answerCircle = () => {}
  const isCovered = new Promise<void>(resolve => {
    answerCircle = resolve
  })
  const page = await openPage('CompanyCircle', {
    account: 'paying',
    answer: (path, reply) => (path.includes('company_circle_feeds') ? isCovered.then(() => reply) : reply),
  })
  await expect.poll(() => page.host.pages.front?.target).toMatch(/relation_certification/)
  answerCircle()
  await page.findByText('空空如也，快来发布首条内容~')
  // Checked after the empty list has appeared, when the held reply has been handled; a check
  // before that would prove nothing.
  expect(page.queryByRole('dialog')).toBeNull()
  page.host.back()
  await page.findByText('还在这家公司吗？')
})

test('the host refreshes it and hears how that went; a like from another page shows on the card', async () => {
  const page = await openCircle()
  page.host.open('vornkelto://home?hosttype=700&refresh=1')
  await expect.poll(() => page.host.refresh.tips).toBe('刷新成功')
  // Sent as a broadcast, the way another page would tell of it; the card must take the new number
  // without a reload.
  sendGossipFeedActionChangedBroadcast({ data: { id: 71310, likes: 4321 } })
  await page.findByText('4321')
})

test('all numbers of the circle unfold, and fold when it is refreshed', async () => {
  const page = await openCircle()
  expect(page.queryByText('新入职')).toBeNull()
  fireEvent.click(page.getByLabelText('展开'))
  page.getByText('新入职')
  page.host.open('vornkelto://home?hosttype=700&refresh=1')
  await expect.poll(() => page.queryByText('新入职')).toBeNull()
})

test('a circle without posts invites to write the first one', async () => {
  const page = await openPage('CompanyCircle', {
    answer: (path, reply) =>
      path.includes('company_circle_feeds')
        ? { ...(reply as object), data: [], remain: 0, guide_publish_icon: { show_icon: 1, show_text: 1 } }
        : reply,
  })
  await page.findByText('今天过得怎么样？和同事说说吧')
})

// Requests without a page from 2 on get no posts but `remain: 1`. Nothing here scrolls or taps, so
// the page must go on to the next one by itself.
test('a circle whose first pages have no posts goes on to those that have', async () => {
  const page = await openPage('CompanyCircle', {
    answer: (path, reply) =>
      path.includes('company_circle_feeds') && !/page=[2-9]/.test(path)
        ? { ...(reply as object), data: [], remain: 1 }
        : reply,
  })
  await page.findAllByLabelText(/^评论/)
})

test('a circle that cannot be loaded says why, and the member can try again', async () => {
  // Read at each request, so turning it off later lets the retry succeed on the same open page.
  let isDown = true
  const page = await openPage('CompanyCircle', {
    answer: (path, reply) =>
      isDown && path.includes('company_circle_feeds')
        ? { result: 'error', error_code: 41, error_msg: '圈子正在搬家' }
        : reply,
  })
  const again = await page.findByText('圈子正在搬家')
  isDown = false
  fireEvent.click(again)
  await page.findByText('该帖正在公投，结果公布前请理性讨论')
})

test.each([
  ['newcomer', '认证工作经历，进入同事圈'],
  ['lapsed', '申请审核中…'],
] as const)('for a %s there is nothing to read, and the page says why', async (account, words) => {
  const page = await openPage('CompanyCircle', { account })
  await page.findByText(words)
})

testDamagedReplies('company_circle_feeds', answer => openPage('CompanyCircle', { answer }))

test('a circle that is closed before it has asked for its posts asks for none', async () => {
  const home = await openPage(<Text>首页</Text>)
  const { KeltoNative } = NativeModules
  const { getCacheData } = KeltoNative
  // Calls to the host's cache are collected here unanswered, which holds the opening page at a
  // point before its requests for posts.
  const answers: (() => void)[] = []
  KeltoNative.getCacheData = (...given: unknown[]) => void answers.push(() => getCacheData(...given))
  home.host.open('CompanyCircle')
  await home.openTop()
  // Without this wait the page might be closed before it had asked for anything, and the case
  // would not be tested.
  await expect.poll(() => answers).not.toEqual([])
  cleanup()
  // Answered after the cleanup on purpose: the answers must reach a page that is already closed.
  for (const answer of answers) answer()
  // Gives late requests time to show up in the log before it is read, since their absence is the
  // point of the test.
  await hostRests()
  expect(home.host.log.entries.map(({ title }) => title).filter(title => /feeds|wish/.test(title))).toEqual([])
})
