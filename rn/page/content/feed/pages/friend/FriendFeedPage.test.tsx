/*
 * Checks the friends' feed at two levels: whole pages opened by route on a test host, and bare
 * stores driven by hand where the order of a reload and a publish matters. Both get their replies
 * from an answer function, which also lets a test record what was asked or change the reply
 * between requests.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { writePost } from '@test/writePost'
import { fireEvent, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { FriendFeedListStore } from '@/page/content/feed/pages/friend/FriendFeedListStore'
import { useFriendJobs } from '@/page/content/feed/pages/friend/useFriendJobs'

/**
 * Tells list requests from the others that a page makes, so a test can count or replace only
 * those.
 */
const isList = (path: string) => path.includes('/d1feed')
/**
 * The paths are relative, and URL needs some base to parse them; the host name itself is never
 * looked at. All values come out as strings, hence '0' and '51301' below.
 */
const queryOf = (path: string) => Object.fromEntries(new URL(path, 'http://host').searchParams)

test('the tapped post stands first, only in the tab that it was tapped for', async () => {
  const asked: Record<string, string>[] = []
  // Passes the reply on unchanged and only notes the query.
  const answer = (path: string, reply: unknown) => {
    if (isList(path)) asked.push(queryOf(path))
    return reply
  }
  const page = await openPage('FriendFeedPage?tab=all&maxfid=51301', { answer })
  await page.findByText(/好友有了新职位/)
  expect(page.getAllByLabelText('头像')[0]?.parentElement?.parentElement?.textContent).toMatch(/马跃进/)
  const shown = 'network_friend_feed_list..user_level_icon.show'
  await expect.poll(() => page.host.log.entries.some(({ title }) => title === shown)).toBe(true)
  fireEvent.click(page.getByRole('tab', { name: '好友圈' }))
  // The second request appears only after the tap on the other tab, so a tab loads when it is
  // first shown. Its maxfid is '', the default of initStore, because only the opened tab's store
  // is given the tapped post.
  await expect.poll(() => asked).toHaveLength(2)
  expect(asked).toMatchObject([
    { tab: 'all', maxfid: '51301', action: 'unkown', page: '0' },
    { tab: 'acquaint_friend', maxfid: '', action: 'unkown', page: '0' },
  ])
})

// The second row differs from the first only in type: the number 2 gives 0, since the hook
// compares strictly with the string '2'.
test.each<[string, variable: string | number, is_extroverted_jobs: number, asks: number]>([
  ['who works with people', '2', 1, 1],
  ['another value of the variable', 2, 1, 0],
  ['who does not', '2', 0, 0],
])('further cards from the next request on: %s', async (_, connections_tab_member, is_extroverted_jobs, asks) => {
  // One reply serves both requests of the hook, so it carries the variables and the flag together.
  const reply = { result: 'ok', variables: { connections_tab_member }, is_extroverted_jobs }
  startHost({ answer: () => reply })
  const store = new FriendFeedListStore()
  store.initStore({ tab: 'all' })
  renderHook(() => useFriendJobs(store), { wrapper: inPage() })
  await expect.poll(() => store.request_extra).toMatchObject({ tab: 'all', d1_card_exp: asks })
})

test('an empty circle leads to those whom the member may choose, one without posts says so', async () => {
  // Read anew at each list request, so assigning it later changes what the next reload gets.
  let feeds: object[] = []
  const answer = (path: string, reply: unknown) => (isList(path) ? { result: 'ok', feeds } : reply)
  const silent = await openPage('FriendFeedPage?tab=acquaint_friend', { answer })
  await silent.findByText(/好友还未发布动态/)
  // Both pages get an empty list; the account alone decides which of the two empty views follows.
  const empty = await openPage('FriendFeedPage?tab=acquaint_friend', { answer, account: 'newcomer' })
  fireEvent.click(await empty.findByText('选择好友'))
  await expect.poll(() => empty.host.pages.front?.target).toBe('RecommendAcquaintPage')
  feeds = [{ id: 1, style1: { text: '正文' } }]
  const data = JSON.stringify({ oper: 'add' })
  // The page answers this broadcast by reloading the circle's store, which now finds one post.
  empty.host.raise('action.to.webview', { action: 'network_acquaint_friend_list_change', data })
  await empty.findByText('正文')
})

test('what the member writes to friends is seen on its way and afterwards', async () => {
  const page = await openPage('FriendFeedPage?tab=all')
  await page.findByText(/好友有了新职位/)
  const text = '今天第一次用新版本。'
  await writePost(page.host, { text, hash: '7', target: 'publish_friend_feed' })
  await page.findByText(/^正在发布/)
  await expect.poll(() => page.queryByText(/^正在发布/)).toBeNull()
  // Exactly one, so the card that was on its way does not remain beside the published post.
  expect(page.getAllByText(text)).toHaveLength(1)
})

test.each([
  { way: 'from the queue', has: 'does not have it', feeds: [{ id: 3, style1: {} }] },
  {
    way: 'from the queue',
    has: 'has it too',
    feeds: [
      { id: 5, style1: {} },
      { id: 3, style1: {} },
    ],
  },
  { way: 'by the home feed', has: 'does not have it', feeds: [{ id: 3, style1: {} }] },
])('a post that goes online $way during a reload stays until the next: the page $has', async ({ way, feeds }) => {
  startHost({ answer: () => ({ result: 'ok', feeds }) })
  const store = new FriendFeedListStore()
  store.initStore({ tab: 'all' })
  const ids = () => store.mergedFeeds.map(({ data }) => data.id)
  const online = { id: 5, hash: 'a', local_task_status: 1, style1: {} }

  // Deliberately not awaited yet: the post must go online while this request is still open, so
  // that the reply meets a list that already shows it.
  const reload = store.pages.refresh('pull')
  if (way === 'from the queue') {
    store.onPublishTaskAdd([{ hash: 'a', local_task_status: 4, style1: {} }])
    store.onPublishTaskSuccess([online])
  } else store.showPost(online)
  await reload
  // With a reply of [3], post 5 is kept in front; with [5, 3] it must not stand there twice. Both
  // cases end as [5, 3].
  expect(ids()).toEqual([5, 3])

  // The second reload starts after the post went online, so the reply alone counts: [3] drops post
  // 5 again.
  await store.pages.refresh('pull')
  expect(ids()).toEqual(feeds.map(({ id }) => id))
})

// The extra page 3 goes out with the first request only. Loading more then asks for 1, not 4, and
// the pull asks for 0.
test('fields for one load of the first page reach neither the next page nor a pull', async () => {
  const pages: string[] = []
  startHost({
    answer(path) {
      pages.push(queryOf(path).page ?? '')
      return { result: 'ok', feeds: [{ id: pages.length, style1: {} }], remain: 9 }
    },
  })
  const store = new FriendFeedListStore()
  store.initStore({ tab: 'all' })
  await store.initDataIfNeed({ page: 3 })
  await store.pages.loadMore()
  await store.pages.refresh('pull')
  expect(pages).toEqual(['3', '1', '0'])
})

testDamagedReplies('/contact/feed/v5/d1feed', answer => openPage('FriendFeedPage?tab=all', { answer }))
