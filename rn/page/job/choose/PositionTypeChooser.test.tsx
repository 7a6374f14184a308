/*
 * Drives the category page as a member would: by tapping down the columns, by opening it with a
 * category preset in the route, and by searching. What was chosen is read from the broadcast
 * rather than from the screen, so the helper starts to listen before it taps. Replies for
 * position_category are then handed to a shared check of damaged data.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'

/** Chooses what stands there, and answers what the other pages hear. */
async function choose(text: HTMLElement) {
  const hear = vi.fn()
  const stop = positionTypeChosen.hear(hear)
  // Two clicks in a row stand for a double tap. Callers compare the whole list of calls, so a
  // second broadcast would fail them.
  fireEvent.click(text)
  fireEvent.click(text)
  await waitFor(() => expect(hear).toHaveBeenCalled())
  stop()
  return hear.mock.calls
}

test('the category that is tapped is the answer, once', async () => {
  const page = await openPage('PositionTypeChooser')
  fireEvent.click(await page.findByText('设计'))
  const position_type = { code: '30030102', name: '原画师' }
  expect(await choose(await page.findByText('原画师'))).toEqual([[{ position_type, searchState: { isSeach: false } }]])
})

// The third path ends in another name than the one looked for: it is enough that 设计 and 视觉 can be
// followed for 原画师 to come into view.
test.each([
  ['current', '30030102'],
  ['current', '设计>视觉>原画师'],
  ['current', '设计>视觉>概念画师'],
  ['thirdLevelTiling', '1'],
])('a category is there without a tap: %s=%s', async (field, value) => {
  const page = await openPage(`PositionTypeChooser?${field}=${encodeURIComponent(value)}`)
  await page.findByText('原画师')
})

const way = { 0: '设计', 1: '视觉', 2: '原画师' }

// The scene changes the text under which a result is listed, while the expected answer stays the
// same.
test.each([
  ['SetHuntting', '设计-视觉-原画师'],
  ['PublishJob', '设计-视觉'],
  ['', '设计>视觉'],
  ['Another', '设计>视觉'],
])('with a search the answer is the way to the category, in the scene %j', async (scene, levels) => {
  const page = await openPage(`PositionTypeChooser?showSearch=1&scene=${scene}`)
  fireEvent.change(page.getByLabelText('搜索职位'), { target: { value: '原画' } })
  const searchState = { isSeach: true, lv3_name: '原画师' }
  expect(await choose(await page.findByText(levels))).toEqual([[{ position_type: way, searchState }]])
})

testDamagedReplies('position_category', answer => openPage('PositionTypeChooser', { answer }))
