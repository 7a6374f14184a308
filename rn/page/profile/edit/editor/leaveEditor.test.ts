/*
 * Pins down which differences between the form and the stored experience count as a loss when
 * leaving.
 */
import { expect, test } from 'vitest'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { editorKinds } from '@/page/profile/edit/editor/editorKinds'
import { isModified } from '@/page/profile/edit/editor/leaveEditor'

test.each([
  ['a degree whose code is 0', {}, { degree: 0 }, true],
  ['a field that was emptied again', {}, { school: '' }, false],
])('leaving with %s', (_, oldExp, exp, isLost) => {
  // isModified takes nothing but settings from the editor, so the rest may be absent.
  const editor = { settings: editorKinds.education } as Partial<ExperienceEditor> as ExperienceEditor
  expect(isModified(editor, { exp, oldExp, tags: [] } as never)).toBe(isLost)
})
