import { jobMarket, type OfferedJob } from '../jobMarket'
import { worldPart } from '../worldPart'

const titles = ['前端工程师', '后端工程师', '数据分析师', '测试工程师', '产品经理', '客户成功经理', '算法工程师']
const places = [
  ['北京', '北京'],
  ['上海', '上海'],
  ['浙江', '杭州'],
  ['广东', '深圳'],
  ['四川', '成都'],
] as const

/** Who hires for more positions than the job lists offer, and for how many in all. */
const busy = new Map([
  [1003, 30],
  [1036, 12],
])

function further(by: number, index: number): OfferedJob {
  const [province, city] = places[index % places.length] ?? places[0]
  return {
    id: by * 100 + index,
    by,
    title: titles[index % titles.length] ?? '',
    province,
    city,
    description: '和团队一起把事情做完。',
    degree: index % 3 ? '本科' : '硕士',
    years: index % 2 ? '1-3年' : '3-5年',
    salary: [15_000 + index * 500, 25_000 + index * 500, 13],
    state: 'open',
  }
}

const positionsByMember = worldPart(() => new Map<number, OfferedJob[]>())

/** Those that are closed or were refused, too. The newest first: published positions are put in front. */
export function allPositions(world: Parameters<typeof jobMarket>[0], member: number) {
  const known = positionsByMember(world).get(member)
  if (known) return known
  const offered = jobMarket(world).filter(({ by }) => by === member)
  const missing = Math.max(0, (busy.get(member) ?? 0) - offered.filter(isOpen).length)
  const all = [...offered, ...Array.from({ length: missing }, (_, index) => further(member, index))]
  positionsByMember(world).set(member, all)
  return all
}

const isOpen = ({ state }: OfferedJob) => state === 'open'

/** What a member hires for. */
export const ownPositions = (world: Parameters<typeof jobMarket>[0], member: number) =>
  allPositions(world, member).filter(isOpen)
