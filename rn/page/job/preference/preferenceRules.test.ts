/*
 * Checks the rules for places, asking, storing and merging, and then the wheel pickers against a
 * fake host. The rules are plain functions and are tested through tables of input and result. For
 * the pickers, `pick` installs wheels that answer immediately, so a test can look at the changed
 * preference right after the call. The last test removes the wheels and waits for the message
 * instead.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { addPlace, placeText } from '@/page/job/preference/places'
import { showLocationSugFn, showSalarySug } from '@/page/job/preference/preferencePickers'
import { infosOf, rebase } from '@/page/job/preference/preferenceRules'
import { reasonToAsk } from '@/page/job/preference/reasonToAsk'

/**
 * Turns "北京.朝阳" into a province and a city. "北京." gives an empty city, which is how a province
 * alone is written in these tables.
 */
const place = (text: string) => {
  const [province = '', city = ''] = text.split('.')
  return { province, city }
}
/**
 * The same options that `showLocationSugFn` passes to `addPlace`.
 */
const region = { atEnd: true, onlyInMunicipalities: true }

// Each row holds the places before, the one added, the result by default and the result with
// `region`. They differ where 广东.全部 meets 广东.深圳: by default the province replaces its city, with
// `region` both stay. In 北京, a municipality, the replacement happens either way.
test.each([
  ['北京.朝阳 北京.海淀', '北京.全部', '北京.全部', '北京.全部'],
  ['北京.全部', '北京.朝阳', '北京.朝阳', '北京.朝阳'],
  ['北京.其它', '北京.全部', '北京.其它', '北京.其它'],
  ['北京.朝阳', '北京.朝阳', '北京.朝阳', '北京.朝阳'],
  ['广东.深圳', '广东.全部', '广东.全部', '广东.深圳 广东.全部'],
  ['广东.深圳 广东.全部', '广东.深圳', '广东.深圳', '广东.深圳 广东.全部'],
  ['广东.深圳', '辽宁.朝阳', '辽宁.朝阳 广东.深圳', '广东.深圳 辽宁.朝阳'],
])('%s with %s is %s, and from the wheels %s', (before, added, expected, fromWheels) => {
  const places = before.split(' ').map(place)
  expect(addPlace(places, place(added))).toEqual(expected.split(' ').map(place))
  expect(addPlace(places, place(added), region)).toEqual(fromWheels.split(' ').map(place))
})

// 其他 and 其它 are different words and take different branches: the second counts as the whole
// province, the first is a city whose tag falls back to the province. Both end as "广东".
test.each([
  ['上海.上海', '上海'],
  ['北京.朝阳', '北京.朝阳'],
  ['北京.', '北京'],
  ['广东.', '广东'],
  ['广东.深圳', '深圳'],
  ['广东.其他', '广东'],
  ['广东.其它', '广东'],
])('the place %s is called %s', (given, expected) => expect(placeText(place(given))).toBe(expected))

// The times are offsets in seconds from now. Exactly 90 days is not yet old, because the
// comparison is strict; one second more gives 3.
test.each<[{ entrance_tip_type?: number; hunt_state_uptime?: number }, number | undefined]>([
  [{ entrance_tip_type: 2 }, 2],
  [{ entrance_tip_type: 4, hunt_state_uptime: -7_776_000 }, undefined],
  [{ hunt_state_uptime: -7_776_001 }, 3],
  [{}, undefined],
])('the state of the search is asked for: %o', ({ hunt_state_uptime, ...info }, expected) => {
  // The clock is fixed so that the test and `reasonToAsk` compute from the same moment; otherwise
  // the rows at the limit of 90 days could tip over.
  vi.setSystemTime(new Date('2026-05-20T12:00'))
  // Without an offset this is undefined, and spreading it adds no field.
  const age = hunt_state_uptime && { hunt_state_uptime: Date.now() / 1000 + hunt_state_uptime }
  expect(reasonToAsk({ ...info, ...age })).toBe(expected)
})

// An empty list of industries is sent as one empty entry unless `hideExpectIndustryEmpty` is set.
// A `stateId` of 0 counts as none, so with `saveModeExp` "1" it becomes 3, while 2 is kept.
test.each([
  [{}, { p_m_info: [{}] }],
  [{ hideExpectIndustryEmpty: true, stateId: 0 }, { p_m_info: [] }],
  [
    { stateId: 2, saveModeExp: '1' },
    { p_m_info: [{}], hunt_state: 2 },
  ],
  [
    { stateId: 0, saveModeExp: '1' },
    { p_m_info: [{}], hunt_state: 3 },
  ],
])('with %o is sent %o', (state, expected) => expect(infosOf({ p_m_info: [] }, state)).toEqual(expected))

test("a preference that another page has changed keeps both pages' changes", () => {
  const industry = (profession_code_v2: string) => ({ profession_code_v2 })
  const before = { position_info: ['产品经理', '运营'], p_m_info: [industry('01')], address_info: [place('北京.朝阳')] }
  // This page swaps 产品经理 for 设计师 and widens 北京.朝阳 to the whole of 北京, but leaves the industries
  // alone.
  const mine = { ...before, position_info: ['设计师', '运营'], address_info: [place('北京.全部')] }
  // Meanwhile the other page has added 编辑 and changed the industry, so both sides have touched the
  // positions.
  const now = { ...before, position_info: ['编辑', '产品经理', '运营'], p_m_info: [industry('02')] }
  // 设计师 leads as this page's addition, 产品经理 goes because this page removed it, and 编辑 and 运营
  // follow from the server. The untouched industries come from the server as well.
  expect(rebase(mine, before, now)).toMatchObject({
    position_info: ['设计师', '编辑', '运营'],
    p_m_info: [industry('02')],
    address_info: [place('北京.全部')],
  })
})

test('a list that the member has changed stays without marks when it is loaded again, and no other', () => {
  const marked = (text: string) => ({ ...place(text), is_from_profile: true })
  const stored = {
    address_info: [marked('北京.朝阳'), marked('广东.深圳')],
    position_info2: [{ name: '运营', is_from_profile: true }],
  }
  // The member has removed 广东.深圳, which also took the mark off 北京.朝阳. The positions are untouched
  // and keep theirs.
  const mine = { ...stored, address_info: [place('北京.朝阳')] }
  // `stored` is both the old and the present state, as when the same preference is loaded twice.
  // The mark that the server still has on 北京.朝阳 must not come back.
  const { address_info, position_info2 } = rebase(mine, stored, stored)
  expect({ address_info, position_info2 }).toEqual(mine)
})

/** The host's wheels, which answer at once. */
const pick = (choice: string) => {
  startHost()
  const wheels = vi.fn((_id: string, _options: string, answer: (choice: string) => void) => answer(choice))
  NativeModules.KeltoNative.showPickerEX = wheels
  // Reads the options of the last call, which reach the host as JSON. It is a function because the
  // wheels have not been opened yet when `pick` returns.
  return () => JSON.parse(wheels.mock.lastCall?.[1] ?? '{}')
}
const table = (value: string, ...below: string[]) => ({ value, childs: below.map(value => ({ value })) })
const constData = {
  salary: [table('10k', '11k', '13k', '15k'), table('12k', '15k', '18k')],
  location: [table('北京', '全部', '朝阳'), table('广东', '深圳')],
}

// The second column is the preset and the third the salary after the answer, which is "0-2" in
// each row. So the middle row opens at 12k and 15k, yet ends with 10k to 15k. A salary outside the
// table opens without a preset.
test.each([
  [undefined, '0-2', { salary_name: '10k-15k', salary_min: 10_000, salary_max: 15_000 }],
  [{ salary_min: 12_500, salary_max: 15_000 }, '1-0', { salary_name: '10k-15k', salary_min: 10_000 }],
  [{ salary_min: 90_000, salary_max: 95_000 }, undefined, {}],
])('with a salary of %o the wheels begin at %s', (salary_info, value, expected) => {
  const options = pick('0-2')
  const updateStateData = vi.fn()
  // No `constData` is passed below, so the picker has to go through this loader and start again
  // before the wheels open.
  const getZhaopinConstData = (use?: (loaded: { constData: typeof constData }) => void) => use?.({ constData })
  showSalarySug({ react_id: '1', jobWantedSettings: { salary_info }, updateStateData, getZhaopinConstData })
  expect(options().value).toBe(value)
  expect(updateStateData.mock.lastCall?.[0].jobWantedSettings.salary_info).toMatchObject(expected)
})

// Only the first answer is a place in the table, and 北京.全部 then replaces 北京.朝阳. The empty one and
// the one out of range leave the list as it was.
test.each([
  ['0-0', [place('北京.全部')]],
  ['', [place('北京.朝阳')]],
  ['7-1', [place('北京.朝阳')]],
])('the wheels of places answer "%s"', (choice, expected) => {
  pick(choice)
  const jobWantedSettings = { address_info: [place('北京.朝阳')] }
  const asking = { react_id: '1', jobWantedSettings, updateStateData() {}, constData, getZhaopinConstData() {} }
  showLocationSugFn(asking)
  // The input object itself is checked, since the picker writes into the record that it was given.
  expect(jobWantedSettings.address_info).toEqual(expected)
})

test('a host without wheels says where places and salaries are chosen', async () => {
  const { overlays } = startHost({ without: ['showPickerEX'] })
  const asking = { react_id: '1', jobWantedSettings: {}, updateStateData() {}, constData, getZhaopinConstData() {} }
  for (const show of [showLocationSugFn, showSalarySug]) {
    // Cleared for each picker, so that the second cannot pass on the message of the first.
    overlays.toast = undefined
    show(asking)
    await expect.poll(() => overlays.toast?.text).toBe('请在栖栖客户端中打开')
  }
})
