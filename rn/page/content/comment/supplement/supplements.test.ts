/*
 * Checks how a vote or an attitude becomes a draft, and that the draft accompanies a comment only
 * while `checked` is true.
 */
import { expect, test } from 'vitest'
import {
  buildAttitudeSupplementPromptDraft,
  buildVoteSupplementPromptDraft,
} from '@/page/content/comment/supplement/buildSupplementPromptDraft'
import { getActiveSupplementDraft } from '@/page/content/comment/supplement/SupplementDraft'

/**
 * The ids are the numbers 1 to 3, while '1,3' splits into strings, so both kinds must find their
 * options.
 */
const poll = { options: ['面', '饭', '沙拉'].map((option_content, index) => ({ id: index + 1, option_content })) }

test('what the member chose becomes the start of a comment', () => {
  const chosen = { type: 'vote', option_ids: ['1', '3'], selection_text: '面、沙拉' }
  expect(buildVoteSupplementPromptDraft(poll, '1,3')).toEqual(chosen)
  expect(buildVoteSupplementPromptDraft(poll, [1, 3])).toEqual({ ...chosen, option_ids: [1, 3] })
  // An empty string splits into one empty entry, which the filter drops; without chosen words
  // there is no draft.
  expect(buildVoteSupplementPromptDraft(poll, '')).toBeNull()
  expect(buildAttitudeSupplementPromptDraft('有同感', 4)).toMatchObject({ type: 'value', option_ids: [4] })
})

test('a choice that is not shown stays out of the comment', () => {
  const draft = buildAttitudeSupplementPromptDraft('有同感', 4)
  expect(getActiveSupplementDraft({ ...draft, checked: true })?.option_ids).toEqual([4])
  expect(getActiveSupplementDraft({ ...draft, checked: false })).toBeUndefined()
  expect(getActiveSupplementDraft(null)).toBeUndefined()
})
