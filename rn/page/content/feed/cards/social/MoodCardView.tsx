/*
 * Draws a mood card inside FriendFeedFrame: a header if the record has one, the mood, and the talk
 * below. The store supplies the record and handles presses, long presses and taps on comments,
 * each with the page context, the card's index and frm. isSocial or isV6 chooses the wide header
 * and padding.
 */
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { storeActions } from '@/page/content/feed/cards/frame/storeActions'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { SocialHeader } from '@/page/content/feed/cards/header/SocialHeader'
import { CardTalk, type CardTalkProps } from '@/page/content/feed/cards/social/CardTalk'
import { FriendFeedFrame } from '@/page/content/feed/cards/social/FriendFeedFrame'
import { FRIEND_FEED_CARD_AVATAR_SIZE_V6 } from '@/page/content/feed/cards/social/friendFeed'
import { MoodRow } from '@/page/content/feed/cards/social/MoodRow'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { StoreCardProps } from '@/page/post/FeedCard'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

export type MoodCardProps = Omit<StoreCardProps<FeedCardStore>, 'isSocial'>

interface Props extends StoreCardProps<FeedCardStore>, Pick<CardTalkProps, 'look' | 'commentsStyle'> {
  /** Marks what the card leads to. */
  frm?: string
}

const { Talk } = makeParts(() => ({
  // The mood above has room below it, and so have the comments above them.
  Talk: view({ marginTop: -8 }),
}))

/** A mood with its author, and what others say to it. */
export const MoodCardView = observer(function MoodCardView({ ref, dataStore, idx, frm, isSocial, ...talk }: Props) {
  const context = usePageContext()
  const { style53: mood = {} } = dataStore.data
  const tap = { context, position: idx, frm }
  const onClickComment = useTapOnce((comment: CommentRecord) =>
    dataStore.onClickCommentItem({ context, comment, position: idx, frm }),
  )
  // Kept between renders and made anew when the context, the store or the index changes. Leaving
  // one of these out of the list would let an action work on a card that is no longer shown here.
  const actions = useMemo(() => storeActions({ context, dataStore, idx }), [context, dataStore, idx])

  // As the posts have it among which the card stands.
  const isWide = isSocial || talk.isV6
  // SocialHeader works from the header store alone, while FeedHeaderCore needs the record and the
  // callbacks. can_delete switches between its two controls, so it is told to show either delete
  // or unwill, not both. An entry of type -1 goes to onClickComplain without arguments; others go
  // to onClickUnwillItem with their toast.
  const renderHeader = () =>
    isWide ? (
      <SocialHeader dataStore={dataStore.headerStore} avatarSize={FRIEND_FEED_CARD_AVATAR_SIZE_V6} showLine3 />
    ) : (
      <FeedHeaderCore
        styleData={mood}
        unwills_data={dataStore.unwills_data}
        showUnwill={!dataStore.can_delete}
        showDelBtn={dataStore.can_delete}
        onDelCard={actions.onDelete}
        onClickUnwillItem={(entry, toast) =>
          entry.type === -1 ? actions.onClickComplain() : actions.onClickUnwillItem(entry, toast)
        }
      />
    )
  const renderMood = () => <MoodRow style53={mood} />
  // The frame gets isWide, so a card with isV6 alone has the social padding too. isSocial and frm
  // were taken out of talk and do not reach CardTalk, while isV6, look and commentsStyle do. The
  // store, index and comment handler follow the spread and so take precedence.
  return (
    <FriendFeedFrame
      ref={ref}
      dataStore={dataStore}
      isSocial={isWide}
      onPress={() => dataStore.onPressCard(tap)}
      onLongPress={() => dataStore.onLongPressCard(tap)}
    >
      {mood.header ? renderHeader() : null}
      {renderMood()}
      <Talk>
        <CardTalk {...talk} dataStore={dataStore} idx={idx} onClickComment={onClickComment} />
      </Talk>
    </FriendFeedFrame>
  )
})
