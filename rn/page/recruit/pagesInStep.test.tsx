/*
 * Checks that the workbench keeps in step with what happens in a page lying above it: a chat
 * begun, an applicant passed, a position published. `openAbove` draws the workbench first and
 * waits for its content, then has the host open the second page. The tests act in the upper page
 * and look for the result in the lower one, which is not opened again.
 */
import { passTime } from '@test/clock'
import { type OpenedPage, openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { jobFieldFilled } from '@/page/recruit/publish/data/fieldPages'

const account = 'recruiter'
const frontend = 'TalentBankDetail?group_name=前端&talent_total=45&user_group_id=72001'

/** The workbench, and another page above it. */
async function openAbove(target: string) {
  const tab = await openPage('RecruiterIndex', { account })
  await tab.findByText('投递 35')
  const [component, query = ''] = target.split('?')
  // The target is cut at its `?`: `TalentBankDetail?group_name=…` becomes the component and its
  // query, while `PublishJobForm` alone leaves an empty query.
  act(() => tab.host.open(`vornkelto://rct?component=${component}&${query}`))
  return { tab, above: await tab.openTop() }
}

const tap = async (page: OpenedPage, text: string) => {
  // Time is moved on first, so that a throttled button does not swallow this tap as a repeat of
  // the last one.
  passTime(1000)
  fireEvent.click((await page.findAllByText(text))[0] as HTMLElement)
}

test('a chat that begins in the talent bank goes on from the workbench', async () => {
  const { tab, above } = await openAbove(frontend)
  await above.findByText('林亦舒')
  // Counted before the tap, since the workbench may show some of these buttons already.
  // `queryAllByText` gives an empty list where there are none, so that 0 is a fair start.
  const begun = tab.queryAllByText('继续沟通').length
  await tap(above, '立即沟通')
  await expect.poll(() => tab.host.pages.front?.target).toMatch(/messagebox\?id=1501/)
  await vi.waitFor(() => expect(tab.getAllByText('继续沟通')).toHaveLength(begun + 1))
})

test('who passes in the slide list has left the workbench, and the next ones are there', async () => {
  const { tab, above } = await openAbove('ResumeSlideList')
  await tap(above, '通过初筛')
  // The new count is waited for first. The check for the missing name does not wait, and would
  // fail if it ran before the list had changed.
  await tab.findByText('待处理·34')
  expect(tab.queryByText('林亦舒')).toBeNull()
})

test('a position is in the workbench as soon as it is published', async () => {
  const { tab, above } = await openAbove('PublishJobForm')
  await above.findByText('发布')
  const params = {
    position: '版面设计师',
    position_type: '设计,视觉,视觉设计师',
    work_time: 3,
    degree: 1,
    salary_min: 15,
    salary_max: 25,
    salary_share: 14,
    industry: '0101',
    description: '把字排好。',
  }
  // One message fills all the fields, in place of a walk through the field pages. It carries the
  // `react_id` of the form that it is meant for.
  act(() => jobFieldFilled.send({ react_id: above.react_id, params }))
  await above.findByText('版面设计师')
  await tap(above, '发布')
  await vi.waitFor(() => expect(tab.host.overlays.toast?.text).toBe('发布成功'))
  await tap(tab, '全部职位')
  await tab.findByText('版面设计师')
})
