/*
 * Drives the store of the post page without drawing anything, against a host whose replies each
 * test replaces. Most of it concerns order: replies, stored deadlines and broadcasts that come
 * late must not undo what the member did or what was hidden meanwhile. The rest covers how
 * failures are shown, following an author, the menu, the names to write under and who may see the
 * post.
 */
import { startHost, type TestSwitches } from '@test/startHost'
import { expect, test } from 'vitest'
import { saveJson } from '@/core/storage/hostStorage'
import { themes } from '@/core/theme/Theme'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { hearGossipNews } from '@/page/content/anonymous/detail/hearGossipNews'
import { gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * The ids that go with post 7, which the tests use throughout.
 */
const params = { gid: '7', egid: 'e7' }

/** The store of a page that was opened with the post. */
function open(gossip?: Gossip, switches?: TestSwitches) {
  // The host has to run first, since the context below takes its member. Without a post `data` is
  // undefined, and the store begins with no copy.
  const host = startHost(switches)
  const store = new GossipDetailStore()
  const req = { component: 'GossipDetailPage', data: gossip && { gossip } }
  store.setContextData({ req, react_id: '1', auth_info: host.member, crt: 0, theme: themes.light })
  return { host, store }
}

/**
 * `fields` is spread after `result`, so a row can turn the reply into a refusal with its own
 * `result: 'error'`.
 */
const replyOf = (part: string, fields: object): TestSwitches => ({
  answer: (path, reply) => (path.includes(part) ? { result: 'ok', ...fields } : reply),
})

const limited = { id: 7, text: '明天提离职', is_burn_after_read: 1, burn_after_read_info: { status: 2 } }
const vote = { id: 1, options: [{ id: 2, option_content: '提' }] }

test('nothing brings back the content of a post that was hidden', async () => {
  const { store } = open(limited, replyOf('detail_header', { gossip: limited }))
  // The opener's copy is there but does not show: no reading time is known before the server has
  // answered.
  expect(store.ktHeaderLoaderStatus).toBe('loading')
  await store.getDetailHeader(params)
  // Polled, because the header's promise does not wait for the reading time, which is found out
  // afterwards.
  await expect.poll(() => store.ktHeaderLoaderStatus).toBe('success')
  expect(store.gossipData.text).toBe(limited.text)

  // Already on its way when the post is hidden, so the full text arrives later. The store sees
  // `limitedVisibleContentHidden` and empties the content once more.
  const late = store.getDetailHeader(params)
  await store.consumeLimitedVisibleSession(store.gossipData)
  await late
  // The likes go through, the vote is dropped: counts may change on a hidden post, content may not
  // return.
  store.updateHeaderGossipAction({ id: 7, likes: 3, vote })
  // Hiding has cleared the deadline, so this returns early and leaves the flag true. With a
  // deadline still ahead it would set it to false.
  store.refreshLimitedVisibleContentHidden()
  expect(store.gossipData).toMatchObject({ id: 7, likes: 3, text: '', vote: undefined })

  // A new store has no flag of its own. The text is empty because the host still knows that the
  // visit has ended.
  const again = new GossipDetailStore()
  await again.getDetailHeader(params)
  await expect.poll(() => again.detailContentReady).toBe(true)
  expect(again.gossipData).toMatchObject({ id: 7, text: '' })
})

test('what was stored before a post was hidden is read too late to show it', async () => {
  const { store } = open(undefined, replyOf('detail_header', { gossip: limited }))
  // Were this read in time, the post would show for nine more seconds.
  saveJson(store.getLimitedVisibleDeadlineStorageKey(limited), { state: 'running', deadline: Date.now() + 9000 })
  await store.getDetailHeader(params)
  // Raises the sync version from 0 to 1. The read that began under 0 finds the difference and sets
  // neither a deadline nor any other state.
  store.hideAndClearLimitedVisibleContent()
  // Lets the pending read finish; checked sooner, the test would prove nothing.
  await new Promise(resolve => setTimeout(resolve))
  expect(store).toMatchObject({ limitedVisibleContentHidden: true, limitedVisibleDeadline: undefined })
})

// No row ends with a deadline, each for its own reason: the first post is not limited at all, the
// second has no finite time left, and the third has 0 seconds, so it is hidden at once and loses
// its text.
test.each([
  ['one that stays', { is_burn_after_read: null }, limited.text],
  ['their own', { burn_after_read_info: { status: 1 } }, limited.text],
  ['one whose time is over', { burn_after_read_info: { status: 2, remain_seconds: 0 } }, ''],
])('a member opens %s', async (_, fields, text) => {
  const { store } = open(undefined, replyOf('detail_header', { gossip: { ...limited, ...fields } }))
  await store.getDetailHeader(params)
  await expect.poll(() => store.ktHeaderLoaderStatus).toBe('success')
  expect(store.gossipData.text).toBe(text)
  expect(store.limitedVisibleDeadline).toBeUndefined()
})

// A copy outlives an empty reply and a plain failure, whose words do not reach `errorMsg`. Only
// two codes end it: 30035 drops the copy, while 30023 marks the post as deleted, which counts
// before any copy.
test.each<[string, Gossip | undefined, object, string, string?]>([
  ['no post keeps the copy', { id: 7 }, {}, 'success'],
  ['an empty post keeps the copy', { id: 7 }, { gossip: {} }, 'success'],
  ['no post where there is no copy is a failure', undefined, {}, 'error'],
  ['a failure keeps the copy', { id: 7 }, { result: 'error', error_code: 1, error_msg: '歇一会儿' }, 'success'],
  ['a way through the circle hides the copy', { id: 7 }, { result: 'error', error_code: 30035 }, 'error'],
  ['a deletion says why', { id: 7 }, { result: 'error', error_code: 30023, error_msg: '已删除' }, 'error', '已删除'],
  ['a deletion without words', { id: 7 }, { result: 'error', error_code: 30023 }, 'error', '该帖子已被删除'],
])('an answer with %s', async (_, copy, reply, status, words = '') => {
  const { store } = open(copy, replyOf('detail_header', reply))
  expect(store.ktHeaderLoaderStatus).toBe(copy ? 'success' : 'loading')
  // Whether the promise fails is not the point here; the state it leaves is checked next.
  await store.getDetailHeader(params).catch(() => {})
  expect([store.ktHeaderLoaderStatus, store.errorMsg]).toEqual([status, words])
  if (status === 'success') expect(store.gossipData.id).toBe(7)
})

test('a late answer takes back no follow, and one that was overtaken changes nothing', async () => {
  const post = { id: 7, guid: 'g7', followed: 0, follow_count: 3, follow_author: 0 }
  // The resolvers of the held header requests, in the order they were asked: 0 is the older, 1 the
  // newer.
  const answers: ((reply: object) => void)[] = []
  const { store } = open(post, {
    answer: (path, reply) => {
      if (path.includes('follow')) return { result: 'ok', follow_status: 1 }
      return path.includes('detail_header') ? new Promise(resolve => answers.push(resolve)) : reply
    },
  })
  const isAsked = (count: number) => expect.poll(() => answers.length).toBe(count)
  const older = store.getDetailHeader(params).catch(() => {})
  // Waiting for each request to reach the host fixes that order.
  await isAsked(1)
  const newer = store.getDetailHeader(params)
  await isAsked(2)
  // Both follows happen while the two replies are out. The newer reply still says `followed: 0`
  // and a count of 3, yet the store must keep 1 and 3 + 1 = 4.
  await store.followGossip({ status: 1 })
  await store.followCommunity('1')
  answers[1]?.({ result: 'ok', gossip: { ...post, text: '新' } })
  await newer
  // The overtaken request fails last. Its error must not replace the status of the newer one.
  answers[0]?.({ result: 'error', error_code: 1 })
  await older
  expect(store.headerLoaderStatus).toBe('success')
  expect(store.gossipData).toMatchObject({ text: '新', followed: 1, follow_count: 4, follow_author: 1 })
})

test('who follows an author needs a nickname first, is offered news once a day, and never when they stop', async () => {
  // The host reads this at each request: 0 refuses the follow with a tip, 1 accepts it.
  let follow_status = 0
  const { host, store } = open(
    { id: 7, guid: 'g7', follow_author: 0, author_info: { name: '水豚' } },
    {
      answer: (path, reply) => (path.includes('follow_one') ? { result: 'ok', follow_status, tips: '先取名' } : reply),
    },
  )
  const offers = () => host.log.entries.filter(({ title }) => title.includes('showPushDialog')).length
  await store.followCommunity('1')
  await expect.poll(() => [store.gossipData.follow_author, host.overlays.toast?.text]).toEqual([0, '先取名'])
  await expect.poll(() => host.pages.front?.target).toBe('GossipUniqNameEdit')

  follow_status = 1
  store.contentGlobalConfig = { content_show_push_dialog: 1 }
  await store.followCommunity('1')
  await expect.poll(() => [store.gossipData.follow_author, host.overlays.toast?.text]).toEqual([1, '已关注\n"水豚"'])
  await expect.poll(offers).toBe(1)
  // The first call stops following (1 becomes 0) and offers nothing, the second follows again. The
  // offer was already made today, so the count stays at 1.
  await store.followCommunity('1')
  await store.followCommunity('1')
  await expect.poll(() => store.contentGlobalConfig.content_show_push_dialog).toBe(false)
  expect(offers()).toBe(1)
})

test('the menu offers what the member may do besides, where there is a group for it', async () => {
  const { store } = open(
    { id: 7, is_excellent_gossip: 2 },
    {
      answer: (path, reply) =>
        path.includes('circle_menu_options')
          ? { result: 'ok', data: { is_admin: 1 } }
          : path.includes('more_menu')
            ? { result: 'ok', data: [{ text: '内容互动', sub_items: [{ type: 109 }] }, { text: '管理' }] }
            : reply,
    },
  )
  // Has to come before the menu, which reads `is_admin` from these rights while it is built.
  await store.getCircleMenuOptions()
  await store.getMenuOptions(true)
  const types = () => store.menuOptions.map(({ sub_items = [] }) => sub_items.map(({ type }) => type))
  expect(types()).toEqual([[109, 111, 302], []])
  // The menu is built from the reply again, not from the one before, so the two added entries are
  // gone. The second group has no `sub_items` and counts as empty in both cases.
  await store.getMenuOptions(false, false)
  expect(types()).toEqual([[109], []])
})

test('a dispute leaves only real names to write under', async () => {
  const { store } = open({ id: 7 })
  const nickname = { username_type: 1, is_default: 1, idx: 0 }
  const realName = { username_type: 6, is_default: 0, idx: 1 }
  const kinds = (names: readonly { username_type?: number }[]) => names.map(({ username_type }) => username_type)
  store.setUserNames([nickname, realName])
  // The dispute is marked on the second record, not on the one answered, and still limits the
  // names. Calling it without arguments lifts the limit.
  store.setReplyData({ id: 2 }, { id: 1, is_company_complaint: 1 })
  expect(kinds(store.curReplayUserNames)).toEqual([6])
  store.setReplyData()
  expect(kinds(store.curReplayUserNames)).toEqual([1, 6])

  store.setUserNames([nickname])
  // Neither the store nor the saved list holds a name of kind 6, so the one offered for a frozen
  // post cannot come from them.
  saveJson('normal_comment_usernames_community_identity', [nickname])
  store.headerData = { gossip: { id: 7, is_freeze: 1 } }
  await store.loadUserNames()
  expect(kinds(store.offeredUserNames)).toEqual([6])
})

// A refusal rejects the request, but the store takes the reply out of the error, so the member is
// told in both cases.
test.each([
  ['is taken', { result: 'ok' }, '设置成功'],
  ['is refused', { result: 'error', error_code: 1 }, '设置失败'],
])('a change of who may see the post that %s is told', async (_, reply, words) => {
  const { host, store } = open({ id: 7 }, replyOf('change_company_visible', reply))
  await store.changeCompanyGossipVisible(1)
  await expect.poll(() => host.overlays.toast?.text).toBe(words)
})

test('a page takes what the whole post is now, but a vote told late undoes no like', async () => {
  const { store } = open({ id: 7, likes: 3 })
  const stop = hearGossipNews(store)
  gossipUpdated.send({ id: 7, likes: 9 })
  await expect.poll(() => store.gossipData.likes).toBe(9)
  // This news carries a vote and an older count. Only the vote is taken: likes stay at 9 and do
  // not fall back to 3.
  gossipUpdated.send({ id: 7, likes: 3, vote })
  await expect.poll(() => store.gossipData.vote).toEqual(vote)
  expect(store.gossipData.likes).toBe(9)
  stop()
})
