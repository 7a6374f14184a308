/*
 * Taps through the reason sheet as a member would and checks which reasons and which views it asks
 * for.
 */
import { inPage } from '@test/inPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { JobFeedbackReasonSheet } from '@/page/job/feedback/JobFeedbackReasonSheet'

test('a reason is what it is about and what is wrong with that, or the member’s own', () => {
  const changeShowType = vi.fn()
  const onSelectClick = vi.fn()
  // One option of each kind: with choices, without any, and code '0' for the member's own words.
  const configOptions = [
    { code: '1', text: '薪资', field: 'salary_str', mismatch: '薪资', choices: ['太低', '不清楚'] },
    { code: '2', text: '公司', mismatch: '不想去这家公司' },
    { code: '0', text: '其他' },
  ]
  render(
    <JobFeedbackReasonSheet
      data={{ salary_str: '20k' }}
      configOptions={configOptions}
      changeShowType={changeShowType}
      onSelectClick={onSelectClick}
    />,
    { wrapper: inPage() },
  )
  expect(screen.queryByText('20k')).not.toBeNull()
  // '薪资' has choices, so a tap on its title sends nothing. The second '太低' is the double tap that
  // must not send the reason twice.
  for (const text of ['薪资', '太低', '太低', '公司', '其他']) fireEvent.click(screen.getByText(text))
  fireEvent.click(screen.getByLabelText('关闭'))
  expect(onSelectClick.mock.calls).toEqual([
    [{ text: '薪资太低' }, configOptions[0]],
    [{ text: '不想去这家公司' }, configOptions[1]],
  ])
  expect(changeShowType.mock.calls).toEqual([[2], [0]])
})
