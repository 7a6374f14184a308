/*
 * The plain rules of the form are tested without drawing a page: what is sent, how a field reads,
 * what is found missing and how a recommendation is converted. Most are tables of input and
 * expected result, in which each row changes only what its case is about.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { checkParam } from '@/page/recruit/publish/checkParam'
import { formatDataForSave } from '@/page/recruit/publish/data/formatDataForSave'
import type { FieldKey } from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import { getItemsWord } from '@/page/recruit/publish/getItemsWord'
import { dealRecommendJobInfo } from '@/page/recruit/publish/offerRecommended'

const talents = 'contact_recommend_talent_list'

// Each row holds the form's values, the way they are sent and the fields expected. A salary of 15
// goes out as 15000, and a missing upper end as an empty text.
test.each<[JobParams, Partial<Parameters<typeof formatDataForSave>[1]>, object]>([
  [{ position_type: { 0: '设计', 1: '视觉', 2: '原画师' } }, {}, { position_type: '设计,视觉,原画师' }],
  [{ position_keyword: ['双休', '餐补'] }, {}, { position_key: '双休,餐补' }],
  [{ position_keyword: '双休,餐补' }, {}, { position_key: '双休,餐补' }],
  [{ salary_min: 15 }, {}, { salary_min: 15_000, salary_max: '', position_key: '' }],
  [{ gold_select: '金牌职位', has_golden_job: true }, {}, { golden_tag: 1 }],
  [{}, { fr: talents, source: 'list' }, { source: 'list' }],
])('%j is sent as the server takes it', (params, way, sent) => {
  // The row's own way comes last and overrides the defaults.
  const fields = formatDataForSave(params, { formType: 'publish', submitType: 'publish', ...way })
  expect(fields).toMatchObject(sent)
  // These names belong to the form: keywords, for one, leave as position_key.
  for (const own of ['has_golden_job', 'gold_select', 'position_keyword']) expect(fields).not.toHaveProperty(own)
})

test('a saved position names no source', () => {
  // Origin and source are those of the last row above; it is the edit that drops the source.
  const way = { formType: 'edit', submitType: 'save', fr: talents, source: 'list' } as const
  expect(formatDataForSave({}, way)).not.toHaveProperty('source')
})

const mappingPfsObj = { '01': { code: '01', name: 'IT' }, '0203': { code: '0203', name: '保险' } }

// "全部" stands for no particular city and is left out. An industry whose code is not in the table,
// like 99, is skipped, and a number may also come as text.
test.each<[FieldKey, JobParams, string]>([
  ['salary_share', { salary_min: 10, salary_max: 15 }, '10-15k'],
  ['address', { province: '浙江', city: '全部', address: '文三路' }, '浙江 文三路'],
  ['address', { province: '浙江', city: '杭州' }, '浙江杭州'],
  ['position_type', { position_type: '设计,视觉' }, ''],
  ['position_keyword', { position_keyword: '双休,餐补' }, '双休、餐补'],
  ['industry', { industry: '99,01,0203' }, 'IT、保险'],
  ['work_time', { work_time: '3' }, '1-3年'],
  ['degree', { degree: 0 }, '专科'],
])('%s of %j reads "%s"', (field, params, word) => {
  expect(getItemsWord(field, params, { constData: {}, mappingPfsObj })).toBe(word)
})

/**
 * Has neither city, street nor mail address, so the first row proves that these may be missing.
 */
const whole: JobParams = {
  ...{
    company: '鹿栈数据',
    position: '设计师',
    position_type: '设计,视觉,原画师',
    province: '浙江',
    description: '画。',
  },
  ...{ work_time: 0, degree: 0, salary_min: 15, industry: '01' },
}
/**
 * The empty industry here is the one the position was loaded with, which is why an edited position
 * may stay without.
 */
const known = { formType: 'publish', isV41: true, isGetMappingFps: true, industry: '' } as const

// The result is true when all is well, false for an empty form, and otherwise an object with a
// message for each field at fault.
test.each<[what: string, JobParams, Partial<Parameters<typeof checkParam>[1]>, object | boolean]>([
  ['a province is address enough', whole, {}, true],
  ['nothing at all is no position', {}, {}, false],
  ['an industry is wanted', { ...whole, industry: '' }, {}, { industry: '请选择行业要求' }],
  ['but not where none can be chosen', { ...whole, industry: '' }, { isGetMappingFps: false }, true],
  ['nor of an older position without one', { ...whole, industry: '' }, { formType: 'edit' }, true],
  ['an address for mails is one', { ...whole, email: 'hr' }, {}, { email: '请输入正确的邮箱地址' }],
])('%s', (_what, params, state, found) => {
  startHost()
  expect(checkParam(params, { ...known, ...state })).toEqual(found)
})

test('a recommended position comes in the units of the form', () => {
  const job = { position: '编辑', salary_min: 15_000, position_keywords: '双休,餐补' }
  expect(dealRecommendJobInfo(job)).toMatchObject({ position: '编辑', salary_min: 15, position_keyword: '双休、餐补' })
  // Must be free of keys altogether, as the offer is dropped by counting them.
  expect(dealRecommendJobInfo({})).toEqual({})
})
