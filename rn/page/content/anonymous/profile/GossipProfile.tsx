/*
 * Shows a community profile: a header about the person and below it the posts that they show. The
 * route and the data handed over are read once to make a GossipProfileStore, which then loads the
 * header and the posts by separate requests. The page draws from that store as an observer, and
 * taps on share, follow, edit and chat go out from here. Leaving the page ends the listening and
 * closes the store.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { IconPicture } from '@/components/icon/IconPicture'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { readRoute } from '@/core/config/routeFields'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { nativeShare } from '@/core/share/nativeShare'
import { useTapOnce } from '@/core/util/useTapOnce'
import { GossipCardMap } from '@/page/content/anonymous/list/GossipCardMap'
import { GossipProfileEmpty } from '@/page/content/anonymous/profile/GossipProfileEmpty'
import { GossipProfileStore } from '@/page/content/anonymous/profile/GossipProfileStore'
import { ProfileGossipCard } from '@/page/content/anonymous/profile/ProfileGossipCard'
import { ProfileHeader } from '@/page/content/anonymous/profile/ProfileHeader'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { followCommunity } from '@/page/content/gossip/actions/followGossip'
import { getNoteEntry } from '@/page/content/gossip/api/profileApi'
import { openAnonymousChat } from '@/page/content/gossip/open/openAnonymousChat'

const route = record({ guid: text, empid: text, mpid: text })

/**
 * The later key wins, so posts get the profile's own card while the other kinds keep theirs. Both
 * constants stand outside the component, so the list gets the same objects at each render.
 */
const cards = { ...GossipCardMap, gossip: ProfileGossipCard }
const extraFeedInfo = { tab: 'gossip_profile' }

const { Share } = makeParts(() => ({ Share: touchable({ padding: 12 }) }))

/**
 * A name and picture that the opening page may pass along, known before the header has loaded.
 */
const handedOver = record({ userInfo: record({ name: text, avatar: text }) })

function openStore({ guid, empid, mpid }: { guid?: string; empid?: string; mpid?: string }, data: unknown) {
  const store = new GossipProfileStore()
  // A guid goes before an empid, and the mpid is then left out of the request. With neither, the
  // request names nobody, as when members open their own profile.
  store.setCommonReq(guid ? { guid } : empid ? { empid, mpid } : {})
  store.begin(handedOver(data)?.userInfo)
  return store
}

/** What somebody shows of themselves under a nickname. */
const GossipProfile = observer(function GossipProfile() {
  const context = usePageContext()
  const { react_id, req } = context
  const { tokens } = useTheme()
  // The initializer runs once, so the store lives as long as the page and does not follow later
  // changes of req.
  const [store] = useState(() => openStore(readRoute(req, route), req.data))
  const noteEntry = useRecord({ fetcher: getNoteEntry })
  // These fields are read during the render, which is what makes the observer draw again when they
  // change.
  const { profileInfo, list, isListEmpty, loaderStatus, loaderErrorMsg, loadMoreStatus } = store
  useEffect(() => {
    // Neither load waits for the other, so posts can be there before the header, and one may fail
    // while the other succeeds.
    store.getProfile()
    store.getGossipList()
    const stop = store.listen()
    return () => {
      stop()
      store.close()
    }
  }, [store])

  // The card is put together at the tap and so holds what the store knows by then. useTapOnce
  // guards against repeated taps.
  const share = useTapOnce(() => {
    const { card_title: title, card_desc: desc, card_url: url, card_icon: icon_url } = store.shareData
    nativeShare({ react_id, title, desc, url, icon_url })
  })
  // Gives the new state after success, true becoming false and the reverse, and undefined after a
  // failure, so that a refused request does not pass for a change.
  const follow = async (isFollowed: boolean) => {
    try {
      await followCommunity(react_id, isFollowed ? 0 : 1, profileInfo?.guid ?? '')
      return !isFollowed
    } catch {
      // The member has read why.
    }
  }
  // Without a guid there is no button: the link to share is built with it, and it comes with the
  // profile.
  const shareButton = profileInfo?.guid ? (
    <Share accessibilityLabel="分享" onPress={share}>
      <IconPicture kind="share" size={20} color={tokens['common-primary']} />
    </Share>
  ) : undefined
  // The page's status is that of the header, the list's that of the posts. Once a post is listed
  // the list is told success, so a further page that fails is reported by loadMoreStatus. Chat
  // needs both an entry that is_show allows and an empid to write to.
  return (
    <Page
      CustomTitleBar={<TitleBar title="社区身份主页" rightComponent={shareButton} />}
      loaderStatus={loaderStatus}
      loaderErrorTitle={loaderErrorMsg}
      onErrorClick={store.getProfile}
    >
      <FeedList
        data={list}
        feedCardMap={cards}
        extraFeedInfo={extraFeedInfo}
        ListHeaderComponent={
          <ProfileHeader
            profile={profileInfo ?? {}}
            mayChat={Boolean(noteEntry.data?.is_show && profileInfo?.empid)}
            onEdit={() => openSchemaThrottle(react_id, screenRoute('CommunityIdentityEditScreen'))}
            onChat={() =>
              openAnonymousChat({
                context,
                empid: profileInfo?.empid,
                mpid: store.commonReq.mpid,
                fr: 'gossip_profile',
              })
            }
            fetchFollow={follow}
          />
        }
        ListEmptyComponent={
          isListEmpty ? <GossipProfileEmpty is_owner={profileInfo?.is_owner} showEmpty={isListEmpty} /> : undefined
        }
        loaderStatus={list.length > 0 ? 'success' : loadMoreStatus}
        loaderErrorMsg={loaderErrorMsg}
        retryOnInitError={store.getGossipList}
        loadMoreStatus={loadMoreStatus}
        onEndReached={store.loadMoreData}
      />
    </Page>
  )
})

export default GossipProfile
