import type { OfferedJob } from '../jobMarket'
import { pick, seeded } from '../seeded'
import { worldPart } from '../worldPart'

/** A job that only the pages of its company show. */
export interface CompanyJob extends OfferedJob {
  /** The company has pinned it. */
  isstick?: boolean
  /** Its own list leaves it out. */
  hidden?: boolean
  /** 0 shows it in searches. Older jobs have nothing there, and stay away. */
  not_view?: 0 | 1
}

const titles = ['数据平台工程师', '产品经理', '前端工程师', '客户成功经理', '测试工程师', '数据分析师']
const places: [province: string, city: string][] = [
  ['北京', '海淀'],
  ['广东', '深圳'],
  ['广东', '全部'],
  ['海外', '其他'],
]

/** Sixty of one company: more than its page shows at once. */
export const companyJobs = worldPart((): CompanyJob[] =>
  Array.from({ length: 60 }, (_, index): CompanyJob => {
    const chance = seeded(64_001 + index)
    const title = pick(chance, titles)
    const [province, city] = places[index % places.length] as [string, string]
    const low = (15 + Math.floor(chance() * 12)) * 1000
    return {
      id: 64_001 + index,
      by: index % 2 ? 1003 : 1007,
      company: 301,
      title,
      category: title,
      description: '和团队一起，让报表准时上班。',
      degree: pick(chance, ['本科', '硕士', '不限']),
      years: pick(chance, ['1-3年', '3-5年', '不限']),
      salary: [low, low + 10_000, 14],
      state: 'open',
      province,
      city,
      isstick: index === 7 || index === 23,
      hidden: index === 5,
      not_view: index % 15 === 9 ? undefined : index % 15 === 4 ? 1 : 0,
    }
  }),
)
