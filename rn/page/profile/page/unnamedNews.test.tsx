/*
 * Raises broadcasts with empty data on an open profile and expects each to bring a new request for
 * the list it concerns.
 */
import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'

test('a profile asks again for what has changed, also when it is not told which one', async () => {
  const asked: string[] = []
  const profile = await openPage('ContactDetail?uid=1001&dstu=1001', {
    answer(path, reply) {
      asked.push(path)
      return reply
    },
  })
  await profile.findByText('一周年海报')
  for (const [action, list] of [
    ['contact_atlas_delete', 'atlas/list'],
    ['contact_atlas_change', 'atlas/list'],
    ['profile_course_delete_success', 'profile/courses'],
    ['impression_tag_changed', 'top_impression_tags'],
    ['comment_list_changed', 'comment_list'],
  ] as const) {
    // Emptied each round, or a request from the opening or an earlier broadcast would satisfy the
    // check below.
    asked.length = 0
    profile.host.raise('action.to.webview', { action, data: {} })
    await expect.poll(() => asked, { message: action }).toContainEqual(expect.stringContaining(list))
  }
})
