/*
 * Draws one answer in a smaller form of the row its comment has: picture, brief author line, text,
 * actions and the assistant's label. Taps on these parts go to the shared `taps` with this answer
 * as their argument, while opening a cut text goes to `onOpen`, since the owner of the list keeps
 * which texts are open. The component is memoized, so it relies on its parent to hand over the
 * same objects and functions.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { AiCommentTag } from '@/page/content/comment/row/parts/AiCommentTag'
import { CommentActions } from '@/page/content/comment/row/parts/CommentActions'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import type { CommentTaps } from '@/page/content/comment/row/parts/CommentTaps'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { CommentFace } from '@/page/content/comment/row/parts/commentRowParts'
import { Unread } from '@/page/content/comment/row/parts/Unread'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  /**
   * Compared by identity: a change inside the same record does not get past `memo`. The actions
   * and the assistant's label watch the record themselves and so still follow it.
   */
  answer: CommentRecord
  /**
   * Must be a lasting object too. One built anew at each drawing would draw all the answers again.
   */
  look: CommentLook
  medalFrom: string
  /** The same ones at each drawing. */
  taps: CommentTaps
  /**
   * Without it `onShare` stays undefined, and the actions leave out the share icon.
   */
  canShare?: boolean
  /** The page shows comments alone. */
  isOnOwnPage?: boolean
  /** Of its text. 0 shows all of it. */
  numberOfLines?: number
  /** Shows all of its text. The same function at each drawing. */
  onOpen: (answer: CommentRecord) => void
}

const { Row, Column } = makeParts(() => ({
  // A round picture looks in line with the text above when it stands out a little.
  Row: view({ flexDirection: 'row', gap: 6, marginTop: 8, marginLeft: -2 }),
  Column: view({ flex: 1 }),
}))

/** An answer under its comment. */
export const AnswerPreview = memo(function AnswerPreview(props: Props) {
  const { answer, look, medalFrom, taps, canShare, isOnOwnPage, numberOfLines, onOpen } = props
  const { tokens } = useTheme()
  // One handler for both picture and name, so the two lead to the same place.
  const openAuthor = () => taps.openContact(answer)
  return (
    <Row>
      <Unread isAnswer comment={answer} onRead={() => taps.onRead(answer)} />
      <CommentFace contact={answer.u} avatarSize={18} onPress={openAuthor} />
      <Column>
        <CommentAuthor isBrief author={answer.u} look={look} medalFrom={medalFrom} onPress={openAuthor} />
        <CommentText
          text={look.answerText(answer, tokens)}
          numberOfLines={numberOfLines}
          hasFreeLinks={look.hasFreeLinks}
          onPress={open => taps.onPress(answer, open)}
          onLongPress={() => taps.onLongPress(answer)}
          onOpen={() => onOpen(answer)}
        />
        <CommentActions
          comment={answer}
          isAnswer
          isOnOwnPage={isOnOwnPage}
          labelGround={look.labelGround}
          hasNoIcons={look.hasNoIcons}
          onShare={canShare ? () => taps.onShare(answer) : undefined}
          onReply={() => taps.onReply(answer)}
          onLike={() => taps.onLike(answer)}
        />
        <AiCommentTag comment={answer} />
      </Column>
    </Row>
  )
})
