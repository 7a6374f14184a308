/*
 * Starts the home feed in different situations, such as with no kept list, with a fresh or an old
 * one, offline, after a push or for a new member, and checks what it loads and shows. Kept lists
 * are written into storage with a chosen age before the page opens. Several tests compare the
 * reasons given to getFeedListApi in their order, so a request too many fails them just like a
 * missing one.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { startHost, type TestSwitches } from '@test/startHost'
import { writePost } from '@test/writePost'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as config from '@/core/config/getContentConfig'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { getCacheData, getJson, setCacheData } from '@/core/storage/hostStorage'
import { getCacheKey } from '@/page/content/feed/home/mainFeedCache'
import * as requests from '@/page/post/actions/feedRequests'

const minute = 60_000
const day = 24 * 60 * minute
const post = (id: number) => ({ id, style1: { header: { title: `作者${id}` }, text: `正文${id}` } })
/**
 * The age is taken off the present time, so keep(day) stores a list that looks as if it was saved
 * yesterday. It has to run before the page opens.
 */
const keep = (age: number) =>
  setCacheData(getCacheKey(), { feeds: [post(1)], remain: 9, cache_data_time: Date.now() - age })

const configure = (data: config.ContentConfig) => vi.spyOn(config, 'getContentConfig').mockResolvedValue({ data })

/** The home feed, and why it has asked for pages so far. */
async function openHome(query = '', switches?: TestSwitches) {
  // The spy stands before the page opens, otherwise the request of the first load would be missing
  // from the reasons.
  const ask = vi.spyOn(requests, 'getFeedListApi')
  const page = await openPage(`MainFeedListV7${query}`, switches)
  return { ...page, ask, reasons: () => ask.mock.calls.map(([{ reason }]) => reason) }
}

// expand_list_cache counts in seconds. With 300, a list of 10 minutes (600 s) is out of date and
// one of 4 minutes (240 s) is fresh; without a value even a list a day old is kept. A push gives
// its own reason, whether a list was kept or not.
test.each<[string, age: number | undefined, lasts: number | undefined, query: string, reasons: string[]]>([
  ['no list', undefined, 300, '', ['first_load']],
  ['no list, after a push', undefined, 300, '?is_push=1', ['push_first_load']],
  ['an old list', 10 * minute, 300, '', ['out_date']],
  ['an old list, after a push', 10 * minute, 300, '?is_push=1', ['push_first_load']],
  ['a fresh list', 4 * minute, 300, '', []],
  ['a list that never grows old', day, undefined, '', []],
])('a start with %s', async (_, age, expand_list_cache, query, reasons) => {
  configure({ expand_list_cache })
  if (age) keep(age)
  // The answer never comes, so the kept post stays on screen and nothing that follows a reply can
  // add a reason.
  vi.spyOn(requests, 'getFeedListApi').mockReturnValue(new Promise(() => {}))
  const home = await openHome(query)
  if (age) await home.findByText('正文1')
  await expect.poll(home.reasons).toEqual(reasons)
  // The poll ends at its first match, which for an empty expectation is at once. The wait gives a
  // late, unwanted request time to show up before the second check.
  await act(() => new Promise(resolve => setTimeout(resolve, 250)))
  expect(home.reasons()).toEqual(reasons)
})

test('when every post of an old list is deleted before its age is known, the page loads as without one', async () => {
  // A placeholder until the promise below is built. Its executor runs at once, so configured is
  // the real resolve before the page opens.
  let configured = (_: { data: config.ContentConfig }) => {}
  vi.spyOn(config, 'getContentConfig').mockReturnValue(new Promise(resolve => (configured = resolve)))
  keep(day)
  const { host, findByText, queryByText, reasons } = await openHome()
  await findByText('正文1')
  host.raise('action.to.webview', { action: 'broadcast_to_content', data: { tag: 'feed_deleted', fid: 1 } })
  // The post has to be gone before the configuration arrives, for this order is what the test is
  // about.
  await expect.poll(() => queryByText('正文1')).toBeNull()
  configured({ data: { expand_list_cache: 300 } })
  // With the post still there the reason would be out_date, as in the table above.
  await expect.poll(reasons).toEqual(['first_load'])
})

test('the list that was kept stands there too when another page leads to the feed', async () => {
  keep(minute)
  const { openTop, react_id } = await openPage('FeedDetailPage?id=51301')
  // Here the feed is opened from inside another page, and the kept list must still be found.
  openSchema(react_id, screenRoute('MainFeedListV7'))
  const home = await openTop()
  await home.findByText('正文1')
})

test("yesterday's list stays while there is no network, which the host says; later it is loaded anew", async () => {
  configure({ expand_list_cache: 300 })
  keep(day)
  const { host, findByText, queryByText, react_id } = await openHome('', { mood: 'offline' })
  await findByText('正文1')
  // The tip shows that the refresh was tried and failed; the post is looked for once more after
  // it.
  await expect.poll(() => host.refresh.tips).toMatch(/网络/)
  await findByText('正文1')

  host.switches.mood = 'normal'
  host.raise('refresh_page', { hosttype: 701, react_id })
  await expect.poll(() => queryByText('正文1')).toBeNull()
  await expect.poll(() => host.refresh.tips).toMatch(/更新|没有新动态/)
})

test('the list of the last start stands there before any request is answered, and an old one is replaced', async () => {
  const last = await openPage('MainFeedListV7')
  await last.findAllByLabelText(/^评论/)
  // Waits until the first list has been written, since the next page has nothing to show before
  // that.
  await expect.poll(() => last.host.log.entries.map(({ title }) => title)).toContain('setCacheData')

  // No request is answered here, so the comment buttons can come from the kept list alone.
  const next = await openPage('MainFeedListV7', { answer: () => new Promise(() => {}) })
  await expect.poll(() => next.queryAllByLabelText(/^评论/).length).toBeGreaterThan(2)
  expect(next.host.log.entries.filter(({ title }) => title.includes('home_feeds'))).toEqual([])

  // A day later the kept list is too old, and the host's tip tells of the refresh.
  passTime(day)
  const late = await openPage('MainFeedListV7')
  await late.findAllByLabelText(/^评论/)
  await expect.poll(() => late.host.refresh.tips).toMatch(/更新|新动态/)
})

test('a host that lends nothing at all still shows the feed', async () => {
  const { methods } = startHost()
  const home = await openPage('MainFeedListV7', { version: '4.9.0', without: methods })
  fireEvent.click((await home.findAllByLabelText(/^点赞/))[0] as Element)
  // The label turns from 点赞 to 取消点赞 once the like is taken, so finding it shows that the tap
  // worked without the host's methods.
  await home.findAllByLabelText(/^取消点赞/)
})

test('a push that lands on the home tab loads what it told of, and a return is none any more', async () => {
  // An absence of two minutes is longer than these 60 seconds, so the resume would normally
  // refresh the list too.
  configure({ foreground_refresh_interval: 60 })
  const { host, ask, reasons, findAllByLabelText, react_id } = await openHome()
  await findAllByLabelText(/^点赞/)
  const tell = (tag: string) =>
    host.raise('action.to.rn.lifecircle', {
      action: 'broadcast_to_content',
      data: { tag, react_id, background: true },
    })

  tell('onHostPause')
  passTime(2 * minute)
  // The first redirect has another hosttype and must do nothing. The second arrives between pause
  // and resume and clears the absence, which leaves push_refresh as the one new reason.
  host.raise('push.redirect', { schema: 'vornkelto://home?hosttype=102&fid=7' })
  host.raise('push.redirect', { schema: 'vornkelto://home?hosttype=101&fid=7' })
  tell('onHostResume')
  await expect.poll(reasons).toEqual(['first_load', 'push_refresh'])
  // The fid is a string because it was read from the query of the schema.
  expect(ask.mock.lastCall).toMatchObject([{ page: 0, pushParams: { fid: '7' } }])
})

test('a first page that failed is asked for again when the member returns', async () => {
  const { host, reasons, findByText, findAllByLabelText } = await openHome('', { mood: 'failing' })
  await findByText(/服务/)
  host.switches.mood = 'normal'
  // Opening a page on top and closing it again is what counts as a return here.
  host.open('FeedDetailPage?id=51301')
  host.pages.close()
  await findAllByLabelText(/^点赞/)
  // The list is still empty after the failure, so the return goes through initFromStart and gives
  // first_load again, not foreground_refresh.
  expect(reasons()).toEqual(['first_load', 'first_load'])
})

// The rows follow the order of the choices. show wins over the rest, and within it
// requirement_new_ab of 1 or more beats abTest. In the fourth row both other flags are set and
// requirement_new_ab_2_to_7 wins.
test.each<[object, front: object]>([
  [
    { show: 1, abTest: '1' },
    { target: 'GrowthRegistryToAction', req: { query: { abTest: '1' } } },
  ],
  [
    { show: 1, abTest: '2', requirement_new_ab: 0 },
    { target: 'GrowthRegistryToVipAction', req: { query: { abTest: '2' } } },
  ],
  [{ show: 1, abTest: '1', requirement_new_ab: 1 }, { target: 'NetworkIntentionQuestion' }],
  [
    { requirement_new_ab_2_to_7: 1, requirement_old_ab: 1 },
    { target: expect.stringMatching(/uh_memlist\?fr=intention_question$/) },
  ],
  [{ requirement_old_ab: 1 }, { target: expect.stringMatching(/uh_memlist\?fr=intention_question_old$/) }],
])('a new member is led to the first questions: %o', async (data, front) => {
  // Replaces the reply to the onboarding request alone; the feed still gets its usual answers.
  const answer = (path: string, reply: unknown) => (path.includes('onboarding_status') ? { result: 'ok', data } : reply)
  const { host } = await openHome('', { answer })
  await expect.poll(() => host.pages.front).toMatchObject(front)
})

test.each([
  ['看看', '看看'],
  [undefined, '开启'],
])('tips whose button says %j are taken up with one tap, and the list is another one then', async (text, label) => {
  // Changes nothing but the button's text, and passes replies to other paths through. An undefined
  // text makes the bar fall back to 开启.
  const answer = (path: string, reply: unknown) => {
    const { tip } = reply as { tip?: { button: object } }
    return path.includes('/hot_list_tips') && tip
      ? { result: 'ok', tip: { ...tip, button: { ...tip.button, text } } }
      : reply
  }
  const { host, reasons, findByText, queryByText } = await openHome('', { account: 'newcomer', answer })
  const tips = /热榜更新了/
  await findByText(tips)
  fireEvent.click(await findByText(label))
  await expect.poll(() => host.overlays.toast?.text).toBe('开启成功')
  // The refresh after the tap must be a request of its own, with the reason of the tips.
  await expect.poll(reasons).toEqual(['first_load', 'top_tips_refresh'])
  await expect.poll(() => queryByText(tips)).toBeNull()
})

// The pause is seven days, so a minute more lets the guide come and a minute less holds it back.
test.each<[string, age: number | undefined, times: number]>([
  ['never before', undefined, 1],
  ['seven days and a minute ago', 7 * day + minute, 1],
  ['less than seven days ago', 7 * day - minute, 0],
])('the host says why to write, when it last did so %s', async (_, age, times) => {
  if (age) setCacheData('publish_guide_show_time', Date.now() - age)
  const { host, findAllByLabelText } = await openHome('', { account: 'recruiter' })
  await findAllByLabelText(/^点赞/)
  const titles = () => host.log.entries.map(({ title }) => title)
  // Waits for the request that tells the kind of author. Without it, a count of zero could just
  // mean that the check came too early.
  await expect.poll(() => titles().some(title => title.includes('publish_entrance'))).toBe(true)
  // Between that request and the broadcast lies a read from storage, which gets this time to
  // finish.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)))
  await expect.poll(() => titles().filter(title => title === 'publish_guide_show_noti_key')).toHaveLength(times)
})

test('what the member writes stands above the list at once, goes online in place, and is there at the next start', async () => {
  configure({ content_show_push_dialog: 1 })
  const { host, findAllByLabelText, findByText, getAllByText } = await openHome()
  await findAllByLabelText(/^点赞/)
  await writePost(host, { text: '今天入职', hash: '7', target: 'publish_feed_v5' })
  await findByText('今天入职')

  await expect
    .poll(() => getJson('content_show_push_dialog_date'))
    .toEqual({
      dateISOStr: new Date().toISOString().slice(0, 10),
    })
  expect(host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '打开推送通知' }])
  // One match means that the post gone online took the place of its local copy and did not join
  // it.
  expect(getAllByText('今天入职')).toHaveLength(1)
  // The kept list must have the new post at index 0, where the next start shows it first.
  await expect.poll(() => getCacheData(getCacheKey())).toMatchObject({ feeds: { 0: { style1: { text: '今天入职' } } } })
})
