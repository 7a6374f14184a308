import { companies } from './companies'
import { pick, seeded } from './seeded'
import { worldPart } from './worldPart'

/** A job for whoever has just finished studying. One applies for it on the employer's own site. */
export interface CampusJob {
  jid: number
  company: number
  title: string
  city: string
  degree: string
  /** The address of the employer, as the employer has written it. */
  source_url: string
}

/** What graduates can do, by group. */
export const campusPositions: Record<string, readonly string[]> = {
  技术研发: ['后端开发', '前端开发', '算法工程师', '测试开发', '嵌入式开发'],
  产品策划: ['产品经理', '产品助理', '游戏策划'],
  运营管理: ['用户运营', '内容运营', '门店管理'],
  设计创意: ['交互设计', '视觉设计'],
  市场品牌: ['市场推广', '品牌策划'],
  销售商务: ['商务拓展', '大客户销售'],
  数据分析: ['数据分析师', '商业分析师'],
  职能支持: ['人力资源', '财务', '法务'],
  专业服务: ['咨询顾问', '翻译'],
}

const cities = ['北京', '上海', '深圳', '杭州', '成都', '合肥']
const degrees = ['本科', '硕士', '博士']

export const campusJobs = worldPart((world): CampusJob[] => {
  const chance = seeded(45)
  const employers = [...companies(world).keys()]
  const titles = Object.values(campusPositions).flat()
  return Array.from({ length: 45 }, (_, index) => {
    const jid = 85_001 + index
    const company = pick(chance, employers)
    // The second has none, and the third lacks its beginning.
    const source_url = ['', `careers.company-${company}.example/apply/${jid}`][index - 1]
    return {
      jid,
      company,
      title: titles[index % titles.length] ?? '',
      city: pick(chance, cities),
      degree: pick(chance, degrees),
      source_url: source_url ?? `https://careers.company-${company}.example/apply/${jid}`,
    }
  })
})

/** Member and job: "1001 85004". */
export const savedCampusJobs = worldPart(() => new Set(['1001 85004', '1001 85009']))

export interface CampusStudent {
  preference: { cities: string[]; industries: string[]; positions: string[] }
  profile: { graduate_year?: number; degree?: number; school?: string; major?: string }
}

/** By member. All others come for the first time. */
export const campusStudents = worldPart(
  ({ start }) =>
    new Map<number, CampusStudent>([
      [
        1001,
        {
          preference: {
            cities: ['北京', '上海', '杭州', '深圳', '成都'],
            industries: ['IT/互联网', '金融业', '通信/电子/半导体'],
            positions: ['技术研发', '产品策划'],
          },
          profile: {
            graduate_year: new Date(start).getFullYear(),
            degree: 1,
            school: '临江理工大学',
            major: '计算机科学与技术',
          },
        },
      ],
    ]),
)
