import type { WebPages } from './WebButton'

const pages: WebPages = {
  'contact/add_comment': [
    {
      text: '写一条评价',
      ask: ({ dstu = '' }) => `sdk/profile/add_evaluation?dstu=${dstu}`,
      tell: () => ({ action: 'comment_list_changed' }),
    },
  ],
}

export default pages
