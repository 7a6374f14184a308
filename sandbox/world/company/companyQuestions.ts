import type { FeedItem } from '@/page/record/feed/FeedItem'
import { samplePeople } from '../people'
import { companyQuestion, jobQuestions } from '../posts/cards/questions'
import { pick, seeded } from '../seeded'
import { worldPart } from '../worldPart'

/** Something that members ask those who work at a company. */
export interface CompanyQuestion {
  id: number
  company: number
  /** Who asks. */
  by: number
  text: string
  tag: string
  at: number
  imgs?: { url: string; w: number; h: number }[]
  answers: CompanyAnswer[]
  /** The card that other lists draw for it, if they do. */
  card?: FeedItem
}

export interface CompanyAnswer {
  id: number
  /** A member; a company's account answers as `webcid`. */
  by: number
  webcid?: number
  /** Written under another name: 1 a nickname, 3 the company's people, 4 former ones, 5 a profession. */
  username_type: 1 | 3 | 4 | 5 | 6
  text: string
  at: number
  likers: Set<number>
  /** Further ones, of nobody in the sample. */
  likes: number
  /** Under which name it was sent, where that is none of the sample. */
  mask?: { name: string; avatar?: string }
  replies: CompanyReply[]
  /** What the server offers for it, in the place of the usual menu. */
  options?: { text: string; target?: string }[]
  /** Whoever asked finds it of no help. */
  isFolded?: boolean
}

export interface CompanyReply extends Omit<CompanyAnswer, 'replies' | 'webcid' | 'isFolded'> {
  /** The reply that it answers, if not the answer itself. */
  to?: number
}

const questions: [text: string, tag: string][] = [
  ['新人第一周一般做什么？', '入职'],
  ['周末会被叫回来吗？', '加班'],
  ['食堂的饭能连着吃一个月吗？', '福利'],
  ['转岗需要等多久？', '晋升'],
  ['面试一共几轮，最看重什么？', '面试'],
]
const replies = ['谢谢，正想问这个。', '每个组不太一样。', '补充一下：最近改了。', '同意楼上。', '已经入职，属实。']
const statements = [
  '第一周只要认识人，电脑第二天才发。',
  '很少。真的有事会先问你方不方便。',
  '能。周三的面比较好，去晚了只剩汤。',
  '满一年可以申请，部门同意就行。',
  '三轮，最看重你怎么讲清楚一件没做好的事。',
]

const hour = 3_600_000
const identities = [6, 1, 3, 4, 5] as const

/** By their number: nobody has answered the third one, and forty people the first. */
export const companyQuestions = worldPart(({ start }) => {
  const written = questions.map(([text, tag], index): CompanyQuestion => {
    const id = 87_101 + index
    return {
      ...{ id, company: index < 4 ? 301 : 302, by: index === 1 ? 1001 : 1002 + index, text, tag },
      at: start - (index + 2) * 9 * hour,
      answers: Array.from({ length: [40, 5, 0, 3, 1][index] ?? 0 }, (_, place) => answer(id, place, start)),
    }
  })
  const shown = [companyQuestion, ...jobQuestions].map((card, index): CompanyQuestion => {
    const { text = '', title = text, answer_cnt = 0 } = card.style49 ?? {}
    const id = Number(card.id)
    return {
      ...{ id, company: 303 - index, by: 1028, text: title, tag: '面试', card },
      at: start - (index + 1) * 5 * hour,
      answers: Array.from({ length: answer_cnt }, (_, place) => ({ ...answer(id, place, start), replies: [] })),
    }
  })
  return new Map([...written, ...shown].map(question => [question.id, question]))
})

export const shownAnswers = ({ answers }: CompanyQuestion) => answers.filter(({ isFolded }) => !isFolded)

/** With the replies to them, as lists and pages tell it. */
export const countAnswers = (question: CompanyQuestion) =>
  shownAnswers(question).reduce((count, { replies }) => count + 1 + replies.length, 0)

/** The first is a company's own, the second by the main account; the fifth has 25 replies. */
function answer(question: number, place: number, now: number): CompanyAnswer {
  const id = question * 100 + place
  const chance = seeded(id)
  const at = now - Math.floor((1 + chance() * 60) * hour)
  const others = samplePeople.filter(({ id, company }) => id !== 1001 && company === 301)
  const somebody = () => pick(chance, others).id
  return {
    id,
    by: place === 1 ? 1001 : somebody(),
    webcid: place === 0 ? 301 : undefined,
    username_type: place === 0 ? 6 : (identities[place % identities.length] ?? 6),
    text: `${pick(chance, statements)}${place > 4 ? `（${place + 1}）` : ''}`,
    at,
    likers: new Set(),
    likes: Math.floor(chance() * 40),
    replies: Array.from({ length: place === 4 ? 25 : place % 4 }, (_, index) => ({
      id: id * 100 + index,
      by: index === 1 ? 1001 : somebody(),
      username_type: identities[index % identities.length] ?? 6,
      text: replies[index % replies.length] ?? '',
      at: at + index * 60_000,
      likers: new Set(),
      likes: index % 5,
    })),
    options: place === 2 ? [{ text: '复制' }, { text: '举报' }] : undefined,
  }
}
