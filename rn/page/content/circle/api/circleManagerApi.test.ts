/*
 * Walks two circles through closing and reopening in one sequence, where each step relies on the
 * status that the step before left behind.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import {
  applyCompanyOpenApi,
  getCompanyCirclesApi,
  switchCircleStatusApi,
  switchInternCircleStatusApi,
} from '@/page/content/circle/api/circleManagerApi'

test('who looks after a circle closes it and opens it again, and nobody else does', async () => {
  startHost()
  const states = async () => {
    const { data } = (await getCompanyCirclesApi({})) as { data?: { status: number }[] }
    return data?.map(({ status }) => status)
  }
  expect(await states()).toEqual([1, 1])
  await switchCircleStatusApi({ webcid: 302, status: 0 })
  await switchInternCircleStatusApi({ status: 0 })
  expect(await states()).toEqual([0, 0])
  // The company's circle comes back through an application, the intern circle through the same
  // switch that closed it.
  await applyCompanyOpenApi({ webcid: 302 })
  await switchInternCircleStatusApi({ status: 1 })
  expect(await states()).toEqual([1, 1])
  await expect(switchCircleStatusApi({ webcid: 301, status: 0 })).rejects.toMatchObject({ err_code: 403 })
})
