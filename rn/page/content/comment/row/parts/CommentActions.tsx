import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { CommentOrigin, type CommentOriginProps } from '@/page/content/comment/row/parts/CommentOrigin'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

interface Props extends CommentOriginProps {
  /** As the reader has just left it: the server is still to agree. */
  like?: Pick<CommentRecord, 'likes' | 'mylike'>
  /** A word to answer with stands in the place of the icons. */
  hasNoIcons?: boolean
  likeWord?: string
  /** Missing where comments are not shared. */
  onShare?: () => void
  onReply: () => void
  onLike: () => void
}

const { Line, Action, Word, Like } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 20, height: 16, marginVertical: 8 }),
  Action: touchable({}),
  Word: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  // The icons of all rows stand in columns: a long number beside the last reaches into the margin.
  Like: view({ width: 50, alignItems: 'flex-start' }),
}))

/** When and where a comment was written, and what can be done with it: a like draws this line alone. */
export const CommentActions = observer(function CommentActions(props: Props) {
  const { comment, like = watchRecord(comment), hasNoIcons, likeWord, onShare, onReply, onLike, ...origin } = props
  const { tokens } = useTheme()
  if (hasNoIcons) {
    return (
      <Line>
        <CommentOrigin {...origin} comment={comment}>
          <Action hitSlop={12} onPress={onReply}>
            <Word>回复</Word>
          </Action>
        </CommentOrigin>
      </Line>
    )
  }
  const color = tokens['common-secondary']
  return (
    <Line>
      <CommentOrigin {...origin} comment={comment} />
      {onShare ? (
        <Action accessibilityLabel="分享评论" hitSlop={12} onPress={onShare}>
          <IconPicture kind="share" size={16} color={color} />
        </Action>
      ) : null}
      <Action accessibilityLabel="回复" hitSlop={12} onPress={onReply}>
        <IconPicture kind="comment" size={16} color={color} />
      </Action>
      <Like>
        <LikeAnimationButtonCore
          count={like.likes}
          word={like.likes ? undefined : likeWord}
          isLiked={Boolean(like.mylike)}
          imageSize={16}
          onPress={onLike}
        />
      </Like>
    </Line>
  )
})
