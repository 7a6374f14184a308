/*
 * Checks the page of one comment and its answers, mainly together with the page beneath it:
 * writing, deleting and liking above must show below, during the visit or after closing. Helpers
 * open the post, go from there to the answers, write, choose in menus and confirm dialogs. The
 * numbers rest on the test data, where the discussed comment has 25 answers. Other tests cover the
 * identity an answer is written under, the requests sent, failed loads and the route by which the
 * page is opened.
 */
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { DeviceEventEmitter } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { currentPage } from '@/core/page/currentPage'
import { open_comment_lv2 } from '@/page/content/comment/page/open_comment_lv2'
import { feedRepliesClosed } from '@/page/content/comment/store/commentBroadcasts'
import * as nickname from '@/page/content/gossip/open/gossipNickname'
import { RandomNicknameNotice } from '@/page/content/gossip/open/RandomNicknameNotice'
import * as api from '@/page/post/actions/commentApi'

/**
 * Part of the text of the comment on post 51301 whose answers are opened below.
 */
const discussed = /管十一个仓，每个站半小时/
const firstOf = <Item,>([first]: Item[]) => first as Item

const board = (page: OpenedPage) => page.queryByLabelText('评论') as HTMLTextAreaElement | null

async function openPost(switches?: TestSwitches) {
  // A test's patience begins with the board.
  await import('@/page/content/comment/input/KeyboardBoard')
  const post = await openPage('FeedDetailPage?id=51301', switches)
  await post.findByText(discussed)
  return post
}

/**
 * The heading waited for is drawn only when there are answers, so the list is loaded once this
 * returns.
 */
async function openAnswers(post: OpenedPage) {
  fireEvent.click(firstOf(await post.findAllByText('查看全部25条回复')))
  const page = await post.openTop()
  await page.findByText('全部回复')
  return page
}

/**
 * Returns only when the text stands outside the input, that is, when the answer is in a list. The
 * match is partial, as a row may show more than the text alone.
 */
async function write(page: OpenedPage, text: string) {
  await expect.poll(() => board(page)).toBeTruthy()
  fireEvent.change(board(page) as HTMLElement, { target: { value: text } })
  fireEvent.click(page.getByRole('button', { name: '发送' }))
  await page.findByText(text, { exact: false, selector: ':not(textarea)' })
}

async function choose(page: OpenedPage, text: string | RegExp, item: string) {
  fireEvent.mouseDown(page.getByText(text), { button: 0 })
  fireEvent.click(await page.findByText(item))
}

/**
 * Waits for a dialog on top, then closes it with the action of its confirming button. It runs
 * inside act so that the resulting updates are done before the test goes on.
 */
async function confirm({ host }: OpenedPage) {
  await expect.poll(() => host.overlays.shown.at(-1)?.kind).toBe('dialog')
  const dialog = host.overlays.shown.at(-1)
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  await act(async () => host.overlays.close(dialog, dialog.buttons.find(({ text }) => text === '确定')?.onPress))
}

const close = (page: OpenedPage) => fireEvent.click(page.getByLabelText('关闭'))
/**
 * Cuts off the two characters and the space in front: "评论 64" becomes 64.
 */
const countOf = (post: OpenedPage) => Number(post.getByText(/^评论 \d+$/).textContent?.slice(3))

test('what was answered, deleted and liked shows on the page of the post', async () => {
  const post = await openPost()
  const before = countOf(post)
  // Counts the buttons that would take a like back, which is the number of comments already liked.
  const likes = () => post.queryAllByLabelText(/^取消点赞/).length
  const likesBefore = likes()
  const page = await openAnswers(post)
  expect(page.getByText('25条回复')).toBeTruthy()

  // Button 0 belongs to the comment on top, so 1 is its first answer.
  fireEvent.click(page.getAllByLabelText('回复')[1] as HTMLElement)
  await write(page, '明天先去看数字最好看的那家。')
  // Opens the input from the bar instead of a row, so this one goes to the comment itself.
  fireEvent.click(page.getByRole('button', { name: /友善发言|栖友一场/ }))
  await write(page, '这句写错了')
  await page.findByText('27条回复')
  expect(countOf(post)).toBe(before + 2)

  await choose(page, '这句写错了', '删除')
  await confirm(page)
  await expect.poll(() => page.queryByText('这句写错了')).toBeNull()
  fireEvent.click(firstOf(page.getAllByLabelText(/^点赞/)))
  await expect.poll(() => page.queryAllByLabelText(/^取消点赞/)).toHaveLength(1)
  await expect.poll(likes).toBe(likesBefore + 1)

  close(page)
  // 25 answers, two written and one deleted leave 26.
  await post.findByText('查看全部26条回复')
  await post.findByText(/明天先去看数字最好看的那家/)
  expect(countOf(post)).toBe(before + 1)
})

test.each(['normal', 'late'] as const)(
  'a like that was on its way when the answers were opened stays when they are closed: news travel %s',
  async broadcasts => {
    // The function given to a promise runs at once, so agree is the real resolver before the post
    // is even opened.
    let agree = () => {}
    const agreed = new Promise<never>(resolve => {
      agree = () => resolve({ result: 'ok' } as never)
    })
    vi.spyOn(api, 'likeCmtApi').mockReturnValue(agreed)
    const post = await openPost({ broadcasts })
    const closed = vi.fn()
    // hear returns the function that ends the listening, which is handed on to run when the test
    // is over.
    onTestFinished(feedRepliesClosed.hear(closed))
    const likes = () => post.queryAllByLabelText(/^取消点赞/).length
    const before = likes()
    const text = post.getByText(discussed)
    // The first like button after the text in document order is the one of this comment; those of
    // comments further up come before it.
    const isBelow = (icon: Element) => text.compareDocumentPosition(icon) & Node.DOCUMENT_POSITION_FOLLOWING
    fireEvent.click(post.getAllByLabelText(/^点赞/).find(isBelow) as HTMLElement)
    const page = await openAnswers(post)
    // The like is confirmed only now, with the answers already open on top of the post.
    agree()
    await expect.poll(likes).toBe(before + 1)
    close(page)
    // The state that the closing page leaves has to arrive before the likes are counted again.
    // Otherwise the last check could pass without having tested anything.
    await expect.poll(() => closed.mock.calls.length).toBe(1)
    expect(likes()).toBe(before + 1)
  },
)

test('a comment that is deleted above its answers closes the page, and leaves the post with them', async () => {
  const own = { text: '删除', target: '' }
  const post = await openPost({
    answer: (path, reply) => {
      // The deletion is answered here and never depends on whether the test data would allow it.
      if (path.includes('delcmts')) return { result: 'ok' }
      const { comments } = Object(reply)
      if (!comments?.src_comment) return reply
      // Gives the comment on top an option to delete it, copying each level so that the original
      // reply is not altered.
      return { ...Object(reply), comments: { ...comments, src_comment: { ...comments.src_comment, options: [own] } } }
    },
  })
  const before = countOf(post)
  const page = await openAnswers(post)
  await choose(page, discussed, '删除')
  await confirm(page)
  await expect.poll(() => post.queryByText(discussed)).toBeNull()
  // The comment and its 25 answers make 26.
  expect(countOf(post)).toBe(before - 26)
  expect(post.host.overlays.toast?.text).toBe('删除成功')
})

test('the server learns whom an answer is for', async () => {
  // Without a replacement the spy only records, and the requests still get their usual reply.
  const add = vi.spyOn(api, 'addCmtApi')
  const page = await openAnswers(await openPost())
  // The gap skips the first answer. The one taken is the second, whose id in the test data is that
  // of the comment plus 2.
  const [source, , answer] = page.getAllByLabelText('回复')
  const { fid, cid } = page.host.pages.front?.req.query ?? {}
  fireEvent.click(answer as HTMLElement)
  await write(page, '因为难看的大家都看见了。')
  fireEvent.click(source as HTMLElement)
  await write(page, '谢谢各位。')
  expect(add.mock.calls).toMatchObject([
    [{ rn: 1, fid, lv1_cid: cid, reply_to: Number(cid) + 2 }],
    [{ rn: 1, fid, lv1_cid: cid, reply_to: cid }],
  ])
})

test('the same answers on a page below follow', async () => {
  const below = await openAnswers(await openPost())
  const { fid, cid } = below.host.pages.front?.req.query ?? {}
  // Opens the same comment a second time, so two pages with separate lists have to follow the same
  // news.
  below.host.open(`CommentLevel2Page?fid=${fid}&cid=${cid}`)
  const page = await below.openTop()
  await page.findByText('全部回复')
  fireEvent.click(firstOf(page.getAllByLabelText('回复')))
  await write(page, '两边都看得见')
  await below.findByText('两边都看得见')
  await choose(page, '两边都看得见', '删除')
  await confirm(page)
  await expect.poll(() => below.queryByText('两边都看得见')).toBeNull()
  await below.findByText('25条回复')
})

test('a new answer draws one row', async () => {
  const page = await openAnswers(await openPost())
  fireEvent.click(firstOf(page.getAllByLabelText('回复')))
  // One render means that the new row alone was drawn and the 25 others were left as they were.
  const drawn = await countRenders(() => write(page, '都记下了。'))
  expect(drawn.CommentReplyRow).toBe(1)
})

test('a comment without answers opens the input; an identity chosen below is taken over', async () => {
  // This test does not go through openPost, so it loads the board itself before the waiting
  // starts.
  await import('@/page/content/comment/input/KeyboardBoard')
  const page = await openPage('CommentLevel2Page?fid=51101&cid=5110100')
  await page.findByText('发布首条评论，沙发就是你的了')
  await expect.poll(() => board(page)).toBeTruthy()
  act(() => {
    const comment_usernames = [{ username_type: 1, display_name: '拿铁', is_default: 1 }]
    DeviceEventEmitter.emit('update_feed_level2_comment_username', { comment_usernames })
  })
  // Two places show the name: the bar at the foot and the board that has opened.
  expect(page.getAllByLabelText('评论身份：拿铁')).toHaveLength(2)
})

test('a disputed post is answered under the real name, whatever the pages of other posts offer', async () => {
  const below = await openPage(null)
  const feed_card = { id: 51101, style1: { is_company_complaint: true } }
  // The card passed along marks the post as disputed, so the page can know this without the page
  // of the post below it.
  openSchema('', screenRoute('CommentLevel2Page', { fid: 51101, cid: 5110100 }), { feed_card })
  const page = await below.openTop()
  // Once more when the input has opened by itself.
  await page.findAllByLabelText('评论身份：林晚')
  // The nickname is marked as default, but on a disputed post the entry of kind 6 has to win, with
  // the name as it is given here.
  const comment_usernames = [
    { username_type: 1, display_name: '拿铁', is_default: 1 },
    { username_type: 6, display_name: '林晚（本人）' },
  ]
  act(() => void DeviceEventEmitter.emit('update_feed_level2_comment_username', { comment_usernames }))
  await page.findAllByLabelText('评论身份：林晚（本人）')
})

test('an identity chosen above the post is the one there too', async () => {
  const post = await openPost()
  const page = await openAnswers(post)
  fireEvent.click(await page.findByLabelText('评论身份：林晚'))
  fireEvent.click(await page.findByText('爱喝美式的鲸鱼'))
  await page.findByLabelText('评论身份：爱喝美式的鲸鱼')
  await post.findByLabelText('评论身份：爱喝美式的鲸鱼')
  fireEvent.click(firstOf(page.getAllByLabelText('回复')))
  await write(page, '不方便说是哪家公司。')
  // The new row shows the nickname too, so the choice was used for sending and not just for
  // display.
  expect(page.getByLabelText('爱喝美式的鲸鱼头像')).toBeTruthy()
})

// With both flags set, a nickname leads to the guide alone, and a real name to the notice alone. A
// flag of 0 leads to neither.
test.each([
  [{ show_update_uniqname_guide: 1, make_rand_nickname: 1 }, 1, ['guide']],
  [{ show_update_uniqname_guide: 1, make_rand_nickname: 1 }, 6, ['notice']],
  [{ make_rand_nickname: 0 }, 1, []],
])('after an answer with %o under a name of kind %i: %o', async (reply, username_type, expected) => {
  // Both replacements write to one list, so a guide and a notice shown together would be seen as
  // two entries.
  const told: string[] = []
  vi.spyOn(nickname, 'openUniqNicknameGuidePage').mockImplementation(() => void told.push('guide'))
  vi.spyOn(RandomNicknameNotice, 'show').mockImplementation(() => void told.push('notice'))
  vi.spyOn(api, 'addCmtApi').mockResolvedValue({ ...reply, comment: { id: 1, t: '收到。', u: { username_type } } })
  const page = await openPage('CommentLevel2Page?fid=51101&cid=5110100')
  await write(page, '收到。')
  expect(told).toEqual(expected)
})

test('answers that did not come can be asked for again', async () => {
  let fails = true
  const page = await openPage('CommentLevel2Page?fid=51101&cid=5110100', {
    // Fails only the requests for answers, so the rest of the page loads normally.
    answer: (path, reply) => (fails && path.includes('lv2') ? { result: 'error', error_msg: '太忙了' } : reply),
  })
  await page.findByText('太忙了')
  fails = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText('发布首条评论，沙发就是你的了')
})

// The parts of a version are compared as numbers: 88 is more than 9, though as text "5.1.88" would
// sort before "5.1.9". An unknown version is treated like a new one.
test.each([
  ['5.1.88', 'rct?component=CommentLevel2Page&pannable=1&fid=1'],
  ['5.1.9', 'feedcommentlv2?fid=1'],
  [undefined, 'rct?component=CommentLevel2Page&pannable=1&fid=1'],
])('version %s opens %s', async (version, route) => {
  const { host } = await openPage(null)
  currentPage.auth_info.version = version
  open_comment_lv2({ react_id: 1, params: 'fid=1' })
  await expect
    .poll(() => host.log.entries.map(({ detail }) => JSON.stringify(detail)))
    .toContainEqual(expect.stringContaining(`"vornkelto://${route}"`))
})

// The like is made on top and looked for below after closing, this time with the page of all
// comments in place of the post.
test('the page of all comments opens it too, and takes over what it leaves', async () => {
  const below = await openPage('CommentLevel1Page?id=51301')
  const page = await openAnswers(below)
  fireEvent.click(firstOf(page.getAllByLabelText(/^点赞/)))
  await page.findByLabelText(/^取消点赞/)
  close(page)
  await below.findByLabelText(/^取消点赞/)
})

testDamagedReplies('get_lv2_cmts', answer => openPage('CommentLevel2Page?fid=51101&cid=5110100', { answer }))
