/*
 * Drives the input under an anonymous post with real stores and checks what goes out: the request
 * of a new comment, the picture offered for sharing, and the chat that is opened. openBar mounts
 * the bar with a given post and returns the page, its stores and a send helper. Tests set the
 * store up inside act, type and press like a member, then poll, because sending and opening finish
 * later.
 */
import { answerHost } from '@test/answerHost'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { toJson } from '@/core/host/Json'
import { GossipDetailCommentBar } from '@/page/content/comment/bar/GossipDetailCommentBar'
import { SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import { GossipDetailCommentStore } from '@/page/content/comment/store/GossipDetailCommentStore'
import type { SupplementPromptDraft } from '@/page/content/comment/supplement/SupplementDraft'
import { gossipShotAsked } from '@/page/content/gossip/actions/gossipEvents'
import * as api from '@/page/content/gossip/api/gossipRequests'
import type { Gossip } from '@/page/record/gossip/Gossip'

// A test's patience begins with the board.
beforeEach(async () => void (await import('@/page/content/comment/input/KeyboardBoard')))

/**
 * The post's fields go over a fixed id, so a test names only what matters to it. A type of
 * 'scoring_object_detail' turns the rating on.
 */
async function openBar(post: Gossip = {}, type?: string) {
  const detailStore = Object.assign(new GossipCommentingStore(), {
    headerData: { gossip: { id: 51301, ...post } },
    type,
  })
  const commentStore = new GossipDetailCommentStore()
  const page = await openPage(<GossipDetailCommentBar {...{ detailStore, commentStore }} gid="51301" />)
  await act(detailStore.prepareInput)
  // Without an implementation of its own the spy lets the request run, so the comment still
  // reaches the list and its parameters can be read.
  const add = vi.spyOn(api, 'addCmtApi')

  const send = async (text: string) => {
    fireEvent.change(await page.findByLabelText('评论', { selector: 'textarea' }), { target: { value: text } })
    fireEvent.click(page.getByText('发送'))
    // The board closes once the comment is through, so the wait comes before the look at the last
    // call.
    await expect.poll(() => detailStore.keyboardPanelVisible).toBe('none')
    return add.mock.lastCall?.[0]
  }
  return { ...page, detailStore, commentStore, send }
}

const vote: SupplementPromptDraft = { type: 'vote', option_ids: [7, 8], selection_text: '回老家' }

// The kind of choice becomes a number in vote_info: 'vote' gives 1 and 'value' gives 2, while the
// ids stay as they are.
test.each<[SupplementPromptDraft, object]>([
  [vote, { vote_info: '{"type":1,"ids":[7,8]}', source: 62181 }],
  [
    { ...vote, type: 'value' },
    { vote_info: '{"type":2,"ids":[7,8]}', source: 62181 },
  ],
])('the reason for %j is sent with the choice, under the chosen name', async (prompt, params) => {
  const { detailStore, commentStore, send, ...page } = await openBar()
  act(() => detailStore.setSupplementPromptDraft(prompt))
  fireEvent.click(page.getByText('说说理由'))
  const sent = await send('房价合适')
  const writer = { username_type: 1, name: '爱喝美式的鲸鱼', avatar: expect.any(String) }
  // auto_spread is 0 because GossipCommentBar turns forwarding off for anonymous posts, and
  // is_ai_guide is 0 because the text was typed by hand.
  expect(sent).toMatchObject({ ...writer, ...params, gid: '51301', rn: 1, is_ai_guide: 0, auto_spread: 0 })
  expect(commentStore.commentList).toMatchObject([{ t: '房价合适' }])
})

test('an answer explains no vote, and is no ready-made comment', async () => {
  const { detailStore, send } = await openBar()
  act(() => {
    detailStore.selectAiGuide({ text: '说得对', position: 1 })
    detailStore.enterSupplementMode(vote)
  })
  // In an act of its own, so that the effect has already taken the ready-made text and its
  // position 1. The answer must then drop that position, and leave out the vote that is still in
  // the store.
  act(() => detailStore.setReplyData({ id: 513010001, u: { name: '匿名用户' } }))
  const sent = await send('同意')
  expect(sent).toMatchObject({ reply_to: 513010001, is_ai_guide: 0 })
  expect(sent).not.toHaveProperty('vote_info')
})

test('a comment that began as a ready-made one says so', async () => {
  const { detailStore, send, ...page } = await openBar()
  // The position is kept apart from the text. The member may go on writing, from 说得对 to 说得对，先看余额,
  // and the comment still counts as begun from the ready-made one.
  act(() => void detailStore.selectAiGuide({ text: '说得对', position: 1 }))
  expect(await page.findByDisplayValue(/说得对/)).toBeTruthy()
  expect(await send('说得对，先看余额')).toMatchObject({ is_ai_guide: 1, ai_guide_position: 1 })
})

test.each([
  ['a usual post', {}, '林晚', true],
  // Beside the comment, in the member's own feed, its picture would say who wrote it.
  ['a usual post', {}, '爱喝美式的鲸鱼', false],
  ['a post that is shown for a short time', { is_burn_after_read: 1 }, '林晚', false],
])('a new comment on %s, %j, by %s can be shared: %s', async (_post, post, writer, canShare) => {
  // is_company_clar belongs to the post, and is set here to see that it travels with the shared
  // comment.
  const { detailStore, send, ...page } = await openBar({ ...post, is_company_clar: 1 })
  const asked = vi.fn()
  const stop = gossipShotAsked.hear(asked)
  fireEvent.click(page.getByLabelText(/^评论身份/))
  fireEvent.click(await page.findByRole('radio', { name: writer }))
  act(() => void detailStore.openKeyboardPanel('text'))
  await send('转给同事看看')
  if (canShare) fireEvent.click(await page.findByText('分享到动态'))
  else expect(page.queryByText('分享到动态')).toBeNull()
  stop()
  const shot = { type: 'cmt', toChannel: 1, fr: 'cmt_pubguide', react_id: page.react_id, is_company_clar: 1 }
  // An empty list demands that nobody asked for a picture at all. In that case lastCall is
  // undefined, so the check for the writer below holds by itself and matters only for the shared
  // row.
  expect(asked.mock.calls).toMatchObject(canShare ? [[shot]] : [])
  // Who wrote it stays out of the picture.
  expect(asked.mock.lastCall?.[0].info.u).toBeUndefined()
})

// The post has an empid because the chat button needs somebody to write to.
test.each(['收起评论', '私下聊聊'])('a score that was not sent is taken back at "%s"', async way => {
  const { detailStore, ...page } = await openBar({ empid: 'm7' }, 'scoring_object_detail')
  expect(SCORE_GOSSIP_COMMENT_HINTS).toContain(detailStore.defaultPlaceholder)
  // Set after the bar is mounted, so only calls made by leaving the board are counted.
  const reset = vi.spyOn(detailStore, 'initCurrentMyScore')
  act(() => void detailStore.openKeyboardPanel('text'))
  await page.findByText('我的评分')
  // The first way is known by its label, the second by its visible text.
  fireEvent.click(page.queryByLabelText(way) ?? page.getByText(way))
  // Once, not twice: the chat button takes the score back itself and then closes the board, which
  // must not count as a second cancel.
  expect(reset).toHaveBeenCalledTimes(1)
  expect(SCORE_GOSSIP_COMMENT_HINTS).toContain(detailStore.commentPlaceholder)
})

// Whoever is answered goes before the author: with m7 as the author and comment 9 by m9, the chat
// is with m9 about 9. A writer without an empid, or the member's own post, leaves no button.
test.each<[string, Gossip, object | null, string | undefined]>([
  ['the author of the post', { empid: 'm7' }, null, 'empid=m7&mpid=51301'],
  ['whom the comment answers', { empid: 'm7' }, { id: 9, u: { empid: 'm9' } }, 'empid=m9&mpid=9'],
  ['nobody under a real name', { empid: 'm7' }, { id: 9, u: { encode_ktid: 'k9' } }, undefined],
  ['nobody under the own post', { empid: 'm7', is_my_gossip: 1 }, null, undefined],
])('above the keyboard a chat begins with %s', async (_who, post, answered, query) => {
  const { detailStore, host, ...page } = await openBar(post)
  act(() => {
    detailStore.setReplyData(answered as never)
    detailStore.openKeyboardPanel('text')
  })
  // Waits for the board, since a missing button proves nothing before it is there.
  await page.findByLabelText('评论', { selector: 'textarea' })
  if (!query) return expect(page.queryByText('私下聊聊')).toBeNull()
  fireEvent.click(page.getByText('私下聊聊'))
  expect(detailStore.keyboardPanelVisible).toBe('none')
  await expect.poll(() => JSON.stringify(host.log.entries)).toContain('NicknameChatRoom')
  const opened = JSON.stringify(host.log.entries)
  // Each field is sought by itself, so their order in the opened address does not matter.
  for (const field of query.split('&')) expect(opened).toContain(field)
})

test('who was stopped for a number from abroad may write once they have shown who they are', async () => {
  const { detailStore, host } = await openBar()
  let invalid_status = 1
  // The answer is built at each call, so setting invalid_status to 0 later changes what the store
  // hears when it asks again.
  vi.spyOn(NativeModules.KeltoNative, 'getConfigData').mockImplementation((_name, answer) =>
    (answer as (text: string) => void)(toJson({ data: { invalid_status } })),
  )
  await detailStore.checkOverseaInvalid()
  expect(detailStore.checkNumber()).toBe(false)
  await answerHost(host, '稍后认证')
  invalid_status = 0
  host.open('vornkelto://rct?component=GossipCircle&webcid=302')
  // The second page must be open before going back, because the return is what makes the store ask
  // anew. The last poll waits for that answer.
  await expect.poll(() => host.pages.pages.length).toBe(2)
  host.back()
  await expect.poll(detailStore.checkNumber).toBe(true)
})
