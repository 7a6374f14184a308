/*
 * Draws one row that sums up the likes of a post: some faces, a sentence with the count, and the
 * kinds of like where the post has them. It holds no state and works from its props and the
 * window's width alone. A press anywhere on the row opens the list of likers for `fid`.
 */
import { Image, useWindowDimensions } from 'react-native'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { formatNumber } from '@/core/util/counts'
import { iconOf } from '@/page/post/bar/like/LikeOffer'
import type { LikeResult } from '@/page/record/feed/FeedItem'
import type { Liker } from '@/page/record/feed/PostBlock'

interface Props {
  /** The last first. */
  users: readonly Liker[]
  /** How many like the post. */
  cnt: number
  /** Whether the member does. */
  likeStatus?: boolean | number
  /** The post. */
  fid?: number | string
  /** The likes have kinds. */
  enableMultiLike?: boolean
  /** The most frequent ones. */
  topLikeResults?: readonly LikeResult[]
}

const { Row, Kinds, Kind, Words } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Kinds: view({ flexDirection: 'row' }),
  // Each lies over the next.
  Kind: view({ marginRight: -4 }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** One more would cut the words. */
const facesIn = (width: number) => (width < 360 ? 2 : 4)
/**
 * With the margin of -4, a kind begins 14 after the one before it: three of them start at 0, 14
 * and 28.
 */
const icon = { width: 18, height: 18 }

/**
 * `count` includes the member's own like, so one is taken off for the others: 5 with the member's
 * own speaks of 4 others, and 1 leaves the member alone.
 */
const countWords = (count: number, isMine: boolean) => {
  if (!isMine) return `${formatNumber(count)}人赞过`
  return count > 1 ? `你和其他${formatNumber(count - 1)}人赞过` : '你赞过'
}

/** Who likes a post. It leads to all of them. */
export function LikeListBlock({ users, cnt, likeStatus, fid, enableMultiLike, topLikeResults = [] }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Follows the window as it changes: at 359 at most 2 faces are shown, at 360 up to 4.
  const { width } = useWindowDimensions()
  // This return has to stay below the hooks, which must run in the same order when the count goes
  // from 0 to 1.
  if (cnt <= 0) return null
  const kinds = enableMultiLike ? topLikeResults : []
  return (
    <Row activeOpacity={0.7} onPress={() => openSchemaThrottle(context, screenRoute('FeedLikerList', { fid }))}>
      <AvatarStack avatars={users.slice(0, facesIn(width))} paramName="avatar" defaultAvatar="" />
      <Words numberOfLines={1}>{countWords(cnt, Boolean(likeStatus))}</Words>
      {kinds.length > 0 ? (
        <Kinds>
          {kinds.map(kind => (
            <Kind key={kind.type}>
              <Image source={{ uri: iconOf(kind) }} style={icon} />
            </Kind>
          ))}
        </Kinds>
      ) : null}
      <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
    </Row>
  )
}
