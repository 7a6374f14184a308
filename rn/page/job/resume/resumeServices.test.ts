/*
 * Runs the resume services against a started host and checks what they return and which page they
 * open.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { goUploadAttachedResume } from '@/page/job/resume/attachedResume'
import { getResumeProfileSyncPopup } from '@/page/job/resume/profileSync'

/**
 * What a reply leaves out is expected with these values.
 */
const nothing = { show: false, sync_id: '', expire_ts: 0, reason: '' }

// The text 'false' has to become false and '7' the number 7. The error result takes the rejected
// branch, which alone gives request_failed.
test.each([
  [
    { result: 'ok', show: 1 },
    { ...nothing, show: true },
  ],
  [
    { result: 'ok', show: 'false', expire_ts: '7', reason: 'done' },
    { ...nothing, expire_ts: 7, reason: 'done' },
  ],
  [{ result: 'error' }, { ...nothing, reason: 'request_failed' }],
])('an offer to follow the resume: %j', async (reply, offer) => {
  startHost({ answer: () => reply })
  expect(await getResumeProfileSyncPopup()).toEqual(offer)
})

test('the page for a resume is told where the member comes from', async () => {
  const host = startHost()
  goUploadAttachedResume({ from: 'job_detail', ejid: 'x' })
  // The call above isn't awaited, so the target is polled for. Extra fields follow sign.
  await expect.poll(() => host.pages.front?.target).toContain('profile/my_resume_edit?from=job_detail&sign=v1&ejid=x')
})
