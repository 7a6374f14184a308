import type { World } from './createWorld'
import { friends } from './friends'
import { people, samplePeople } from './people'
import { seeded, shuffled } from './seeded'
import { tradeOf } from './trades'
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

/** Of somebody who works in the same company. */
const ofColleagues = [
  '共事以来，没见过把问题留到第二天。',
  '开会从不迟到，也从不拖堂。想再一起做一个项目。',
  '工位隔着两排，喊一声就到。',
  '第一次带团队就碰上最难的客户，最后客户成了朋友。我在旁边学到的，比三年里看的书都多：先听完，再说话；先认错，再解释；先把今天能做的做完，再谈明天。后来遇到拿不准的事，我还是会先想一想，换作这位同事会怎么办。',
  '交接给我的东西，比我自己写的还清楚。',
  '一起加过班，也一起准点下过班。',
]
/** Of anybody. */
const ofAll = [
  '方案写得漂亮，落地更漂亮。',
  '把复杂的事讲得简单，是我见过最难得的本事。',
  '靠谱，细致，饭量也好。',
  '话不多，句句有用。',
  '在一次分享会上认识的，散场以后又聊了两个小时。',
  '请教过一个问题，收到三页回信。',
  '说好的时间，从来不用提醒。',
  '意见不一样的时候，会先把我的话复述一遍。',
  '有人托我介绍同行，第一个想到的就是这位。',
  '忙到没空吃饭的那个月，也回了我的消息。',
  '见面之前，已经把资料看完了。',
  '会记得别人随口说过的话。',
  '不抢功，也不躲事。',
  '写来的邮件，值得存下来。',
  '聊工作的时候像老师，聊吃的时候像同学。',
  '答应之前想得久，答应之后做得快。',
  '问得出好问题，也等得起答案。',
]
const words = ['靠谱', '做事有始有终', '讲得清楚', '会倾听', '从不甩锅', '请喝过奶茶', '说到做到']

const day = 86_400_000
/** How many reviews somebody has. Others have as many as their id says, up to three. */
const counts: Record<number, number> = { 1001: 3, 1005: 22, 1016: 0, 1028: 0 }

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
    const { company, position = '' } = people(world).get(to) ?? {}
    const said = new Set<string>()
    return writers.map((from, place): Evaluation => {
      const areColleagues = company && company === people(world).get(from)?.company
      const own = shuffled(seeded(to + place), [...(areColleagues ? ofColleagues : []), ...tradeOf(position).praise])
      const text = [...own, ...ofAll].find(text => !said.has(text)) ?? ''
      said.add(text)
      return {
        id: to * 100 + place,
        from,
        to,
        text,
        at: world.start - (place * 9 + 1) * day,
        likes: new Set(all.slice(0, Math.floor(chance() * 12)).filter(id => id !== 1001 || place % 2 === 0)),
      }
    })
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
