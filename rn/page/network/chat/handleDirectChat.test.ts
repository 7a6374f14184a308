/*
 * Follows handleDirectChat from the server's reply to what the member sees: the input page with
 * its config, or a toast. Each row changes part of a reply that otherwise allows a greeting; its
 * outcome is an object for an opened page and a string for a toast.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { handleDirectChat } from '@/page/network/chat/handleDirectChat'

const limit = '已达到对方设置的每日联系上限'

test.each<[string, object, unknown]>([
  ['the last greeting', { greet: { last_greet: '你好', templates: [{ content: '早' }] } }, { template: '你好' }],
  ['a first one', { greet: { last_greet: '', templates: [{ content: '早' }] }, can_dc_chat: '1' }, { template: '早' }],
  ['no greeting', { greet: { templates: [] }, recruiter_dc_info: null }, { template: '', today_free_left: 0 }],
  ['a full day', { can_dc_chat: 0 }, limit],
  ['a reply without a word on it', { can_dc_chat: undefined }, limit],
  ['a failure', { result: 'error', error_code: 500, error_msg: '服务开小差了' }, '服务开小差了'],
])('with %s a chat opens, or a text says why not', async (_, change, outcome) => {
  const { pages, overlays } = startHost({
    // The row's change is spread last, so can_dc_chat: 0 or undefined wins over the 1 set before
    // it.
    answer: (path, reply) =>
      path.includes('direct_chat_data') ? { ...Object(reply), can_dc_chat: 1, ...change } : reply,
  })
  await handleDirectChat({ u: 1001, u2: 1002, from: 'webview#/search/contacts_all' })
  if (typeof outcome === 'string') await vi.waitFor(() => expect(overlays.toast?.text).toBe(outcome))
  else await vi.waitFor(() => expect(pages.front?.target).toBe('DirectChatInput'))
  // An opened page must also carry u2 and the source, which arrives as 'search' for
  // 'webview#/search/contacts_all'. For a string outcome config is false, and no page data is
  // expected.
  const config = typeof outcome === 'object' && { u2: 1002, from: 'search', ...outcome }
  expect(pages.front?.req.data).toEqual(
    config ? expect.objectContaining({ config: expect.objectContaining(config) }) : undefined,
  )
})
