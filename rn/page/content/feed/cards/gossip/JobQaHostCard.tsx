/*
 * Picks the card for a job question store and hands its own props on unchanged.
 */
import type { JobQaCardStore } from '@/page/content/feed/cards/stores/JobQaCardStore'
import { JobQuestionAnswerCard } from '@/page/content/gossip/card/question/JobQuestionAnswerCard'
import { JobQuestionCard } from '@/page/content/gossip/card/question/JobQuestionCard'
import type { StoreCardProps } from '@/page/post/FeedCard'

/** A question, or one of its answers. */
export function JobQaHostCard({ dataStore, scene, idx }: StoreCardProps<JobQaCardStore>) {
  // Only an undefined answer_id makes it a question; 0 or null would draw the answer card.
  const Card = dataStore.data.answer_id === undefined ? JobQuestionCard : JobQuestionAnswerCard
  return <Card dataStore={dataStore} scene={scene} idx={idx} />
}
