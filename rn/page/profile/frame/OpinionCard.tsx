import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** Where a row with a friend's words stands. */
export interface OpinionPlace {
  /** The page of all reviews, where each row is a card. */
  inCommentListPage?: boolean
  /** Nothing follows it. */
  last?: boolean
}

interface Props extends OpinionPlace {
  children: ReactNode
}

const { Card } = makeParts(tokens => ({
  Card: view(
    {
      paddingHorizontal: 16,
      borderBottomWidth: 0.5,
      borderBottomColor: tokens['common-border'],
      backgroundColor: tokens['bg-card'],
    },
    { isLast: { borderBottomWidth: 0 } },
  ),
}))

export const OpinionCard = ({ inCommentListPage, last, children }: Props) =>
  inCommentListPage ? <Card isLast={last}>{children}</Card> : children
