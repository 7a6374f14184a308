import type { WebPages } from './WebButton'

const pages: WebPages = {
  'contact/add_comment': [
    {
      text: '写一条评价',
      ask: ({ id = '' }) => `sdk/profile/add_evaluation?dstu=${id}`,
      tell: () => ({ action: 'comment_list_changed' }),
    },
  ],
}

export default pages
