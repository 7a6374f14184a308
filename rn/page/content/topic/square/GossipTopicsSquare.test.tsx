/*
 * Opens the topic square in a test host and checks what changes after the member writes, what a
 * tap on the card records, and how two pages take damaged replies to the same request. Whatever
 * arrives later is polled for.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openTopicPublish } from '@/page/content/publish/entrance/openTopicPublish'

test('whoever writes into the topic of the day is counted, and invited to something else', async () => {
  const page = await openPage('GossipTopicsSquare')
  const { overlays } = page.host
  // Goes the member's way: opens the editor, waits for its overlay, then sends as it closes. The
  // check of kind narrows the type so that onSend can be called.
  const post = async (topic: { id: number; name: string }) => {
    openTopicPublish({ context: page, dataStore: { $gossip_topics: [topic] } })
    await expect.poll(() => overlays.shown).toHaveLength(1)
    const [editor] = overlays.shown
    if (editor?.kind === 'editor') overlays.close(editor, () => editor.onSend('从会计到木匠，第一年'))
  }
  const counts = () => page.getByText(/本周参与/).textContent
  // The numbers stand between non-breaking spaces, which \s matches as well.
  await expect.poll(counts).toMatch(/7\s个，累计\s7/)
  const joined = () => page.getAllByText('已参与').length
  // The name stands twice at first: on the card of the day and in the list.
  await expect.poll(() => page.queryAllByText('转行')).toHaveLength(2)
  const before = joined()

  // Topic 21 is not the one of the day, so the count goes from 7 to 8 and the card stays.
  await post({ id: 21, name: '三十五岁' })
  await expect.poll(counts).toMatch(/8\s个，累计\s8/)
  expect(page.getAllByText('转行')).toHaveLength(2)

  // Topic 22 is on the card, which now turns to something else and leaves the name in the list
  // alone.
  await post({ id: 22, name: '转行' })
  await expect.poll(counts).toMatch(/9\s个，累计\s9/)
  await expect.poll(() => page.queryAllByText('转行')).toHaveLength(1)
  expect(joined()).toBe(before + 2)
})

test('the topic of the day is opened from its card, which is recorded', async () => {
  const page = await openPage('GossipTopicsSquare')
  await expect.poll(() => page.queryAllByText('转行')).toHaveLength(2)
  // The header comes before the rows, so the first match is the card.
  fireEvent.click(page.getAllByText('转行')[0] as Element)
  await expect.poll(() => page.host.pages.front?.req.query).toMatchObject({ id: '22' })
  const taps = page.host.log.entries.filter(
    ({ title }) => title === 'gossip_topics_square.top.today_invite_topic.click',
  )
  expect(taps).toMatchObject([{ detail: { card_type: 'today_invite', topic_id: 22 } }])
})

testDamagedReplies('get_all_global_topic_list', answer => openPage('GossipTopicsSquare', { answer }))
testDamagedReplies('get_all_global_topic_list', answer => openPage('OwnCircleTopic?webcid=302', { answer }))
