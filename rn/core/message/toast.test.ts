/*
 * Covers the throttled toast and the two error handlers by the notes that the host logs. The
 * handlers share one path to the text, so each failure must read the same from both.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { toastThrottle } from '@/core/message/toast'
import { toast_error_handler, toast_error_handler_with_throw } from '@/core/message/toast_error_handler'

test('a message that is still in sight is not shown again; another one is', () => {
  const { log } = startHost()
  // Only the last text is remembered. The second call is dropped, the third replaces the
  // remembered text, and so the fourth shows again although its first showing is well within 2000
  // ms.
  for (const text of ['开启成功', '开启成功', '关闭成功', '开启成功']) toastThrottle(text)
  expect(log.entries.map(({ note }) => note)).toEqual(['开启成功', '关闭成功', '开启成功'])
})

test.each([
  ['席位已被回收', '席位已被回收'],
  [{ msg: '服务繁忙', message: 'busy' }, '服务繁忙'],
  [new Error('请求超时'), '请求超时'],
  [undefined, '请求失败'],
  ['未知错误: {"result":"error"}', '请求失败'],
])('the failure %o is shown as "%s"', (error, text) => {
  const { log } = startHost()
  toast_error_handler(error)
  expect(() => toast_error_handler_with_throw(error)).toThrow()
  expect(log.entries.map(({ note }) => note)).toEqual([text, text])
})

test('a slip in the code is reported, and not told as a refusal', async () => {
  const { log } = startHost()
  vi.spyOn(console, 'error').mockReturnValue()
  toast_error_handler(new TypeError('undefined is not a function'))
  // The report arrives later. Waiting for it first gives the check for a missing toast its
  // meaning.
  await expect.poll(() => log.entries.map(({ title }) => title).join()).toContain('catch_error')
  expect(log.entries.filter(({ note }) => note === '请求失败')).toEqual([])
})
