/*
 * Checks the feed notices at three levels. Reducer tests feed actions to FeedNoticeListReducer
 * through after and look at the resulting slice; smaller ones cover senders and tracking; the rest
 * open the whole page on a test host. There open gathers the query of each notice request in
 * asked, in order, failed ones included.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { createAction } from '@/core/store/createReducer'
import { fromQuery } from '@/core/util/query'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import { FeedNoticeListReducer } from '@/page/content/notice/feed/FeedNoticeListReducer'
import { FeedNoticeLogModel } from '@/page/content/notice/feed/FeedNoticeLogModel'
import { getAvatarList, pressAvatarDisabled } from '@/page/content/notice/feed/feedNoticeSenders'
import type { NoticeReply } from '@/page/content/notice/feed/NoticeReply'

const path = '/feed_notices'
const notice = (target: string, fields?: Partial<FeedNotice>): FeedNotice => ({ target, ...fields })

/** The slice after these actions, in their order. */
const after = (...actions: [type: string, payload: unknown][]) =>
  actions.reduce<ReturnType<typeof FeedNoticeListReducer> | undefined>(
    (slice, [type, payload]) => FeedNoticeListReducer(slice, createAction(type)(payload)),
    undefined,
  )
const targets = (slice: ReturnType<typeof after>) => slice?.get('list')?.messages.map(({ target }) => target)
/**
 * Says that more pages exist, so a test can see whether a later reply replaces this.
 */
const loaded = (...messages: FeedNotice[]): [string, NoticeReply<FeedNotice>] => ['notice_list', { messages, more: 1 }]

test('a further page follows the first, and its other fields count', () => {
  const slice = after(loaded(notice('a')), ['notice_list', { messages: [notice('b')], min_id: 7 }])
  // Messages are joined, while the other fields are those of the latest reply: min_id is 7, and
  // the first page's more is gone.
  expect(slice?.get('list')).toEqual({ messages: [notice('a'), notice('b')], min_id: 7 })
})

test('folded notices come after the one that held them', () => {
  const holder = notice('b', { sub_notis: [notice('b1'), notice('b2')], sub_notis_text: '还有2条' })
  const slice = after(loaded(notice('a'), holder, notice('c')), ['notice_add_comment', { idx: 1 }])
  expect(targets(slice)).toEqual(['a', 'b', 'b1', 'b2', 'c'])
  // The holder is emptied as it unfolds, so the same notices cannot be added twice.
  expect(slice?.get('list')?.messages[1]).toMatchObject({ sub_notis: [], sub_notis_text: '' })
  // A holder with words but no folded notices only loses its words.
  const again = after(loaded(notice('a', { sub_notis_text: 'x' })), ['notice_add_comment', { idx: 0 }])
  expect(again?.get('list')?.messages).toEqual([notice('a', { sub_notis: [], sub_notis_text: '' })])
})

test('only notices that lead to the theme lead to its new page', () => {
  const theme = (id: string) => `vornkelto://rct?component=Theme&id=${id}`
  const data = { pathname: 'component=Theme', theme_id: 31, target: 'new' }
  // The ids 3 and 31 share a beginning, so a mere text search would move the holder too.
  const holder = notice(theme('3'), { sub_notis: [notice(theme('31'))] })
  // The theme moves while its notice is still folded; unfolding afterwards brings that notice into
  // the list where targets can see it. The empty notice checks that a missing target does no harm.
  const slice = after(
    loaded(holder, notice('other?id=31'), notice(theme('31')), {}),
    ['change_cube_notice_list', { data }],
    ['notice_add_comment', { idx: 0 }],
  )
  // The holder keeps theme 3, its unfolded notice is new, the other page stays, the open notice is
  // new, and the last still has no target.
  expect(targets(slice)).toEqual([theme('3'), 'new', 'other?id=31', 'new', undefined])
})

// Each row holds a name, the notice, the pictures expected and whether pressing them is disabled.
// In the last row the kind 10 comes as text and still counts as several, so the single avatar is
// passed over and the list is empty.
test.each<[string, FeedNotice, string[], boolean]>([
  ['one sender', { notice_type: 1, avatar: 'a', ktid: 'k' }, ['a'], false],
  ['one without a profile', { notice_type: 1, avatar: 'a' }, ['a'], true],
  ['nobody known', { notice_type: 1, avatar: 'a', ktid: 'k', is_anony: 1 }, ['a'], true],
  ['several', { notice_type: 2, avatar: 'a', notice_extra_info: { avatars: ['b', 'c', 'd'] } }, ['b', 'c', 'd'], true],
  ['several, its kind as text', { notice_type: '10', avatar: 'a' }, [], true],
])('%s', (_name, sent, avatars, isDisabled) => {
  expect([getAvatarList(sent), pressAvatarDisabled(sent)]).toEqual([avatars, isDisabled])
})

test.each([
  ['vornkelto://rct?component=A', 'vornkelto://rct?component=A&comments_orderby_mode=2'],
  ['vornkelto://messagebox', 'vornkelto://messagebox?comments_orderby_mode=2'],
])('%s opens with the latest comments first, and is recorded', async (target, opened) => {
  const host = startHost()
  FeedNoticeLogModel.openNoticeItem({ react_id: '5' }, { target, crtime: 9 })
  // The order matters: the first entry is the opened page, the second the tracking record.
  const routes = host.log.entries.map(({ detail }) => (detail as string[])[1] ?? '')
  expect(routes[0]).toBe(opened)
  // The record keeps the notice's own target, without the added comment order. The time 9 is
  // compared as text because it is read back from a query.
  expect(fromQuery(routes[1]?.split('?')[1] ?? '')).toMatchObject({
    event: 'feed_notice_list',
    action: 'notice_click',
    url: target,
    send_ts: '9',
  })
})

/** Opens the page, and notes what it asks for. */
async function open(switches: Parameters<typeof openPage>[1] = {}) {
  const asked: Record<string, string>[] = []
  const page = await openPage('FeedNoticeList?fr=expand_list_badge', {
    ...switches,
    answer(address, reply) {
      if (address.includes(path)) asked.push(fromQuery(address.split('?')[1] ?? ''))
      return switches.answer?.(address, reply) ?? reply
    },
  })
  return { ...page, asked }
}

test('unread notices unfold, and older ones follow on demand', async () => {
  const page = await open()
  const fold = await page.findByText('还有2条评论')
  // The one that held them, and they: what only moved down stays as it is.
  expect(await countRenders(() => fireEvent.click(fold))).toMatchObject({ FeedNoticeView: 3 })
  const pictures = page.getAllByLabelText('头像').map(box => box.querySelector('img')?.src)
  // The holder's picture comes first, then those of the two notices it held.
  expect(pictures.slice(0, 3)).toEqual([1025, 1010, 1031].map(id => expect.stringContaining(String(id))))
  expect(page.queryByText('还有2条评论')).toBeNull()

  fireEvent.click(page.getByText('查看更早的通知'))
  await waitFor(() => expect(page.asked).toHaveLength(2))
  expect(page.asked[0]).toMatchObject({ fr: 'expand_list_badge', enable_group: '1' })
  expect(page.asked[0]).not.toHaveProperty('unread')
  // The pattern wants a first digit from 1 to 9, which rules out both 0, the latest, and -1, the
  // mark for unread.
  expect(page.asked[1]).toMatchObject({ unread: '0', min_count: '20', before_id: expect.stringMatching(/^[1-9]/) })
})

test('where nothing is unread, the older notices come by themselves', async () => {
  const page = await open({ account: 'paying' })
  expect((await page.findAllByText('评论了你的动态')).length).toBeGreaterThan(0)
  // Exactly two requests: an empty unread reply makes the page ask again from the latest,
  // before_id 0.
  expect(page.asked).toMatchObject([{}, { unread: '0', before_id: '0' }])
})

test('a page that failed is asked for again as it was', async () => {
  let fails = true
  const page = await open({
    // Only requests for older notices carry before_id, so the first page loads and just the later
    // ones fail.
    answer: (address, reply) => (fails && address.includes('before_id') ? { result: 'error' } : reply),
  })
  fireEvent.click(await page.findByText('查看更早的通知'))
  fireEvent.click(await page.findByText('加载失败，点击重试'))
  // The unread page, the failed one and its first retry make three. The wait also ensures that
  // this retry was answered while fails was still true.
  await waitFor(() => expect(page.asked).toHaveLength(3))
  fails = false
  fireEvent.click(await page.findByText('加载失败，点击重试'))
  await waitFor(() => expect(page.asked).toHaveLength(4))
  // Leaving out the first request, the three for older notices share one before_id, so a failure
  // does not move the place to go on from.
  expect(new Set(page.asked.slice(1).map(({ before_id }) => before_id)).size).toBe(1)
})

test('a picture opens a profile once, or the notice where there is none', async () => {
  const page = await open()
  // The first notice has a single sender with a profile, the second several senders.
  const [single, several] = await page.findAllByLabelText('头像')
  fireEvent.click(single as HTMLElement)
  fireEvent.click(single as HTMLElement)
  // The list and one profile; the second quick tap adds no page.
  await waitFor(() => expect(page.host.pages.pages).toHaveLength(2))
  expect(page.host.pages.front?.req.query).toMatchObject({ from: 'feed_notice_list', uid: 'kt-1025' })

  // Returns to the list, so that the next press starts from there.
  page.host.pages.close()
  fireEvent.click(several as HTMLElement)
  await waitFor(() => expect(page.host.pages.front?.target).toBe('FeedDetailPage'))
})

test('without a connection it says so', async () => {
  const page = await open({ mood: 'offline' })
  await page.findByText('网络连接失败，请检查网络')
})

// Replies to the notice request are damaged in turn, and the page is opened with each.
testDamagedReplies(path, answer => openPage('FeedNoticeList', { answer }))
