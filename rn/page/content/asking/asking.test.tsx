/*
 * Opens the pages of a question and of an answer's replies in a test host, taps and types as a
 * member would, and checks what is shown, what is broadcast and what is sent. Server replies can
 * be swapped through the `answer` switch, whose function is asked at each request, so a flag that
 * flips midway turns a refusing server into a willing one. Pages opened from one another share a
 * host, which is how news between them is tested. The later tests leave the pages aside and call
 * the menu, the thanks and the reducer directly.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import * as messages from '@/core/message/toast'
import { createAction } from '@/core/store/createReducer'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { answerMenu } from '@/page/content/asking/answerMenu'
import { askingDetailReducer as reduce } from '@/page/content/asking/askingReducers'
import * as requests from '@/page/content/asking/askingRequests'
import { rewardToast } from '@/page/content/asking/rewardToast'
import { answerActionChanged, askingActionChanged } from '@/page/content/gossip/askingBroadcasts'

/** Forty answers: the fifth has 25 replies. */
const busy = 'AskingDetailPage?id=87101'

/**
 * Waits for the board to appear, but not for the sending to end: callers have to await what the
 * sent text brings about.
 */
async function type(page: OpenedPage, text: string) {
  const board = await page.findByRole('textbox', { name: '评论' })
  fireEvent.change(board, { target: { value: text } })
  fireEvent.click(page.getByRole('button', { name: '发送' }))
}

/** What lies in the host's list of options after a long press. */
async function choose(page: OpenedPage, words: string, option: string) {
  // The press is held until the option has been picked. Released earlier, it would be a tap and
  // not a long press.
  const pressed = page.getByText(words)
  fireEvent.mouseDown(pressed, { button: 0 })
  await answerHost(page.host, option)
  fireEvent.mouseUp(pressed)
}

/**
 * "26条讨论" gives 26. Without digits before the words it gives NaN, which equals no expected number.
 */
const countOf = (page: OpenedPage) => Number(page.getByText(/条讨论$/).textContent?.match(/(\d+)条讨论/)?.[1])

/**
 * The board's module is loaded beforehand, so that no test waits for its import. The page is
 * handed over once the count and the name to write under are there, since the tests read the one
 * and send with the other.
 */
async function openQuestion(route = busy, switches?: TestSwitches) {
  await import('@/page/content/comment/input/KeyboardBoard')
  const page = await openPage(route, switches)
  await page.findByText(/条讨论$/)
  await page.findByLabelText(/^评论身份/)
  return page
}

// The same story must end in the same counts when news arrives once, twice or in reverse order.
// The total goes from 0 to 1 with the answer, to 2 with the reply, and back to 0 when the answer
// is deleted, because that takes off one for itself and one for its reply.
test.each(['normal', 'twice', 'reversed'] as const)(
  'answers and replies are counted everywhere, and go with what they stand under: news travel %s',
  async broadcasts => {
    const told = vi.fn()
    const page = await openQuestion('AskingDetailPage?id=87103', { broadcasts })
    onTestFinished(askingActionChanged.hear(told))
    fireEvent.click(await page.findByText('还没有人回答，来抢沙发'))
    await type(page, '能，而且不腻')
    // The text also stands in the input, which is therefore left out: only the answer in the list
    // counts as found.
    await page.findByText('能，而且不腻', { ignore: 'textarea' })
    expect(countOf(page)).toBe(1)
    await expect.poll(() => told.mock.lastCall).toMatchObject([{ id: 87103, feeds_count: 1 }])

    fireEvent.click(page.getByLabelText('回复'))
    const replies = await page.openTop()
    await replies.findByText('暂无回复')
    // The board, which opens by itself there, names it too.
    await replies.findAllByLabelText(/^评论身份/)
    await type(replies, '汤也不错')
    await replies.findByText('1条回复')
    fireEvent.click(replies.getByLabelText('返回'))
    await page.findByText(/汤也不错/)
    // The question's page learns of the reply from the page that has just closed, so the count may
    // follow a moment later.
    await expect.poll(() => countOf(page)).toBe(2)

    await choose(page, '能，而且不腻', '删除')
    await answerHost(page.host, '确定')
    await page.findByText('还没有人回答，来抢沙发')
    expect(countOf(page)).toBe(0)
    await expect.poll(() => told.mock.lastCall).toMatchObject([{ feeds_count: 0 }])
  },
)

test('an answer that is deleted above its replies takes them along, and its page closes', async () => {
  const page = await openQuestion()
  // Taken from the page and not written down as a number: what matters is the difference, one
  // answer and its one reply, hence 2.
  const before = countOf(page)
  // The second answer is the member's own.
  fireEvent.click(page.getAllByLabelText('回复')[1] as HTMLElement)
  const replies = await page.openTop()
  await replies.findByText('1条回复')
  // The words of the answer are cut out of the page's text: what follows the writer's name up to
  // the first digit. They are needed to find the element to press.
  const [, words = ''] = replies.container.textContent?.match(/鲸鱼([^\d]+)/) ?? []
  await choose(replies, words, '删除')
  await answerHost(page.host, '确定')
  await expect.poll(() => countOf(page)).toBe(before - 2)
  expect(page.queryByLabelText('关闭')).toBeNull()
})

test('a like that the server refuses is taken back, in its words; one that it takes shows on every card', async () => {
  let refuses = true
  const page = await openQuestion(busy, {
    answer: (path, reply) =>
      refuses && path.includes('like_asking') ? { result: 'error', error_msg: '太忙了' } : reply,
  })
  const told = vi.fn()
  onTestFinished(answerActionChanged.hear(told))
  // Looked up anew each time, as the label changes with the state. The pattern fits both 点赞 and
  // 取消点赞, so the button is found before and after the like.
  const like = () => page.getAllByLabelText(/点赞/)[0] as HTMLElement
  const before = like().textContent
  fireEvent.click(like())
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
  await expect.poll(() => like().textContent).toBe(before)

  refuses = false
  passTime(1000)
  const drawn = await countRenders(async () => {
    fireEvent.click(like())
    await expect.poll(() => told.mock.lastCall).toMatchObject([{ id: 8710100, likes: Number(before) + 1 }])
  })
  // At the tap, and when the server has agreed.
  expect(drawn.AskingAnswerItem).toBe(2)
  expect(like().getAttribute('aria-label')).toContain('取消点赞')
})

test('whoever follows a company that answers sees it on the page of its replies too', async () => {
  const page = await openQuestion()
  // Takes the second button with this label and skips the first.
  const [, company] = page.getAllByLabelText('关注')
  fireEvent.click(company as HTMLElement)
  await page.findByLabelText('已关注')
  fireEvent.click(page.getAllByLabelText('回复')[0] as HTMLElement)
  const replies = await page.openTop()
  passTime(1000)
  fireEvent.click(await replies.findByLabelText('已关注'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('已取消关注')
  // The unfollowing happened on the page of the replies; the page of the question below must drop
  // its mark without being loaded again.
  await expect.poll(() => page.queryByLabelText('已关注')).toBeNull()
})

test('a text that could not be sent is still there, also after the page was closed', async () => {
  let refuses = true
  const answer: TestSwitches['answer'] = (path, reply) =>
    refuses && path.includes('add_asking') ? { result: 'error', error_msg: '太忙了' } : reply
  // Starts without a page, so that the same route can be opened, closed and opened again within
  // one host. The unsent text has to survive outside the page that it was typed on.
  const below = await openPage(null, { answer })
  const open = async () => {
    below.host.open('AskingDetailPage?id=87103&keyboard=1')
    return below.openTop()
  }
  const page = await open()
  await page.findAllByLabelText(/^评论身份/)
  await type(page, '写了很久')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
  fireEvent.click(page.getByLabelText('返回'))

  refuses = false
  const again = await open()
  await again.findAllByLabelText(/^评论身份/)
  await expect.poll(() => again.queryByRole<HTMLTextAreaElement>('textbox', { name: '评论' })?.value).toBe('写了很久')
  fireEvent.click(again.getByRole('button', { name: '发送' }))
  // Once the server has taken the text, the board goes away.
  await expect.poll(() => again.queryByRole('textbox', { name: '评论' })).toBeNull()
})

test('the server learns whom a reply is for and under which name, and nothing that only the page needs', async () => {
  const add = vi.spyOn(requests, 'addAskingComment')
  await import('@/page/content/comment/input/KeyboardBoard')
  const page = await openPage('AskingCommentLevel2Page?asking_id=87101&cid=8710104&text=广告')
  await page.findByText('25条回复')
  await page.findByLabelText(/^评论身份/)
  // Somebody who comes to read is not asked to write.
  expect(page.queryByRole('textbox', { name: '评论' })).toBeNull()
  // The first such button belongs to the answer itself, the second to its first reply. That is why
  // `cid` below is the reply 871010400, while `lv1_cid` remains the answer from the route.
  fireEvent.click(page.getAllByLabelText('回复')[1] as HTMLElement)
  await type(page, '谢谢')
  await page.findByText('26条回复')
  const [sent = {}] = add.mock.lastCall ?? []
  expect(sent).toMatchObject({ text: '谢谢', cid: 871010400, lv1_cid: '8710104', asking_id: '87101', username_type: 1 })
  // Among the values sent there may be no object, list or null, as `typeof` calls all of these
  // "object".
  expect(Object.values(sent).filter(value => typeof value === 'object')).toEqual([])
})

test('a reply that the server does not send back is found, and stands on top', async () => {
  await import('@/page/content/comment/input/KeyboardBoard')
  // The server says ok but gives no comment back, so the page has to ask for the replies again to
  // find the new one.
  const page = await openPage('AskingCommentLevel2Page?asking_id=87101&cid=8710104&keyboard=1', {
    answer: (path, reply) => (path.includes('add_asking') ? { result: 'ok' } : reply),
  })
  await page.findByText('25条回复')
  await page.findAllByLabelText(/^评论身份/)
  await type(page, '谢谢')
  await page.findByText('26条回复')
  const [newest, next] = [page.getByText('谢谢'), page.getByText('谢谢，正想问这个。')]
  // The exact value also rules out that one element contains the other: the old reply simply comes
  // later in the document.
  expect(newest.compareDocumentPosition(next)).toBe(Node.DOCUMENT_POSITION_FOLLOWING)
})

test('what has failed is asked for again', async () => {
  let fails = true
  // Only the list of answers fails; the question itself loads. The page must then offer a retry
  // and must not claim that nobody has answered.
  const page = await openPage(busy, {
    answer: (path, reply) =>
      fails && path.includes('asking_answers') ? { result: 'error', error_msg: '太忙了' } : reply,
  })
  const retry = await page.findByText('加载失败，点击重试')
  expect(page.queryByText('还没有人回答，来抢沙发')).toBeNull()
  fails = false
  fireEvent.click(retry)
  await page.findAllByText('鹿栈数据员工')
})

/**
 * The server's menu already has a delete option. The third case below shows that it is not listed
 * twice.
 */
const both = [{ text: '复制' }, { text: '删除' }]

// The member's id is passed as text while the answers carry numbers, and both must match. An
// answer without an author, as in the last case, gets just what the server offers and no option to
// report it.
test.each<[string, AskingAnswer, string[]]>([
  ['somebody else', { id: 1, u: { id: 2 } }, ['复制', '举报']],
  ['the member', { id: 1, u: { id: 1001 } }, ['复制', '删除']],
  ['the member, with a menu of the server', { id: 1, u: { id: 1001 }, options: both }, ['复制', '删除']],
  ['somebody under another name', { id: 1, options: [{ text: '折叠评论' }] }, ['折叠评论']],
])('what %s wrote can be treated so', (_, answer, texts) => {
  expect(answerMenu(answer, '1001').map(({ text }) => text)).toEqual(texts)
})

test('thanks come in turn, and begin anew after the last', async () => {
  const toast = vi.spyOn(messages, 'toast').mockReturnValue()
  // Fifteen calls for fourteen texts: the last one has to repeat the first.
  for (let likes = 0; likes < 15; likes++) await rewardToast()
  const thanks = toast.mock.calls.flat()
  expect(new Set(thanks).size).toBe(14)
  expect(thanks[14]).toBe(thanks[0])
})

/**
 * Runs actions through the reducer one after another. The undefined at the start makes it begin
 * with its own initial state.
 */
const after = (...steps: [type: string, payload: unknown][]) =>
  steps.reduce<ReturnType<typeof reduce> | undefined>(
    (slice, [type, payload]) => reduce(slice, createAction(type)(payload)),
    undefined,
  )

// The second time id 1 is already known, so nothing is added and `more` turns false, although the
// server still says 1.
test('a page that brings nothing new is the last one', () => {
  const page = { lst: [{ id: 1 }], more: 1 }
  expect(after(['asking_answers', page], ['asking_answers', page])?.get('answers')).toMatchObject({
    ...page,
    more: false,
  })
})

// Names 1 and 3 are offered. A saved 3 is chosen again; a saved 5 is not on offer, and a 3 saved
// with `is_default` 0 was not chosen, so both fall back to 1. The filter also proves that exactly
// one name is chosen.
test.each([
  ['the last choice', [{ username_type: 3, is_default: 1 }], 3],
  ['the first, where that is not offered', [{ username_type: 5, is_default: 1 }], 1],
  ['the first, where nothing was chosen', [{ username_type: 3, is_default: 0 }], 1],
])('the names begin with %s', (_, saved, chosen) => {
  const names = after(['asking_comment_usernames', [{}, [{ username_type: 1 }, { username_type: 3 }], saved]])
  expect(names?.get('comment_usernames').filter(({ is_default }) => is_default)).toMatchObject([
    { username_type: chosen },
  ])
})

// Each request is paired with the page that sends it, which is opened with the altered replies.
testDamagedReplies('asking_detail', answer => openPage(busy, { answer }))
testDamagedReplies('asking_answers', answer => openPage(busy, { answer }))
testDamagedReplies('asking_replies', answer =>
  openPage('AskingCommentLevel2Page?asking_id=87101&cid=8710104', { answer }),
)
testDamagedReplies('submitted_askings', answer => openPage('MySubmittedAskingsPage', { answer }))
