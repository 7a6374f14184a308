/*
 * Opens whole pages on a test host and follows the name from the choice to the request that sends
 * the comment. Choices are written to the host's storage, the way the app itself saves them, and
 * spies on the two `addCmtApi` functions show what went out. `face` waits until all labels on a
 * page agree on one name, so it also catches a page that shows two. Names arrive late, which is
 * why nearly every check polls.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { saveJson } from '@/core/storage/hostStorage'
import * as gossipApi from '@/page/content/gossip/api/gossipRequests'
import * as feedApi from '@/page/post/actions/commentApi'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Has to be the id of the member whom the test host signs in: saved choices are looked up under
 * key plus id.
 */
const member = '1001'
const nickname = '爱喝美式的鲸鱼'
const realName = '林晚'

// A test's patience begins with the board.
beforeEach(async () => void (await import('@/page/content/comment/input/KeyboardBoard')))

/** Whom the member chose last, for each kind of content. */
function chooseLast(username_type: number) {
  // The entry has no display name, so the choice is found by its kind alone. Posts and anonymous
  // posts have separate keys, and both are set.
  for (const key of ['rn_comment_usernames', 'rn_feed_comment_usernames'])
    saveJson(key + member, [{ username_type, is_default: 1 }])
}

/** Beside the text and at the foot of the page the same name stands. */
const face = (page: OpenedPage, name: string) =>
  expect
    .poll(() => [...new Set(page.queryAllByLabelText(/^评论身份/).map(face => face.getAttribute('aria-label')))])
    .toEqual([`评论身份：${name}`])
/**
 * The hint in an empty input is picked at random, so any of them will do.
 */
const openInput = async (page: OpenedPage) =>
  fireEvent.click(await page.findByText(/友善发言|栖友一场|发言更安全|仅限实名讨论/))
const board = (page: OpenedPage) => page.findByLabelText<HTMLTextAreaElement>('评论', { selector: 'textarea' })
const write = async (page: OpenedPage, text: string) => fireEvent.change(await board(page), { target: { value: text } })
const send = (page: OpenedPage) => fireEvent.click(page.getByText('发送'))
/**
 * Should the name be offered more than once, the last one in the document is pressed.
 */
const choose = async (page: OpenedPage, name: string) =>
  fireEvent.click((await page.findAllByRole('radio', { name })).at(-1) as HTMLElement)

/** An anonymous post as lists open it, with a copy. */
async function openPost(post: Gossip, switches?: TestSwitches) {
  const home = await openPage(null, switches)
  // Has to come before the post is opened, since its page reads the last choice. Tests that use
  // `openPost` therefore begin with the real name.
  chooseLast(6)
  const { id: gid } = post
  openSchema('', screenRoute('GossipDetailPage', { gid, egid: `e${gid}` }), { gossip: post })
  return home.openTop()
}

const post: Gossip = { id: 51301, gossip_category: 2, text: '第 47 天', author_info: { name: '匿名用户' } }
const toast = (page: OpenedPage) => page.host.overlays.toast?.text

test('who is faster than the post sees the name under which a comment goes out', async () => {
  const add = vi.spyOn(gossipApi, 'addCmtApi')
  // The post's header never arrives, while other requests are answered: the page has only the copy
  // that the list gave it.
  const never = new Promise(() => {})
  const page = await openPost(post, { answer: (path, reply) => (path.includes('detail_header') ? never : reply) })
  await face(page, realName)
  fireEvent.click(page.getByLabelText(/^评论身份/))
  await choose(page, nickname)
  fireEvent.click(page.getByLabelText('表情'))
  await write(page, '先看余额')
  await face(page, nickname)
  send(page)
  // The choice made before the header came has to be in the request, by kind and by name.
  await expect.poll(() => add.mock.lastCall).toMatchObject([{ text: '先看余额', username_type: 1, name: nickname }])
})

test('before the phone has told a name, nothing goes out', async () => {
  const add = vi.spyOn(gossipApi, 'addCmtApi')
  const home = await openPage(null)
  const { KeltoNative } = (await import('react-native')).NativeModules
  // Taken before the spy replaces it, for the held calls are passed on to it later.
  const read = KeltoNative.getJson
  let tell = () => {}
  const told = new Promise<void>(resolve => (tell = resolve))
  // Each read waits for `tell` and then goes on with the arguments it came with. The home page is
  // already open, so only the post's page is held up.
  vi.spyOn(KeltoNative, 'getJson').mockImplementation((...call) => void told.then(() => read(...call)))
  openSchema('', screenRoute('GossipDetailPage', { gid: 51301 }), { gossip: post })
  const page = await home.openTop()
  fireEvent.click(await page.findByLabelText('表情'))
  await write(page, '先看余额')
  send(page)
  await expect.poll(() => toast(page)).toBe('正在确认评论身份，请稍候')
  tell()
  await face(page, nickname)
  send(page)
  // The list of calls has to match in length too: one request, so the first press on send made
  // none.
  await expect.poll(() => add.mock.calls).toMatchObject([[{ username_type: 1 }]])
})

test('a text keeps its name when the host tells of others, and when the post turns out to be for real names', async () => {
  const add = vi.spyOn(gossipApi, 'addCmtApi')
  let come = () => {}
  const late = new Promise<void>(resolve => (come = resolve))
  const page = await openPost(post, {
    // Holds the header back until `come` is called, then marks the post as frozen, which leaves
    // only the real name to comment under.
    async answer(path, reply) {
      if (!path.includes('detail_header')) return reply
      await late
      const { gossip, ...header } = reply as { gossip: object }
      return { ...header, gossip: { ...gossip, is_freeze: 1 } }
    },
  })
  fireEvent.click(await page.findByLabelText(/^评论身份/))
  await choose(page, nickname)
  fireEvent.click(page.getByLabelText('表情'))
  await write(page, '先看余额')
  // Storage now says real name and the host announces a change, both while a text stands under the
  // nickname.
  chooseLast(6)
  userInfoChanged.send({} as never)
  await act(async () => come())

  // The nickname is no longer allowed, yet the page does not swap in the real name by itself: it
  // asks, and refuses to send until the member has chosen.
  await page.findByText(/请重新选择/)
  send(page)
  await expect.poll(() => toast(page)).toBe('请先选择评论身份')
  expect(add).not.toHaveBeenCalled()
  await choose(page, realName)
  await face(page, realName)
  send(page)
  await expect.poll(() => add.mock.lastCall).toMatchObject([{ username_type: 6 }])
})

test('a draft keeps its name, whatever was chosen since', async () => {
  const add = vi.spyOn(feedApi, 'addCmtApi')
  const home = await openPage('CommentLevel1Page?id=51301')
  fireEvent.click(await home.findByLabelText(`评论身份：${realName}`))
  await choose(home, nickname)
  await openInput(home)
  await write(home, '先看余额')
  fireEvent.click(home.getByLabelText('收起评论'))
  // Waits in real time: the draft has to be stored before the page is opened anew.
  await new Promise(resolve => setTimeout(resolve, 600))

  // The app was closed meanwhile.
  chooseLast(6)
  const page = await openPage('CommentLevel1Page?id=51301')
  await openInput(page)
  await page.findByDisplayValue('先看余额')
  // The last choice is the real name by now, so the nickname can only come from the draft.
  await face(page, nickname)
  // The member's own feed would tell who wrote it.
  expect(page.queryByText('同时转发')).toBeNull()
  send(page)
  await expect.poll(() => add.mock.lastCall).toMatchObject([{ username_type: 1, auto_spread: 0 }])
  // Once the draft is sent, the last choice holds again.
  await face(page, realName)
})

test('who ticks 同时转发 and then takes the nickname is not in their own feed', async () => {
  const add = vi.spyOn(feedApi, 'addCmtApi')
  const page = await openPage('CommentLevel1Page?id=51301')
  await face(page, realName)
  await openInput(page)
  await write(page, '先看余额')
  // Ticked while the real name is still chosen; the later change of name has to undo it, so
  // `auto_spread` goes out as 0.
  fireEvent.click(await page.findByText('同时转发'))
  fireEvent.click(page.getAllByLabelText(/^评论身份/).at(-1) as HTMLElement)
  await choose(page, nickname)
  await face(page, nickname)
  send(page)
  await expect.poll(() => add.mock.lastCall).toMatchObject([{ username_type: 1, auto_spread: 0 }])
})

test.each([
  ['GossipCommentLevel1Page', '查看全部4条回复'],
  ['CommentLevel1Page', /查看全部\d+条回复/],
])('%s takes the name that was chosen on the page of answers', async (screen, answers) => {
  const below = await openPage(`${screen}?id=51301`)
  // Nothing was chosen beforehand, so each kind of page begins with its own default: the nickname
  // for anonymous posts, the real name for others.
  const first = screen.startsWith('Gossip') ? nickname : realName
  const second = first === nickname ? realName : nickname
  await face(below, first)
  fireEvent.click((await below.findAllByText(answers))[0] as HTMLElement)
  const page = await below.openTop()
  fireEvent.click(await page.findByLabelText(`评论身份：${first}`))
  await choose(page, second)
  await face(page, second)
  // The lower page was neither touched nor opened again; the choice has to reach it from the page
  // above.
  await face(below, second)
})

test('below an own post the member goes on under its name, and may choose another', async () => {
  const page = await openPost({
    ...post,
    id: 51307,
    is_my_gossip: 1,
    author_info: { name: nickname, username_type: 1 },
  })
  // `openPost` made the real name the last choice, so the nickname comes from the post's author.
  await face(page, nickname)
  fireEvent.click(page.getByLabelText(/^评论身份/))
  await choose(page, realName)
  await face(page, realName)
})

test('who answers below an own comment goes on under its name', async () => {
  const page = await openPost(post, {
    answer(path, reply) {
      // `Object` turns an empty reply into an object, so taking it apart cannot throw before the
      // path is checked.
      const { comments } = Object(reply)
      if (!path.includes('detail_comment')) return reply
      const [first, ...others] = comments.lst
      const own = { ...first, t: '我先说', rt: '我先说', u: { name: nickname, username_type: 1 } }
      return { ...Object(reply), comments: { ...comments, lst: [own, ...others] } }
    },
  })
  await face(page, realName)
  const own = await page.findByText('我先说')
  fireEvent.click(own)
  await board(page)
  // Tapping the comment changes the name from the last choice to the one that comment was written
  // under.
  await face(page, nickname)
})

test.each([
  ['GossipCommentLevel1Page?id=51301', 'gossip', { username_type: 1 }, '社区昵称'],
  ['GossipCommentLevel2?gid=51301&cid=513010604', 'gossip', { username_type: 1 }, '社区昵称'],
  ['CommentLevel1Page?id=51301', 'feed', { username_type: 6 }, '实名'],
] as const)('on a host that keeps no names %s says all the same who writes', async (route, kind, writer, name) => {
  const add = vi.spyOn(kind === 'feed' ? feedApi : gossipApi, 'addCmtApi')
  // With neither way to read storage the lists are empty. The label falls back to a general word
  // for the kind, and the request still has to carry that kind.
  const page = await openPage(route, { without: ['getJson', 'getCache'] })
  await face(page, name)
  await openInput(page)
  await write(page, '先看余额')
  send(page)
  await expect.poll(() => add.mock.lastCall).toMatchObject([writer])
})
