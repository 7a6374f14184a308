/*
 * Checks the rules of the career step and its store: where the page scrolls for a missing field,
 * what goes to the host, what becomes of late guesses and what comes back from storage.
 * `slowGuesses` holds each guess until the test releases it, so answers can arrive in another
 * order than the questions. The last test runs several stores on the same storage, so its steps
 * build on each other.
 */
import { hostAnswers } from '@test/hostAnswers'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { findMissing, registrationInfos } from '@/page/profile/register/careerRules'
import { IdentityMotion } from '@/page/profile/register/IdentityMotion'
import { ProfessionStore } from '@/page/profile/register/ProfessionStore'

const page = { auth_info: { u: '1002' } }
const motions = { working: new IdentityMotion(), resigned: new IdentityMotion(), student: new IdentityMotion() }

const full = {
  company: '鹿栈',
  profession: '互联网',
  position: '产品经理',
  lv3_name: '产品',
  first_work_time: '2020-3',
}
const studies = { school: '临江大学', department: '法学', degree: 1, start_date: '2021-9', end_date: '2025-6' }

// The numbers lie one row of 102 apart: 52, 154, 256, 358. 'end' stands for the bottom, 'here' for
// a fault without scrolling and undefined for a complete entry. Degree 0 is a valid choice, so a
// check for truthiness would refuse it.
test.each([
  ['working', {}, 52],
  ['working', { ...full, profession: '' }, 154],
  ['resigned', { company: '鹿栈', profession: '互联网' }, 256],
  ['working', { ...full, lv3_name: undefined }, 358],
  ['working', { ...full, first_work_time: undefined }, 'end'],
  ['working', full, undefined],
  ['student', { ...studies, degree: 77 }, 'here'],
  ['student', { ...studies, degree: 0 }, undefined],
] as const)('%s with %j: the page scrolls to %s', (identity, entry, place) => {
  expect(findMissing(identity, entry)).toBe(place)
})

test('the host hears codes, and none of what only the form needs', () => {
  // `positionId` and `ownChoices` must not turn up in the result, and '01,0101' has to become the
  // nested path of two codes.
  const entry = { ...full, cid: 301, professionId: '01,0101', positionId: 3, ownChoices: ['profession'] }
  expect(registrationInfos('resigned', entry, 'exp1')).toEqual({
    vbs: 'exp1',
    company: '鹿栈',
    cid: 301,
    position: '产品经理',
    lv3_name: '产品',
    first_work_time: '2020-3',
    pf2_path: [['01', '0101']],
    need_check_list: ['position', 'company'],
    with_login: 0,
    identity_type: 2,
  })
  // A student's school travels as the company and the department as the position.
  expect(registrationInfos('student', studies)).toMatchObject({
    company: '临江大学',
    position: '法学',
    identity_type: 4,
  })
})

/** Guesses come when the test says so. */
function slowGuesses() {
  // Keyed by company name; a second question for the same name would replace the first resolver.
  const waiting = new Map<string, (data: object) => void>()
  startHost({
    answer: (path, reply) =>
      path.includes('predict_profession_by_cname')
        ? new Promise(resolve => {
            const company = new URLSearchParams(path.split('?')[1]).get('company') ?? ''
            waiting.set(company, data => resolve({ result: 'ok', data }))
          })
        : reply,
  })
  return async (company: string, pf_lv1_name: string) => {
    // The store has to have asked before there is anything to answer.
    await expect.poll(() => waiting.get(company)).toBeDefined()
    waiting.get(company)?.({ pf_lv1_code: '02', pf_lv1_name })
    await hostAnswers()
  }
}

test('a guess that comes late changes neither a newer company, nor another identity, nor what was chosen', async () => {
  const guess = slowGuesses()
  const store = new ProfessionStore()
  void store.saveCompany({ id: 1, data: '甲' }, page)
  void store.saveCompany({ id: 2, data: '乙' }, page)
  expect(store.entry).toMatchObject({ cid: 2, company: '乙' })
  store.changeIdentity('resigned')
  // 乙 lands in `working`, for which it was asked, although `resigned` is shown by now. 甲 then
  // finds another company there and is dropped.
  await guess('乙', '金融')
  await guess('甲', '教育')
  expect(store.registerData).toMatchObject({ working: { profession: '金融', professionId: '02' }, resigned: {} })
  expect(store.entry.profession).toBeUndefined()

  store.changeIdentity('working')
  void store.saveCompany({ id: 3, data: '丙', checkFieldPass: true }, page)
  // Chosen while the guess for 丙 is still held back, so the guess must not replace it.
  store.saveProfession([
    { code: '01', name: 'IT互联网' },
    { code: '0103', name: '游戏' },
  ])
  await guess('丙', '金融')
  expect(store.entry).toMatchObject({ profession: '游戏', professionId: '01,0103', suspect_pass_list: ['company'] })
  const before = store.registerData
  // The same id ends the call before any change, which is why the very same object is expected.
  await store.saveCompany({ id: 3, data: '丙' }, page)
  expect(store.registerData).toBe(before)
})

test('what was entered comes back for the same member alone, and takes nothing back', async () => {
  const first = new ProfessionStore()
  const stop = first.keep(1002)
  // Goes to `working`; the next school goes to `student`, as each identity has its own entry.
  first.saveSchool('临江大学')
  first.changeIdentity('student')
  first.saveSchool('北野大学')
  stop()

  const again = new ProfessionStore()
  await again.init(motions, 1002)
  expect(again).toMatchObject({ identity: 'student', entry: { school: '北野大学' } })
  const fast = new ProfessionStore()
  const loaded = fast.init(motions, 1002)
  // A choice made while storage is being read wins over the stored identity, but the stored
  // entries still come in.
  fast.changeIdentity('resigned')
  await loaded
  expect(fast).toMatchObject({ identity: 'resigned', registerData: { student: { school: '北野大学' } } })
  const other = new ProfessionStore()
  await other.init(motions, 1003)
  expect(other).toMatchObject({ identity: 'working', entry: {} })
})
