import { Avatar } from '@/components/avatar/Avatar'
import { iconPictures } from '@/components/icon/iconPictures'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { BriefFeed } from '@/page/network/tab/blocks/BriefFeed'
import { BriefFeedParts } from '@/page/network/tab/blocks/BriefFeedParts'
import {
  BRIEF_FEED_AVATAR_COVER,
  BRIEF_FEED_AVATAR_MARGIN_RIGHT,
  BRIEF_FEED_AVATAR_WIDTH,
  calculateConentTextMaxWidth,
} from '@/page/network/tab/blocks/briefFeedLayout'
import video from '@/resource/network/tab/video.png'

interface Props {
  feed: BriefFeed
  onPress: (feed: BriefFeed) => void
}

const { FeedItem, AvatarsWrap, AvatarWrap, Name, ContentText, TypeIcon } = BriefFeedParts
// Before the text, the free room of the avatars lies on their other side.
const beforeText = { marginLeft: 0, marginRight: BRIEF_FEED_AVATAR_MARGIN_RIGHT + BRIEF_FEED_AVATAR_COVER }

/** Friends, and what they have posted. */
export function BriefFeedRow({ feed, onPress }: Props) {
  const { avatar_list = [], name, text, has_pic, has_video } = feed
  // They are laid out from the right, so that each lies over the next.
  const avatars = avatar_list.toReversed()
  return (
    <FeedItem activeOpacity={0.7} pressThrottle={500} onPress={() => onPress(feed)}>
      {avatars.length > 0 ? (
        <AvatarsWrap style={beforeText}>
          {avatars.map((uri, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: friends without a picture share one
            <AvatarWrap key={index}>
              <Avatar uri={uri} size={BRIEF_FEED_AVATAR_WIDTH} shape="round" />
            </AvatarWrap>
          ))}
        </AvatarsWrap>
      ) : null}
      <ContentText numberOfLines={1} style={{ maxWidth: calculateConentTextMaxWidth(feed) }}>
        <Name>{name}</Name> {plainRunText(text).replaceAll(/\s+/g, ' ')}
      </ContentText>
      {has_video || has_pic ? <TypeIcon source={has_video ? video : iconPictures.photo} /> : null}
    </FeedItem>
  )
}
