/*
 * Lays out the whole post at the top of its page: notice, author line, body with its vote, place,
 * topics and action bar. The post comes from the store through useGossipContent, and presses go
 * back to the store, either directly or through useDetailActions. Some children take the store
 * itself instead of the post, because they also read its loading state, its countdown or its
 * follow methods.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { trackEvent } from '@/core/tracking/trackEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { AuthorControl } from '@/page/content/anonymous/detail/header/AuthorControl'
import { GossipDetailActionBar } from '@/page/content/anonymous/detail/header/GossipDetailActionBar'
import { GossipNotice } from '@/page/content/anonymous/detail/header/GossipNotice'
import { LimitedVisibleContent } from '@/page/content/anonymous/detail/header/LimitedVisibleContent'
import { placeOf } from '@/page/content/anonymous/detail/header/placeOf'
import { useDetailActions } from '@/page/content/anonymous/detail/header/useDetailActions'
import { getSupplementTrackParams } from '@/page/content/comment/supplement/getSupplementTrackParams'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { GossipBody } from '@/page/content/gossip/card/GossipBody'
import { GossipHeaderCore } from '@/page/content/gossip/card/GossipHeaderCore'
import { GossipTopicList } from '@/page/content/gossip/card/GossipTopicList'
import { GossipVoteCard } from '@/page/content/gossip/card/GossipVoteCard'
import { useGossipContent } from '@/page/content/gossip/card/useGossipContent'

const { Header, Content, Place } = makeParts(tokens => ({
  Header: view({ paddingHorizontal: 16 }),
  Content: view({ gap: 10, paddingTop: 12 }),
  Place: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

const belowText = { marginTop: 12 }
const topicItem = { marginTop: 3, marginBottom: 8 }
const topicRow = { minHeight: 35, marginTop: 0 }

/** An anonymous post in full. */
export const GossipDetailHeaderView = observer(function GossipDetailHeaderView({
  detailStore,
}: {
  detailStore: GossipDetailStore
}) {
  const post = useGossipContent(detailStore.gossipData)
  // Called once here, so the guard against a second like lives as long as this header. It supplies
  // the share and like callbacks; the comment callback comes straight from the store.
  const actions = useDetailActions(detailStore)
  const { id, is_my_gossip } = post
  // Undefined when the post has no ip_loc or belongs to a circle, and the line is then left out
  // altogether.
  const place = placeOf(post)

  // Reduced to a boolean so that the effect runs again only when ownership or the store changes,
  // not at every new count. A post without is_my_gossip counts as somebody else's.
  const isOthers = !is_my_gossip
  useEffect(() => {
    // After following the author, members may be asked to let notifications through.
    if (isOthers) detailStore.getContentConfig()
  }, [isOthers, detailStore])

  // What LimitedVisibleContent encloses disappears when the countdown ends, so the vote card goes
  // together with the text. Author line, place, topics and action bar stand outside it and stay.
  // openSupplement and writeComment are handed over detached from the store, so they must work
  // without being called as its methods.
  return (
    <Header>
      <GossipNotice post={post} />
      <Content>
        <GossipHeaderCore
          gossip={post}
          showCircleInfo={false}
          showTime
          showMyGossipViews
          showMyGossipLimitTip
          showUnwill={false}
          renderHeaderRightIcon={() => <AuthorControl detailStore={detailStore} />}
        />
        <LimitedVisibleContent detailStore={detailStore}>
          <GossipBody
            gossip={post}
            hideTopic
            getActionBarData={() => getImageActionBarData(post)}
            poll={
              <GossipVoteCard
                gossip={post}
                onSupplementPress={detailStore.openSupplement}
                supplementTrackParams={getSupplementTrackParams({
                  contentId: id,
                  contentType: 'gossip',
                  type: 'vote',
                  position: '0',
                })}
                style={belowText}
              />
            }
          />
        </LimitedVisibleContent>
        {place ? <Place>{place}</Place> : null}
        <GossipTopicList
          gossip={post}
          topicItemStyle={topicItem}
          style={topicRow}
          onPressTopic={topic =>
            trackEvent('gossip_detail.topic.click', { circle_id: post.circles, topic_id: topic.id })
          }
        />
      </Content>
      <GossipDetailActionBar detailStore={detailStore} commentAction={detailStore.writeComment} {...actions} />
    </Header>
  )
})
