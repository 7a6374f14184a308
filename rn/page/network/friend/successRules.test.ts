/*
 * Checks which follow-up onAddFriendSuccessfully picks, using stored marks and a mocked dialog.
 * The rows vary a state in which the dialog is due, and the last column says whether it still
 * appears.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import type { DialogButton } from '@/core/message/showDialog'
import { saveJson } from '@/core/storage/hostStorage'
import { AAFSPC, AAFSPL, getNumber, setDate } from '@/core/storage/memberMarks'
import { onAddFriendSuccessfully } from '@/page/network/friend/successRules'

const poor = { id: 1, status: 2 }

// 13 hours are 46,800,000 ms, past the rule's 43,200,000; 11 hours are 39,600,000 and fall short.
test.each<[string, { refusals?: number; hoursAgo?: number; base_cnt?: number; card?: object }, boolean]>([
  ['the first time', {}, true],
  ['after three refusals', { refusals: 3, hoursAgo: 13 }, true],
  ['after four', { refusals: 4, hoursAgo: 13 }, false],
  ['again on the same day', { refusals: 1, hoursAgo: 11 }, false],
  ['before the second friend', { base_cnt: 1 }, false],
  ['of a complete profile', { card: { id: 1, status: 1 } }, false],
  ['of a member who was not chosen for it', { card: { id: 200, status: 2 } }, false],
  ['of nobody', { card: undefined }, false],
])('a poor profile is mentioned: %s', async (_case, state, isMentioned) => {
  // The rest is spread over the defaults below, so card: undefined removes the card instead of
  // leaving poor.
  const { refusals = 0, hoursAgo, ...data } = state
  saveJson(`${AAFSPC}_1001`, refusals)
  if (hoursAgo) await setDate(AAFSPL, new Date(Date.now() - hoursAgo * 3_600_000))

  const show = vi.fn<(title: string, text: string, buttons: DialogButton[]) => void>()
  await onAddFriendSuccessfully({ base_cnt: 2, card: poor, ...data }, { dialog: { show } })
  expect(show).toHaveBeenCalledTimes(Number(isMentioned))

  // The first button puts the dialog off and adds one refusal; where none was shown, nothing is
  // pressed and the count must stay.
  show.mock.calls[0]?.[2][0]?.onPress?.()
  // The button does not wait for its write, so the count is polled.
  await vi.waitFor(async () => expect(await getNumber(AAFSPC)).toBe(refusals + Number(isMentioned)))
})

test('where nobody can count how often it was mentioned, the member hears of the success', async () => {
  // Without getJson the first rule steps aside and the toast follows.
  const { log } = startHost({ without: ['getJson'] })
  const show = vi.fn()
  await onAddFriendSuccessfully({ base_cnt: 2, card: poor }, { dialog: { show } })
  expect(show).not.toHaveBeenCalled()
  expect(log.entries).toContainEqual(expect.objectContaining({ title: 'toast' }))
})
