/*
 * Drives the page on which a target job is chosen, inside a test host. One test follows a choice
 * from typing to the message that tells of it, and the other opens the same page on damaged
 * replies to the job search.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Text } from '@/core/theme/Text'

test('a job that was found goes to whoever asked, and the page with it; another message leaves it open', async () => {
  const below = await openPage(<Text>匹配分析</Text>)
  const { host } = below
  host.open('TargetJobSearchPage')
  const page = await below.openTop()
  await page.findByText('选择目标职位')
  const field = page.getByRole('textbox')
  fireEvent.focus(field)
  await page.findByText('搜索目标职位')
  fireEvent.change(field, { target: { value: '产品' } })
  fireEvent.keyDown(field, { key: 'Enter' })
  await page.findByText('25k-38k·14薪')

  // A message with a different action goes first. The page has to be in front still once the host
  // rests, which shows that it does not close on just anything it hears.
  host.raise('action.to.webview', { action: 'member_job_matching_job_seen', data: {} })
  await hostRests()
  expect(host.pages.front?.react_id).toBe(page.react_id)
  passTime(1000)
  fireEvent.click(page.getByText('25k-38k·14薪'))
  await waitFor(() => expect(host.pages.front?.react_id).toBe(below.react_id))
  // Closing alone would not prove that the choice was told, so the job's title is looked for in
  // the logged message too.
  const told = JSON.stringify(host.log.entries.filter(({ title }) => title.includes('member_job_matching_job_chosen')))
  expect(told).toContain('产品经理')
})

testDamagedReplies('app/job_search', async answer => {
  const page = await openPage('TargetJobSearchPage', { answer })
  const field = page.getByRole('textbox')
  fireEvent.change(field, { target: { value: '产品' } })
  fireEvent.keyDown(field, { key: 'Enter' })
  return page
})
