/*
 * Draws a post in the list of an anonymous profile by handing its props on to GossipListCard, and
 * puts a line above it while the post is on top.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import type { ProfileGossip } from '@/page/content/anonymous/profile/GossipProfileStore'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import { cardInset } from '@/page/post/cardInset'
import type { FeedCardProps } from '@/page/post/FeedCard'

const { Pinned } = makeParts(tokens => ({
  Pinned: text({
    paddingTop: 10,
    paddingHorizontal: cardInset,
    fontSize: 12,
    fontWeight: '500',
    color: tokens['common-blue'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** A post on an anonymous profile. One of them may stand on top. */
export const ProfileGossipCard = observer(function ProfileGossipCard(props: FeedCardProps) {
  // Read from the record inside an observer, since changeGossipTopStatus changes the post itself.
  // The flag may be 0, hence the ternary below: with && a bare 0 would land outside a text, which
  // React Native rejects.
  const { is_profile_top } = watchRecord(props.feedData as ProfileGossip)
  return (
    <>
      {is_profile_top ? <Pinned>置顶</Pinned> : null}
      <GossipListCard {...props} />
    </>
  )
})
