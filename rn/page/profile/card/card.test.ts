/*
 * Checks the rules around a member's card: which names pass, how identity and place are worded,
 * what counts as a gap or a change, where a saved card leads, and when a guessed industry is
 * taken. Most are tables of plain cards run through pure functions. The toast, the navigation
 * calls and the guess need `startHost` first, since they reach the host or the server.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { BusinessCard_onSaveCallback } from '@/page/profile/card/afterCardSave'
import {
  checkCardFields,
  faultOfName,
  faultsOfCard,
  faultsOfShortCard,
  isRequiredChanged,
} from '@/page/profile/card/cardChecks'
import { identityText, shortIdentityText, workAreaText } from '@/page/profile/card/cardTexts'
import { changedFields } from '@/page/profile/card/changedFields'
import { predictIndustry } from '@/page/profile/card/predictIndustry'

const short = '请至少输入2个汉字或英文字母'
const format = '姓名字段填写格式有误，请修改后提交～'

// ' 林 ' is one character once trimmed, so it fails on length. '林Wan' mixes two scripts, and the
// digit in '林晚1' is outside the allowed characters.
test.each([
  ['林 晚', undefined],
  ['阿依古丽·买买提', undefined],
  ['Lin Wan', undefined],
  [' 林 ', short],
  ['林Wan', format],
  ['林晚1', format],
])('the name %j: %s', (name, fault) => {
  expect(faultOfName(name)).toBe(fault)
})

const job = { company: '鹿栈', position: '产品经理' }

// Rows three to five differ only in the loaded card: 前 is left out when that card already had the
// same job with type 2.
test.each([
  [{ ...job, identity_type: 1 }, {}, '鹿栈/产品经理 (在职)'],
  [{ ...job, identity_type: 3 }, {}, '产品经理 (自由职业)'],
  [{ ...job, identity_type: 2 }, {}, '前鹿栈/产品经理 (离职)'],
  [{ ...job, identity_type: 2 }, { ...job, identity_type: 2 }, '鹿栈/产品经理 (离职)'],
  [{ ...job, identity_type: 2 }, { company: '青鸟', identity_type: 2 }, '前鹿栈/产品经理 (离职)'],
  [{ company: '鹿栈', identity_type: 1 }, {}, ''],
])('the identity of %j after %j', (card, loaded, text) => {
  expect(identityText(card, loaded)).toBe(text)
})

test('a student has a short identity without a subject', () => {
  expect(shortIdentityText({ company: '临江理工大学', identity_type: 4 })).toBe('临江理工大学/学生')
})

// China is not named, and a place that repeats the one above it is written once.
test.each([
  [{ country_region: '中国', province: '浙江', city: '杭州' }, '·', '浙江·杭州'],
  [{ province: '浙江' }, '·', '浙江'],
  [{ province: '北京', city: '北京' }, '', '北京'],
  [{ country_region: '日本', province: '大阪', city: '堺市' }, '·', '日本·大阪'],
  [{ country_region: '日本', province: '日本', city: '日本' }, '', '日本'],
])('the place %j with %j', (card, separator, text) => {
  expect(workAreaText(card, separator)).toBe(text)
})

/**
 * Passes as it stands; the rows below empty single fields of it.
 */
const full = { ...job, figure: 1, gender: 1, realname: '林晚', identity_type: 1, province: '浙江', city: '杭州' }

// A missing portrait ends both checks at once, so the empty name in the first row is not reported.
// The résumé flag excuses identity and place in the full check alone: the short one has no such
// flag, and stops at its first gap.
test.each([
  [{ ...full, figure: 0, realname: '' }, {}, false, ['请上传头像'], ['请上传头像']],
  [{ ...full, company: '', province: '', city: '' }, {}, true, [], ['请补充当前身份']],
  [
    { ...full, company: '', province: '', city: '', email: 'a@' },
    {},
    false,
    ['点击输入当前公司和职位', '请选择工作地区', '请填写有效邮箱地址'],
    ['请补充当前身份'],
  ],
])('what the card %j lacks', (card, loaded, isForResume, faults, ofShort) => {
  expect(faultsOfCard(card, loaded, isForResume)).toEqual(faults)
  expect(faultsOfShortCard(card, loaded)).toEqual(ofShort)
})

test('the same said in another way is no change', () => {
  // The spread makes another outer array with the same choice, so only a comparison by ids finds
  // them equal. The empty email equals the absent one because both become ''.
  const choice = [[{ code: '01', name: 'IT互联网' }]]
  expect(isRequiredChanged({ ...full, email: '', profession2: choice }, { ...full, profession2: [...choice] })).toBe(
    false,
  )
  expect(isRequiredChanged({ ...full, profession2: choice }, full)).toBe(true)
})

test('a newer record does not mix its position or province with what was chosen here', () => {
  // Only company, city and email differ from `full`. Position, identity type and province are
  // equal, yet must be kept, because they belong together with a field that changed.
  const loaded = { ...full, company: '青鸟', city: '宁波', email: 'a@b.cn' }
  const kept = changedFields(full, loaded)
  expect(kept).toEqual(expect.arrayContaining(['company', 'position', 'identity_type', 'province', 'city']))
  expect(kept).not.toContain('realname')
})

test('of the fields that a form asks for, the first gap is told, once the member has tried to save', async () => {
  const { overlays } = startHost()
  // '其他' is no answer alone, but 'IT互联网' above it in the path is, so the profession counts as
  // given.
  const others = { code: '0199', name: '其他', level: 2 }
  const data = { isStudent: null, degree: 0, profession2: [[{ code: '01', name: 'IT互联网', level: 1 }, others]] }
  // Degree 0 is a choice and not a gap, and a field without a rule is passed over.
  expect(checkCardFields(['profession', 'degree', 'unheard_of'], { data })).toBe(true)
  expect(checkCardFields(['realname', 'avatar'], { data })).toBe(false)
  // Only null means unanswered here; a card without the field passes.
  expect(checkCardFields(['isStudent'], { data: {} })).toBe(true)
  // Both fields are missing, so the toast below proves that the order of asking decides which is
  // told. The call before it failed silently, without `hasClickSave`.
  expect(checkCardFields(['isStudent', 'avatar'], { data, hasClickSave: true })).toBe(false)
  await expect.poll(() => overlays.toast?.text).toBe('请选择身份状态')
})

// Each row lists every host call expected. The first has a guide scene too, and shows that
// `destTarget` wins over it.
test.each([
  [{ destTarget: 'vornkelto://rct?component=MinePage', scene: 'guide' }, ['open_schema', 'close_self']],
  [{ scene: 'guide' }, ['finishWithResult']],
  [{ onlyBusinessCard: 1 }, ['close_self']],
  [{ from: 'rank_guide' }, ['open_web', 'close_self']],
  [{}, ['open_rn_page', 'close_self']],
])('a saved card that was opened with %j leads on by %j', async (req, calls) => {
  const { log } = startHost()
  const context = { react_id: '1', auth_info: { u: '1001' }, req: { component: 'CompleteBusinessCard', ...req } }
  BusinessCard_onSaveCallback({ user: { id: 1001 } }, {}, context as never)
  const titles = () => log.entries.map(({ title }) => title)
  await expect.poll(titles).toEqual(expect.arrayContaining(calls))
  // The poll above only proves that the expected calls came; this finds any that should not have.
  expect(titles().filter(title => !calls.includes(title))).toEqual([])
})

test('a guess fills in the industry, unless the member has chosen one or another company meanwhile', async () => {
  const profession = [[{ code: '01', name: 'IT互联网' }]]
  startHost({ answer: path => (path.includes('predict_pfmj') ? { result: 'ok', predict: [{ profession }] } : {}) })
  const context = { auth_info: { u: '1001' } }
  // `later` is what the member does between the question and its answer.
  const guess = async (later: object, card = {}) => {
    let now: ReturnType<Parameters<typeof predictIndustry>[1]> = { card: { ...job, ...card } }
    const asked = predictIndustry(
      context,
      () => now,
      fields => {
        now = { card: { ...now.card, ...fields } }
      },
    )
    // Runs after the request has started and before its answer is awaited, so the guess must look
    // at the card again through the getter.
    now = { ...now, ...later }
    await asked
    return now.card.profession2
  }
  expect(await guess({})).toEqual(profession)
  expect(await guess({}, { identity_type: 4 })).toBeUndefined()
  expect(await guess({ hasChangePM: true })).toBeUndefined()
  // The guess was asked for 鹿栈, and the card names 青鸟 when it arrives, so it is dropped.
  expect(await guess({ card: { ...job, company: '青鸟' } })).toBeUndefined()
})
