/*
 * Covers following from several sides: the paged list of posts, the follow request and its
 * broadcast, the recommended members, the report and the tab's setting. A fake host answers the
 * requests, and setting its `mood` to 'failing' makes the later ones fail. Tests of failure
 * therefore load successfully first and switch afterwards.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { Map as ImmutableMap } from 'immutable'
import { createRef } from 'react'
import type { FlatList, FlatListProps } from 'react-native'
import { expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { CueReportStore } from '@/page/content/feed/pages/follow/CueReportStore'
import { cuedTabSetting } from '@/page/content/feed/pages/follow/cuedTabSetting'
import { FollowedPosts } from '@/page/content/feed/pages/follow/FollowedPosts'
import { FollowFeedListStore } from '@/page/content/feed/pages/follow/FollowFeedListStore'
import { CueHelper } from '@/page/network/CueHelper'
import type { FeedItem } from '@/page/record/feed/FeedItem'

// Both pages get the same reply, so post 1 arrives twice. The list must keep both, told apart by
// `uuid`, since the id is no longer unique.
test('a post that comes again is listed again, each under a key of its own', async () => {
  const paths: string[] = []
  startHost({
    answer(path) {
      paths.push(path)
      return { result: 'ok', feeds: [{ id: 1, style1: {} }], remain: 1, request_id: 'r' }
    },
  })
  const store = new FollowFeedListStore()
  await store.initData()
  await store.loadMoreData()
  expect(store.list).toMatchObject([{ id: 1, request_id: 'r' }, { id: 1 }])
  expect(new Set(store.list.map(({ uuid }) => uuid)).size).toBe(2)
  // The store leaves the page out of its first request, yet 0 is sent: the default is filled in
  // further down.
  expect(paths.map(path => /page=\d+&page_version=\d+/.exec(path)?.[0])).toEqual([
    'page=0&page_version=10',
    'page=1&page_version=10',
  ])
})

test('a pull that fails says why, on the page itself', async () => {
  // `FollowedPosts` spreads its remaining props last, so this ref takes the place of its own and
  // gives the test the list.
  const list = createRef<FlatList<FeedItem>>()
  const page = await openPage(<FollowedPosts tab="follow" feedCardMap={MainFeedCardMap} canPull listRef={list} />)
  await page.findAllByRole('button', { name: /点赞/ })
  page.host.switches.mood = 'failing'
  // Calls the list's own handler in place of a pull. `act` waits for it, so the refreshing flag is
  // set and cleared before the page is searched.
  const { onRefresh }: Partial<FlatListProps<FeedItem>> = list.current?.props ?? {}
  await act(async () => onRefresh?.())
  await page.findByText(/服务/)
})

// The wanted state may come as a boolean or a number, while the callback and the listeners get 1
// or 0: `true` arrives as 1.
test.each([
  [true, 1, '关注成功'],
  [0, 0, '已取消关注'],
])('following with %j is told to the member and to every page', async (targetCueStatus, follow, told) => {
  const host = startHost()
  const [onSuccess, onChange] = [vi.fn(), vi.fn()]
  const { remove } = CueHelper.addListener(onChange)
  await CueHelper.cueOne({ uid: 1010, targetCueStatus, react_id: '1', onSuccess })
  expect(onSuccess).toHaveBeenCalledWith(follow)
  // Polled, as the broadcast and the toast may come after `cueOne` has resolved.
  await expect.poll(() => onChange.mock.calls).toEqual([[1010, follow]])
  await expect.poll(() => host.overlays.toast?.text).toBe(told)

  // A failed request does not reject here. It ends in a toast, and the count of `onSuccess` stays
  // at one from the earlier call.
  host.switches.mood = 'failing'
  await CueHelper.cueOne({ uid: 1010, targetCueStatus, react_id: '1', onSuccess })
  await expect.poll(() => host.overlays.toast?.text).toMatch(/服务/)
  expect(onSuccess).toHaveBeenCalledTimes(1)
  // `CueHelper` is shared by the module, so a listener left behind would also hear later tests.
  remove()
})

test('who is followed on one page is followed on the other', async () => {
  const page = await openPage('FollowRecommendations')
  const [first] = await page.findAllByRole('button', { name: '关注' })
  fireEvent.click(first as HTMLElement)
  await page.findByText('已关注')
  // The first row changed by a press; this one changes by a broadcast from the host about member
  // 1005. Two rows must then read as followed.
  await act(async () =>
    page.host.raise('action.to.webview', {
      action: 'broadcast_to_gossip',
      data: { tag: 'cube_follow_status_change', cue_id: 1005, followed: true },
    }),
  )
  expect(await page.findAllByText('已关注')).toHaveLength(2)
})

test('the report stays when a later one fails', async () => {
  const host = startHost()
  const store = new CueReportStore()
  // The spread comes last, so a `u` in the current page's fields wins over '1'.
  const owner = { context: { auth_info: { u: '1', ...currentPage.auth_info } } }
  await store.getUser(owner)
  expect(store.userData).toMatchObject({ followers: expect.any(Number) })
  host.switches.mood = 'failing'
  await expect(store.getUser(owner)).rejects.toMatchObject({ msg: expect.any(String) })
  expect(store.userData).toMatchObject({ followers: expect.any(Number) })
})

test('the setting of the followed tab', () => {
  const begun = cuedTabSetting(undefined, { type: '' })
  expect(begun.toJS()).toEqual({ status: 'loading' })
  const fetched = cuedTabSetting(begun, {
    type: 'cued_tab_setting_fetchData',
    payload: { data: { tabs: [{ id: 1 }] } },
  })
  // The path goes through an array, which works only because the data was turned into maps and
  // lists all the way down.
  expect(ImmutableMap(fetched).getIn(['data', 'tabs', 0, 'id'])).toBe(1)
  // Clearing removes the status too and does not go back to 'loading'.
  const emptied = cuedTabSetting(fetched, { type: 'cuedTabSettingData' })
  expect(emptied.toJS()).toEqual({})
  const changed = cuedTabSetting(emptied, { type: 'cued_tab_setting_changeListStatus', payload: 'success' })
  expect(changed.toJS()).toEqual({ status: 'success' })
})
