import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { AvatarSize } from '@/components/avatar/avatarSizes'
import type { PostBlock, PostHeader } from '@/page/record/feed/PostBlock'

/** What the headers of posts have in common. */
export interface HeaderProps {
  /** The card's header store. */
  dataStore: { data: PostHeader }
  avatarWidth?: number
  avatarSize?: AvatarSize
  /** The circle in whose list the post stands: it takes the author's place. */
  circleInfo?: PostBlock['circle_info']
  /** Unless the post names it below itself, or the list hides it. */
  linkCard?: PostBlock['link_card']
  hideMjorCircle?: boolean
  /** Takes the place of the badges at the right. */
  operateView?: ReactNode
  /** A press where the header leads nowhere. */
  onClickCard?: () => void
  /** With either, a control stands in the card's corner. */
  can_delete?: boolean | number
  can_unwill?: boolean | number
  style?: StyleProp<ViewStyle>
}

export const isCircleShown = ({ circleInfo, linkCard, hideMjorCircle }: HeaderProps) =>
  Boolean(circleInfo) && !hideMjorCircle && !linkCard?.name
