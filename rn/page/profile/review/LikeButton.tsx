/*
 * Draws the like button of a review from its shared record and passes taps to `useLikeComment`.
 * State and count are not kept here, so the button follows the record.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { nameWith } from '@/core/util/nameWith'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import type { Review } from '@/page/person/data/useFetchCommentList'
import { useLikeComment } from '@/page/profile/review/useLikeComment'

const { Like, Count } = makeParts(tokens => ({
  Like: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Count: text(
    { fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] },
    { mine: { color: tokens['common-blue'] } },
  ),
}))

interface Props {
  review: Review
  /**
   * Passed on to `useLikeComment`. `OpinionList` uses it to put the liked review into its list.
   */
  onLiked?: (review: Review) => void
}

/** Whether the viewer likes a review, and how many do. */
export const LikeButton = observer(function LikeButton({ review, onLiked }: Props) {
  const { tokens } = useTheme()
  // This has to be read while rendering inside `observer`, or a later change of the record would
  // not redraw the button.
  const { mylike, likes = 0 } = watchRecord(review)
  const mine = Boolean(mylike)
  const like = useDeliberateTap(mine, useLikeComment(review, onLiked))
  // A count of 0 is not shown: the word 赞 stands in its place, and the accessibility label leaves
  // the number out. With 3 likes both contain the 3.
  return (
    <Like
      accessibilityLabel={nameWith(mine ? '取消赞' : '赞', likes > 0 ? likes : '')}
      activeOpacity={0.6}
      hitSlop={10}
      onPress={like}
    >
      <IconPicture
        kind={mine ? 'liked' : 'like'}
        size={16}
        color={mine ? tokens['common-blue'] : tokens['common-secondary']}
      />
      <Count mine={mine}>{likes > 0 ? likes : '赞'}</Count>
    </Like>
  )
})
