import { municipalities } from '@/components/picker/cityTables'
import type { JobFilterOptions } from '@/page/job/filter/getJobFilter'

/** For callers who name them. */
export const DIRECT_CITIES = municipalities

export interface PositionOption {
  value: string
  label: string
}

const same = (...names: string[]): PositionOption[] => names.map(name => ({ value: name, label: name }))

const everything = '全部'
export const ALL_POSITION_OPTION: PositionOption = { value: everything, label: everything }
/** The tabs behind the first. */
export const DEFAULT_POSITION = same('AI', '产品', '运营', '研发')
/** What is offered before any search. */
export const DEFAULT_POSITION_OPTIONS = same(
  '后端开发',
  '前端开发',
  '产品经理',
  '设计师',
  '销售',
  '运营',
  '人力资源',
  '算法',
  '数据分析',
)

const standardTabs = [ALL_POSITION_OPTION, ...DEFAULT_POSITION]

export const startPosition = { position: ALL_POSITION_OPTION, positionTabs: standardTabs, activePositionTabIndex: 0 }

export type PositionSelection = typeof startPosition

/** A position that has no tab takes the place of all. */
export function selectionOf(position: PositionOption): PositionSelection {
  const place = standardTabs.findIndex(({ value }) => value === position.value)
  if (place >= 0) return { position, positionTabs: standardTabs, activePositionTabIndex: place }
  return { position, positionTabs: [position, ...DEFAULT_POSITION], activePositionTabIndex: 0 }
}

export type FilterKey = 'locals' | 'worktimes' | 'salaries'

const recommended = '推荐城市'
const wholeCountry = '全国'

/** What jobs are filtered by, as it begins. */
export const DEFAULT_OPTIONS = {
  locals: {
    name: '城市',
    /** Something was chosen. */
    active: false,
    title: '选择城市',
    value: everything,
    province: recommended,
    city: wholeCountry,
    list: [
      { name: recommended, items: [wholeCountry, '北京', '上海', '杭州', '深圳'].map(name => ({ name })) },
    ] as NonNullable<JobFilterOptions['locals']>,
  },
  worktimes: {
    name: '经验',
    active: false,
    title: '选择经验',
    value: everything,
    list: same(everything, '1年以内', '1~3年', '3~5年', '5~10年', '10年以上'),
  },
  salaries: {
    name: '薪资',
    active: false,
    title: '选择薪资',
    value: everything,
    list: same(everything, '3k以下', '3k~7k', '7k~15k', '10k~20k', '15k~30k', '30k~50k', '50k以上'),
  },
}

export type FilterGroups = typeof DEFAULT_OPTIONS

/** In the order of the bar. */
export const DEFAULT_FIILTER = (['locals', 'worktimes', 'salaries'] as const).map(key => ({
  name: DEFAULT_OPTIONS[key].name,
  key,
}))

/** The groups after a choice in one of them. */
export const withChoice = <Key extends FilterKey>(
  groups: FilterGroups,
  key: Key,
  choice: Partial<FilterGroups[Key]> & { value: string },
): FilterGroups => ({ ...groups, [key]: { ...groups[key], ...choice, active: choice.value !== everything } })

/** A place in one word. */
export function handleSetLocals(province: string, city: string) {
  if (province === recommended) return city === wholeCountry ? everything : city
  return [everything, '其他', '其它'].includes(city) ? province : city
}

const orNothing = (value: string, ...nothing: string[]) => (nothing.includes(value) ? '' : value)

/** The same as the server is asked. */
export const filterQuery = ({ locals, worktimes, salaries }: FilterGroups) => ({
  salary: orNothing(salaries.value, everything),
  province: orNothing(locals.province, recommended),
  city: orNothing(locals.city, everything, wholeCountry),
  work_times: orNothing(worktimes.value, everything),
})
