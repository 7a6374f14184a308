import { jobMarket } from './jobMarket'
import { people } from './people'
import { worldPart } from './worldPart'

/** A talk about a job. */
export interface JobChat {
  id: number
  /** Of the conversation in the host's messages. */
  mid: number
  /** With whom. */
  uid: number
  job: string
  isNew: boolean
  /** Longer ago than a month. */
  isOld: boolean
  /** The other side does not say who it is. */
  isAnonymous: boolean
  begunBy: 'recruiter' | 'member'
  tags: { text: string; value: number }[]
}

const tags = [
  [
    { text: '新消息', value: 1 },
    { text: '查看了简历', value: 2 },
  ],
  [],
  [{ text: '想要电话', value: 4 }],
]

/** By member, the newest first: recent ones, older ones, and anonymous ones behind them. */
export const jobChats = worldPart(world => {
  const own = people(world).get(1001)?.company
  const partners = [...people(world).values()].filter(({ company }) => company && company !== own)
  const chats = partners.slice(0, 40).map(({ id: uid }, index): JobChat => {
    const isNew = index < 3
    return {
      id: 81001 + index,
      mid: 4000 + uid,
      uid,
      job: jobMarket(world).find(({ by }) => by === uid)?.title ?? '产品经理',
      isNew,
      isOld: index >= 18 && index < 36,
      isAnonymous: index >= 36,
      begunBy: index % 3 === 0 ? 'member' : 'recruiter',
      tags: isNew ? (tags[index] ?? []) : [],
    }
  })
  return new Map([
    [1001, chats],
    [1004, chats.filter(({ isAnonymous }) => isAnonymous).map(chat => ({ ...chat, id: chat.id + 1000 }))],
  ])
})
