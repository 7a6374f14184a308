/*
 * Follows the switch for sharing a job from its appearance to the request that is sent. The job is
 * opened, set to go on, switched and saved, past the popup about other jobs.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'

test('who says that a job goes on decides whether others read of it', async () => {
  const form = await openPage('EditWorkExp?id=10013')
  const { overlays, log } = form.host
  await form.findByText('删除这段经历')
  // Not there until 至今 is picked as the end.
  expect(form.queryByText('同步到动态')).toBeNull()

  fireEvent.click(form.getByLabelText(/^离职时间/))
  await waitFor(() => expect(overlays.shown).toHaveLength(1))
  const [picker] = overlays.shown
  if (picker?.kind !== 'picker') throw new Error('No picker')
  overlays.close(picker, () => picker.onPick([0], ['至今']))
  fireEvent.click(await form.findByLabelText('同步到动态'))

  fireEvent.click(form.getByText('保存'))
  await form.findByText('请先将之前经历设置结束时间')
  // Time passes so that the second press counts as one of its own and goes on past the popup.
  passTime(1000)
  fireEvent.click(form.getByText('保存'))
  const saved = () => log.entries.find(({ title }) => title.includes('update_bg'))?.detail
  await expect.poll(saved).toMatchObject({ body: expect.stringContaining('no_feed=1') })
})
