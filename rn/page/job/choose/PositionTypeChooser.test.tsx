import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { positionTypeChosen } from '@/page/job/choose/positionTypeChosen'

test('the category that is tapped is the answer, once', async () => {
  const page = await openPage('PositionTypeChooser')
  const hear = vi.fn()
  const stop = positionTypeChosen.hear(hear)
  fireEvent.click(await page.findByText('设计'))
  const category = await page.findByText('原画师')
  fireEvent.click(category)
  fireEvent.click(category)
  await waitFor(() => expect(hear).toHaveBeenCalled())
  stop()
  const position_type = { code: '30030102', name: '原画师' }
  expect(hear.mock.calls).toEqual([[{ position_type, searchState: { isSeach: false } }]])
})

testDamagedReplies('position_category', answer => openPage('PositionTypeChooser', { answer }))
