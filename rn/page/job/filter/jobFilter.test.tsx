/*
 * Checks the job filter from its plain functions up to the dialog. Tables of cases cover the query
 * and the salary slider, and the later tests open the dialog on a page with a store of their own.
 * They follow a choice from a tap through closing, confirming and clearing, count what is redrawn
 * while the slider moves, and try a retry after a failed load.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { runInAction } from 'mobx'
import { createRef } from 'react'
import { expect, test } from 'vitest'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import { JobFilterOptionModal } from '@/page/job/filter/JobFilterOptionModal'
import { type JobFilterValues, noJobFilter, toJobQuery } from '@/page/job/filter/JobFilterValues'

/**
 * Without a chosen industry these four are sent as empty strings, not as '全部'.
 */
const noIndustry = { pf: '', mj: '', profession: '', major: '' }

test.each<[string, Partial<JobFilterValues>, object]>([
  [
    'nothing',
    {},
    { province: '全部', city: '全部', salary: '全部', work_times: '全部', sortby: 'default', ...noIndustry },
  ],
  ['a recommended city', { city: '深圳' }, { province: '深圳', city: '全部' }],
  ['the rest of a province', { province: '浙江', city: '其它' }, { province: '浙江', city: '全部' }],
  ['several kinds', { work_times: ['1-3年', '3-5年'] }, { work_times: '1-3年,3-5年' }],
  [
    'a whole industry',
    { pf: '01', profession: 'IT/互联网', mj: '全部', major: '全部' },
    { pf: '01', profession: 'IT/互联网', mj: '', major: '' },
  ],
])('a list is asked for %s', (_, chosen, query) => {
  // Only the fields named in a row are compared, so each row lists just what it is about.
  expect(toJobQuery({ ...noJobFilter, ...chosen })).toMatchObject(query)
})

test.each([
  [[1, 260], [1, 20], '20k以下', 1],
  [[1, 260], [30, 260], '30k以上', 5],
  [[100, 120], [100, 150], '100k~150k', 10],
  [[7, 15], [7, 15], '7k~15k', 1],
] as const)('a slider that moves from %j to %j says %s, in steps of %d', (from, to, text, step) => {
  const store = new JobFilterModalStore()
  // The starting range is written straight into the fields, so that the only call to the method is
  // the one being checked.
  runInAction(() => Object.assign(store, { modal_salary_low: from[0], modal_salary_high: from[1] }))
  store.updateSalaryByRange(to[0], to[1])
  expect([store.modal_salary_text, store.modal_salary_step]).toEqual([text, step])
})

/**
 * Opens the dialog and collects in `queries` each query that it hands out, so the length of that
 * list tells how often a choice took effect.
 */
async function openModal() {
  const store = new JobFilterModalStore()
  const modal = createRef<OverlayHandle>()
  const queries: ReturnType<typeof toJobQuery>[] = []
  const page = await openPage(
    <JobFilterOptionModal ref={modal} dataStore={store} onChange={query => queries.push(query)} />,
  )
  const show = async () => {
    store.openModal('position')
    modal.current?.show()
    // The salary chip appears only after the options have come. Tapping before that would find
    // nothing.
    await page.findByText('7k~15k')
  }
  await show()
  return { store, page, queries, show }
}

test('a thumb under a finger draws its text, not the dialog around it', async () => {
  const { store, page } = await openModal()
  // The chips have let go of theirs by now.
  await act(() => store.updateSalaryByRange(1, 20))
  const renders = await countRenders(() => store.updateSalaryByRange(1, 21))
  // This throws when the text is missing, so it proves that the new salary was drawn.
  page.getByText('21k以下')
  expect(renders).toHaveProperty('SalaryText')
  for (const still of ['JobFilterOptionModal', 'PositionFilter', 'PopupModal', 'SalaryChips']) {
    expect(renders).not.toHaveProperty(still)
  }
})

test('what was chosen counts once it is confirmed, and is cleared at once', async () => {
  const { store, page, queries, show } = await openModal()
  fireEvent.click(page.getByText('7k~15k'))
  fireEvent.click(page.getByText('本科'))
  fireEvent.click(page.getByLabelText('关闭弹窗'))
  // Closing without confirming puts the salary back to '全部' and sends no query.
  expect([store.modal_salary_text, queries]).toEqual(['全部', []])
  // The chips do not vanish in the same moment as the tap, so the test waits for them to go before
  // it opens the dialog again.
  await expect.poll(() => page.queryByText('本科')).toBeNull()

  await show()
  fireEvent.click(page.getByText('本科'))
  fireEvent.click(page.getByText('确定'))
  // The salary tapped in the first round is gone, and only the degree of this round is asked for.
  expect(queries).toMatchObject([{ salary: '全部', degree: '本科' }])
  expect(store.tab_data[1]).toMatchObject({ name: '职位要求·1', active: true })
  await expect.poll(() => page.queryByText('本科')).toBeNull()

  await show()
  fireEvent.click(page.getByText('清空条件'))
  // Clearing sends the second query by itself, with no tap on '确定'.
  expect(queries[1]).toMatchObject({ degree: '全部' })
  expect(store.tab_data[1]).toMatchObject({ name: '职位要求', active: false })
})

test('options that did not come are asked for again, in the dialog', async () => {
  const store = new JobFilterModalStore()
  const modal = createRef<OverlayHandle>()
  const page = await openPage(<JobFilterOptionModal ref={modal} dataStore={store} onChange={() => {}} />, {
    mood: 'offline',
  })
  await act(() => {
    store.openModal('locals')
    modal.current?.show()
  })
  const retry = await page.findByText('点击重试')
  // The connection comes back before the tap, so that the second request can succeed.
  page.host.switches.mood = 'normal'
  fireEvent.click(retry)
  await page.findByText('推荐城市')
})
