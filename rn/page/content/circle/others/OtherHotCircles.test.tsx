/*
 * Opens the page on the test host, once with a list that ends after its first page and once with
 * damaged replies.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { expect, test } from 'vitest'

const open = (switches?: Parameters<typeof openPage>[1]) => openPage('OtherHotCircles?webcid=301', switches)

/**
 * With remain at 0 no further page follows, which is what brings up the invitation in the footer.
 */
const withoutMore: Parameters<typeof openPage>[1] = {
  answer: (path, reply) => (path.includes('other_hot_circle_feeds') ? { ...(reply as object), remain: 0 } : reply),
}

test('whoever has read what is new elsewhere is asked for news of the own company', async () => {
  const page = await open(withoutMore)
  await page.findByText('别人家新鲜事')
  await page.findByText('发布新鲜事')
  expect(page.host.log.entries.some(({ title }) => title === 'other_hot_circle_list_sub_show')).toBe(true)
})

testDamagedReplies(answer => open({ answer }))
