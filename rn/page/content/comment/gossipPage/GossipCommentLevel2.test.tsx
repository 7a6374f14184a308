/*
 * Drives the whole answers page as a member would, against a test host whose replies each test can
 * replace. Some tests open it from the page of all comments and keep both, to see that counts,
 * likes and deletions agree on the two; others open it directly by its route. The replies are
 * changed in `answer`, which gets the path and the usual reply, and often reads a variable that
 * the test flips midway. Most checks poll, because replies and broadcasts arrive later than the
 * tap.
 */
import { answerHost } from '@test/answerHost'
import { passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { layOut } from '@test/layOut'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { DeviceEventEmitter } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import * as api from '@/page/content/gossip/api/gossipRequests'
import * as nickname from '@/page/content/gossip/open/gossipNickname'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'

const discussed = /第 47 天还能去菜市场/
// Older openers name the post by its id alone, and leave the other field empty.
const route = 'GossipCommentLevel2?gid=&id=51301&cid=513010604'

/**
 * Null while the input is closed, which several tests check for. `boardOf` waits for it to open
 * instead.
 */
const board = (page: OpenedPage) => page.queryByLabelText('评论') as HTMLTextAreaElement | null
const boardOf = (page: OpenedPage) => page.findByRole<HTMLTextAreaElement>('textbox', { name: '评论' })

/**
 * The input has to be opened by the caller, through a tap or the route; this waits until it is
 * there.
 */
async function type(page: OpenedPage, text: string) {
  fireEvent.change(await boardOf(page), { target: { value: text } })
  fireEvent.click(page.getByRole('button', { name: '发送' }))
}

/**
 * A long press: the mouse stays down until the menu shows the item, and only then is it released
 * and the item clicked.
 */
async function choose(page: OpenedPage, text: string | RegExp, item: string) {
  const pressed = page.getByText(text)
  fireEvent.mouseDown(pressed, { button: 0 })
  const chosen = await page.findByText(item)
  fireEvent.mouseUp(pressed)
  fireEvent.click(chosen)
}

/**
 * Opens the page of all comments first and goes on to the answers from there. `below` is that
 * first page, still open underneath. It returns only after the count and the writer's identity are
 * drawn.
 */
async function openAnswers(switches?: TestSwitches) {
  // A test's patience begins with the board.
  await import('@/page/content/comment/input/KeyboardBoard')
  const below = await openPage('GossipCommentLevel1Page?id=51301', switches)
  fireEvent.click(await below.findByText('查看全部4条回复'))
  const page = await below.openTop()
  await page.findByText('4条回复')
  await page.findByLabelText(/^评论身份/)
  return { below, page }
}
/**
 * Cuts the three characters 条评论 off the end, so '12条评论' gives 12.
 */
const totalOf = (below: OpenedPage) => Number(below.getByText(/^\d+条评论$/).textContent?.slice(0, -3))

// News of a change may arrive twice or out of order, and the totals must come out the same in each
// case. A listener that adds one for every message would fail here.
test.each(['normal', 'twice', 'reversed'] as const)(
  'what was answered and deleted shows on the page of all comments: news travel %s',
  async broadcasts => {
    const { below, page } = await openAnswers({ broadcasts })
    const before = totalOf(below)
    // The first reply button belongs to the comment at the top, the next ones to its answers. So
    // this replies to an answer, and the one below to the comment itself.
    fireEvent.click(page.getAllByLabelText('回复')[1] as HTMLElement)
    await type(page, '一起吃粉')
    await page.findByText('5条回复')
    fireEvent.click(page.getAllByLabelText('回复')[0] as HTMLElement)
    await type(page, '这句写错了')
    await page.findByText('6条回复')
    await expect.poll(() => totalOf(below)).toBe(before + 2)

    await choose(page, '这句写错了', '删除')
    await answerHost(page.host, '确定')
    await page.findByText('5条回复')
    // Two were added and one deleted, which leaves one more than before. The last check repeats
    // this after the page has closed, since closing must not count anything again.
    await expect.poll(() => totalOf(below)).toBe(before + 1)

    fireEvent.click(page.getByLabelText('关闭'))
    await below.findByText('查看全部5条回复')
    await below.findByText(/一起吃粉/)
    await expect.poll(() => totalOf(below)).toBe(before + 1)
  },
)

// The top comment's deletion also removes its answers, so both pages have to follow: one closes,
// the other loses the row and lowers its total.
test('a comment that is deleted above its answers closes the page, and leaves the list with them', async () => {
  const { below, page } = await openAnswers({
    answer: (path, reply) => {
      if (path.includes('delcmts')) return { result: 'ok' }
      const { comments } = Object(reply)
      if (!comments?.src_comment) return reply
      const options = [{ text: '删除', target: '' }]
      // The comment comes without its own count `n` here, so the right total cannot depend on that
      // field. The options put the deletion in its menu.
      const src_comment = { ...comments.src_comment, n: undefined, options }
      return { ...Object(reply), comments: { ...comments, src_comment } }
    },
  })
  const before = totalOf(below)
  await choose(page, discussed, '删除')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ message: '删除后评论下回复会同步删除' }])
  await answerHost(page.host, '确定')
  await expect.poll(() => below.queryByText(discussed)).toBeNull()
  // The comment and its four answers make five.
  await expect.poll(() => totalOf(below)).toBe(before - 5)
  expect(below.host.overlays.toast?.text).toBe('删除成功')
})

test('an answer adds to the counts that the post has by now', async () => {
  const below = await openPage(null)
  // The opener hands over a post with 4 comments, which is out of date as soon as the broadcast
  // below says 7.
  openSchema('', `vornkelto://rct?component=${route.replace('?', '&')}`, {
    gossip_card: { id: 51301, cmts: 4, likes: 1 },
  })
  const page = await below.openTop()
  await page.findByText('4条回复')
  await act(async () => gossipActionChanged.send({ id: 51301, cmts: 7, likes: 9 }))
  const told = vi.fn()
  // What `hear` returns is run at the end of the test, so this listener does not stay for the next
  // ones.
  onTestFinished(gossipActionChanged.hear(told))
  await page.findByLabelText(/^评论身份/)
  fireEvent.click(page.getAllByLabelText('回复')[0] as HTMLElement)
  await type(page, '都记下了')
  // 7 and the new answer make 8. A count of 5 would mean that the opener's old post was used, and
  // the likes have to be the newer 9 as well.
  await expect.poll(() => told.mock.lastCall).toMatchObject([{ cmts: 8, likes: 9 }])
})

test('what the member thinks little of stays so until they take it back', async () => {
  const asked: (string | null)[] = []
  const { page } = await openAnswers({
    answer: (path, reply) => {
      // Notes the `cancel` of each request in order: '0' sets the mark and '1' takes it back.
      if (path.includes('unwill_cmt')) asked.push(new URL(path, 'http://x').searchParams.get('cancel'))
      const { comments } = Object(reply)
      if (!comments?.src_comment) return reply
      const options = [{ text: '不友善评论', target: '' }]
      return { ...Object(reply), comments: { ...comments, src_comment: { ...comments.src_comment, options } } }
    },
  })
  for (const cancel of ['0', '1', '0']) {
    await choose(page, discussed, '不友善评论')
    await expect.poll(() => asked.at(-1)).toBe(cancel)
    // The menu must be gone before the next round, or the old item would be found and clicked.
    await expect.poll(() => page.queryByText('不友善评论')).toBeNull()
  }
})

test('an answer that could not be sent is still there', async () => {
  // Read at each request, so setting it to false lets the second attempt through without opening
  // the page again.
  let fails = true
  const { page } = await openAnswers({
    answer: (path, reply) => (fails && path.includes('addcmt') ? { result: 'error', error_msg: '太忙了' } : reply),
  })
  fireEvent.click(page.getAllByLabelText('回复')[1] as HTMLElement)
  await type(page, '一起吃粉')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
  // The text stays in the open input after the failure, so pressing send again is enough; success
  // then closes the input.
  expect(board(page)?.value).toBe('一起吃粉')
  expect(page.getByText('4条回复')).toBeTruthy()

  fails = false
  fireEvent.click(page.getByRole('button', { name: '发送' }))
  await page.findByText('5条回复')
  expect(board(page)).toBeNull()
})

test('a like that the server refuses is taken back, in its words; one that was on its way shows', async () => {
  let refuses = true
  const { below, page } = await openAnswers({
    answer: (path, reply) => (refuses && path.includes('likecmt') ? { result: 'error', error_msg: '太忙了' } : reply),
  })
  fireEvent.click(page.getAllByLabelText(/^点赞/)[0] as HTMLElement)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
  // The like shows before the server has answered, and has to disappear again after the refusal.
  await expect.poll(() => page.queryByLabelText(/^取消点赞/)).toBeNull()

  refuses = false
  const text = below.getByText(discussed)
  // The first like button that follows the comment's text in the document is its own. Those of
  // rows above come earlier and are passed over. The result is a bit mask, and `find` takes any
  // value but 0 as a match.
  const isBelow = (icon: Element) => text.compareDocumentPosition(icon) & Node.DOCUMENT_POSITION_FOLLOWING
  fireEvent.click(below.getAllByLabelText(/^点赞/).find(isBelow) as HTMLElement)
  // The like was tapped on the page below, and has to reach the open page of answers too.
  await page.findByLabelText(/^取消点赞/)
  fireEvent.click(page.getByLabelText('关闭'))
  await below.findByLabelText(/^取消点赞/)
})

test('an answer that the server does not send back is looked for', async () => {
  const { page } = await openAnswers({
    // Success without a comment in the reply, so the page has to load the list again to show the
    // new answer.
    answer: (path, reply) => (path.includes('addcmt') ? { result: 'ok' } : reply),
  })
  fireEvent.click(page.getAllByLabelText('回复')[0] as HTMLElement)
  await type(page, '一起吃粉')
  // The input may hold the same words, so it is left out of the search.
  await page.findByText('一起吃粉', { ignore: 'textarea' })
  expect(page.getByText('5条回复')).toBeTruthy()
})

test('whose nickname the server does not take is led to another one, once an answer has failed', async () => {
  const guide = vi.spyOn(nickname, 'openUniqNicknameGuidePage').mockReturnValue()
  let asked = 0
  const { page } = await openAnswers({
    answer: (path, reply) => {
      if (path.includes('addcmt')) return { result: 'error', error_msg: '请先设置昵称' }
      if (!path.includes('publish_authority')) return reply
      asked += 1
      return { result: 'ok', community_identity_publish_forbidden: 1 }
    },
  })
  // Both failed answers open the guide, but the authority is asked for once and used again the
  // second time.
  for (const sent of [1, 2]) {
    fireEvent.click(page.getAllByLabelText('回复')[1] as HTMLElement)
    await type(page, '一起吃粉')
    await expect.poll(() => guide.mock.calls.length).toBe(sent)
    fireEvent.click(page.getByLabelText('收起评论'))
    passTime(1000)
  }
  expect(asked).toBe(1)
})

test('the server learns whom an answer is for, and nothing that only the page needs', async () => {
  const add = vi.spyOn(api, 'addCmtApi')
  await import('@/page/content/comment/input/KeyboardBoard')
  // The link brings a `text` of its own. What the member types has to be sent in its place.
  const page = await openPage(`${route}&keyboard=1&text=广告`)
  await type(page, '谢谢各位')
  await page.findByText('5条回复')
  // The answer just sent stands first, so the buttons are those of the comment, the new answer and
  // then 513010605, which was first before.
  fireEvent.click(page.getAllByLabelText('回复')[2] as HTMLElement)
  await type(page, '别哭')
  await page.findByText('6条回复')
  const shared = { rn: 1, gid: '51301', lv1_cid: '513010604' }
  expect(add.mock.calls).toMatchObject([
    [{ ...shared, text: '谢谢各位', cid: '513010604' }],
    [{ ...shared, text: '别哭', cid: 513010605 }],
  ])
  // Fields with objects, or with null, must not get into the request.
  expect(Object.values(add.mock.calls[0]?.[0] ?? {}).filter(value => typeof value === 'object')).toEqual([])
})

/**
 * The answer as the route carries it, in JSON text.
 */
const chosen = (rt: string) => JSON.stringify({ id: 513010605, u: { name: '外卖骑手阿杰' }, rt })

// Only the first case opens the input, addressed to the answer's author. The other two leave it
// closed: one text holds a link, and the other, cut after 30 characters, is no longer valid JSON.
test.each([
  ['an answer that was chosen', chosen('聊可以'), '回复 外卖骑手阿杰：'],
  ['one with a link', chosen('<dref v="https://kelto.example">看这里</dref>'), undefined],
  ['a text that was cut', chosen('聊可以').slice(0, 30), undefined],
])('opened for %s', async (_, lv2CommentData, placeholder) => {
  await import('@/page/content/comment/input/KeyboardBoard')
  // `srcPingArgs` is cut off as well, to show that the page still opens with a route that cannot
  // be parsed.
  const page = await openPage(`${route}&lv2CommentData=${encodeURIComponent(lv2CommentData)}&srcPingArgs=%7B%22fr`)
  await page.findByText('4条回复')
  // Until then it would have opened.
  await new Promise(resolve => setTimeout(resolve, 700))
  // A closed input gives undefined too, so this also checks that nothing was opened.
  await expect.poll(() => board(page)?.placeholder).toBe(placeholder)
})

test('an iPhone opens the input with the page', async () => {
  await import('@/page/content/comment/input/KeyboardBoard')
  const page = await openPage(`${route}&keyboard=1`, { platform: 'ios' })
  await page.findByText('4条回复')
  expect(board(page)).toBeTruthy()
})

test('a new answer draws its own row, and that of the comment which counts it', async () => {
  const { page } = await openAnswers()
  fireEvent.click(page.getAllByLabelText('回复')[0] as HTMLElement)
  const drawn = await countRenders(async () => {
    await type(page, '都记下了')
    await page.findByText('5条回复')
  })
  // One is the new row and one the comment at the top with its new count. The four older answers
  // must not be drawn again.
  expect(drawn.GossipCommentLevel2Item).toBe(2)
})

test('answers come page by page, and what has failed is asked for again', async () => {
  let fails = true
  const page = await openPage(route, {
    answer: (path, reply) => {
      if (!path.includes('get_lv2_cmts')) return reply
      if (fails) return { result: 'error', error_msg: '太忙了' }
      const { comments } = Object(reply)
      // Pages are counted from 0. Page 0 says that there is more and page 1 that there is not, so
      // two requests fill the list.
      const asked = Number(new URL(path, 'http://x').searchParams.get('page'))
      const [first] = comments.lst.length ? comments.lst : [{}]
      return {
        result: 'ok',
        comments: {
          ...comments,
          lst: [{ ...first, id: asked, t: `第${asked}页` }],
          more: asked < 1 ? 1 : 0,
          ambiguity_count: 1,
        },
      }
    },
  })
  await page.findByText('太忙了')
  // An empty list after a failure must not look like a comment without answers.
  expect(page.queryByText('暂无评论，来抢沙发')).toBeNull()
  fails = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText('第0页')
  // A list asks for more once it has a place.
  for (const view of page.container.querySelectorAll('*')) {
    // Nothing is laid out in the test's document, so the handlers are given a size by hand;
    // without it the list would not ask for page 1.
    if ('__reactLayoutHandler' in view) layOut(view, { width: 375, height: 700 })
  }
  await page.findByText('第1页')
  await page.findByText('已过滤部分不当评论')
})

test('names chosen below are taken over', async () => {
  const page = await openPage(route)
  await page.findByText('4条回复')
  act(() => {
    const comment_usernames = [{ username_type: 1, display_name: '拿铁', is_default: 1 }]
    DeviceEventEmitter.emit('update_gossip_level2_comment_username', { comment_usernames })
  })
  await page.findByLabelText('评论身份：拿铁')
})

test('who came with names that have no places can still choose one', async () => {
  const below = await openPage(null)
  // The types are 1 and 2, and `is_default` is 1 for the first name and 0 for the second. No name
  // says where it stands in the list.
  const names = ['拿铁', '美式'].map((display_name, at) => ({
    username_type: at + 1,
    display_name,
    is_default: 1 - at,
  }))
  openSchema('', screenRoute('GossipCommentLevel2', { gid: 51301, cid: 513010604 }), { comment_usernames: names })
  const page = await below.openTop()
  fireEvent.click(await page.findByLabelText('评论身份：拿铁'))
  fireEvent.click(await page.findByText('美式'))
  await page.findByLabelText('评论身份：美式')
})

const inCircle = { cid: 712010001, gid: 71201 }

// Each row gives the fields of the post, the route's own ids if they differ, what is tapped and a
// part of what the member must be told.
test.each<[string, post: object, opening: object, tapped: RegExp, said: string]>([
  ['a post for real names', { is_freeze: 1 }, {}, /^评论身份/, '仅限实名讨论'],
  ['a post for members who proved their job', { auth_operation_set: 'COMMENT' }, {}, /^表情$/, '认证'],
  ['a circle of others', {}, inCircle, /^表情$/, '认证'],
])('%s keeps its input closed', async (_, post, opening, tapped, said) => {
  const below = await openPage(null)
  // `opening` comes last, so the ids of the circle replace the usual ones.
  const target = screenRoute('GossipCommentLevel2', { gid: 51301, cid: 513010604, ...opening })
  openSchema('', target, { gossip_card: { id: 1, ...post } })
  const page = await below.openTop()
  fireEvent.click(await page.findByLabelText(tapped))
  // The message may come as a toast or as a dialog, so both are searched as one text.
  const shown = () => JSON.stringify([page.host.overlays.toast?.text, page.host.overlays.shown])
  await expect.poll(shown).toContain(said)
  expect(board(page)).toBeNull()
})

// Opens the page with each damaged reply that the helper hands in for the request of answers.
testDamagedReplies('get_lv2_cmts', answer => openPage(route, { answer }))
