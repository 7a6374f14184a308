/*
 * Checks what `influenceOf` offers for a number of answers, and that news of a question or an
 * answer reaches each list that shows it. The second test draws two lists with a store each, which
 * is why it expects its texts twice.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'
import { broadcastAnswerActionChanged, broadcastAskingActionChanged } from '@/page/content/gossip/askingBroadcasts'
import { influenceOf } from '@/page/content/gossip/card/question/influenceOf'
import type { FeedItem } from '@/page/record/feed/FeedItem'

// The full influence goes to the first answer: 0.5 with none yet, 0.1 once there are three. An
// influence of 0.1 gets the plain call even without answers, and 0 or undefined offers nothing.
test.each([
  [0, 0.5, { call: '抢沙发', points: 0.5 }],
  [3, 0.5, { call: '去回答', points: 0.1 }],
  [0, 0.1, { call: '去回答', points: 0.1 }],
  [0, 0, undefined],
  [2, undefined, undefined],
])('with %i answers, an influence of %s is offered as %j', (answers, influence, offer) => {
  expect(influenceOf(answers, influence)).toEqual(offer)
})

const question: FeedItem = { id: 87001, style49: { title: '几点下班？', influence: 0.5 } }
const answer: FeedItem = {
  id: 87002,
  answer_id: 9,
  style49: { title: '几点上班？', answer: { text: '看心情' }, likes: 1, answer_cnt: 2 },
}

function openList() {
  // Each store gets its own clone. With shared objects, a change in one list could show in the
  // other without any broadcast.
  const store = new FeedListStore()
  store.setFeedEnvelop({ feeds: structuredClone([question, answer]) })
  store.listen()
  return <StoreFeedList dataStore={store} />
}

const follows = ({ host }: OpenedPage) => host.log.entries.filter(({ title }) => title.includes('follow_asking')).length

test('whatever becomes of a question or an answer shows on each of its cards', async () => {
  const page = await openPage(
    <>
      {openList()}
      {openList()}
    </>,
  )
  // Returns a function so that `poll` can count afresh on each try. Two finds cut the text into
  // three pieces, and 3 - 1 = 2.
  const shown = (words: string) => () => (page.container.textContent ?? '').split(words).length - 1

  // Both lists must first show the old numbers, or the later counts would prove no change.
  await expect.poll(shown('0 回答 · 抢沙发得0.5影响力')).toBe(2)
  broadcastAskingActionChanged({ id: '87001', feeds_count: 1 })
  broadcastAnswerActionChanged({ id: '9', n: 3, likes: 5 })
  await expect.poll(shown('1 回答 · 去回答得0.1影响力')).toBe(2)
  await expect.poll(shown('5 赞 · 3 回复')).toBe(2)

  // Two clicks on one list's button, with no wait between them, must mark both lists as followed
  // but log a single request.
  const [button] = page.getAllByText('关注问题')
  for (let taps = 0; taps < 2; taps++) fireEvent.click(button as HTMLElement)
  await expect.poll(shown('已关注')).toBe(2)
  expect(follows(page)).toBe(1)
})
