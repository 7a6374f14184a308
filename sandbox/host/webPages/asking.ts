/*
 * Asks for an answer to be added, then tells all pages the question's new figures from the reply.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  AskingDetailPage: [
    {
      text: '写一个回答',
      ask: ({ id = '' }) => `asking/answer?id=${id}`,
      tell: ({ id }, { feeds_count, is_my_concern }) => ({
        action: 'broadcast_to_content',
        data: { tag: 'asking_action_changed', id, feeds_count, is_my_concern },
      }),
    },
  ],
}

export default pages
