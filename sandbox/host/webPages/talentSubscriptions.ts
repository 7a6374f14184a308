/*
 * Adding, changing and deleting a subscription share one piece of news, and two addresses share
 * the add button.
 */
import type { WebPages } from './WebButton'

const tell = () => ({ action: 'edit_subscribe_success', data: {} })
const add = [{ text: '保存订阅', ask: () => 'jobs/b/job_talent_subscribe_add/save', tell }]
const edit = (text: string, action: string) => ({
  text,
  // `action` ends the path, as `save` or `delete`; `id` falls back to the last part of the page's
  // path.
  ask: ({ id = '' }: Record<string, string>) => `jobs/b/job_talent_subscribe_edit/${action}?id=${id}`,
  tell,
})

const pages: WebPages = {
  'jobs/b/job_talent_subscribe_add': add,
  'bizjobs/talentSubscribe/add': add,
  'jobs/b/job_talent_subscribe_edit': [edit('修改订阅', 'save'), edit('删除订阅', 'delete')],
}

export default pages
