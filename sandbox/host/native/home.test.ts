/*
 * Opens routes and screens on a test host and checks which pages stand, which tabs stay alive and
 * which events the pages hear. The tests follow pages by `react_id`, numbered in the order of
 * opening, so an added or removed `open` shifts the numbers expected after it.
 */
import { expect, test } from 'vitest'
import { createTestHost, nextTask } from './testHost'

function openHome() {
  const test = createTestHost()
  // Each call empties the whole list of events, those of other names included, so it tells only
  // what came since the last call.
  const heard = (event: string) => test.events.splice(0).filter(({ name }) => name === event)
  return { ...test, heard, ids: () => test.host.pages.tabs.map(({ react_id }) => react_id) }
}

test.each([
  ['101', 'MainFeedListV7', '推荐'],
  ['701', 'MainFeedListV7', '推荐'],
  ['700', 'CompanyCircle', '同事圈'],
  ['6', 'NetworkPage', '人脉'],
  ['4', 'SeekerJobIndex', '求职'],
  ['402', 'RecruiterIndex', '招人'],
  ['3', 'vornkelto://home?hosttype=3', '消息'],
  ['what', 'MainFeedListV7', '推荐'],
])('the home route with the number %s leads to %s, over whatever was opened first', (hosttype, target, title) => {
  const { host } = openHome()
  host.open('FeedDetailPage?id=1')
  host.open('FeedDetailPage?id=2')
  host.open(`vornkelto://home?hosttype=${hosttype}`)
  // The message tab has no registered screen, so its target is the route itself. `what` is not a
  // number and falls back to the first tab.
  expect(host.pages.pages).toMatchObject([{ target, tab: { title } }])
})

test('a page in a tab stays while others are in front, and refreshes when asked', () => {
  const { host, heard, ids } = openHome()
  host.open('vornkelto://home?hosttype=701&refresh=1')
  // The tab is opened here for the first time, so `refresh=1` raises no event.
  expect(heard('refresh_page')).toEqual([])
  host.open('vornkelto://home?hosttype=700')
  host.open('FeedDetailPage?id=1')
  expect(ids()).toEqual(['2', '1'])
  // No event has this name: the call only throws away what the openings above raised.
  heard('')

  host.open('vornkelto://home?hosttype=101&refresh=1')
  // Page 1 comes back to the front instead of being made again, and the detail page, which took
  // number 3, is gone.
  expect(ids()).toEqual(['1', '2'])
  expect(host.pages.pages).toHaveLength(1)
  // The route said 101, but the event carries 701, the first number of that tab.
  expect(heard('refresh_page')).toEqual([{ name: 'refresh_page', data: { hosttype: 701, react_id: '1' } }])

  // By its name, as a developer opens it, a screen begins anew.
  host.open('MainFeedListV7')
  expect(ids()).toEqual(['4', '2'])
  expect(heard('action.to.rn.lifecircle').map(({ data }) => `${data.react_id} ${data.tag}`)).toEqual([
    '1 onHostPause',
    '1 onHostDestroy',
    '4 onHostResume',
  ])
})

test('the sign of a refresh turns until the page says how it went', async () => {
  const { host, KeltoNative } = openHome()
  host.open('vornkelto://home')
  const tell = async (name: string, fields: object) => {
    // Channel 1 sets only the native application's bit, so the host hears the message and does not
    // pass it on to the pages.
    KeltoNative.sendBroadcastAtChannel?.(1, name, JSON.stringify(fields))
    await nextTask()
    return host.refresh
  }
  expect(await tell('page_refresh_start', { hosttype: 701 })).toMatchObject({ running: 701, tips: '' })
  const done = { hosttype: 701, tips: '加载成功' }
  expect(await tell('page_refresh_complete', done)).toMatchObject({ running: undefined, tips: '加载成功' })
})
