/*
 * Tests the stores and the page of the job circle against a host started for the purpose. Where
 * timing matters a store is driven directly, with replies made up by `answer`; where clicks matter
 * the whole page is opened. Much here turns on order: a choice made while a reply is on its way,
 * or a post that goes online before, during or after the load of a page.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { autorun } from 'mobx'
import { expect, onTestFinished, test, vi } from 'vitest'
import { JobCircleTabFeedStore } from '@/page/content/circle/job/JobCircleTabFeedStore'
import { JobSearchCircleFeedStore } from '@/page/content/circle/job/JobSearchCircleFeedStore'
import { PublishTaskFeedStore } from '@/page/content/circle/job/PublishTaskFeedStore'
import { itemOf } from '@/page/content/feed/home/tabbed/rows'

const open = (switches?: Parameters<typeof openPage>[1]) => openPage('JobSearchCirclePage', switches)
const tap = async (page: OpenedPage, name: string) => fireEvent.click(await page.findByText(name))
/**
 * Searches title and detail as one string, so a part of the event's name is enough:
 * 'published_failed.show' finds 'job_search_circle.published_failed.show'.
 */
const recorded = ({ host }: Pick<OpenedPage, 'host'>, event: string) =>
  host.log.entries.filter(({ title, detail }) => `${title}${JSON.stringify(detail)}`.includes(event))

test('of two quick choices the last one shows, and pages of the one before are dropped', async () => {
  // Filled in the order of asking: first the page for 'a', then the next page of 'b', and last the
  // second asking for 'a'.
  const held: (() => void)[] = []
  startHost({
    answer(path, reply) {
      const { lv2, page } = Object.fromEntries(new URL(path, 'http://a').searchParams)
      const feeds = [{ id: lv2 === 'a' ? 1 : 2, style1: {} }]
      const envelope = { ...Object(reply), feeds, remain: 5, page: Number(page) }
      // Everything for 'a' is held back, and of 'b' only page 1. The first page of 'b' is answered
      // at once, so its `initData` can finish while 'a' still hangs.
      return lv2 === 'a' || page === '1' ? new Promise(resolve => held.push(() => resolve(envelope))) : envelope
    },
  })
  const store = new JobSearchCircleFeedStore()
  const slow = store.initData('北京', 'a')
  await store.initData('北京', 'b')
  const next = store.loadMoreData()
  await expect.poll(() => held).toHaveLength(2)
  const other = store.initData('北京', 'a')
  // Both replies are let go only after the third choice was made, so both are out of date by now.
  for (const answer of held) answer()
  await Promise.all([slow, next])
  // The first reply was for 'a', which is the choice again, and still must not count, as it
  // belongs to an earlier request. The list therefore stays empty and loading until the third
  // reply comes.
  expect(store).toMatchObject({ lv2: 'a', list: [], loaderStatus: 'loading' })
  await expect.poll(() => held).toHaveLength(3)
  held[2]?.()
  await other
  expect(store).toMatchObject({ list: [{ data: { id: 1 } }], loaderStatus: 'success' })
})

test('a post that a page brings is never seen twice, and never missing, by whoever watches the list', async () => {
  const post = { id: 1, hash: 7, style1: {} }
  startHost({ answer: () => ({ result: 'ok', feeds: [post], remain: 1 }) })
  const store = new JobSearchCircleFeedStore()
  store.onPublishTaskAdd({ feeds: [post] })
  const seen: number[] = []
  // `autorun` runs again after each change outside an action, so even a short moment with 0 or 2
  // rows would be noted. It stays at 1 because the store drops the pending post and takes in the
  // loaded one within a single action.
  onTestFinished(autorun(() => seen.push(store.mergedFeeds.length)))
  await store.initData()
  expect(new Set(seen)).toEqual(new Set([1]))
})

test('a post that fails is recorded once and can be sent again; then it stands there once', async () => {
  const page = await open()
  await page.findAllByLabelText(/^点赞/)
  // Switched only after posts are on the screen, so that sending fails and not the first load.
  page.host.switches.mood = 'failing'
  fireEvent.click(page.getByLabelText('发布'))
  const { overlays } = page.host
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'editor' }])
  const [editor] = overlays.shown
  if (editor?.kind === 'editor') overlays.close(editor, () => editor.onSend('有人一起改简历吗'))
  await page.findByText('重新发布')
  expect(recorded(page, 'published_failed.show')).toHaveLength(1)

  // Has to come before the tap, or the second attempt would fail like the first.
  page.host.switches.mood = 'normal'
  await tap(page, '重新发布')
  await expect.poll(() => recorded(page, 'published_successfully.show')).toHaveLength(1)
  await waitFor(() => expect(page.queryByText('重新发布')).toBeNull())
  expect(page.getAllByText('有人一起改简历吗')).toHaveLength(1)
})

test('a post that a page brings before the host tells of it stands there once, and is recorded once', async () => {
  const feeds: object[] = []
  const host = startHost({ answer: () => ({ result: 'ok', feeds }) })
  const store = new JobSearchCircleFeedStore()
  const post = { id: 5, style1: {} }
  // The pending post has a `hash` but no `id`, and the page brings an `id` but no `hash`, so at
  // first nothing links the two.
  store.onPublishTaskAdd({ feeds: [{ hash: 'a', style1: {} }] })
  feeds.push(post)
  await store.initData()
  // This message has both, `id` 5 and hash 'a'. It removes the pending row by the one and the
  // loaded card by the other, and puts the plain post in their place.
  store.onPublishTaskSuccess([{ ...post, hash: 'a' }])
  expect(store.mergedFeeds).toMatchObject([post])
  store.clearSuccessPublishFeeds()
  await store.initData()
  // Told a second time, after a reload. The store still remembers hash 'a' and returns early, so
  // the row stays the card that the page brought, which is why `data` is expected below, and
  // nothing more is recorded.
  store.onPublishTaskSuccess([{ ...post, hash: 'a' }])
  expect(store.mergedFeeds).toMatchObject([{ data: post }])
  expect(recorded({ host }, 'published_successfully.show')).toHaveLength(1)
})

test.each([
  { has: 'does not have it', feeds: [{ id: 3, style1: {} }] },
  {
    has: 'has it too',
    feeds: [
      { id: 5, style1: {} },
      { id: 3, style1: {} },
    ],
  },
])('a post that goes online during a reload stays: the page $has', async ({ feeds }) => {
  startHost({ answer: () => ({ result: 'ok', feeds }) })
  const store = new JobSearchCircleFeedStore()
  store.onPublishTaskAdd({ feeds: [{ hash: 'a', style1: {} }] })
  // Not awaited yet, so that the post goes online after the list was emptied and before the page
  // arrives.
  const reload = store.initData()
  store.onPublishTaskSuccess([{ id: 5, hash: 'a', style1: {} }])
  await reload
  // When the page has both 5 and 3, only 3 is appended, because going online has entered 5 into
  // the intake already: [5] becomes [5, 3]. When it has 3 alone, the result is the same.
  expect(store.mergedFeeds.map(row => itemOf(row).id)).toEqual([5, 3])
})

test('people of the circle, and among them those who have jobs', async () => {
  const page = await open()
  await tap(page, '成员')
  await page.findByText('裴照')
  await tap(page, '有职位')
  await page.findByText('季云舒')
  // The second pill must replace the rows of the first, not add to them.
  expect(page.queryByText('裴照')).toBeNull()
})

test('tabs come with the posts, with none too, and nothing is asked for without a request', async () => {
  const store = new JobCircleTabFeedStore()
  await store.initDataIfNeed()
  // With no `api` set the call ends before the inherited loading begins, so the status is still
  // the one it started with.
  expect(store.loading_status).toBe('')
  const api = vi
    .fn()
    .mockRejectedValueOnce({ msg: '断网了' })
    .mockResolvedValue({ tabs: ['全部'], current_tab: 0 })
  store.api = api
  await store.initDataIfNeed()
  expect(store).toMatchObject({ loading_status: 'error', loading_error_msg: '断网了' })
  // After an error the same call asks again. This reply has tabs but no `feeds`, which counts as
  // an empty list and not as a failure.
  await store.initDataIfNeed()
  expect(store).toMatchObject({
    loading_status: 'empty',
    loading_error_msg: '内容为空',
    tabs: ['全部'],
    current_tab: 0,
  })
  // An empty list counts as loaded, so this call asks for nothing: one request failed and one
  // brought the tabs, which makes two.
  await store.initDataIfNeed()
  expect(api).toHaveBeenCalledTimes(2)
})

test('after four seconds only those posts join the list that are online', async () => {
  // Must be in place before `addPublishTasks` sets its timer, or that timer would run on real
  // time.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  // Handed out one per reload: the first fills the list, the second is refused.
  const replies: object[] = [{ result: 'ok', feeds: [{ id: 1, style1: {} }] }, { result: 'error' }]
  class Store extends PublishTaskFeedStore {
    override onRefreshData = async () => replies.shift()
  }
  const store = new Store()
  await store.reloadFeeds('')
  await store.reloadFeeds('')
  // The refused reload sets the error but keeps post 1 from the reload before.
  expect(store).toMatchObject({ loading_status: 'error', loading_error_msg: '加载失败', feeds: [{ data: { id: 1 } }] })
  store.addPublishTasks({
    feeds: [
      { id: 2, hash: 'a', local_task_status: 1, style1: {} },
      { hash: 'b', local_task_status: 8, style1: {} },
    ],
  })
  // Exactly the `usualTime` of the store, so its timer is due and has run when the next line
  // looks. Post 2 then moves to the front of the feeds, while 'b' goes on waiting.
  vi.advanceTimersByTime(4000)
  expect(store.feeds.map(({ data }) => data.id)).toEqual([2, 1])
  expect(store.publish_task_list).toMatchObject([{ data: { hash: 'b' } }])
})

// Opens the whole page and not just the store, so that drawing is covered along with loading.
testDamagedReplies('job_search_circle_feeds', answer => open({ answer }))
