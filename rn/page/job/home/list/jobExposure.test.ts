/*
 * Drives the exposure tracker with a real list store and a fake ping, then checks which jobs are
 * reported and at which place. A table of addresses covers the logo status separately.
 */
import { openPage } from '@test/openPage'
import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { JobListStore } from '@/page/job/home/JobListStore'
import { JobExposure, logoStatus } from '@/page/job/home/list/jobExposure'

const jobs = ['a', 'b', 'c'].map(ejid => ({ ejid }))

test('each job is reported once where it stands, and again after the list was loaded anew', async () => {
  await openPage(null)
  const ping = vi.fn()
  const list = new JobListStore('sid')
  const exposure = new JobExposure(list, ping, 'sid')
  const stop = exposure.open()
  const see = (...places: number[]) => {
    const viewableItems = places.map(index => ({ item: jobs[index], index, key: '', isViewable: true }))
    exposure.onViewableItemsChanged({ viewableItems })
    const shown = ping.mock.calls.filter(([event]) => event === 'job_card_show')
    ping.mockClear()
    return shown.map(([, { ejid, page_position }]) => `${ejid}${page_position}`)
  }
  runInAction(() => (list.listData = jobs))
  expect(see(0, 1)).toEqual(['a0', 'b1'])
  // Job b was reported by the call before, so only c is new.
  expect(see(1, 2)).toEqual(['c2'])

  // Raising `firstPages` sets off the reaction, which forgets the seen jobs and reports b and c,
  // still in view, at their new places 0 and 1. The `see` below adds nothing and merely collects
  // those calls.
  runInAction(() => Object.assign(list, { listData: jobs.slice(1), firstPages: 1 }))
  expect(see(1, 2)).toEqual(['b0', 'c1'])
  stop()
})

test.each([
  ['https://a.example/default.PNG', 'default'],
  ['https://a.example/logo.webp', ''],
  ['https://a.example/logo', 'error'],
  [undefined, 'error'],
])('the logo %s counts as "%s"', (logo, status) => {
  expect(logoStatus(logo)).toBe(status)
})
