/*
 * Runs the store against a host started by `startHost`, whose `answer` stands for the server. The
 * cases cover closed banners, a refresh that works or fails, and a first load that fails and is
 * tried again. Each makes a store of its own, so no loading flag carries over.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { setDate } from '@/core/storage/memberMarks'
import { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'

const params = { general_circle_id: 5, uid: 1001, page: 0 }
const posts = { data: [{ id: 1 }, { card_type: 'circle_banner' }, { id: 2 }], remain: 1, is_followed: 1 }
const day = 86_400_000

// Of three items one is a banner, so 2 are left when it is hidden. The days are compared by
// calendar, not by hours passed.
test.each([
  ['never closed', undefined, 3],
  ['closed today', 0, 2],
  ['closed yesterday', day, 3],
  ['closed a week ago', 7 * day, 3],
])('banners that were %s', async (_, ago, count) => {
  startHost({ answer: () => ({ result: 'ok', ...posts }) })
  // The key is built from `general_circle_id` 5 and `uid` 1001 in `params`; another key would
  // leave the banner in place.
  if (ago !== undefined) setDate('circle_banner_5_1001', new Date(Date.now() - ago))
  const { list, ...rest } = await new GeneralCircleStore().getList(params)
  expect(list).toHaveLength(count)
  expect(rest).toMatchObject({ remain: 1, is_followed: 1 })
})

test('a refreshed circle answers its list, and is recorded', async () => {
  const { log } = startHost({ answer: () => ({ result: 'ok', ...posts }) })
  const list = await new GeneralCircleStore().refreshCircleList(params)
  expect(list).toMatchObject({ list: [{ id: 1 }, {}, { id: 2 }], remain: 1, is_followed: 1 })
  await vi.waitFor(() => expect(JSON.stringify(log.entries)).toContain('gossip_circle_show'))
})

test('a failed refresh ends the spinner of the host and is passed on', async () => {
  const { log } = startHost({ answer: () => ({ result: 'error', error_code: 30404, error_msg: '圈子已关闭' }) })
  await expect(new GeneralCircleStore().refreshCircleList(params)).rejects.toMatchObject({ msg: '圈子已关闭' })
  const sent = JSON.stringify(log.entries)
  for (const part of ['page_refresh_complete', '700', '圈子已关闭']) expect(sent).toContain(part)
})

test('a circle that does not load leaves its reason in the store; of two taps on the retry one asks', async () => {
  let reply: object = { result: 'error', error_code: 30404, error_msg: '圈子已关闭' }
  const ask = vi.fn(() => reply)
  // Other requests, such as the topics for the editor after a success, are answered apart so that
  // `ask` counts loads of the circle alone.
  startHost({ answer: path => (path.includes('general_circle_feeds') ? ask() : { result: 'ok' }) })
  const store = new GeneralCircleStore()
  await expect(store.load(params)).rejects.toMatchObject({ msg: '圈子已关闭' })
  expect(store).toMatchObject({ loaderStatus: 'error', errorCode: 30404, errorMsg: '圈子已关闭' })
  // Forgets the failed first load, so that the count of 1 below is about the retry.
  ask.mockClear()
  reply = { result: 'ok', ...posts }
  const again = store.load(params)
  // `isLoading` is set before the first request is awaited, so a second call in the same tick
  // already gets undefined.
  expect(store.load(params)).toBeUndefined()
  await again
  expect(ask).toHaveBeenCalledTimes(1)
  // The reply has no `tab_config`, so the store falls back to its single tab.
  expect(store).toMatchObject({ loaderStatus: 'success', tabConfig: { renderTabs: [{ id: 'gossips' }], isNewTab: 0 } })
})
