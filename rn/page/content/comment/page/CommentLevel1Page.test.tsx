/*
 * Opens the page of all comments on a test host and checks it from outside: what it shows, what
 * the host logs, and which dialogs and toasts come up. Small helpers open the input, write, send
 * and choose in menus, finding things by label or text. Replies are altered through the answer
 * switch or by a spy on the api module. Some tests keep two pages open on one host, to see that a
 * change on one arrives on the other.
 */
import { answerHost } from '@test/answerHost'
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import * as api from '@/page/post/actions/commentApi'
import { feedCommentAdded } from '@/page/post/actions/feedBroadcasts'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * The selector leaves out whatever else carries this label. Null means that the board is closed,
 * so tests use this both to see whether it is open and to read the draft.
 */
const board = (page: Page) => page.queryByLabelText('评论', { selector: 'textarea' }) as HTMLTextAreaElement | null
const titles = ({ host }: Page) => host.log.entries.map(({ title }) => title)
const failure = { result: 'error', error_code: 500, error_msg: '服务开小差了' }

async function openComments(query: string, switches?: TestSwitches) {
  // A test's patience begins with the board.
  await import('@/page/content/comment/input/KeyboardBoard')
  return openPage(`CommentLevel1Page?${query}`, switches)
}

/**
 * The closed input may show different hints, so any of the three will do.
 */
const openInput = async (page: Page) => fireEvent.click(await page.findByText(/友善发言|栖友一场|发言更安全/))

/**
 * The board opens some time after the tap, hence the wait before anything is typed into it.
 */
async function send(page: Page, text: string) {
  await expect.poll(() => board(page)).toBeTruthy()
  fireEvent.change(board(page) as HTMLTextAreaElement, { target: { value: text } })
  fireEvent.click(page.getByText('发送'))
}

/**
 * Place counts the reply buttons down the page from 0. On post 51301 the first belongs to a
 * comment and the second to an answer, which the test of unsent answers relies on.
 */
const answer = async (page: Page, place = 0) =>
  fireEvent.click((await page.findAllByLabelText('回复'))[place] as HTMLElement)

/**
 * The title has a number only when the total is above 0, so finding it also means that the count
 * has come. From "64条评论" parseInt reads 64 and stops at the first character that is no digit.
 */
const counted = /^\d+条评论$/
const countOf = async (page: Page) => Number.parseInt((await page.findByText(counted)).textContent ?? '', 10)

// A post without comments opens the input unasked. One with comments leaves it closed, unless
// openKeyboard=1 is in the query.
test.each([
  ['id=51203', '发布首条评论，沙发就是你的了', true],
  ['id=51301', counted, false],
  ['id=51301&openKeyboard=1', counted, true],
])('the page %s shows "%s", and opens the input by itself: %s', async (query, text, opens) => {
  const page = await openComments(query)
  await page.findByText(text)
  // That something does not happen cannot be polled for, so the other case gives the input 400 ms
  // in which it could still open.
  if (opens) await expect.poll(() => board(page)).toBeTruthy()
  else await new Promise(resolve => setTimeout(resolve, 400))
  expect(Boolean(board(page))).toBe(opens)
})

test('who may only look at a circle is asked to prove where they work', async () => {
  const page = await openComments('id=51013')
  await page.findByText(/条评论$/)
  // What the viewer may do comes with the header, as the next test shows by setting it there. The
  // tap therefore waits until the header has been asked for.
  await expect.poll(() => titles(page)).toContain('GET /open/feed/v6/feed_detail_header')
  await openInput(page)
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '同事圈是个私密社区' }])
  expect(board(page)).toBeNull()
})

test('who taps before the input opens by itself is refused once', async () => {
  const page = await openComments('id=51203', {
    // Only the header's reply is changed; the others pass as they are.
    answer: (path, reply) =>
      path.includes('detail_header') ? { ...Object(reply), is_general_circle_glanced: 1 } : reply,
  })
  fireEvent.click(await page.findByText('发布首条评论，沙发就是你的了'))
  // Leaves time for the automatic opening to be tried after the tap. If that were refused
  // separately, there would be two dialogs instead of one.
  await new Promise(resolve => setTimeout(resolve, 400))
  expect(page.host.overlays.shown).toHaveLength(1)
})

test('who has too little of a profile is led to it, and what they wrote stays', async () => {
  const page = await openComments('id=51301&openKeyboard=1', { account: 'newcomer' })
  await send(page, '请问还招人吗')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '先让大家认识你' }])
  expect(board(page)?.value).toBe('请问还招人吗')
  // The dialog has to come before the request: no comment may have been sent to the server at this
  // point.
  expect(titles(page).filter(title => title.includes('addcmt'))).toEqual([])
})

test('the name that was chosen last is taken, but where real names alone are allowed', async () => {
  // The nickname chosen here is the state that the next three pages start from, so this part has
  // to come first.
  const free = await openComments('id=51301')
  fireEvent.click(await free.findByLabelText('评论身份：林晚'))
  fireEvent.click(await free.findByText('爱喝美式的鲸鱼'))
  await free.findByLabelText('评论身份：爱喝美式的鲸鱼')

  const disputed = await openComments('id=51604')
  await disputed.findByLabelText('评论身份：林晚')
  const realOnly = await openComments('id=51003')
  await realOnly.findByText('根据作者设置，仅限实名评论')
  await realOnly.findByLabelText('评论身份：林晚')
  // Opened last on purpose: the two pages that showed the real name must not have replaced the
  // nickname that was chosen.
  const other = await openComments('id=51303')
  await other.findByLabelText('评论身份：爱喝美式的鲸鱼')
})

/** Chooses in the menu of a comment, which a long press opens. */
async function choose(page: Page, text: string, item: string) {
  // The button is pressed and not released, which the page takes for a long press.
  fireEvent.mouseDown(await page.findByText(text), { button: 0 })
  fireEvent.click(await page.findByText(item))
}

test('what is written and deleted here is on the page of the post too, and the other way round', async () => {
  // With news delivered twice, the exact counts below also show that a repeated message adds
  // nothing.
  const post = await openPage('FeedDetailPage?id=51301', { broadcasts: 'twice' })
  await post.findByText(/^评论 \d+$/)
  post.host.open('CommentLevel1Page?id=51301')
  const all = await post.openTop()
  const before = await countOf(all)

  await openInput(all)
  await send(all, '先收藏，周末细看')
  for (const page of [all, post]) await page.findByText('先收藏，周末细看')

  // The new comment stands first, so the first reply button is its own. That makes this an answer
  // to it, and deleting the comment later takes both away.
  await answer(all)
  await send(all, '周日看完了')
  for (const page of [all, post]) await page.findByText('周日看完了')
  await all.findByText(`${before + 2}条评论`)
  await post.findByText(`评论 ${before + 2}`)

  await openInput(post)
  await send(post, '补充一句')
  await all.findByText('补充一句')
  await all.findByText(`${before + 3}条评论`)

  // Its answer goes with it.
  await choose(all, '先收藏，周末细看', '删除')
  await answerHost(all.host, '确定')
  for (const page of [all, post]) await expect.poll(() => page.queryByText('先收藏，周末细看')).toBeNull()
  await choose(post, '补充一句', '删除')
  await answerHost(post.host, '确定')
  await expect.poll(() => all.queryByText('补充一句')).toBeNull()
  // Three were added and all are gone: deleting the first comment took two, deleting the one
  // written on the post took the third.
  await all.findByText(`${before}条评论`)
  await post.findByText(`评论 ${before}`)
  // Both pages write to the log of the same host, so the toast for the deletion on the post is
  // counted here as well.
  expect(titles(all).filter(title => title === 'toast')).toHaveLength(2)

  fireEvent.click(all.getByLabelText('返回'))
  await expect.poll(() => titles(post)).toContain('feed_comment_lv1_exit')
})

test.each([
  ['a comment', 0, ['lv1_cid']],
  ['an answer', 1, ['lv1_cid', 'lv2_cid']],
])('what answers %s and was not sent stays written, and goes out once', async (_whom, place, named) => {
  let fails = true
  const page = await openComments('id=51301', {
    // The flag is read at each request. Setting it to false later lets the same page succeed
    // without being opened again.
    answer: (path, reply) => (fails && path.includes('addcmt') ? failure : reply),
  })
  const before = await countOf(page)
  await answer(page, place)
  await send(page, '我也是')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('服务开小差了')
  expect(board(page)?.value).toBe('我也是')
  // The hint still names the person, so the second attempt answers the same comment as the first.
  expect(board(page)?.placeholder).toMatch(/^回复 .+：$/)

  fails = false
  fireEvent.click(page.getByText('发送'))
  await page.findByText(`${before + 1}条评论`)
  // Matches the end of the text, since a row may put something before it, and passes over the
  // input. Exactly one match shows that the failed attempt left no row behind.
  expect(await page.findAllByText(/我也是$/, { ignore: 'textarea' })).toHaveLength(1)
  const told = page.host.log.entries.filter(({ title }) => title === 'feed_comment_success')
  expect(told).toMatchObject([{ detail: { fid: '51301', identity: 6, picture: 0 } }])
  // An answer to a comment names only that comment; an answer to an answer names both, in this
  // order.
  expect(Object.keys(Object(told[0]?.detail)).filter(name => name.endsWith('_cid'))).toEqual(named)
})

test('a comment that the server took, but does not send back, may still bring a new nickname', async () => {
  const page = await openComments('id=51301&openKeyboard=1', {
    // The reply reports success without a comment, so the page has nothing that it could add to
    // the list itself.
    answer: (path, reply) => (path.includes('addcmt') ? { result: 'ok', make_rand_nickname: 1 } : reply),
  })
  const before = await countOf(page)
  await send(page, '学到了')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '你有了新的昵称' }])
  expect(board(page)).toBeNull()
  // The page looks for it.
  await page.findByText('学到了')
  expect(await countOf(page)).toBe(before + 1)
})

/** Holds comments back until they are answered, by a reply or a refusal. */
function holdComments() {
  // Each call leaves its own resolver here, in the order of sending. Resolving with a rejected
  // promise makes that request fail, which is how a refusal is given.
  const answers: ((reply: object | Promise<never>) => void)[] = []
  const add = vi.spyOn(api, 'addCmtApi').mockImplementation(() => new Promise(resolve => answers.push(resolve)))
  return { add, answers }
}

test('a comment that is taken late leaves the next one alone, and goes out under the name that it was written with', async () => {
  const { add, answers } = holdComments()
  const page = await openComments('id=51301', {
    answer(path, reply) {
      const { lst } = Object(reply)
      if (!path.includes('detail_comment')) return reply
      // Marks every comment in the reply as part of a complaint. Answers to them then have to be
      // under the real name, while the comment on the post itself may still use the nickname.
      return { ...Object(reply), lst: lst.map((comment: object) => ({ ...comment, is_company_complaint: 1 })) }
    },
  })
  fireEvent.click(await page.findByLabelText('评论身份：林晚'))
  fireEvent.click(await page.findByText('爱喝美式的鲸鱼'))
  await page.findByLabelText('评论身份：爱喝美式的鲸鱼')
  await openInput(page)
  await send(page, '先占个座')
  // Closes the board while the first comment is still held back, so that the second draft is begun
  // before the first is settled.
  fireEvent.click(page.getByLabelText('收起评论'))
  await answer(page)
  await expect.poll(() => board(page)?.placeholder).toBe('仅限实名，回复 罗大勇：')
  fireEvent.change(board(page) as HTMLTextAreaElement, { target: { value: '还没写完' } })
  // The request has to exist before it can be answered; otherwise answers[0] would be undefined
  // and the optional call would do nothing.
  await expect.poll(() => answers.length).toBe(1)
  await act(async () => answers[0]?.({ comment: { id: 1, t: '先占个座' } }))
  await page.findByText('先占个座')
  // The success of the first comment must neither clear the text nor change whom the open draft is
  // for.
  expect([board(page)?.value, board(page)?.placeholder]).toEqual(['还没写完', '仅限实名，回复 罗大勇：'])
  expect(add.mock.lastCall).toMatchObject([{ username_type: 1 }])
})

test('an article has no header to ask for, and tells no list of its number', async () => {
  const page = await openComments('id=51301&ftype=6')
  const before = await countOf(page)
  await openInput(page)
  await send(page, '写得真好')
  await page.findByText(`${before + 1}条评论`)
  // These two checks come after the new count is shown. Made earlier, they could pass just because
  // nothing had happened yet.
  expect(titles(page)).not.toContain('GET /open/feed/v6/feed_detail_header')
  expect(titles(page)).not.toContain('feed_action_changed')
})

test.each(['', '&video_comment_overlay=1'])('the menu of a comment does once what was chosen: %s', async query => {
  // This post has no comments, so the input opens by itself and send needs no tap before it.
  const page = await openComments(`id=51203${query}`)
  await send(page, '学到了')
  await page.findByText('1条评论')
  await choose(page, '学到了', '复制')
  // Waits for the menu to close before counting, so that a second copy on closing would be
  // noticed.
  await expect.poll(() => page.queryByText('复制')).toBeNull()
  expect(titles(page).filter(title => title === 'copy_text')).toHaveLength(1)
})

test('a new comment draws its own row, and a like its line of actions', async () => {
  const page = await openComments('id=51301')
  await page.findByText(counted)
  const comment = { id: 1, t: '路过', u: { id: 1002, name: '周一诺' } }
  const added = await countRenders(async () => {
    // Sent as news instead of written in the input, so that typing and closing the board add no
    // renders to the count.
    feedCommentAdded.send({ fid: 51301, comment })
    await page.findByText('路过')
  })
  expect(added).toMatchObject({ CommentLevel1Item: 1, CommentActions: 1 })

  const liked = await countRenders(async () => {
    fireEvent.click(page.getAllByLabelText(/^点赞/)[1] as HTMLElement)
    await page.findByLabelText(/^取消点赞/)
  })
  expect(liked).toMatchObject({ CommentActions: 1 })
  // The like has to stay within the line of actions. The row would turn up here if it read the
  // like itself.
  expect(liked).not.toHaveProperty('CommentLevel1Item')
})

test('comments that did not come can be asked for again', async () => {
  let fails = true
  const page = await openComments('id=51301', {
    answer: (path, reply) => (fails && path.includes('detail_comment') ? failure : reply),
  })
  await page.findByText('服务开小差了')
  const retry = page.getByText('点击重试')
  // The server has to work again before the tap, as the request goes out with it.
  fails = false
  fireEvent.click(retry)
  await page.findByText(counted)
})

test('one that is written before the others came is not told to be the only one', async () => {
  let fails = true
  const page = await openComments('id=51301', {
    answer: (path, reply) => (fails && path.includes('detail_comment') ? failure : reply),
  })
  await page.findByText('服务开小差了')
  await openInput(page)
  await send(page, '先占个座')
  const retry = await page.findByText('加载失败，点击重试')
  fails = false
  fireEvent.click(retry)
  // The total covers the comments that came late as well as the one written before them.
  await page.findByText('64条评论')
  const told = () =>
    page.host.log.entries.flatMap(({ title, detail }) =>
      title === 'feed_action_changed' ? [(detail as { data: { comment_count: number } }).data.comment_count] : [],
    )
  // Exactly one message with 64. A count of 1, told while the others were still unknown, would
  // show up here as an additional entry.
  await expect.poll(told).toEqual([64])
})

test.each(['CommentLevel1Page', 'GossipCommentLevel1Page'])('%s says once why nothing came', async screen => {
  const page = await openPage(`${screen}?id=51301`, { answer: () => failure })
  await page.findByText(failure.error_msg)
  // Two requests fail with the same words, yet findByText above accepts just one match, and no
  // toast may repeat the message.
  await expect.poll(() => titles(page).filter(title => title.includes('detail'))).toHaveLength(2)
  expect(titles(page)).not.toContain('toast')
})

// The page depends on two replies, so each is damaged in turn while the other stays whole.
for (const path of ['feed_detail_comment', 'feed_detail_header'])
  testDamagedReplies(path, answer => openComments('id=51301', { answer }))
