/*
 * Draws the gathering cards, alone or in a store's list, and checks what they show and what their
 * taps record. `ping` makes the record links that go into a block, and `tracked` reads the names
 * of the sent ones back from the host's log. Records and list changes may come after the tap, so
 * they are mostly polled for. Many taps are doubled to prove that they count once.
 */
import { layOut } from '@test/layOut'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test } from 'vitest'
import { CarouselFeedCard } from '@/page/content/feed/cards/content/CarouselFeedCard'
import { MultiPostFeedCard } from '@/page/content/feed/cards/content/MultiPostFeedCard'
import { NoticeLineCard } from '@/page/content/feed/cards/content/NoticeLineCard'
import { Style33Card } from '@/page/content/feed/cards/content/Style33Card'
import { FeedListStore } from '@/page/content/feed/list/FeedListStore'
import { StoreFeedList } from '@/page/content/feed/list/StoreFeedList'
import type { CardHandle } from '@/page/post/FeedCard'
import type { NoticeLineBlock } from '@/page/record/feed/contentBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * A list, because the fields ending in _pings take several links; scroll_ping takes a single one
 * and needs it unpacked.
 */
const ping = (event: string) => [`vornkelto://pingv2?event=${event}`]

type Page = Awaited<ReturnType<typeof openPage>>
/**
 * The log holds other kinds of entries too. A sent ping('chosen') comes back as 'chosen'.
 */
const tracked = ({ host }: Page) => host.log.entries.filter(({ kind }) => kind === 'track').map(({ title }) => title)

/**
 * The store is filled and listening before the page is drawn. Whoever opens a list calls stop at
 * the end, so that its store hears nothing of the next test.
 */
async function openList(feeds: FeedItem[]) {
  const store = new FeedListStore()
  store.setFeedEnvelop({ feeds })
  const stop = store.listen()
  const page = await openPage(<StoreFeedList dataStore={store} />)
  return { ...page, store, stop }
}

/**
 * Only the first tag has click records, and the card has a target: a tag tap that also pressed the
 * card would open a second page.
 */
const interests: FeedItem = {
  id: 32,
  config: { target: 'vornkelto://rct?component=FeedDetailPage&id=8' },
  style32: {
    title: '你对什么感兴趣？',
    tags: [
      { text: '职场新人', tag_id: 1, click_pings: ping('chosen') },
      { text: '外星人求职', tag_id: 4 },
    ],
    click_close_pings: ping('closed'),
  },
}

test('a chosen interest brings its posts in below the card, once, and stays chosen', async () => {
  // The notice behind the card marks the end of the list, so new posts can be seen to land between
  // the two.
  const list = await openList([interests, { id: 2, style38: { text: '完' } }])
  for (let taps = 0; taps < 2; taps++) fireEvent.click(await list.findByText('职场新人'))
  await expect.poll(() => list.store.feeds.length).toBeGreaterThan(2)
  expect(list.store.feeds[0]?.data.id).toBe(32)
  expect(list.store.feeds.at(-1)?.data.id).toBe(2)
  const { length } = list.store.feeds

  // Nobody has written about it.
  fireEvent.click(list.getByText('外星人求职'))
  // Two requests in all, one for each tag: the second tap on the first tag has asked for nothing.
  await expect.poll(() => list.host.log.entries.filter(({ title }) => /my_interest/.test(title))).toHaveLength(2)
  // The second tag was asked for too, but brought no posts.
  expect(list.store.feeds).toHaveLength(length)
  expect(tracked(list).filter(event => event === 'chosen')).toHaveLength(1)
  expect(list.host.pages.pages).toHaveLength(1)
  list.stop()
})

test('a closed card leaves its list; a double tap closes it once', async () => {
  const list = await openList([interests, { id: 2, style38: { text: '完' } }])
  // Looked up once and kept, since the button may be gone after the first tap; both taps must
  // reach the same element.
  const close = await list.findByLabelText('关闭')
  for (let taps = 0; taps < 2; taps++) fireEvent.click(close)
  await expect.poll(() => list.store.feeds.map(({ data }) => data.id)).toEqual([2])
  await expect.poll(() => tracked(list)).toEqual(['closed'])
  list.stop()
})

// An empty rich_text gives way to the trimmed text. A filled one wins over text and is followed by
// rich_text2, which shows nothing by itself.
test.each<[NoticeLineBlock, string]>([
  [{ rich_text: '', text: ' 今天的新内容 ' }, '今天的新内容'],
  [{ rich_text: '一', text: '二', rich_text2: '三' }, '一三'],
  [{ rich_text2: '三' }, ''],
  [{}, ''],
])('a notice %o reads %o', async (style38, text) => {
  const { container } = await openPage(<NoticeLineCard data={{ style38 }} />)
  expect(container.textContent).toBe(text)
})

const entries = ['甲', '乙', '', '丁', '戊'].map(text => ({ text, click_pings: ping(`tap_${text}`) }))

// The links are dealt to the columns in turn: places 0, 2 and 4 go left, 1 and 3 right. The page
// is read column by column, so 甲, the empty one and 戊 come before 乙 and 丁.
test.each([
  ['two columns', 1, '热门甲戊乙丁'],
  ['one row', 2, '热门甲乙丁戊'],
])('links in %s: a press without a target is recorded all the same, a double tap once', async (_, style_type, text) => {
  // The empty entry matters in two columns, where it holds a place; without it 丁 would move to the
  // left.
  const cards = style_type === 1 ? entries : entries.filter(entry => entry.text)
  const page = await openPage(<Style33Card data={{ style33: { title: '热门', style_type, cards } }} />)
  expect(page.container.textContent?.replaceAll(' ', '')).toBe(text)
  for (let taps = 0; taps < 2; taps++) fireEvent.click(page.getByText('戊'))
  await expect.poll(() => tracked(page)).toEqual(['tap_戊'])
  // Still the page that the test opened: without a target there is nowhere to go.
  expect(page.host.pages.pages).toHaveLength(1)
})

test('links in one row tell the first time that they are dragged', async () => {
  // Two names, to see that both the single link and the list of links are sent.
  const [scroll_ping] = ping('dragged')
  const style33 = { style_type: 2, cards: entries, scroll_ping, scroll_pings: ping('dragged_too') }
  const page = await openPage(<Style33Card data={{ style33 }} />)
  let scroller = page.getByText(/甲/)
  // Climbs from the words to the nearest element that scrolls sideways, as the events must be
  // fired on that one.
  while (!/auto|scroll/.test(getComputedStyle(scroller).overflowX)) scroller = scroller.parentElement as HTMLElement
  for (let drags = 0; drags < 2; drags++) {
    fireEvent.touchStart(scroller)
    fireEvent.scroll(scroller)
    fireEvent.touchEnd(scroller)
    // Lets one drag come to rest before the next begins, so that the second counts as a drag of
    // its own.
    await new Promise(resolve => setTimeout(resolve, 150))
  }
  // Sorted, because the order of the two records does not matter.
  await expect.poll(() => tracked(page).toSorted()).toEqual(['dragged', 'dragged_too'])
})

test('links in a look that nobody knows take no room', async () => {
  const { container } = await openPage(
    <Style33Card data={{ style33: { title: '热门', style_type: 3, cards: entries } }} />,
  )
  // The title is left out as well, not just the links.
  expect(container.textContent).toBe('')
})

test('a card with several posts shows the first ones, and the others at a tap', async () => {
  const cards = ['一', '二', '三', '四', '五'].map(text => ({ text }))
  const shown = async (default_show_count?: number) =>
    openPage(<MultiPostFeedCard data={{ style25: { note: { text: '说明' }, cards, default_show_count } }} />)

  const page = await shown(2)
  // Five cards less the two shown leave the three that the button names.
  expect(page.container.textContent).toBe('说明一二查看余下3篇')
  fireEvent.click(page.getByText('查看余下3篇'))
  expect(page.container.textContent).toBe('说明一二三四五')
  expect((await shown()).container.textContent).toBe('说明一二三四五')
  // A count beyond the five cards leaves nothing over, so the button is missing, as it is without
  // a count.
  expect((await shown(7)).container.textContent).toBe('说明一二三四五')
})

test('a press on the words of a header counts once', async () => {
  const header = {
    text: '大家在聊',
    target: 'vornkelto://rct?component=FeedDetailPage&id=8',
    click_pings: ping('header'),
  }
  // Header and note are both given, and the header alone is drawn.
  const page = await openPage(<MultiPostFeedCard data={{ style25: { header, note: { text: '说明' } } }} />)
  expect(page.container.textContent).toBe('大家在聊')
  fireEvent.click(page.getByText('大家在聊'))
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
  // Read after the second page has opened, when the tap has done its work.
  expect(tracked(page)).toEqual(['header'])
})

test.each([undefined, []])('with %j for slides a card keeps its title and its icon', async cards => {
  const { container } = await openPage(<CarouselFeedCard data={{ style26: { title: '精选', cards } }} />)
  // No icon is given, yet two images are expected: the card brings its own.
  expect([container.textContent, container.querySelectorAll('img')]).toMatchObject(['精选', { length: 2 }])
})

test('slides are told as shown only while their card can be seen', async () => {
  const cards = ['一', '二', '三'].map(text => ({ text, show_pings: ping(`show_${text}`) }))
  // Through this handle the test plays the part of the list, which tells a card when it comes into
  // view and leaves it.
  const card = createRef<CardHandle>()
  const page = await openPage(<CarouselFeedCard ref={card} data={{ style26: { title: '精选', cards } }} />)
  let scroller = page.getAllByText('二')[0] as HTMLElement
  while (!/auto|scroll/.test(getComputedStyle(scroller).overflowX)) scroller = scroller.parentElement as HTMLElement
  // swipeTo reckons with the same width of 300; the two must change together.
  layOut(scroller.parentElement?.parentElement, { width: 300 })
  const swipeTo = async (slide: number) => {
    // One width lies before the first slide, so slide 0 is at 300 and slide 2 at 900.
    scroller.scrollLeft = (slide + 1) * 300
    fireEvent.scroll(scroller)
    await new Promise(resolve => setTimeout(resolve, 50))
  }
  await swipeTo(1)
  card.current?.onWillShowCard?.()
  await swipeTo(2)
  card.current?.onDidHideCard?.()
  await swipeTo(0)
  // Slide 1 was reached before the card came into view and slide 0 after it had left, so only the
  // swipe to slide 2 is told.
  await expect.poll(() => tracked(page)).toEqual(['show_三'])
})
