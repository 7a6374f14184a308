/*
 * Keeps what members of a world show: works, courses, projects and certificates. Small helpers
 * build the sample lists from an owner's number, and `of` completes an entry with empty lists.
 * Callers go through `achievementsOf`, which hands out the stored entry itself, so what one of
 * them changes in it is there for the next who asks with the same map.
 */
import type { Project } from '@/page/person/data/useFetchProjects'
import type { Certificate } from '@/page/person/data/useFetchQualificationCertificates'
import { sceneUrl } from '../api/pictures/urls'
import type { World } from './createWorld'
import type { Scene } from './posts/Scene'
import { worldPart } from './worldPart'

export interface Work {
  uuid: string
  title: string
  img_url: string
}

export interface SampleCourse {
  course_id: number
  title: string
  img: string
  view_cnt: number
  like_cnt: number
}

/** What a member has to show beside jobs and studies. */
export interface Achievements {
  works: Work[]
  courses: SampleCourse[]
  projects: Project[]
  certificates: Certificate[]
}

/**
 * The order counts, because `worksOf` takes entries from the front. There are eleven, so a larger
 * count still gives eleven works.
 */
const sampleWorks: [string, Scene][] = [
  ['茶饮杯套，四季各一款', 'tea'],
  ['给父母的手机说明书', 'notes'],
  ['一周年海报', 'dusk'],
  ['仓库里的导视牌', 'warehouse'],
  ['播客封面', 'mountains'],
  ['年会邀请函', 'meeting'],
  ['外卖袋上的小故事', 'bikes'],
  ['夜班地图', 'train'],
  ['门店菜单改版', 'lunch'],
  ['雨天限定包装', 'rain'],
  ['新人手册插图', 'plants'],
]

/**
 * Ids count from 1 but pictures from the owner's number: for 1001 the first work is `work-1001-1`
 * with the `tea` scene and 1001, the second `work-1001-2` with `notes` and 1002.
 */
const worksOf = (owner: number, count: number): Work[] =>
  sampleWorks.slice(0, count).map(([title, scene], place) => ({
    uuid: `work-${owner}-${place + 1}`,
    title,
    img_url: sceneUrl(scene, owner + place),
  }))

/**
 * Ids start at ten times the owner, so the three courses of 1027 are 10270 to 10272; an eleventh
 * title would reach the ids of owner 1028. Views fall as 1830, 1413, 996 and likes as 96, 73, 50.
 * Both would drop below zero at a sixth title.
 */
const coursesOf = (owner: number, titles: string[]): SampleCourse[] =>
  titles.map((title, place) => ({
    course_id: owner * 10 + place,
    title,
    img: sceneUrl(place % 2 ? 'wireframe' : 'classroom', owner + place),
    view_cnt: 1830 - place * 417,
    like_cnt: 96 - place * 23,
  }))

/**
 * The given lists are spread last and replace the empty ones. Each call makes new arrays, so two
 * members never share a default list.
 */
const of = (achievements: Partial<Achievements>): Achievements => ({
  works: [],
  courses: [],
  projects: [],
  certificates: [],
  ...achievements,
})

/** Of people who show nothing there is an empty entry once they are asked for. */
export function achievementsOf(world: World, member: number) {
  const all = achievements(world)
  // A member without an entry gets a new one, which is stored right away; otherwise whatever a
  // caller adds to it would be lost. For a known member the `set` below changes nothing.
  const own = all.get(member) ?? of({})
  all.set(member, own)
  return own
}

/**
 * `achievementsOf` above may use this constant because it reads it only when called, after the
 * module has loaded.
 */
const achievements = worldPart(
  () =>
    new Map<number, Achievements>([
      [
        1001,
        of({
          works: worksOf(1001, 3),
          courses: coursesOf(1001, ['从一句需求到一张原型']),
          projects: [
            {
              id: 71,
              project_name: '音轨对齐工具',
              project_role: '产品负责人',
              start_date: '2023-04',
              end_date: '2023-12',
              description: '把对齐音轨从四十分钟缩到四十秒，上线半年后每天有两千人在用。',
              share_to_friend: 0,
            },
          ],
          certificates: [
            {
              id: 81,
              title: 'PMP 项目管理专业人士',
              sub_title: '项目管理协会',
              certificate_number: 'PM-2021-0417',
              sign_date: '2021-06',
              share_to_friend: 0,
            },
          ],
        }),
      ],
      [
        1005,
        of({
          projects: [
            {
              id: 72,
              project_name: '数据总线',
              project_role: '架构师',
              start_date: '2020-03',
              end_date: '至今',
              description: '十四套系统原本两两相连，现在各自只连一根线。',
            },
            {
              id: 73,
              project_name: '把七万行报表代码删到九百行并且让每个部门都能自己改口径的那个项目',
              project_role: '发起人',
              start_date: '2018-01',
              end_date: '2019-05',
              description: '',
            },
          ],
          certificates: [{ id: 82, title: '系统架构设计师', sign_date: '2017-11' }],
        }),
      ],
      [1010, of({ works: worksOf(1010, 11) })],
      [
        1027,
        of({
          courses: coursesOf(1027, ['把话说短', '讲台上的三分钟沉默', '怎样准备一场没有PPT的分享']),
          certificates: [{ id: 83, title: '高级企业培训师', sub_title: '人力资源考试中心', sign_date: '2015-08' }],
        }),
      ],
    ]),
)

/**
 * Stands outside `worldPart`, so all worlds share this list and a change in place would show in
 * each of them.
 */
export const certificateNames = [
  { name: '管理', list: ['PMP 项目管理专业人士', 'NPDP 产品经理国际资格', '人力资源管理师'] },
  { name: '计算机', list: ['系统架构设计师', '软件设计师', '数据库系统工程师', '信息安全工程师'] },
  { name: '财会法律', list: ['注册会计师', '税务师', '法律职业资格', '中级会计师'] },
  { name: '语言与教育', list: ['教师资格证', '翻译专业资格（二级）', '普通话水平测试二级甲等'] },
]
