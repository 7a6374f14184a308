/*
 * Withdraws impressions from both sides: on the viewer's own page, 1001, and on that of a friend,
 * 1008. Both cases go through the question, the toast and the loss of one row.
 */
import { answerHost } from '@test/answerHost'
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each([
  ['1001', '确定要删除唐小满给你添加的所有印象吗？', '删除成功'],
  ['1008', '确定要删除你给唐小满添加的所有印象吗？', '提交成功'],
])('impressions of or by oneself can be withdrawn: %s', async (dstu, question, answer) => {
  const page = await openPage(`FriendCommentListPage?dstu=${dstu}`)
  await page.findAllByText('印象')
  // It brings the name for the question.
  await expect.poll(() => page.host.log.entries.some(({ title }) => title.endsWith('/profile/basic'))).toBe(true)
  // The log shows that the basic data was asked for; this lets the answers arrive before the
  // button is pressed.
  await hostAnswers()
  // ImpressionRow shows 印象 as its time, so one row less means one match less.
  const before = page.getAllByText('印象').length
  // What somebody thought of the viewer is gone, which changes nothing on another's page.
  if (dstu !== '1001') page.host.raise('action.to.webview', { action: 'impression_tag_changed', data: { uid: 1009 } })
  fireEvent.click(page.getAllByRole('button', { name: '删除' })[0] as HTMLElement)
  expect(await answerHost(page.host)).toMatchObject({ message: question })
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe(answer))
  await waitFor(() => expect(page.queryAllByText('印象')).toHaveLength(before - 1))
})
