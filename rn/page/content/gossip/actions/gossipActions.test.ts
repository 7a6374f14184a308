/*
 * Runs the post actions against a simulated host and checks what comes out of them: broadcasts,
 * toasts, overlays and log entries. A test calls begin first, since the actions need a running
 * host, and takes from it the context and helpers it needs. Listeners made by hearing have to be
 * in place before the action runs, because they record only what arrives from then on. Results
 * that come later are awaited by polling, and a check that something did not happen follows a step
 * that proves the action has got far enough.
 */
import { startHost, type TestSwitches } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import type { Broadcast } from '@/core/events/broadcastOf'
import type { PageContextValue } from '@/core/page/PageContext'
import { saveJson } from '@/core/storage/hostStorage'
import { themes } from '@/core/theme/Theme'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { followCommunity } from '@/page/content/gossip/actions/followGossip'
import { GossipActions } from '@/page/content/gossip/actions/GossipActions'
import { GossipVote } from '@/page/content/gossip/actions/GossipVote'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { gossipAuthorFollowed } from '@/page/content/gossip/actions/gossipEvents'
import { handleGossipCommonUnwillAction } from '@/page/content/gossip/actions/handleGossipCommonUnwillAction'
import { handleGossipLike } from '@/page/content/gossip/actions/handleGossipLike'
import { longPressGossipCard } from '@/page/content/gossip/actions/longPressGossipCard'
import { shareGossip } from '@/page/content/gossip/actions/shareGossip'
import * as gossipApi from '@/page/content/gossip/api/gossipRequests'
import { feedUnwilled } from '@/page/post/actions/feedBroadcasts'
import { gossipActionChanged, gossipDeleted, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** One of the member's own posts, and one with a poll. */
const own: Gossip = { id: 51307, egid: 'e51307', text: '正文', is_my_gossip: 1, likes: 3, spreads: 2 }
/**
 * Holds no vote, so a vote that is heard in a broadcast was put there by the action.
 */
const polled: Gossip = { id: 51310, egid: 'e51310' }

/**
 * Opens one page and builds the context from whatever is in front. The host's own members are
 * spread into the result, so a test can take overlays, log or pages from the same object.
 */
function begin(switches?: TestSwitches) {
  const host = startHost(switches)
  host.open('Test')
  const { react_id = '', req = { component: 'Test' } } = host.pages.front ?? {}
  const context: PageContextValue = { react_id, req, auth_info: host.member, crt: 0, theme: themes.light }
  // Returns a polling promise and has to be awaited, as a toast may come only after the server's
  // answer.
  const toasted = (text?: string) => expect.poll(() => host.overlays.toast?.text).toBe(text)
  /** Taps an entry of the sheet or the dialog on top. */
  const choose = async (text: string) => {
    // Gives a sheet or dialog that opens late the time to appear. With two overlays at once the
    // wait would fail instead of picking one.
    await expect.poll(() => host.overlays.shown).toHaveLength(1)
    const [overlay] = host.overlays.shown
    // Another kind of overlay has no choices here, so the caller gets an empty list.
    const choices = overlay?.kind === 'sheet' ? overlay.options : overlay?.kind === 'dialog' ? overlay.buttons : []
    const choice = choices.find(choice => choice.text === text)
    if (overlay && choice) host.overlays.close(overlay, choice.onPress)
    // The labels come back in their order even if the text was not found, so one call can both tap
    // an entry and check the whole menu.
    return choices.map(choice => choice.text)
  }
  return { ...host, context, toasted, choose }
}

/** What is heard of a broadcast until the test ends. */
function hearing<Data>({ hear }: Pick<Broadcast<Data>, 'hear'>) {
  // Ends the listening with the test; otherwise the handler would go on recording what later tests
  // send.
  const handler = vi.fn<(data: Data) => void>()
  onTestFinished(hear(handler))
  return handler
}

// Each row is the post before and the broadcast after. An empty post counts as not liked with 0
// likes, so it becomes 1 and 1. Taking back a like at 0 gives max(0, 0 - 1) = 0 and not -1.
test.each([
  [
    { mylike: 0, likes: 3 },
    { mylike: 1, likes: 4 },
  ],
  [{}, { mylike: 1, likes: 1 }],
  [
    { mylike: 1, likes: 3 },
    { mylike: 0, likes: 2 },
  ],
  [
    { mylike: 1, likes: 0 },
    { mylike: 0, likes: 0 },
  ],
])('a like on %j is told as %j', async (before, after) => {
  begin()
  const hear = hearing(gossipActionChanged)
  await handleGossipLike({ id: 51307, ...before })
  // The outer list holds the calls and the inner one the arguments, so exactly one broadcast is
  // demanded. It carries cmts as 0 although no row gives a number of comments.
  await expect.poll(() => hear.mock.calls).toMatchObject([[{ id: 51307, action: 'click', cmts: 0, ...after }]])
})

test('a refused like changes nothing, and its reason is shown', async () => {
  const { toasted } = begin({ mood: 'failing' })
  const hear = hearing(gossipActionChanged)
  await expect(handleGossipLike(own)).rejects.toMatchObject({ err_code: 500 })
  await toasted('服务开小差了，请稍后再试')
  // The rejection leaves handleGossipLike before the new count is worked out, so there is nothing
  // to send.
  expect(hear).not.toHaveBeenCalled()
})

// In the last row the server says ok but still lists post 51307, and that has to count as not
// deleted: the result alone does not decide.
test.each<[string, TestSwitches, told: string, gone: boolean]>([
  ['that the server deletes', {}, '删除成功~', true],
  ['that it refuses to delete', { mood: 'failing' }, '删除失败，请稍后重试', false],
  [
    'that it names as kept',
    { answer: (path, reply) => (path.includes('/del') ? { result: 'ok', gossips: [{ id: 51307 }] } : reply) },
    '删除失败，请稍后重试',
    false,
  ],
])('an own post %s', async (_, switches, told, gone) => {
  const { context, choose, toasted } = begin(switches)
  const hear = hearing(gossipDeleted)
  longPressGossipCard({ context, gossip: own })
  expect(await choose('删除')).toEqual(['分享', '收藏', '复制', '删除'])
  await choose('确定')
  await toasted(told)
  // Read without polling, so the broadcast has to be out by the time the toast is seen.
  expect(hear.mock.calls).toEqual(gone ? [[expect.objectContaining({ id: 51307 })]] : [])
})

test('a post that never went online is taken out of the queue, and the server hears nothing', async () => {
  const { context, log } = begin()
  await GossipActions.deleteLocalGossip({ payload: { hash: 77 }, context })
  await expect.poll(() => JSON.stringify(log.entries)).toContain('delete_publish_task?hash=77')
  // Checked once the queue entry is in the log, so a request made before it would show up here.
  expect(log.entries.filter(({ kind }) => kind === 'request')).toEqual([])
})

test('the post of somebody else can be reported, one without a text has no menu', async () => {
  const { context, choose, overlays } = begin()
  longPressGossipCard({ context, gossip: { id: 1 } })
  expect(overlays.shown).toEqual([])
  // The press before this one returned without noting a time, so the pause of 1000 ms does not
  // hold this one back.
  longPressGossipCard({ context, gossip: { id: 1, text: '正文' } })
  expect(await choose('分享')).toEqual(['分享', '收藏', '举报'])
})

test('a post that is not wanted leaves the lists before the server has answered, and a refusal is told', async () => {
  const { context, toasted } = begin({ mood: 'failing' })
  const hear = hearing(feedUnwilled)
  // Type 13 is not in the table of actions, so it is handled as a reason. The tip must not appear,
  // as the failing request ends the action before the thanks.
  handleGossipCommonUnwillAction({ context, gossip: polled, unWill: { text: '看过类似的', type: 13 }, tip: '感谢反馈' })
  await expect.poll(() => hear.mock.calls).toMatchObject([[{ fid: 'gossip_51310' }]])
  await toasted('服务开小差了，请稍后再试')
})

// Types 109 and 110 send a follow status, 107 and 108 change the profile. Their texts are toasted
// only after the request has succeeded, so the toast stands for the whole way.
test.each([
  [109, '关注成功'],
  [110, '已取消关注'],
  [107, '已展示'],
  [108, '已取消展示'],
])('the menu entry %i ends with %s', async (type, text) => {
  const { context, toasted } = begin()
  handleGossipCommonUnwillAction({ context, gossip: own, unWill: { type } })
  await toasted(text)
})

test.each([
  ['the new poll', undefined],
  ['the word that it counts', { result: 'ok' }],
])('a vote that is answered with %s reaches every page, and can be taken back', async (_name, answer) => {
  // An undefined answer keeps the host's own reply, which is the first row; the second puts a bare
  // ok in its place.
  const { context } = begin({ answer: (path, reply) => (path.includes('case_a_vote') ? (answer ?? reply) : reply) })
  const hear = hearing(gossipUpdated)
  const ballot = { gossip: polled, context, vote_id: 51310, option_ids: '513101,513105' }
  await GossipVote.vote(ballot)
  await GossipVote.cancelVote(ballot)
  await expect
    .poll(() => hear.mock.calls)
    .toMatchObject([[{ id: 51310, egid: 'e51310', vote: { voted: true } }], [{ vote: { voted: false } }]])
  // The word ok belongs to the answer and must not end up as a field of the poll.
  expect(hear.mock.calls[0]?.[0].vote).not.toHaveProperty('result')
})

test('an answer without its result still counts when it brings what was asked for', async () => {
  // Neither this answer nor the one to the comment has a result field; the poll or the comment
  // within it is what makes it a success.
  const vote = { id: 51310, options: [{ id: 513101, voted: true }] }
  const { context } = begin({
    answer: (path, reply) =>
      path.includes('case_a_vote') ? vote : path.includes('addcmt') ? { comment: { id: 1 } } : reply,
  })
  const hear = hearing(gossipUpdated)
  await GossipVote.vote({ gossip: polled, context, vote_id: 51310, option_ids: '513101' })
  await expect.poll(() => hear.mock.calls).toMatchObject([[{ id: 51310, vote }]])
  const onSuccss = vi.fn()
  const sent = vi.spyOn(gossipApi, 'addCardCmtApi')
  // A copy is passed because sendComment raises cmts on the object it is given, and own is shared
  // by the tests.
  await GossipActions.sendComment({ gossip: { ...own }, text: '同感', onSuccss })
  expect(onSuccss).toHaveBeenCalledOnce()
  expect(sent.mock.lastCall).toMatchObject([{ username_type: 1 }])
})

test('web pages read a changed post as a text within the message', () => {
  begin()
  const send = vi.spyOn(NativeModules.KeltoNative, 'send_broadcast')
  GossipVote.broadcastVote(polled)
  // The message is JSON whose data is JSON text again, hence the two parses.
  const message = JSON.parse(String(send.mock.calls[0]?.[1]))
  expect(message).toMatchObject({ action: 'broadcast_to_gossip', from: 'rn' })
  expect(JSON.parse(message.data)).toEqual({ ...polled, tag: 'Notification_GossipUpdated' })
})

test('the member comments under the name that was chosen last, else under the first that the circle allows', async () => {
  const { context } = begin({ without: ['getCache'] })
  const general = [
    { username_type: 4, nickname: '前同事' },
    { username_type: 3, nickname: '同事' },
  ]
  // Without a circle the name is for a comment outside of one. Names are saved between the calls
  // below, so each call has to see the latest state.
  const nameIn = async (circle?: number) => (await GossipActions.getDefaultUsername(context, circle))?.nickname
  const keep = (key: string, names: object[]) => saveJson(key, names)

  keep('normal_comment_usernames', [])
  keep('normal_comment_usernames_community_identity', [])
  expect(await nameIn()).toBeUndefined()
  keep('normal_comment_usernames', general)
  // Outside a circle the first general name is taken. Circle 5 has no names of its own yet and
  // takes the one of type 3, not the first, which is of type 4.
  expect([await nameIn(), await nameIn(5)]).toEqual(['前同事', '同事'])
  keep('normal_comment_usernames_community_identity', [{ username_type: 1, nickname: '水豚' }])
  expect(await nameIn(5)).toBe('水豚')
  // The key ends with the member's own u. The entry marked is_default wins over the one before it,
  // and over the circle's own list.
  keep(`rn_comment_usernames${context.auth_info.u}`, [
    { nickname: '水豚' },
    { username_type: 4, is_default: 1, nickname: '旧人' },
  ])
  expect(await nameIn(5)).toBe('旧人')
})

test('a comment counts once the server has it', async () => {
  const { toasted } = begin()
  const gossip: Gossip = { ...own, cmts: 94 }
  const onFail = vi.fn()
  await GossipActions.sendComment({ gossip, text: '同感', nickname: '水豚' })
  expect(gossip.cmts).toBe(95)
  // A text of blanks counts as empty: the number stays at 95 and onFail is called once.
  await GossipActions.sendComment({ gossip, text: ' ', onFail })
  await toasted('说点什么吧')
  expect([gossip.cmts, onFail.mock.calls.length]).toEqual([95, 1])
})

test.each([
  ['member', '关注成功', 1],
  ['newcomer', '先设置一个社区昵称吧', 0],
] as const)('a %s who follows an author reads %s', async (account, text, times) => {
  const { context, toasted, pages } = begin({ account })
  const hear = hearing(gossipAuthorFollowed)
  // A rejection is accepted only if it carries no reason, so a real error still fails the test.
  await followCommunity(context.react_id, 1, 'g51301').catch(reason => expect(reason).toBeUndefined())
  await toasted(text)
  expect(hear).toHaveBeenCalledTimes(times)
  if (!times) await expect.poll(() => pages.front?.target).toBe('GossipUniqNameEdit')
})

test('who may not take part in a circle is asked to verify, and the picture viewer offers nothing', async () => {
  const { context, overlays } = begin()
  const gossip: Gossip = { id: 1, auth_operation_set: ['LIKE', 'COMMENT'] }
  // SHARE is not in the set, so the answer is false and no dialog opens; true goes with the
  // dialog, as for COMMENTBOX below.
  expect(requestAuthorize('SHARE', gossip, context)).toBe(false)
  // A route is given, so the empty comment_schema comes from the missing right and not from a
  // missing route.
  expect(getImageActionBarData(gossip, 'vornkelto://rct')).toMatchObject({ comment_schema: '', praise_api_url: '' })
  expect(overlays.shown).toEqual([])
  expect(requestAuthorize('COMMENTBOX', gossip, context)).toBe(true)
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'dialog', title: '同事圈是个私密社区' }])
})

test('a share into the circle of interns is counted, and goes out as one into a circle', async () => {
  const { context, overlays, log } = begin()
  const hear = hearing(gossipActionChanged)
  shareGossip({ react_id: context.react_id, channel: 12, gossip: own })
  // Channel 12 reaches the host as 9, since shareGossipToChannel swaps the number just before
  // handing over.
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'share', channel: '9' }])
  const [panel] = overlays.shown
  if (panel?.kind === 'share') overlays.close(panel, panel.onShare)
  await expect.poll(() => hear.mock.calls).toMatchObject([[{ id: 51307, spreads: 3 }]])
  // Web pages hear it too.
  expect(hear.mock.calls[0]?.[0].is_my_gossip).toBeUndefined()
  // The event depends on the channel that was asked for, 12, and not on the 9 that the host got.
  await expect.poll(() => log.entries.map(({ title }) => title)).toContain('combo_circle_publish_succeed')
})

test('an own post is shared as everybody has it, and so is one that it quotes', async () => {
  const { context, log, overlays } = begin()
  const unwill_v2 = { items: [{ text: '删除', type: 102 }] }
  const burn_after_read_info = { status: 1 }
  const mine: Gossip = { ...own, unwill_v2, burn_after_read_info, special_post_info: { tags: ['实习'], view_count: 3 } }
  // The post quotes itself, so the private fields stand at two levels and both have to be cleared.
  shareGossip({ react_id: context.react_id, channel: 1, gossip: { ...mine, shared_gossip: mine } })
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'share' }])
  const call = log.entries.find(({ title }) => title === 'shareGossipToChannel')
  const shared = JSON.stringify(call)
  expect(shared).toContain('实习')
  // Tested on the text of the whole call, which covers the quoted post too. From special_post_info
  // the tags stay while view_count goes.
  expect(shared).not.toMatch(/is_my_gossip|unwill|burn_after|view_count/)
})

test('a share that the host has not finished is not counted', async () => {
  const { context, overlays } = begin()
  const hear = hearing(gossipActionChanged)
  const shareFinish = vi.fn()
  shareGossip({ react_id: context.react_id, channel: 1, gossip: own, shareFinish })
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'share' }])
  const [panel] = overlays.shown
  // State 1 is an answer but not a finished share: shareFinish still hears of it, while countShare
  // is skipped.
  if (panel?.kind === 'share') overlays.close(panel, () => panel.onShare?.(1))
  await expect.poll(() => shareFinish.mock.calls).toMatchObject([[{ state: 1 }]])
  // Whatever was told before would be heard first.
  gossipActionChanged.send({ id: 1 })
  await expect.poll(() => hear.mock.calls[0]).toMatchObject([{ id: 1 }])
})
