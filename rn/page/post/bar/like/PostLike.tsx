/*
 * Binds a post to the button that offers like kinds, and draws its icon and count in the parts of
 * the action bar. A plain tap goes straight to `onLike`, while a chosen kind passes through
 * `choose`, which logs it and sends it with the rest of the bar's data. Opening the kinds is
 * logged apart from choosing one.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { clickLikeOption } from '@/page/post/actions/cardActions'
import { checkOnline } from '@/page/post/actions/isOnline'
import { BarIcon } from '@/page/post/bar/BarIcon'
import { BarParts } from '@/page/post/bar/BarOption'
import { findOffer, type LikeOffer, popupItemsOf } from '@/page/post/bar/like/LikeOffer'
import { MultiLikeButton } from '@/page/post/bar/like/MultiLikeButton'
import { getLikeLabel } from '@/page/record/feed/countLabels'
import type { ActionBarData, FeedItem } from '@/page/record/feed/FeedItem'
import { postsIn } from '@/page/record/feed/postsIn'

interface Props {
  feed: FeedItem
  /** Its bar, as it is shown. */
  data: ActionBarData
  /** A plain tap. */
  onLike: () => void
}

const { Word } = BarParts
const { Button, Content } = makeParts(() => ({
  Button: part(MultiLikeButton, { flex: 1 }),
  Content: part(BarParts.Content, { justifyContent: 'center', paddingHorizontal: 0 }),
}))

/** The like of a post that offers kinds of it to a long press. */
export function PostLike({ feed, data, onLike }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Both are kept out of `bar`, which is spread into the like below: the kinds are not sent along,
  // and the selected type is set anew there.
  const { like_results, selected_like_type, ...bar } = data

  const choose = ({ type }: LikeOffer) => {
    // The kind that is already selected is dropped first, so it is neither logged nor sent, and
    // neither is a kind for a post that `checkOnline` turns down.
    if (type === selected_like_type || !checkOnline(feed)) return
    // Looks among the post's own kinds. If it names none, the button falls back to `POPUP_ITEMS`,
    // and a choice from those finds no pings here.
    logSchema(context, findOffer(like_results, type)?.click_pings)
    clickLikeOption({ ...bar, feed, like_type: type, selected_like_type: type })
  }
  return (
    <Button
      enabled
      actionBarData={data}
      post={postsIn(feed)[0]?.post}
      pressAction={onLike}
      resultAction={choose}
      showAction={() => logSchema(context, feed.common?.attitude?.long_click_pings)}
      popupItems={popupItemsOf(like_results)}
      unlikedIconUri=""
      defaultLikedIconUri=""
      isShowTips
    >
      {({ displayIconUri: kind, liked, likeCnt, renderAnimatedIcon }) => (
        <Content>
          {renderAnimatedIcon(
            kind ? (
              <BarIcon uri={kind} size={20} />
            ) : (
              <IconPicture
                kind={liked ? 'liked' : 'like'}
                size={18}
                color={tokens[liked ? 'common-blue' : 'common-secondary']}
              />
            ),
          )}
          <Word active={liked}>{getLikeLabel(likeCnt, postsIn(feed)[0]?.post)}</Word>
        </Content>
      )}
    </Button>
  )
}
