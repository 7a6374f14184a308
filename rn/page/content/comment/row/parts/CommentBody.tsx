import { mapValues } from 'es-toolkit'
import { type ReactNode, useCallback, useState } from 'react'
import { useTheme } from '@/components/theme/useTheme'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AiCommentTag } from '@/page/content/comment/row/parts/AiCommentTag'
import { Answers } from '@/page/content/comment/row/parts/Answers'
import { CommentActions } from '@/page/content/comment/row/parts/CommentActions'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import type { CommentTaps } from '@/page/content/comment/row/parts/CommentTaps'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { CommentColumn, CommentFace, CommentRow, VoteNote } from '@/page/content/comment/row/parts/commentRowParts'
import { Unread } from '@/page/content/comment/row/parts/Unread'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

export interface CommentBodyProps {
  comment: CommentRecord
  look: CommentLook
  taps: CommentTaps
  canShare?: boolean
  /** Where the medals stand: for who records them. */
  medalFrom: string
  answerMedalFrom?: string
  /** The page shows comments alone. */
  isOnOwnPage?: boolean
  /** So many are shown of a long text. 0 never folds it. */
  numberOfLines?: number
  /** Of what the comment says. */
  textColor?: string
  /** Shows a long text elsewhere. Without it the text unfolds. */
  onOpenWhole?: () => void
  /** Opens all answers. Without it none are shown. */
  onMore?: () => void
  /** In the place of them. */
  below?: ReactNode
  /** As the reader has just left it. */
  like?: Pick<CommentRecord, 'likes' | 'mylike'>
  score?: number
  /** What the author voted for. */
  note?: string
  /** Ends the author's line. */
  marker?: ReactNode
  /** What lies over the row, and its dialogs. */
  children?: ReactNode
}

/** A comment with the first of its answers, as every list draws it. */
export function CommentBody(props: CommentBodyProps) {
  const { comment, look, canShare, medalFrom, answerMedalFrom = medalFrom, isOnOwnPage, onMore, note } = props
  const { tokens } = useTheme()
  const { numberOfLines = isOnOwnPage ? 0 : undefined } = props
  const taps = useSteadyTaps(props.taps)
  // The texts that the reader has opened, by the ids of their comments: they stay so while the row lives.
  const [isShowAllCommentText, setShowAll] = useState<Record<string, true>>({})
  const showAll = useCallback(({ id }: CommentRecord) => setShowAll(shown => ({ ...shown, [String(id)]: true })), [])
  const linesOf = ({ id }: CommentRecord) => (isShowAllCommentText[String(id)] ? 0 : numberOfLines)
  const openAuthor = () => taps.openContact(comment)
  return (
    <CommentRow>
      <Unread comment={comment} onRead={() => taps.onRead(comment)} />
      <CommentFace contact={comment.u} avatarSize={26} onPress={openAuthor} />
      <CommentColumn>
        <CommentAuthor author={comment.u} look={look} medalFrom={medalFrom} score={props.score} onPress={openAuthor}>
          {props.marker}
        </CommentAuthor>
        {note ? (
          <VoteNote ground={look.labelGround} numberOfLines={1}>
            {note}
          </VoteNote>
        ) : null}
        <CommentText
          text={look.text(comment, tokens)}
          textColor={props.textColor}
          numberOfLines={linesOf(comment)}
          hasFreeLinks={look.hasFreeLinks}
          onPress={open => taps.onPress(comment, open)}
          onLongPress={() => taps.onLongPress(comment)}
          onOpen={props.onOpenWhole ?? (() => showAll(comment))}
        />
        <CommentActions
          comment={comment}
          like={props.like}
          isOnOwnPage={isOnOwnPage}
          labelGround={look.labelGround}
          hidesFirst={look.hidesFirst}
          hasNoIcons={look.hasNoIcons}
          likeWord={look.likeWord}
          onShare={canShare ? () => taps.onShare(comment) : undefined}
          onReply={() => taps.onReply(comment)}
          onLike={() => taps.onLike(comment)}
        />
        <AiCommentTag comment={comment} />
        {onMore ? (
          <Answers
            comment={comment}
            look={look}
            medalFrom={answerMedalFrom}
            taps={taps}
            canShare={canShare}
            isOnOwnPage={isOnOwnPage}
            linesOf={linesOf}
            onOpen={showAll}
            onMore={onMore}
          />
        ) : (
          props.below
        )}
      </CommentColumn>
      {props.children}
    </CommentRow>
  )
}

/** The same functions at each drawing: an answer is drawn again only when it has changed. */
function useSteadyTaps(taps: CommentTaps): CommentTaps {
  const tap = useEffectEvent((name: keyof CommentTaps, comment: CommentRecord, open?: () => void) =>
    taps[name](comment, open),
  )
  const tapOnce = useTapOnce(tap)
  const [steady] = useState(() =>
    mapValues(taps, (_tap, name) => {
      // Several may be read at once.
      const act = name === 'onRead' ? tap : tapOnce
      return (comment: CommentRecord, open?: () => void) => act(name, comment, open)
    }),
  )
  return steady
}
