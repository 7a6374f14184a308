import type { PageContextValue } from '@/core/page/PageContext'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { JobQuestionBlock } from '@/page/record/feed/jobQuestionBlock'

export interface Concern {
  context: PageContextValue
  topic_id?: number | string
  /** Whether the member follows the question so far. */
  is_sub?: boolean | number
  fr?: string
}

/** What the cards of questions need of a card store. */
export interface QuestionStore {
  data: FeedItem
  styleData: JobQuestionBlock
  can_delete: boolean
  onActionToWebView: (payload: unknown) => void
  submitConcern: (concern: Concern) => Promise<unknown>
  onPressCard: (tap: { context: PageContextValue; position?: number }) => void
  onLongPressCard: (tap: { context: PageContextValue }) => void
  onDelete: (tap: { context: PageContextValue }) => void
}

export interface QuestionCardProps {
  dataStore: QuestionStore
  /** Names the list. */
  scene?: string
  idx?: number
}
