import type { World } from './createWorld'
import { friends } from './friends'
import { samplePeople } from './people'
import { seeded, shuffled } from './seeded'
import { worldPart } from './worldPart'

/** What one member has written of another. */
export interface Evaluation {
  id: number
  from: number
  to: number
  text: string
  at: number
  /** Who likes it. */
  likes: Set<number>
}

const texts = [
  '跟他共事三年，没见过他把问题留到第二天。',
  '把复杂的事讲得简单，是我见过最难得的本事。',
  '凌晨两点的故障电话，永远第一个接。',
  '靠谱，细致，饭量也好。',
  '开会从不迟到，也从不拖堂。想再一起做一个项目。',
  '第一次带团队就碰上最难的客户，最后客户成了朋友。我在旁边学到的，比三年里看的书都多：先听完，再说话；先认错，再解释；先把今天能做的做完，再谈明天。换了公司以后，遇到拿不准的事，我还是会先想一想换作是他会怎么办。',
  '方案写得漂亮，落地更漂亮。',
  '话不多，句句有用。',
]
const words = ['靠谱', '做事有始有终', '讲得清楚', '深夜还在线', '请喝过奶茶', '代码写得像散文', '会倾听', '从不甩锅']

const day = 86_400_000
/** How many reviews somebody has. Others have as many as their id says, up to three. */
const counts: Record<number, number> = { 1001: 3, 1005: 25, 1016: 0, 1028: 0 }

/** The reviews of everybody, the newest first. */
export const evaluations = worldPart((world: World) => {
  const all = samplePeople.map(({ id }) => id)
  return all.flatMap(to => {
    const chance = seeded(to)
    const own = [...(friends(world).get(to) ?? [])]
    const others = shuffled(
      chance,
      all.filter(id => id !== to && !own.includes(id)),
    )
    const writers = [...own, ...others].slice(0, counts[to] ?? to % 4)
    return writers.map(
      (from, place): Evaluation => ({
        id: to * 100 + place,
        from,
        to,
        text: texts[(to + place) % texts.length] ?? '',
        at: world.start - (place * 9 + 1) * day,
        likes: new Set(all.slice(0, Math.floor(chance() * 12)).filter(id => id !== 1001 || place % 2 === 0)),
      }),
    )
  })
})

/** What friends think of one another, in a few words: by whom, of whom. */
export const givenImpressions = worldPart((world: World) =>
  samplePeople.flatMap(({ id: to }) => {
    const givers = [...(friends(world).get(to) ?? [])].slice(0, counts[to] === 0 ? 0 : 3)
    return givers.map((from, place) => ({
      id: to * 100 + place,
      from,
      to,
      text: words[(to + place * 3) % words.length] ?? '',
    }))
  }),
)
