import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import {
  BRIEF_FEED_AVATAR_COVER,
  BRIEF_FEED_AVATAR_HEIGHT,
  BRIEF_FEED_AVATAR_MARGIN_RIGHT,
  BRIEF_FEED_AVATAR_TEXT_SIZE,
  BRIEF_FEED_AVATAR_WIDTH,
  BRIEF_FEED_ITEM_GAP,
  BRIEF_FEED_ITEM_HEIGHT,
  BRIEF_FEED_ITEM_WIDTH,
  BRIEF_FEED_TYPE_ICON_HEIGHT,
  BRIEF_FEED_TYPE_ICON_MARGIN_LEFT,
  BRIEF_FEED_TYPE_ICON_WIDTH,
} from '@/page/network/tab/blocks/briefFeedLayout'

/** What a line about friends' posts is made of. */
export const BriefFeedParts = makeParts(tokens => ({
  FeedItem: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    width: BRIEF_FEED_ITEM_WIDTH,
    height: BRIEF_FEED_ITEM_HEIGHT,
    marginBottom: BRIEF_FEED_ITEM_GAP,
    overflow: 'hidden',
  }),
  AvatarsWrap: view({
    flexDirection: 'row-reverse',
    marginLeft: BRIEF_FEED_AVATAR_MARGIN_RIGHT + BRIEF_FEED_AVATAR_COVER,
  }),
  AvatarWrap: view({
    width: BRIEF_FEED_AVATAR_WIDTH + 2,
    height: BRIEF_FEED_AVATAR_HEIGHT + 2,
    marginRight: -BRIEF_FEED_AVATAR_COVER,
    borderWidth: 1,
    borderRadius: BRIEF_FEED_AVATAR_WIDTH / 2 + 1,
    borderColor: tokens['bg-card'],
    overflow: 'hidden',
  }),
  Name: text({ fontSize: BRIEF_FEED_AVATAR_TEXT_SIZE, fontWeight: 'bold', color: tokens['common-primary'] }),
  ContentText: text({ flexShrink: 1, fontSize: BRIEF_FEED_AVATAR_TEXT_SIZE, color: tokens['common-primary'] }),
  TypeIcon: image({
    width: BRIEF_FEED_TYPE_ICON_WIDTH,
    height: BRIEF_FEED_TYPE_ICON_HEIGHT,
    marginLeft: BRIEF_FEED_TYPE_ICON_MARGIN_LEFT,
    tintColor: tokens['common-secondary'],
  }),
}))
