/*
 * Checks how a rewrite is polled, given up and superseded, and what is sent to the server about an
 * experience. The first two tests give Polishing fake requests, so the order and time of each
 * answer are in their hands.
 */
import { passTime } from '@test/clock'
import { expect, test, vi } from 'vitest'
import { buildEducationExpContext, buildWorkExpContext } from '@/page/profile/edit/description/aiDescription'
import { Polishing } from '@/page/profile/edit/description/Polishing'

/**
 * An accepted request without a text yet, which keeps the polling going.
 */
const started = () => Promise.resolve({ status: 'pending' })

test('what cannot be asked, or is never written, is given up after a minute', async () => {
  vi.useFakeTimers()
  // The first status request fails and the later ones stay pending, so a single failure must not
  // end the polling.
  const getDescriptionStatus = vi.fn(started).mockRejectedValueOnce(new Error('offline'))
  const polishing = new Polishing({ optimizeDescription: started, getDescriptionStatus })
  await polishing.begin('文字')
  // Not yet given up at 58 seconds, given up by 62.
  await vi.advanceTimersByTimeAsync(58_000)
  expect(polishing.getState().isTimedOut).toBe(false)
  await vi.advanceTimersByTimeAsync(4000)
  expect(polishing.getState().isTimedOut).toBe(true)
  // After giving up, another minute must bring no further requests.
  const { length } = getDescriptionStatus.mock.calls
  passTime(60_000)
  expect(getDescriptionStatus.mock.calls).toHaveLength(length)
})

test('a late answer to an older text is dropped', async () => {
  const answers: ((text: string) => void)[] = []
  const getDescriptionStatus = () =>
    new Promise<{ status: string; text: string }>(resolve => {
      answers.push(text => resolve({ status: 'success', text }))
    })
  const polishing = new Polishing({ optimizeDescription: started, getDescriptionStatus })
  const older = polishing.begin('一')
  await vi.waitFor(() => expect(answers).toHaveLength(1))
  const newer = polishing.begin('二')
  await vi.waitFor(() => expect(answers).toHaveLength(2))
  // The newer request is answered first. The older answer then arrives last and must not replace
  // it.
  answers[1]?.('新的')
  await newer
  answers[0]?.('旧的')
  await older
  expect(polishing.getState().answer.text).toBe('新的')
})

test('the server is told of an experience in its own way', () => {
  const draft_id = 'A1-b2_'
  // Twelve tags, of which the first ten are expected.
  const tags = Array.from({ length: 12 }, (_, at) => String(at))
  expect(buildWorkExpContext({ draft_id, tags })).toMatchObject({ id: 0, cid: 0, draft_id, tags: tags.slice(0, 10) })
  // Education is sent an empty draft_id in place of this one. A degree of 0 is kept as a real
  // value, while a missing one becomes 255.
  expect(buildEducationExpContext({ draft_id, degree: 0 })).toMatchObject({ draft_id: '', degree: 0 })
  expect(buildEducationExpContext()).toMatchObject({ degree: 255, school: '' })
})
