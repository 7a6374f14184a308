/*
 * Checks that `saveExpDate`, given just an id and two dates, changes those dates and leaves the
 * rest of the stored job as it was.
 */
import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { currentPage } from '@/core/page/currentPage'
import { saveExpDate } from '@/page/profile/edit/save/saveExpDate'

test('who saves the dates of a job alone changes nothing else of it', async () => {
  await openPage(null)
  const job = async () => (await getMyInfoPromise())?.work_exp?.find(({ id }) => id === 10011)
  const before = await job()
  // The job must have tags to begin with, else the comparison below could not show that they
  // survive.
  expect(before?.tags).not.toHaveLength(0)
  const dates = { start_date: '2018-3', end_date: '2020-3' }
  const page = { req: { component: 'Test' }, auth_info: { u: '', ...currentPage.auth_info } }
  await saveExpDate({ id: 10011, ...dates }, page)
  expect(await job()).toEqual({ ...before, ...dates })
})
