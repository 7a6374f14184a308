/*
 * Runs settleTask against a started host whose replies each test dictates, and compares four
 * traces of an answer: the outcome returned, the outcomes broadcast, the toasts and the web pages
 * opened. The helper settle gathers these, so the tables below mostly list a card, a reply and
 * what should follow. The two kinds of card run through the same tables because their rules differ
 * in what they say, what they tell and which refusals they accept.
 */
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { newsOf } from '@/page/network/relations'
import { type Answer, messageCardRules, taskCardRules } from '@/page/network/request/cardRules'
import { settleTask } from '@/page/network/request/settleTask'

/**
 * It has no cards, so the new friend must be found by icon_user.
 */
const friend = { id: 7207, type: 1, icon_user: 1119 }
const group = { id: 7301, type: 10 }
const alumni = { id: 7304, type: 10_010, sid: 11 }

const offline = 'offline'

/** Answers a request while the server gives these replies, the last one for good. */
async function settle(
  task: typeof friend | typeof group,
  answer: Answer,
  replies: readonly unknown[],
  card: 'message' | 'task' = 'message',
) {
  const asked: string[] = []
  const told: object[] = []
  const host = startHost({
    answer(path, reply) {
      // Other paths keep the host's own reply, except the membership guide: an answer without a
      // guide keeps the limit sheet from opening after an accepted friend.
      if (!/(complete|ignore)_task/.test(path)) return path.includes('high_value') ? { result: 'ok' } : reply
      asked.push(path)
      // The path is pushed first, so the length is at least 1. With two replies, a third request
      // would still get index 1, the last.
      const given = replies[Math.min(asked.length, replies.length) - 1]
      return given === offline ? Promise.reject(new Error('offline')) : given
    },
  })
  // Listening starts before the answer is sent, so that the first of several steps is caught too.
  const stop = requestAnswered.hear(outcome => told.push(outcome))
  const outcome = await settleTask(task, answer, card === 'message' ? messageCardRules() : taskCardRules('list'))
  // Broadcasts arrive after the current task.
  await hostRests()
  // Otherwise this listener would go on hearing the outcomes of later tests.
  stop()
  const notes = (title: string) => host.log.entries.filter(entry => entry.title === title)
  return { outcome, told, asked, toasts: notes('toast').map(({ note }) => note), pages: notes('open_web').length }
}

const refused = (error_msg: string) => ({ result: 'error', error_code: 30050, error_msg })
const limit = '本月处理好友申请加影响力已达上限'
const ranked = (rank_info: object) => ({ result: 'ok', rank_info })
const earned = { rank_get: 0.1, rank_to_get: 0.2 }

// On the message card a rank_to_get that is 0 or missing brings a second toast about the limit,
// and no rank is handed on. The task card speaks of the limit at an explicit 0 alone, in a single
// toast, and hands on even an empty rank.
test.each([
  ['message', ranked(earned), earned, ['已通过']],
  ['message', ranked({ rank_to_get: 0 }), undefined, ['已通过', limit]],
  ['message', ranked({}), undefined, ['已通过', limit]],
  ['task', ranked({ rank_to_get: 0 }), { rank_to_get: 0 }, [`已通过，${limit}`]],
  ['task', ranked({}), {}, ['已通过']],
] as const)('a friend accepted on the %s card, for %j', async (card, reply, rank_info, toasts) => {
  const { outcome, told, ...rest } = await settle(friend, 'accept', [reply], card)
  expect(outcome).toEqual({ id: 7207, type: 1, done: 1, ...(rank_info && { rank_info }) })
  expect(told).toEqual([outcome])
  expect(rest.toasts).toEqual(toasts)
  expect(newsOf({ id: 1119 })?.dist).toBe(1)
})

// Being in the group already counts as ignored when the message card ignores, but as accepted on
// the task card. An unknown refusal settles the message card, on accepting even without a done,
// while the task card just shows the text and waits. A lost connection is no refusal on either.
test.each([
  ['message', 'accept', refused('其他管理员已忽略'), { type: 10, done: 2 }, ['其他管理员已忽略']],
  ['message', 'ignore', refused('其他管理员已通过'), { done: 1 }, ['其他管理员已通过']],
  ['message', 'ignore', refused('添加的成员已在群中'), { done: 2 }, ['已忽略']],
  ['message', 'accept', refused('群已解散'), { type: 10 }, []],
  ['message', 'ignore', offline, undefined, ['网络连接失败，请检查网络']],
  ['task', 'ignore', refused('添加的成员已在群中'), { type: 10, done: 1 }, ['添加的成员已在群中']],
  ['task', 'accept', refused('群已解散'), undefined, ['群已解散']],
] as const)('on the %s card, %s of a group request is answered %j', async (card, answer, reply, settled, toasts) => {
  const { outcome, told, ...rest } = await settle(group, answer, [reply], card)
  expect(outcome).toEqual(settled && { id: 7301, ...settled })
  expect(told).toEqual(outcome ? [outcome] : [])
  expect(rest.toasts).toEqual(toasts)
})

test('a group request waits while the server is out of order', async () => {
  // This calls settleTask directly, because settle has no way to start a host in a failing mood.
  const host = startHost({ mood: 'failing' })
  expect(await settleTask(group, 'accept', messageCardRules())).toBeUndefined()
  expect(host.log.entries.map(({ title, note }) => [title, note])).toContainEqual(['toast', '服务开小差了，请稍后再试'])
})

const step = (step: number) => ({ result: 'ok', ret: { step } })

// Step 2 is the last on both cards. The message card tells both steps and accepts a second 1
// without opening a page; the task card keeps quiet about the first step unless it is the last.
test.each([
  ['message', [1, 2], { told: [1, 2], settled: 2, pages: 1 }],
  ['message', [1, 1], { told: [1, 1], settled: 1, pages: 0 }],
  // The card stays until the member comes back.
  ['message', [2], { told: [2], settled: undefined, pages: 1 }],
  ['task', [1, 2], { told: [2], settled: 2, pages: 1 }],
  ['task', [3], { told: [3], settled: 3, pages: 1 }],
] as const)('on the %s card, the steps %j lead into the circle of a school', async (card, steps, expected) => {
  const { outcome, told, asked, pages } = await settle(alumni, 'accept', steps.map(step), card)
  const settled = outcome?.step
  expect({ told: told.map(outcome => (outcome as { step: number }).step), settled, pages }).toEqual(expected)
  // The last reply repeats for good, so a needless extra request would go unnoticed without this
  // count.
  expect(asked).toHaveLength(steps.length)
})
