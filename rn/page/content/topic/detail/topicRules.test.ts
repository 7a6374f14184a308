/*
 * Checks the rules behind a topic's detail page without rendering it. The request and text tests
 * call plain functions on literal input, while the others drive the two stores directly. Where a
 * store loads, startHost supplies the replies, and its answer callback swaps only the path under
 * test and lets the rest through.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { followTopicApi } from '@/page/content/topic/api/globalTopicApi'
import { topicFollowed } from '@/page/content/topic/api/topicEvents'
import { GlobalTopicDetailStore } from '@/page/content/topic/detail/GlobalTopicDetailStore'
import { GlobalTopicFeedListStore } from '@/page/content/topic/detail/GlobalTopicFeedListStore'
import { textOf } from '@/page/content/topic/detail/topicPosts'
import { feedsRequest, headerRequest } from '@/page/content/topic/detail/topicRequest'

// An explicit topic_id beats id, so '8' is asked for and not '7'; id counts only when topic_id is
// missing. In the third case a field beside the query beats the one inside it, which gives 9.
test.each([
  ['by its number alone', { query: { id: '7', fr: 'card' } }, { topic_id: '7', fr: 'card' }],
  ['by both', { query: { id: '7', topic_id: '8', topic_type: '2' } }, { topic_id: '8', type: '2' }],
  ['beside the query', { topic_id: 9, query: { topic_id: '8', component: 'X' } }, { topic_id: 9 }],
])('a topic that the route names %s is the one whose posts are asked for', (_how, route, asked) => {
  const req = route as Partial<RouteRecord>
  expect(headerRequest(req)).toMatchObject(asked)
  // No sort is passed, so this also pins the default of 'hot'.
  expect(feedsRequest(req, {})).toMatchObject({ ...asked, sort_type: 'hot' })
  expect(headerRequest(req)).not.toHaveProperty('component')
})

test('a route that says beside its query that the topic is about no product has the last word', () => {
  // 0 is a real value here, so ai_product must not go through a falsy fallback such as the one
  // topic_id has.
  expect(headerRequest({ ai_product: 0, query: { ai_product: '1' } }).ai_product).toBe(0)
})

test.each([
  [undefined, 0, true],
  [5, 0, true],
  [6, 1, false],
  [14, 1, false],
  [15, 2, false],
])('with %s posts the member is asked to write at once, later or not at all', (total_feed_count, type, isShown) => {
  const store = new GlobalTopicDetailStore()
  store.onLoadList({ total_feed_count })
  // The first count decides. After 15 posts the type stays 2 although this later load reports 0.
  store.onLoadList({ total_feed_count: 0 })
  expect([store.$publishTipType, store.$publishTipVisible]).toEqual([type, isShown])
})

test('the text of a post goes with its title, in either kind', () => {
  // With style1 present the outer text is ignored, so 丙 must not appear.
  expect(textOf({ style1: { text: '甲', title: '乙' }, text: '丙' })).toBe('甲乙')
  expect(textOf({ text: '甲' })).toBe('甲')
})

test('posts of both kinds may share a number; a refresh begins anew, and an empty topic is asked once', async () => {
  // The third entry repeats both number and kind of the first and is dropped. The second shares
  // only the number, so two entries remain.
  let data: object[] = [{ id: 1, style1: {} }, { id: 1 }, { id: 1, style1: {} }]
  let asked = 0
  startHost({
    answer(path, reply) {
      if (!path.includes('gtopic_feeds')) return reply
      asked += 1
      return { result: 'ok', data, remain: 0 }
    },
  })
  const store = new GlobalTopicFeedListStore()
  await store.getData()
  expect(store).toMatchObject({ page: 1, list: [{ style1: {} }, { id: 1 }], loaderStatus: 'success' })

  data = []
  // Not awaited yet, because the next check reads what the store sets before the reply arrives.
  const refreshed = store.getData(undefined, true)
  expect(store).toMatchObject({ page: 0, list: [], loaderStatus: 'loading' })
  await refreshed
  // After an empty reply this call must send nothing: asked stays at 2, one for the first load and
  // one for the refresh.
  await store.getData()
  expect([store.loaderStatus, asked]).toEqual(['empty', 2])
})

test('of two loads the later one counts, and neither undoes what the member follows meanwhile', async () => {
  // Holds the resolvers of the pending header requests in order of arrival, so the test can answer
  // them in reverse.
  const waiting: ((reply: object) => void)[] = []
  startHost({
    answer: (path, reply) =>
      path.includes('gtopic_header') ? new Promise<object>(resolve => waiting.push(resolve)) : reply,
  })
  const store = new GlobalTopicDetailStore()
  const first = store.setRequestExtra({ topic_id: 7 })
  // Waiting here ensures that index 0 belongs to topic 7 and index 1 to topic 38.
  await expect.poll(() => waiting).toHaveLength(1)
  const second = store.setRequestExtra({ topic_id: 38 })
  await expect.poll(() => waiting).toHaveLength(2)

  await followTopicApi(true, 38)
  const heard = vi.fn()
  const stop = topicFollowed.hear(heard)
  // The follow has to be announced before a header reply is let go, otherwise the reply would not
  // be the staler of the two.
  await expect.poll(() => heard.mock.calls).toHaveLength(1)
  stop()
  // This reply still says 0 for is_followed, yet the member's own follow has to survive it.
  waiting[1]?.({ result: 'ok', data: { id: 38, is_followed: 0 } })
  await second
  // The superseded request fails last, and its error must not replace the success of topic 38.
  waiting[0]?.({ result: 'error', error_msg: '网络出错' })
  await first
  expect(store).toMatchObject({ $status: 'success', $header_data: { id: 38, is_followed: true } })
})
