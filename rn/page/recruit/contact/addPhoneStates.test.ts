/*
 * Checks how fetched phone states are merged into the talents of a page, with a host whose replies
 * the tests supply or delay.
 */
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { addPhoneStates } from '@/page/recruit/contact/addPhoneStates'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { onVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

test('an answer that was asked for before a call does not undo its state', async () => {
  let tell = () => {}
  const late = new Promise<void>(resolve => {
    tell = resolve
  })
  // The usual reply is only held back. It tells state 1, as 1502 shows in the end, while 1501
  // keeps the 6 heard in between.
  startHost({ account: 'recruiter', answer: (_, reply) => late.then(() => reply) })
  const talents: TalentItem[] = [{ uid: 1501 }, { uid: 1502 }]
  const added = addPhoneStates(talents)
  onVirtualPhoneBtn(1501, { call_state_new: 6 })
  await hostRests()
  tell()
  await added
  expect(talents.map(talent => talent.virtualPhonebtnStatus?.call_state_new)).toEqual([6, 1])
})

// The last column holds the words expected without `tellsRefusal`. The first two replies count as
// accepted and are spoken of either way; only the refused one falls silent.
test.each([
  [{ result: 'ok', error_msg: '暂时无法拨打' }, '暂时无法拨打', '暂时无法拨打'],
  [{ code: 0 }, '网络错误，请重试', '网络错误，请重试'],
  [{ result: 'error', error_msg: '服务繁忙' }, '服务繁忙', undefined],
])('states that the server does not tell change nobody: %j', async (reply, words, unlessRefused) => {
  for (const [tellsRefusal, expected] of [
    [true, words],
    [false, unlessRefused],
  ] as const) {
    // A new host for each round, so no toast is left over from the one before.
    const host = startHost({ account: 'recruiter', answer: () => reply })
    const talents: TalentItem[] = [{ uid: 1501 }]
    await addPhoneStates(talents, { tellsRefusal })
    await hostRests()
    expect(host.overlays.toast?.text).toBe(expected)
    expect(talents).toEqual([{ uid: 1501 }])
  }
})
