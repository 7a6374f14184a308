/*
 * Follows `askForPhone` from the tap to its outcome: the state is fetched anew and leads to mere
 * words, a call at once, or a question whose yes spends a coupon. `setUp` starts the talent at
 * state 3, lets the server tell the state under test, and collects requests and questions for the
 * assertions.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { askForPhone } from '@/page/recruit/contact/askForPhone'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'
import type { PhoneQuestion } from '@/page/recruit/virtualPhone/askByHost'
import { hearVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

/** A card whose server says how the talent can be called by now. */
function setUp(call_state_new: number, call_tip_new?: string, spent: object = { code: 0, data: { reach_id: 7 } }) {
  const asked: string[] = []
  const questions: PhoneQuestion[] = []
  const talent: TalentItem = { uid: 1501, virtualPhonebtnStatus: { call_state_new: 3 } }
  const host = startHost({
    account: 'recruiter',
    // `spent` is spread after `result: 'ok'`, so a test can replace even that, as the last one
    // does with 'error'.
    answer(path, reply) {
      // Takes the word before the question mark: `virtual_phone/btn_status?uid=1` gives
      // `btn_status`.
      const name = /(\w+)\?/.exec(path)?.[1] ?? ''
      asked.push(name)
      if (name === 'btn_status') return { result: 'ok', data: [{ 1501: { call_state_new, call_tip_new } }] }
      return name === 'reach_final' || name === 'send_push' ? { result: 'ok', ...spent } : reply
    },
  })
  // Stands in for the provider: questions are collected instead of shown, so a test answers them
  // itself.
  const list: TalentList = {
    facts: () => ({}),
    allowance: () => ({}),
    change: (talent, fields) => void Object.assign(talent, fields),
    showChatLimit: () => {},
    askPhoneQuestion: question => questions.push(question),
  }
  return { ...host, asked, questions, talent, ask: () => askForPhone({ context: { react_id: '' }, talent, list }) }
}

// The tapped card holds 3, which would raise a question; the server's 4 leaves only its tip.
test('the newest state decides, not the one that was tapped', async () => {
  const { ask, overlays, questions } = setUp(4, '今日已满')
  await ask()
  await vi.waitFor(() => expect(overlays.toast?.text).toBe('今日已满'))
  expect(questions).toEqual([])
})

test('a free call goes out at once', async () => {
  // The 7 in the target below is the `reach_id` of the default `spent`.
  const { ask, pages } = setUp(1)
  await ask()
  await vi.waitFor(() => expect(pages.front?.target).toBe('vornkelto://virtualphone?reach_id=7'))
})

test.each([{ code: 0 }, { code: 0, data: {} }])('no call begins without its number: %o', async reply => {
  const { ask, overlays, pages } = setUp(1, '', reply)
  await ask()
  await vi.waitFor(() => expect(overlays.toast?.text).toBe('请求失败，请稍后重试'))
  expect(pages.pages).toHaveLength(0)
})

// An undefined reply brings in the default `spent`, and the state moves from 3 to 6. In the other
// rows the card stays at 3.
test.each([
  ['spent', undefined, 6, '索要中，电话沟通券余额：19'],
  ['refused', { code: 1, msg: '电话沟通券已用完' }, 3, '电话沟通券已用完'],
  ['answered without a word', { code: 0 }, 3, '请求失败，请稍后重试'],
])('a coupon is spent after a yes alone, and the card shows what became of it: %s', async (_, reply, state, words) => {
  const { ask, asked, questions, talent, overlays } = setUp(3, '', reply)
  await ask()
  const [question] = questions
  expect(question?.subTitle).toBe('该用户未进行实名认证，请仔细判断，谨防虚假信息。')
  expect(asked).not.toContain('reach_final')
  // Confirmed twice on purpose: the count below must still be one request.
  question?.onConfirm()
  question?.onConfirm()
  await vi.waitFor(() => expect(overlays.toast?.text).toBe(words))
  expect(asked.filter(name => name === 'reach_final')).toHaveLength(1)
  expect(talent.virtualPhonebtnStatus?.call_state_new).toBe(state)
})

test('after a lost answer all pages learn whether the coupon was spent', async () => {
  const { ask, questions } = setUp(3, '', { result: 'error', error_msg: '请求超时' })
  await ask()
  const hear = vi.fn()
  // Listening begins after `ask` has finished, so only what follows the yes is heard.
  const stop = hearVirtualPhoneBtn(hear)
  questions[0]?.onConfirm()
  await vi.waitFor(() => expect(hear).toHaveBeenCalledWith(1501, expect.objectContaining({ call_state_new: 3 })))
  stop()
})
