/*
 * A page with the posts of one member, read from feed/v5/user. The member is the uid of the route,
 * or the signed-in user when the route has none. The page opens one store for that uid, hands it
 * to the list and lets it listen for as long as the page is mounted.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { ProfileFeedListItem, profileScene } from '@/page/content/feed/pages/profile/ProfileFeedListItem'

const route = record({ uid: text, name: text })

function openStore(u2: unknown) {
  const store = new ApiFeedListStore()
  store.onPrepareData()
  store.setApi('feed/v5/user')
  store.setRequestExtra({ u2, only_realname_status: 1, no_interact_feed: 1, profile_feed_social_style: 1 })
  return store
}

/**
 * Kept outside of the component, like renderItem, so the list receives the same references on
 * every render.
 */
const listProps = { scene: profileScene }
const renderItem = ({ item, index }: { item: FeedCardStore; index: number }) => (
  <ProfileFeedListItem feed={item} index={index} />
)

/** All that one member has posted. */
const ProfileFeedList = observer(function ProfileFeedList() {
  const { auth_info } = usePageContext()
  const { uid = auth_info.u, name } = useRoute(route)
  // The function form opens the store on the first render only; a plain call would build a new
  // store each time and throw it away.
  const [store] = useState(() => openStore(uid))
  // What listen returns goes back to React as the cleanup, which runs on unmount.
  useEffect(() => store.listen(), [store])

  // An empty name counts as missing, so the title then reads "TA的动态".
  const title = isSameId(uid, auth_info.u) ? '我的动态' : `${name || 'TA'}的动态`
  return (
    <Page pageTitle={title}>
      <FeedListWithLoader
        dataStore={store}
        renderItem={renderItem}
        listProps={listProps}
        listEmptyView={() => <BlockLoader status="empty" emptyText="还没有发布动态" />}
        useFeedHomeLoading
        showEmptyMore
      />
    </Page>
  )
})

export default ProfileFeedList
