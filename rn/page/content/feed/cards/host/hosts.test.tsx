/*
 * Mounts cards inside their hosts and cells on a test page, then checks the page's log, its stack
 * of pages, the stores and the rendered text. Most items come from one post fixture with id 7,
 * whose fields a test overrides as needed. A stepping helper swaps one node for the next in the
 * same place, which gives either an update of a mounted row or, with nothing in between, an
 * unmount and a fresh mount. Effects that arrive later are polled for.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { createRef, type ReactNode, useImperativeHandle, useState } from 'react'
import { Text, View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { withCardStore } from '@/page/content/feed/cards/frame/withCardStore'
import { CardHost } from '@/page/content/feed/cards/host/CardHost'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import { FeedCell, type FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import type { CardHandle, FeedCardMap, StoreCardProps } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { changeFeed } from '@/page/record/feed/feedChanges'

const target = 'vornkelto://rct?component=FeedDetailPage&id=7'
const post = (fields?: Partial<FeedItem>): FeedItem => ({
  id: 7,
  request_id: 'r1',
  config: { target },
  common: { action_bar: { like_cnt: 3 } },
  style1: { header: { title: '林晓' }, text: '正文' },
  ...fields,
})

/**
 * Keeps the order of the log, so an expectation on the result also checks which ping went out
 * first.
 */
const tracked = ({ log }: { log: { entries: readonly { kind: string; title: string }[] } }) =>
  log.entries.filter(({ kind }) => kind === 'track').map(({ title }) => title)

/** Shows one after the other, a tap later each. */
function Steps({ shown }: { shown: ReactNode[] }) {
  // A step past the end reads undefined, which React draws as nothing. With a single node given,
  // one tap therefore unmounts it.
  const [step, setStep] = useState(0)
  return (
    <>
      <Text onPress={() => setStep(step + 1)}>下一步</Text>
      {shown[step]}
    </>
  )
}

test('a cell tells of the first show of its card alone, however deep that lies', async () => {
  const cell = createRef<CardHandle>()
  // The event name in the address is the title that the log entry is expected to have, hence
  // 'begun' and 'seen' below.
  const ping = (event: string) => [`vornkelto://pingv2?event=${event}`]
  const config = { target, show_begin_pings: ping('begun'), show_pings: ping('seen') }
  const dataStore = createStyleStore(post({ config }))
  const onCardDidUnmount = vi.fn()
  const row = (
    <CardHost ref={cell} dataStore={dataStore} idx={2} scene="theme" itemKey="a" onCardDidUnmount={onCardDidUnmount}>
      <View>
        <FeedCardHost dataStore={dataStore} idx={2} />
      </View>
    </CardHost>
  )
  const page = await openPage(<Steps shown={[row]} />)
  await page.findByText('正文')
  // The second call and the hide after it must add nothing: two shows still give one 'begun' and
  // one 'seen'.
  for (let shows = 0; shows < 2; shows++) cell.current?.onWillShowCard?.()
  cell.current?.onDidHideCard?.()
  await expect.poll(() => tracked(page.host)).toEqual(['begun', 'seen'])
  expect(dataStore.data.exposed).toBe(true)

  // There is no second node, so this tap takes the row away, and the callback must get its itemKey
  // 'a' exactly once.
  fireEvent.click(page.getByText('下一步'))
  expect(onCardDidUnmount.mock.calls).toEqual([['a']])
})

test.each([
  ['text', (page: OpenedPage) => page.findByText('正文')],
  ['comment button', (page: OpenedPage) => page.findByLabelText(/^评论/)],
])('a double tap on the %s of a post opens one page', async (_, find) => {
  // The action bar is switched on here because the second case looks for the comment button in it.
  const dataStore = createStyleStore(post({ config: { target, show_action_bar: 1 } }))
  const page = await openPage(<FeedCardHost dataStore={dataStore} idx={0} />)
  const place = await find(page)
  // Nothing is awaited between the two clicks, so the second follows at once.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(place)
  // Two counts the page that holds the card and the single one opened above it.
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
})

test('what no card draws takes no room and is not told as shown', async () => {
  const cell = createRef<CardHandle>()
  // A bare id, without any style block that a card could draw from.
  const dataStore = createStyleStore({ id: 1 })
  const page = await openPage(
    <CardHost ref={cell} dataStore={dataStore} idx={0}>
      <FeedCardHost dataStore={dataStore} idx={0} />
    </CardHost>,
  )
  cell.current?.onWillShowCard?.()
  // The flag has to stay undefined, so that the item can still be told as shown if it is drawn
  // later.
  expect([page.container.textContent, dataStore.data.exposed]).toEqual(['', undefined])
  expect([FeedCardHost.isSupportStyle(post()), FeedCardHost.isSupportStyle(undefined)]).toEqual([true, false])
})

/** Draws what its store says, and counts its stores. */
const stores = new Set<object>()
/**
 * Reads a title and a count from two inner stores while it renders, so the observer redraws on a
 * change of either. The handle it sets up is what the last expectation of the next test finds
 * through the cell.
 */
const CountCard = observer(({ ref, dataStore }: StoreCardProps<FeedCardStore>) => {
  stores.add(dataStore)
  useImperativeHandle(ref, () => ({ onShowPing: () => {} }))
  return <Text>{`${dataStore.headerStore.data.title} ${dataStore.actionBarStore.like_cnt}`}</Text>
})

test('in a list of items a card with a store follows its item, and keeps the store for a newer record', async () => {
  const feedCardMap: FeedCardMap = { style1: withCardStore(CountCard) }
  const cell = createRef<FeedCellHandle>()
  // Both records have id 7 and hash 5 and differ in their title alone: the second is a newer state
  // of the same item, not another item.
  const pending = (title: string) => post({ hash: 5, style1: { header: { title } } })
  const first = pending('60%')
  const row = (item: FeedItem) => <FeedCell ref={cell} feedData={item} index={0} feedCardMap={feedCardMap} />
  // The set belongs to the module, so it is emptied to count the stores of this test alone.
  stores.clear()
  const page = await openPage(<Steps shown={[row(first), row(pending('80%'))]} />)
  await page.findByText('60% 3')
  // The change comes from outside of React's events, so act makes sure that the redraw it causes
  // is done. A praise_count of 4 turns up as the card's like count.
  act(() => changeFeed([first], { fid: 7, praise_count: 4 }))
  await page.findByText('60% 4')
  fireEvent.click(page.getByText('下一步'))
  // The count is 3 again since the newer record brings the fixture's own like_cnt, which takes the
  // place of the 4 in the store that was kept.
  await page.findByText('80% 3')
  expect(stores.size).toBe(1)
  expect(cell.current?.cardRef?.onShowPing).toBeTypeOf('function')
})

test('a notice of a friend follows its newer record, and counts by itself where the server does not', async () => {
  const notice = (name: string): FeedItem => ({
    id: 51_301,
    config: { show_quick_comment: 1 },
    common: { quick_comment: { option: ['恭喜'] } },
    style63: { header_field: { name } },
  })
  const row = (name: string) => <FeedCell feedData={notice(name)} index={0} feedCardMap={MainFeedCardMap} />
  // One element is used for two steps with null between them, so the second mount gets the very
  // same item object as the first.
  const newer = row('换了工作')
  const page = await openPage(<Steps shown={[row('升职'), newer, null, newer]} />)
  await page.findByText('升职')
  fireEvent.click(page.getByText('下一步'))
  await page.findByText('换了工作')
  fireEvent.click(page.getByText('恭喜'))
  await expect.poll(() => page.getByLabelText(/^评论/).textContent).toBe('1')
  feedActionChanged.send({ fid: 51_301, praise_count: 5 })
  // The broadcast sets the count to 5; the member's own like after the remount makes it 6.
  await expect.poll(() => page.getByLabelText(/^点赞/).textContent).toBe('5')

  // Far away in the list, and back.
  for (let steps = 0; steps < 2; steps++) fireEvent.click(page.getByText('下一步'))
  // The same quick comment again, now on the remounted card. The count must stay at 1 and the log
  // must hold a single request for both taps.
  fireEvent.click(page.getByText('恭喜'))
  fireEvent.click(page.getByLabelText(/^点赞/))
  await expect.poll(() => page.getByLabelText(/^取消点赞/).textContent).toBe('6')
  expect(page.getByLabelText(/^评论/).textContent).toBe('1')
  expect(page.host.log.entries.filter(({ title }) => title.endsWith('/addcmt'))).toHaveLength(1)
})
