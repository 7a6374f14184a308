/*
 * Draws a comment with its author, text, icons and a preview of its answers, for pages that pass
 * in their own functions for liking, marking, deleting and folding. One hook takes all these props
 * and returns the handlers and the menu; the parts drawn here only call them. Whether the host can
 * draw rich text decides which component shows the words and whether they can be pressed.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import { useTheme } from '@/components/theme/useTheme'
import { AiCommentTag } from '@/page/content/comment/row/parts/AiCommentTag'
import { CommentAuthor } from '@/page/content/comment/row/parts/CommentAuthor'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import { CommentText } from '@/page/content/comment/row/parts/CommentText'
import {
  CommentColumn,
  CommentFace,
  CommentRow,
  reducerTextColor,
} from '@/page/content/comment/row/parts/commentRowParts'
import { RowActions } from '@/page/content/comment/row/parts/RowActions'
import { type FeedCommentRowProps, useFeedCommentRow } from '@/page/content/comment/row/useFeedCommentRow'
import { rowAnswerText, rowAuthorLine, rowCommentText } from '@/page/content/comment/text/feedRowRuns'

interface Props extends FeedCommentRowProps {
  /** 0 to 3. From 2 on the icons are light, and 1 and 3 offer to mark a comment as unwanted. */
  actionABTest?: number
}

const { Words, Answers, More, MoreWords } = makeParts(tokens => ({
  Words: view({ marginRight: 4 }),
  Answers: view({ gap: 6, marginBottom: 8, padding: 10, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  More: touchable({ alignSelf: 'flex-start' }),
  MoreWords: text({ fontSize: 14, lineHeight: 20, color: tokens['common-link'] }),
}))

/**
 * Made once for the module, so every row and every render gets the same object.
 */
const look: CommentLook = { text: rowCommentText, answerText: rowAnswerText, authorLine: rowAuthorLine }
const previewed = 3

/** A comment on a page that keeps its comments in a reducer store and acts through it. */
export const FeedCommentRow = memo(function FeedCommentRow({ actionABTest = 0, ...props }: Props) {
  // relpyCnt is read here only as a fallback for the number of answers; the hook gets it too, with
  // the rest of the props.
  const { data, relpyCnt = 0 } = props
  const theme = useTheme()
  const { tokens } = theme
  const row = useFeedCommentRow(props)
  // Shared by both ways of drawing the text, so they agree on words and colour. In React Native 0
  // lines means no limit.
  const words = { text: look.text(data, tokens), textColor: reducerTextColor(theme), numberOfLines: 0 }
  // A comment without cmt gives an empty list, so the code below needs no check for it.
  const answers = data.cmt?.slice(0, previewed) ?? []
  // A given n wins even when it is 0; relpyCnt steps in only for null or undefined.
  const count = data.n ?? relpyCnt
  // Compares with the answers drawn, not with those loaded. With n at 5 and five loaded, three are
  // drawn and the link offers all 5; with n at 3 and three loaded there is no link.
  const hasMore = count > answers.length
  // The box of answers also appears when none is loaded but the count is above 0, and then holds
  // the link alone. A tap on an answer passes that answer on, while the link passes none and so
  // leads to the whole list.
  return (
    <CommentRow>
      <CommentFace contact={data.u} avatarSize={26} onPress={row.openContact} />
      <CommentColumn>
        <CommentAuthor author={data.u} look={look} medalFrom="" onPress={row.openContact} />
        <Words>
          {supportNativeRichText() ? (
            <CommentText {...words} onPress={row.onClickComment} onLongPress={row.openMenu} />
          ) : (
            <MarkedText {...words} isComment fontSize={16} lineHeight={21} emojiSize={17} style={under} />
          )}
        </Words>
        <RowActions comment={data} actionABTest={actionABTest} row={row} />
        <AiCommentTag comment={data} />
        {answers.length > 0 || hasMore ? (
          <Answers>
            {answers.map(answer => (
              <MarkedText
                key={answer.id}
                isComment
                text={look.answerText(answer, tokens)}
                fontSize={14}
                onPress={() => row.openFeedcommentlv2(answer)}
              />
            ))}
            {hasMore ? (
              <More accessibilityRole="link" onPress={() => row.openFeedcommentlv2()}>
                <MoreWords>{`查看全部${count}条回复`}</MoreWords>
              </More>
            ) : null}
          </Answers>
        ) : null}
      </CommentColumn>
      {row.menu}
    </CommentRow>
  )
})

/**
 * Can stand below the component because it is read only during render, when the module has long
 * been run.
 */
const under = { marginTop: 4 }
