/*
 * Exercises the job routes through whole requests and looks only at the replies. Most tests read a
 * list or preference, change something by another request, and read again. All requests go through
 * ask, which speaks for member 1001 unless told otherwise.
 */
import { beforeEach, expect, test } from 'vitest'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { createApi } from '../api'

let api: ReturnType<typeof createApi>
// Tests close jobs, refuse them and save preferences, so each begins with an api of its own.
beforeEach(() => {
  api = createApi()
})

async function ask<Fields>(path: string, params: object = {}, method = 'GET', u = 1001) {
  // The parameters come last and can replace the defaults. A POST carries them in the query as
  // well; no body is sent.
  const query = new URLSearchParams({ u: String(u), access_token: `session-${u}`, version: '6.8.0', ...params })
  const response = await api.request(`/${path}?${query}`, { method })
  return response.json() as Promise<Fields & { result: string; error_msg?: string }>
}

/**
 * The count of 200 is there to get the whole list in one reply; a test of paging overrides it.
 */
const list = async (params: object = {}) =>
  (await ask<{ data: JobCardRecord[] }>('open/job/v3/recommend_list', { count: 200, ...params })).data

// Each row pairs a query with a test on the card that must pick the same jobs. The salary row
// reads the upper figure: "30k-45k/月" yields 45 and fits, while pay by the day does not match the
// pattern and gives NaN, which never fits.
test.each<[object, (job: JobCardRecord) => unknown]>([
  [{ level_three_position: '产品经理' }, job => job.position?.includes('产品经理')],
  [{ cities: '北京|全部,辽宁|朝阳' }, job => job.province === '北京' || job.province === '辽宁'],
  [{ cities: '辽宁|沈阳,浙江|杭州' }, job => job.city === '杭州'],
  [{ degree: '1,2' }, job => ['本科', '硕士'].includes(job.degree ?? '')],
  [{ work_time: 1 }, job => job.worktime === '应届生'],
  [{ pf: '金融业' }, job => job.company === '芦灯科技'],
  [{ stage_id: 1 }, job => job.company_stage === '未融资'],
  [{ people_id: 5 }, job => job.company_scale === '1000-9999人'],
  [{ salary_min: 45_000, salary_max: 1_000_000 }, job => Number(/-(\d+)k/.exec(job.salary_info ?? '')?.[1]) >= 45],
])('jobs that were asked for with %o are all that come', async (params, fits) => {
  const all = await list()
  const found = await list(params)
  // Without this, a filter that finds nothing would pass wherever its test fits nothing either.
  expect(found.length).toBeGreaterThan(0)
  // Comparing the ids as lists also checks that filtering keeps the order.
  expect(found.map(({ id }) => id)).toEqual(all.filter(fits).map(({ id }) => id))
})

test('the next page begins behind the last job, also when that was refused meanwhile', async () => {
  const all = await list()
  // These are the tenth and eleventh jobs: the end of a first page of 10 and the start of the
  // second.
  const [last, next] = all.slice(9)
  await ask('web/sdk/jobs/set_jobs_negative_feedback', { ejid: all[0]?.ejid })
  // With the first job refused, all others move up by one. Skipping 10 would now begin at the
  // twelfth job and miss the eleventh; start_id prevents that.
  const rest = await list({ page: 1, count: 10, start_id: last?.id })
  expect(rest[0]?.id).toBe(next?.id)
  expect((await list()).map(({ id }) => id)).not.toContain(all[0]?.id)
})

test('whoever closes a job of theirs takes it out of the lists, and nobody else can', async () => {
  const [first] = await list()
  const params = { ejid: first?.ejid }
  // Member 1001 does not own this job, while 1003 does, so the same request succeeds below.
  expect(await ask('web/sdk/jobs/job/close', params, 'POST')).toMatchObject({ result: 'error' })
  await ask('web/sdk/jobs/job/close', params, 'POST', 1003)
  expect((await list()).map(({ id }) => id)).not.toContain(first?.id)
  await ask('web/sdk/jobs/job/reopen', params, 'POST', 1003)
  expect((await list())[0]?.id).toBe(first?.id)
})

test('a preference that is saved replaces the old one, unless it is merged into it', async () => {
  const save = (infos: object, further = {}) =>
    ask('open/job/v3/preference/opportunity', { infos: JSON.stringify(infos), ...further })
  const read = () => ask<HuntingPreference>('open/job/v3/preference/opportunity/info_v2')

  await save({ hunt_state: 3 }, { merge_info: true })
  expect(await read()).toMatchObject({ hunt_state: { id: 3 }, position_info: ['产品经理'] })
  // Without merge_info the positions saved before are dropped, yet the hunt state of 3 survives.
  await save({ address_info: [{ province: '浙江', city: '杭州' }] })
  const { hunt_state, position_info, address_info } = await read()
  expect({ hunt_state, position_info }).toMatchObject({ hunt_state: { id: 3 }, position_info: undefined })
  expect(address_info).toHaveLength(1)
})

test('who was refused for the resume can send it once it has changed', async () => {
  const send = () => ask('web/sdk/jobs/job/send_resume', { ejid: 'job-62019' }, 'POST')
  // The first sending only sets up the refusal; its reply is not checked.
  await send()
  expect(await send()).toMatchObject({ result: 'error', missing_code: 9897 })
  await ask('web/profile/my_resume_edit/upload')
  expect(await send()).toMatchObject({ result: 'ok' })
})
