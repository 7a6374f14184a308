/*
 * Checks what the actions of a card that draws its item itself do. `tap` opens a page with one
 * text, whose press hands the actions to the given act, and returns the host with its log. The
 * tests then read from it the records, pages, toasts and broadcasts. For ads, adPing is replaced,
 * so the calls to the ad's maker can be counted and none goes out.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { usePageContext } from '@/core/page/PageContext'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { feedRemoved } from '@/page/post/actions/scriptEvents'
import * as pings from '@/page/post/ad/adPing'
import type { FeedConfig, FeedItem } from '@/page/record/feed/FeedItem'

const target = 'vornkelto://rct?component=FeedDetailPage&id=7'
/**
 * The first bears the same name as the card's own click record. A press is expected to leave
 * feed_click once, not twice.
 */
const click_pings = ['vornkelto://pingv2?event=feed_click', 'vornkelto://pingv2?event=elsewhere']

type Act = (actions: ReturnType<typeof itemActions>) => void

/** A card with one thing to tap. */
function Card({ feed, act }: { feed: FeedItem; act: Act }) {
  // The context comes from a hook, so the actions have to be made inside a drawn component.
  const context = usePageContext()
  const actions = itemActions({ context, feed, position: 0, pingParams: { feed_id: feed.id }, appRoutes: true })
  return <Text onPress={() => act(actions)}>点</Text>
}

async function tap(act: Act, config?: FeedConfig, more?: Partial<FeedItem>) {
  const common = { action_bar: { like_cnt: 3 } }
  // `more` comes last and is shallow: its `common` replaces the one here, and an id of undefined
  // removes the 7.
  const feed = { id: 7, config: { target, click_pings, ...config }, common, style1: {}, ...more }
  const { host, getByText } = await openPage(<Card feed={feed} act={act} />)
  fireEvent.click(getByText('点'))
  const passed = (kind: string) => host.log.entries.filter(entry => entry.kind === kind).map(({ title }) => title)
  return { host, passed }
}

test.each<[string, Act, records: string[], opened: string]>([
  ['a press', card => card.onPressCard(), ['feed_click', 'elsewhere'], 'FeedDetailPage'],
  ['a comment', card => card.onClickComment(), ['feed_comment'], 'FeedDetailPage'],
  ['a share', card => card.onClickShare(), ['feed_spread'], 'ContentSharePanelPage'],
])('%s is recorded, then done; a post on its way refuses it', async (_, act, records, opened) => {
  const online = await tap(act)
  await expect.poll(() => online.host.pages.front?.target).toBe(opened)
  expect(online.passed('track')).toEqual(records)

  // The state of a post still being sent. checkOnline stands before the record in each of these
  // actions, so a refused tap leaves the toast and no record.
  const pending = await tap(act, {}, { local_task_status: 2 })
  await expect.poll(() => pending.host.overlays.toast?.text).toBe('尚未发送成功，请稍后再试')
  expect(pending.passed('track')).toEqual([])
})

test('a like answers whether the member likes the post now', async () => {
  const answers: unknown[] = []
  // Adds the answer once it is there; until then `answers` stays empty, which is why it is polled.
  const like: Act = async card => answers.push(await card.onClickLike())
  await tap(like, {}, { id: 51_301 })
  // The second tap must wait for this answer: while a like for the same id is on its way,
  // onClickLike returns undefined.
  await expect.poll(() => answers).toEqual([true])
  await tap(like, {}, { id: 51_301, common: { action_bar: { liked: 1, like_cnt: 3 } } })
  await expect.poll(() => answers).toEqual([true, false])
})

test('an ad in the form of a post tells its maker of each tap', async () => {
  const ask = vi.spyOn(pings, 'adPing').mockReturnValue()
  // Two events with an address each: 5 is sent for a click, 15 when the ad is closed.
  const config = { is_ad: 1, ad_track_list: [5, 15].map(event => ({ event, urls: [`https://ad.example/${event}`] })) }
  const told = () => ask.mock.calls.map(([{ url }]) => url)
  await tap(card => card.onClickLike(), config)
  await tap(card => card.onPressRichTextUrl('company'), config)
  // The link was one for which isCompanyLink holds, so only the like has been told.
  expect(told()).toEqual(['https://ad.example/5'])
  await tap(card => card.onClickUnwillItem({ text: '不感兴趣', type: 1 }), config)
  expect(told()).toEqual(['https://ad.example/5', 'https://ad.example/15'])
})

test('a reason takes the post out of the lists, but a report only opens its page', async () => {
  const unwanted = await tap(card => card.onClickUnwillItem({ text: '看过类似的', type: 13 }, '谢谢'))
  await expect.poll(() => unwanted.host.overlays.toast?.text).toBe('谢谢')
  // The lists hear of the removal through this broadcast.
  expect(unwanted.passed('broadcast')).toEqual(['feed_unwill_pannel'])

  // Ads may have no id. The list that shows one drops it, and its maker hears of that.
  const ask = vi.spyOn(pings, 'adPing').mockReturnValue()
  const removed = vi.fn()
  const stop = feedRemoved.hear(removed)
  const ad_track_list = [{ event: 15, urls: ['https://ad.example/15'] }]
  // The id is undefined and no toast is passed: the default words appear, and feedRemoved carries
  // the news.
  const ad = await tap(card => card.onClickUnwillItem({ type: 13 }), { is_ad: 1, ad_track_list }, { id: undefined })
  await expect.poll(() => ad.host.overlays.toast?.text).toBe('感谢反馈，将减少推荐类似内容')
  expect([removed.mock.calls.length, ask.mock.calls.length]).toEqual([1, 1])
  stop()

  const reported = await tap(card => card.onClickUnwillItem({ text: '举报', type: -1 }))
  // The page opens 50 ms after the tap, once the panel has closed, so it is polled for.
  await expect.poll(() => reported.passed('host')).toContain('open_schema')
  // A report returns before dropItem, so the post stays in the lists.
  expect(reported.passed('broadcast')).toEqual([])
})
