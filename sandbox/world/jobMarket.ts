import { companies } from './companies'
import { provinceOf } from './jobPlaces'
import { closedJobs } from './notableJobs'
import { people } from './people'
import { type Position, positions } from './positions'
import { pick, seeded } from './seeded'
import { categoryOf } from './trades'
import { worldPart } from './worldPart'

/** A position that is offered in the job lists. */
export interface OfferedJob extends Position {
  company?: number
  province: string
  city: string
  description: string
  /** In the tree of positions. */
  category?: string
  /** Which of the fields that belong to its title it is about. */
  field?: string
  /** In yuan a day, where one is paid so. */
  pay?: number
}

/** What is offered, and who of the sample hires for it. */
const offers = [
  {
    title: '产品经理',
    does: '梳理需求，画清楚流程，和研发一起把它做出来。',
    from: 20,
    by: [1001, 1029, 1106, 1108, 1114, 1118, 1119, 1120, 1121],
  },
  { title: '前端工程师', does: '负责网页与小程序，注意每一个像素和每一毫秒。', from: 22, by: [1003, 1008, 1031, 1106] },
  {
    title: '数据分析师',
    does: '把问题变成指标，把指标变成建议，而不只是报表。',
    from: 18,
    by: [1007, 1017, 1024, 1038, 1109],
  },
  { title: '用户研究员', does: '每周访谈三位用户，把听到的话带回会议室。', from: 17, by: [1010, 1016, 1109, 1106] },
  {
    title: '供应链专员',
    does: '跟进到货与库存，提前一周发现会缺的东西。',
    from: 9,
    by: [1023, 1037, 1114, 1117, 1125, 1129, 1132],
  },
  {
    title: '品牌策划',
    does: '写得出一句让人记住的话，也愿意改第十遍。',
    from: 14,
    by: [1004, 1032, 1022, 1011, 1033, 1111],
  },
  {
    title: '算法工程师',
    does: '负责排序与推荐，能讲明白模型为什么这样排。',
    from: 32,
    by: [1020, 1009, 1024, 1102],
  },
  { title: '客户成功经理', does: '陪客户用起来，合同签完之后才是开始。', from: 15, by: [1003, 1018, 1025, 1104] },
]

/** What the usual member would apply for: elsewhere, and close to the present work. */
const toMember = offers
  .filter(({ title }) => ['产品经理', '数据分析师', '用户研究员'].includes(title))
  .map(offer => ({ ...offer, by: offer.by.filter(id => ![1001, 1010].includes(id)) }))

const relatedFields: Record<string, readonly string[]> = {
  产品经理: ['数据产品', '硬件产品', '商业产品'],
  前端工程师: ['小程序', '可视化', '移动端'],
  数据分析师: ['商业分析', '用户增长', '风控分析'],
  用户研究员: ['定性研究', '可用性测试'],
  算法工程师: ['搜索推荐', '图像识别', '自然语言处理'],
}

/** What else one can choose beside the position itself. */
export const fieldsOf = (title: string) => relatedFields[title] ?? ['国内业务', '海外业务']

const headhunter = 1133

const places: [province: string, city: string][] = [
  ['北京', '朝阳'],
  ['上海', '浦东'],
  ['浙江', '杭州'],
  ['广东', '深圳'],
  ['四川', '成都'],
  ['辽宁', '朝阳'],
]

const degrees = ['专科', '本科', '硕士', '不限']
const years = ['应届生', '1-3年', '3-5年', '5-10年', '不限']

/** Two hundred jobs, those of the members first. */
export const jobMarket = worldPart((world): OfferedJob[] => {
  const own = positions(world).map(position => {
    const company = people(world).get(position.by)?.company
    const city = companies(world).get(company ?? 0)?.city ?? '北京'
    return {
      ...position,
      company,
      province: provinceOf(city),
      city,
      category: categoryOf(position.title)?.name,
      description: `负责${position.title}的日常工作，和团队一起把事情做完。`,
    }
  })
  const chance = seeded(200)
  const others = Array.from({ length: 200 - own.length }, (_, index): OfferedJob => {
    const offer = pick(chance, index < 100 || index > 160 ? offers : toMember)
    // A headhunter names no company.
    const isHunted = index % 17 === 5
    const hires = pick(chance, offer.by)
    const company = isHunted ? undefined : people(world).get(hires)?.company
    const place = pick(chance, places)
    const home = companies(world).get(company ?? 0)?.city
    // No company is at home in the small town: only headhunters look for people there.
    const [province, city] = home && place[0] === '辽宁' ? [provinceOf(home), home] : place
    const low = (offer.from + Math.floor(chance() * 8)) * 1000
    return {
      id: 62001 + index,
      by: isHunted ? headhunter : hires,
      company,
      title: offer.title,
      category: offer.title,
      field: fieldsOf(offer.title)[index % 2],
      description: offer.does,
      degree: pick(chance, degrees),
      years: pick(chance, years),
      salary: [low, low + 8000 + Math.floor(chance() * 10) * 1000, index % 5 === 0 ? 12 : 14],
      state: closedJobs.has(62001 + index) ? 'closed' : 'open',
      province,
      city,
    }
  })
  return [...own, ...others]
})
