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
import { worldPart } from './worldPart'

export interface Career {
  work_exp: WorkExp[]
  education: EduExp[]
}

const ongoing = '至今'

/** Words of a position, and the direction that it belongs to. */
const directionWords: [RegExp, string][] = [
  [/算法/, '算法'],
  [/前端/, '前端开发'],
  [/嵌入式|验证|工艺/, '嵌入式'],
  [/运维|厂务/, '运维'],
  [/架构|主程|开发/, '后端开发'],
  [/数据产品/, '数据产品'],
  [/产品|策划/, '产品经理'],
  [/用户研究/, '用户研究'],
  [/交互/, '交互设计'],
  [/原画/, '原画'],
  [/招聘/, '人力资源'],
  [/法务/, '法务'],
  [/财务/, '财务'],
  [/采购/, '采购'],
  [/店长|区域/, '门店管理'],
  [/译/, '翻译'],
  [/销售|客户/, '大客户销售'],
  [/海外/, '海外市场'],
  [/运营|讲师|课程|主管/, '用户运营'],
  [/测试/, '测试'],
  [/设计|插画|摄影/, '视觉设计'],
]

function directionOf(position: string) {
  const name = directionWords.find(([words]) => words.test(position))?.[1] ?? '品牌策划'
  const [direction, finer] = pathTo(directions, name)[0] ?? []
  const major = direction ? [[direction]] : []
  return { major, major2: major, subMajors: finer ? [{ tag_name: finer.name, mj_code: finer.code }] : [] }
}

const industryOf = (name = '') => {
  const path = pathTo(industries, name)
  return path.length > 0 ? path : pathTo(industries, 'IT互联网')
}

const sentences = [
  '带一个六人小组，从需求到上线自己走完。',
  '把一件每周都要做的事，做成了再也不用做的事。',
  '和客户坐在一起改了三个月，最后他们自己会用了。',
  '接手的时候没有文档，离开的时候有了。',
]
const skills = ['沟通协调', '项目管理', '数据分析', '方案撰写', '用户访谈', '团队搭建', 'SQL', 'Python', '流程优化']
const study = ['计算机科学与技术', '工商管理', '新闻学', '电子信息工程', '会计学', '汉语言文学']

function usualCareer(person: Person, world: World): Career {
  const chance = seeded(person.id)
  const company = companies(world).get(person.company ?? 0)
  const thisYear = dayjs(world.start).year()
  const since = thisYear - 2 - Math.floor(chance() * 6)
  const graduated = since - Math.floor(chance() * 4)
  const profession = industryOf(company?.industry)
  const subject = pick(chance, study)

  const job: WorkExp = {
    id: person.id * 10 + 1,
    company: company?.fullName ?? '自由职业',
    cid: company?.id ?? 0,
    clogo: company && companyUrl(company.id),
    freelance: company ? 0 : 1,
    position: person.position,
    description: pick(chance, sentences),
    start_date: `${since}-${1 + Math.floor(chance() * 12)}`,
    end_date: ongoing,
    cur: 1,
    judge: chance() < 0.5 ? 1 : 0,
    status: 1,
    profession,
    profession2: profession,
    ...directionOf(person.position),
    lv3_code: `30${person.id}`,
    lv3_name: person.position,
    tags: [pick(chance, skills.slice(0, 4)), pick(chance, skills.slice(4))],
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
  education,
  work_exp: [
    job,
    { ...job, id: Number(job.id) + 1, position: '市场调研员', cur: 0, judge: 0, start_date: '2015-7', end_date: '' },
  ],
})

const formerCompanies = new Map(newPeople.map(({ id, formerCompany }) => [id, formerCompany]))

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
  1018: career => ({
    work_exp: withOpenEnd(career).work_exp,
    education: career.education.map(studies => ({ ...studies, end_date: '' })),
  }),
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
}

/** Where people have worked and studied, by their id. */
export const careers = worldPart(
  (world: World) =>
    new Map(
      [...people(world).values()].map(person => {
        const career = withFormerJob(person.id, usualCareer(person, world))
        return [person.id, turns[person.id]?.(career, world) ?? career] as const
      }),
    ),
)
