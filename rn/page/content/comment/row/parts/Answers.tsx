/*
 * Lists the answers that `getVisibleLv2Comments` picks from a comment, and below them a link with
 * the total. The list and the total are read from the record as separate parts, so either can
 * change in place and be drawn. How many lines an answer shows is asked of the parent, which
 * remembers what was opened.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useRecordPart } from '@/core/store/useRecordPart'
import { AnswerPreview } from '@/page/content/comment/row/parts/AnswerPreview'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import type { CommentTaps } from '@/page/content/comment/row/parts/CommentTaps'
import { getVisibleLv2Comments } from '@/page/content/comment/rules/localReplies'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  comment: CommentRecord
  look: CommentLook
  medalFrom: string
  taps: CommentTaps
  canShare?: boolean
  isOnOwnPage?: boolean
  linesOf: (answer: CommentRecord) => number | undefined
  onOpen: (answer: CommentRecord) => void
  onMore: () => void
}

const { More, MoreWords } = makeParts(tokens => ({
  More: touchable({ alignSelf: 'flex-start', marginLeft: 22, paddingVertical: 6 }),
  MoreWords: text({ fontSize: 14, lineHeight: 20, color: tokens['common-link'] }),
}))

/** The first answers to a comment, and the way to all of them. */
export const Answers = observer(function Answers(props: Props) {
  // What remains in `preview` goes to the answers unchanged. `linesOf` is kept out because the
  // parent makes it anew at each drawing: passing its result, a plain number, lets unchanged
  // answers skip theirs.
  const { comment, linesOf, onMore, ...preview } = props
  const answers = useRecordPart(comment, ({ cmt }) => cmt) ?? []
  // The total `n` may exceed the answers held in `cmt`. The link shows when it is above the
  // smaller of 2 and the held number: 3 with two held shows it, 1 with one held does not, 2 with
  // none held does.
  const count = useRecordPart(comment, ({ n = 0 }) => n)
  return (
    <>
      {getVisibleLv2Comments(answers).map(({ comment: answer }) => (
        <AnswerPreview key={answer.id} {...preview} answer={answer} numberOfLines={linesOf(answer)} />
      ))}
      {count > Math.min(2, answers.length) ? (
        <More accessibilityRole="link" pressThrottle={500} onPress={onMore}>
          <MoreWords>{`查看全部${count}条回复`}</MoreWords>
        </More>
      ) : null}
    </>
  )
})
