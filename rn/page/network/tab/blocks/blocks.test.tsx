/*
 * Opens the network tab against a test host and checks what the member sees, which paths were
 * requested and what was recorded. Through `openTab` a test can replace a reply by path while the
 * others go through unchanged, and then raise host events on the open page. Replies arrive
 * asynchronously, so tests wait for a text or poll a count before they rely on it. Two tables call
 * the layout and title functions directly, without a page.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { calculateConentTextMaxWidth } from '@/page/network/tab/blocks/briefFeedLayout'
import { colleagueTitle } from '@/page/network/tab/blocks/colleagueTitle'
import { NetworkV7GuideDialog } from '@/page/network/tab/blocks/NetworkV7GuideDialog'

/**
 * Gets the path and the reply the host would give. What it returns is sent instead, and may be a
 * promise that the test settles later.
 */
type Answer = (path: string, reply: object) => unknown

/**
 * Each call starts its own list of requests, so the counts begin at zero in every test.
 */
async function openTab(answer: Answer = (_path, reply) => reply) {
  const asked: string[] = []
  const page = await openPage('NetworkPage?isV7=1', {
    answer(path, reply) {
      // Noted before the answer is made, so requests that fail or are still open count too.
      asked.push(path)
      return answer(path, reply as object)
    },
  })
  // `act` lets the state changes caused by the event settle before the test goes on.
  const tell = (action: string, data: object = {}) =>
    act(async () => page.host.raise('action.to.webview', { action, data }))
  return {
    ...page,
    tell,
    // Matches a part of the path, so the part must be distinctive enough not to count other
    // requests.
    asked: (part: string) => asked.filter(path => path.includes(part)).length,
    // Compares the whole title, unlike `asked`.
    recorded: (event: string) => page.host.log.entries.filter(({ title }) => title === event).length,
    comeBackFrom: (kt_page_name: string) =>
      tell('global_info_changed', {
        from_page: { kt_page_name },
        to_page: { kt_page_name: 'network', kt_page_type: 'rn' },
      }),
  }
}

/** What each path brings to the tab. */
const blocks = {
  'v3/tasks': '1位共同好友',
  waiting_colleagues: '5位盐粒音画的同事在等待与你结成好友',
  friend_manage: '全部好友',
  d1feed: /发布了3条动态/,
  weekly_enter: /你的\d+位好友这周有新变化/,
  entry_mtab: /好友额度待领取/,
  'exp_new/entry': '快速扩展人脉',
  'radar_v2/get_enter': '人脉雷达',
  get_recommend_tag_list: '独立插画师',
  'network_explore/tab': '同事和前同事',
  show_exposure_guide: /遇到不认识的人/,
  rec_frs: '季云舒',
}

// One run for each key: that path alone fails, and the texts of the other eleven must still
// appear.
test.each(Object.keys(blocks))('without %s all other blocks stand', async failing => {
  const page = await openTab((path, reply) => (path.includes(failing) ? { result: 'error', error_msg: '失败' } : reply))
  for (const [path, text] of Object.entries(blocks)) {
    if (path !== failing) await page.findByText(text)
    else expect(page.queryByText(text)).toBeNull()
  }
})

test.each([
  [undefined, 0],
  [{}, 327],
  [{ avatar_list: ['a', 'b', 'c'], has_pic: 1 }, 327 - 64 - 13],
])('the room for the words of %j', (line, width) => {
  // Three avatars take 24 × 3 + 4 - 6 × 2 = 64 and the picture icon 11 + 2 = 13, which leaves 250
  // of 327. A missing line has no room at all, while an empty one has the full width.
  expect(calculateConentTextMaxWidth(line)).toBe(width)
})

test.each([
  [{ total: 30, work_exp: { company: '盐粒音画' } }, '30位盐粒音画的同事在等待与你结成好友'],
  [{ total: 31, work_exp: { company: '盐粒音画' } }, '这些盐粒音画的同事在等待与你结成好友'],
  [{ total: 31, title: '老同事都在' }, '老同事都在'],
])('what is said of colleagues: %j', (waiting, title) => {
  // 30 is the last total told as a number; from 31 on the words are general. A title from the
  // server wins over both, even without a company.
  expect(colleagueTitle(waiting)).toBe(title)
})

test('a line for several posts opens the first of them in its tab', async () => {
  const page = await openTab()
  const line = await page.findByText(/发布了3条动态/)
  // Taken before the taps, so that records made while the page opened do not disturb the count.
  const records = page.recorded('network_module')
  fireEvent.click(line)
  fireEvent.click(line)
  expect(page.recorded('network_module')).toBe(records + 1)
  await expect.poll(() => page.host.pages.front?.target).toContain('FriendFeedPage')
  expect(page.host.pages.front?.req.query).toMatchObject({ tab: 'all', maxfid: '52101', maxFidCombined: 'true' })
})

test('friends’ posts are asked for again after a visit to where they are read, and the old ones stay when that fails', async () => {
  // Turned on later, so that the first request succeeds and there are old posts to keep.
  let isFailing = false
  const page = await openTab((path, reply) =>
    isFailing && path.includes('d1feed') ? { result: 'error', error_msg: '失败' } : reply,
  )
  await page.findByText(/发布了3条动态/)
  // `feed_detail` is in neither list of pages that `useFriendUpdates` knows, so this return must
  // not add a request.
  await page.comeBackFrom('feed_detail')
  isFailing = true
  await page.comeBackFrom('network_friend_feed_list')
  // One request from opening the tab and one from the return from the friends' feed.
  await expect.poll(() => page.asked('d1feed')).toBe(2)
  expect(await page.findByText(/发布了3条动态/)).toBeTruthy()
})

test('colleagues who were shown go, and the next request that is answered brings others', async () => {
  const page = await openTab()
  const title = '5位盐粒音画的同事在等待与你结成好友'
  await page.findByText(title)
  // Marks the card as seen, hides it and allows one reload, but asks for nothing yet.
  await page.tell('network_recommend_tinder_card_operate')
  await expect.poll(() => page.queryByText(title)).toBeNull()

  // Ignoring a friend request counts as answering it, and that sets off the second request for
  // colleagues.
  fireEvent.click(await page.findByText('忽略'))
  await page.findByText(title)
  expect(page.asked('waiting_colleagues')).toBe(2)
  expect(page.recorded('network_tab_tinder_friend_message_card_click')).toBe(1)
})

test('the guide of a new member does not lie over the page that was opened meanwhile', async () => {
  // Stays undefined until the dialog asks for its content; then it holds the function that lets
  // the reply go.
  let answer: (() => void) | undefined
  const rec_colleagues = { work_exp: { company: '盐粒音画' } }
  const page = await openPage(<NetworkV7GuideDialog />, {
    answer: (path, reply) =>
      path.includes('dialog_corpus_list')
        ? new Promise(resolve => (answer = () => resolve({ result: 'ok', rec_colleagues })))
        : reply,
  })
  // Without this wait the other page could open before the dialog has asked.
  await expect.poll(() => answer).toBeDefined()
  page.host.open('CoreChecks')
  await page.openTop()
  answer?.()
  // Gives the late reply time to be handled; otherwise the text could be missing merely because
  // nothing had arrived.
  await hostAnswers()
  expect(page.queryByText('认识更多同事')).toBeNull()
  // Closing the upper page shows that the guide was held back and not dropped.
  page.host.pages.close()
  await page.findByText('认识更多同事')
})

test('a double tap on the quota opens it once', async () => {
  const page = await openTab()
  const quota = await page.findByText('去领取')
  fireEvent.click(quota)
  fireEvent.click(quota)
  await expect.poll(() => page.host.pages.front?.target).toContain('get_quota')
  // `map` also passes an index and the array, which `recorded` ignores.
  expect(['network_tab_quota_banner_btn_click', 'open_web'].map(page.recorded)).toEqual([1, 1])
})

test('a quota that is told without its marks is none', async () => {
  const page = await openTab((path, reply) =>
    path.includes('entry_mtab') ? { result: 'ok', text: '更多好友额度等你领取', unreceive_quota: 3 } : reply,
  )
  // The last to come.
  await page.findByText('职场周报：')
  // The reply has only the plain `text`, and `useFriendQuota` reads `rich_text` alone, so there is
  // nothing to show.
  expect(page.queryByText(/额度/)).toBeNull()
})

test('the other banners stay when a newer answer names none', async () => {
  // The first request takes this list; later ones find the array empty and get an answer without a
  // list. `loadOtherBannerData` throws on that, and SWR keeps the earlier data.
  const replies = [{ result: 'ok', list: [{ id: 3, url: 'https://web.example/fair', title: '校友招聘会' }] }]
  const page = await openTab((path, reply) =>
    path.includes('get_banner_config') ? (replies.shift() ?? { result: 'ok' }) : reply,
  )
  await page.findByText('校友招聘会')
  await act(async () => page.host.raise('refresh_page', { hosttype: 6, react_id: page.react_id }))
  await expect.poll(() => page.asked('get_banner_config')).toBe(2)
  await page.findByText('孟知微')
  expect(page.getByText('校友招聘会')).toBeTruthy()
})

test('the weekly report waits for the hint of the tabs, failed or not', async () => {
  // Replaced as soon as the promise below is made, because its callback runs at once.
  let settle = () => {}
  const hint = new Promise<object>(resolve => {
    settle = () => resolve({ result: 'error', error_msg: '失败' })
  })
  const page = await openTab((path, reply) => (path.includes('/tab_hint') ? hint : reply))
  await page.findByText(/发布了3条动态/)
  // The posts are already there, so the page is working and the report alone is being held back.
  expect(page.asked('weekly_enter')).toBe(0)
  // The hint ends in an error, and the report must be asked for all the same.
  settle()
  await page.findByText('职场周报：')
})

test('a refresh that the host asks for renews people and blocks, save those that know their own time', async () => {
  const page = await openTab()
  // Both waits let the first round of requests finish before the refresh begins the second.
  await page.findByText('职场周报：')
  await page.findByText('孟知微')
  await act(async () => page.host.raise('refresh_page', { hosttype: 6, react_id: page.react_id }))
  const renewed = ['rec_frs', 'v3/tasks', 'd1feed', 'waiting_colleagues', 'entry_mtab']
  // Collects the paths not asked exactly twice, so a failure names the ones that differ.
  await expect.poll(() => renewed.filter(path => page.asked(path) !== 2)).toEqual([])
  expect(page.asked('network_explore/tab')).toBe(1)
})

// The opening is passed as a function, so the helper can supply its own answers.
testDamagedReplies('d1feed', answer => openPage('NetworkPage?isV7=1', { answer }))

test('one hint at a time: special attention explains itself after the first friend, until the member has gone there', async () => {
  const page = await openTab()
  await page.findByText(/^通过好友可以增加影响力/)
  await page.findByText('特别关注')
  expect(page.queryByText('好友一有新动态，马上告诉你')).toBeNull()
  // The text must match as a whole, so the hint that merely begins with the same word is not hit.
  fireEvent.click(page.getByText('通过'))
  await page.findByText('好友一有新动态，马上告诉你')
  expect(page.queryByText(/^通过好友可以增加影响力/)).toBeNull()
  fireEvent.click(page.getByText('特别关注'))
  await expect.poll(() => page.host.pages.front?.target).toBe('SpecialAttentionPage')
  expect(page.queryByText('好友一有新动态，马上告诉你')).toBeNull()
})
