/*
 * Checks for each kind of filter how one choice shows on its tab and in the query, and that
 * clearing takes both back. Each row gives a kind, a choice, the expected name of the tab and the
 * fields in which the query differs from an empty one. The store is used alone, without loading
 * options.
 */
import { expect, test } from 'vitest'
import {
  type CompanyFilterChoice,
  type CompanyFilterKind,
  CompanySearchFilterStore,
} from '@/page/search/company/CompanySearchFilterStore'

const all = '全部'
/**
 * Without a choice, places are sent as empty strings, while order and sizes keep their default
 * values.
 */
const nothing = { dist: 0, sortby: 'default', company_scales: [all], province: '', city: '' }
/**
 * The short ids `pf` and `mj` are absent here; they appear only with a choice and then replace the
 * long ones.
 */
const noBranch = { profession: '', profession_id: '', major: '', major_id: '' }

// An undefined `profession_id` or `major_id` takes back the empty string from `noBranch`, since
// `toEqual` treats an undefined field as missing. The city '其他' names the tab after its province
// and is sent as an empty city.
test.each<[CompanyFilterKind, CompanyFilterChoice, name: string, query: object]>([
  ['locals', { province: '广东', city: '深圳' }, '深圳', { province: '广东', city: '深圳' }],
  ['locals', { province: '广东', city: '其他', dist: 2 }, '广东', { province: '广东', city: '', dist: 2 }],
  ['locals', { province: all, city: all }, '地区', {}],
  [
    'profession',
    { profession: '金融', profession_id: 12, major: all, major_id: all },
    '金融',
    { profession: '金融', pf: 12, profession_id: undefined },
  ],
  [
    'profession',
    { profession: '金融', profession_id: 12, major: '银行', major_id: 3 },
    '银行',
    { profession: '金融', pf: 12, profession_id: undefined, major: '银行', mj: 3, major_id: undefined },
  ],
  ['compsize', { company_scales: ['小', '大'] }, '公司要求·2', { company_scales: ['小', '大'] }],
  ['sortby', { sortby: { name: '人数最多', value: 'members' } }, '人数最多', { sortby: 'members' }],
])('%s: %o', (kind, choice, name, query) => {
  const store = new CompanySearchFilterStore()
  const tabNow = () => store.tab_data.find(({ value }) => value === kind)
  // Taken before the choice, to compare with both afterwards.
  const initial = tabNow()

  store.updateModalResSource(kind, choice)
  // A tab is active just when its name has changed, so choosing '全部' for both places has to leave
  // it inactive.
  expect(tabNow()).toMatchObject({ name, active: name !== initial?.name })
  expect(store.getSearchQuery()).toEqual({ ...nothing, ...noBranch, ...query })

  store.clearAll()
  // Compares the whole tab, so neither the name nor the active state may remain from the choice.
  expect(tabNow()).toEqual(initial)
  expect(store.getSearchQuery()).toEqual({ ...nothing, ...noBranch })
})
