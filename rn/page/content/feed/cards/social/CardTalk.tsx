/*
 * Draws up to three parts below a card, in this order: comments, ready-made comments and the
 * action bar. The store says which of them are due; the two hides props can only take away, and
 * alwaysHasBar can only add. Presses go to actions made from the page's context, the store and
 * idx, unless the card brings its own onClickComment.
 */
import { observer } from 'mobx-react-lite'
import { type ComponentProps, memo, useMemo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { storeActions } from '@/page/content/feed/cards/frame/storeActions'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { FeedActionBar } from '@/page/post/bar/like/FeedActionBar'
import { QuickCommentRow } from '@/page/post/blocks/media/QuickCommentRow'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

export interface CardTalkProps {
  dataStore: FeedCardStore
  idx: number
  isV6?: boolean
  /** Of the ready-made comments. */
  look?: ComponentProps<typeof QuickCommentRow>['look']
  hidesComments?: boolean
  hidesQuickComments?: boolean
  /** The bar stands there also when the server did not ask for it. */
  alwaysHasBar?: boolean
  onClickComment?: (comment: CommentRecord) => void
  commentsStyle?: StyleProp<ViewStyle>
}

const { Bar } = makeParts(() => ({
  // Its options bring room of their own.
  Bar: part(FeedActionBar, { marginTop: 4, marginBottom: -12 }),
}))

// A like changes the item, but none of these.
const Comments = memo(CardComments)

/** What others say below a card: their comments, ready-made ones for the reader, and the action bar. */
export const CardTalk = observer(function CardTalk(props: CardTalkProps) {
  const { dataStore, idx, isV6, look = 'friendShell', onClickComment, commentsStyle = belowBody } = props
  const context = usePageContext()
  // Kept from one drawing to the next, because Comments gets a function out of it and its memo
  // would fail with a new one each time.
  const actions = useMemo(() => storeActions({ context, dataStore, idx }), [context, dataStore, idx])
  const feed = watchRecord(dataStore.data)

  // This and the two below are called as functions, not used as components, so being made anew at
  // each drawing does not mount their content again.
  const renderComments = () => (
    <Comments
      data={dataStore.comments}
      onClickComment={onClickComment ?? actions.onClickCommentItem}
      wrapStyle={commentsStyle}
    />
  )
  const renderQuickCommon = () => (
    <QuickCommentRow
      data={dataStore.quickComments}
      sent={dataStore.sendMap}
      look={look}
      onSend={actions.sendQuickComment}
    />
  )
  const renderActionBar = () => (
    <Bar
      dataStore={dataStore.actionBarStore}
      feed={feed}
      isV6={isV6}
      onClickLike={actions.onClickLike}
      onClickComment={actions.onClickComment}
      onClickShare={actions.onClickShare}
    />
  )
  return (
    <>
      {dataStore.canShowComments && !props.hidesComments ? renderComments() : null}
      {dataStore.canShowQuickComments && !props.hidesQuickComments ? renderQuickCommon() : null}
      {props.alwaysHasBar || dataStore.show_action_bar ? renderActionBar() : null}
    </>
  )
})

/**
 * A constant outside the component, since a new object at each drawing would defeat the memo of
 * Comments. It may stand below its use: CardTalk reads it only when drawn, after the module has
 * run to its end.
 */
const belowBody = { marginTop: 8 }
