/*
 * Runs anonymous posts through whole pages and checks what a member would see, which page opens
 * and what is recorded. Many tests run once for each form in which a post reaches the home feed,
 * as the answer to the feed request is replaced by the items of the test. Others mount a card over
 * a store directly, or call the show record by hand. Most results arrive later, so they are polled
 * for and not read at once.
 */
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { createRef, type Ref, useImperativeHandle, useState } from 'react'
import { expect, test, vi } from 'vitest'
import { GossipFeedCard } from '@/page/content/feed/cards/gossip/GossipFeedCard'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import type { AnonymousPostCardStore } from '@/page/content/feed/cards/stores/AnonymousPostCardStore'
import { useCardNews } from '@/page/content/feed/cards/stores/cardNews'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import type { CardHandle } from '@/page/post/FeedCard'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { changeGossip } from '@/page/record/feed/feedChanges'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * The counts matter below: 7 likes become 8 after one tap, and stay 7 where a like is refused.
 */
const post: Gossip = {
  id: 51310,
  egid: 'e51310',
  author_info: { name: '三十五了还没想明白' },
  text: '大家的做法不太一样。',
  likes: 7,
  cmts: 3,
  shareable: 1,
}
/**
 * Carries no voted mark, so its options can still be chosen.
 */
const poll = {
  id: 51310,
  subject: '你在准备什么？',
  options: [
    { id: 513101, option_content: '深耕技术' },
    { id: 513102, option_content: '转管理' },
  ],
}
const target = 'vornkelto://rct?component=GossipDetailPage&gid=51310'

/** The post stands in a block among real-name posts, and by itself. */
const forms: [string, (gossip: Gossip, config?: FeedItem['config']) => object][] = [
  ['in a block', (style44, config) => ({ id: 'gossip_51310', config: { target, ...config }, style44 })],
  ['by itself', gossip => gossip],
]

/** The home feed with these items alone. */
function openFeed(items: object[], switches?: TestSwitches) {
  // Only a home_feeds reply that has feeds is changed; other replies pass as they are. With remain
  // at 0 the feed has nothing more to load.
  const answer: TestSwitches['answer'] = (path, reply) =>
    path.includes('home_feeds') && (reply as FeedEnvelope).feeds
      ? { ...(reply as object), feeds: items, remain: 0 }
      : reply
  // The switches come last, so an answer among them would replace the one above.
  return openPage('MainFeedListV7', { answer, ...switches })
}

// Done in one go on purpose: the detail page must receive the post with the like that was given in
// the feed.
test.each(forms)('a like, a vote and a comment on a post %s', async (_, itemOf) => {
  const feed = await openFeed([itemOf({ ...post, vote: poll })])
  fireEvent.click(await feed.findByLabelText(/^点赞/))
  await expect.poll(() => feed.getByLabelText(/^取消点赞/).textContent).toBe('8')

  fireEvent.click(feed.getByText('深耕技术'))
  // Shares in percent are shown only once a vote is in.
  await feed.findAllByText(/^\d+%$/)

  fireEvent.click(feed.getByLabelText(/^评论/))
  await expect.poll(() => feed.host.pages.front?.target).toBe('GossipDetailPage')
  // The query holds strings, as it went through an address, while the post comes as an object with
  // mylike already set.
  expect(feed.host.pages.front?.req).toMatchObject({
    query: { gid: '51310', keyboard: '1' },
    data: { gossip: { id: 51310, mylike: 1 } },
  })
})

test.each(forms)('a like on a post %s draws the action bar alone', async (_, itemOf) => {
  const feed = await openFeed([itemOf({ ...post, vote: poll })])
  // Waits for the first draw to be over, so that it is not counted with the like.
  await feed.findByText('深耕技术')
  const drawn = await countRenders(async () => {
    fireEvent.click(feed.getByLabelText(/^点赞/))
    await expect.poll(() => feed.getByLabelText(/^取消点赞/).textContent).toBe('8')
  })
  expect(drawn).toMatchObject({ GossipActionBar: 1 })
  // The match above ignores further parts, so the outer ones have to be ruled out by name.
  for (const part of ['GossipFeedCard', 'GossipCardView', 'GossipBody']) expect(drawn).not.toHaveProperty(part)
})

test.each(forms)('a post %s that is not wanted leaves the feed', async (_, itemOf) => {
  // Two levels, a group and the reasons in it, which is why it takes three taps to send the post
  // away.
  const unwill_v2 = { items: [{ text: '内容质量差', sub_items: [{ text: '标题党', type: 11 }] }] }
  const feed = await openFeed([itemOf({ ...post, unwill_v2 })])
  fireEvent.click(await feed.findByLabelText('不感兴趣'))
  fireEvent.click(await feed.findByText('内容质量差'))
  fireEvent.click(await feed.findByText('标题党'))
  await expect.poll(() => feed.queryByText(post.text as string)).toBeNull()
})

function StoreCard({ gossip }: { gossip: Gossip }) {
  // Made in the state initializer so that the store outlives the draws: a new one each time would
  // forget that the member follows.
  const [store] = useState(() => createStyleStore({ id: 'gossip_51310', style44: gossip }) as AnonymousPostCardStore)
  useCardNews(store)
  return <FeedCardHost dataStore={store} idx={0} />
}

// The third way to open has no item form, so each form is first turned into a function that opens
// a page with the post.
test.each([
  ...forms.map(([form, itemOf]) => [form, (gossip: Gossip) => openFeed([itemOf(gossip)])] as const),
  ['among card stores', (gossip: Gossip) => openPage(<StoreCard gossip={gossip} />)] as const,
])('who follows a post %s is offered the opposite', async (_, open) => {
  const follow = { text: '内容互动', sub_items: [{ text: '关注该内容', type: 109 }] }
  const page = await open({ ...post, unwill_v2: { items: [follow] } })
  // Three rounds, as the entry has to turn into its opposite and back again: follow, unfollow,
  // follow.
  for (const entry of ['关注该内容', '取消关注该内容', '关注该内容']) {
    // A second goes by before each round, so that its taps do not come close upon those of the
    // last.
    passTime(1000)
    fireEvent.click(await page.findByLabelText('不感兴趣'))
    fireEvent.click(await page.findByText('内容互动'))
    fireEvent.click(await page.findByText(entry))
    // The old entry must be gone before the next round looks for its opposite.
    await expect.poll(() => page.queryByText(entry)).toBeNull()
  }
})

test('among card stores, a post that is not wanted leaves with the thanks of the group', async () => {
  // The toast is on the group and the chosen reason has none, so the text can only come from the
  // group.
  const group = { text: '这个话题', toast: '将少推荐这个话题', sub_items: [{ text: '看腻了', type: 21 }] }
  const dataStore = createStyleStore({ id: 'gossip_51310', style44: { ...post, unwill_v2: { items: [group] } } })
  const page = await openPage(<FeedCardHost dataStore={dataStore} idx={0} />)
  fireEvent.click(page.getByLabelText('不感兴趣'))
  fireEvent.click(await page.findByText('这个话题'))
  fireEvent.click(await page.findByText('看腻了'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('将少推荐这个话题')
})

test.each(forms)('a vote on a post %s can be taken back', async (_, itemOf) => {
  // Starts out voted, so the shares, one for each of the two options, are there without a tap.
  const feed = await openFeed([itemOf({ ...post, vote: { ...poll, voted: true } })])
  expect(await feed.findAllByText(/^\d+%$/)).toHaveLength(2)
  fireEvent.click(feed.getByText('深耕技术'))
  // The tap on an option does not take the vote back yet: a sheet asks first.
  await expect.poll(() => feed.host.overlays.shown).toMatchObject([{ kind: 'sheet', options: [{ text: '取消投票' }] }])
  const [sheet] = feed.host.overlays.shown
  // Closes the sheet with the action of its first option, as choosing it would. The check of the
  // kind narrows the type, so that options can be read.
  if (sheet?.kind === 'sheet') feed.host.overlays.close(sheet, sheet.options[0]?.onPress)
  // No shares left means that the poll is open again.
  await expect.poll(() => feed.queryAllByText(/^\d+%$/)).toEqual([])
})

test('with five options a poll is used on the page of its post', async () => {
  const options = [1, 2, 3, 4, 5].map(id => ({ id, option_content: `选项${id}` }))
  // The form in a block is used here, as it brings the target of the detail page in its config.
  const feed = await openFeed([forms[0]?.[1]({ ...post, vote: { ...poll, options } }) ?? {}])
  fireEvent.click(await feed.findByText('选项2'))
  await expect.poll(() => feed.host.pages.front?.target).toBe('GossipDetailPage')
})

test('where the whole card leads elsewhere, nothing in it takes a tap', async () => {
  // Differs from the usual target, so arriving there proves that the jump was followed and not the
  // way to the post.
  const elsewhere = 'vornkelto://rct?component=CompanyCircle'
  // The config given here is spread over the default one, so its target takes the place of the
  // detail page.
  const feed = await openFeed([forms[0]?.[1](post, { global_jump: 1, target: elsewhere }) ?? {}])
  // The words of the post are part of the link's name, so the link found is the one around the
  // whole card.
  fireEvent.click(await feed.findByRole('link', { name: new RegExp(post.text as string) }))
  await expect.poll(() => feed.host.pages.front?.target).toBe('CompanyCircle')
})

test('who has to prove something first is led there, and likes nothing', async () => {
  const first = 'vornkelto://rct?component=CompanyCircle'
  const feed = await openFeed([forms[1]?.[1]({ ...post, unjudged_circle_tip: { target: first } }) ?? {}])
  fireEvent.click(await feed.findByLabelText(/^点赞/))
  await expect.poll(() => feed.host.pages.front?.target).toBe('CompanyCircle')
  // Still 7, and still under the label for giving a like: the tap was spent on the way there.
  expect(feed.getByLabelText(/^点赞/).textContent).toBe('7')
})

test.each(['text', 'comment'])('among card stores, a double tap on the %s of a post counts once', async place => {
  // The comment button needs show_action_bar, as the card hides the bar without it.
  const config = { target, show_action_bar: 1 }
  const dataStore = createStyleStore({ id: 'gossip_51310', config, style44: post })
  const page = await openPage(<FeedCardHost dataStore={dataStore} idx={0} />)
  const view = place === 'text' ? await page.findByText(post.text as string) : page.getByLabelText(/^评论/)
  // Both taps come with no time between them.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(view)
  // Two pages are the one that holds the card and a single detail page.
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
  // Holds for both places, as a tap on comment also records one click.
  expect(page.host.log.entries.filter(({ title }) => title === 'feed_click')).toHaveLength(1)
})

test.each(['text', 'comment'])(
  'among card stores, a tap on the %s of a post on its way says why it waits',
  async place => {
    // A post on its way has no id yet and is known by its hash.
    const style44 = { ...post, id: undefined, hash: 5, local_task_status: 4 }
    const dataStore = createStyleStore({ config: { show_action_bar: 1 }, style44 })
    const page = await openPage(<FeedCardHost dataStore={dataStore} idx={0} />)
    fireEvent.click(place === 'text' ? await page.findByText(post.text as string) : page.getByLabelText(/^评论/))
    await expect.poll(() => page.host.overlays.toast?.text).toBe('尚未发送成功，请稍后再试')
    // Covers every record with feed_ in its title: a tap that is refused must not count as a click
    // or a comment.
    expect(page.host.log.entries.filter(({ title }) => title.includes('feed_'))).toEqual([])
  },
)

/**
 * The icon in the header draws nothing and serves as a counter, as it is called when the card is
 * drawn. The state setter is handed out through the ref, so a test can swap the item in place
 * without mounting the card again.
 */
function NewestPost({ given, change, onDraw }: { given: FeedItem; change: Ref<Show>; onDraw: () => null }) {
  const [feedData, show] = useState(given)
  useImperativeHandle(change, () => show, [])
  return <GossipFeedCard feedData={feedData} position={0} renderHeaderRightIcon={onDraw} />
}
type Show = (feed: FeedItem) => void

test('a newer record that says the same is not drawn, but followed', async () => {
  // Each call copies the post, so two items are equal in content but are different objects.
  const item = (): FeedItem => ({ id: 'gossip_51310', style44: { ...post } })
  const newer = item()
  const change = createRef<Show>()
  const onDraw = vi.fn(() => null)
  const page = await openPage(<NewestPost given={item()} change={change} onDraw={onDraw} />)
  act(() => change.current?.(newer))
  // Once in all: the first draw counts, and the swap adds none.
  expect(onDraw).toHaveBeenCalledOnce()
  // The changes go to the newer record only, so the count moves only if the card has let go of the
  // first one. The second change shows that it goes on following.
  for (const likes of [8, 9]) {
    act(() => changeGossip([newer], { id: 51310, likes }))
    expect(page.getByLabelText(/^点赞/).textContent).toBe(String(likes))
  }
})

test('a post tells that it was seen: among others with its own topic, in a list of its kind with the words of the list', async () => {
  const card = createRef<CardHandle>()
  const gossip = { ...post, topics: [{ id: 4 }], is_burn_after_read: 0 }
  // Has a topic of its own, 8, against the 4 of the post, so the records tell which of the two
  // won.
  const list = { tab: 'home', topic_id: 8 }
  const page = await openPage(<GossipListCard ref={card} feedData={gossip as FeedItem} extraFeedInfo={list} />)
  // The card in a list of its kind reports through its handle, while the feed card below does it
  // without being drawn.
  card.current?.onShowPing?.()
  GossipFeedCard.pingFeedShow({ id: 'gossip_51310', style44: gossip }, 2, list)
  // Reads the log anew at each call, as the poll below needs. Only entries of the kind track are
  // kept.
  const tracked = () =>
    page.host.log.entries.filter(({ kind }) => kind === 'track').map(({ title, detail }) => [title, detail])
  // Looked up by title, so the order in which the records arrive does not matter. The topic is 8
  // in the list of its kind and 4 among other posts.
  await expect
    .poll(() => Object.fromEntries(tracked()))
    .toMatchObject({
      gossip_list_content_show: { gid: '51310', topics: '4', page_belong: 'home', topic_id: '8' },
      'burn_after_read.gossip_feed.view': { gid: 51310 },
      feed_refresh_feedshow: { feed_id: 51310, position: 2, tab: 'home', topic_id: 4 },
    })
})
