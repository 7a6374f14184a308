import dayjs from 'dayjs'
import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'
import { companyUrl } from '../api/pictures/urls'
import { companies } from './companies'
import type { World } from './createWorld'
import { directions, industries, pathTo, subjects } from './industries'
import { newPeople } from './newPeople'
import { type Person, people } from './people'
import { pick, seeded } from './seeded'
import { categoryOf, tradeOf } from './trades'
import { worldPart } from './worldPart'

export interface Career {
  work_exp: WorkExp[]
  education: EduExp[]
}

const ongoing = '至今'

/** The one that is called as the position, or that of its trade. */
function directionOf(position: string) {
  const named = directions.flatMap(({ sub = [] }) => sub).find(({ name }) => position.startsWith(name))
  const [direction, finer] = pathTo(directions, named?.name ?? tradeOf(position).direction)[0] ?? []
  const major = direction ? [[direction]] : []
  return { major, major2: major, subMajors: finer ? [{ tag_name: finer.name, mj_code: finer.code }] : [] }
}

/** Of who works alone, by what the work is about. */
const industryOf = (name = '', direction = '') => {
  const path = pathTo(industries, name || direction)
  return path.length > 0 ? path : pathTo(industries, /开发/.test(direction) ? 'IT互联网' : '文化传媒')
}

/** Whoever leads others has worked for longer. */
const leads = /总监|负责人|区域|主管|主程|主策划|架构师|讲师|资深|高级/
/** Those who say themselves for how long. */
const served: Record<number, number> = { 1004: 13, 1023: 22 }

const formerCompanies = new Map(newPeople.map(({ id, formerCompany }) => [id, formerCompany]))

function usualCareer(person: Person, world: World): Career {
  const chance = seeded(person.id)
  const company = companies(world).get(person.company ?? 0)
  const trade = tradeOf(person.position)
  const category = categoryOf(person.position)
  const thisYear = dayjs(world.start).year()
  const years = 2 + Math.floor(chance() * 6) + (leads.test(person.position) ? 4 : 0)
  const hadOther = formerCompanies.get(person.id) !== undefined
  const since = Math.max(thisYear - (served[person.id] ?? years), hadOther ? 2019 : 0)
  const graduated = (hadOther ? 2016 : since) - Math.floor(chance() * 4)
  const profession = industryOf(company?.industry, trade.direction)
  const subject = pick(chance, trade.subjects)

  const job: WorkExp = {
    id: person.id * 10 + 1,
    company: company?.fullName ?? person.employer ?? '自由职业',
    cid: company?.id ?? 0,
    clogo: company && companyUrl(company.id),
    freelance: company || person.employer ? 0 : 1,
    position: person.position,
    description: pick(chance, trade.did),
    start_date: `${since}-${1 + Math.floor(chance() * 12)}`,
    end_date: ongoing,
    cur: 1,
    judge: chance() < 0.5 ? 1 : 0,
    status: 1,
    profession,
    profession2: profession,
    ...directionOf(person.position),
    lv3_code: category?.code,
    lv3_name: category?.name,
    tags: [pick(chance, trade.skills.slice(0, 2)), pick(chance, trade.skills.slice(2))],
  }
  const studies: EduExp = {
    id: person.id * 10 + 6,
    school: person.school,
    sid: 700 + (person.id % 40),
    department: subject,
    degree: chance() < 0.25 ? 2 : 1,
    mj_code: pathTo(subjects, subject)[0]?.at(-1)?.code,
    mj_name: subject,
    major: pathTo(subjects, subject),
    major2: pathTo(subjects, subject),
    start_date: `${graduated - 4}-9`,
    end_date: `${graduated}-6`,
    description: '',
    tags: [],
    cur: 0,
    judge: 0,
    status: 1,
  }
  return { work_exp: [job], education: [studies] }
}

const withOpenEnd = ({ work_exp: [job = {}], education }: Career): Career => ({
  education: education.map(studies => ({ ...studies, start_date: '2011-9', end_date: '2015-6' })),
  work_exp: [
    job,
    { ...job, id: Number(job.id) + 1, position: '市场调研员', cur: 0, judge: 0, start_date: '2015-7', end_date: '' },
  ],
})

/** Who had another job before, has it behind the one of today. */
function withFormerJob(id: number, { work_exp: [job = {}, ...others], education }: Career): Career {
  const company = formerCompanies.get(id)
  if (!company) return { work_exp: [job, ...others], education }
  const former = { ...job, id: Number(job.id) + 1, company, cid: 0, clogo: '', cur: 0, judge: 0 }
  return { work_exp: [job, { ...former, start_date: '2016-3', end_date: '2019-1' }, ...others], education }
}

/** Careers in which something is under way, went wrong, or is missing. */
const turns: Record<number, (career: Career, world: World) => Career> = {
  // Three jobs, two of them going on and one hidden; one value under review, one refused.
  1001: ({ work_exp: [job = {}], education }) => ({
    education,
    work_exp: [
      { ...job, sus_description: '负责剪辑工具的产品规划，半年内把导出失败率降到千分之三。', sensor_times: 1 },
      {
        ...job,
        id: 10012,
        company: '独立播客《下班以后》',
        cid: 0,
        clogo: '',
        position: '主播',
        description: '每两周录一期，嘉宾都是下班以后的人。',
        position_ret: false,
        cur: 0,
        judge: 0,
        start_date: '2022-5',
        tags: ['内容策划'],
      },
      {
        ...job,
        id: 10013,
        company: '杭州慢递网络有限公司',
        cid: 0,
        clogo: '',
        position: '产品助理',
        description: '跟着前辈写文档，也跟着快递车跑过两个月。',
        cur: 0,
        judge: 0,
        status: 2,
        start_date: '2017-7',
        end_date: '2019-2',
        tags: [],
      },
    ],
  }),
  // Studies that end next year, and no job.
  1002: ({ education: [studies = {}] }, world) => {
    const year = dayjs(world.start).year()
    return {
      work_exp: [],
      education: [{ ...studies, cur: 1, degree: 1, start_date: `${year - 3}-9`, end_date: `${year + 1}-6` }],
    }
  },
  // A job that has ended, without the month.
  1016: withOpenEnd,
  // The same, and studies of which nobody knows when they ended.
  1018(career) {
    const { work_exp, education } = withOpenEnd(career)
    return { work_exp, education: education.map(studies => ({ ...studies, end_date: '' })) }
  },
  1005: ({ work_exp, education: [studies = {}] }) => ({
    work_exp,
    education: [
      {
        ...studies,
        id: 10057,
        degree: 4,
        start_date: studies.end_date,
        end_date: work_exp[0]?.start_date,
        school: '临江理工大学',
      },
      { ...studies, degree: 3, alumni_card: { org_id: 11 } },
      {
        ...studies,
        id: 10058,
        degree: 255,
        department: '',
        school: '北京市第四十四中学',
        start_date: '2003-9',
        end_date: '2006',
      },
    ],
  }),
  1028: () => ({ work_exp: [], education: [] }),
  // Looks for work, and the account of a company.
  1126: ({ education }) => ({ work_exp: [], education }),
  1128: () => ({ work_exp: [], education: [] }),
}

function careerOf(person: Person, world: World) {
  const career = withFormerJob(person.id, usualCareer(person, world))
  return turns[person.id]?.(career, world) ?? career
}

/** Where people have worked and studied, by their id. */
export const careers = worldPart(
  (world: World) => new Map([...people(world).values()].map(person => [person.id, careerOf(person, world)])),
)

/** The month in which the first of the jobs began, such as "2016-03". Empty without any. */
export const firstWorkMonth = (jobs: WorkExp[] = []) =>
  jobs.flatMap(({ start_date }) => (start_date ? dayjs(start_date).format('YYYY-MM') : [])).sort()[0] ?? ''

/** People who are met only by who looks for them join the world, and bring their past. */
export function addPeople(world: World, found: readonly Person[]) {
  for (const person of found) {
    people(world).set(person.id, person)
    careers(world).set(person.id, careerOf(person, world))
  }
}
