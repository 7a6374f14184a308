/*
 * Pins down the radar and the nest, from the small functions that read their data up to whole
 * pages run against a test host. The tables and the day and tab tests call functions directly with
 * hand-made values. The page tests open a screen, replace chosen replies through `answer`, tap by
 * visible text and then look at what the host holds: its pages, toast and log entries. Answers
 * arrive asynchronously, so these tests wait with `findBy…` or `expect.poll` before they tap or
 * compare.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { startsDay } from '@/page/network/radar/DayTimeline'
import { hotHiringPerson } from '@/page/network/radar/hotHiringPerson'
import { noTabs, withAnswer, withSubTab, withTab } from '@/page/network/radar/levelTabs'
import { getNestCardKind, radarItem } from '@/page/network/radar/RadarItem'
import { useRadarEnter } from '@/page/network/radar/radarEntries'
import { completeTab, DEFAULT_SENIOR_HOT_HIRING_SUB_TABS } from '@/page/network/radar/radarTabKinds'

// Each call pairs the path of a list with a way to open the screen that goes with it, so that the
// helper can supply the answers.
testDamagedReplies('radar_v2/list', answer => openPage('NetworkRadar', { answer }))
testDamagedReplies('radar_v5/list', answer => openPage('NetworkNest', { answer }))

// A `hire` of 0 means referral although it is falsy, while an empty string counts like a missing
// one. A `hire_type` of '1' is not enough by itself: it gives referral in the rows that also carry
// a `type`, and hiring where it stands alone.
test.each([
  [{ hire: 0 }, 'referral'],
  [{ hire: 0, hire_type: '1' }, 'referral'],
  [{ hire: '', hire_type: '0' }, 'hiring'],
  [{ hire_type: '1', type: 'company_hiring' }, 'referral'],
  [{ hire_type: '1', card_type: '', type: 'referral' }, 'referral'],
  [{ hire_type: '1' }, 'hiring'],
  [{}, 'hiring'],
])('somebody with %j is there for: %s', (item, kind) => expect(getNestCardKind(radarItem(item) ?? {})).toBe(kind))

// The two ids fill in for one another: a `uid` of '0' counts as none, so `id` 5 becomes both.
// Strings turn into numbers, `real_name` wins over `name`, and an empty record gives zeros and
// empty strings, not undefined.
test.each([
  [{ id: 123 }, { uid: 123, id: 123, ktid: '123', name: '' }],
  [
    { uid: '0', id: 5 },
    { uid: 5, id: 5 },
  ],
  [
    { uid: '7', ktid: 'kt-7', name: '甲', real_name: '乙' },
    { uid: 7, id: 7, ktid: 'kt-7', name: '乙' },
  ],
  [{}, { uid: 0, id: 0, ktid: '', name: '' }],
])('%j is named in full', (item, person) => expect(hotHiringPerson(item)).toMatchObject(person))

// An own text of a spring tab moves to `industry_text`, since `text` is fixed there: '互联网' becomes
// the industry below '春招HR'. An empty sub tab list is filled like a missing one, and a tab of
// another kind passes unchanged.
test.each([
  [{ type: 'spring_hr' }, { text: '春招HR', industry_text: '全部行业', position_id: 'spring_hr' }],
  [
    { type: 'spring_hr', text: '互联网' },
    { text: '春招HR', industry_text: '互联网' },
  ],
  [{ type: 'senior_hot_hiring', sub_tab_list: [] }, { sub_tab_list: DEFAULT_SENIOR_HOT_HIRING_SUB_TABS }],
  [
    { type: 'all', text: '推荐' },
    { type: 'all', text: '推荐' },
  ],
])('the tab %j is completed', (tab, complete) => expect(completeTab(tab)).toMatchObject(complete))

// Row 3 is a full day before noon, while row 2 is still 10:00 on the same day as row 1, so only
// row 3 differs from its neighbour.
test('a day begins where the one above ends, but never at the first row', () => {
  // Built in local time and at noon, so that going back two hours stays within the day in whatever
  // zone the test runs.
  const noon = new Date(2027, 0, 2, 12).getTime() / 1000
  const times = [noon, noon - 3600, noon - 7200, noon - 86_400, undefined, noon]
  const starts = times.map((publish_time, index) =>
    startsDay({ index, publish_time, prev_publish_time: times[index - 1] }),
  )
  // The first and last rows have the same time and none before it. Their index alone makes one
  // false and the other true. A row without a time begins no day.
  expect(starts).toEqual([false, false, false, true, false, true])
  // So many seconds lie beyond what a Date can hold. The answer has to be false, not an exception.
  expect(startsDay({ index: 1, publish_time: 1e21 })).toBe(false)
})

/**
 * Builds a tab from the marks of its sub tabs: level(0, 1) has two, of which the server opens the
 * second.
 */
const level = (...selected: number[]) => ({ sub_tab_list: selected.map(selected => ({ selected })) })

test('tabs that load anew keep what the member has chosen, as long as that exists', () => {
  // The third tab is marked but none of its four sub tabs is, hence [2, 0] after the first answer.
  const tab_list = [level(0, 1), { dot: 1 }, { selected: 1, ...level(0, 0, 0, 0) }]
  let state = withAnswer(noTabs, { tab_list })
  expect([state.active_index, state.active_sub_index]).toEqual([2, 0])
  // Sub tab 3 is chosen below tab 2 before tab 0 opens. Tab 0 then shows its own marked sub tab,
  // 1, and the dot of the unopened tab 1 stays.
  state = withTab(withSubTab(state, 3), 0)
  expect([state.active_sub_index, state.tabs[1]?.dot]).toEqual([1, 1])
  expect(withTab(state, 1).tabs[1]?.dot).toBe(0)

  // The choice is kept for each tab: back on tab 2, sub tab 3 is active again although the new
  // answer marks none.
  expect(withTab(withAnswer(state, { tab_list }), 2).active_sub_index, 'after a reload').toBe(3)
  // The very same object must come back, not an equal copy.
  expect(withAnswer(state), 'after one that failed').toBe(state)
  expect(withAnswer(state, { is_position: 1 }), 'after one without any').toMatchObject({ tabs: [], is_position: 1 })
  // Tab 2 now has two sub tabs, so the remembered 3 is gone and the marked 1 takes its place. Tab
  // 0 was open and stays open.
  const fewer = withAnswer(state, { tab_list: [{}, {}, level(0, 1)] })
  expect([fewer.active_index, withTab(fewer, 2).active_sub_index], 'after one with fewer').toEqual([0, 1])
})

test('tabs that failed at first are there with the next load', () => {
  // A failure still sets `init`, but with no tabs there is no choice to protect, so the next
  // answer may pick tab 1.
  const failed = withAnswer(noTabs)
  expect([failed.init, failed.active_index]).toEqual([true, 0])
  expect(withAnswer(failed, { tab_list: [{}, { selected: 1 }] }).active_index).toBe(1)
})

test('the jobs of somebody who hires, and a guide to the tab where they stand', async () => {
  const nest = await openPage('NetworkNest')
  const jobs = (await nest.findAllByText('正在招人，看看职位'))[0] as HTMLElement
  // Two taps in a row must open one page: the list of targets below holds a single job page.
  fireEvent.click(jobs)
  fireEvent.click(jobs)
  expect((await nest.openTop()).host.pages.pages.map(({ target }) => target)).toEqual([
    'NetworkNest',
    'ProfileJobShowCaseList',
  ])

  fireEvent.click(nest.getByRole('tab', { name: '推荐' }))
  await nest.findByText('优先看到新发现的人')
  expect(nest.queryByText(/^\d{4}-\d\d-\d\d$/), 'guides begin no day').toBeNull()
  fireEvent.click(nest.getByText('有人在招高端职位'))
  await nest.findAllByText('正在招人，看看职位')
  fireEvent.click(nest.getByRole('tab', { name: '可内推' }))
  await nest.findAllByText('可以内推，看看职位')

  fireEvent.click(nest.getByRole('tab', { name: '春招HR' }))
  await nest.findByText('互联网')
})

test.each([
  ['NetworkRadar', '校友'],
  ['NetworkNest', '高端热招'],
])('whoever tries the people of %s again gets its tabs, too', async (screen, tab) => {
  // Read anew at each request, so changing it later lets the following ones through. Until then
  // every path fails, the tabs as well as the people.
  let fails = true
  const answer = (_path: string, reply: unknown) => (fails ? { result: 'error', error_msg: '稍后再试' } : reply)
  const page = await openPage(screen, { answer })
  const retry = await page.findByText('点击重试')
  fails = false
  fireEvent.click(retry)
  await page.findByRole('tab', { name: tab })
})

test('of two answers about an entry the one that was asked for last counts', async () => {
  // Collects the resolvers in the order of the requests, so the test decides which one is answered
  // first.
  const answers: ((reply: object) => void)[] = []
  startHost({ answer: () => new Promise(resolve => answers.push(resolve)) })
  const { result } = renderHook(useRadarEnter, { wrapper: inPage() })
  const loads = [result.current.loadData(), result.current.loadData()]
  // Both requests have to be out first. Otherwise `answers[place]?.` would skip a missing one
  // silently and its load would never end.
  await expect.poll(() => answers).toHaveLength(2)
  for (const [place, title] of [
    [1, '新发现'],
    [0, '旧发现'],
  ] as const) {
    // The newer request is answered first and the older one after it, which must not overwrite the
    // title.
    answers[place]?.({ result: 'ok', title })
    await act(() => loads[place])
  }
  expect(result.current.data.title).toBe('新发现')
})

test.each([
  ['the member centre', undefined, /uh_memlist\?fr=network_radar&is_mem_pop=1$/],
  ['the profile once the server agrees', { ret: 0, trackable_token: 'opened' }, /ContactDetail/],
])('the news of a locked person lead to %s', async (_where, unlocked, target) => {
  const page = await openPage('NetworkRadar', {
    // Where `unlocked` is undefined the usual reply passes through. An object replaces the reply
    // to the unlocking request alone.
    answer: (path, reply) => (path.includes('unlock_tag_page_user') && unlocked) || reply,
  })
  fireEvent.click((await page.findAllByText('骆西'))[0] as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toMatch(target)
})

test.each([
  ['refused', 1, { result: 'ok', ret: 1 }],
  ['lost', 0, { result: 'error', error_msg: '稍后再试' }],
])('a wish to open a locked person that is %s leaves so many records: %i', async (_how, records, answered) => {
  const page = await openPage('NetworkNest', {
    answer: (path, reply) => (path.includes('unlock_tag_page_user') ? answered : reply),
  })
  fireEvent.click((await page.findAllByText('骆西'))[0] as HTMLElement)
  const { log, overlays, pages } = page.host
  // Waits until the attempt has ended in a toast or the member centre. Without this, zero records
  // would be found before anything had happened.
  await expect.poll(() => overlays.toast?.text ?? pages.front?.target).toMatch(/稍后再试|uh_memlist/)
  await expect
    .poll(() => log.entries.filter(({ title }) => title === 'network_radar_person_click'))
    .toHaveLength(records)
})
