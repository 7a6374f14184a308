/*
 * Decides which follow button, if any, stands beside the author, and passes its press to the
 * detail store. The buttons keep no state of their own here: they read the watched post record, so
 * the store's change to that record is what draws them anew.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'

interface Props {
  detailStore: GossipDetailStore
}

/** Beside the author, others follow the post, or in the open community who wrote it. */
export const AuthorControl = observer(function AuthorControl({ detailStore }: Props) {
  const { is_my_gossip, gossip_category, hidden_follow_gossip, show_follow_btn } = watchRecord(detailStore.gossipData)
  // Before the header has loaded, a missing is_my_gossip would read as somebody else's post, and
  // members could see a follow button on their own.
  if (is_my_gossip || detailStore.headerLoaderStatus !== 'success') return null
  // Category 1 wins over hidden_follow_gossip: with both set to 1 the post button still shows. For
  // other posts the flag takes that button away, and show_follow_btn then decides on the author's.
  if (gossip_category === 1 || !hidden_follow_gossip) return <FollowPostButton detailStore={detailStore} />
  return show_follow_btn ? <FollowAuthorButton detailStore={detailStore} /> : null
})

const FollowPostButton = observer(({ detailStore }: Props) => (
  <FollowButtonView
    followed={watchRecord(detailStore.gossipData).followed}
    fetchFollow={async followed => {
      // The member has been told why it failed.
      await detailStore.followGossip({ status: followed ? 0 : 1 }).catch(() => {})
      return undefined
    }}
  />
))

const FollowAuthorButton = observer(({ detailStore }: Props) => {
  const { react_id } = usePageContext()
  const { id: gid, follow_author } = watchRecord(detailStore.gossipData)

  const onFollowPersonBtnShow = useEffectEvent(() => trackEvent('gossip_detail.follow_author.show', { gid }))
  // With no dependencies the showing is reported on mount, and not again when following changes
  // the record.
  useEffect(onFollowPersonBtnShow, [])
  const logFollowStatusChange = (followed: boolean) =>
    trackEvent('gossip_detail.follow_author.click', { gid, is_follow: followed ? 0 : 1 })

  return (
    <FollowButtonView
      followed={follow_author}
      onPress={logFollowStatusChange}
      fetchFollow={async () => {
        await detailStore.followCommunity(react_id)
        return undefined
      }}
    />
  )
})
