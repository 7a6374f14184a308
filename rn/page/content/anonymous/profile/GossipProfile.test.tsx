/*
 * Tests the profile page and its store, first as the member sees them and then the store by
 * itself. The page tests work through menus and buttons and read the result from the screen, the
 * share call or the host's log. The store tests answer requests with prepared replies, some of
 * them late or failed, and compare the store's state afterwards. A host has to be started before a
 * store is made or a request is sent directly, while openPage is enough for the page.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { readJson } from '@/core/host/Json'
import { GossipProfileStore } from '@/page/content/anonymous/profile/GossipProfileStore'
import { getProfileInfo } from '@/page/content/gossip/api/profileApi'
import type { Gossip } from '@/page/record/gossip/Gossip'

type Page = Awaited<ReturnType<typeof openPage>>

const colleagues = /周五的分享会/
const everybody = /需求评审会上/

async function choose(page: Page, index: number, entry: string) {
  fireEvent.click(page.getAllByLabelText('不感兴趣')[index] as HTMLElement)
  const chosen = await waitFor(() => {
    // The menu comes some time after the tap, and the failing expect makes waitFor try again. An
    // element's parents may have the same text as the entry; they come earlier in document order,
    // so the last match is the innermost one.
    const found = [...document.querySelectorAll<HTMLElement>('*')].filter(({ textContent }) => textContent === entry)
    expect(found).not.toEqual([])
    return found.at(-1) as HTMLElement
  })
  fireEvent.click(chosen)
}

test('on the own profile one post goes on top, the other is taken out, and the page is shared', async () => {
  const page = await openPage('GossipProfile')
  await page.findByText(colleagues)
  await choose(page, 1, '置顶')
  await page.findByText('置顶')
  // The position is that of the second post as seen from the first: FOLLOWING means that the
  // colleagues' post now comes after the one for everybody, which was put on top from index 1.
  const order = () => page.getByText(everybody).compareDocumentPosition(page.getByText(colleagues))
  await expect.poll(order).toBe(Node.DOCUMENT_POSITION_FOLLOWING)

  // After the change of order the colleagues' post is at index 1. Once it is gone, the other one
  // at index 0 is the last, and the empty page offers the explanation.
  await choose(page, 1, '取消在社区身份主页展示')
  await expect.poll(() => page.queryByText(colleagues)).toBeNull()
  await choose(page, 0, '取消在社区身份主页展示')
  fireEvent.click(await page.findByText('如何将内容展示在社区身份主页'))
  await (await page.openTop()).findByText('展示一条内容')

  const share = vi.spyOn(NativeModules.KeltoNative, 'native_share_v5').mockReturnValue(undefined)
  fireEvent.click(page.getByLabelText(/^分享/))
  // The card to share is the third argument of the native call, as JSON text.
  const card = readJson<{ title?: string; url?: string }>(share.mock.calls[0]?.[2] as string, {})
  expect(card.title).toBe('爱喝美式的鲸鱼的栖栖创作主页')
  expect(card.url).toMatch(/n\/content\/gossip-profile\/g\w+$/)
})

test('somebody else is followed and written to under nicknames', async () => {
  startHost()
  // The number is asked from the host first, so that the page can then be opened for this person
  // from another account.
  const { empid } = await getProfileInfo({})
  const page = await openPage(`GossipProfile?empid=${empid}&mpid=51307`, { account: 'recruiter' })
  fireEvent.click(await page.findByText('关注'))
  await page.findByText('已关注')
  fireEvent.click(page.getByText('私聊'))
  const opened = () => JSON.stringify(page.host.log.entries)
  await expect.poll(opened).toMatch(new RegExp(`NicknameChatRoom&empid=${empid}&mpid=51307`))
})

/** Pages of posts as the server would send them, one after the other. */
function openStore(...pages: { gossips?: Gossip[]; remain?: number; result?: string }[]) {
  const asked: string[] = []
  startHost({
    answer(path, reply) {
      if (!path.includes('get_user_profile_gossips')) return reply
      // The base address serves only to parse the path, from which the page number is read.
      asked.push(new URL(path, 'https://a.example').searchParams.get('page') ?? '')
      // Each request takes the next reply from pages. When they have run out, a bare ok without
      // posts or remain is left.
      return { result: 'ok', ...pages.shift() }
    },
  })
  return { store: new GossipProfileStore(), asked }
}

const post = (id: number): Gossip => ({ id, egid: `e${id}`, text: '正文' })

test('posts come page by page, and a first page that failed is the first one again', async () => {
  const { store, asked } = openStore(
    { result: 'error' },
    { gossips: [post(1)], remain: 1 },
    { gossips: [post(2)], remain: 1 },
    { remain: 1 },
  )
  await store.getGossipList()
  expect(store).toMatchObject({ loadMoreStatus: 'error', list: [] })
  await store.loadMoreData()
  await store.loadMoreData()
  await store.loadMoreData()
  // The first reply failed, so page 0 is asked for twice. The last one promises more but brings no
  // posts, which ends the list, and the two posts stay.
  expect(asked).toEqual(['0', '0', '1', '2'])
  expect(store).toMatchObject({ loadMoreStatus: 'empty', page: 2, list: [{ id: 1 }, { id: 2 }] })
})

test('without further pages nothing more is asked for, and an empty first page leaves what is listed', async () => {
  const { store, asked } = openStore({ gossips: [post(1)] }, {})
  await store.getGossipList()
  // A reply without remain is the last page, so loadMoreData below sends nothing.
  expect(store.loadMoreStatus).toBe('empty')
  await store.loadMoreData()
  expect(asked).toEqual(['0'])
  await store.getGossipList()
  expect(store).toMatchObject({ isListEmpty: true, list: [{ id: 1 }] })
})

// Likes from ten thousand on are written in 万 with at most one decimal: 12,345 gives 1.2 and
// 10,000 gives 1. A number that is zero or absent is left out with its comma.
test.each([
  [{ likes: 12_345, follow_me: 3 }, '1.2万个赞，3个粉丝'],
  [{ likes: 0, follow_me: 3 }, '3个粉丝'],
  [{ likes: 10_000 }, '1万个赞'],
  [undefined, ''],
])('the card to share with %o says "%s"', async (author_stats, desc) => {
  startHost({
    answer: (path, reply) => (path.includes('profile_header') ? { result: 'ok', author_stats, guid: 'a/b' } : reply),
  })
  const store = new GossipProfileStore()
  await store.getProfile()
  // The slash in the guid must be encoded, or it would divide the path of the link.
  expect(store.shareData).toMatchObject({ card_desc: desc, card_url: expect.stringMatching(/a%2Fb$/) })
  expect(store.shareData.card_icon).toBeTruthy()
})

test('a header that comes late neither undoes what the member has changed nor replaces a newer one', async () => {
  // Replies wait here in the order of their requests, so the test can answer the second load
  // before the first.
  const waiting: ((reply: object) => void)[] = []
  const host = startHost({ answer: () => new Promise<object>(resolve => waiting.push(resolve)) })
  const store = new GossipProfileStore()
  const loads = [store.getProfile(), store.getProfile()]
  await expect.poll(() => waiting).toHaveLength(2)
  host.raise('action.to.webview', { action: 'gossip_profile_intro_update', data: { introduction: '每天两杯美式' } })
  waiting[1]?.({ result: 'ok', is_owner: 1, community_info_status: { introduction: '' } })
  await loads[1]
  // The older load fails last. Had its reply counted, the loaded page would turn into an error.
  waiting[0]?.({ result: 'error', error_msg: '网络出错' })
  await loads[0]
  expect(store.loaderStatus).toBe('success')
  // The newer reply carries an empty introduction, yet the text that was changed while it was
  // under way has to stay.
  expect(store.profileInfo?.community_info_status?.introduction).toBe('每天两杯美式')
})

test('the entry that follows a post offers the opposite, where there is one', async () => {
  const menu = (text: string) => ({ items: [{ text, sub_items: [{ type: 5 }, { type: 109, text: '关注该内容' }] }] })
  const { store } = openStore({
    gossips: [
      { ...post(1), unwill_v2: menu('内容互动') },
      { ...post(2), unwill_v2: menu('不感兴趣') },
    ],
  })
  await store.getGossipList()
  const entry = { type: 110, text: '取消关注该内容' }
  // Only post 1 has the entry in a menu named 内容互动, so it alone changes. Post 2 has the same entry
  // under another name, and 3 is not in the list.
  for (const id of [1, 2, 3]) store.changeFollowContentStatus(id, entry)
  const menus = store.list.map(item => (item as Gossip).unwill_v2?.items?.[0]?.sub_items?.[1])
  expect(menus).toEqual([entry, { type: 109, text: '关注该内容' }])
})

for (const path of ['get_profile_header', 'get_user_profile_gossips'])
  testDamagedReplies(path, answer => openPage('GossipProfile', { answer }))
