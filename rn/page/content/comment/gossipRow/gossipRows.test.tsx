/*
 * Opens the three comment rows on a simulated host and checks what taps and menu choices lead to:
 * requests, dialogs, toasts, opened pages and broadcasts. Helpers build the stores, press long and
 * answer dialogs, so a test mostly states its data and what should follow. Where the post's page
 * and the page of all comments should behave alike, one test runs over both.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { act, fireEvent } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { GossipCommentItem } from '@/page/content/comment/gossipRow/GossipCommentItem'
import { GossipCommentLevel2Item } from '@/page/content/comment/gossipRow/GossipCommentLevel2Item'
import type { GossipCommentLevel2ItemProps } from '@/page/content/comment/gossipRow/GossipCommentLevel2ItemProps'
import { GossipPanelCommentItem } from '@/page/content/comment/gossipRow/GossipPanelCommentItem'
import { gossipRepliesClosed } from '@/page/content/comment/store/commentBroadcasts'
import { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import { GossipCommentLv1Store } from '@/page/content/comment/store/GossipCommentLv1Store'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import { gossipAuthorityMissing, gossipShotAsked } from '@/page/content/gossip/actions/gossipEvents'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import { gossipActionChanged } from '@/page/post/actions/gossipBroadcasts'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/**
 * 举报 is among them and the author below has an empid but no encode_ktid, so gossipMenuFor adds 小纸条
 * as well.
 */
const options = ['复制', '不友善评论', '举报', '删除'].map(text => ({ text, target: 'vornkelto://complain?type=4' }))
const comment: CommentRecord = {
  id: 513010604,
  t: '先把交接文档写完。',
  copy_text: '先把交接文档写完。',
  u: { name: '爱喝美式的鲸鱼', empid: 'm7', is_anony: 1 },
  likes: 3,
  options,
}

interface Given {
  /**
   * Laid over the comment one field deep: a u given here replaces the whole author, empid
   * included.
   */
  data?: Partial<CommentRecord>
  header?: GossipHeader
  switches?: TestSwitches
}

/**
 * The post's fields are merged, so a test that sets one of them still has the id 51301.
 */
const headerOf = ({ gossip, ...header }: GossipHeader = {}) => ({ gossip: { id: 51301, ...gossip }, ...header })

/** The row on the page of the post. */
async function openDetail({ data, header, switches }: Given) {
  const detailStore = Object.assign(new GossipCommentingStore(), { headerData: headerOf(header) })
  const commentStore = new GossipDetailCommentStore()
  commentStore.addMyComment({ ...comment, ...data })
  // Taken back from the store so that the row draws the object the list holds; the rows look
  // comments up by identity.
  const [row] = commentStore.commentList as [CommentRecord]
  const page = await openPage(<GossipCommentItem {...{ detailStore, commentStore }} data={row} />, switches)
  // input is a function so that a test reads the keyboard's state at that moment, not the one from
  // when the page opened.
  return { ...page, commentStore, host: page.host, input: () => detailStore.keyboardPanelVisible }
}

/** On that of all comments. */
async function openPanel({ data, header, switches }: Given) {
  const lv1Store = Object.assign(new GossipCommentLv1Store(), { headerData: headerOf(header) })
  lv1Store.addMyComment({ ...comment, ...data })
  const [row] = lv1Store.commentList as [CommentRecord]
  const page = await openPage(<GossipPanelCommentItem lv1Store={lv1Store} data={row} />, switches)
  return { ...page, commentStore: lv1Store, input: () => lv1Store.keyboardPanelVisible }
}

/**
 * This row has no store: both requests succeed unless a test passes its own, and the props given
 * last win.
 */
const openReply = (props: Partial<GossipCommentLevel2ItemProps>) =>
  openPage(
    <GossipCommentLevel2Item
      data={comment}
      showShareIcon
      fetchCommentLike={async () => ({})}
      deleteComment={async () => {}}
      {...props}
    />,
  )

/**
 * Makes a long press and picks an item. The text is the default one, so a test that uses this must
 * leave t alone.
 */
async function choose(page: OpenedPage, item: string) {
  const text = await page.findByText(comment.t as string)
  // The button stays down until the item appears, since it is the holding that opens the menu.
  fireEvent.mouseDown(text, { button: 0 })
  const chosen = await page.findByText(item)
  fireEvent.mouseUp(text)
  fireEvent.click(chosen)
  // Waiting for the menu to go keeps the next choice from finding an item of the old one.
  await expect.poll(() => page.queryByText(item)).toBeNull()
}

/**
 * Presses a button of the topmost dialog and returns the title and message, so the wording can be
 * checked in the same step.
 */
async function answerDialog({ host }: OpenedPage, button: string) {
  await expect.poll(() => host.overlays.shown.at(-1)?.kind).toBe('dialog')
  const dialog = host.overlays.shown.at(-1)
  // Also narrows the type, without which dialog.buttons could not be read below.
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  await act(async () => host.overlays.close(dialog, dialog.buttons.find(({ text }) => text === button)?.onPress))
  return [dialog.title, dialog.message]
}

/**
 * Within the body, hear is the event's own function and hides the helper's name. The listener is
 * removed when the test ends, so later broadcasts do not reach it.
 */
function hear<Data>({ hear }: { hear: (handler: (data: Data) => void) => () => void }) {
  const heard = vi.fn()
  onTestFinished(hear(heard))
  return heard
}

/**
 * Counts the entries of the host's log whose title contains the path.
 */
const requests = ({ host }: OpenedPage, path: string) =>
  host.log.entries.filter(({ title }) => title.includes(path)).length

/**
 * Both openers return the same commentStore and input, which lets one test body serve either page.
 */
const rows = [
  ['the page of the post', openDetail],
  ['that of all comments', openPanel],
] as const

test.each(rows)('who may only look is told so on %s, and can still delete', async (_page, open) => {
  const page = await open({ header: { is_general_circle_glanced: true } })
  const refused = hear(gossipAuthorityMissing)
  fireEvent.click(page.getByLabelText('回复'))
  for (const item of ['回复', '小纸条', '复制']) await choose(page, item)
  // One refusal for the reply button and three for the menu items.
  expect(refused).toHaveBeenCalledTimes(4)
  // Neither did the keyboard open nor was a page added to the first.
  expect([page.input(), page.host.pages.pages.length]).toEqual(['none', 1])

  await choose(page, '删除')
  // A comment without answers gets an empty title and the question as its message. The count stays
  // at four afterwards, so deleting was not refused.
  expect(await answerDialog(page, '取消')).toEqual(['', '确定删除该条评论'])
  expect(refused).toHaveBeenCalledTimes(4)
})

test.each(rows)('two quick likes on %s are one, and a refusal is told', async (_page, open) => {
  let isRefused = true
  // Gets the reply the host would give and passes it through for other paths. isRefused is read on
  // each request, so the test can switch it midway.
  const answer = (path: string, reply: unknown) =>
    isRefused && path.includes('likecmt') ? { result: 'error', error_msg: '太忙了' } : reply
  const page = await open({ switches: { answer } })
  const like = page.getByLabelText(/^点赞/)
  fireEvent.click(like)
  fireEvent.click(like)
  await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
  // Two taps made one request, and the refused like leaves the count at 3.
  expect([requests(page, 'likecmt'), like.textContent]).toEqual([1, '3'])

  isRefused = false
  // Moves the clock on by a second, so the next tap is not taken as part of the quick pair.
  passTime(1000)
  fireEvent.click(like)
  await expect.poll(() => like.textContent).toBe('4')
})

// The like itself succeeds here; it is the flag in the reply that opens the guide.
test.each(rows)('whoever likes on %s without a nickname is led to one', async (_page, open) => {
  const answer = (path: string, reply: unknown) =>
    path.includes('likecmt') ? { result: 'ok', show_update_uniqname_guide: 1 } : reply
  const page = await open({ switches: { answer } })
  fireEvent.click(page.getByLabelText(/^点赞/))
  await expect
    .poll(() => page.host.pages.front?.req)
    .toMatchObject({
      component: 'GossipUniqNameGuide',
      query: { fr: '3' },
    })
})

// The three cases show the precedence: webcid wins over encode_ktid, and with neither the
// anonymous profile opens, with the comment's id as mpid.
test.each([
  ['a nickname', {}, /GossipProfile&fr=2&gid=51301&mpid=513010604/],
  ['their own name', { encode_ktid: 'k8' }, /ContactDetail&uid=k8/],
  ['that of a company', { encode_ktid: 'k8', webcid: 'c9' }, /bizjobs\/company\?webcid=c9/],
])('the picture of who writes under %s leads there', async (_name, fields, route) => {
  const page = await openDetail({ data: { u: { name: '她', ...fields } } })
  fireEvent.click(page.getByLabelText('她头像'))
  await expect
    .poll(() => page.host.log.entries.map(entry => decodeURIComponent(JSON.stringify(entry))).join())
    .toMatch(route)
})

// Both actions are named in auth_operation_set, so a dialog comes first, and cancelling it must
// leave no request and no share.
test.each(rows)('where a like needs a proof of work, none is sent from %s', async (_page, open) => {
  const page = await open({ header: { gossip: { auth_operation_set: 'LIKE,SHARE' } } })
  const shared = hear(gossipShotAsked)
  for (const name of ['点赞', '分享评论']) {
    fireEvent.click(page.getByLabelText(new RegExp(`^${name}`)))
    await answerDialog(page, '取消')
    // Puts a second between the two taps, so that the second is not swallowed as a repeat.
    passTime(1000)
  }
  expect([requests(page, 'likecmt'), shared.mock.calls]).toEqual([0, []])
})

test.each(rows)(
  'a comment is deleted on %s when the member has agreed, and others learn of it',
  async (_page, open) => {
    let isRefused = true
    const answer = (path: string, reply: unknown) =>
      path.includes('delcmts') ? (isRefused ? { result: 'error', error_msg: '太忙了' } : { result: 'ok' }) : reply
    // One answer goes with the comment, which is why the dialog below has a title and warns that
    // replies are deleted too.
    const page = await open({ data: { n: 1, cmt: [{ id: 5, t: '同意' }] }, switches: { answer } })
    const told = hear(gossipRepliesClosed)
    await choose(page, '删除')
    expect(await answerDialog(page, '确定')).toEqual(['确定删除该条评论？', '删除后评论下回复会同步删除'])
    await expect.poll(() => page.host.overlays.toast?.text).toBe('太忙了')
    // After a refusal the comment is still listed and nobody has been told.
    expect([page.commentStore.commentList.length, told.mock.calls]).toEqual([1, []])

    isRefused = false
    await choose(page, '删除')
    await answerDialog(page, '确定')
    // lastCall is the list of arguments, hence the array around the one message.
    await expect.poll(() => told.mock.lastCall).toMatchObject([{ gid: 51301, state: 1 }])
    expect([page.commentStore.commentList, page.host.overlays.toast?.text]).toEqual([[], '删除成功'])
  },
)

// n is 5 but three answers are at hand: the link names 5, while holder_cids carries the three
// known ids. Ids in the query are strings, whereas the post in data keeps its number.
test('all answers open with what their page needs', async () => {
  const page = await openDetail({ data: { n: 5, cmt: [{ id: 5 }, { id: 6 }, { id: 7 }] } })
  fireEvent.click(page.getByText('查看全部5条回复'))
  await expect
    .poll(() => page.host.pages.front?.req)
    .toMatchObject({
      component: 'GossipCommentLevel2',
      query: { gid: '51301', cid: '513010604', holder_cids: '[5,6,7]', is_fold_page: '0' },
      data: { gossip_card: { id: 51301 }, isCompanyCircle: false },
    })
})

test('above its answers a comment shows a like at once, and takes it back without a word', async () => {
  let refuse = () => {}
  // The promise stays open until refuse is called, which leaves time to look at the count before
  // the server has answered.
  const fetchCommentLike = vi.fn(() => new Promise((_, reject) => (refuse = () => reject(new Error()))))
  const page = await openReply({ fetchCommentLike, index: 2 })
  const like = page.getByLabelText(/^点赞/)
  fireEvent.click(like)
  fireEvent.click(like)
  expect(like.textContent).toBe('4')
  // A single call despite two taps: the second came while the first was still under way.
  expect(fetchCommentLike.mock.calls).toMatchObject([[{ like: 1, cid: comment.id, index: 2 }]])
  refuse()
  await expect.poll(() => like.textContent).toBe('3')
  // Here the count falls back from 4 to 3 silently, unlike on the other two pages, where a toast
  // tells of the refusal.
  expect(page.host.overlays.toast).toBeUndefined()
})

// The deleted comment and its answers leave the post's count: 10 - 1 - 3 = 6 and 10 - 1 = 9. In
// the second case 2 - 1 - 3 would be -2, and the count stops at 0.
test.each([
  [{ cmts: 10 }, { n: 3 }, 3, '确定删除该条评论？', 6],
  [{ cmts: 2 }, { n: 3 }, 3, '确定删除该条评论？', 0],
  [{ cmts: 10 }, {}, 0, '', 9],
])('of a post with %j, a deleted comment with %j leaves the rest', async (post, fields, replyCnt, title, cmts) => {
  const page = await openReply({ data: { ...comment, ...fields }, replyCnt, gossip_card: { id: 51301, ...post } })
  const told = hear(gossipActionChanged)
  await choose(page, '删除')
  expect((await answerDialog(page, '确定'))[0]).toBe(title)
  await expect.poll(() => told.mock.lastCall).toMatchObject([{ id: 51301, cmts }])
})

// The dispute is told by a toast after the tap, while under such a post the button is not drawn at
// all.
test('a disputed comment is not shared, nor any under a post that is shown for a short time', async () => {
  const shared = hear(gossipShotAsked)
  const disputed = await openPanel({ data: { is_company_complaint: true } })
  fireEvent.click(disputed.getByLabelText('分享评论'))
  await expect.poll(() => disputed.host.overlays.toast?.text).toBe('该内容存在争议，暂时无法分享')
  expect(shared).not.toHaveBeenCalled()
  for (const open of [openDetail, openPanel]) {
    const page = await open({ header: { gossip: { is_burn_after_read: 0 } } })
    expect(page.queryByLabelText('分享评论')).toBeNull()
  }
})

// The same comment gives two results: the button is refused with a toast, the menu item goes
// through and names cmt_share as its origin.
test('above its answers a disputed comment is shared by its menu alone', async () => {
  const shared = hear(gossipShotAsked)
  const page = await openReply({ data: { ...comment, is_company_complaint: true }, gossip_card: { id: 51301 } })
  fireEvent.click(page.getByLabelText('分享评论'))
  await expect.poll(() => page.host.overlays.toast?.text).toBe('该内容存在争议，暂时无法分享')
  expect(shared).not.toHaveBeenCalled()
  await choose(page, '分享')
  expect(shared.mock.calls).toMatchObject([[{ info: { id: comment.id }, pingParam: { from: 'cmt_share' } }]])
})

test('what the server offers under a post that is shown for a short time is not shared either', async () => {
  const shared = hear(gossipShotAsked)
  // A menu sent by the server replaces the built one, so 分享 can be chosen although the post rules
  // it out. The choice itself has to be stopped.
  const data = { ...comment, cmt_options: [{ options: [{ text: '分享', type: 'share' }] }] }
  const page = await openReply({ data, gossip_card: { id: 51301, is_burn_after_read: 1 } })
  await choose(page, '分享')
  expect(shared).not.toHaveBeenCalled()
})

// The text is awaited first; otherwise the label could be missing merely because nothing was drawn
// yet.
test('above its answers a comment does not say that it came first', async () => {
  const page = await openReply({ data: { ...comment, is_first: 1 } })
  await page.findByText(comment.t as string)
  expect(page.queryByText('首评')).toBeNull()
})

// No fromPage is given, so the answer is drawn inside the row. Its id travels as lv2_cid and the
// whole record as JSON, with fields the row does not show.
test('an answer told under its comment opens the page of all, ready to be answered', async () => {
  const answer = { id: 5, rt: '同意', u: { name: '工位养鱼人' }, is_company_complaint: true }
  const page = await openReply({ data: { ...comment, n: 1, cmt: [answer] } })
  fireEvent.click(page.getByText('同意'))
  await expect.poll(() => page.host.pages.front?.req.query?.lv2_cid).toBe('5')
  expect(JSON.parse(String(page.host.pages.front?.req.query?.lv2CommentData))).toEqual(answer)
})

// The store has no header here and knows the post from the route alone. That is why the gid told
// is the string 51301 and not a number.
test('where the post itself did not come, others still learn which comment is gone', async () => {
  const lv1Store = new GossipCommentLv1Store()
  lv1Store.initFromRoute({ component: '', query: { id: '51301' } })
  lv1Store.addMyComment(comment)
  const page = await openPage(<GossipPanelCommentItem lv1Store={lv1Store} data={comment} />, {
    answer: (path, reply) => (path.includes('delcmts') ? { result: 'ok' } : reply),
  })
  const told = hear(gossipRepliesClosed)
  await choose(page, '删除')
  await answerDialog(page, '确定')
  await expect.poll(() => told.mock.lastCall).toMatchObject([{ gid: '51301', state: 1 }])
})
