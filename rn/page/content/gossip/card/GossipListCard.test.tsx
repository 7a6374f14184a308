/*
 * Opens GossipListCard on a test page with posts whose fields are empty, oddly typed or not yet
 * published, and checks what the reader sees, where a tap leads and what is logged.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

/**
 * The target names another page, so the first test also shows that a tap on the text does not
 * follow it.
 */
const post = { id: 5, egid: 'e5', text: '正文', work_exp_id: 3, target: 'vornkelto://rct?component=CompanyCircle' }
/**
 * Later fields win, so id: undefined takes the id 5 away again.
 */
const draw = (fields: object) => openPage(<GossipListCard feedData={feedItem({ ...post, ...fields }) as FeedItem} />)

test.each([{ unjudged_circle_tip: '0' }, { unjudged_circle_tip: {} }, { goto_judge: [] }, { scoring_subject: {} }])(
  'a post with %j is like any other',
  async nothing => {
    const { host, findByText } = await draw(nothing)
    fireEvent.click(await findByText('正文'))
    await expect.poll(() => host.pages.front?.target).toBe('GossipDetailPage')
  },
)

test('an empty poll, an empty quote and no rating leave no trace', async () => {
  const { textContent } = (await draw({})).container
  const page = await draw({ vote: { id: 0, options: null }, shared_gossip: {}, rating: '0' })
  expect(page.container.textContent).toBe(textContent)
})

test('nobody votes under a post that is still on its way', async () => {
  const vote = { id: 1, options: [{ id: 11, option_content: '甲' }] }
  const { host, findByText } = await draw({ id: undefined, hash: 7, local_task_status: 4, is_my_gossip: 1, vote })
  fireEvent.click(await findByText('甲'))
  await expect.poll(() => host.overlays.toast?.text).toBe('尚未发送成功，请稍后再试')
  // Looked at only after the toast has appeared, when the tap has surely been handled.
  expect(host.log.entries.filter(({ title }) => title.includes('vote'))).toEqual([])
})
