/*
 * Checks where each answer of the update question leads, and that the question then gives way to
 * the editor. The test host's page stack and the route of its front page are the evidence.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

const student = encodeURIComponent('{"is_student":true}')

// The last two rows need `is_student`, since a student is offered other answers. A promotion
// carries the id of an existing job, while a new job is opened as 'work_add'.
test.each([
  ['我换了新工作', '', 'EditWorkExp', { guideCompleteWorkExpType: 'work_add', from: 'ExpUpdateGuide_change_work' }],
  ['我升职了', '', 'EditWorkExp', { guideCompleteWorkExpType: 'work_up', id: 10011 }],
  ['我做了新项目', '', 'EditProject', { from: 'ExpUpdateGuide_new_project' }],
  ['我开始工作了', `extendData=${student}`, 'EditWorkExp', { guideCompleteWorkExpType: 'work_add' }],
  ['我在继续深造', `extendData=${student}`, 'EditEduExp', { from: 'ExpUpdateGuide_goOnEducation' }],
])('%s leads to its editor, once, and the question is gone', async (text, query, editor, opened) => {
  const below = await openPage('AccountSettings')
  // The lone bracket is JSON that breaks off; the page has to work all the same.
  below.host.open(`ExpUpdateGuide?uinfo=[&${query}`)
  const guide = await below.openTop()
  const row = await guide.findByText(text)
  fireEvent.click(row)
  fireEvent.click(row)
  const targets = () => guide.host.pages.pages.map(({ target }) => target)
  await waitFor(() => expect(targets()).toEqual(['AccountSettings', editor]))
  expect(guide.host.pages.front?.req).toMatchObject(opened)
})

test('without the own record a promotion opens nothing, and the question stays', async () => {
  // The promotion takes its job from the member's own record, so without that there is nothing to
  // edit.
  const below = await openPage('AccountSettings', { without: ['getMyInfo'] })
  below.host.open('ExpUpdateGuide')
  const guide = await below.openTop()
  fireEvent.click(await guide.findByText('我升职了'))
  // Two pages are there before the tap as well, so the host must rest before the count proves
  // anything.
  await hostRests()
  expect(guide.host.pages.pages).toHaveLength(2)
  fireEvent.click(guide.getByLabelText('关闭'))
  await waitFor(() => expect(guide.host.pages.pages).toHaveLength(1))
})
