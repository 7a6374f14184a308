import { memo } from 'react'
import { PersonAvatar } from '@/components/avatar/PersonAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { CommentActions } from '@/page/content/comment/row/parts/CommentActions'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import { Unread } from '@/page/content/comment/row/parts/Unread'
import { answerText } from '@/page/content/comment/text/commentRuns'

export interface AnswerActions {
  openContact: (answer: CommentRecord) => void
  onPress: (answer: CommentRecord) => void
  onLongPress: (answer: CommentRecord) => void
  onReply: (answer: CommentRecord) => void
  onLike: (answer: CommentRecord) => void
  onRead: (answer: CommentRecord) => void
  onShare: (answer: CommentRecord) => void
}

interface Props {
  answer: CommentRecord
  medalFrom: string
  /** The same ones at each drawing. */
  actions: AnswerActions
  canShare?: boolean
  /** On pages that show comments alone: the text is whole, and the place alone tells of it. */
  isOnOwnPage?: boolean
}

const { Row, Column } = makeParts(() => ({
  Row: view({ flexDirection: 'row', gap: 6, marginTop: 8 }),
  Column: view({ flex: 1 }),
}))

/** An answer under its comment. */
export const AnswerPreview = memo(function AnswerPreview({ answer, medalFrom, actions, canShare, isOnOwnPage }: Props) {
  const { tokens } = useTheme()
  const { openContact, onPress, onLongPress, onReply, onLike, onRead, onShare } = actions
  const openAuthor = () => openContact(answer)
  return (
    <Row>
      <Unread isAnswer comment={answer} onRead={() => onRead(answer)} />
      <PersonAvatar contact={answer.u} avatarSize={18} onPress={openAuthor} />
      <Column>
        <CommentAuthor author={answer.u} medalFrom={medalFrom} onPress={openAuthor} />
        <CommentText
          text={answerText(answer, tokens)}
          isWhole={isOnOwnPage}
          onPress={() => onPress(answer)}
          onLongPress={() => onLongPress(answer)}
        />
        <CommentActions
          comment={answer}
          isAnswer
          isPlaceOnly={isOnOwnPage}
          onShare={canShare ? () => onShare(answer) : undefined}
          onReply={() => onReply(answer)}
          onLike={() => onLike(answer)}
        />
      </Column>
    </Row>
  )
})
