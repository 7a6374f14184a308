/*
 * Draws a profile module from two queries, the member's basic data and the post list, and stays
 * empty until both have answered. The basic data tells whether the profile is the viewer's own,
 * which decides the name handed on and whether a tap leads to the full list.
 */
import { useWindowDimensions } from 'react-native'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ProfileFeedSection } from '@/page/content/feed/ProfileFeedSection'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { unreadPosts, useFetchFeedList } from '@/page/person/data/useFetchFeedList'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { Profile_MODULE_PADDING_HORIZENTAL } from '@/page/profile/frame/measures'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'

/** What the member has posted. */
export default function ProfilePosts() {
  const page = usePageContext()
  const { isMe, card } = useFetchBasic().data ?? {}
  const { data: feeds } = useFetchFeedList()
  const contentWidth = useWindowDimensions().width - 2 * Profile_MODULE_PADDING_HORIZENTAL
  // `unreadPosts` is matched by identity, so an ordinary empty list goes on and is drawn.
  if (!card || !feeds || feeds === unreadPosts) return null

  const name = isMe ? undefined : card.name
  // Another member's empty list gets neither arrow nor press handler, while an owner's keeps both.
  const openAll = () =>
    openSchemaThrottle(page, screenRoute('ProfileFeedList', { uid: getUIDInfoFromContext(page).dstu, name }))
  // What owners have just posted is not in the answer yet.
  const hasMore = isMe || feeds.length > 0
  return (
    <ProfileModule name="profile_model_feed" title="动态" noArrow={!hasMore} onPress={hasMore ? openAll : undefined}>
      <ProfileFeedSection feeds={feeds} isMe={Boolean(isMe)} userName={name} contentWidth={contentWidth} />
    </ProfileModule>
  )
}
