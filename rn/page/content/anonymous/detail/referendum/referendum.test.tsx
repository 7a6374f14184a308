/*
 * Drives the referendum of a post through opened pages whose host answers the requests, and checks
 * referendumTexts directly on small records. The page tests press a button, answer the question
 * that follows and wait for the new counts; two of them also watch the list from which the post
 * was opened. The last line runs the shared checks for damaged replies on the request that loads
 * the referendum.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { referendumTexts } from '@/page/content/anonymous/detail/referendum/referendumTexts'
import type { ReferendumRecord } from '@/page/record/gossip/ReferendumRecord'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * Counts the matches, since a list may show one label on several posts, and gives 0 where there is
 * none instead of throwing.
 */
const labelsOn = (page: Page, label: string) => page.queryAllByText(label).length
const asked = ({ host }: Page, path: string) => host.log.entries.filter(({ title }) => title.includes(path)).length

test('who calls for a referendum gives a reason; the post then says so in its list', async () => {
  const list = await openPage('GossipCircle?webcid=302')
  fireEvent.click(await list.findByText(/^年会节目报名/))
  const page = await list.openTop()
  // Taken before the referendum is called, because other posts may carry the label already;
  // exactly one more is expected at the end.
  const before = labelsOn(list, '正在公投')
  await expect.poll(() => asked(page, 'get_delete_vote')).toBe(1)
  fireEvent.click(await page.findByLabelText('更多'))
  fireEvent.click(await page.findByText('删帖公投'))

  const { overlays } = page.host
  await expect.poll(() => overlays.shown.at(-1)).toMatchObject({ kind: 'editor', title: '发起删帖公投' })
  const editor = overlays.shown.at(-1)
  // The check of the kind narrows the type for onSend. With another overlay on top nothing would
  // be sent, and the wait for the reason below would fail.
  if (editor?.kind === 'editor') overlays.close(editor, () => editor.onSend('跳舞的那位是我'))
  await page.findByText('跳舞的那位是我')
  page.getByText('爱喝美式的鲸鱼 发起删帖公投')
  await expect.poll(() => labelsOn(list, '正在公投')).toBe(before + 1)
})

// The second answer has no delete_gossip_vote, so the store must ask for the referendum again.
// Both ways have to end at the same 39 votes.
test.each([
  ['the new counts', (reply: unknown) => reply],
  ['the status alone', () => ({ result: 'ok', status: 1 })],
])('a colleague votes once, after a question that can be taken back; the answer brings %s', async (_, answered) => {
  const page = await openPage('GossipDetailPage?gid=71004&egid=e71004', {
    answer: (path, reply) => (path.includes('cast_delete_vote') ? answered(reply) : reply),
  })
  fireEvent.click(await page.findByText('反对删帖'))
  await answerHost(page.host, '取消')
  expect(asked(page, 'cast_delete_vote')).toBe(0)
  fireEvent.click(page.getByText('赞成删帖'))
  await answerHost(page.host, '确认')
  await page.findByText('赞成删帖 39 票')
  // A string matches only a whole text, so this looks for the button and passes over the result
  // line with its 39 votes.
  expect(page.queryByText('赞成删帖')).toBeNull()
  expect(page.queryByText('赞成翻倍')).toBeNull()
})

test('a vote whose answer is lost counts, and cannot be given again', async () => {
  const page = await openPage('GossipDetailPage?gid=71004&egid=e71004', {
    // The reply is already made when the rejection takes its place: the vote counts at the host
    // and only its answer is lost. The store then asks for the referendum and finds the 39 votes.
    answer: (path, reply) => (path.includes('cast_delete_vote') ? Promise.reject(new Error('lost')) : reply),
  })
  fireEvent.click(await page.findByText('赞成删帖'))
  await answerHost(page.host, '确认')
  await page.findByText('赞成删帖 39 票')
  expect(page.queryByText('赞成删帖')).toBeNull()
})

test('a company doubles votes after its own, and may end the referendum, which its list tells', async () => {
  const list = await openPage('GossipCircle?webcid=301', { account: 'recruiter' })
  fireEvent.click(await list.findByText(/^据说年底的旅行/))
  const page = await list.openTop()
  // Keeps the order of this array, so a comparison tells which buttons are there, not how they are
  // placed.
  const privileges = () => ['赞成翻倍', '一票否决', '反对翻倍'].filter(text => page.queryByText(text))
  const press = async (text: string) => {
    fireEvent.click(await page.findByText(text))
    await answerHost(page.host, '确认')
  }
  await page.findByText('一票否决')
  expect(privileges()).toEqual(['一票否决'])
  await press('反对删帖')
  await page.findByText('反对删帖 10 票')
  expect(privileges()).toEqual(['赞成翻倍', '一票否决', '反对翻倍'])
  await press('反对翻倍')
  await page.findByText(/「反对」选项使用“票数加倍权”，该选项票数翻倍，最终获20票$/)
  const before = labelsOn(list, '公投被否决')
  await press('一票否决')
  await page.findByText('企业使用一票否决权，公投被否决')
  await expect.poll(() => labelsOn(list, '公投被否决')).toBe(before + 1)
})

/**
 * Counts are given as they stand after doubling: held(4, 12, 30, 1) must give 30 in both lines,
 * not 60.
 */
const held = (status: number, yes: number, no: number, doubled?: number): ReferendumRecord => ({
  status,
  vote_info: {
    vote_options: [yes, no].map((vote_count, side) => ({ vote_count, is_privilage_vote: side === doubled ? 1 : 0 })),
  },
})
const valid = '投票人数超过5人，公投有效'
const doubling = (side: string, votes: number) =>
  `企业对本次公投${side}选项使用“票数加倍权”，该选项票数翻倍，最终获${votes}票`

test.each<[string, ReferendumRecord, string[]]>([
  ['is open', held(1, 3, 4), []],
  ['has too few votes', held(2, 3, 1), ['投票人数未超过5人，公投无效']],
  ['has passed', held(3, 12, 3), [valid, '赞成票最终获票12票，超过50%，公投通过']],
  [
    'has not, by doubled votes',
    held(4, 12, 30, 1),
    [valid, doubling('「反对」', 30), '反对票最终获票30票，超过50%，公投未通过'],
  ],
  ['is a tie', held(5, 8, 8, 0), [valid, doubling('「赞成」', 8), '赞成票与反对票平票，公投无结果']],
  ['was ended', held(6, 9, 1), ['企业使用一票否决权，公投被否决']],
])('a referendum that %s', (_, referendum, lines) => expect(referendumTexts(referendum)).toEqual(lines))

testDamagedReplies('get_delete_vote', answer => openPage('GossipDetailPage?gid=71004&egid=e71004', { answer }))
