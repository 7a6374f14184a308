/*
 * Checks how feeds in the host's tabs work with the host around them: pulling to refresh, the
 * publish button, failed loads and stores given from outside. Most cases open a real page in the
 * test host and wait for its like buttons, which show that posts have been drawn. The publish
 * button is judged by the changePublishSchema calls in the host's log.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, renderHook } from '@testing-library/react'
import type { ComponentType } from 'react'
import { expect, test } from 'vitest'
import { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import MainFeedListV7 from '@/page/content/feed/home/MainFeedListV7'
import { BaseFeedListStore } from '@/page/content/feed/list/BaseFeedListStore'
import ProfessionFeedList from '@/page/content/feed/pages/profession/ProfessionFeedList'
import { ProfessionFeedListStore } from '@/page/content/feed/pages/profession/ProfessionFeedListStore'
import FeedSubTabPage from '@/page/content/feed/pages/subtab/FeedSubTabPage'
import { useFeedTab } from '@/page/content/feed/pages/subtab/useFeedTab'

type Opened = Awaited<ReturnType<typeof openPage>>

/** What the host's publish button writes for. */
const entranceOf = ({ host }: Opened) =>
  (host.log.entries.findLast(({ title }) => title === 'changePublishSchema')?.detail as unknown[] | undefined)?.[1]
/**
 * Searches the title and the detail together, so a name is found whether it is the call itself or
 * something inside it.
 */
const callsOf = ({ host }: Opened, name: string) =>
  host.log.entries.filter(({ detail, title }) => JSON.stringify([title, detail]).includes(name)).length
/**
 * Rejects if no post appears in time, so awaiting it is a check in itself.
 */
const likes = (page: Opened) => page.findAllByRole('button', { name: /点赞/ })

test.each([
  ['FeedSubTabPage?custom_sub_tab_name=workplace', 'workplace'],
  ['ProfessionFeedList?id=1', 'profession_feed_list'],
  ['OverseasFeedList', 'overseas_feed_list'],
])('%s refreshes when it is pulled, and the publish button follows it', async (target, fr) => {
  const page = await openPage(target)
  await likes(page)
  // Polled, since the button is set after the load has answered and not with the first render.
  await expect.poll(() => entranceOf(page)).toEqual({ template_id: 4, fr })

  await act(async () => page.host.refresh.ask())
  await expect.poll(() => page.host.refresh).toMatchObject({ running: undefined, tips: expect.stringMatching(/./) })
  // The host began this refresh itself, so the page must not tell it of a start: the reason
  // 'user_refresh' makes tellStart false.
  expect(callsOf(page, 'page_refresh_start')).toBe(0)

  // Another page on top takes the button away: leave sends template 0 without a name. On return,
  // comeBack sets it again from the template_id that the store keeps.
  await act(async () => page.host.open('FeedDetailPage?id=51301'))
  await expect.poll(() => entranceOf(page)).toEqual({ template_id: 0, fr: '' })
  await act(async () => page.host.pages.close())
  await expect.poll(() => entranceOf(page)).toEqual({ template_id: 4, fr })
})

// Both changes come while the first load is still under way. That load may give way to the new
// one, so the button has to be set after the refresh too.
test.each<[string, (page: Opened) => void]>([
  ['pulled', ({ host }) => host.refresh.ask()],
  ['switched', ({ host }) => host.raise('profession_changing', { scene: 'profession_type_page', id: 3 })],
])('a tab that is %s before it has loaded has the publish button too', async (_, change) => {
  const page = await openPage('ProfessionFeedList?id=1')
  await act(async () => change(page))
  await likes(page)
  await expect.poll(() => entranceOf(page)).toEqual({ template_id: 4, fr: 'profession_feed_list' })
})

test('after a failed first page, a tap loads the list and leaves the publish button alone', async () => {
  const page = await openPage('FeedSubTabPage?custom_sub_tab_name=workplace', { mood: 'failing' })
  const reason = await page.findByText('点击重试')
  const before = entranceOf(page)
  // Requests succeed from here on, so the tap on the message can load the list.
  page.host.switches.mood = 'normal'
  fireEvent.click(reason)
  await likes(page)
  // The retry calls the store's initData alone, which does not touch the button. The record of the
  // page being shown is also written just once, on opening.
  expect(entranceOf(page)).toEqual(before)
  expect(callsOf(page, 'main_page_sub_tab_page_show')).toBe(1)
})

test('a list that comes after its page was closed leaves the publish button alone', () => {
  const host = startHost()
  // The hook is tried without a page around a list, so the moment of closing can be chosen
  // exactly.
  const tab = { store: new BaseFeedListStore(), tabName: 'some_feed', refresh() {} }
  const { result, unmount } = renderHook(() => useFeedTab(tab), { wrapper: inPage() })
  const entrances = () => host.log.entries.filter(({ title }) => title === 'changePublishSchema').length
  result.current.setEntrance(4)
  unmount()
  // The page is gone, isInFront is false, and this second call must send nothing: of two calls one
  // is logged.
  result.current.setEntrance(4)
  expect(entrances()).toBe(1)
})

// The stores are made here and kept by the test, so their lists can be read from outside while the
// page fills them.
test.each([
  ['the home feed', new MainFeedListStore(), MainFeedListV7],
  ['a sub tab', new BaseFeedListStore(), FeedSubTabPage],
  ['a profession', new ProfessionFeedListStore(), ProfessionFeedList],
])(
  'the page of %s fills the store that it is given',
  async (_, listStore, Page: ComponentType<{ listStore: never }>) => {
    await openPage(<Page listStore={listStore as never} />)
    await expect.poll(() => listStore.list).not.toHaveLength(0)
  },
)
