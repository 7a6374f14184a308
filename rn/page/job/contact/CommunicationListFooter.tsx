import type { ComponentProps } from 'react'
import { LoadOtherFooter } from '@/components/loader/LoadOtherFooter'

interface Props extends Omit<ComponentProps<typeof LoadOtherFooter>, 'noMoreText'> {
  emptyText?: string
}

/** Behind the last talk: more are coming, older ones may be asked for, or there are none. */
export const CommunicationListFooter = ({ emptyText = '没有更多', ...footer }: Props) => (
  <LoadOtherFooter {...footer} noMoreText={emptyText} />
)
