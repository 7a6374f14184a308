/*
 * Offers saving and deleting for two profile pages, each asking the demo API and then telling the
 * other pages.
 */
import type { WebPages } from './WebButton'

const pages: WebPages = {
  'contact/edit_atlas': [
    {
      text: '保存新标题',
      // Without a `uuid` in the query, `work-new` is sent.
      ask: ({ uuid = 'work-new' }) =>
        `sdk/profile/atlas/save?uuid=${uuid}&title=${encodeURIComponent('深夜食堂的灯箱')}`,
      // The work comes from the reply, whereas deletions pass on the id from the query.
      tell: (_query, { work }) => ({ action: 'contact_atlas_change', data: work }),
    },
    {
      text: '删除',
      ask: ({ uuid = '' }) => `sdk/profile/atlas/delete?uuid=${uuid}`,
      tell: ({ uuid }) => ({ action: 'contact_atlas_delete', data: { uuid } }),
    },
  ],
  'contact/edit_course': [
    {
      text: '删除',
      ask: ({ course_id = '' }) => `sdk/profile/courses/delete?course_id=${course_id}`,
      tell: ({ course_id }) => ({ action: 'profile_course_delete_success', data: { course_id } }),
    },
  ],
}

export default pages
