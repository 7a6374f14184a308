/*
 * Opens the notice pages, taps what a member would tap, and checks which page the host then has in
 * front and what its log recorded. The front page is polled for, because it comes some time after
 * the tap. Several tests rely on the order of notices in the sample replies, so a change to those
 * can break them. The last three lines run `testDamagedReplies` for one request each, with the
 * page that asks for it.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { openRNPage } from '@/core/navigation/openSchema'
import { InteractionNoticeItem } from '@/page/content/notice/interaction/InteractionNoticeItem'

type Host = Awaited<ReturnType<typeof openPage>>['host']

/**
 * Gives the details of the matching entries in the order of the log, and an empty list where
 * nothing was recorded, so that absence can be tested as well.
 */
const records = ({ log }: Host, name: string) =>
  log.entries.filter(({ title }) => title === name).map(({ detail }) => detail)

test('a notice leads to the comment', async () => {
  const { host, ...page } = await openPage('CommunityNoticeLike?fr=home')
  fireEvent.click(await page.findByText('为你的评论鼓掌', { exact: false }))
  await expect.poll(() => host.pages.front?.req.query).toMatchObject({ id: '51107', cid: '5110706' })
  expect(records(host, 'community_notice_sublist.like.show')).toMatchObject([{ fr: 'home', unread_num: 0 }])
  // A liked comment on the received side has kind 1, hence 2 * 1 + 0 = 2.
  expect(records(host, 'community_notice_sublist.like.item.click')).toMatchObject([{ fr: 'home', ping_type: 2 }])
})

test('one face leads to the member, several to their list', async () => {
  const { host, ...page } = await openPage('CommunityNoticeLike')
  // Taken by their place on the page: the first notice shows several faces, the second a single
  // one.
  const [three, one] = await page.findAllByRole('button', { name: '头像' })
  fireEvent.click(three as Element)
  fireEvent.click(await screen.findByText('曹小溪', { exact: true }))
  await expect.poll(() => host.pages.front?.req.query).toMatchObject({ uid: '1025' })
  passTime(500)
  fireEvent.click(one as Element)
  await expect.poll(() => host.pages.front?.req.query).toMatchObject({ uid: '1022' })
})

test('the face of somebody without a profile leads where the notice does', async () => {
  // The user has a name but no uid, so the id expected below can only come from `target`.
  const item = { users: [{ name: '匿名用户' }], target: 'vornkelto://feeddetail?id=51107' }
  const { host, ...page } = await openPage(<InteractionNoticeItem item={item} />)
  fireEvent.click(page.getByRole('button', { name: '头像' }))
  await expect.poll(() => host.pages.front?.req.query).toMatchObject({ id: '51107' })
})

test('a reply is offered where the page can take it, and begins at once', async () => {
  const { openTop, ...page } = await openPage('ReceivedNoticeTabsPage?fr=home')
  // The second button is used. Its notice must have no `replied_cmt`, or `replyRoute` would lead
  // to the post and not to the comment's own page.
  const [, reply] = await page.findAllByText('回复')
  fireEvent.click(reply as Element)
  await expect.poll(() => page.host.pages.front?.target).toBe('CommentLevel2Page')
  // `fr` is carried over from the page that was opened, and `holder_cids` is what `replyRoute`
  // adds for a page without the other answers.
  expect(page.host.pages.front?.req.query).toMatchObject({ fr: 'home', holder_cids: '[]' })
  await openTop()
  expect((await screen.findByRole('textbox')).getAttribute('placeholder')).toContain('梁初九')
})

test('an answer is answered under its post, and stands below the comment of both', async () => {
  const { openTop, ...page } = await openPage('ReceivedNoticeTabsPage')
  const text = await page.findByText(/借你一只/)
  // The position is a bit mask, so `&` gives a number above 0 for a button that comes later in the
  // document, and 0 otherwise. `find` then takes the first button after the text, which is the one
  // of the same notice.
  const isBelow = (reply: Element) => text.compareDocumentPosition(reply) & Node.DOCUMENT_POSITION_FOLLOWING
  fireEvent.click(page.getAllByText('回复').find(isBelow) as HTMLElement)
  const post = await openTop()
  const field = await post.findByLabelText('评论', { selector: 'textarea' })
  expect(field.getAttribute('placeholder')).toBe('回复 乔北望：')
  fireEvent.change(field, { target: { value: '一定还' } })
  fireEvent.click(post.getByText('发送'))
  const answer = await post.findByText(/一定还/, { selector: ':not(textarea)' })
  // The position is that of the argument as seen from the answer, so PRECEDING means that the
  // shared comment stands above it. The exact match also rules out that one element contains the
  // other.
  expect(answer.compareDocumentPosition(post.getByText(/能借我们一只吗/))).toBe(Node.DOCUMENT_POSITION_PRECEDING)
})

test('each pane is recorded once, with its new notices', async () => {
  const { host, ...page } = await openPage('ReceivedNoticeTabsPage')
  await page.findByText('乔北望')
  // The likes are opened twice and the comments are returned to, yet each may be recorded only
  // once. The pane of new followers leaves no record under this title.
  for (const tab of ['点赞', '新增关注', '点赞', '评论和@']) fireEvent.click(page.getByRole('tab', { name: tab }))
  await page.findByText('姚晓棠')
  expect(records(host, 'page_notification_page_show')).toEqual([
    { tab: 'comment', unread_num: 3 },
    { tab: 'like', unread_num: 12 },
  ])
  // Inside the tabs a list must not also record itself as a page of its own, as it does when
  // opened alone in the first test.
  expect(records(host, 'community_notice_sublist.like.show')).toEqual([])
})

test('the lists are there when the counts are not', async () => {
  // Only the request for the counts is refused; the others get their usual replies.
  const page = await openPage('ReceivedNoticeTabsPage', {
    answer: (path, reply) => (path.includes('get_community_notice') ? { result: 'error' } : reply),
  })
  await page.findByText('乔北望')
})

test.each([
  ['like', '点赞', 'page_likes_sent_click'],
  ['comment', '评论', 'page_comment_sent_click'],
])('what was received and sent of kind %s', async (type, title, event) => {
  const { host, ...page } = await openPage(`InteractionTabsPage?type=${type}`)
  await page.findByText(title)
  // The event belongs to the sent side, so opening the page on the received side must not record
  // it.
  expect(records(host, event)).toEqual([])
  fireEvent.click(page.getByRole('tab', { name: '发出的' }))
  await page.findAllByText('林晚')
  expect(records(host, event)).toEqual([{}])
})

test('another page of ours may say which kind', async () => {
  const { openTop } = await openPage(<Text>我的</Text>)
  // The kind comes as an object of parameters here, where the test above puts it into the query of
  // the address.
  openRNPage('1', 'InteractionTabsPage', { type: 'like' })
  await (await openTop()).findByText('点赞')
})

testDamagedReplies('get_merged_badge_cmts_received', answer => openPage('CommunityNoticeComment', { answer }))
testDamagedReplies('get_follow_received_read', answer => openPage('CommunityNoticeFollow', { answer }))
testDamagedReplies('get_focus_content_received_read', answer => openPage('CommunityNoticeFollowContent', { answer }))
