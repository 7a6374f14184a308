/*
 * Draws an anonymous post as a narrow tile: a picture if there is one, two lines of words, the
 * author and the likes. It keeps no state and opens nothing itself; the parent gives the sizes and
 * handles the taps. The post is read through watchRecord inside an observer, so the tile can
 * follow changes to the shared record, such as a new like.
 */
import { observer } from 'mobx-react-lite'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { nameWith } from '@/core/util/nameWith'
import { getLikeLabel } from '@/page/record/feed/countLabels'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  gossip: Gossip
  /** The width of its column. */
  contentWidth: number
  /** The column has room for a picture of this height. */
  imageHeight: number
  onPress: () => void
  /**
   * Left out, the author cannot be pressed; the same holds for onPressLike and the like button.
   */
  onPressUser?: () => void
  onPressLike?: () => void
}

/**
 * The card clips what is in it, which rounds the upper corners of the picture. Who takes the free
 * width of the foot, which keeps the likes at the right edge, and a long name shrinks instead of
 * pushing them out.
 */
const { Card, Picture, Lines, Words, Foot, Who, Name, Like, Count } = makeParts(tokens => ({
  Card: touchable({ marginBottom: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Picture: netImage({ width: '100%' }),
  Lines: view({ gap: 8, padding: 10 }),
  Words: text({ fontSize: 14, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Who: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Name: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Like: touchable({ flexDirection: 'row', alignItems: 'center', gap: 3 }),
  Count: text(
    { fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/** An anonymous post in a list of two columns: its first picture, and a few words. */
export const GossipWaterfallCardView = observer(function GossipWaterfallCardView(props: Props) {
  const { contentWidth, imageHeight, onPress, onPressUser, onPressLike } = props
  const { tokens } = useTheme()
  // A title of nothing but spaces gives way to the text. Runs of white space are drawn as one
  // space, so blank lines in a post do not use up the two lines there are.
  const { title, text: words, pics = [], video, author_info, likes, mylike } = watchRecord(props.gossip)
  // A video's cover comes before its turl, and both before the first picture, whose turl is
  // preferred to its url. Empty strings are passed over as well. If nothing is left, no picture is
  // drawn and imageHeight goes unused.
  const picture = video?.cover_url || video?.turl || pics[0]?.turl || pics[0]?.url
  const isLiked = Boolean(mylike)
  return (
    <Card activeOpacity={0.9} accessibilityRole="none" onPress={onPress} style={{ width: contentWidth }}>
      {picture ? <Picture source={{ uri: picture }} style={{ height: imageHeight }} /> : null}
      <Lines>
        <Words numberOfLines={2}>{(title?.trim() || words?.trim())?.replace(/\s+/g, ' ')}</Words>
        <Foot>
          <Who disabled={!onPressUser} onPress={onPressUser}>
            <ContactAvatar contact={author_info} avatar_size={18} hideMemberIcon />
            <Name numberOfLines={1}>{author_info?.name}</Name>
          </Who>
          <Like
            accessibilityLabel={nameWith(isLiked ? '取消点赞' : '点赞', getLikeLabel(likes))}
            hitSlop={10}
            disabled={!onPressLike}
            onPress={onPressLike}
          >
            <IconPicture
              kind={isLiked ? 'liked' : 'like'}
              size={14}
              color={tokens[isLiked ? 'common-blue' : 'common-secondary']}
            />
            <Count active={isLiked}>{getLikeLabel(likes)}</Count>
          </Like>
        </Foot>
      </Lines>
    </Card>
  )
})
