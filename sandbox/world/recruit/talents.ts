import { addPeople } from '../careers'
import { isKeyPerson, keyPersons } from '../keyPersons'
import { type Person, people } from '../people'
import { pick, seeded } from '../seeded'
import { worldPart } from '../worldPart'

export interface Talent {
  id: number
  /** See `getButtonType`. */
  contact: number
  /** How a call stands, for who hires: `call_state_new`, and what is said about it. */
  call: { state: number; tip?: string }
  isVerified: boolean
  skills: string[]
  /** Tells little: neither city nor studies, jobs or skills. */
  isBare: boolean
  /** A move that may matter to who hires. */
  signal?: string
  /** Has a résumé on a web page. */
  hasResume: boolean
  /** What happens when a chat is begun. */
  chat?: 'tips' | 'paid' | 'refused'
}

const surnames = [...'林周沈贺陈高宋唐谢杜罗程姚江韩纪方顾尤秦彭']
const names = ['亦舒', '牧之', '书宁', '景行', '嘉木', '听澜', '维桢', '予墨', '星野', '青岚', '望岳']
const titles = ['前端工程师', '后端工程师', '数据分析师', '测试工程师', '产品经理', '算法工程师', '客户成功经理']
const employers = ['青瓦软件', '半亩地图', '三点水家电', '慢半拍音箱', '好天气出版社']
const cities = ['北京', '上海', '杭州', '深圳', '广州', '成都']
const schools = ['东滩大学', '珞南大学', '淮海财经学院', '岭南统计学院', '庐阳科技大学', '钱江电子大学']
const skills = ['TypeScript', '性能优化', 'SQL', '自动化测试', '用户访谈', 'Python', '数据可视化', '团队管理']
const signals = ['更新了工作经历', '打开了求职状态', '近期投递过简历', '完善了技能标签']

/** The first of those whom only recruiters meet. */
export const firstTalent = 1501
const strangers = 120

const stranger = (index: number): Person => {
  const id = firstTalent + index
  const chance = seeded(id)
  return {
    id,
    name: `${surnames[index % surnames.length]}${names[index % names.length]}`,
    gender: index % 2 ? 'male' : 'female',
    position: titles[index % titles.length] ?? '',
    employer: pick(chance, employers),
    city: pick(chance, cities),
    school: pick(chance, schools),
  }
}

// By the last digits of the id all states come, and most can simply be written to.
const contacts = [4, 4, 2, 4, 5, 4, 3, 6, 4, 7, 1]
const tips: Partial<Record<number, string>> = {
  3: '该用户最近接听率较高',
  4: '对方今日接听已达上限，建议先发消息沟通',
  8: '电话沟通券已用完，可在会员中心领取',
}

function talentOf(id: number, index: number): Talent {
  const state = index % 9
  const isBare = index % 25 === 24
  return {
    id,
    contact: contacts[index % contacts.length] ?? 4,
    call: { state, tip: index % 2 ? undefined : tips[state] },
    isVerified: index % 3 > 0,
    skills: isBare ? [] : [0, 3, 5].map(step => skills[(index + step) % skills.length] ?? ''),
    isBare,
    signal: index % 4 === 1 ? signals[index % signals.length] : undefined,
    hasResume: index % 6 === 5,
    chat: ({ 3: 'tips', 5: 'paid', 8: 'refused' } as const)[index % 20],
  }
}

/**
 * Two hundred people whom recruiters find, by id. Most are met nowhere else: they become people of the world when somebody
 * looks for talents.
 */
export const talents = worldPart(world => {
  const members = [...people(world).keys()].slice(0, 200 - strangers)
  const found = Array.from({ length: strangers }, (_, index) => stranger(index))
  addPeople(world, found)
  return new Map([...found.map(({ id }) => id), ...members].map((id, index) => [id, talentOf(id, index)]))
})

/** Anybody of the world by their id, also before somebody has looked for talents, or for those who decide. */
export function findPerson(world: Parameters<typeof talents>[0], id: number) {
  if (id >= firstTalent && id < firstTalent + strangers) talents(world)
  if (isKeyPerson(id)) keyPersons(world)
  return people(world).get(id)
}
