import type { FeedItem } from '@/page/record/feed/FeedItem'
import { companyQuestions, countAnswers } from '../company/companyQuestions'
import { worldPart } from '../worldPart'

interface Marks {
  followers: Set<number>
}

const marks = worldPart(() => new Map<string, Marks>())

type World = Parameters<typeof marks>[0]

/** What members have done to a question. */
export function questionMarks(world: World, id: unknown) {
  const known = marks(world).get(String(id)) ?? { followers: new Set() }
  marks(world).set(String(id), known)
  return known
}

/** The card of a question as the member sees it. Other cards stay as they are. */
export function markedCard(world: World, card: FeedItem, member: number): FeedItem {
  const { style49: block } = card
  const question = companyQuestions(world).get(Number(card.id))
  if (!block || !question) return card
  const is_my_concern = questionMarks(world, card.id).followers.has(member) ? 1 : 0
  // The card of an answer counts what was said to that.
  const answer_cnt = card.answer_id === undefined ? countAnswers(question) : block.answer_cnt
  return { ...card, style49: { ...block, answer_cnt, is_my_concern } }
}
