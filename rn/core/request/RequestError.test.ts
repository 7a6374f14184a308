/*
 * Checks which text err_to_msg picks from a failure: Chinese wording passes through, while the
 * words of a parser or platform give way to the fallback.
 */
import { expect, test } from 'vitest'
import { err_to_msg } from '@/core/request/RequestError'

test.each([
  ['a text', '网络异常', '网络异常'],
  ['a request error', { msg: '昵称已被占用', err_code: 3 }, '昵称已被占用'],
  ['an error with two texts', { msg: 'busy', message: '服务繁忙' }, '服务繁忙'],
  ['a body that is no JSON', { msg: 'Unexpected token <', err_code: 200, responseText: '<html>' }, '请求失败'],
  ['a lost connection of the host', { msg: '网络连接失败', responseText: '' }, '网络连接失败'],
  ['a lost connection of the platform', new TypeError('Failed to fetch'), '请求失败'],
  ['nothing', undefined, '请求失败'],
])('%s is told in Chinese', (_, error, text) => {
  expect(err_to_msg(error)).toBe(text)
})

test('for a refusal without a reason the caller has better words', () => {
  // The second text only starts with unknownText and goes on to quote the reply, so the prefix
  // alone must bring the caller's words.
  for (const msg of ['请求失败', '未知错误: {"result":"error"}'])
    expect(err_to_msg({ msg, err_body: { result: 'error' } }, '稍后再试')).toBe('稍后再试')
})
