import { companyJobs } from './company/companyJobs'
import type { World } from './createWorld'
import { jobMarket, type OfferedJob } from './jobMarket'
import { worldPart } from './worldPart'

/** A job for the time of one's studies. */
export interface Internship extends OfferedJob {
  /** Of these a student chooses up to two. */
  direction: string
  /** On how many days a week, and for how many months. */
  days: number
  months: number
}

const directionWords: [RegExp, string][] = [
  [/算法|数据/, 'AI'],
  [/产品|研究/, '产品'],
  [/工程师/, '研发'],
]

const directionOf = (title: string) => directionWords.find(([words]) => words.test(title))?.[1] ?? '运营'

export const internships = worldPart((world): Internship[] =>
  jobMarket(world)
    .slice(60, 120)
    .map((job, index) => {
      const pay = 150 + (index % 6) * 30
      return {
        ...job,
        id: 86_001 + index,
        title: `${job.title}实习生`,
        years: ['应届生', '1年以内', '1-3年'][index % 3] ?? '应届生',
        direction: directionOf(job.title),
        days: 3 + (index % 3),
        months: [1, 3, 6][index % 3] ?? 3,
        pay,
        salary: [pay * 20, pay * 22, 12],
      }
    }),
)

/** Whatever has a page of its own. */
export const everyJob = (world: World): OfferedJob[] => [
  ...jobMarket(world),
  ...companyJobs(world),
  ...internships(world),
]

export interface InternPreference {
  interest_codes: string[]
  cities: string[]
  days?: number
  duration?: string
}

/** By member. All others come for the first time. */
export const internPreferences = worldPart(
  () =>
    new Map<number, InternPreference>([
      [1001, { interest_codes: ['product', 'ai'], cities: ['北京', '杭州'], days: 4, duration: '3' }],
    ]),
)
