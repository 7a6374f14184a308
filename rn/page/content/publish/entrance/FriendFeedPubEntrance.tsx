/*
 * Connects the row of three entrances to what they open. A mood opens a screen of its own through
 * the route, while a post and a question go through useFriendFeedPublish with a source that names
 * the entrance. Each handler is wrapped by ifAllowed before the row gets it.
 */
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { friendFeedSources } from '@/page/content/publish/entrance/friendFeedPublish'
import { PubEntranceV1 } from '@/page/content/publish/entrance/PubEntranceV1'
import { type FriendFeedEntrance, useFriendFeedPublish } from '@/page/content/publish/entrance/useFriendFeedPublish'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

interface Props {
  item?: FriendFeedEntrance
  /** Names the place where it stands. */
  from?: string
}

/**
 * A normal press without an item opens nothing, so an absent item is replaced by an empty one.
 * Kept outside the component, it is the same object on each render.
 */
const usual: FriendFeedEntrance = {}

/** The ways to post to friends, and where they lead. */
export function FriendFeedPubEntrance({ item = usual, from }: Props) {
  const context = usePageContext()
  const { onNormalPublishPress, onQaPublishPress } = useFriendFeedPublish()
  const ifAllowed = useIfAllowed()
  const { FRIEND_FEED_NEW_PUB_FR_NORMAL_FEED, FRIEND_FEED_NEW_PUB_FR_QA } = friendFeedSources
  return (
    <PubEntranceV1
      pubMoodClick={ifAllowed(() => openSchemaThrottle(context, screenRoute('MoodPublishDialog', { from })))}
      pubNormalClick={ifAllowed(() =>
        onNormalPublishPress({ item, fr: FRIEND_FEED_NEW_PUB_FR_NORMAL_FEED, type: 'normal' }),
      )}
      pubQAClick={ifAllowed(() => onQaPublishPress({ fr: FRIEND_FEED_NEW_PUB_FR_QA, type: 'QA' }))}
    />
  )
}
