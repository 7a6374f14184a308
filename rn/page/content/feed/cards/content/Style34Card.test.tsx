/*
 * Checks where presses on Style34Card lead, what they record, and what the card draws for
 * different bodies. Most tests build an item with post, render it through show and read the pages,
 * records and overlays that the test host has gathered. Opening and recording may finish after the
 * click, so the results are mostly polled before they are compared.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as pings from '@/core/tracking/pingUrls'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import type { CardBodyBlock } from '@/page/record/feed/contentBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { changeFeed } from '@/page/record/feed/feedChanges'

const route = (id: number) => `vornkelto://rct?component=FeedDetailPage&id=${id}`
/**
 * The extra fields are spread last and replace whole top-level values. A test that passes its own
 * config therefore loses the click pings given here, and has to repeat the target if it needs one.
 */
const post = (style34: CardBodyBlock, more?: FeedItem): FeedItem => ({
  id: 7,
  config: { target: route(7), click_pings: ['https://stat.example/click', 'vornkelto://pingv2?event=elsewhere'] },
  common: { action_bar: { like_cnt: 3 } },
  style34: { header: { title: '林晓' }, ...style34 },
  ...more,
})

async function show(feed: FeedItem) {
  const page = await openPage(<Style34Card feedData={feed} position={2} extraFeedInfo={{ tab: 'home' }} />)
  // Both readers are functions, so a poll sees entries that arrive after the render. The slice
  // leaves out the first page, the one the card stands on.
  const tracked = () => page.host.log.entries.filter(({ kind }) => kind === 'track')
  const opened = () => page.host.pages.pages.slice(1).map(({ req }) => String(req.query?.id))
  return { ...page, tracked, opened }
}

const pending = { local_task_status: 2 }

// Each row gives the block, extra item fields, the ids expected to open and a toast if one is due.
// The ids tell the sources apart: 8 is the card's target, 9 the block's and 7 the post itself.
test.each<[string, CardBodyBlock, FeedItem, opened: string[], toast?: string]>([
  ['its own target', { card: { text: '正文', target: route(8) }, t: route(9) }, {}, ['8']],
  ['that of the block', { card: { text: '正文' }, t: route(9) }, {}, ['9']],
  ['else the post', { text: '正文' }, {}, ['7']],
  ['its own target, also when the post is on its way', { text: '正文', t: route(9) }, pending, ['9']],
  ['else nothing while the post is on its way', { text: '正文' }, pending, [], '尚未发送成功，请稍后再试'],
])('a press on the body opens %s', async (_, block, more, opened, toast) => {
  const page = await show(post(block, more))
  fireEvent.click(await page.findByText('正文'))
  await expect.poll(() => page.opened()).toEqual(opened)
  await expect.poll(() => page.host.overlays.toast?.text).toBe(toast)
  // One record for each opened page, so the press that only raises a toast must record nothing.
  expect(page.tracked()).toHaveLength(opened.length)
})

test('a tap on an author without a page opens the post', async () => {
  const page = await show(post({ text: '正文' }))
  fireEvent.click(await page.findByText('林晓'))
  await expect.poll(() => page.opened()).toEqual(['7'])
})

test('the title belongs to the body', async () => {
  const page = await openPage(<Style34Card feedData={post({ title: '标题', t: route(9) })} position={2} />, {
    without: ['KTRNRichTextView'],
  })
  // The block's route is 9 and the post's is 7, so arriving at 9 shows that the title takes the
  // body's press.
  fireEvent.click(page.getByText('标题'))
  await expect.poll(() => page.host.pages.front?.req.query?.id).toBe('9')
})

test('a double tap is recorded once, and opens one page', async () => {
  const page = await show(post({ text: '正文' }))
  const text = await page.findByText('正文')
  // The clicks follow each other without waiting, so the second comes before the first has been
  // seen to open anything.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(text)
  await expect.poll(() => page.opened()).toEqual(['7'])
  expect(page.tracked()).toHaveLength(1)
})

test('a press on the card sends its own record and the web addresses of the item', async () => {
  // Stands in for the web request and keeps its arguments. The item has one web address and one
  // with the app's scheme; only the web one may arrive here, and feed_click must be the only
  // tracked record.
  const ask = vi.spyOn(pings, 'trackHttpUrl').mockReturnValue()
  const page = await show(post({ text: '正文' }))
  fireEvent.click(await page.findByText('正文'))
  await expect.poll(() => page.opened()).toEqual(['7'])
  expect(ask.mock.calls.flat()).toEqual(['https://stat.example/click'])
  expect(page.tracked().map(({ title }) => title)).toEqual(['feed_click'])
})

test.each([
  ['words', () => screen.findByText('正文')],
  ['pictures', () => screen.findByLabelText('标题')],
])('a long press on its %s offers what can be done to the post', async (_, find) => {
  const page = await show(post({ title: '标题', text: '正文', imgs: [{ url: 'https://a.example/1.png' }] }))
  // The button goes down and is never released, which makes it a hold. No page may have opened
  // once the overlay is up.
  fireEvent.mouseDown(await find(), { button: 0 })
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  expect(page.opened()).toEqual([])
})

test('a post without words and pictures draws nothing, not even its author', async () => {
  // The empty card is taken as the whole body, and the blank title and empty list beside it would
  // not count as content either.
  const { container } = await show(post({ title: ' ', imgs: [], card: {} }))
  expect(container.textContent).toBe('')
})

test('a body of several cards shows the first ones', async () => {
  const cards = ['一', '二', '三'].map(title => ({ title }))
  const page = await openPage(<Style34Card feedData={post({ cards, default_show_count: 2 })} position={2} />, {
    without: ['KTRNRichTextView'],
  })
  // The body has no words or pictures of its own, so the list is drawn instead: two of three
  // titles, then the line for the one left, and no author.
  expect(page.container.textContent).toBe('一二查看余下1篇')
})

test('a like draws the bar alone', async () => {
  const feed = post({ text: '正文' }, { config: { target: route(7), show_action_bar: 1 } })
  const page = await show(feed)
  // The change must reach the bar without drawing the card around it. The check further down names
  // the card's inner function, so renaming that function would let it pass without proving
  // anything.
  const drawn = await countRenders(async () => changeFeed([feed], { fid: 7, praise_count: 4, is_praised: 1 }))
  expect(page.container.textContent).toContain('4')
  expect(drawn).toMatchObject({ PostActionBar: 1 })
  expect(drawn).not.toHaveProperty('Style34Card')
})
