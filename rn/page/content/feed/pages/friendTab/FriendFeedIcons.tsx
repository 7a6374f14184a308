/*
 * Draws two round buttons, one that opens the list of notices and one that starts a post to
 * friends. The first goes straight to its screen, while the second passes through the permission
 * check before the publishing hook gets the fixed post description. Nothing is kept here between
 * presses.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { friendFeedSources } from '@/page/content/publish/entrance/friendFeedPublish'
import { useFriendFeedPublish } from '@/page/content/publish/entrance/useFriendFeedPublish'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

/**
 * A radius of 18 is half of the 36 by 36 button, which makes it a circle. Row has the same height,
 * so the buttons fill it.
 */
const { Row, Notices, Publish } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 36, marginRight: 12 }),
  Notices: touchable({ alignItems: 'center', justifyContent: 'center', width: 36, height: 36 }),
  Publish: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    marginLeft: 8,
    borderRadius: 18,
    backgroundColor: tokens['tag-gray-bg'],
  }),
}))

/**
 * One object serves all presses, so whoever receives it must not write to it.
 */
const post = { item: {}, fr: friendFeedSources.FRIEND_FEED_NEW_PUB_FR_NORMAL_FEED, type: 'normal' }

/** Beside the tabs: what others did to the member's posts, and the way to a new one. */
export function FriendFeedIcons() {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { onNormalPublishPress } = useFriendFeedPublish()
  // Called while rendering, with the action as its argument; what it returns is the press handler.
  const ifAllowed = useIfAllowed()
  const openNotices = () => openSchemaThrottle(context, screenRoute('FeedNoticeList', { fr: 'expand_list_badge' }))
  return (
    <Row>
      <Notices accessibilityLabel="动态通知" onPress={openNotices}>
        <IconPicture kind="bell" size={22} color={tokens['common-primary']} />
      </Notices>
      <Publish accessibilityLabel="发动态给好友" onPress={ifAllowed(() => onNormalPublishPress(post))}>
        <IconPicture kind="plus" size={18} color={tokens['common-primary']} />
      </Publish>
    </Row>
  )
}
