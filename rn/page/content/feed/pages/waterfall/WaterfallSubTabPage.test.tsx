/*
 * Tests the two-column feed at three levels: a single card with its click and show records, a bare
 * ColumnView with a false visibility container, and the whole sub tab page against a test host.
 * The page tests wait by polling, since the host answers later. The tracking tests spy on
 * trackEvent and compare what was sent.
 */
import { hostAnswers } from '@test/hostAnswers'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { cleanup, fireEvent, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { type InViewContainer, InViewContext, type Watcher } from '@/core/exposure/InViewContainer'
import * as tracking from '@/core/tracking/trackEvent'
import type { ColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'
import { ColumnView } from '@/page/content/feed/pages/waterfall/ColumnView'
import { GossipWaterfallCard } from '@/page/content/feed/pages/waterfall/GossipWaterfallCard'
import { NearScreen } from '@/page/content/feed/pages/waterfall/NearScreen'

/**
 * Position 2 is the third card of its column. With listIndex 1 the records must say 5, with a
 * single column 2.
 */
const card = { feedData: {}, contentWidth: 170, imageHeight: 170, position: 2 }
const post: ColumnCard = { id: 7, egid: 'e7', text: '正文', author_info: { name: '阿岗' } }

/** The card in the right column, and what it sends. */
async function openCard(fields: object) {
  const track = vi.spyOn(tracking, 'trackEvent')
  const extraInfo = { numColumns: 2, listIndex: 1, tab: 'ai_trend' }
  const page = await openPage(<GossipWaterfallCard {...card} feedData={{ ...post, ...fields }} extraInfo={extraInfo} />)
  // Only feed_click is kept, so other events sent while the page opens do not disturb the counts.
  const clicks = () => track.mock.calls.filter(([event]) => event === 'feed_click').map(([, sent]) => sent)
  return { page, clicks }
}

// The cases follow the order of choice in the card: a profile_target wins even though empid is
// there too, then the anonymous profile. With neither, no page opens, yet the click is still
// recorded.
test.each<[string, object, string | undefined]>([
  [
    'of their own choice',
    { author_info: { name: '阿岗', profile_target: 'vornkelto://rct?component=Own' }, empid: 'x' },
    'Own',
  ],
  ['that is anonymous', { empid: 'x' }, 'GossipProfile'],
  ['that does not exist', {}, undefined],
])('a double tap on the author opens a profile %s, and counts once', async (_, fields, target) => {
  const { page, clicks } = await openCard(fields)
  fireEvent.click(page.getByText('阿岗'))
  // The second tap comes at once, so the single record expected below shows that useTapOnce
  // swallowed it.
  fireEvent.click(page.getByText('阿岗'))
  if (target) await expect.poll(() => page.host.pages.front?.target).toBe(target)
  // The page that holds the card counts as one, so an opened profile makes two.
  expect(page.host.pages.pages).toHaveLength(target ? 2 : 1)
  expect(clicks()).toMatchObject([{ feed_id: 7, feed_type: 'gossip', position: 5, tab: 'ai_trend', area: 3 }])
})

// Both states block the tap, but only state 4 tells the member why.
test.each([
  [8, undefined],
  [4, '尚未发送成功，请稍后再试'],
])('the author of a post in the state %d leads nowhere', async (local_task_status, told) => {
  const { page, clicks } = await openCard({ empid: 'x', local_task_status })
  fireEvent.click(page.getByText('阿岗'))
  // Gives a toast or a new page time to arrive before their absence is checked.
  await hostAnswers()
  expect(page.host.overlays.toast?.text).toBe(told)
  expect(clicks()).toEqual([])
})

// The same place gives 2 * 2 + 1 = 5 in the right one of two columns and stays 2 with one. The
// exact comparison also proves that numColumns and listIndex are not sent.
test.each([
  [{ numColumns: 2, listIndex: 1 }, 5],
  [{ numColumns: 1 }, 2],
])('the show record of the third card, %j', (info, position) => {
  const track = vi.spyOn(tracking, 'trackEvent')
  GossipWaterfallCard.pingFeedShow(post, 2, { ...info, tab: 'ai' })
  expect(track.mock.lastCall).toEqual([
    'feed_refresh_feedshow',
    { feed_id: 7, feed_type: 'gossip', position, tab: 'ai' },
  ])
})

test('a like shows in its column, and a tap opens the post', async () => {
  const page = await openPage('WaterfallSubTabPage?custom_sub_tab_name=ai_trend')
  const [like] = await page.findAllByLabelText(/^点赞/)
  const before = page.getAllByLabelText(/^点赞/).length
  fireEvent.click(like as HTMLElement)
  // A liked card's label no longer begins with 点赞, so exactly one fewer must match.
  await expect.poll(() => page.getAllByLabelText(/^点赞/)).toHaveLength(before - 1)

  fireEvent.click(page.getByText('四百行报销单，三分钟'))
  await expect.poll(() => page.host.pages.front?.target).toBe('GossipDetailPage')
})

test.each([true, false])('videos are loaded ahead, unless the page has gone: %s', async hasGone => {
  const feeds = [{ ...post, video: { url: 'https://video.example/1.mp4', turl: 'https://video.example/1.png' } }]
  const page = await openPage('WaterfallSubTabPage?custom_sub_tab_name=ai_trend', {
    answer(path, reply) {
      if (!path.includes('ask_way_feeds')) return reply
      // Unmounts the page while its request is still under way, so the answer reaches a store
      // whose page has gone.
      if (hasGone) cleanup()
      return { result: 'ok', feeds }
    },
  })
  const calls = (name: string) => page.host.log.entries.filter(({ title }) => title === name)
  // The record of the request follows its answer.
  await expect.poll(() => calls('content_log')).not.toHaveLength(0)
  // Waits once more, so that a preload sent after the log entry would be seen too.
  await hostAnswers()
  expect(calls('preload_videos')).toHaveLength(hasGone ? 0 : 1)
})

// Guards the cleanup in ColumnRow: a card dropped by a refresh has to report onHide by itself.
test('a card that is taken out of its column is out of view too', () => {
  const seen: unknown[] = []
  const container = {
    watch({ onChange }: Watcher) {
      onChange(true)
      // Unwatching says nothing about visibility, so a hide can come only from the row being
      // unmounted.
      return () => {}
    },
  } as InViewContainer
  const draw = (...ids: number[]) => (
    <InViewContext value={container}>
      <ColumnView
        column={{ totalHeight: 0, data: ids.map(id => ({ ...post, id, imgH: 170 })) }}
        listIndex={0}
        extraFeedInfo={{ tab: 'ai_trend' }}
        contentWidth={170}
        near={new NearScreen()}
        onShow={({ id }) => seen.push(id)}
        onHide={({ id }) => seen.splice(seen.indexOf(id), 1)}
      />
    </InViewContext>
  )
  const { rerender } = render(draw(1, 2), { wrapper: inPage() })
  expect(seen).toEqual([1, 2])
  rerender(draw(2, 3))
  // Card 1 is unmounted and removed, card 2 keeps its key and reports nothing new, and card 3 is
  // added: [1, 2] becomes [2, 3].
  expect(seen).toEqual([2, 3])
})

test('what the member posts to the list stands first, where the host can publish to it', async () => {
  const tab = 'WaterfallSubTabPage?custom_sub_tab_name=ai_trend'
  const page = await openPage(tab)
  await page.findAllByLabelText(/^点赞/)
  fireEvent.click(page.getByLabelText('发布'))
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  const [editor] = page.host.overlays.shown
  // Besides failing early, this narrows the overlay's type so that onSend can be called below.
  if (editor?.kind !== 'editor') throw new Error('No editor')
  page.host.overlays.close(editor, () =>
    editor.onSend('它替我写了这一句', { pictures: ['/api/pictures/post/51301/1.svg'] }),
  )
  const own = await page.findByText('它替我写了这一句')
  const [first] = page.getAllByLabelText(/^点赞/)
  // The first like button of the page comes after the new text, so no other card stands before it
  // in the document.
  expect(own.compareDocumentPosition(first as Node)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)

  // 6.7.1 is just below the 6.7.2 that publishSchema asks for. The cards are awaited first, so a
  // missing button cannot be put down to an unfinished page.
  const older = await openPage(tab, { version: '6.7.1' })
  await older.findAllByLabelText(/^点赞/)
  expect(older.queryByLabelText('发布')).toBeNull()
})

testDamagedReplies('ask_way_feeds', answer => openPage('WaterfallSubTabPage?custom_sub_tab_name=ai_trend', { answer }))
