/*
 * Runs the real detail store against a test host and checks what it holds after replies, failures
 * and the member's own actions. Each case opens a store with the data an opening page would hand
 * over, and may replace the host's answer for one path. Several cases change the store while a
 * request is still under way, because the order of answer and action is what they are about.
 * Expected values are mostly read from the store's public state, and sometimes from the toasts and
 * dialogs the host recorded.
 */
import { startHost, type TestSwitches } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { saveJson } from '@/core/storage/hostStorage'
import { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'

/**
 * The replaced answers are chosen by path, so these values do not tell one case from another.
 */
const params = { fid: '7', frm: '', fr: '', tab: '' }

/** The store of a page that was opened with the post. */
function open(data: object, switches?: TestSwitches) {
  // The host starts first, so that its switches hold for all the store does: the version decides
  // the share channels, and mood or answer decides how requests end.
  const host = startHost(switches)
  const store = new FeedDetailStore()
  store.setContextData({ req: { component: 'FeedDetailPage', data } })
  return { host, store }
}

/**
 * Replaces the reply where the path contains `part` and lets other requests keep the host's own
 * reply, so a case does not disturb calls it is not about.
 */
const replyOf = (part: string, fields: object): TestSwitches => ({
  answer: (path, reply) => (path.includes(part) ? fields : reply),
})

test('the copy of the opening page is shown without what belongs to its card', () => {
  // The same tag twice, with other attribute order and quoting: both must go from the title, while
  // the level tag, which differs in its v, has to stay.
  const follow = '<dref t=12 v=关注 url=a></dref><dref v="关注" t="12"></dref>'
  const level = '<dref t=12 v=会员></dref>'
  const feed = {
    id: 7,
    common: { unwills: [1], action_bar: { like_cnt: 1 } },
    style1: {
      note: { text: '赞过' },
      hot: { text: '热议' },
      text: '半',
      ori_text: '半句',
      header: { title: `林晚${follow}${level}` },
    },
  }
  // The shortened text '半' gives way to ori_text '半句', and fr marks the post as a copy.
  expect(open({ feed }).store.headerData).toMatchObject({
    feed: {
      id: 7,
      fr: 'cache',
      common: { action_bar: { like_cnt: 1 } },
      style1: { text: '半句', header: { title: `林晚${level}` } },
    },
  })
  // toMatchObject lets extra keys pass, so the dropped ones need a check of their own. It is made
  // on a post handed over as `info`, which covers that second way in as well.
  const { feed: kept } = open({ info: feed }).store.headerData
  expect([kept?.style1, kept?.common].flatMap(block => Object.keys(block ?? {}))).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/^(note|hot|unwills)$/)]),
  )
  // Without style1 the post is kept as it came, unwills included and with no fr added. Without any
  // data the feed is an empty object.
  const plain = { id: 7, common: { unwills: [1] } }
  expect(open({ feed: plain }).store.headerData).toEqual({ feed: plain })
  expect(open({}).store.headerData).toEqual({ feed: {} })
})

// The columns after the reply are the expected status, post id and likers. Only a reply with a
// feed moves the id from 7 to 8; in the other rows the opened copy stays, even when the post is
// deleted.
test.each([
  ['nothing new', { result: 'ok', feed_type: 'x' }, 'success', 7, []],
  ['the post', { result: 'ok', feed: { id: 8, style1: { like_list: [{ id: 3 }] } } }, 'success', 8, [{ id: 3 }]],
  ['that it is deleted', { result: 'error', error_code: 30023, error_msg: '没了' }, 'deleted', 7, []],
  ['a failure', { result: 'error', error_code: 1, error_msg: '忙' }, 'error', 7, []],
])('the server answers with %s', async (_, reply, status, id, likers) => {
  const { store } = open({ feed: { id: 7 } }, replyOf('detail_header', reply))
  // A rejection is turned into a value, so one assertion serves both endings: the error with its
  // msg, or the reply with its feed.
  const outcome = await store.getDetailHeader(params).catch(error => error)
  expect([store.headerLoaderStatus, store.feed.id, store.likeList]).toEqual([status, id, likers])
  const { error_msg: msg, feed } = reply as { error_msg?: string; feed?: object }
  expect(outcome).toMatchObject(msg ? { msg } : { ...(feed && { feed }) })
})

// Both endings are tried, since either a late success or a late failure could otherwise overwrite
// the deleted status and its message.
test.each([
  { result: 'ok', feed: { id: 7, style1: {} } },
  { result: 'error', error_code: 1, error_msg: '忙' },
])('a post that is deleted while it is asked for does not come back with the answer %o', async reply => {
  const { store } = open({ feed: { id: 7 } }, replyOf('detail_header', reply))
  const answer = store.getDetailHeader(params).catch(() => {})
  store.markDeleted()
  await answer
  const state = () => [store.headerLoaderStatus, store.errorMsg]
  expect(state()).toEqual(['deleted', '该动态已被删除'])
  // A request that starts after the deletion must not bring the post back either.
  await store.getDetailHeader(params).catch(() => {})
  expect(state()).toEqual(['deleted', '该动态已被删除'])
})

// This reply carries the code but no error_msg, so the store has to fall back on its own words for
// a deleted post.
test('a post that the server calls deleted without a reason is not told as a failed request', async () => {
  const { store } = open({ feed: { id: 7 } }, replyOf('detail_header', { result: 'error', error_code: 30023 }))
  await store.getDetailHeader(params).catch(() => {})
  expect(store.errorMsg).toBe('该动态已被删除')
})

test.each([
  ['add', [{ id: 1 }, { id: 3 }]],
  ['delete', [{ id: 3 }]],
] as const)('an older answer does not undo what the member did to the likers meanwhile: %s', async (kind, likers) => {
  // The list as the server knew it before the member acted. For 'add' it lacks member 1, for
  // 'delete' it still has that member.
  const like_list = kind === 'add' ? [{ id: 3 }] : [{ id: 1 }, { id: 3 }]
  const { store } = open(
    { feed: { id: 7 } },
    replyOf('detail_header', { result: 'ok', feed: { id: 7, style1: { like_list } } }),
  )
  const answer = store.getDetailHeader(params)
  // Falls between the request and its answer, so the answer [3] has to end as [1, 3], or [1, 3] as
  // [3].
  store.changeLikeList(kind, { id: 1 })
  await answer
  expect(store.likeList).toEqual(likers)
  // This request starts after the change, so its answer counts as the newer one and is taken
  // unaltered.
  await store.getDetailHeader(params)
  expect(store.likeList).toEqual(like_list)
})

const allFlags = { can_share_to_circles: 1, can_share_to_intern: 1 }

// The first two rows stand on either side of the version limit: with the same flags, 6.6.33 gets
// neither circle and 6.6.34 gets both. The last row has no style1, so the picture entry is missing
// too.
test.each([
  ['6.6.33', allFlags, '生成分享图,复制链接,栖栖动态,栖栖好友'],
  ['6.6.34', allFlags, '生成分享图,复制链接,栖栖动态,栖栖好友,同事圈,实习圈'],
  ['6.8.0', { can_share_to_intern: 1 }, '生成分享图,复制链接,栖栖动态,栖栖好友,实习圈'],
  ['6.8.0', undefined, '复制链接,栖栖动态,栖栖好友'],
])('version %s shares a post with %o', (version, style1, second) => {
  const { store } = open({ feed: { id: 7, style1 } }, { version })
  const [first, row] = store.shareChannel.map(row => row.map(({ text }) => text).join())
  expect([first, row]).toEqual(['微信好友,朋友圈,企业微信,钉钉,飞书,新浪微博,QQ好友', second])
})

const openBar = (action_bar: ActionBarData, attitude = {}) => {
  const feed: FeedItem = { id: 7, common: { action_bar, attitude } }
  return open({ feed }).store
}
/**
 * Turns pairs into entries, so that [2, 4] becomes type 2 with count 4.
 */
const kinds = (...counts: number[][]) => counts.map(([type = 0, count]) => ({ type, count }))

// Counts 5, 0, 9, 5, 1 put type 3 first. Types 1 and 4 tie at 5 and keep their order, and type 5
// with its single like falls out as the fourth.
test('the three most frequent kinds lead, equal ones in the order of the server', () => {
  const { topLikeResults } = openBar({ like_results: kinds([1, 5], [2, 0], [3, 9], [4, 5], [5, 1]) })
  expect(topLikeResults.map(({ type }) => type)).toEqual([3, 1, 4])
})

// Each row gives wasLiked, oldKind, isLiked, newKind, then the counts expected from a start of
// type 2 at 4 and type 7 at 0. A like of kind 0 or -1 is counted under type 7, whose count does
// not drop below 0, and kind 6, which is not in the list, changes nothing.
test.each([
  [
    'a plain like',
    [0, 0, 1, 0],
    [
      [2, 4],
      [7, 1],
    ],
  ],
  [
    'a plain like taken back',
    [1, 0, 0, 0],
    [
      [2, 4],
      [7, 0],
    ],
  ],
  [
    'a like of a kind taken back',
    [1, 2, 0, 0],
    [
      [2, 3],
      [7, 0],
    ],
  ],
  [
    'a change of kind',
    [1, 2, 1, -1],
    [
      [2, 3],
      [7, 1],
    ],
  ],
  [
    'a kind that the post does not offer',
    [0, 0, 1, 6],
    [
      [2, 4],
      [7, 0],
    ],
  ],
] as const)('%s is counted under its kind', (_, [was, old, is, now], counts) => {
  const store = openBar({ like_results: kinds([2, 4], [7, 0]) })
  store.adjustLikeResults(was, old, is, now)
  expect(store.feed.common?.action_bar?.like_results).toEqual(kinds(...counts.map(count => [...count])))
})

// The kind is held in both action_bar and attitude, so both are checked after each step. A kind of
// 0 is a given value and replaces the old one; only leaving it out keeps the 3.
test('a like that is set keeps the kind unless another is given', () => {
  const store = openBar({ selected_like_type: 3 }, { selected_like_type: 3 })
  const state = () => {
    const { action_bar, attitude } = store.feed.common ?? {}
    return [action_bar?.liked, action_bar?.like_cnt, action_bar?.selected_like_type, attitude?.selected_like_type]
  }
  store.setHeaderLike(1, 5)
  expect(state()).toEqual([1, 5, 3, 3])
  store.setHeaderLike(1, 5, 2)
  expect(state()).toEqual([1, 5, 2, 2])
  store.applyLikeState({ liked: 0, likeCnt: 4, selectedLikeType: 0 })
  expect(state()).toEqual([0, 4, 0, 0])
})

// Two givers are filled up to five places, seven stay seven. Free places are those without an id;
// the first giver has id 0, which must not be taken for a free one.
test.each([
  [2, 5, 3],
  [7, 7, 0],
])('of %i givers, %i places are shown, %i of them free', async (givers, places, free) => {
  const list = Array.from({ length: givers }, (_, id) => ({ id }))
  const { store } = open({ feed: { id: 7 } }, replyOf('content_record', { result: 'ok', data: { list } }))
  store.getGiftRecord()
  // getGiftRecord returns nothing to await, so the case waits until the list has arrived.
  await vi.waitFor(() => expect(store.giftRecord?.users).toHaveLength(places))
  expect(store.giftRecord?.users.filter(({ id }) => id === undefined)).toHaveLength(free)
  expect(store.giftRecord?.giftCount).toBe(0)
})

test('a collection that the server refuses changes nothing', async () => {
  const { store, host } = open({ feed: { id: 51301 } })
  await store.collectFeed()
  expect(store.isCollected).toBe(true)
  await expect.poll(() => host.overlays.toast?.text).toBe('收藏成功')
  // Here the reply says 'ok' and nothing more, which must not be enough to mark the post as
  // collected.
  const refused = open({ feed: { id: 51301 } }, replyOf('feed_detail_collect', { result: 'ok' })).store
  await refused.collectFeed()
  expect(refused.isCollected).toBe(false)
})

test('an author who cannot be followed stays as he was', async () => {
  const feed = { id: 7, style1: { header: { cue_button: { is_cue: 0 } } } }
  // All requests fail under this mood, so the button must keep its 0 and the member gets the toast
  // for a refusal.
  const { store, host } = open({ feed }, { mood: 'failing' })
  await store.followAuthor({ follow: 1, cued_uid: 1003 })
  expect(store.feed.style1?.header?.cue_button?.is_cue).toBe(0)
  await expect.poll(() => host.overlays.toast?.text).toBe('网络异常')
})

test('slots beside the post stand right under it unless the server says where', async () => {
  const { store } = open({ feed: { id: 7 } }, replyOf('content_slots', { result: 'ok', resourceSlots: [{ id: 1 }] }))
  await store.fetchResources(7)
  expect([store.resourceLoaderStatus, store.resourceSlots, store.resourcePosition]).toEqual(['success', [{ id: 1 }], 0])
  // A failing host takes over for the same store: the status turns to 'error', but the slots
  // fetched before stay.
  startHost({ mood: 'failing' })
  await expect(store.fetchResources(7)).rejects.toMatchObject({ msg: expect.any(String) })
  expect([store.resourceLoaderStatus, store.resourceSlots]).toEqual(['error', [{ id: 1 }]])
})

test('members are asked for notifications once a day', async () => {
  const { store } = open({})
  expect(await store.canShowPushDialogToday()).toBe(true)
  // The day is stored as the first ten characters of the ISO date. With today's date there, the
  // answer changes to false and the flag in the config is off as well.
  saveJson('content_show_push_dialog_date', { dateISOStr: new Date().toISOString().slice(0, 10) })
  expect(await store.canShowPushDialogToday()).toBe(false)
  expect(store.contentGlobalConfig.content_show_push_dialog).toBe(false)
})

test('who follows an author is asked for notifications, and not again on that day', async () => {
  const { store, host } = open({ feed: { id: 7 } })
  store.contentGlobalConfig = { content_show_push_dialog: true }
  // Unfollowing comes first and must not open a dialog: the list of shown overlays is expected to
  // hold exactly one entry, from the follow after it.
  await store.followAuthor({ follow: 0, cued_uid: 1003 })
  await store.followAuthor({ follow: 1, cued_uid: 1003 })
  await expect.poll(() => host.overlays.shown).toMatchObject([{ title: '打开推送通知' }])
  expect(await store.canShowPushDialogToday()).toBe(false)
})
