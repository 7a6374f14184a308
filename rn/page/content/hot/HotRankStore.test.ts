/*
 * Checks what HotRankStore keeps when loads overlap or fail, and how topics are numbered around an
 * ad. The helper lateAnswers holds back the replies for one path, and a test releases them by the
 * order of asking, so a later request can finish first. The tests then look at the tabs, the open
 * tab, the posts and what the host was told.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { HotRankStore } from '@/page/content/hot/HotRankStore'
import { placeTopics } from '@/page/content/hot/main/placeTopics'

/** Answers come when the test says so, in whatever order. */
function lateAnswers(path: string) {
  const waiting: ((reply: object) => void)[] = []
  const host = startHost({
    answer: (asked, reply) => (asked.includes(path) ? new Promise(resolve => waiting.push(resolve)) : reply),
  })
  const answer = async (index: number, reply: object) => {
    // The request may not have been sent yet, so this waits until it is: index 1 needs two
    // requests.
    await expect.poll(() => waiting.length).toBeGreaterThan(index)
    waiting[index]?.({ result: 'ok', ...reply })
  }
  return { answer, waiting, host }
}

const tabs = (...names: string[]) => ({ tabs: names.map(name => ({ id: name, tab_name: name, name })) })

test('an ad keeps its own place among the topics, and those behind it close up', () => {
  const placesOf = (...marks: number[]) => placeTopics(marks.map(is_ad => ({ is_ad }))).map(({ position }) => position)
  // The ad at index 1 has position 1 but is not counted, so the topic behind it gets 1 as well.
  expect(placesOf(0, 1, 0, 0)).toEqual([0, 1, 1, 2])
  expect(placesOf(0, 0, 0)).toEqual([0, 1, 2])
})

test('a refresh takes the place of the first load, whichever answer comes first', async () => {
  const { answer } = lateAnswers('hot_rank/tabs')
  const store = new HotRankStore()
  const opened = store.initData('late')
  // Held from before the refresh, which must replace creatorStore but keep the very same
  // mainListStore.
  const { creatorStore, mainListStore } = store
  const refreshed = store.refreshData()
  await answer(1, tabs('new', 'newer'))
  await refreshed
  // The outdated answer has the wanted id 'late' at index 1. Were it still taken, activeTabIndex
  // would be 1 and the names the old ones.
  await answer(0, tabs('old', 'late'))
  await opened
  expect(store).toMatchObject({ initLoaderStatus: 'success', refreshing: false, activeTabIndex: 0, mainListStore })
  expect(store.tabsData.map(({ name }) => name)).toEqual(['new', 'newer'])
  expect(store.creatorStore).not.toBe(creatorStore)
})

test('a retry during a refresh does not let its failure pass for a success', async () => {
  const { answer, waiting, host } = lateAnswers('hot_rank/tabs')
  const store = new HotRankStore()
  const refreshed = store.refreshData()
  // Sends no request while the refresh runs, but sets the status to loading. That is why the
  // failed refresh ends in an error: refreshData reports one to the page only from that status.
  const retried = store.initData()
  await answer(0, { result: 'error', error_msg: '热榜走丢了' })
  await Promise.all([refreshed, retried])
  expect(store).toMatchObject({ initLoaderStatus: 'error', loaderErrorMsg: '热榜走丢了' })
  await expect.poll(() => host.refresh.tips).toBe('热榜走丢了')
  expect(waiting).toHaveLength(1)
})

test('a tab that only leads elsewhere is not open while the list is refreshed, nor when that fails', async () => {
  let reply: object = {
    result: 'ok',
    tabs: [{ id: 'link', target: 'vornkelto://home' }, ...tabs('main', 'later').tabs],
  }
  startHost({ answer: path => (path.includes('hot_rank/tabs') ? reply : {}) })
  const store = new HotRankStore()
  await store.initData('later')
  reply = { result: 'error', error_msg: '加载失败' }
  // Opened at 'later', index 2, the store goes back to the first tab without a target, 'main' at
  // index 1, before any answer is there.
  const refreshed = store.refreshData()
  expect(store.curTab?.id).toBe('main')
  await refreshed
  expect(store.curTab?.id).toBe('main')

  // Only one tab is left, so the old index 1 points at nothing and the store has to fall back to
  // 0.
  reply = { result: 'ok', ...tabs('alone') }
  await store.refreshData()
  expect(store.curTab?.id).toBe('alone')
})

test('posts of an industry that come late are not put over refreshed ones', async () => {
  const { answer } = lateAnswers('hot_rank/tab_list')
  const { mainListStore: store } = new HotRankStore()
  const chosen = store.changeCategory({ id: '3', name: '产品' })
  store.changeCategory({ id: '4', name: '设计' })
  const refreshed = store.refreshList()
  await answer(1, { data: [{ id: 1 }, { id: 2 }] })
  await answer(2, { topics: [{ id: 9 }] })
  await refreshed
  // The request sent first is answered last, and its post 3 must not push out posts 1 and 2.
  await answer(0, { data: [{ id: 3 }] })
  await chosen
  expect(store.list.map(({ id }) => id)).toEqual([1, 2])
  expect(store).toMatchObject({ curCategory: { id: '-1' }, loadMoreStatus: 'success', loaderStatus: 'success' })
})
