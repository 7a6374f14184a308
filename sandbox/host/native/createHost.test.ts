/*
 * Drives a complete test host through the native methods that a page would call, and compares what
 * pages are told, which pages are open and what callbacks receive. Many native calls take effect
 * only after the current task, so several tests first check that nothing has happened, wait with
 * nextTask and look again. Opening a page on the host directly acts at once.
 */
import { expect, test, vi } from 'vitest'
import { toJson } from '@/core/host/Json'
import { createApi } from '../../api/api'
import { createTestHost, nextTask } from './testHost'

const nothing = () => {}

test('each page hears when it leaves or returns to the front, and when it is closed', async () => {
  const { host, events, KeltoNative } = createTestHost()
  // Takes the events out of the list, so each call reports only what came since the one before. A
  // pause with the background flag reads as "all".
  const heard = () =>
    events
      .splice(0)
      .filter(({ name }) => name === 'action.to.rn.lifecircle')
      .map(({ data }) => `${data.react_id} ${data.tag}${data.background ? ' all' : ''}`)
  host.open('First')
  host.open('Second')
  host.open('Third')
  // The page in front is paused before the new one resumes, so two pages are never in front
  // together.
  expect(heard()).toEqual(['1 onHostResume', '1 onHostPause', '2 onHostResume', '2 onHostPause', '3 onHostResume'])

  // A covered page closes without a change in front.
  KeltoNative.close_self?.('2')
  expect(heard()).toEqual([])
  await nextTask()
  expect(heard()).toEqual(['2 onHostDestroy'])
  // Page 2 lay under page 3, so nothing moves out of sight and no page is kept as leaving.
  expect(host.pages.leaving).toBeUndefined()

  KeltoNative.close?.()
  await nextTask()
  expect(heard()).toEqual(['3 onHostPause', '3 onHostDestroy', '1 onHostResume'])
  expect(host.pages.leaving?.target).toBe('Third')

  // The bottom page stays.
  KeltoNative.closePage?.('1', false)
  KeltoNative.close?.()
  await nextTask()
  expect(host.pages.pages.map(page => page.target)).toEqual(['First'])

  // The host as a whole goes out of sight: the page is paused, but not destroyed.
  host.pages.setInFront(false)
  expect(heard()).toEqual(['1 onHostPause all'])
})

test('every page hears where the member goes', async () => {
  const { host, events, KeltoNative } = createTestHost()
  const moves = () =>
    events
      .splice(0)
      .filter(({ name }) => name === 'action.to.webview')
      .map(({ data }) => data)
  host.open('JobIndex')
  host.open('vornkelto://messagebox?id=1005&mid=7')
  const job = { kt_page_name: 'job_index', kt_page_type: 'rn' }
  const chat = { kt_page_name: 'im_message_box_page', kt_page_type: 'native', id: '1005', mid: '7' }
  // Two openings make one move, because the first has no page to come from. Values from the
  // route's query are text, hence '1005' and '7'.
  expect(moves()).toEqual([{ src_page: 'job_index', from_page: job, to_page: chat }])

  KeltoNative.close?.()
  await nextTask()
  expect(moves()).toEqual([{ src_page: 'im_message_box_page', from_page: chat, to_page: job }])
})

test('a screen gets what the opening page hands over', async () => {
  const { host, KeltoNative } = createTestHost()
  const done: string[] = []
  KeltoNative.open_schema_v2?.('1', 'vornkelto://rct?component=A&id=3', '{"feed":{"id":3}}', () => done.push('A'))
  KeltoNative.open_rn_page?.('{"component":"B","id":3,"transparent":1}')
  // Neither way of opening has acted yet, and the callback waits as well.
  expect([host.pages.pages, done]).toEqual([[], []])

  await nextTask()
  expect(done).toEqual(['A'])
  // A route keeps its query apart from the data handed over, and its id is the text '3'. The JSON
  // form puts its fields straight into req, where id stays a number.
  expect(host.pages.pages.map(({ target, req, transparent }) => ({ target, req, transparent }))).toEqual([
    { target: 'A', req: { component: 'A', query: { id: '3' }, data: { feed: { id: 3 } } }, transparent: false },
    { target: 'B', req: { component: 'B', id: 3, transparent: 1 }, transparent: true },
  ])
})

test('a broadcast reaches the pages after the current task, if it is meant for them', async () => {
  const { events, KeltoNative, log } = createTestHost()
  // The data is JSON text within JSON text, so a receiver has to read it twice.
  const message = (tag: string) => JSON.stringify({ action: 'broadcast_to_content', data: JSON.stringify({ tag }) })
  KeltoNative.send_broadcast?.('broadcast_to_webview', message('feed_deleted'))
  KeltoNative.send_broadcast?.('resume_seen', message('other'))
  // The channel is made of bits, and here the bit 2 decides whether pages are reached: 1 | 4 is 5
  // and lacks it, 2 | 4 is 6 and has it.
  KeltoNative.sendBroadcastAtChannel?.(1 | 4, 'not_for_pages', '{}')
  KeltoNative.sendBroadcastAtChannel?.(2 | 4, 'for_pages', { id: 3 })
  expect(events).toEqual([])
  // The log is written at once, and also lists the broadcast that no page gets.
  expect(log.entries.map(entry => entry.title)).toEqual(['feed_deleted', 'other', 'not_for_pages', 'for_pages'])

  await nextTask()
  // What was sent as broadcast_to_webview arrives as its inner data alone. The one sent under
  // another name arrives with its envelope, the data in it still text.
  expect(events).toEqual([
    { name: 'action.to.webview', data: { tag: 'feed_deleted' } },
    { name: 'action.to.webview', data: JSON.parse(message('other')) },
    { name: 'for_pages', data: { id: 3 } },
  ])
})

test.each([
  ['vornkelto://modify_phone', 1],
  ['vornkelto://clearbadge', 1],
  ['vornkelto://rct?component=A', 1],
  // The app has a page of its own for it.
  ['vornkelto://feedvideo', 0],
  ['otherapp://pay', 0],
])('asked whether it knows %s, the host answers %i', async (route, support) => {
  const { KeltoNative } = createTestHost()
  const answer = vi.fn()
  KeltoNative.is_support_schema?.('1', route, answer)
  await nextTask()
  expect(answer).toHaveBeenCalledWith(JSON.stringify({ support }))
})

test('counts that the member has seen are gone for every page, and no page opens for that', () => {
  const { host, events } = createTestHost()
  host.open('vornkelto://clearbadge?badges_type=company_tab&badges_uptime=1')
  // There is no wait before this: the route raises its event at once, with 0 for the badge that it
  // names.
  expect(events).toMatchObject([{ name: 'push.badge.change', data: { company_tab: 0 } }])
  expect(host.pages.pages).toEqual([])
})

test('what is taken away is absent, and still listed', () => {
  const { host, KeltoNative, KeltoNativeFeed } = createTestHost({ without: ['toast', 'previewImages2'] })
  // Tested with "in", since a method that is present but undefined would still be found that way.
  expect('toast' in KeltoNative || 'previewImages2' in KeltoNativeFeed).toBe(false)
  expect(KeltoNative.close).toBeTypeOf('function')
  expect(host.methods).toEqual(expect.arrayContaining(['toast', 'previewImages2', 'sendRequest']))
})

test('texts are one store under all its names, records another', async () => {
  const { KeltoNative } = createTestHost()
  const answers: unknown[][] = []
  const answer = (...values: unknown[]) => answers.push(values)
  KeltoNative.saveJson?.('key', '{"a":1}')
  KeltoNative.getCacheData?.('key', answer)
  KeltoNative.getData?.('key', answer)
  KeltoNative.saveData?.('key', { b: 2 })
  KeltoNative.getData?.('key', answer)
  KeltoNative.delData?.('key')
  KeltoNative.getData?.('key', answer)
  KeltoNative.getCache?.('key', answer)
  expect(answers).toEqual([])

  await nextTask()
  // Answers keep the order of the calls, and each sees the store as it was at its turn: no record,
  // then the saved one, then none again. Deleting the record leaves the text under the same key
  // alone. A missing record gives 'EmptyData' as the first value, where a found one gives null.
  expect(answers).toEqual([
    ['{"a":1}'],
    ['EmptyData', undefined],
    [null, { b: 2 }],
    ['EmptyData', undefined],
    ['{"a":1}'],
  ])
})

test('a saved member takes the place of the one before, for every page', async () => {
  const { events, KeltoNative } = createTestHost()
  const answer = vi.fn()
  KeltoNative.updateMyInfo?.({ id: 1001, work_exp: [] }, true)
  KeltoNative.getMyInfo?.(answer)
  await nextTask()
  // Asked for in the same task as the update, the member is already the new one.
  expect(answer).toHaveBeenCalledWith(null, '{"id":1001,"work_exp":[]}')
  expect(events).toEqual([{ name: 'action.to.webview', data: { id: 1001, work_exp: [] } }])
})

test('a dialog closes, then answers, also to the second of two who ask the same; the back button leaves it', async () => {
  const { host, KeltoNative } = createTestHost()
  const open = () => host.overlays.shown.length
  const answers: unknown[] = []
  // Each answer notes how many dialogs are open as it runs, which shows whether its own has closed
  // by then.
  const ask = () =>
    KeltoNative.dialog_v5_a?.('提示', '重新登录', '', false, '', '确定', nothing, () => answers.push(open()))
  ask()
  ask()
  await nextTask()
  host.back()
  expect(open()).toBe(2)

  for (const dialog of host.overlays.shown) {
    if (dialog.kind !== 'dialog') throw new Error('No dialog')
    expect(dialog.buttons.map(button => button.text)).toEqual(['确定'])
    host.overlays.close(dialog, dialog.buttons[0]?.onPress)
  }
  // One dialog is left at the first answer and none at the second; answering before closing would
  // give 2 and 1.
  expect(answers).toEqual([1, 0])
})

test('a friendship changes as the menu says, and friends are sorted without those who are none', async () => {
  // The host gets the sandbox's own api here, so that the list read at the end can reflect the
  // change made through the menu.
  const { host, KeltoNative, events } = createTestHost({}, createApi().request)
  const sorted = () => new Promise<string[]>(answer => KeltoNative.sortFriends?.([], 'active', answer))
  expect(await sorted()).toHaveLength(8)

  const menu = { 0: { t: '解除', type: 200_004 } }
  KeltoNative.change_friend_level?.(toJson({ id: 1016, ktid: '1016' }), 1, toJson(menu))
  await nextTask()
  const [sheet] = host.overlays.shown
  if (sheet?.kind !== 'sheet') throw new Error('No menu')
  sheet.options[0]?.onPress?.()
  // The press starts requests that may take more than one task, so the event is polled for. Only
  // after it is the list read again, as 1016 could still be in it before.
  await expect.poll(() => events.at(-1)?.data).toEqual({ id: 1016, ktid: '1016' })
  expect(await sorted()).not.toContain('1016')
})
