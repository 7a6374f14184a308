/*
 * Shows a card's comments on a gray ground, two lines of text at most for each, and nothing when
 * the list is missing or empty. A tap hands the whole comment record to `onClickComment`. The
 * press handler is there even without that callback, so the line still takes the tap and then does
 * nothing. `folds` is not passed, so a cut comment does not end in words that lead to the rest.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { CardText } from '@/page/post/blocks/text/CardText'
import { formatCommentText } from '@/page/post/blocks/text/commentMarkup'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props {
  data?: { lst?: CommentRecord[] }
  onClickComment?: (comment: CommentRecord) => void
  wrapStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

const { Lines, Line } = makeParts(tokens => ({
  Lines: view({ gap: 6, padding: 10, borderRadius: 6, backgroundColor: tokens['tag-gray-bg'] }),
  Line: part(CardText, {}),
}))

/** The comments that a card shows under its body. */
export const CardComments = ({ data, onClickComment, wrapStyle, itemStyle }: Props) =>
  data?.lst?.length ? (
    <Lines style={wrapStyle}>
      {data.lst.map((comment, index) => (
        <Line
          // biome-ignore lint/suspicious/noArrayIndexKey: a place shows whichever comment stands there
          key={`commemt_${index}`}
          text={formatCommentText(comment)}
          fontSize={13}
          lineSpace={2}
          numberOfLines={2}
          onPress={() => onClickComment?.(comment)}
          style={itemStyle}
        />
      ))}
    </Lines>
  ) : null
