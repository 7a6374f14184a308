import type { ComponentProps } from 'react'
import { CardBody } from '@/page/content/feed/cards/social/CardBody'
import { CardTalk, type CardTalkProps } from '@/page/content/feed/cards/social/CardTalk'
import { FriendFeedFrame } from '@/page/content/feed/cards/social/FriendFeedFrame'

type Props = ComponentProps<typeof FriendFeedFrame> & CardTalkProps

/** A card among what friends do: its kind gives the body, and others answer below that. */
export const FriendFeedCardShell = ({ ref, isSocial, onPress, onLongPress, onFirstShow, children, ...talk }: Props) => (
  <FriendFeedFrame {...{ ref, isSocial, onPress, onLongPress, onFirstShow }} dataStore={talk.dataStore}>
    <CardBody>{children}</CardBody>
    <CardTalk {...talk} />
  </FriendFeedFrame>
)
