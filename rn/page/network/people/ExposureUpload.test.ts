/*
 * Drives one shared ExposureUpload against a host whose answers the test holds back, so that the
 * time between request and reply can be checked. startUpload records the uids of each request and
 * queues its resolver; the test moves the clock, compares what was sent and answers in order. The
 * role test needs no clock.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import { afterEach, expect, test, vi } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { ExposureUpload } from '@/page/network/people/ExposureUpload'

const upload = new ExposureUpload()
afterEach(upload.close)

const seconds = (count: number) => passTime(count * 1000)

/** Answers wait for the test. */
function startUpload() {
  const sent: string[] = []
  const answers: ((reply: object) => void)[] = []
  startHost({
    answer(path) {
      sent.push(fromQuery(path.split('?')[1] ?? '').uids ?? '')
      return new Promise(resolve => answers.push(resolve))
    },
  })
  // settle waits on a real setTimeout, which would not fire by itself if it were faked too.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  upload.uploadExposureData()
  const settle = () => new Promise(resolve => setTimeout(resolve))
  return {
    sent,
    async answer(result: 'ok' | 'error') {
      answers.shift()?.({ result })
      await settle()
    },
  }
}

test('who was seen goes every five seconds, again after a failure, and nobody is lost on the way', async () => {
  const { sent, answer } = startUpload()
  upload.add('a')
  upload.add('a')
  upload.add('b')
  seconds(5)
  await expect.poll(() => sent).toEqual(['a,b'])
  await answer('error')
  seconds(5)
  await expect.poll(() => sent).toEqual(['a,b', 'a,b'])
  // Comes in while a and b are under way. Success drops only the ids that were sent, so c stays
  // and goes alone next time.
  upload.add('c')
  await answer('ok')
  seconds(5)
  await expect.poll(() => sent).toEqual(['a,b', 'a,b', 'c'])
  await answer('ok')

  // Nobody new: it rests for half a minute.
  seconds(5)
  // The empty tick has just restarted the interval at 30 seconds, so d waits 29 + 1.
  upload.add('d')
  seconds(29)
  expect(sent).toHaveLength(3)
  seconds(1)
  await expect.poll(() => sent).toHaveLength(4)
  upload.close()
  seconds(60)
  expect(vi.getTimerCount()).toBe(0)
})

test.each([
  [{ result: 'ok', is_recruiter: '0' }, false],
  [{ result: 'ok', is_recruiter: 1 }, true],
  [{ result: 'error' }, true],
])('%j makes the member a recruiter: %s', async (reply, isRecruiter) => {
  startHost({ answer: path => (path.includes('/job/v3/is_user_recruiter') ? reply : undefined) })
  await upload.loadIsReruiter()
  expect(upload.isReruiterRole).toBe(isRecruiter)
})
