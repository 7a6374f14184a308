import type { ComponentProps } from 'react'
import { TopicSuggestionRow } from '@/page/content/feed/cards/pieces/TopicSuggestionRow'

interface Props extends Omit<ComponentProps<typeof TopicSuggestionRow>, 'deleteTask'> {
  onClose: () => void
}

/** A topic to write about, which its owner exchanges for another one. */
export const TopicSwitchCard = ({ onClose, ...row }: Props) => <TopicSuggestionRow {...row} deleteTask={onClose} />
