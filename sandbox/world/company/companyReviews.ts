import type { World } from '../createWorld'
import { type AnonymousPost, gossips, makeGossip } from '../gossip/gossips'
import { samplePeople } from '../people'
import { makePost } from '../posts/makePost'
import type { Post } from '../posts/Post'
import { pick, seeded } from '../seeded'
import { worldPart } from '../worldPart'

/** How somebody rates a company: in a post of theirs, or in an anonymous one. */
export interface CompanyReview {
  company: number
  /** In tenths of a star, and its parts. */
  total: number
  scores: Record<'salary' | 'team' | 'development' | 'happiness', number>
  /** Whether they still work there. */
  isOnJob: boolean
  /** The tag under which lists gather it. */
  tag: string
  /** Says little, and is shown on request. */
  isFolded: boolean
  post?: Post
  gossip?: AnonymousPost
}

export const reviewTags = ['工作氛围', '薪资福利', '加班情况', '晋升空间']

const openings = ['说句实话，', '入职半年，', '离职之后回头看，', '刚过试用期，', '做了三年，']
const thoughts: Record<string, string[]> = {
  工作氛围: [
    '开会能说不同意见，说完也不会被记住。',
    '同事之间直接叫名字，连老板的猫都有工牌。',
    '安静，安静到能听见隔壁组在着急。',
  ],
  薪资福利: ['工资准时，年终奖写在合同里。', '餐补够吃一顿好的，或者两顿普通的。', '涨薪有标准，就是标准有点高。'],
  加班情况: ['七点以后灯自动关，想加班得自己去开。', '上线那周忙，其余时间能接孩子。', '不打卡，但大家都知道谁在。'],
  晋升空间: ['愿意带人的话机会不少。', '专业线和管理线都能走，走到一半可以换。', '组织扁平，平到往上看是天花板。'],
}
const endings = [
  '总体愿意推荐给朋友。',
  '适合想安心做事的人。',
  '好坏都写在这里了，你自己判断。',
  '面试时记得问清楚在哪个组。',
]
const masks = ['靠窗的工位', '第三杯咖啡', '准点下班的人', '茶水间常客', '不想起名字']

const total = 45
const firstId = 88_001

/** Those of one company are many; most of the others have a few, and the last one has none. */
export const companyReviews = worldPart(({ start }): CompanyReview[] => [
  ...Array.from({ length: total }, (_, index) => makeReview(301, index, firstId + index, start)),
  ...Array.from({ length: 33 }, (_, index) => makeReview(302 + (index % 10), index, firstId + total + index, start)),
  // The main account has rated two: one as herself.
  makeReview(304, 0, firstId + 91, start, 1001),
  makeReview(309, 1, firstId + 92, start, 1001),
])

function makeReview(company: number, index: number, id: number, now: number, author?: number): CompanyReview {
  const chance = seeded(id)
  const tag = pick(chance, reviewTags)
  const text = `${pick(chance, openings)}${pick(chance, thoughts[tag] ?? [])}${pick(chance, endings)}（${index + 1}）`
  const stars = () => Math.round((2 + chance() * 3) * 2) * 5
  const isAnonymous = index % 3 > 0
  // An anonymous one may have the number of a post.
  const ownId = index === 4 ? id - 1 : id
  const writers = samplePeople.filter(person => person.company === company && person.id !== 1001)
  const by = author ?? writers[index % Math.max(1, writers.length)]?.id ?? 1028
  const likes = Math.floor(chance() * 90)
  return {
    company,
    total: stars(),
    scores: { salary: stars(), team: stars(), development: stars(), happiness: stars() },
    isOnJob: chance() < 0.6,
    tag,
    isFolded: company === 301 && index >= total - 12,
    ...(isAnonymous
      ? { gossip: makeGossip({ by: author, name: pick(chance, masks), text, likes, comments: 0 }, ownId, now) }
      : { post: makePost({ by, text, likes }, ownId, ['说到心里了。', '同组吗？'], now) }),
  }
}

/** What was written about companies, for whoever opens it. */
export const reviewPosts = worldPart(world => companyReviews(world).flatMap(({ post }) => post ?? []))
export const reviewGossips = worldPart(world => companyReviews(world).flatMap(({ gossip }) => gossip ?? []))

/** Whoever deletes what they wrote takes the rating back. */
export function dropReview(world: World, written: Post | AnonymousPost) {
  const reviews = companyReviews(world)
  const place = reviews.findIndex(({ post, gossip }) => (post ?? gossip) === written)
  if (place >= 0) reviews.splice(place, 1)
}

export function removeGossip(world: World, gossip: AnonymousPost) {
  for (const list of [gossips(world), reviewGossips(world)]) {
    if (list.includes(gossip)) list.splice(list.indexOf(gossip), 1)
  }
  dropReview(world, gossip)
}
