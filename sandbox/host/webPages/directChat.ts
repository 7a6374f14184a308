/*
 * Offers two send buttons that ask the same address. They differ in the `canSendDc` of the news,
 * which goes out only after an ok reply.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'jobs/b/new_direct_chat': [
    {
      text: '发送',
      ask: ({ u2 = '' }) => `sdk/jobs/new_direct_chat/send?u2=${u2}`,
      tell: ({ u2 }) => ({ action: 'new_direct_chat_send_success', data: { uid: u2, canSendDc: true } }),
    },
    {
      text: '发送今天最后一条',
      ask: ({ u2 = '' }) => `sdk/jobs/new_direct_chat/send?u2=${u2}`,
      tell: ({ u2 }) => ({ action: 'new_direct_chat_send_success', data: { uid: u2, canSendDc: false } }),
    },
  ],
}

export default pages
