import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { LikeAnimationButtonCore } from '@/components/motion/LikeAnimationButtonCore'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { LabelTag } from '@/components/tag/LabelTag'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'

interface Props {
  comment: CommentRecord
  /** As the reader has just left it: the server is still to agree. */
  like?: Pick<CommentRecord, 'likes' | 'mylike'>
  /** An answer is never the first comment, and may lack a time. */
  isAnswer?: boolean
  /** The page shows comments alone: of an answer the place tells enough. */
  isOnOwnPage?: boolean
  /** Of the grey label. */
  labelGround?: CommentLook['labelGround']
  hidesFirst?: boolean
  /** Missing where comments are not shared. */
  onShare?: () => void
  onReply: () => void
  onLike: () => void
}

const { Line, Told, Time, Place, Action, Like } = makeParts(tokens => {
  const words = { fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] }
  return {
    Line: view({ flexDirection: 'row', alignItems: 'center', gap: 20, minHeight: 16, marginVertical: 8 }),
    Told: view({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 }),
    Time: text(words),
    Place: text({ ...words, maxWidth: 80 }),
    Action: touchable({}),
    // The icons of all rows stand in columns, whatever the number beside the last.
    Like: view({ minWidth: 36, alignItems: 'flex-start' }),
  }
})

/** When and where a comment was written, and what can be done with it: a like draws this line alone. */
export const CommentActions = observer(function CommentActions(props: Props) {
  const { comment, like = comment, isAnswer, isOnOwnPage, hidesFirst = isAnswer, onShare, onReply, onLike } = props
  const { tokens } = useTheme()
  const { time_str, ip_loc, is_author_liked, is_first } = watchRecord(comment)
  const time = isAnswer && isOnOwnPage ? '' : time_str?.trim() || (isAnswer ? '' : '刚刚')
  const label = isOnOwnPage ? undefined : apart
  const place = ip_loc?.trim()
  const color = tokens['common-secondary']
  const ground = tokens[props.labelGround ?? 'tag-gray-bg']
  return (
    <Line>
      <Told>
        {time ? <Time>{time}</Time> : null}
        {place ? <Place numberOfLines={1}>{place}</Place> : null}
        {is_author_liked ? (
          <LabelTag label="作者赞过" color={color} backgroundColor={ground} style={label} />
        ) : is_first && !hidesFirst ? (
          <LabelTag label="首评" style={label} />
        ) : null}
      </Told>
      {onShare ? (
        <Action accessibilityLabel="分享评论" hitSlop={12} onPress={onShare}>
          <IconPicture kind="share" size={16} color={color} />
        </Action>
      ) : null}
      <Action accessibilityLabel="回复" hitSlop={12} onPress={onReply}>
        <IconPicture kind="comment" size={16} color={color} />
      </Action>
      <Like>
        <LikeAnimationButtonCore count={like.likes} isLiked={Boolean(like.mylike)} imageSize={16} onPress={onLike} />
      </Like>
    </Line>
  )
})

const apart = { marginLeft: 5 }
