/*
 * Exercises the job checks: which fault is told at which attempt, which row is red, what the
 * change records hold and when the question about the card is put. Many cases change a field or
 * two of one complete job, so the result can be traced to that change.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import type { WorkExp } from '@/core/member/WorkExp'
import { checkIfResetCardJudge } from '@/page/profile/edit/check/cardQuestions'
import { getEduExpChangeSet, getWorkExpChangeSet } from '@/page/profile/edit/check/changeSets'
import { checkFun, checkV2 } from '@/page/profile/edit/check/checkFun'
import { checkValue } from '@/page/profile/edit/check/checkValue'

/**
 * Breaks no rule of checkFun. It has neither cur nor judge, and its id is not 0, so as an old job
 * it can also lead to the card question.
 */
const full: WorkExp = {
  id: 1,
  company: '鹿栈科技',
  position: '架构师',
  start_date: '2019-3',
  end_date: '至今',
  profession: [[{ code: '01', name: '互联网', level: 1 }]],
  lv3_code: '100201',
  description: '写得少，删得多。',
}

// The two texts are the toasts expected with needCheckFull false and then true; undefined in both
// means that the job may be saved. In the last case the missing position comes first and is not
// told at the first attempt, so the missing lv3_code, which would be told if it stood alone, stays
// silent as well.
test.each<[string, Partial<WorkExp>, string | undefined, string | undefined]>([
  ['all there', {}, undefined, undefined],
  ['no company', { company: '' }, undefined, '请输入公司名称'],
  ['a long company', { company: '长'.repeat(41) }, '公司/单位名称最多40字', '公司/单位名称最多40字'],
  ['the wrong order of dates', { end_date: '2018-12' }, '入职时间不能大于离职时间', '入职时间不能大于离职时间'],
  ['an end to come', { end_date: '2999-1' }, '离职时间不能大于当前时间', '离职时间不能大于当前时间'],
  ['neither text nor skill', { description: '' }, '请选择技能标签', '请选择技能标签'],
  ['the first of two faults', { position: '', lv3_code: '' }, undefined, '请输入职位名称'],
])('a job with %s', async (_, change, firstSays, thenSays) => {
  const exp = { ...full, ...change }
  const isRight = !firstSays && !thenSays
  for (const [needCheckFull, says] of [
    [false, firstSays],
    [true, thenSays],
  ] as const) {
    const { overlays } = startHost()
    expect(checkFun({ exp, needCheckFull })).toBe(isRight)
    await expect.poll(() => overlays.toast?.text).toBe(says)
  }
})

test('a guide names what it asks for', () => {
  // Only the company is there: asking for it alone passes, an empty list asks for nothing, and
  // without a list the check fails, first at profession.
  const exp = { company: '鹿栈科技' }
  expect([checkV2({ exp }, null, ['company']), checkV2({ exp }, null, []), checkV2({ exp })]).toEqual([
    true,
    true,
    false,
  ])
  expect(() => checkFun({ exp }, 'company' as never)).toThrow('不能是:string')
})

test('only the first missing row is red', () => {
  const isRed = (key: string, change: object) =>
    checkValue({ key, exp: { ...full, ...change }, getSelectedTags: () => [] })
  expect(isRed('position', { position: '' })).toBe(true)
  // The end_date row comes before position, so position is not red until that date is filled.
  expect(isRed('position', { position: '', end_date: '' })).toBe(false)
  expect(isRed('tag', { description: '' })).toBe(true)
})

test('the records tell what was changed and what is empty', () => {
  // The new profession is expected to count as changed and as empty at once.
  const exp = { ...full, company: '白塔', profession: [[{ code: '0109', name: '其他', level: 2 }]] }
  expect(getWorkExpChangeSet({ exp, oldExp: full })).toMatchObject({
    modify: { company: '白塔', old_company: '鹿栈科技', profession: exp.profession },
    empty: ['department', 'profession', 'major', 'subMajors', 'tags'],
  })
  // The degree is 0 on both sides: unchanged, yet listed as empty.
  expect(getEduExpChangeSet({ exp: { degree: 0 }, oldExp: { degree: 0 } })).toMatchObject({
    empty: expect.arrayContaining(['degree']),
  })
  expect(getWorkExpChangeSet({ exp })).toBe('')
})

// The columns are the verification state of the card, the old job and the words expected in the
// question, or undefined when the save may go on. The edited job is current and differs from the
// card in company and position, so these columns alone decide.
test.each([
  ['another current job beside a verified card', { judge: 1 }, full, '该操作将导致名片失去V认证'],
  ['the same while the card is being verified', { judge: 2 }, full, '该操作将导致已提交的认证申请被撤回'],
  ['a card without verification', { judge: 0 }, full, undefined],
  ['a new job', { judge: 1 }, {}, undefined],
  ['a new job in the place of one that is gone', { judge: 1 }, { id: 0 }, undefined],
  ['a student', { judge: 1, profession2: [[{ code: '19' }]] }, full, undefined],
])('whether %s becomes the card is asked first', (_, card, oldExp, question) => {
  // Both pop-ups must be given, or the function answers false at once; one mock serves for the
  // two.
  const pop = vi.fn()
  const props = { myInfo: { company: '白塔', position: '讲师', ...card }, oldExp, exp: full }
  const mayGoOn = checkIfResetCardJudge({
    props,
    popResetJudgeConfirm: pop,
    popCurrentResetJudgeConfirm: pop,
    ping: vi.fn(),
  })
  expect(mayGoOn).toBe(!question)
  if (question) expect(pop.mock.lastCall?.[0]).toContain(question)
})
