/*
 * Drives the like bars in a page with a test host, and checks them by what they show, what they
 * log and which requests they send. The small components at the top put the same post behind
 * different bars: one with a store, one without, and the classic one. Labels tell the state of a
 * like: `/^点赞/` finds only a bar that is not liked, `/^取消点赞/` only a liked one, and `/点赞/` either.
 */
import { holdTime, passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { useEffect, useState } from 'react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { usePageContext } from '@/core/page/PageContext'
import { getJson } from '@/core/storage/hostStorage'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { handleFeedLike } from '@/page/post/actions/handleFeedLike'
import { feedShotAsked } from '@/page/post/actions/scriptEvents'
import { ActionBarStore } from '@/page/post/bar/like/ActionBarStore'
import { FeedActionBar } from '@/page/post/bar/like/FeedActionBar'
import { FeedActionBarClassic } from '@/page/post/bar/like/FeedActionBarClassic'
import { GossipLikeControl } from '@/page/post/bar/like/GossipLikeControl'
import { MultiLikeButton } from '@/page/post/bar/like/MultiLikeButton'
import { runClickLikeOption } from '@/page/post/bar/like/runClickLikeOption'
import { PostActionBar } from '@/page/post/bar/PostActionBar'
import { applyFeedChange } from '@/page/record/feed/FeedChange'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { applyGossipChange } from '@/page/record/gossip/GossipChange'

/**
 * Each kind has a ping of its own, so the log tells which one was chosen.
 */
const like_results = [
  { type: 2, name: '牛', click_pings: ['vornkelto://pingv2?event=kind_2'] },
  { type: 5, name: 'mark', click_pings: ['vornkelto://pingv2?event=kind_5'] },
]

/**
 * `bar` is spread last and so overrides the defaults: `{ liked: 1 }` gives a liked post that still
 * counts 5.
 */
const makePost = (bar: object = {}): FeedItem => ({
  id: 51_301,
  config: { has_comments: 0 },
  common: {
    action_bar: { like_cnt: 5, enable_multi_like: 1, like_results, like_ping: 'vornkelto://pingv2?event=like', ...bar },
  },
})

function StoreBar({ feed }: { feed: FeedItem }) {
  const context = usePageContext()
  // Made at each render, unlike a real card's store. A redraw of `StoreBar` would lose the like,
  // so these tests rely on the bar redrawing alone.
  const bar = new ActionBarStore({ ...feed.common?.action_bar })
  const like = () => runClickLikeOption({ data: feed, actionBarStore: bar }, { context })
  return <FeedActionBar isV6 feed={feed} dataStore={bar} onClickLike={like} />
}
/** In a list, which hears of the like. */
function OwnBar({ feed }: { feed: FeedItem }) {
  // What `hear` returns is handed to React as the cleanup, which ends the listening at unmount.
  useEffect(() => feedActionChanged.hear(change => applyFeedChange(feed, change)), [feed])
  return <PostActionBar feed={feed} onLike={() => handleFeedLike(feed)} />
}
const ClassicBar = ({ feed }: { feed: FeedItem }) => <FeedActionBarClassic isV6 feed={feed} data={feed.common} />

/** As a finger does it. */
function tap(button: Element) {
  fireEvent.mouseDown(button)
  fireEvent.mouseUp(button)
  fireEvent.click(button)
}

/** Holds the like, and chooses a kind. */
async function choose(page: Awaited<ReturnType<typeof openPage>>, name: string) {
  // Held down with no release, until the button's long press has brought up the menu.
  fireEvent.mouseDown(page.getByLabelText(/点赞/), { button: 0 })
  const kind = await page.findByRole('menuitem', { name })
  // Let go on the document and not on the button, which gets no click and so no plain like.
  fireEvent.mouseUp(document)
  fireEvent.click(kind)
  await waitFor(() => expect(page.queryByRole('menu')).toBeNull())
}

const bars = { StoreBar, ClassicBar }

test.each(Object.entries(bars))('%s: a tap likes, a long press offers the kinds', async (_name, Bar) => {
  const page = await openPage(<Bar feed={makePost()} />)
  // Read anew from the host's log at each call, so that polling sees requests which come later.
  const asked = () =>
    page.host.log.entries.filter(({ title }) => title.endsWith('/v5/like')).map(({ detail }) => detail)
  const tracked = (event: string) => page.host.log.entries.filter(({ title }) => title === event).length

  tap(page.getByLabelText(/^点赞/))
  // Not awaited: the count goes from 5 to 6 at the tap, before the request is looked for.
  expect(page.getByLabelText(/^取消点赞/).textContent).toContain('6')
  await expect.poll(() => asked().length).toBe(1)
  await expect.poll(() => tracked('like')).toBe(1)

  await choose(page, 'mark')
  await expect.poll(() => asked().length).toBe(2)
  // A kind chosen on a post that is already liked changes the like but adds none, so the count
  // stays at 6. It logs its own ping, and the plain like's ping stays at one.
  expect(page.getByLabelText(/^取消点赞/).textContent).toContain('6')
  expect([tracked('kind_5'), tracked('like')]).toEqual([1, 1])

  // The same kind again is no news.
  await choose(page, 'mark')
  tap(page.getByLabelText(/^取消点赞/))
  expect(page.getByLabelText(/^点赞/).textContent).toContain('5')
  // Two requests went out before, for the tap and for the first choice. The repeated choice adds
  // none, so taking the like back makes the third.
  await expect.poll(() => asked().length).toBe(3)
})

test.each([StoreBar, ClassicBar, OwnBar])(
  'the second tap of a double tap takes no like back, however fast the server is: %#',
  async Bar => {
    // The clock is held, so the second tap still counts as part of a double tap although the host
    // has finished its work in between.
    holdTime()
    const page = await openPage(<Bar feed={makePost({ enable_multi_like: 0 })} />)
    const asked = () => page.host.log.entries.filter(({ title }) => title.endsWith('/v5/like')).length
    tap(page.getByLabelText(/^点赞/))
    await expect.poll(asked).toBe(1)
    await hostRests()
    tap(page.getByLabelText(/^取消点赞/))
    await hostRests()
    // One request and a count of 6: the second tap has neither sent anything nor changed the
    // number.
    expect([page.getByLabelText(/点赞/).textContent, asked()]).toEqual([expect.stringContaining('6'), 1])
  },
)

test('the bar of a card without a store offers the same kinds, and a long press takes no like back', async () => {
  const onLike = vi.fn()
  const page = await openPage(<PostActionBar feed={makePost({ liked: 1 })} onLike={onLike} />)
  const bar = () => page.getByLabelText(/^取消点赞/)
  // The markup is compared because the count cannot show the change: the post was liked before, so
  // it reads 5 before and after the choice.
  const before = bar().innerHTML
  await choose(page, '牛')
  expect(onLike).not.toHaveBeenCalled()
  await expect.poll(() => bar().innerHTML).not.toBe(before)
  expect(bar().textContent).toBe('5')
  tap(bar())
  // Called once in all, by this tap; the long press and the choice did not reach it.
  expect(onLike).toHaveBeenCalledOnce()
})

test('a like draws the bar alone, and the first one brings up a hint, once', async () => {
  const page = await openPage(<StoreBar feed={makePost()} />)
  const hint = () => page.queryByText('长按点赞，选择更多态度')
  const like = () => tap(page.getByLabelText(/点赞/))
  // The host has answered whether the hint was shown in an earlier run: it answers in turn.
  await getJson('')

  const drawn = await countRenders(like)
  expect(drawn).toMatchObject({ FeedActionBar: 1, FirstLikeHint: 1 })
  // A redraw here would also put a new store in place of the one that holds the like.
  expect(drawn).not.toHaveProperty('StoreBar')
  // The first like brings the hint in place of the "+1".
  expect(page.queryByText('+1')).toBeNull()
  await expect.poll(hint).toBeNull()

  // The first round takes the like back and the second gives it again. The 500 ms before each keep
  // them from counting as a double tap.
  for (let taps = 0; taps < 2; taps++) {
    passTime(500)
    like()
  }
  // The second like gets the "+1", since the hint has had its one showing.
  expect(page.getByText('+1')).toBeTruthy()
  expect(hint()).toBeNull()
})

// The word for a first comment needs both `interaction_first` of 1 and `has_comments` of 0; the
// second and third rows each lack one of them. A job question has its own word even when both
// hold.
test.each<[string, FeedItem, string]>([
  ['1', { config: { has_comments: 0 } }, '抢首评'],
  ['1', { config: {} }, '评论'],
  ['0', { config: { has_comments: 0 } }, '评论'],
  ['1', { config: { has_comments: 0 }, style1: { is_job_qa: 1 } }, '回答'],
])('with interaction_first %s and %j the comment option says %s', async (interaction_first, post, word) => {
  // The row's `config` replaces the whole default one, so `{}` really leaves `has_comments` out.
  const feed = { ...makePost(), ...post }
  const page = await openPage(
    <FeedActionBarClassic feed={feed} data={feed.common} interaction_first={interaction_first} />,
  )
  // The option is found by its label, which begins the same whichever word it shows.
  expect(page.getByLabelText(/^评论/).textContent).toBe(word)
})

test('a like picture that is a word needs none beside it, but its count', async () => {
  const feed = makePost({ enable_multi_like: 0, like_icon_type: 2, like_cnt: 0 })
  const page = await openPage(<FeedActionBarClassic feed={feed} data={feed.common} />)
  // With a count of 0 there is neither a number nor a word beside the picture; after the like the
  // number 1 appears.
  expect(page.getByLabelText(/^点赞/).textContent).toBe('')
  tap(page.getByLabelText(/^点赞/))
  expect(page.getByLabelText(/^取消点赞/).textContent).toContain('1')
})

test('a post that is still being published refuses each option', async () => {
  const feed = { ...makePost(), id: undefined, hash: 7, local_task_status: 4 }
  const commentFunc = vi.fn()
  const page = await openPage(<FeedActionBarClassic feed={feed} data={feed.common} commentFunc={commentFunc} />)
  for (const option of ['点赞', '评论', '分享']) {
    // Cleared before each tap, or the toast of the option before would satisfy the poll.
    page.host.overlays.toast = undefined
    tap(page.getByLabelText(new RegExp(`^${option}`)))
    await expect.poll(() => page.host.overlays.toast?.text).toBe('尚未发送成功，请稍后再试')
  }
  // The refused like has not moved the count either.
  expect(page.getByLabelText(/^点赞/).textContent).toContain('5')
  expect(commentFunc).not.toHaveBeenCalled()
})

test('the classic bar shares from a panel of its own, whatever its page does', async () => {
  const feed = { ...makePost(), config: { can_delete: 1 } }
  const page = await openPage(
    <FeedActionBarClassic feed={feed} data={feed.common} pingParam={{ from: 'day' }} canShareImg />,
  )
  const asked = vi.fn()
  // `hear` returns the way to stop listening, which runs even if an expectation fails.
  onTestFinished(feedShotAsked.hear(asked))
  // Hides the outer `choose`: this one opens the share panel, picks an entry by its text and waits
  // until the panel is gone.
  const choose = async (name: string) => {
    tap(page.getByLabelText(/^分享/))
    // Searched through `screen`, which covers the whole document and not just the page's own
    // element.
    fireEvent.click(await screen.findByText(name))
    await waitFor(() => expect(screen.queryByText(name)).toBeNull())
    passTime(500)
  }
  await choose('生成分享图')
  expect(asked).toHaveBeenCalledExactlyOnceWith({ type: 'card', react_id: page.react_id })
  await choose('微信好友')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'share', channel: '2' }])
  const opened = page.host.log.entries.filter(({ title }) => title === 'feed_share_panel_show')
  // The panel was opened twice, once for each choice, and both entries carry the `pingParam` of
  // the bar.
  expect(opened.map(({ detail }) => detail)).toMatchObject([{ from: 'day' }, { from: 'day' }])
})

test('the classic bar takes new counts, and drops taps while a like is on its way', async () => {
  const feed = makePost()
  const page = await openPage(<Recounted feed={feed} />)
  tap(page.getByLabelText(/^点赞/))
  // Comes while the first like is still on its way and is dropped, so the bar stays liked at 6.
  tap(page.getByLabelText(/^取消点赞/))
  expect(page.getByLabelText(/^取消点赞/).textContent).toContain('6')

  tap(page.getByText('recount'))
  // New `data` from the parent wins over the 6 that the bar had counted for itself.
  expect(page.getByLabelText(/^取消点赞/).textContent).toContain('31')
})

/**
 * Changes `data` alone and leaves `feed` as it was, so the new count can reach the bar only
 * through that prop.
 */
function Recounted({ feed }: { feed: FeedItem }) {
  const [data, setData] = useState(feed.common)
  return (
    <>
      <FeedActionBarClassic feed={feed} data={data} />
      <button type="button" onClick={() => setData({ action_bar: { ...data?.action_bar, liked: 1, like_cnt: 31 } })}>
        recount
      </button>
    </>
  )
}

test('a button whose child takes the taps runs its own step first, and none after a long press', async () => {
  const steps: string[] = []
  // Names no kinds, and no `popupItems` are given, so the long press offers all of `POPUP_ITEMS`.
  const state = { liked: 0, like_cnt: 1 }
  const page = await openPage(
    <MultiLikeButton
      enabled
      pressMode="children"
      actionBarData={state}
      pressAction={() => steps.push('own')}
      showAction={() => steps.push('kinds')}
      unlikedIconUri="a.png"
      defaultLikedIconUri="b.png"
    >
      {({ likeCnt }) => <KTTouchableOpacity accessibilityLabel={`${likeCnt}`} onPress={() => steps.push('child')} />}
    </MultiLikeButton>,
  )
  const child = page.getByRole('button')
  tap(child)
  expect(steps).toEqual(['own', 'child'])

  fireEvent.mouseDown(child)
  await page.findByRole('menu')
  fireEvent.mouseUp(child)
  fireEvent.click(child)
  // Only the opening was added: the release and click that end a long press run neither the
  // button's step nor the child's.
  expect(steps).toEqual(['own', 'child', 'kinds'])
})

test('without kinds to offer, a child that takes the taps keeps its own long press', async () => {
  const [pressAction, onLongPress] = [vi.fn(), vi.fn()]
  const page = await openPage(
    <MultiLikeButton
      enabled={false}
      pressMode="children"
      actionBarData={{ liked: 0 }}
      pressAction={pressAction}
      unlikedIconUri="a.png"
      defaultLikedIconUri="b.png"
    >
      {() => <KTTouchableOpacity onLongPress={onLongPress} />}
    </MultiLikeButton>,
  )
  // With `enabled` false the button puts no `onLongPress` of its own on the child, so the child's
  // handler stays in place.
  fireEvent.mouseDown(page.getByRole('button'))
  await expect.poll(() => onLongPress.mock.calls.length).toBe(1)
  expect(pressAction).not.toHaveBeenCalled()
})

test('the like of an anonymous post keeps what the member did until the post has other counts', async () => {
  const gossip: Gossip = { id: 1, likes: 12, mylike: 0 }
  const page = await openPage(<GossipLikeControl gossip={gossip} onLike={() => true} />)
  const shown = () => page.getByLabelText(/点赞/)
  tap(shown())
  // Brings a new comment count but the same 12 likes, so the member's own like stands and 13 is
  // shown.
  act(() => applyGossipChange(gossip, { id: 1, cmts: 3, likes: 12, mylike: 0 }))
  expect([shown().textContent, shown().getAttribute('aria-label')]).toEqual(['13', '取消点赞 13'])

  // A different count means fresher data: 20 is shown as it is, and with `mylike` 0 the label goes
  // back to not liked.
  act(() => applyGossipChange(gossip, { id: 1, likes: 20, mylike: 0 }))
  expect([shown().textContent, shown().getAttribute('aria-label')]).toEqual(['20', '点赞 20'])
})
