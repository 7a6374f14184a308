import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { setDate } from '@/core/storage/memberMarks'
import {
  type GeneralCircle,
  getList,
  load,
  refreshCircleList,
} from '@/page/content/circle/general/generalCircleActions'

const params = { general_circle_id: 5, uid: 1001, page: 0 }
const posts = { data: [{ id: 1 }, { card_type: 'circle_banner' }, { id: 2 }], remain: 1, is_followed: 1 }
const day = 86_400_000

test.each([
  ['never closed', undefined, 3],
  ['closed today', 0, 2],
  ['closed yesterday', day, 3],
  ['closed a week ago', 7 * day, 3],
])('banners that were %s', async (_, ago, count) => {
  startHost({ answer: () => ({ result: 'ok', ...posts }) })
  // The mark is read under the circle's id and the member's, here 5 and 1001, so it has to match
  // `params`.
  if (ago !== undefined) setDate('circle_banner_5_1001', new Date(Date.now() - ago))
  const { list, ...rest } = await getList(params)
  expect(list).toHaveLength(count)
  expect(rest).toMatchObject({ remain: 1, is_followed: 1 })
})

/**
 * Has no `errorCode` or `errorMsg` at first; `load` adds them on failure.
 */
const circle = (loadPageData: GeneralCircle['loadPageData']): GeneralCircle => ({
  loaderStatus: 'success',
  loadPageData,
})
/**
 * The code is text here, and `load` turns '30404' into the number 30404.
 */
const failure = { msg: '圈子已关闭', message: '圈子已关闭', err_code: '30404' }

test('a refreshed circle answers its list, and is recorded', async () => {
  const { log } = startHost()
  const list = await refreshCircleList(
    circle(async () => ({ general_list: posts })),
    params,
  )
  expect(list).toMatchObject({ list: posts.data, remain: 1, is_followed: 1 })
  await vi.waitFor(() => expect(JSON.stringify(log.entries)).toContain('gossip_circle_show'))
})

// An error without a message of its own falls back to 刷新失败, which the second case shows.
test.each([
  [failure, '圈子已关闭'],
  [{}, '刷新失败'],
])('a failed refresh ends the spinner of the host and is passed on', async (error, tips) => {
  const { log } = startHost()
  await expect(
    refreshCircleList(
      circle(() => Promise.reject(error)),
      params,
    ),
  ).rejects.toBe(error)
  // Both the host's sign and its tab, `circleTab` 700, must be in what was sent, together with the
  // tip.
  const sent = JSON.stringify(log.entries)
  for (const part of ['page_refresh_complete', '700', tips]) expect(sent).toContain(part)
})

test('a circle that does not load leaves its reason in the store', async () => {
  const store = circle(() => Promise.reject(failure))
  await expect(load(store, params)).rejects.toBe(failure)
  expect(store).toMatchObject({ loaderStatus: 'error', errorCode: 30404, errorMsg: '圈子已关闭' })
})

test('a circle that has nothing to load answers nothing', () => {
  const store = circle(() => undefined)
  // The elements are evaluated from left to right. `load` sets 'loading' before it asks
  // `loadPageData`, so the status read last is no longer 'success', and nothing sets it back.
  expect([load(store, params), refreshCircleList(store, params), store.loaderStatus]).toEqual([
    undefined,
    undefined,
    'loading',
  ])
})
