/*
 * Checks the rules of the form without drawing it: what a form lacks and which text is told, when
 * a refused value stands out, what a change of profession puts away and brings back, and what the
 * registration's header says. Cards are plain objects handed straight to the functions. Where a
 * toast or a page could open, a host is started first, and `hostRests` is awaited before looking
 * at what reached it.
 */
import { hostRests } from '@test/hostRests'
import { startHost } from '@test/startHost'
import { createElement } from 'react'
import { expect, test } from 'vitest'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { CardTime } from '@/page/profile/card/form/dateItems'
import { type FormScope, getForceRedStatus } from '@/page/profile/card/form/FormItem'
import { avatarFormItem, genderFormItem } from '@/page/profile/card/form/personItems'
import { Company, Major, Profession } from '@/page/profile/card/form/pickerItems'
import { headerLines } from '@/page/profile/card/form/registerTexts'
import { takeProfession } from '@/page/profile/card/form/takeProfession'
import { validateValues } from '@/page/profile/card/form/validateValues'

/**
 * Has no `context`; the test that presses an entry adds one.
 */
const scopeOf = (userInfo: BusinessCard) => ({ userInfo, oldUserInfo: {}, updateInfo() {} }) as unknown as FormScope

/**
 * An element, not an entry: among the entries it must add nothing to the ids.
 */
const line = createElement('hr')
const forms = [avatarFormItem(), line, genderFormItem(), Profession, Company]
const job = [[{ code: '02', name: '金融' }]]
const otherJob = [[{ code: '05', name: '教育' }]]
const studies = [[{ code: '19', name: '学生' }]]

// A row holds the title, the form, the card, the ids that may lack, the ids expected back and the
// toast. With an empty card four entries lack, yet only the avatar's text is told. With gender
// skipped, profession and company still lack, but nothing is told, since neither has `show_toast`;
// the same goes for `time`.
test.each([
  ['only lines', [line], {}, [], null, undefined],
  ['nothing filled in', forms, {}, [], 'avatar,gender,profession,company', '请上传头像'],
  ['a gender that may lack', forms, { figure: 1, avatar: 'a' }, ['gender'], 'profession,company', undefined],
  ['all', forms, { figure: 1, avatar: 'a', gender: 2, profession2: job, company: '鹿栈' }, [], null, undefined],
  ['dates without a start', [CardTime], {}, [], 'time', undefined],
  ['a start alone', [CardTime], { __card_start_date: '2020-07' }, [], null, undefined],
])('%s: what a form lacks, and the one text that is told', async (_title, forms, card, skipped, ids, told) => {
  const { overlays } = startHost()
  // The silent call comes first: after the other one a toast could be there already, and the check
  // for undefined would prove nothing.
  expect(validateValues(forms, scopeOf(card), true, skipped)).toBe(ids)
  await hostRests()
  expect(overlays.toast).toBeUndefined()
  expect(validateValues(forms, scopeOf(card), false, skipped)).toBe(ids)
  await hostRests()
  expect(overlays.toast?.text).toBe(told)
})

test('a company that the server refuses stands out until it is another one', () => {
  // `refill_company` stays true in both cases, so only the comparison with the loaded company can
  // turn the mark off.
  const isRed = (company: string) =>
    getForceRedStatus(Company, {
      userInfo: { company, refill_company: true } as BusinessCard,
      oldUserInfo: { company: '加我微信' },
    })
  expect([isRed('加我微信'), isRed('鹿栈')]).toEqual([true, false])
})

test('who becomes a student and turns back finds company and position again', () => {
  const worker: BusinessCard = { company: '鹿栈', cid: 7, position: '产品经理', profession2: job, major2: job }
  // From one job to another, `company` is not among the returned fields, so merging them leaves it
  // alone. The same holds for `major2` when the same industry is chosen again.
  expect(takeProfession(worker, otherJob)).not.toHaveProperty('company')
  expect(takeProfession(worker, job)).not.toHaveProperty('major2')

  // The result holds changes only and has to be laid over the card. What was put away must travel
  // in that merged card, as the next call is given nothing else to find it in.
  const student = { ...worker, ...takeProfession(worker, studies) }
  expect(student).toMatchObject({ company: '', position: '', major2: [] })
  // The record does not always name the company's number: none is sent then.
  const unnumbered: BusinessCard = { company: '鹿栈', profession2: job }
  const left = { ...unnumbered, ...takeProfession(unnumbered, studies) }
  expect({ ...left, ...takeProfession(left, job) }.cid).toBeUndefined()

  // The school has the number 3 and the company 7, so the two turns show that name and number are
  // swapped as a pair.
  const enrolled = { ...student, company: '临江理工大学', cid: 3 }
  const back = { ...enrolled, ...takeProfession(enrolled, otherJob) }
  expect(back).toMatchObject({ company: '鹿栈', cid: 7, position: '产品经理', profession2: otherJob })
  expect({ ...back, ...takeProfession(back, studies) }).toMatchObject({ company: '临江理工大学', cid: 3 })
})

test('without an industry there is no direction to choose', async () => {
  const { overlays, pages } = startHost()
  // `onPress` makes the handler and the second pair of brackets runs it. The empty card has
  // neither a valid industry nor `__profession2_changed`, so the tap ends with the toast and opens
  // no page.
  Major.onPress?.({ ...scopeOf({}), context: { req: {}, react_id: '1' } } as never)()
  await hostRests()
  expect(overlays.toast?.text).toBe('请先选择行业')
  expect(pages.pages).toHaveLength(0)
})

const card = { company: '鹿栈', position: '产品经理', profession2: job, province: '浙江', city: '杭州' }

// A row holds the params, the flow and the two lines. Page 1 says nothing even of a filled card.
// On page 2, 方向 stands in for the missing `major2`. Page 3 shows dates with flow 21 but none
// without a flow. Page 4 reads `exp` instead of the card and shortens 2012-09 to 2012年.
test.each([
  [{ regPage: 1 }, undefined, ['', '']],
  [{ regPage: 2 }, undefined, ['鹿栈 产品经理', '金融 • 方向 • 浙江杭州']],
  [{ regPage: 3, exp: { start_date: '2020-07' } }, undefined, ['鹿栈 产品经理', '']],
  [{ regPage: 3, exp: { start_date: '2020-07' } }, 21, ['鹿栈 产品经理', '2020.07 - 至今']],
  [{ regPage: 3 }, 21, ['鹿栈 产品经理', '入职时间 - 至今']],
  [{ regPage: 4 }, undefined, ['学校 • 专业', '时间段 • 学历']],
  [
    { regPage: 4, exp: { school: '甲', department: '乙', start_date: '2012-09', end_date: '2016-07', degree: 1 } },
    undefined,
    ['甲 • 乙', '2012年 - 2016年 • 本科'],
  ],
])('the head of registration page %j with flow %s', (params, flowtype, lines) => {
  expect(headerLines(card, params, flowtype)).toEqual(lines)
})
