import { isPlainObject } from 'es-toolkit'

export const CAMPUS_POSITION_FILTER_LIMIT = 5
export const CAMPUS_POSITION_FILTER_LIMIT_MESSAGE = `最多选择${CAMPUS_POSITION_FILTER_LIMIT}个岗位方向`

/** What graduates can do, under the name that stands for all of it. */
export interface CampusPositionGroup {
  title: string
  positions: string[]
}

const groupOrder = [
  '技术研发',
  '产品策划',
  '运营管理',
  '设计创意',
  '市场品牌',
  '销售商务',
  '数据分析',
  '职能支持',
  '专业服务',
]

/** Why the filter cannot take another direction, or an empty text. One that it has can always go. */
export const getCampusPositionFilterLimitMessage = (chosen: readonly string[], candidate: string) =>
  chosen.length < CAMPUS_POSITION_FILTER_LIMIT || chosen.includes(candidate) ? '' : CAMPUS_POSITION_FILTER_LIMIT_MESSAGE

const placeOf = ({ title }: CampusPositionGroup) => (groupOrder.includes(title) ? groupOrder.indexOf(title) : 99)

/** The server sends lists of names under their titles, alone or as `data`. */
export function adaptCampusPositionGroups(reply: unknown): CampusPositionGroup[] {
  const { data } = Object(reply) as { data?: unknown }
  const categories = isPlainObject(data) ? data : reply
  if (!isPlainObject(categories)) return []
  return Object.entries(categories)
    .flatMap(([title, names]) =>
      Array.isArray(names) ? { title, positions: names.map(name => String(name ?? '').trim()).filter(Boolean) } : [],
    )
    .filter(({ positions }) => positions.length > 0)
    .sort((one, other) => placeOf(one) - placeOf(other) || one.title.localeCompare(other.title, 'zh-CN'))
}

/** The groups that a choice touches, by their titles. */
export const getCampusPositionGroupTitles = (groups: readonly CampusPositionGroup[], chosen: readonly string[]) =>
  groups
    .filter(({ title, positions }) => [title, ...positions].some(name => chosen.includes(name)))
    .map(({ title }) => title)
