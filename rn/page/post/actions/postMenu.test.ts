/*
 * Drives the menu of a post, its share panel and its votes against a simulated host, and checks
 * three sides: what the member sees, what other pages are told, and what the server keeps. The
 * tests share `host` and `other`, a second list that listens to broadcasts; both are made anew
 * before each test. A test usually opens a menu, presses its entries through `choose` and then
 * polls, because the effects arrive later than the press.
 */
import { startHost } from '@test/startHost'
import { beforeEach, expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { Channels } from '@/core/share/ShareConfig'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import { ContentShareHelper, ContentSharePanelData } from '@/page/post/actions/contentShare'
import { ContentVoteManager, cancelVote, getVoteSelectionText, vote } from '@/page/post/actions/contentVote'
import { FeedActions } from '@/page/post/actions/FeedActions'
import { getFeedListApi } from '@/page/post/actions/feedRequests'
import { longPressFeedCard } from '@/page/post/actions/longPressFeedCard'
import { shareFeed } from '@/page/post/actions/shareFeed'
import * as pings from '@/page/post/ad/adPing'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import { type FeedItem, feedItem } from '@/page/record/feed/FeedItem'
import { authorsOf, isBy } from '@/page/record/feed/removedPosts'
import type { SharePanel } from '../../../../sandbox/host/native/Overlay'

/**
 * The helpers below read it when they are called, so a test may put a host of its own in its
 * place.
 */
let host: ReturnType<typeof startHost>
/** Another open page. */
let other: FeedListBase
/**
 * A function, so that `auth_info` is taken from the current page at the time of the call. The cast
 * stands for the fields of a page that are left out.
 */
const context = () =>
  ({ auth_info: currentPage.auth_info, req: { component: 'Some' }, react_id: '7' }) as PageContextValue

/**
 * Asks the server anew at each call. It thus shows what the server keeps, while `other` shows what
 * the broadcasts have done.
 */
const askList = async () =>
  ((await getFeedListApi({ page_tab: 'home', reason: 'first_load', page: 0, count: 200 })).feeds ?? []).filter(
    // Other cards have menus of their own.
    ({ id, style1 }) => id && style1,
  )

beforeEach(async () => {
  // The host has to run first: the request in the next line is answered by it.
  host = startHost()
  other = Object.assign(new FeedListBase(), { list: await askList() })
  other.listen()
})

/**
 * Searches the present list at each call, so polling it notices a change. With `undefined` it
 * finds a post that has no id yet.
 */
const inOther = (id: FeedItem['id']) => other.list.find(item => item.id === id)

/** What the member may choose from now. */
const choices = () => {
  // The topmost overlay counts alone: once a dialog lies over a sheet, its buttons are the
  // choices. With nothing open the result is an empty list, and a poll simply goes on waiting.
  const top = host.overlays.shown.at(-1)
  if (top?.kind === 'sheet') return top.options
  return top?.kind === 'dialog' ? top.buttons : []
}

async function choose(text: string) {
  // The menu may open late, so the entry is awaited; an entry that does not come fails the test
  // here.
  await expect.poll(() => choices().map(choice => choice.text)).toContain(text)
  const top = host.overlays.shown.at(-1)
  // Looks up the entry again after the wait and lets the overlay close with its action, as a press
  // would.
  if (top) host.overlays.close(top, choices().find(choice => choice.text === text)?.onPress)
}

/**
 * Whether a post may be deleted decides whose it counts as. In `foreign` a missing `can_delete`
 * counts as not allowed.
 */
const own = () => other.list.find(({ config }) => config?.can_delete === 1) as FeedItem
const foreign = () => other.list.find(({ config }) => config?.can_delete !== 1) as FeedItem
/**
 * Titles in the order of the log, so the tests compare the order of the broadcasts too.
 */
const told = () => host.log.entries.filter(({ kind }) => kind === 'broadcast').map(({ title }) => title)
/**
 * Gives back a polling expectation: it has to be awaited, or nothing is checked.
 */
const toast = () => expect.poll(() => host.overlays.toast?.text)

// The order of the entries matters as well. The last row replaces the whole `config`, so what
// depends on its other fields falls away, and without a text to copy there is no 复制.
test.each<[string, () => FeedItem, string | undefined, string[]]>([
  ['an own post', own, '', ['分享', '删除']],
  ['another’s post with a text', foreign, '正文', ['复制', '分享', '收藏', '举报']],
  ['a collected one', () => ({ ...foreign(), config: { can_collect: 1, is_collected: 1 } }), '', ['移除收藏', '举报']],
])('the menu of %s', async (_, item, copyText, texts) => {
  longPressFeedCard({ context: context(), feedData: item(), copyText })
  await expect.poll(() => choices().map(({ text }) => text)).toEqual(texts)
})

test('collecting is told to every page, and a failure to the member alone', async () => {
  const feedData = foreign()
  const { id } = feedData
  longPressFeedCard({ context: context(), feedData })
  await choose('收藏')
  await toast().toBe('收藏成功')
  // The page gets `true` from the broadcast, while the server's own list says 1 in the next line.
  await expect.poll(() => inOther(id)?.config?.is_collected).toBe(true)
  expect((await askList()).find(item => item.id === id)?.config?.is_collected).toBe(1)

  host.switches.mood = 'failing'
  // Takes the item from the other page, which knows by now that it is collected; the older
  // `feedData` may not.
  longPressFeedCard({ context: context(), feedData: inOther(id) as FeedItem })
  await choose('移除收藏')
  await toast().toContain('服务')
  expect(host.overlays.progress).toBeUndefined()
  // Still the one broadcast of the first half: the refused removal has told nobody.
  expect(told()).toEqual(['feed_collect'])
})

test('a post is deleted once that is confirmed, and stays everywhere when the server refuses', async () => {
  const feedData = own()
  const { id } = feedData
  // Two overlays follow one another, the sheet and then the question whether to delete.
  const deletePost = async () => {
    longPressFeedCard({ context: context(), feedData })
    await choose('删除')
    await choose('确定')
  }
  host.switches.mood = 'failing'
  await deletePost()
  await toast().toContain('服务')
  // After the refusal no broadcast has gone out and the other page still holds the post unchanged.
  expect([told(), inOther(id)]).toEqual([[], feedData])

  host.switches.mood = 'slow'
  // Asked for before the deletion and read after it: an answer that was under way must not bring
  // the post back.
  const late = askList()
  host.switches.mood = 'normal'
  await deletePost()
  await expect.poll(() => inOther(id)).toBeUndefined()
  expect((await late).some(item => item.id === id)).toBe(false)
})

test('a pending post leaves the lists and the host’s queue, and no request goes out', async () => {
  // Has a `hash` but no `id`, since the server has not given it one.
  const feedData = feedItem({ hash: 99, local_task_status: 8, config: { can_delete: 1 }, style1: {} }) as FeedItem
  other.list = [feedData, ...other.list]
  // Drops the requests of the setup, or the check that none went out would find them.
  host.log.clear()
  longPressFeedCard({ context: context(), feedData })
  await choose('删除')
  await choose('确定')
  // The other items were filtered to have an id, so the pending post is the one that `undefined`
  // can find.
  await expect.poll(() => inOther(undefined)).toBeUndefined()
  const { entries } = host.log
  expect(entries.some(({ kind }) => kind === 'request')).toBe(false)
  // Searches the whole log as text, wherever in an entry the link stands. The hash 99 names the
  // post there in the place of an id.
  expect(JSON.stringify(entries)).toContain('vornkelto://delete_publish_task?hash=99')
})

test('a panel’s entries act on the post: taken out of the collection, or pinned in its theme', async () => {
  const feed = foreign()
  const act = (item: { text: string; anti?: boolean }) =>
    FeedActions.handleClickFunctionItem({ item, context: context(), theme_id: 31, feed })
  // `anti` turns an entry round: 收藏 then takes the post out, which is told as `is_collected: 0`.
  act({ text: '收藏', anti: true })
  await toast().toBe('已移除收藏')
  act({ text: '置顶' })
  act({ text: '加精', anti: true })
  // Each object inherits a `toString`, so a careless lookup by the entry's text would find a
  // function. The three broadcasts below show that nothing came of it.
  act({ text: 'toString' })
  await expect.poll(told).toEqual(['feed_collect', 'set_theme_topping', 'set_theme_elite'])
  const sent = host.log.entries.filter(({ kind }) => kind === 'broadcast').map(({ detail }) => detail)
  expect(sent).toMatchObject([
    { data: { fid: feed.id, is_collected: 0 } },
    { data: { fid: feed.id, theme_id: 31, type: 1, desc: expect.stringContaining(feed.style1?.text ?? '') } },
    { data: { type: 0 } },
  ])
})

test('what the member does not want to see is gone before the server has heard of it', async () => {
  const feed = foreign()
  const { id = 0 } = feed
  expect([feed, {}, undefined].map(FeedUnwill.canShowUnwill)).toEqual([true, false, false])
  FeedUnwill.clickUnwillItem({ fid: id, unwill: { text: '内容过时', type: 14 } })
  await toast().toBe('感谢反馈，将减少推荐类似内容')
  // The other page loses the post through news from this one; the next line asks the server until
  // it leaves it out too.
  await expect.poll(() => inOther(id)).toBeUndefined()
  await expect.poll(async () => (await askList()).some(item => item.id === id)).toBe(false)
})

/** A post whose author has another one in the list. */
function twoByOne() {
  const feed = foreign()
  // A copy under another id keeps the author, so two posts of one author stand in the list.
  other.list = [...other.list, { ...feed, id: 990001 }]
  const author = authorsOf(feed).find(Boolean)
  return { feed, author, theirs: () => other.list.filter(item => isBy(item, author)) }
}
const notTheirs = { text: '不看林晚的动态', type: 30 }

test('whose posts the member does not want to see, of those all go, and none comes back', async () => {
  const { feed, author, theirs } = twoByOne()
  FeedUnwill.dropItem({ feed, unwill: notTheirs })
  // Both posts go, although `dropItem` was given one of them.
  await expect.poll(theirs).toEqual([])
  expect((await askList()).filter(item => isBy(item, author))).toEqual([])
})

test('an author whom the server does not hide is not said to be', async () => {
  const { feed, theirs } = twoByOne()
  host.switches.mood = 'failing'
  FeedUnwill.dropItem({ feed, unwill: notTheirs })
  await toast().toContain('服务')
  // Of the two, the chosen post is gone and the other stays: hiding the author needs the server's
  // consent.
  expect(theirs()).toHaveLength(1)
})

test('an ad that a list draws as a post: its maker hears that it is not wanted, and the server knows it as an ad', async () => {
  // Replaced so that no request leaves for the ad's address, and the calls can be read.
  const ping = vi.spyOn(pings, 'adPing').mockReturnValue()
  const ad_card = { creative_id: 'c1', ad_type: 2, close_pings: ['https://ad.example/close'] }
  FeedUnwill.dropItem({ feed: feedItem({ id: 9, style1: { ad_card } }) as FeedItem, unwill: { type: 3 } })
  // Checked without waiting, so the ping has to go out within `dropItem` itself.
  expect(ping.mock.calls).toMatchObject([[{ url: 'https://ad.example/close' }]])
  const sent = () => host.log.entries.find(({ title }) => title.includes('feed/v5/unwill'))?.detail as { body?: string }
  await expect.poll(sent).toBeDefined()
  // The body is a form whose `reason` holds a JSON list, and `extra` is JSON text again. It is
  // compared as a string, so the order of its keys counts.
  expect(JSON.parse(new URLSearchParams(sent().body).get('reason') ?? '')).toEqual([
    { type: 3, extra: '{"creative_id":"c1","ad_type":2,"ad_flow_feedback_close":1}' },
  ])
})

test('a copied link counts at once, any other share when the host has done it', async () => {
  const { id = 0 } = foreign()
  const shares = () => inOther(id)?.common?.action_bar?.share_cnt ?? 0
  const before = shares()
  // Reads the item anew for each share, because the new count is its present one plus 1. From 4,
  // two shares give 5 and 6; with the old item the second would give 5 again.
  const share = (channel: 2 | 5 | 12) => shareFeed({ react_id: '7', channel, id, feed: inOther(id) as FeedItem })
  const sharePanel = async (channel: string) => {
    const find = () => host.overlays.shown.find(panel => panel.kind === 'share' && panel.channel === channel)
    await expect.poll(find).toBeDefined()
    return find() as SharePanel
  }

  await share(Channels.CopyLink)
  await expect.poll(shares).toBe(before + 1)
  const copy = await sharePanel('5')
  // The host reports the copy as done, which must not count a second time; the check for `before +
  // 1` further down would notice.
  host.overlays.close(copy, copy.onShare)

  await share(Channels.KeltoInternCircle)
  // `shareFeed` hands the interns' circle to the host under the number of the company circle,
  // hence '9'. The `combo_id` tells the two apart.
  const panel = await sharePanel('9')
  expect(panel.share.combo_id).toBe('10000')
  const link = new URL(String(panel.share.card_url))
  // `getShareInfo` puts the newer page in the place of the older one and adds `use_rn`; the
  // server's other parameters have to survive that.
  expect(link.pathname).toBe('/n/content/feed-detail')
  expect(Object.fromEntries(link.searchParams)).toMatchObject({ id: String(id), use_rn: '1', share_uid: '1001' })
  expect(shares()).toBe(before + 1)
  host.overlays.close(panel, panel.onShare)
  await expect.poll(shares).toBe(before + 2)

  host.switches.mood = 'failing'
  await share(Channels.WeiXinFriend)
  await toast().toContain('服务')
  // Without share info `shareFeed` ends before it opens a panel or counts.
  expect(shares()).toBe(before + 2)
})

test('the rows of a share panel, and what the host calls the channels', async () => {
  // `del` and `can_collect` bring the rows 删除 and 收藏, and `collected` sets `anti` on the latter.
  const { share_options, function_options } = await ContentSharePanelData.getShareData({
    feed: { id: 7, del: 1, can_collect: 1 },
    collected: true,
    pingParam: { fr: 'a' },
  })
  expect(share_options.map(({ share_channel }) => share_channel)).toEqual([2, 3, 8, 10, 11, 7, 4, 1, 6])
  expect(function_options.map(({ text, anti }) => [text, anti])).toEqual([
    ['复制链接', undefined],
    ['举报', undefined],
    ['删除', undefined],
    ['收藏', true],
  ])
  // The operation id is not known beforehand, so any digits will do; what `pingParam` holds comes
  // last.
  expect(function_options[0]?.click_pings[0]).toMatch(
    /event=feed_share_panel_select&click=5&operation_id=\d+&id=7&fr=a$/,
  )
  const words = [1, 5, 9, 12, 106, 107] as const
  expect(words.map(ContentShareHelper.getNativeChannel)).toEqual([
    'kelto_feed_v5',
    null,
    'kelto_gossip_circle',
    'kelto_intern_circle',
    null,
    null,
  ])
})

/**
 * The same poll with another wording, which reveals whose copy a page shows: 面 is what the list
 * had, 饭 what the server sends.
 */
const pollOf = (option_content: string) => ({ vote: { id: 9, options: [{ id: 1, option_content }] } })

test.each([
  ['the word that it counts', { result: 'ok' }, ['content_vote'], '饭'],
  ['a poll without options', { result: 'ok', id: 9, voted: true, options: null }, ['content_vote'], '饭'],
  ['that word, while the post cannot be asked for', { result: 'ok' }, [], '面'],
])('a vote that is answered with %s', async (_name, answer, broadcasts, shown) => {
  // A row that expects no broadcast is also the one in which the post cannot be fetched.
  const post = broadcasts.length > 0 ? { result: 'ok', feed: { id: 7, style1: pollOf('饭') } } : { result: 'error' }
  // Takes the place of the host from the setup. The vote gets the row's answer and any other path
  // gets the post.
  host = startHost({ answer: path => (path.includes('content_vote') ? answer : post) })
  other.list = [{ id: 7, style1: pollOf('面') }]
  await vote({ fid: 7, option_ids: '1' })
  expect(told()).toEqual(broadcasts)
  // The wording comes from the post that is fetched after the vote, not from the vote's answer,
  // whose options may be null. If the fetch fails, the old wording stays.
  await expect.poll(() => inOther(7)?.style1?.vote?.options?.[0]?.option_content).toBe(shown)
})

test('a vote shows on every page, can be taken back, and names what was chosen', async () => {
  const id = 52_103
  // The item starts with the bare id of its poll, so whatever else it shows later was told to it.
  other.list = [{ id, style1: { vote: { id } } }]
  const poll = () => inOther(id)?.style1?.vote
  const [first, second] = [521_031, 521_032]
  const news: string[] = []
  const listener = ContentVoteManager.addListener(({ type }) => news.push(type))
  const info = { fid: id, vote_id: id, option_ids: String(second) }

  await vote(info)
  await expect.poll(() => poll()?.voted).toBe(true)
  // The ids may come as text or as numbers, mixed as here.
  expect(getVoteSelectionText(poll() ?? {}, [String(second), first])).toBe('楼下那家面、盖浇饭，加个蛋')
  await expect(vote(info)).rejects.toMatchObject({ msg: '你已经投过票了' })
  await toast().toBe('你已经投过票了')

  await cancelVote(info)
  await expect.poll(() => poll()?.voted).toBe(false)
  listener.remove()
  // One `vote` although two were tried: the refused one makes no news.
  expect(news).toEqual(['vote', 'cancel'])
})
