/*
 * Checks which files count as showable, by type or by ending.
 */
import { expect, test } from 'vitest'
import { isSupportedPreview } from '@/page/job/resume/resumeData'

// The bare name 'pdf' fails for want of a dot, though its last piece would match.
test.each([
  ['application/pdf', '简历.PDF', true],
  ['', '简历.PDF', false],
  ['', '简历.2026.docx', true],
  ['', 'pdf', false],
  ['image/png', '简历', true],
  ['', '简历.png', false],
])('a file of type "%s" named %s can be shown: %s', (type, name, canBeShown) => {
  expect(isSupportedPreview(type, name)).toBe(canBeShown)
})
