/*
 * Runs `fetchFeeds` against a host with a fixed answer and a small redux store that notes its
 * actions, then opens the page itself. The order of the actions matters: `fetching` is there at
 * once, while `idle` and the posts follow the function's own answer.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { legacy_createStore } from 'redux'
import { expect, test, vi } from 'vitest'
import { fetchFeeds } from '@/page/content/feed/pages/live/fetchFeeds'

async function load(reply: object) {
  const asked: string[] = []
  startHost({
    answer(path) {
      asked.push(path)
      return reply
    },
  })
  const actions: unknown[][] = []
  const store = legacy_createStore((state = {}, { type, payload }: { type: string; payload?: unknown }) => {
    // Redux dispatches an action of its own when a store is made. It has no payload and so stays
    // out of the list.
    if (payload) actions.push([type, payload])
    return state
  })
  const context = { auth_info: { u: '1001', access_token: 't' }, req: { component: '', query: { id: '7' } }, store }
  const answer = await fetchFeeds({ context })
  return { answer, actions, asked }
}

const feeds = [{ id: 1, style1: {} }]

test.each([
  ['posts', { result: 'ok', feeds }, { result: 'ok', feeds }],
  ['an expired login', { result: 'error', error_code: 20002 }, {}],
])('a live room that answers %s takes its cover away after a moment', async (_, reply, shown) => {
  const { answer, actions, asked } = await load(reply)
  expect(answer).toEqual(shown)
  expect(asked).toEqual([expect.stringContaining('msg/v5/get_live_feeds?u=1001&access_token=t&room_id=7')])
  // The answer is already here, but the other two actions still wait for a timer, hence the
  // `waitFor` below.
  expect(actions).toEqual([['change_cover_loading', { feeds: 'fetching' }]])
  await vi.waitFor(() => expect(actions).toHaveLength(3))
  expect(actions.slice(1)).toEqual([
    ['change_cover_loading', { feeds: 'idle' }],
    ['normal_feeds', shown],
  ])
})

test('a live room that fails says so to its page alone', async () => {
  const { answer, actions } = await load({ result: 'error', error_msg: '直播已经结束' })
  expect(answer).toBeUndefined()
  // The cover changes after the message has been stored, so it is the last action. The caller gets
  // `undefined` instead of a rejection.
  expect(actions.at(-1)).toEqual(['change_cover_loading', { feeds: 'error' }])
})

test('the page of a room shows what was said', async () => {
  const page = await openPage('LiveRoomPage?id=1')
  await page.findAllByRole('button', { name: /^评论/ })
})

test('an expired login is not called silence', async () => {
  const page = await openPage('LiveRoomPage?id=1', { mood: 'expired' })
  await page.findByText('点击重试')
  // An empty reply would show these words; an expired login must offer a retry instead.
  expect(page.queryByText('还没有人发言')).toBeNull()
})
