/*
 * Opens the post page in a test host and judges it by the stack of pages, the toast and the log of
 * the host. The cases cover posts that are deleted or belong on another page, readers who leave
 * early, a missing network, gifts asked for by the route, and replies without a post. Some tests
 * hold the header's reply back in a promise, so that they decide what happens before it arrives.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'
import { openGossipDetail } from '@/page/content/gossip/open/openGossipDetail'

type Page = Awaited<ReturnType<typeof openPage>>
type Host = Page['host']

/**
 * Gives the stack a page under the post, so a post page that closes leaves exactly ['Test'].
 */
const below = <Text>上一页</Text>
const titles = ({ log }: Host) => log.entries.map(({ title }) => title)
const targets = ({ pages }: Host) => pages.pages.map(({ target }) => target)

/**
 * `openPage` draws the lower page first; `openTop` then draws whichever page is in front, here the
 * post.
 */
async function openAbove(query: string, switches?: TestSwitches) {
  const { host, openTop } = await openPage(below, switches)
  host.open(`GossipDetailPage?${query}`)
  return openTop()
}

/**
 * Only requests whose path contains `path` are refused; the others keep the reply they were given.
 */
const refusal = (path: string, reply: object) => (asked: string, given: unknown) =>
  asked.includes(path) ? { result: 'error', ...reply } : given

// The last column counts the 'GossipDeleted' entries in the log. Code 30035 closes the page as
// well, but the post still exists, so the lists must hear nothing: 0.
test.each<[string, string, TestSwitches, string, number]>([
  ['is deleted', 'gid=1', {}, '该帖子已被删除', 1],
  [
    'is not told where to find it',
    'gid=51301&egid=e51301',
    { answer: refusal('detail_header', { error_code: 30035, error_msg: '请到圈子里查看' }) },
    '请到圈子里查看',
    0,
  ],
])(
  'a post that %s closes its page, says why, and tells the lists only of a deletion',
  async (_, query, switches, words, told) => {
    const page = await openAbove(query, switches)
    await expect.poll(() => page.host.overlays.toast?.text).toBe(words)
    await expect.poll(() => targets(page.host)).toEqual(['Test'])
    expect(titles(page.host).filter(title => title.includes('GossipDeleted'))).toHaveLength(told)
  },
)

// The third route also asks for gifts. The page gives way before it may open them, so neither
// 'sendGift' nor a change of counts is logged.
test.each<[string, string, TestSwitches, string, object]>([
  ['stands in a circle', 'gid=71203', {}, 'GossipCircle', { webcid: '303' }],
  ['stands in a circle, on an iPhone', 'gid=71203', { platform: 'ios' }, 'GossipCircle', { webcid: '303' }],
  ['is a theme to score', 'gid=75201&gift_panel=hot', {}, 'ScoringSubjectDetail', { gid: '75201', keyboard: '0' }],
])('a post that %s is shown there instead', async (_, query, switches, target, fields) => {
  const { host } = await openAbove(query, switches)
  await expect.poll(() => targets(host)).toEqual(['Test', target])
  expect(host.pages.front?.req.query).toMatchObject(fields)
  expect(titles(host).filter(title => /gossip_action_changed|sendGift/.test(title))).toEqual([])
})

test('who has left before the answer is here is not led to another page', async () => {
  // The executor of a promise runs at once, so `release` is already the real resolver when the
  // test goes on.
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  const page = await openAbove('gid=71203', {
    answer: (path, reply) => (path.includes('detail_header') ? held.then(() => reply) : reply),
  })
  fireEvent.click(await page.findByLabelText('返回'))
  await expect.poll(() => targets(page.host)).toEqual(['Test'])
  release()
  await expect.poll(() => titles(page.host).some(title => title.includes('detail_header'))).toBe(true)
  // Nothing marks a redirect that does not happen. Without this pause the last check could pass
  // before a late one had its chance.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(targets(page.host)).toEqual(['Test'])
})

test.each([
  ['stays is led to a nickname', false, ['Test', 'GossipDetailPage', 'GossipUniqNameGuide']],
  ['leaves before the way to a nickname opens stays away', true, ['Test']],
])('who %s', async (_, isLeaving, expected) => {
  const { host, react_id } = await openAbove('gid=51302&egid=e51302')
  // Time is faked only after the page is open, so that opening it still runs on the real clock.
  vi.useFakeTimers()
  openUniqNicknameGuidePage(react_id)
  // Asked for twice in a row, the guide may still open only once: the expected stack names it a
  // single time.
  openUniqNicknameGuidePage(react_id)
  if (isLeaving) host.pages.close()
  await vi.advanceTimersByTimeAsync(600)
  expect(targets(host)).toEqual(expected)
})

test('without a network the copy of a post still leads to its scoring page, or stays to be read', async () => {
  const { host, openTop } = await openPage(below, { mood: 'failing' })
  const gossip = { id: 75202, egid: 'e75202', cmts: 3 }
  // With no network this copy is all the page knows of the post. Its `scoring_object` is enough to
  // lead on: 75202 stays the `gid`, and `subject_gid` 75201 becomes `subject_id`.
  openGossipDetail({ gid: 75202, data: { ...gossip, scoring_object: { subject_gid: 75201 } } })
  await openTop()
  await expect.poll(() => targets(host)).toEqual(['Test', 'ScoringObjectDetail'])
  expect(host.pages.front?.req.query).toMatchObject({ gid: '75202', subject_id: '75201' })

  // The same post without `scoring_object` has nowhere else to go, so its page stays as the third
  // in the stack while the failure is shown.
  openGossipDetail({ gid: 75202, data: gossip })
  const page = await openTop()
  await page.findByText('加载失败', { exact: false })
  page.getByLabelText('返回')
  expect(targets(host)).toHaveLength(3)
})

test('the gifts that a route asks for open once, also when the comments are here before the post', async () => {
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  const page = await openPage('GossipDetailPage?gid=71004&egid=e71004&gift_panel=hot', {
    answer: (path, reply) => (path.includes('detail_header') ? held.then(() => reply) : reply),
  })
  await expect.poll(() => titles(page.host)).toContain('GET /open/gossip/v3/detail_comment')
  // Lets the comments arrive while the header is still held, which is the order this test is
  // about.
  await hostAnswers()
  release()
  await page.findByText('赞成删帖')
  // Matching against an array of one also checks the length, so a second opening would fail here.
  expect(page.host.log.entries.filter(({ title }) => title === 'sendGift')).toMatchObject([
    { detail: expect.arrayContaining(['71004', 'hot', 1, 'gossip']) },
  ])
})

test('an answer without a post can be asked for again', async () => {
  let isFirst = true
  const page = await openPage('GossipDetailPage?gid=51302&egid=e51302', {
    // Every header request before the tap gets an empty reply, however many there are; a flag
    // needs no count of them.
    answer: (path, reply) => (path.includes('detail_header') && isFirst ? {} : reply),
  })
  const again = await page.findByText('点击重试')
  isFirst = false
  fireEvent.click(again)
  await page.findAllByLabelText(/^评论/)
})

testDamagedReplies('gossip/v3/detail_header', answer => openPage('GossipDetailPage?gid=51302&egid=e51302', { answer }))
