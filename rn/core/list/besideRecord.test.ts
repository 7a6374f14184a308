/*
 * Checks which answers of `besideRecord` reach `take`: the latest one only, with the news heard
 * meanwhile, or `undefined` after a failure.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { besideRecord } from '@/core/list/besideRecord'

test('of several answers the one that was asked for last counts, whenever they come', async () => {
  const answers: ((gifts: number) => void)[] = []
  const take = vi.fn()
  const getGifts = besideRecord(() => new Promise<number>(resolve => answers.push(resolve)), take)
  const first = getGifts()
  const afterGift = getGifts()
  // Both calls have asked at once, so the later one can be answered first; the older answer, 0, is
  // void by then.
  answers[1]?.(1)
  answers[0]?.(0)
  await Promise.all([first, afterGift])
  expect(take.mock.calls).toEqual([[1]])
})

test('what is heard while it loads goes into the answer; a failure brings nothing', async () => {
  startHost()
  const take = vi.fn()
  const ask = vi.fn(async () => {
    const heard = new Promise(resolve => cueFollowChanged.hear(resolve))
    // The news says 1 while the answer below still says 0; the expected 1 shows that the news
    // wins.
    cueFollowChanged.send({ cue_id: 7, followed: 1 })
    await heard
    return { followed: 0 }
  })
  // `besideRecord` hands its single answer over as a list of one, so `relations[0]` is the answer
  // itself, changed in place.
  const getRelation = besideRecord(ask, take, change =>
    cueFollowChanged.hear(({ followed = 0 }) => change(relations => Object.assign(relations[0] ?? {}, { followed }))),
  )
  await getRelation()
  ask.mockRejectedValueOnce(new Error())
  await getRelation()
  expect(take.mock.calls).toEqual([[{ followed: 1 }], [undefined]])
})
