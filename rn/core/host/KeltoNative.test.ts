/*
 * Checks the wrapper around the host's module: which native method a call ends in, how arguments
 * are handed over, and what becomes of failures. Each test starts a host whose log records what
 * reached it, and some put methods of their own on the native module afterwards, which the wrapper
 * still finds, as it looks them up by name at the call.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KeltoNative } from '@/core/host/KeltoNative'

const calls = ({ log }: ReturnType<typeof startHost>) =>
  log.entries.map(({ title, detail }) => [title, ...(detail as unknown[])])

// Each row has the page, the methods that the host lacks, and the one call expected. With the
// animation disabled and no `closePage`, page 7 falls back to `close_self`; without an id only
// `close` is left.
test.each([
  [{}, [], ['close']],
  [{ react_id: '7' }, [], ['close_self', '7']],
  [{ react_id: '7' }, ['close_self'], ['close']],
  [{ react_id: '7', animation_disabled: true }, [], ['closePage', '7', false]],
  [{ react_id: '7', animation_disabled: true }, ['closePage'], ['close_self', '7']],
  [{ animation_disabled: true }, [], ['close']],
])('closing %j on a host without %j: %j', (page, without, call) => {
  const host = startHost({ without })
  KeltoNative.close2(page)
  expect(calls(host)).toEqual([call])
})

test('a page without an argument closes the one in front, and a view without a handle is not registered', () => {
  const host = startHost()
  KeltoNative.close2()
  KeltoNative.main_scroll_view_tag('7')
  KeltoNative.main_scroll_view_tag('7', 3)
  expect(calls(host)).toEqual([['close'], ['main_scroll_view_tag', '7', 3]])
})

test('callers by name hand records over as text, and skip what cannot be called', () => {
  const probe = vi.fn()
  Object.assign(NativeModules.KeltoNative, { probe })
  Object.assign(NativeModules.KeltoNativeFeed, { probe })
  // Null counts as an object and so becomes the text 'null', while undefined goes through as it
  // is.
  KeltoNative.CallNative('probe')(1, 'a', { b: 2 }, [3], null, undefined, true)
  KeltoNative.CallFeedNative('probe')('feed')
  KeltoNative.CallNative('probe', { supported: false })('unsupported')
  KeltoNative.CallNative('missing')('missing')
  expect(probe.mock.calls).toEqual([[1, 'a', '{"b":2}', '[3]', 'null', undefined, true], ['feed']])
})

const fail = () => {
  throw new Error('broken')
}

test('a method that fails is reported for the developers, and its caller hears nothing', async () => {
  const { log } = startHost()
  // One method throws at once and the other rejects later, so both ways of failing are covered;
  // the later one is why the log is polled.
  const rejects = () => Promise.reject({ message: 'locked' })
  Object.assign(NativeModules.KeltoNative, { toast: fail, saveJson: rejects })
  expect([KeltoNative.toast?.('a'), KeltoNative.saveJson?.('a', '1')]).toEqual([undefined, undefined])

  const reported = (error_from: string, message: string) => ({ error_from, error: { message } })
  await expect
    .poll(() => log.entries.map(({ detail }) => detail))
    .toMatchObject([reported('host toast', 'broken'), reported('host saveJson', 'locked')])
})

test('a log that fails itself is not told of it for ever', () => {
  startHost()
  const log = vi.fn(fail)
  NativeModules.KeltoNative.log_v2_track_event = log
  KeltoNative.log_v2_track_event?.('a', '{}')
  // The first failure is reported through the same method as 'catch_error'. That fails too, and
  // must end there, or the two would call each other endlessly.
  expect(log.mock.calls.map(([name]: unknown[]) => name)).toEqual(['a', 'catch_error'])
})

// The rejection reaches the caller untouched, and the log stays empty, unlike with the other
// methods.
test('a request that fails is for its sender to know', async () => {
  const { log } = startHost()
  NativeModules.KeltoNative.sendRequest = () => Promise.reject(new Error('offline'))
  await expect(KeltoNative.sendRequest?.('a', '{}')).rejects.toThrow('offline')
  expect(log.entries).toEqual([])
})
