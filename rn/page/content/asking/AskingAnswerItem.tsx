/*
 * Draws one answer or reply by giving the shared CommentBody a look, a set of handlers and two
 * optional slots: a follow button for a company and a preview of the replies. Presses go through
 * useAnswerTaps, while following goes straight to `actions.submitConcernCompany`. The same
 * component serves the list under a question and the page of a single answer, and `fromPage`
 * decides which form it takes.
 */
import { memo } from 'react'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { changeRecord } from '@/core/store/sharedRecord'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { answerText } from '@/page/content/asking/answerText'
import type { AnswerActions } from '@/page/content/asking/askingActions'
import { useAnswerTaps } from '@/page/content/asking/useAnswerTaps'
import { AnswerLines } from '@/page/content/comment/gossipRow/AnswerLines'
import { CommentBody } from '@/page/content/comment/row/parts/CommentBody'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import { rowAnswerText, rowAuthorLine } from '@/page/content/comment/text/feedRowRuns'

interface Props {
  data: AskingAnswer
  asking_id: string
  /** The same ones at each drawing. */
  actions: AnswerActions
  /** There the replies are rows of their own, and no text is folded. */
  fromPage?: 'commentLv2'
  type?: 'reply'
}

const { AtEnd } = makeParts(() => ({ AtEnd: view({ marginLeft: 'auto', paddingLeft: 8 }) }))

/**
 * One constant for all rows, so CommentBody gets the same `look` object at each render.
 */
const askingLook: CommentLook = {
  text: answerText,
  answerText: rowAnswerText,
  authorLine: rowAuthorLine,
  isLineShort: () => true,
  hidesFirst: true,
  likeWord: '靠谱',
}

/** An answer to a question about a company, or a reply to one. */
export const AskingAnswerItem = memo(function AskingAnswerItem({ data, asking_id, actions, fromPage, type }: Props) {
  const taps = useAnswerTaps(data, asking_id, actions)
  // The defaults cover a record without replies or author: `cmt` is then empty and `webcid`
  // undefined, so neither slot is drawn.
  const { cmt = [], concern_status, u: { is_company, webcid } = {} } = data
  // On its own page the text gets `numberOfLines` 0, which React Native takes as no limit.
  // Elsewhere it is cut at 7 lines, and the preview of replies appears if there are any.
  const isOnOwnPage = fromPage === 'commentLv2'

  // Sends the opposite of what it is given: true gives status 0, false gives 1. The fallback for
  // `webcid` only satisfies the type, since the button is drawn only when there is one.
  const handleSubmitConcern = (isFollowed: boolean) =>
    actions.submitConcernCompany({ webcid: webcid ?? '', status: isFollowed ? 0 : 1, answer_id: data.id })

  return (
    <InView onShow={taps.onShow}>
      <CommentBody
        comment={data}
        like={taps.like}
        look={askingLook}
        medalFrom={type === 'reply' ? 'second_level_comment' : 'first_level_comment'}
        numberOfLines={isOnOwnPage ? 0 : 7}
        onOpenWhole={() => taps.openReplies()}
        marker={
          is_company && webcid ? (
            <AtEnd>
              <FollowButtonView followed={concern_status} fetchFollow={handleSubmitConcern} />
            </AtEnd>
          ) : null
        }
        below={
          isOnOwnPage || cmt.length === 0 ? null : (
            <AnswerLines
              comment={data}
              textOf={rowAnswerText}
              fontSize={14}
              onPress={({ id }) => taps.openReplies({ lv2_cid: id })}
              onLongPress={taps._onLongPress}
              onMore={() => taps.openReplies()}
            />
          )
        }
        taps={{
          openContact: taps.openContact,
          // Wrapped, so that nothing the row may pass arrives as the options object, which
          // `onReply` fills with `keyboard: 1`.
          onPress: () => taps.onClickComment(),
          onLongPress: taps._onLongPress,
          onReply: () => taps.onClickComment({ keyboard: 1 }),
          onLike: taps.onLikeComment,
          onShare: () => {},
          // Writes to `data` itself inside changeRecord. The object stays the same, so memo alone
          // would not notice the change through the props.
          onRead: () => changeRecord(data, () => (data.unread_sign = 0)),
        }}
      />
    </InView>
  )
})
