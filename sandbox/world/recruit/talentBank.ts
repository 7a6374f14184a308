import { worldPart } from '../worldPart'
import { firstTalent } from './talents'

export interface TalentGroup {
  id: number
  name: string
  /** Who is in it, by their ids. */
  talents: number[]
}

export type BankKind = 'personal' | 'corporate'

/** A talent has done something. */
export interface TalentMove {
  id: number
  uid: number
  /** What, and how many hours ago. */
  words: string
  hours: number
}

const several = (count: number, from = 0) => Array.from({ length: count }, (_, index) => firstTalent + from + index)

const personal: [name: string, talents: number[]][] = [
  ['前端', several(45)],
  ['前端组', several(5, 40)],
  ['后端和架构，按城市分批联系的候选人', several(8, 50)],
  ['产品经理', several(3, 60)],
  ['明年再聊', several(2, 70)],
  ['空分组', []],
]
const more = ['测试', '设计', '运营', '实习生']

const corporate: [name: string, talents: number[]][] = [
  ['核心人才', several(12)],
  ['高管', several(4, 20)],
  ['校招', several(6, 30)],
  ['离职员工', several(1, 80)],
]

const groupsFrom = (first: number, groups: [name: string, talents: number[]][]): TalentGroup[] =>
  groups.map(([name, talents], index) => ({ id: first + index, name, talents: [...talents] }))

/** Has collected nobody. */
const beginner = 1028
/** Has as many groups as there may be, and shares some with the company. */
export const collector = 1036

function bankOf(member: number): Record<BankKind, TalentGroup[]> {
  if (member === beginner) return { personal: [], corporate: [] }
  const own = member === collector ? [...personal, ...more.map((name): [string, number[]] => [name, []])] : personal
  return { personal: groupsFrom(72_001, own), corporate: groupsFrom(73_001, corporate) }
}

const banks = worldPart(() => new Map<number, Record<BankKind, TalentGroup[]>>())

/** The groups in which a recruiter keeps talents, the newest first. */
export function talentBank(world: Parameters<typeof banks>[0], member: number) {
  const bank = banks(world).get(member) ?? bankOf(member)
  banks(world).set(member, bank)
  return bank
}

const moves = ['更新了工作经历', '打开了求职状态', '近期投递过简历', '浏览了你的职位']

/** What the talents of a bank have done lately. */
export function movesInBank(world: Parameters<typeof banks>[0], member: number): TalentMove[] {
  const kept = new Set(
    Object.values(talentBank(world, member)).flatMap(groups => groups.flatMap(group => group.talents)),
  )
  return Array.from({ length: 25 }, (_, index) => ({
    id: 74_001 + index,
    uid: firstTalent + (index % 20),
    words: moves[index % moves.length] ?? '',
    hours: 1 + index * 5,
  })).filter(({ uid }) => kept.has(uid))
}
