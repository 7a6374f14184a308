/*
 * Checks which requests the ad pings and the slot query send, and with what in them. `fetch` is
 * replaced by a mock that records addresses and fails, so the ping tests judge what was asked and
 * not what came back. Tests that need a host start one first, and the slot test reads the queries
 * through the host's `answer`.
 */
import { startHost } from '@test/startHost'
import type { GestureResponderEvent, View } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { getAdData } from '@/page/ad/getAdData'
import { handleAdPing } from '@/page/ad/handleAdPing'
import { getCoordinate, getShakePing } from '@/page/ad/touchPings'
import { adBatchPing, adPing } from '@/page/post/ad/adPing'
import { adsParams, loadAdsParams } from '@/page/post/ad/adsParams'

const requests = vi.fn<typeof fetch>()
// The reset also drops the recorded calls; without it `asked` would return addresses of earlier
// tests.
beforeEach(() => {
  requests.mockReset().mockRejectedValue(new TypeError('Failed to fetch'))
  globalThis.fetch = requests
})
const asked = () => requests.mock.calls.map(([url]) => String(url))

const site = 'https://ads.example/'
const track = (event: number, ...names: string[]) => ({ event, urls: names.map(name => site + name) })

test('an event is told to its last entry, and never of an ad that has ended', () => {
  // Event 4 stands twice, and its last entry wins: `b` and `c` are asked for, `a` is not. Of the
  // six calls the first two send this pair. The next two give an end that has passed, in
  // milliseconds and in seconds, and the last two have no address to ask for.
  const list = [track(4, 'a'), track(5), track(4, 'b', 'c')]
  handleAdPing(4, list)
  handleAdPing('4', list, Date.now() + 1000)
  handleAdPing(4, list, Date.now() - 1000)
  handleAdPing(4, list, Date.now() / 1000 - 1)
  handleAdPing(5, list)
  handleAdPing(15, undefined)
  expect(asked()).toEqual(['b', 'c', 'b', 'c'].map(name => site + name))
})

test('of the routes in a list only records of the host are opened', () => {
  const { log } = startHost()
  // Set after `startHost`, so that the mock is in place whatever the host has put there.
  globalThis.fetch = requests
  const urlArray = ['vornkelto://pingv2?event=ad', 'vornkelto://logout', `${site}a`]
  adBatchPing({ urlArray, context: { react_id: '3', webviewUserAgent: 'web view' } })
  adPing({ url: 'vornkelto://logout' })
  expect(log.entries.map(({ detail }) => detail)).toEqual([expect.arrayContaining(['vornkelto://pingv2?event=ad'])])
  adPing({ url: `${site}b` })
  // No `context` is given for `b`, so the agent of the device stands in for that of the web view.
  const asDevice = { 'user-agent': 'Dalvik/2.1.0 (Linux; U; Android 13; development)' }
  expect(requests.mock.calls).toEqual([
    [`${site}a`, { method: 'GET', headers: { 'user-agent': 'web view' } }],
    [`${site}b`, { method: 'GET', headers: asDevice }],
  ])
})

test('without a web view an iPhone names itself', () => {
  startHost({ platform: 'ios' })
  globalThis.fetch = requests
  adPing({ url: `${site}a` })
  const headers = { 'user-agent': 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X)' }
  expect(requests.mock.lastCall).toEqual([`${site}a`, { method: 'GET', headers }])
})

test('a press is told with its place in the view, a shake with its force', () => {
  // The view is 300 by 80.4 and starts at 20, 100 on the page. A press at 50, 130.2 is thus 30,
  // 30.2 inside it, sent as 30 and 30, and the height as 80. Without a press the place is 0, 0.
  // Placeholders match in either case, and unknown ones such as `__TS__` stay.
  const view = { measure: (done: (...box: number[]) => void) => done(0, 0, 300, 80.4, 20, 100) } as unknown as View
  const event = { nativeEvent: { pageX: 50, pageY: 130.2 } } as GestureResponderEvent
  const entry = track(5, '?x=__KT_DX__&up=__kt_ux__&y=__KT_DY__&w=__KT_WIDTH__&h=__KT_HEIGHT__&other=__TS__')
  getCoordinate(entry, view, 0, undefined, event)
  getCoordinate(entry, view)
  // Forces are sent as rounded hundredths: 1.256 becomes 126 and -0.005 becomes 0. The third is
  // left out and goes as -99900.
  getShakePing(track(5, '?__X_MAX_ACC__/__y_max_acc__/__Z_MAX_ACC__'), undefined, 1.256, -0.005)
  expect(asked()).toEqual([
    `${site}?x=30&up=30&y=30&w=300&h=80&other=__TS__`,
    `${site}?x=0&up=0&y=0&w=300&h=80&other=__TS__`,
    `${site}?126/0/-99900`,
  ])
})

test('slots are asked for with the facts of the device, and without the page of the caller', async () => {
  const paths: URLSearchParams[] = []
  startHost({
    answer(path, reply) {
      paths.push(new URLSearchParams(path.split('?')[1]))
      return reply
    },
  })
  await loadAdsParams()
  expect(adsParams).toMatchObject({ country: 'CN', wx_api_ver: '-1', boot_mark: '' })

  // `paths[0]` must be this request, so loading the parameters before it may not ask the host for
  // anything.
  const { ad_list } = await getAdData({ z: 27, context: { auth_info: {} }, extra: 'a' })
  expect(ad_list).toHaveLength(1)
  expect(Object.fromEntries(paths[0] ?? [])).toMatchObject({ z: '27', rt: 'rn', fid: '0', extra: 'a', country: 'CN' })
  expect(paths[0]?.has('context')).toBe(false)

  // A failed request resolves to an empty object and does not reject, so callers need no catch for
  // it.
  startHost({ mood: 'failing' })
  expect(await getAdData({ z: 27 })).toEqual({})
})
