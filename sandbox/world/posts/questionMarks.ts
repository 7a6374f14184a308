import type { FeedItem } from '@/page/record/feed/FeedItem'
import { worldPart } from '../worldPart'

interface Marks {
  followers: Set<number>
  /** Those written since the world began. */
  answers: number
}

const marks = worldPart(() => new Map<string, Marks>())

type World = Parameters<typeof marks>[0]

/** What members have done to a question. */
export function questionMarks(world: World, id: unknown) {
  const known = marks(world).get(String(id)) ?? { followers: new Set(), answers: 0 }
  marks(world).set(String(id), known)
  return known
}

/** The card of a question as the member sees it. Other cards stay as they are. */
export function markedCard(world: World, card: FeedItem, member: number): FeedItem {
  const { style49: question } = card
  if (!question) return card
  const { followers, answers } = questionMarks(world, card.id)
  const answer_cnt = (question.answer_cnt ?? 0) + answers
  return { ...card, style49: { ...question, answer_cnt, is_my_concern: followers.has(member) ? 1 : 0 } }
}
