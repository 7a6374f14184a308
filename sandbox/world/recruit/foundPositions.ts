import { worldPart } from '../worldPart'

export interface FoundPosition {
  id: number
  position: string
  province: string
  city: string
  salary: [from: number, to: number]
  degree: string
  years: string
  firstClass: string
  secondClass: string
  description: string
}

export interface Found {
  /** 1 may publish 50 a day, 2 as many at a time, 3 as many as they like. */
  memberType: 1 | 2 | 3
  publishedToday: number
  list: FoundPosition[]
}

const titles = [
  ['前端工程师', '技术', '前端与移动'],
  ['后端工程师', '技术', '后端开发'],
  ['算法工程师', '技术', '算法'],
  ['产品经理', '产品', '产品经理'],
  ['视觉设计师', '设计', '视觉'],
  ['客户成功经理', '市场与销售', '支持'],
] as const
const places = [
  ['北京', '北京'],
  ['浙江', '杭州'],
  ['广东', '深圳'],
  ['广东', '广州'],
  ['上海', '上海'],
] as const

const found = (index: number): FoundPosition => {
  const [position, firstClass, secondClass] = titles[index % titles.length] ?? titles[0]
  const [province, city] = places[index % places.length] ?? places[0]
  return {
    id: 74_001 + index,
    position,
    firstClass,
    secondClass,
    province,
    city,
    salary: [15 + (index % 7), 25 + (index % 9)],
    degree: index % 3 ? '本科' : '硕士',
    years: index % 2 ? '1-3年' : '3-5年',
    description: `在${city}做${position}：把手上的事想明白，和团队一起做完。\n需要沟通清楚、愿意动手。`,
  }
}

const list = (length: number) => Array.from({ length }, (_, index) => found(index))

/** Positions that companies of the sample advertise elsewhere, by who hires for them. Nothing is found for all others. */
export const foundPositions = worldPart(
  () =>
    new Map<number, Found>([
      [1003, { memberType: 2, publishedToday: 0, list: list(60) }],
      [1036, { memberType: 1, publishedToday: 40, list: list(60) }],
      [1012, { memberType: 3, publishedToday: 0, list: list(12) }],
    ]),
)
