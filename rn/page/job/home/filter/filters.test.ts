/*
 * Checks the rules behind the job filters: query params made from options, the words for salaries
 * and places, how ticks of cities replace one another, and how a preference becomes a filter text
 * and is read back. The cases call plain functions, but for the last one, which renders a hook
 * inside a test page with its context. The maps and the empty selection are shared between cases,
 * so a case spreads them into new objects and does not write to them.
 */
import { inPage } from '@test/inPage'
import { act, renderHook } from '@testing-library/react'
import { createElement, type PropsWithChildren } from 'react'
import { expect, test } from 'vitest'
import { getCities, getLevelTwoPositions, getListParams } from '@/page/job/getListParams'
import { buildCityMaps, recommendedCities } from '@/page/job/home/filter/cityMaps'
import {
  type CitySelection,
  isChosen,
  placesOf,
  toggleCity,
  toggleProvince,
  toggleRecommendedCity,
} from '@/page/job/home/filter/citySelection'
import { noMoreOptions, transfromMoreOptionDataToQueryParams } from '@/page/job/home/filter/MoreOptions'
import { placeName } from '@/page/job/home/filter/places'
import { salaryInfoOf } from '@/page/job/home/filter/SalaryChoice'
import { JobCircleContext } from '@/page/job/JobCircleContext'
import { useFilterValue } from '@/page/job/useFilterValue'

/**
 * These halves ask for nothing, so a case can replace one and keep the other neutral.
 */
const { otherInfo, salaryInfo } = noMoreOptions

test.each([
  ['nothing', noMoreOptions, {}, 0],
  [
    'a salary without an upper end',
    { otherInfo, salaryInfo: salaryInfoOf([20, 260]) },
    { salary_min: 20_000, salary_max: 1_000_000 },
    1,
  ],
  [
    'a first label that asks for nothing, whatever follows',
    { salaryInfo, otherInfo: { ...otherInfo, degree: ['全部', '本科'], pr: { data: ['不限', '金融业'] } } },
    {},
    0,
  ],
  [
    'codes, and industries by name',
    { salaryInfo, otherInfo: { ...otherInfo, degree: ['本科', '硕士'], pr: { data: ['IT/互联网', '金融业'] } } },
    { degree: '1,2', pf: 'IT/互联网,金融业' },
    4,
  ],
  ['an empty kind', { salaryInfo, otherInfo: { ...otherInfo, finances: [] } }, { stage_id: '' }, 0],
])('a list is asked with %s', (_, options, params, hasFilterCount) => {
  expect(transfromMoreOptionDataToQueryParams(options)).toMatchObject({ params, hasFilterCount })
  // toMatchObject lets extra params pass. Comparing the keys closes that gap: a param that should
  // not be sent fails here, and so does another order.
  expect(Object.keys(transfromMoreOptionDataToQueryParams(options).params)).toEqual(Object.keys(params))
})

test('every salary has words', () => {
  const texts = (
    [
      [1, 260],
      [10, 20],
      [5, 20],
      [260, 260],
      [1, 5],
    ] as const
  ).map(range => salaryInfoOf(range).text)
  // At the ends of the scale, 1 means no lower bound and 260 no upper one: both together are 全部,
  // while 260 to 260 reads 260k以上.
  expect(texts).toEqual(['全部', '10k~20k', '5k~20k', '260k以上', '5k以下'])
})

test.each([
  ['北京', '全部', '北京'],
  ['北京', '朝阳', '北京·朝阳'],
  ['辽宁', '朝阳', '朝阳'],
  ['辽宁', '其它', '辽宁·其它'],
  ['辽宁', '其他', '辽宁·其它'],
])('%s|%s is called %s', (province, city, name) => {
  // 朝阳 exists in 北京 and in 辽宁. A district of a municipality is named with its province, another
  // city by itself, and both spellings of the rest come out as 其它.
  expect(placeName({ province, city })).toBe(name)
})

const items = (...names: string[]) => names.map(name => ({ name }))
/**
 * The items sent for 推荐城市 differ from the fixed list on purpose of the check below. 朝阳 stands
 * under two provinces, and in the map from city to province the later one, 辽宁, wins.
 */
const maps = buildCityMaps({
  locals: [
    { name: '推荐城市', items: items('全国', '北京') },
    { name: '北京', items: items('全部', '朝阳', '其它') },
    { name: '广东', items: items('全部', '深圳', '广州') },
    { name: '辽宁', items: items('沈阳', '朝阳') },
  ],
})
const none: CitySelection = { provinces: [], cities: [], recommended: [] }

test('places go out once, each with the province in which it was chosen', () => {
  expect(maps.PROVINCE_CITIES_MAP).toMatchObject({ 推荐城市: recommendedCities, 北京: ['朝阳'] })
  const cities = [
    { province: '广东', city: '深圳' },
    { province: '北京', city: '朝阳' },
  ]
  // Five ticks give four places: 深圳 is both recommended and a single city, and stays where it came
  // first. 朝阳 keeps 北京, although the map would name 辽宁.
  expect(placesOf({ provinces: ['辽宁'], cities, recommended: ['北京', '深圳'] }, maps)).toEqual([
    { province: '北京', city: '全部' },
    { province: '广东', city: '深圳' },
    { province: '辽宁', city: '全部' },
    { province: '北京', city: '朝阳' },
  ])
})

test('a province stands in the place of its cities, and a municipality is chosen but once', () => {
  const cities = [
    { province: '广东', city: '深圳' },
    { province: '北京', city: '朝阳' },
  ]
  // Ticking 广东 removes 深圳, which lies in it, and leaves 朝阳 in 北京, the second entry.
  expect(toggleProvince({ ...none, cities }, '广东')).toEqual({ ...none, provinces: ['广东'], cities: cities.slice(1) })
  const beijing = toggleRecommendedCity({ ...none, provinces: ['北京'] }, '北京')
  expect(beijing).toEqual({ ...none, recommended: ['北京'] })
  // The way back works too: ticking the province takes the recommended tick of the same name away,
  // so there is one 北京 at each step.
  expect(toggleProvince(beijing, '北京')).toEqual({ ...none, provinces: ['北京'] })
})

test('ten places are the most, and each of them can still be taken away', () => {
  // The made-up names match no city or municipality, so no other rule can free a place and blur
  // the check of the limit.
  const ten = { ...none, provinces: Array.from({ length: 10 }, (_, index) => `省${index}`) }
  expect(toggleRecommendedCity(ten, '北京')).toEqual(ten)
  expect(toggleProvince(ten, '省3').provinces).toHaveLength(9)
})

test('a city that is recommended too is chosen once, wherever it is tapped', () => {
  const shenzhen = { province: '广东', city: '深圳' }
  // Though tapped under its province, 深圳 lands in the recommended list and 广东 goes. That is why
  // the result equals a tap in the recommended group on an empty selection.
  const chosen = toggleCity({ ...none, provinces: ['广东'] }, shenzhen)
  expect(chosen).toEqual(toggleRecommendedCity(none, '深圳'))
  expect(isChosen(chosen, shenzhen)).toBe(true)
  expect(toggleCity(chosen, shenzhen)).toEqual(none)
})

/**
 * Both positions share the second level 人工智能 and differ in the third, so the two of them give a
 * single level to filter by.
 */
const preference = {
  address_info: [
    { province: '北京', city: '海淀' },
    { province: '浙江', city: '杭州' },
  ],
  position_info2: [
    { name: '算法', major_level: '技术,人工智能,算法' },
    { name: '图像', major_level: '技术,人工智能,图像' },
  ],
}

test('the circle names places and levels of positions once, and reads them back', () => {
  const further = [{ province: '香港', city: '九龙' }, { province: '广东' }]
  // 北京 and 香港 go by the province and drop the district, 浙江 goes by its city, and an entry without
  // a city falls back to its province.
  expect(getCities([...preference.address_info, ...further])).toEqual(['北京', '杭州', '香港', '广东'])
  expect(getLevelTwoPositions(preference.position_info2)).toEqual(['人工智能'])
  expect(getListParams('北京/杭州·人工智能')).toEqual({ city: '北京,杭州', lv2: '人工智能' })
})

test('with one position there is nothing to choose: a note says so', () => {
  const Page = inPage()
  const value = {
    perferenceData: preference,
    experiment: { job_circle: '0', jobs_tab_company2: '0' },
    refreshTrigger: 0,
  }
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(Page, null, createElement(JobCircleContext, { value }, children))
  const { result } = renderHook(useFilterValue, { wrapper })
  expect(result.current).toMatchObject({ filterValue: '北京/杭州·人工智能', hasMultipleOptions: false })
  // act lets the state change settle, so the next line reads the hook after it has rendered again.
  act(() => result.current.handleOpenFilter())
  expect(result.current).toMatchObject({ filterModalVisible: false, tipsModalVisible: true })
})
