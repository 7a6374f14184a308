/*
 * The first button only tells, with fixed sample data. The second asks for the `id`, which is the
 * last part of the path unless the query has one.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'contact/edit_all': [
    {
      text: '填写家乡和生日',
      tell: () => ({
        action: 'merge_user_info',
        data: { ht_province: '浙江', ht_city: '绍兴', birthday: '1997-3-8', email: 'newcomer@example.com' },
      }),
    },
  ],
  'contact/add_comment': [
    {
      text: '写一条评价',
      ask: ({ id = '' }) => `sdk/profile/add_evaluation?dstu=${id}`,
      tell: () => ({ action: 'comment_list_changed' }),
    },
  ],
}

export default pages
