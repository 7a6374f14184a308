/*
 * Checks what pages derive from a member's jobs, studies and chosen professions, partly on plain
 * objects and partly on records that went through the readers first. Results that depend on today
 * are tested at a fixed clock, which `goTo` sets before the call. The tables put cases on both
 * sides of a limit next to each other.
 */
import { expect, test, vi } from 'vitest'
import {
  getExpByPositionAndCompany,
  getExpStartAndEndDateFromUserInfo,
  getMaxDegree,
  getWorkExpBadTipItem,
  getWorkYears,
  getYearOld,
  isLastWorkExpDistanceGraduateTwoYear,
} from '@/core/member/experiences'
import { getMajorOrProfession, isGovernment, isProfessionValid, isStudent } from '@/core/member/professionPath'
import { readUserV3 } from '@/core/member/UserV3'
import { readWorkExp } from '@/core/member/WorkExp'

/**
 * A date and time without a zone is read as local time, so month ends and birthdays hold in any
 * time zone.
 */
const goTo = (time: string) => vi.setSystemTime(new Date(time))

// From 2019-03 to 2020-10 are 19 months: one year and 7 months, which rounds up to 2. The 17
// months of the first case leave 5 and stay at 1. An empty start counts as this month.
test.each<[string, string[], string | undefined]>([
  ['2020-08-15T12:00', ['2019-3', '2020-01'], '1年经验'],
  ['2020-10-31T23:00', ['2020-01', '2019-03'], '2年经验'],
  ['2020-10-01T00:00', ['2020-10'], '1年以内经验'],
  ['2020-10-01T00:00', [''], '1年以内经验'],
  ['2020-10-01T00:00', [], undefined],
])('at %s, jobs since %j are %s', (now, starts, expected) => {
  goTo(now)
  expect(getWorkYears(starts.map(start_date => ({ start_date })))).toBe(expected)
})

test.each([
  [[1, 9], '本科'],
  [[4, 7], '初中'],
  [[255, 3, 2], '博士'],
  [[255], undefined],
])('of the degrees %j the highest is %s', (degrees, expected) => {
  expect(getMaxDegree(degrees.map(degree => ({ degree })))).toBe(expected)
})

test('an age grows on the birthday', () => {
  goTo('2026-05-20T00:00')
  expect(['1996-05-20', '1996-5-21', '', '0000-00-00'].map(getYearOld)).toEqual([30, 29, undefined, undefined])
  // "0228" sorts before "0229", so the birthday is still to come: 27 - 1 = 26.
  goTo('2027-02-28T15:00')
  expect(getYearOld('2000-02-29')).toBe(26)
})

// A bare year or a January counts as 1 July. From there to August 2017 are 762 days, above the 730
// required, but to June only 701. Counted from January itself, the third case would pass.
test.each([
  ['2015', '2017-08', true],
  ['2015', '2017-6', false],
  ['2015-01', '2017-6', false],
  ['2015', '', false],
])('who finished in %s and began to work in "%s" waited for two years: %s', (end_date, start_date, expected) => {
  const member = {
    work_exp: [{ start_date }, { start_date: '2020-01' }].slice(0, 1),
    education: [{ end_date }],
  }
  expect(isLastWorkExpDistanceGraduateTwoYear(member)).toBe(expected)
})

test('a choice is read at its lowest level', () => {
  const it = { code: '01', name: 'IT互联网', level: 1 }
  const nested = [[it, { code: '0103', name: '软件', level: 2 }]]
  expect(getMajorOrProfession(nested)).toMatchObject({ code: '0103' })
  expect(getMajorOrProfession([it, { ...it, code: '0109', name: '其他', level: 2 }])).toEqual({})
  expect(getMajorOrProfession(nested, true)).toBe(it)
  // The arrow function matters: a bare `map` would hand the index over as the second argument.
  expect([[], null, undefined].map(choice => getMajorOrProfession(choice))).toEqual([{}, {}, {}])
})

test('older records say in another field what somebody does', () => {
  const student = [[{ code: '19', name: '学生' }]]
  // The second field counts only while the first is empty; a choice in the first wins over it.
  expect([isStudent(student), isStudent([], student), isStudent([[{ code: '01' }]], student)]).toEqual([
    true,
    true,
    false,
  ])
  expect([isGovernment([[{ code: '20', name: '政府/事业单位' }]]), isProfessionValid([], '19')]).toEqual([true, false])
})

test('dates, labels and jobs of a record from outside', () => {
  const user = readUserV3({
    work_exp: [
      null,
      {
        id: 1,
        company: '鹿栈科技',
        position: '架构师',
        start_date: '2020-1',
        end_date: '至今',
        cur: '1',
        tags: 'Go,,Rust',
      },
      { id: 2, position_ret: null, company_ret: true, work_desc_ret: 0 },
    ],
    education: 'none',
    profession2: [{ code: '01', level: 1 }],
  })
  expect(user).toMatchObject({
    profession2: [[{ code: '01' }]],
    work_exp: [{ id: 1, tags: ['Go', 'Rust'] }, { id: 2 }],
  })
  expect(getExpStartAndEndDateFromUserInfo(user)).toEqual({ start_date: '2020-1', end_date: '至今' })
  // The second job fails on both `position_ret` and `work_desc_ret`, and the position is named
  // because it is checked first. The first job has no check results, which is no refusal.
  expect(user?.work_exp?.map(getWorkExpBadTipItem)).toEqual(['', '职位'])
  // The company matches when the text asked for contains it, so the prefix "前" does no harm.
  expect(getExpByPositionAndCompany({ ...user, identity_type: 2 }, '架构师', '前鹿栈科技')).toMatchObject({ id: 1 })
})

test.each([0, '0', '0000-00', ''])('%j for a month means that there is none', start_date => {
  expect(readWorkExp({ start_date, end_date: '至今', tags: ['', 'SQL'] })).toEqual({
    start_date: '',
    end_date: '至今',
    tags: ['SQL'],
  })
})
