/*
 * Checks the page for one job's circles at two levels. The first tests open it against a simulated
 * host, tap through it and look at the texts, overlays and log entries that result. Those built on
 * openStore drive the store directly with made-up replies, where the order of answers, repeated
 * posts and kinds of cards can be controlled. The last two lines run the page against damaged
 * replies of the two requests it depends on.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { toJson } from '@/core/host/Json'
import { SameJobCircleStore } from '@/page/content/circle/sameJob/SameJobCircleStore'

test('the member chooses a circle and writes there: the post stands on top, and the circle is open next time, after a failure too', async () => {
  const page = await openPage('MajorFeedList')
  fireEvent.click(await page.findByText('产品经理圈'))
  const older = await page.findByText(/第一次带需求评审/)
  fireEvent.click(page.getByLabelText('发布'))
  // The editor opens after an awaited check, so the overlay has to be polled for.
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  const [editor] = page.host.overlays.shown
  if (editor?.kind !== 'editor') throw new Error('No editor')
  page.host.overlays.close(editor, () => editor.onSend('需求又改回第一版了'))
  const own = await page.findByText('需求又改回第一版了')
  // The result tells where the argument stands: FOLLOWING means that the older post comes after
  // the new one.
  expect(own.compareDocumentPosition(older)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)

  page.host.switches.mood = 'failing'
  // Opened without a major_id, so the circle has to come from the server's memory of the last
  // choice, and the tap on the error must go through that step again.
  page.host.open('MajorFeedList')
  const later = await page.openTop()
  const again = await later.findByText('服务开小差了，请稍后再试')
  page.host.switches.mood = 'normal'
  fireEvent.click(again)
  await later.findByText('需求又改回第一版了')
})

test('the button on the card of a topic writes into that topic', async () => {
  const page = await openPage('MajorFeedList?major_id=9001')
  const [publish] = await page.findAllByText('我也说说')
  fireEvent.click(publish as Element)
  const opened = () => page.host.log.entries.find(({ title }) => title === 'showPublish')?.detail
  const gossip_topics = [{ id: expect.any(Number), name: expect.any(String) }]
  await expect.poll(opened).toMatchObject([page.react_id, { gossip_topics }])
})

test('who may only look is asked to prove their job, and no editor opens', async () => {
  const page = await openPage('MajorFeedList?major_id=9003')
  fireEvent.click(await page.findByLabelText('发布'))
  await expect.poll(() => page.host.overlays.shown.map(({ kind }) => kind)).toEqual(['dialog'])
})

test('a list that has failed can be tried again', async () => {
  const page = await openPage('MajorFeedList?major_id=9001', { mood: 'failing' })
  const again = await page.findByText('服务开小差了，请稍后再试')
  // An error must not be accompanied by the notice of an empty list.
  expect(page.queryByText('暂无数据')).toBeNull()
  page.host.switches.mood = 'normal'
  fireEvent.click(again)
  await page.findByText(/第一次带需求评审/)
})

const card = (card_type: string) => ({ card_type })

/** Circles whose posts have numbers that begin with theirs. */
function openStore() {
  // Answers for circle 1 wait here until the test lets them go; other circles are answered at
  // once.
  const held: (() => void)[] = []
  startHost({
    answer(path, reply) {
      if (!path.includes('general_circle_feeds')) return reply
      const { general_circle_id: id, page } = Object.fromEntries(new URL(path, 'http://a').searchParams)
      const post = (number: number) => ({ id: Number(id) * 10 + number, egid: 'e' })
      const cards = ['top_topic', 'kol_card', 'wish_cards_album', 'new_kind'].map(card)
      // For circle 2, page 0 brings posts 21, 21 and 22, and page 1 brings 21, 21 and 23. Page 2
      // ends with 24 and has nothing remaining.
      const data = [...cards, post(1), post(1), post(2 + Number(page))]
      const answer = { result: 'ok', data, remain: Number(page) < 2 ? 1 : 0 }
      return id === '1' ? new Promise(resolve => held.push(() => resolve(answer))) : answer
    },
  })
  const store = new SameJobCircleStore()
  const ids = () => store.list.flatMap(({ id }) => id ?? [])
  return { store, ids, held }
}

test('posts come once, cards of several kinds stay, and the last of two choices counts', async () => {
  const { store, ids, held } = openStore()
  store.setCurMajorId(1)
  const slow = store.initList()
  store.setCurMajorId(2)
  await store.initList()
  // The answers for circle 1 arrive last, after circle 2 has been loaded, and must not replace its
  // posts.
  for (const answer of held) answer()
  await slow
  expect(ids()).toEqual([21, 22])
  // Two posts and two cards: 'top_topic' and 'kol_card' are drawn in a circle, the other two kinds
  // are filtered out.
  expect(store.list).toHaveLength(4)
  await store.loadMoreData()
  await store.loadMoreData()
  expect(ids()).toEqual([21, 22, 23, 24])
  expect(store.loadMoreStatus).toBe('empty')
})

test('a post that was written elsewhere, or for the circle shown before, is left out', async () => {
  const { store, ids } = openStore()
  store.setCurMajorId(2)
  await store.initList()
  const publish = (react_id: string, webcid: number, id: number) =>
    store.setPublishData(
      {
        target: 'company_add_gossip2',
        publish_return_data: { gossip: { id, egid: 'e' } },
        extra_infomation: toJson({ react_id, webcid }),
      },
      '7',
    )
  // Of these four, the first names another page and the second another circle. The third is taken,
  // and the fourth repeats it, so 53 is added once.
  publish('8', 2, 51)
  publish('7', 3, 52)
  publish('7', 2, 53)
  publish('7', 2, 53)
  expect(ids()).toEqual([53, 21, 22])

  // The answer may have been written before the post was.
  const refresh = store.refreshData()
  publish('7', 2, 54)
  publish('7', 2, 55)
  store.deleteGossip({ id: 54 })
  await refresh
  // 55 came during the refresh and outlives its reply, 54 was deleted meanwhile and stays away,
  // and 53, from before the refresh, is not in the reply.
  expect(ids()).toEqual([55, 21, 22])
})

testDamagedReplies('general_circle_feeds', answer => openPage('MajorFeedList?major_id=9001', { answer }))
// No major_id here, so that the page has to rely on the reply with the circles.
testDamagedReplies('get_all_same_job_circles', answer => openPage('MajorFeedList', { answer }))
