/*
 * Checks the poll card alone with requests the test answers by hand, and FeedVote on a page with
 * the requests it really forms. New results are imitated by update, which draws the card again
 * with another info, since the card does not change its poll itself. Most steps wait on a fake
 * clock between taps, because a tap too soon after the last one is swallowed.
 */
import { countRenders } from '@test/countRenders'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { beforeEach, expect, test, vi } from 'vitest'
import { EVENT_GOSSIP_NO_AUTHORITY } from '@/core/events/eventNames'
import { KeltoLiteEmitter } from '@/core/events/KeltoLiteEmitter'
import { FeedVote } from '@/page/post/bar/vote/FeedVote'
import { VoteCard, type VoteCardProps } from '@/page/post/bar/vote/VoteCard'
import type { VoteBlock } from '@/page/record/gossip/VoteBlock'

/**
 * Several choices are allowed here, the subject has spaces around it, and the last option has no
 * count.
 */
const poll: VoteBlock = {
  id: 9,
  subject: ' 中午吃什么？ ',
  upper_limit: -1,
  options: [
    { id: 1, option_content: '面', vote_count: 3 },
    { id: 2, option_content: '饭', vote_count: 1 },
    { id: 3, option_content: '沙拉' },
  ],
}
const single = { ...poll, upper_limit: 1 }
/**
 * The results after choosing options 1 and 3; the counts stay as they were.
 */
const voted: VoteBlock = {
  ...poll,
  voted: true,
  options: poll.options?.map(option => ({ ...option, voted: option.id !== 2 })),
}

beforeEach(() => {
  vi.useFakeTimers()
})
/**
 * The default is long enough for the next tap to count.
 */
const wait = (milliseconds = 300) => act(() => vi.advanceTimersByTimeAsync(milliseconds))
const tap = (text: string) => fireEvent.click(screen.getByText(text))

/** A card whose requests answer when the test says so. */
function show(props: Partial<VoteCardProps> = {}) {
  // Holds the pending requests in the order they were made, for the test to resolve or reject.
  const answers: { resolve: (value?: unknown) => void; reject: (error: Error) => void }[] = []
  const ask = () => new Promise((resolve, reject) => answers.push({ resolve, reject }))
  const onVote = vi.fn<VoteCardProps['onVote']>(ask)
  const onCancelVote = vi.fn<VoteCardProps['onCancelVote']>(ask)
  const card = (more?: Partial<VoteCardProps>) => (
    <VoteCard info={poll} onVote={onVote} onCancelVote={onCancelVote} {...props} {...more} />
  )
  const { rerender } = render(card(), { wrapper: inPage() })
  // One list of option ids for each vote sent.
  const sent = () => onVote.mock.calls.map(([{ items }]) => items.map(({ id }) => id))
  // Each update starts from the first props again, so what an earlier update changed is lost
  // unless it is repeated.
  return { onCancelVote, answers, sent, update: (more: Partial<VoteCardProps>) => rerender(card(more)) }
}

// One choice is expected for 1, for no limit and for the text 3; several for -1 and 0.
test.each([
  [1, false],
  [undefined, false],
  ['3', false],
  [-1, true],
  [0, true],
])('a poll of up to %j choices', (upper_limit, isMulti) => {
  // The host's view for texts comes only after a while.
  startHost({ without: ['KTRNRichTextView'] })
  const { sent } = show({ info: { ...poll, upper_limit } })
  expect(document.body.textContent).toContain(isMulti ? '中午吃什么？[多选]面' : '中午吃什么？面')
  expect(screen.queryByText('提交投票') !== null).toBe(isMulti)
  tap('饭')
  // With one choice a tap votes at once; with several it just marks the option.
  expect(sent()).toEqual(isMulti ? [] : [[2]])
})

test('when a vote is taken back on another page, nothing is chosen any more', () => {
  const { update } = show()
  tap('面')
  const chosen = () => document.querySelectorAll('[aria-checked=true]')
  expect(chosen()).toHaveLength(1)
  // A poll that arrives as voted clears the marks, so they do not return when the vote is gone.
  update({ info: voted })
  update({ info: poll })
  expect(chosen()).toHaveLength(0)
})

test('while a vote is on its way nothing else is sent, and a refused one can be tried again', async () => {
  const host = startHost()
  const { answers, sent } = show({ info: single })
  tap('面')
  // Comes right after the first tap and is swallowed, without a toast.
  tap('面')
  await wait()
  // Late enough to count as a tap, but the request is still open, so it earns the toast instead of
  // a vote.
  tap('饭')
  await wait()
  expect(sent()).toEqual([[1]])
  expect(host.overlays.toast?.text).toBe('投票处理中， 请稍后...')

  // A failed request ends the sending state as a successful one does.
  answers[0]?.reject(new Error('refused'))
  await wait()
  tap('饭')
  expect(sent()).toEqual([[1], [2]])
})

test('several choices are submitted in the order of the options', async () => {
  const { sent, update } = show()
  // Nothing is chosen yet, and nothing is sent.
  tap('提交投票')
  // 饭 is tapped twice and so unmarked again; 沙拉 and 面 remain, sent as 1, 3 because the options are
  // filtered in their own order.
  for (const option of ['沙拉', '饭', '面', '饭']) {
    await wait()
    tap(option)
  }
  tap('提交投票')
  expect(sent()).toEqual([[1, 3]])

  update({ info: voted })
  await wait(600)
  // Three of four votes make 75%, one makes 25%, and a missing count is 0%.
  expect(screen.getAllByRole('checkbox').map(row => row.textContent)).toEqual(['面75%', '饭25%', '沙拉0%'])
  tap('已投票')
  expect(sent()).toHaveLength(1)
})

test('a vote is taken back after a question, and the choices with it', async () => {
  const host = startHost()
  const { onCancelVote, answers, sent, update } = show()
  tap('饭')
  update({ info: voted })
  // The second tap of a double tap meets the results of a fast server.
  await wait(320)
  // 320 ms after the results came a tap is still ignored; after 200 more it brings up the
  // question.
  tap('饭')
  expect(host.overlays.shown).toEqual([])
  await wait(200)
  tap('面')
  await wait()
  const [dialog] = host.overlays.shown
  if (dialog?.kind !== 'dialog') throw new Error('Nothing is asked')
  expect(dialog.message).toBe('确定取消投票吗？')
  // Asking alone sends nothing; the request waits for the confirming button.
  expect(onCancelVote).not.toHaveBeenCalled()

  dialog.buttons.find(({ text }) => text === '确定')?.onPress?.()
  await wait()
  expect(onCancelVote).toHaveBeenCalledExactlyOnceWith(voted)
  answers[0]?.resolve()
  await wait()
  update({ info: poll })
  // The earlier mark on 饭 was cleared when the results came, so there is nothing to submit.
  tap('提交投票')
  expect(sent()).toEqual([])
})

test('who may not take part, and who sees a folded poll, does not vote', async () => {
  const host = startHost()
  const refused = vi.fn()
  KeltoLiteEmitter.on(EVENT_GOSSIP_NO_AUTHORITY, refused)
  const onClickCard = vi.fn()
  const { sent, update } = show({ info: single, onClickCard })
  // A tap without authority emits the event and stops before onClickCard.
  update({ hasAuthority: false })
  tap('面')
  expect(refused).toHaveBeenCalledOnce()
  expect(onClickCard).not.toHaveBeenCalled()
  await wait()
  update({ hasAuthority: false, info: voted })
  // Past the pause after new results, so it is the missing authority that stops the question.
  await wait(500)
  tap('面')
  expect([refused.mock.calls.length, host.overlays.shown]).toEqual([2, []])
  // The emitter is shared, so the listener must not outlive this test.
  KeltoLiteEmitter.off(EVENT_GOSSIP_NO_AUTHORITY, refused)

  // Three options exceed a limit of 2: the third and the submit button are hidden, and taps are
  // reported as false, meant for the card around.
  update({ info: poll, limit: 2 })
  expect([screen.queryByText('沙拉'), screen.queryByText('提交投票')]).toEqual([null, null])
  tap('面')
  await wait()
  tap('查看全部3个选项')
  expect(onClickCard.mock.calls).toEqual([[false], [false]])

  await wait()
  // Three options do not exceed a limit of 3, so the poll is unfolded and a tap votes again.
  update({ limit: 3 })
  tap('面')
  expect(onClickCard).toHaveBeenLastCalledWith(true)
  expect(sent()).toEqual([[1]])
})

test('what the member chose begins a comment', async () => {
  const host = startHost()
  const onSupplementPress = vi.fn()
  const { update } = show({ onSupplementPress })
  // The link needs a vote of the member's own, even when a callback is given.
  expect(screen.queryByText('说说理由')).toBeNull()
  update({ info: voted, supplementTrackParams: { fid: 7 } })
  tap('说说理由')
  // Options 1 and 3 are marked as voted; their ids and their joined texts are handed over.
  expect(onSupplementPress).toHaveBeenCalledWith({ type: 'vote', option_ids: [1, 3], selection_text: '面、沙拉' })
  await wait()
  expect(host.log.entries.filter(({ title }) => title === 'add_comment_click')).toHaveLength(1)
})

test('a card that is drawn again leaves its poll alone until that changes', async () => {
  vi.useRealTimers()
  const { update } = show()
  // A copy with equal contents is a new object, yet the view must not be drawn again.
  expect(await countRenders(() => update({ info: structuredClone(poll) }))).not.toHaveProperty('VoteView')
  expect(await countRenders(() => update({ info: voted }))).toMatchObject({ VoteView: 1 })
  update({ info: { id: 9 } })
  // For a poll without options an equal one does draw the view again.
  expect(await countRenders(() => update({ info: { id: 9 } }))).toMatchObject({ VoteView: 1 })
})

test('the poll of a post sends the ids of what was chosen, and of what is taken back', async () => {
  vi.useRealTimers()
  // Ids differ from the small ones above: option 2 becomes 511110 + 2 = 511112.
  const info = {
    ...voted,
    id: 51_111,
    options: voted.options?.map(option => ({ ...option, id: 511_110 + Number(option.id) })),
  }
  const page = await openPage(
    <>
      <FeedVote fid={51_111} info={{ ...info, upper_limit: 1, voted: false }} />
      <FeedVote fid={51_111} info={info} />
    </>,
  )
  const { log, member, overlays } = page.host
  const asked = () =>
    log.entries
      .filter(({ kind, title }) => kind === 'request' && title.includes('vote'))
      .map(({ detail }) => Object.fromEntries(new URLSearchParams((detail as { body: string }).body)))
  // Both polls show the same texts, so the index picks the card: 0 can still be voted on, 1 has
  // been.
  fireEvent.click(page.getAllByText('饭')[0] as Element)
  await expect.poll(asked).toHaveLength(1)
  fireEvent.click(page.getAllByText('饭')[1] as Element)
  await expect.poll(() => overlays.shown).toHaveLength(1)
  const [dialog] = overlays.shown
  // The second button confirms; the first keeps the vote.
  if (dialog?.kind === 'dialog') dialog.buttons[1]?.onPress?.()
  await expect.poll(asked).toHaveLength(2)
  // Form fields come back as texts, hence the quoted numbers.
  const ballot = { uid: String(member.u), fid: '51111', vote_id: '51111' }
  // The vote names the tapped option, while taking back names 1 and 3, although 饭 was tapped there
  // too.
  expect(asked()).toEqual([
    { ...ballot, option_ids: '511112' },
    { ...ballot, option_ids: '511111,511113' },
  ])
})
