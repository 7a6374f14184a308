/*
 * Exercises the wheels, the suggestion pages, the check of dates and the broadcasts of saved jobs
 * by way of the native module they call. Functions of KeltoNative are replaced by mocks, which
 * either answer at once in the place of a member or are read back to see what the host was sent.
 * Suggestions come the other way, as an event from the host.
 */
import { startHost } from '@test/startHost'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { showHomeTownPicker, showSexPicker } from '@/components/picker/choicePickers'
import { getSuggestionTypeId, showCompanySug, showSchoolSug } from '@/components/picker/suggestionPickers'
import { broadcastExpChange, openEditWorkExp } from '@/page/person/editExperience'
import { checkExpTime, showExpDateRangePicker, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'

/** The host's wheels, which answer at once. */
const pick = (choice: string) => {
  const wheels = vi.fn((_id: string, _options: string, answer: (choice: string) => void) => answer(choice))
  NativeModules.KeltoNative.showPickerEX = wheels
  // The options are read when asked for, so after a second opening the same function gives those
  // of the second.
  return () => JSON.parse(wheels.mock.lastCall?.[1] ?? '{}')
}

test('the years of studies are chosen together', () => {
  vi.setSystemTime(new Date('2026-05-20T12:00'))
  // The first wheel counts from 1970, so 46 is 2016; the second counts from the year chosen on the
  // first, so 4 below 2016 is 2020.
  const options = pick('46-4')
  const answer = vi.fn()
  showExpDateRangePicker(null, null, false, false, '1', answer)
  expect(answer).toHaveBeenCalledWith('2016-01', '2020-01')
  expect(options()).toMatchObject({ value: '56-0', subtitle: ['入学年份', '(预计)毕业年份'] })
  expect(options().data1['2026年'].at(-1)).toBe('2033年')
  // 1960 lies before the first year of the wheel, so its index is held at 0, which is 1970, and
  // 2020 stands 50 below that.
  showExpDateRangePicker('1960-09', '2020-06', false, false, '1', answer)
  expect(options().value).toBe('0-50')
})

test.each([
  ['cmd_clear', '{"province":"","city":""}'],
  ['浙江-杭州', '{"province":"浙江","city":"杭州"}'],
  ['浙江-', undefined],
  ['', null],
])('a home chosen as "%s" is %s', (choice, expected) => {
  pick(choice)
  const answer = vi.fn()
  expect(showHomeTownPicker('1', '浙江', '', answer)).toBe(true)
  // An expected undefined means no call at all, which differs from a call with null: a province
  // without a city is not answered, an empty choice is answered with null.
  expect(answer.mock.calls).toEqual(expected === undefined ? [] : [[expected]])
})

// The array and the object hold a text that would be a valid choice by itself, so a picker that
// converted its answer would be caught.
test.each<unknown>([7, ['46-4'], { choice: '46-4' }, null])('wheels that answer %j have chosen nothing', choice => {
  pick(choice as string)
  const answer = vi.fn()
  showExpDateRangePicker(null, null, false, false, '1', answer)
  showExpDateYearMonthPicker('1', '', false, false, false, answer)
  showSexPicker('1', ['男', '女'], 1, answer)
  expect(answer).not.toHaveBeenCalled()
})

test('an older host has a plain list, and editors of its own', () => {
  startHost({ without: ['showPickerEX', 'showCompanySug'] })
  const asked = { list: vi.fn(), add: vi.fn(), edit: vi.fn() }
  Object.assign(NativeModules.KeltoNative, { showPicker: asked.list, add_work_exp: asked.add, work_exp: asked.edit })
  showSexPicker('1', ['男', '女'], 1, vi.fn())
  // The id -1 goes to the host's function for a new job and is not passed on, while 12 goes to the
  // one for an existing job.
  openEditWorkExp(-1, { showTips: true })
  openEditWorkExp(12)
  expect(asked.list.mock.lastCall?.slice(0, 3)).toEqual(['1', ['男', '女'], 1])
  expect([asked.add.mock.calls, asked.edit.mock.calls]).toEqual([[[true]], [[12, true]]])
})

test.each([
  ['2020-05', '2021-01', false, null],
  ['2020-05', '2019-01', false, '入职开始时间不能大于离职时间'],
  ['2020-05', undefined, true, '请选择毕业时间'],
  ['2020-05', '2999-01', true, null],
])('dates from %s to %s, of studies %s: %s', (start, end, isEdu, expected) => {
  expect(checkExpTime(start, end, isEdu)).toBe(expected)
})

test('a page of suggestions answers whoever asked for its kind, once', async () => {
  const [unopened, company, school] = [vi.fn(), vi.fn(), vi.fn()]
  const choose = (data: object) =>
    DeviceEventEmitter.emit('action.to.webview', { data: JSON.stringify({ action: 'ProfileSearchSugChoose', data }) })
  // Both requests are for companies, so the later one takes the place of the first, and the second
  // company chosen below finds nobody waiting.
  showCompanySug('1', '', false, false, 'editor', unopened)
  showCompanySug('1', '', false, false, 'editor', company)
  showSchoolSug('1', '', 'editor', school)
  choose({ sug_type: 'school', text: '东滩大学', sid: 3 })
  choose({ sug_type: 'company', data: '鹿栈科技', id: 301 })
  choose({ sug_type: 'company', data: '白塔课堂' })
  await vi.waitFor(() => expect(company).toHaveBeenCalledOnce())
  expect(company).toHaveBeenCalledWith(null, expect.objectContaining({ title: '鹿栈科技', cid: 301 }))
  expect(school).toHaveBeenCalledWith(null, { title: '东滩大学', sid: 3, school_entry_censor_id: -1 })
  expect(unopened).not.toHaveBeenCalled()
  expect([getSuggestionTypeId('government'), getSuggestionTypeId('other')]).toEqual([100, 0])
})

test('a saved job is told three times, a new one without its id never', () => {
  const sent = vi.fn()
  NativeModules.KeltoNative.send_broadcast = sent
  broadcastExpChange({ id: -1, isWork: true })
  broadcastExpChange({ id: 5, isWork: true })
  // The list holds the calls of both broadcasts, so three names in all prove that the job with the
  // id -1 sent nothing.
  expect(sent.mock.calls.map(([name]) => name)).toEqual([
    'broadcast_to_webview',
    'Notification_MyselfUpdated',
    'NotiUserStatusChanged',
  ])
  expect(JSON.parse(sent.mock.calls[0]?.[1])).toEqual({ action: 'user_exp_changed', data: { id: 5, isWork: true } })
})
