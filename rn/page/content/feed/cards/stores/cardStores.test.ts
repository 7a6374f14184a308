/*
 * Checks the card stores from outside: an item goes in, a tap or a message from another page
 * follows, and the store, the item and the log of a simulated host show what came of it.
 * `createStyleStore` makes nearly all of the stores, so the choice of class is exercised along the
 * way. The host is started afresh before each test, and some tests replace it midway to change how
 * the server behaves. Much of the work finishes later, so results are polled for, and a menu or
 * dialog has to be answered through `choose` before its action goes on.
 */
import { startHost } from '@test/startHost'
import { runInAction } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { broadcast } from '@/core/events/broadcast'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { AnonymousPostCardStore } from '@/page/content/feed/cards/stores/AnonymousPostCardStore'
import { cardNews } from '@/page/content/feed/cards/stores/cardNews'
import { createStyleStore } from '@/page/content/feed/cards/stores/createStyleStore'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FriendFeedCardStore } from '@/page/content/feed/cards/stores/FriendFeedCardStore'
import { JobQaCardStore } from '@/page/content/feed/cards/stores/JobQaCardStore'
import { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import { Style4CardStore } from '@/page/content/feed/cards/stores/Style4CardStore'
import * as commentApi from '@/page/post/actions/commentApi'
import { feedActionChanged, feedCollected, feedCommentChanged } from '@/page/post/actions/feedBroadcasts'
import { getFeedListApi } from '@/page/post/actions/feedRequests'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'

const read = (item: object) => feedItem(item) as FeedItem
const storeOf = (item: object) => createStyleStore(read(item))

/**
 * The helpers below read this variable when they are called, so after a test assigns another host
 * they look at that one.
 */
let host: ReturnType<typeof startHost>
/**
 * A function, not a constant, so that `auth_info` is read from the current page at the moment of
 * the tap.
 */
const context = () =>
  ({ auth_info: currentPage.auth_info, req: { component: 'Some' }, react_id: '7' }) as PageContextValue

beforeEach(() => {
  host = startHost()
})

/**
 * Titles in the order of the log. Comparisons with `toEqual` therefore fix the order of events as
 * well as their number.
 */
const passed = (kind: string) => host.log.entries.filter(entry => entry.kind === kind).map(({ title }) => title)
/**
 * Gives a poll, not a text: it needs a matcher after it and an `await` before it.
 */
const toast = () => expect.poll(() => host.overlays.toast?.text)

/**
 * Answers the topmost sheet or dialog by the text of a choice. It waits until that choice is
 * there, so it fails when the question never appears and can serve as an assertion of its own.
 */
async function choose(text: string) {
  const top = () => host.overlays.shown.at(-1)
  const choices = () => {
    const shown = top()
    if (shown?.kind === 'sheet') return shown.options
    return shown?.kind === 'dialog' ? shown.buttons : []
  }
  await expect.poll(() => choices().map(choice => choice.text)).toContain(text)
  // Looked up again, since the topmost overlay may have changed while waiting.
  const shown = top()
  if (shown) host.overlays.close(shown, choices().find(choice => choice.text === text)?.onPress)
}

// Rows with two keys fix which store wins when an item carries both blocks: `style1` beside
// `style35` makes a real-name post, `style35` beside `style44` an anonymous one.
test.each([
  [['style1', 'style35'], PostCardStore],
  [['style35', 'style44'], AnonymousPostCardStore],
  [['style46', 'style4'], Style4CardStore],
  [['style34'], PostCardStore],
  [['style49'], JobQaCardStore],
  [['style53'], FeedCardStore],
  [['style56'], PlainSocialCardStore],
  [['style63'], FriendFeedCardStore],
  [['style57'], FeedCardStore],
  [['style80'], PostCardStore],
  [['style8'], FeedCardStore],
  [[], FeedCardStore],
])('an item with %j has a store of its own kind', (keys, Store) => {
  const item = read(Object.fromEntries(keys.map(key => [key, { text: key }])))
  const store = createStyleStore(item)
  // Compares the exact class. `instanceof` would also accept a subclass, such as
  // `FriendFeedCardStore` where `PlainSocialCardStore` is due.
  expect(store.constructor).toBe(Store)
  // The store keeps the very object it was given, not a copy. The test of deletion below changes
  // the item from outside and relies on this.
  expect(store.data).toBe(item)
})

test('what a card shows is what the server allows, in its exact form', () => {
  const quick_comment = { option: ['恭喜'] }
  const flags = (item: object) => {
    const { can_delete, canShowComments, canShowQuickComments } = storeOf({ style53: {}, ...item })
    return [can_delete, canShowComments, Boolean(canShowQuickComments)]
  }
  // The second row fails on two counts: the string '1' is not the number 1, and
  // `show_quick_comment` without any `quick_comment` options offers nothing.
  expect(flags({})).toEqual([false, false, false])
  expect(flags({ config: { can_delete: '1', show_quick_comment: 1 } })).toEqual([false, false, false])
  expect(
    flags({ config: { can_delete: 1, show_comment: 1, show_quick_comment: 1 }, common: { quick_comment } }),
  ).toEqual([true, true, true])
})

/** A post of the sample world, in the design of a card. */
async function postAs(key: string) {
  const { feeds = [] } = await getFeedListApi({ page_tab: 'home', reason: 'first_load', page: 0, count: 200 })
  // Takes the first post that has both a `style1` block and an action bar. If the sample had none,
  // the destructuring would throw here.
  const { id, style1, common } = feeds.find(({ style1, common }) => style1 && common?.action_bar) as FeedItem
  const { action_bar } = common ?? {}
  // The `style1` block is put under the key in question, and the comments are replaced by an empty
  // list with a count of 3, so that the tests can expect exact numbers.
  return storeOf({ id, common: { action_bar, comments: { lst: [], n: 3 } }, [key]: style1 })
}

// The second column is what other pages are told, in order. `style4` has an empty `tellComment`,
// so nothing is broadcast although the request is still sent.
test.each([
  ['style53', ['feed_comment_add']],
  ['style46', ['feed_comment_add', 'feed_action_changed']],
  ['style56', ['feed_comment_add', 'feed_action_changed']],
  ['style63', ['feed_comment_add', 'feed_action_changed']],
  ['style4', []],
])('a ready-made comment under %s is sent once, and stands first', async (key, told) => {
  const card = await postAs(key)
  // The action bar comes from the sample, so its count is not known in advance and is compared
  // relative to this.
  const before = card.actionBarStore.comment_cnt
  const sent = vi.spyOn(commentApi, 'addCmtApi')
  const send = () => card.sendQuickComment({ context: context(), text: '沾沾喜气' })
  // Two calls at once try the guard while a request is under way, the third one tries it after
  // success. All three together may cause a single request.
  await Promise.all([send(), send()])
  await send()

  // The real name stands beside it, whatever the member has chosen for other comments.
  expect(card.comments).toMatchObject({ lst: [{ t: '沾沾喜气', u: { username_type: 6 } }], n: 4 })
  // `toMatchObject` compares the length of arrays too, so this also demands exactly one call.
  expect(sent.mock.calls).toMatchObject([[{ username_type: 6 }]])
  expect(card.actionBarStore.comment_cnt).toBe(before + 1)
  // The count is kept both in the action bar's store and in the item's record, and the two must
  // agree.
  expect(card.data.common?.action_bar?.comment_cnt).toBe(before + 1)
  expect(passed('request').filter(title => title.includes('addcmt'))).toHaveLength(1)
  expect(passed('broadcast')).toEqual(told)
})

test('a ready-made comment that failed is told, and can be sent again', async () => {
  const card = await postAs('style53')
  // Only now, because `postAs` needs a server that answers to load its post.
  host = startHost({ mood: 'failing' })
  await card.sendQuickComment({ context: context(), text: '恭喜' })
  // The count is back at 3 and the text is no longer marked in `sendMap`; a mark left there would
  // stand in the way of the second attempt.
  expect([card.comments?.n, card.sendMap]).toEqual([3, {}])
  await toast().toBeTruthy()
  host = startHost()
  await card.sendQuickComment({ context: context(), text: '恭喜' })
  expect(card.comments?.n).toBe(4)
})

test('whoever has too little of a profile is led to it before a ready-made comment', async () => {
  host = startHost({ account: 'newcomer' })
  const card = await postAs('style53')
  await card.sendQuickComment({ context: context(), text: '恭喜' })
  expect([card.comments?.n, card.sendMap]).toEqual([3, {}])
  // The comment call has already returned while the question is still open. This proves that it
  // was asked, and closes it.
  await choose('以后再说')
})

/**
 * The count of 8 is larger than the two comments in the list, so that removals of listed and of
 * unlisted comments can both be tried.
 */
const counted = (id: number | string, key = 'style1') =>
  storeOf({
    id,
    common: { action_bar: { like_cnt: 9, share_cnt: 2 }, comments: { lst: [{ id: 1 }, { id: 2 }], n: 8 } },
    [key]: { likes: 9, spreads: 2, cmts: 8 },
  })

test('the cards of a list follow what other pages do, and no other card changes', () => {
  const [card, other] = [counted(12), counted(13)] as const
  // `take` hands a payload straight to the cards without any broadcast, so the results can be
  // checked at once.
  const { take } = cardNews(() => [card, other])

  // The id comes as a string while the card has the number 12: both forms must match. `share_cnt`
  // is not told and stays 2.
  take({ tag: 'feed_action_changed', fid: '12', praise_count: 10, is_praised: 1 })
  expect(card.actionBarStore).toMatchObject({ liked: 1, like_cnt: 10, share_cnt: 2 })
  expect(card.data.common?.action_bar).toMatchObject({ liked: 1, like_cnt: 10, share_cnt: 2 })

  take({ tag: 'feed_collect', fid: 12, is_collected: 1 })
  expect([card.is_collected, other.is_collected]).toEqual([true, false])

  const lost = { tag: 'feed_comment_lv1_changed', fid: 12, cid: '1' }
  take({ ...lost, type: 1 })
  expect(card.comments?.n).toBe(8)
  // Three removals with two different ids: comment 1 twice, then 77, which is not in the list. The
  // count goes from 8 to 6, and comment 2 remains.
  for (const change of [lost, lost, { ...lost, cid: 77 }]) take({ ...change, type: 2 })
  expect(card.comments).toMatchObject({ lst: [{ id: 2 }], n: 6 })

  expect(other.actionBarStore.like_cnt).toBe(9)
  expect(other.comments?.n).toBe(8)
})

// The id may carry the `gossip_` prefix on either side or on neither, and has to match all the
// same.
test.each([
  ['style44', 'gossip_15', 15],
  ['style44', 'gossip_15', 'gossip_15'],
  ['style35', 15, 15],
])('an anonymous post as %s with the id %s follows its own news of %s', (key, id, told) => {
  const card = counted(id, key) as AnonymousPostCardStore
  card.onActionToWebView({ tag: 'gossip_action_changed', id: told, likes: 10, mylike: 1 })
  expect(card.actionBarStore).toMatchObject({ liked: 1, like_cnt: 10, share_cnt: 2 })
  // Only what is told changes: `cmts` was not in the news and keeps its 8.
  expect(card.styleData).toMatchObject({ likes: 10, mylike: 1, cmts: 8 })

  card.onActionToWebView({ tag: 'Notification_GossipUpdated', id: told, vote: { id: 3, voted: 1 } })
  expect(card.styleData).toMatchObject({ vote: { id: 3, voted: 1 }, likes: 10 })
  // Neither another post's news nor a `feed_action_changed` with the card's own id may move the
  // count from 10.
  card.onActionToWebView({ tag: 'gossip_action_changed', id: 16, likes: 99 })
  // A post may have the same number.
  card.onActionToWebView({ tag: 'feed_action_changed', fid: id, praise_count: 99 })
  expect(card.actionBarStore.like_cnt).toBe(10)
})

test('an anonymous post without a block follows its own news too, and none of the post with its number', () => {
  // The fields lie on the item itself here, and `styleData` is expected to show them without any
  // style key.
  const card = storeOf({ id: 15, egid: 'e15', text: '绿植', likes: 9 }) as AnonymousPostCardStore
  card.onActionToWebView({ tag: 'feed_action_changed', fid: 15, praise_count: 99 })
  expect(card.styleData).toMatchObject({ text: '绿植', likes: 9 })
  card.onActionToWebView({ tag: 'gossip_action_changed', id: 15, likes: 10, mylike: 1 })
  expect(card.styleData).toMatchObject({ likes: 10, mylike: 1 })
  expect(card.actionBarStore).toMatchObject({ liked: 1, like_cnt: 10 })
})

test.each(['style1', 'style46', 'style60'])('a poll in %s shows its new results', key => {
  const card = storeOf({ id: 7, [key]: { vote: { id: 3 } } })
  // The card's post is named by `voteInfo.fid`; the poll's id is 3 in both messages and cannot
  // tell them apart.
  const results = (fid: number, total_count: number) => ({
    tag: 'content_vote',
    voteData: { voteInfo: { fid }, voteResult: { id: 3, total_count } },
  })
  card.onActionToWebView(results(8, 50))
  card.onActionToWebView(results(7, 60))
  expect(card.styleData).toMatchObject({ vote: { total_count: 60 } })
})

test('a post on its way shows newer records alone, and keeps its theme', () => {
  // `id && 0` leaves `like_cnt` undefined while the post has no id, and makes it 0 once it has
  // one.
  const task = (local_task_status: number, publish_progress: number, id?: number) =>
    read({
      ...{ id, hash: 5, local_task_status, publish_progress },
      common: { action_bar: { like_cnt: id && 0 } },
      style1: { header: { title: `${publish_progress}%` } },
    })
  const card = new PostCardStore(
    { ...task(2, 60), style1: { header: { title: '60%' }, tag: { id: 1, text: '面试' } } },
    'style1',
  )
  const { tagStore } = card
  const shown = () => [card.headerStore.data.title, card.is_online_feed]

  // Progress 40 is behind the 60 on show, so the record is refused.
  card.updateFromPublishTask(task(2, 40))
  expect(shown()).toEqual(['60%', false])
  card.updateFromPublishTask(task(1, 100, 51_999))
  expect(shown()).toEqual(['100%', true])
  // Without an id and with status 2 this record is older than the published one, even though its
  // progress is also 100.
  card.updateFromPublishTask(task(2, 100))
  expect(shown()).toEqual(['100%', true])
  // None of the newer records has a tag. `updateFromPublishTask` copies the old one into them;
  // otherwise `takeItem` would find no tag and drop the theme's store.
  expect([card.data.style1?.tag?.text, card.tagStore]).toEqual(['面试', tagStore])
})

test('the last face under a post stays when the server does not take the like back', async () => {
  host = startHost({ mood: 'failing' })
  // The only face is the member's own, the same as `quick_comment.avatar`, so taking the like back
  // leaves no list at all.
  const like_list = { avatar_list: ['me'], light_count: '1' }
  const common = { action_bar: { liked: 1, like_cnt: 1 }, quick_comment: { avatar: 'me' } }
  const card = storeOf({ id: 51_301, common, style46: { like_list } })
  card.onClickLikeOption({ context: context() })
  // Checked without waiting: the card changes at the tap, before the server has answered. The poll
  // below then sees the list restored.
  expect(card.data.style46?.like_list).toBeUndefined()
  await expect.poll(() => card.data.style46?.like_list).toEqual(like_list)
})

test('a post on its way refuses every tap before anything is sent', async () => {
  // No id and `local_task_status` 2: the post has not reached the server yet.
  const card = storeOf({ hash: 5, local_task_status: 2, common: { action_bar: {} }, style1: {} })
  const tap = { context: context(), idx: 0 }
  card.onPressCard(tap)
  expect(card.onClickLikeOption(tap)).toBe(false)
  card.onClickCommentOption(tap)
  card.onClickShareOption(tap)
  await card.sendQuickComment({ ...tap, text: '好' })
  await toast().toBe('尚未发送成功，请稍后再试')
  // Tracking counts as well: a refused tap leaves neither a request nor a click event.
  expect([...passed('request'), ...passed('track')]).toEqual([])
  expect(passed('host').filter(title => title.startsWith('open'))).toEqual([])
})

const menu = async (item: object) => {
  // `item` is spread last, so a row with a `style53` of its own replaces the block that has the
  // text to copy.
  storeOf({ id: 51_301, style53: { copy_text: '正文' }, ...item }).onLongPressCard({ context: context() })
  await expect.poll(() => host.overlays.shown.length).toBeGreaterThan(0)
  const top = host.overlays.shown.at(-1)
  return top?.kind === 'sheet' ? top.options.map(({ text }) => text) : []
}

// The own post has an empty `style53` and therefore no copy entry. Although `can_collect` is set,
// deletion is all it offers.
test.each([
  ['an own post', { config: { can_delete: 1, can_collect: 1 }, style53: {} }, ['删除']],
  ['a collected post', { config: { can_collect: 1, is_collected: 1 } }, ['复制', '移除收藏', '举报']],
  ['a post whose flag is not the number', { config: { can_delete: '1', can_collect: 1 } }, ['复制', '收藏', '举报']],
])('the menu of %s', async (_, item, texts) => {
  expect(await menu(item)).toEqual(texts)
})

test('a post is deleted as it was when the member was asked', async () => {
  const item = read({ hash: 5, local_task_status: 2, style53: {} })
  createStyleStore(item).onDelete({ context: context() })
  // The post gets its id while the question is still open. The answer must act on the state at the
  // time of asking: a broadcast, and no request to the server.
  Object.assign(item, { id: 51_301, local_task_status: 1 })
  await choose('确定')
  await expect.poll(() => passed('broadcast')).toEqual(['feed_deleted'])
  expect(passed('request')).toEqual([])
})

// The second column is the form in which each kind of card tells the flag: numbers under
// `style53`, booleans under `style46`.
test.each([
  ['style53', [1, 0]],
  ['style46', [true, false]],
])('what was collected from the menu under %s can be taken out there', async (key, told) => {
  const card = await postAs(key)
  runInAction(() => (card.data.config = { can_collect: true }))
  const stop = cardNews(() => [card]).listen()
  card.onLongPressCard({ context: context() })
  await choose('收藏')
  // The menu offers removal only for a collected post, so the new state has to arrive before the
  // menu is opened again.
  await expect.poll(() => card.is_collected).toBe(true)
  card.onLongPressCard({ context: context() })
  await choose('移除收藏')
  await expect.poll(() => card.is_collected).toBe(false)
  const sent = host.log.entries.filter(({ kind }) => kind === 'broadcast').map(({ detail }) => detail)
  expect(sent).toMatchObject(told.map(is_collected => ({ data: { is_collected } })))
  stop()
})

// Both cards send the broadcast, but nothing here listens for it, so the count is what the card
// itself has made of the share: 2 becomes 3 under `style53` and stays 2 under `style44`.
test.each([
  ['style53', 3],
  ['style44', 2],
])('after a share from a card with %s its count is %i', async (key, count) => {
  const card = storeOf({ id: 51_301, common: { action_bar: { share_cnt: 2 } }, [key]: { id: 15 } })
  card.onClickShareItem({ context: context(), item: { share_channel: 7 } })
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share' }])
  const [panel] = host.overlays.shown
  // Closing the panel with its `onShare` stands for a share that was carried out.
  if (panel?.kind === 'share') host.overlays.close(panel, panel.onShare)
  await expect.poll(() => passed('broadcast')).toEqual(['feed_action_changed'])
  expect(card.actionBarStore.share_cnt).toBe(count)
})

const target = 'vornkelto://rct?component=Profile'

// The target is read from `avatar_field` under `style63`, and from the block itself under
// `style56`.
test.each([{ style63: { avatar_field: { target } } }, { style56: { target } }])(
  'the contact of %j opens once, however often their picture is tapped',
  async item => {
    const card = storeOf({ id: 1, ...item }) as PlainSocialCardStore
    // The taps follow each other well within the 250 ms of the debounce, which runs on the leading
    // edge: the first opens, the other two do nothing.
    for (let taps = 0; taps < 3; taps++) card.onAvatarClick({ context: context(), position: 0 })
    await expect.poll(() => passed('host').filter(title => title.startsWith('open_schema'))).toHaveLength(1)
  },
)

test('a card without broadcasts of its list hears for itself until it stops', async () => {
  const card = counted(12)
  const stop = cardNews(() => [card]).listen()
  feedActionChanged.send({ fid: 12, praise_count: 10 })
  await expect.poll(() => card.actionBarStore.like_cnt).toBe(10)
  // The same news under another broadcast action has to be heard too.
  broadcast({ tag: 'feed_action_changed', fid: 12, praise_count: 11 }, { action: 'broadcast_to_gossip' })
  await expect.poll(() => card.actionBarStore.like_cnt).toBe(11)
  stop()
  feedCollected.send({ fid: 12, is_collected: true })
  feedCommentChanged.send({ fid: 12, type: 2, cid: 1 })
  // There is no change to poll for when nothing should happen, so the broadcasts get a short while
  // to arrive.
  await new Promise(resolve => setTimeout(resolve, 20))
  expect([card.is_collected, card.comments?.n]).toEqual([false, 8])
})
