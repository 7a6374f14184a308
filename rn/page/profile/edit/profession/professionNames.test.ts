/*
 * Checks which name stands for a choice, what is said when there is none, and how two comma texts
 * are paired.
 */
import { expect, test } from 'vitest'
import readProfessionMajor, {
  getMajor,
  getProfession,
  mergeToIndustryItems,
} from '@/page/profile/edit/profession/professionNames'

/**
 * Gives a list with one path: 金融 with code '0' at level 1, 银行 with code '1' at level 2.
 */
const path = (...names: string[]) => [names.map((name, at) => ({ name, code: `${at}`, level: at + 1 }))]
const member = { profession2: path('金融', '银行'), major2: path('产品', '数据产品') }

test('of an industry the narrow name counts, of a direction the broad one', () => {
  expect([getProfession(member), getProfession(member, true), getMajor(member)]).toEqual(['银行', '金融', '产品'])
  // The codes '1' and '2' are ignored once a member is given.
  expect(readProfessionMajor('1', '2', '-', member)).toBe('银行-产品')
})

test.each([
  ['a member without a choice', { profession2: [] }],
  ['an unknown code', undefined],
])('%s is told as 其它', (_, member) => {
  expect(readProfessionMajor(404, 1, '-', member)).toBe('其它-其它')
})

test('labels without a value are left out', () => {
  // The empty label goes first, leaving three for two values, so 保险 gets '2' and 证券 falls away.
  expect(mergeToIndustryItems('银行,,保险,证券', '1,2')).toEqual([
    { label: '银行', value: '1' },
    { label: '保险', value: '2' },
  ])
})
