/*
 * Draws the line of time, place and actions for rows whose state comes from `useFeedCommentRow`.
 * The caller runs that hook and passes its result as `row`; the like state and the handlers are
 * taken from there, the time, place and dislike from the comment. `actionABTest` picks both the
 * icon set and whether sharing or disliking is offered. A tap on the like passes through
 * `useLikedHere`, which also tells the picture whether the like was given here.
 */
import { Image } from 'react-native'
import { LikePicture } from '@/components/motion/LikePicture'
import { useLikedHere } from '@/components/motion/useLikedHere'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { formatNumber } from '@/core/util/counts'
import { nameWith } from '@/core/util/nameWith'
import type { useFeedCommentRow } from '@/page/content/comment/row/useFeedCommentRow'
import { BLACK_ICON, WHITE_ICON } from '@/page/post/icons/feedActionIcons'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { CommentClickArea } from '@/page/record/feed/feedEvents'

interface Props {
  comment: CommentRecord
  actionABTest: number
  row: ReturnType<typeof useFeedCommentRow>
}

/**
 * `counted` fixes the width at 52, so a like without a number takes as much room as one with it,
 * and the icons to its left do not shift.
 */
const { Line, Told, Time, Place, Action, Count } = makeParts(tokens => {
  const words = { fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] }
  return {
    Line: view({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 16, marginVertical: 8 }),
    Told: view({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 }),
    Time: text(words),
    Place: text({ ...words, flexShrink: 1 }),
    // The icons of all rows stand in columns, whatever the number of likes.
    Action: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }, { counted: { width: 52 } }),
    Count: text({ fontSize: 12, lineHeight: 16 }),
  }
})

/** When and where a comment was written, and what a reducer page offers to do with it. */
export function RowActions({ comment, actionABTest, row }: Props) {
  const { time_str, ip_loc, is_unwill } = comment
  // `liked` and `like_cnt` must come from the same place, since the icon, its colour, the number
  // and the spoken label are all drawn from them.
  const { liked, like_cnt, onLikeComment, onUnwillComment, onClickCommentReply, onShare } = row
  const { tokens } = useTheme()
  // The button must call `press`, not `onLikeComment` directly, or `isLikedHere` would not learn
  // of the tap.
  const { isLikedHere, press } = useLikedHere(liked, onLikeComment)
  // Below 2 the icons are the black set with the secondary colour, from 2 on the white set with
  // the tertiary one.
  const icons = actionABTest < 2 ? BLACK_ICON : WHITE_ICON
  const idle = tokens[actionABTest < 2 ? 'common-secondary' : 'common-tertiary']
  const place = ip_loc?.trim()
  // Disliking takes the place of sharing, even when `onShare` is given. So 0 gives black icons
  // with share, 1 black with dislike, 2 white with share and 3 white with dislike.
  const showsUnwill = actionABTest === 1 || actionABTest === 3

  // The tint covers the picture's own colour, so a chosen icon turns blue in either set. The name
  // is limited to the keys of the set in use.
  const icon = (name: keyof typeof icons, isChosen = false) => (
    <Image source={{ uri: icons[name] }} tintColor={isChosen ? tokens['common-blue'] : idle} style={iconSize} />
  )
  // A like count of 0 is left out of both the label and the line, and a blank time reads 刚刚.
  return (
    <Line>
      <Told>
        <Time>{time_str?.trim() || '刚刚'}</Time>
        {place ? <Place numberOfLines={1}>{place}</Place> : null}
      </Told>
      {onShare && !showsUnwill ? (
        <Action accessibilityLabel="分享评论" hitSlop={12} onPress={onShare}>
          {icon('share')}
        </Action>
      ) : null}
      <Action
        accessibilityLabel="回复"
        hitSlop={12}
        onPress={() => onClickCommentReply(CommentClickArea.comment_reply)}
      >
        {icon('cmt')}
      </Action>
      <Action
        counted
        accessibilityLabel={nameWith(liked ? '取消点赞' : '点赞', like_cnt > 0 ? formatNumber(like_cnt) : '')}
        hitSlop={12}
        onPress={press}
      >
        <LikePicture isLikedHere={isLikedHere} size={16}>
          {icon(liked ? 'actived_like' : 'like', liked)}
        </LikePicture>
        {like_cnt > 0 ? (
          <Count style={{ color: liked ? tokens['common-blue'] : idle }}>{formatNumber(like_cnt)}</Count>
        ) : null}
      </Action>
      {showsUnwill ? (
        <Action accessibilityLabel={is_unwill ? '取消踩' : '踩'} hitSlop={12} onPress={onUnwillComment}>
          {icon(is_unwill ? 'actived_unwill' : 'unwill', Boolean(is_unwill))}
        </Action>
      ) : null}
    </Line>
  )
}

const iconSize = { width: 16, height: 16 }
