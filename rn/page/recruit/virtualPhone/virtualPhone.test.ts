/*
 * Taps the phone button and asks for a consultant against a host started by `startHost`, then
 * checks what the member would see: a toast, a page or a question. `setUp` notes the names of the
 * requests and lets a test replace single answers, while `answer` presses or closes the question.
 * The outcomes appear asynchronously, so the tests poll with `vi.waitFor` before they look.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { aiClickForV41 } from '@/page/recruit/virtualPhone/aiClickForV41'
import { sendCRM } from '@/page/recruit/virtualPhone/sendCRM'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

/** A host that notes what it was asked, and answers some of it in another way. */
function setUp(answers: Record<string, object> = {}) {
  // Names in the order of the requests, so a test can count them or compare the whole list.
  const asked: string[] = []
  const host = startHost({
    answer(path, reply) {
      // Takes the word right before the question mark: `sdk/jobs/virtual_phone/send_push?uid=1`
      // gives `send_push`. A path without a question mark is noted as an empty name.
      const name = /(\w+)\?/.exec(path)?.[1] ?? ''
      asked.push(name)
      // An answer given for this name replaces the host's own reply as a whole; the two are not
      // merged.
      return answers[name] ?? reply
    },
  })
  return { ...host, asked, context: { auth_info: host.member, react_id: '' } }
}

const unverified = '该用户未进行实名认证，请仔细判断，谨防虚假信息。'
const verified = { verify_status: { identification_status: 3 } }

// Each row holds a name, the status, fields added to the `dial_phone` answer, and the single
// outcome expected. In the free calls the page carries 9005, the id that `send_push` answers, even
// where the status itself brings 5.
test.each<[string, VirtualPhoneStatus | undefined, object, unknown]>([
  ['no call', { call_state_new: 4, call_tip_new: '今日已满' }, {}, { toast: '今日已满' }],
  ['no call, for no reason given', { call_state_new: 4, call_tip_new: '' }, {}, { toast: '暂时无法拨打电话' }],
  ['no coupon', { call_state_new: 8, call_tip_new: '券已用完' }, {}, { toast: '券已用完' }],
  ['a line of the company', { call_state_new: 3 }, { schema: 'vornkelto://dial' }, { page: 'vornkelto://dial' }],
  ['a coupon, with a note', { call_state_new: 3, call_tip_new: '还剩1张', ...verified }, {}, { question: '还剩1张' }],
  ['a coupon', { call_state_new: 3, ...verified }, {}, { question: '' }],
  ['a coupon, for a stranger', { call_state_new: 7, call_tip_new: '还剩1张' }, {}, { question: unverified }],
  ['a free call', { call_state_new: 1, reach_id: 5 }, {}, { page: 'vornkelto://virtualphone?reach_id=9005' }],
  ['a state that nobody knows yet', undefined, {}, { page: 'vornkelto://virtualphone?reach_id=9005' }],
])('a tap on the phone: %s', async (_, virtualPhoneStatus, line, outcome) => {
  const { overlays, pages, context } = setUp({
    dial_phone: { result: 'ok', ...line },
    send_push: { result: 'ok', code: 0, data: { reach_id: 9005 } },
  })
  aiClickForV41({ context, to_uid: 1005, virtualPhoneStatus })
  await vi.waitFor(() => {
    const [question] = overlays.shown
    const seen = {
      toast: overlays.toast?.text,
      page: pages.front?.target,
      question: question?.kind === 'dialog' ? question.message : undefined,
    }
    // The three undefined defaults make a row fail on an extra outcome as well: a toast next to
    // the expected page would be noticed.
    expect(seen).toEqual({ toast: undefined, page: undefined, question: undefined, ...(outcome as object) })
  })
})

/** Answers the question, once it is there. */
async function answer({ overlays }: ReturnType<typeof setUp>, text?: string) {
  const dialog = await vi.waitFor(() => {
    const [shown] = overlays.shown
    if (shown?.kind !== 'dialog') throw new Error('No question')
    return shown
  })
  // Without `text` no button with a label matches, so the dialog closes and no action runs.
  overlays.close(dialog, dialog.buttons.find(button => button.text === text)?.onPress)
}

test('a coupon is spent once the member has agreed, and not when the question is closed', async () => {
  const host = setUp()
  const callback = vi.fn()
  const call = { context: host.context, to_uid: 1005, virtualPhoneStatus: { call_state_new: 3 }, callback }
  aiClickForV41(call)
  // The second tap comes at once and must not add a question: after one `answer` none may be left.
  aiClickForV41(call)
  await answer(host)
  expect(host.overlays.shown).toEqual([])
  // Moves the clock on by a second, so that the next tap counts as a new one.
  passTime(1000)
  aiClickForV41(call)
  await answer(host, '确定')
  await vi.waitFor(() => expect(host.pages.front?.target).toContain('reach_id=10005'))
  // Three taps and two questions, yet one request that spends: closing the first question spent
  // nothing.
  expect(host.asked.filter(name => name === 'reach_final')).toHaveLength(1)
  expect(callback.mock.calls).toEqual([[10005]])
})

test.each([
  [{ result: 'ok', code: 1, msg: '电话沟通券已用完' }, '电话沟通券已用完'],
  [{ result: 'ok', code: 1 }, '请求失败，请稍后重试'],
  [{ result: 'error', error_code: 500, error_msg: '服务开小差了' }, '请求失败，请稍后重试'],
])('a coupon that cannot be spent calls nobody: %j', async (reach_final, text) => {
  // The third case expects the general text and not the server's message: `ask` turns a failed
  // request into an empty record, which leaves no `msg` to show.
  const host = setUp({ reach_final })
  aiClickForV41({ context: host.context, to_uid: 1005, virtualPhoneStatus: { call_state_new: 7 } })
  await answer(host, '确定')
  await vi.waitFor(() => expect(host.overlays.toast?.text).toBe(text))
  expect(host.pages.front).toBeUndefined()
})

test('a free call that the server does not pass on is told', async () => {
  const host = setUp({ send_push: { result: 'error', error_code: 500, error_msg: '服务开小差了' } })
  aiClickForV41({ context: host.context, to_uid: 1005, virtualPhoneStatus: { call_state_new: 1, reach_id: 5 } })
  await vi.waitFor(() => expect(host.overlays.toast?.text).toBe('请求失败，请稍后重试'))
})

test('taps in haste ask for one consultant', async () => {
  const { overlays, asked } = setUp()
  // The calls follow each other without a pause, well within the 250 ms that `sendCRM` waits, so
  // they become one request.
  for (const fr of ['a', 'b', 'c']) sendCRM({ fr })
  await vi.waitFor(() => expect(overlays.toast?.text).toBe('提交成功！请等待专属顾问与您联系'))
  expect(asked).toEqual(['get_user_info_and_send_crm'])
})
