import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import { FollowGuideStorage } from '@/page/content/anonymous/detail/follow/FollowGuideStorage'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { BarPrompt } from '@/page/content/comment/bar/BarPrompt'

const week = 7 * 24 * 60 * 60_000

/** Who follows a post since they commented it is told so once a week, and may stop. */
export const UnfollowTips = observer(function UnfollowTips({ detailStore }: { detailStore: GossipDetailStore }) {
  const { followedByComment } = detailStore
  const { followed } = watchRecord(detailStore.gossipData)
  const [isShown, show] = useState(false)
  useEffect(() => {
    if (!followedByComment) return
    const storage = new FollowGuideStorage()
    storage.takeTurn(storage._cmtUnfollowStorageKey, week).then(show)
  }, [followedByComment])

  // Who follows it again has chosen to.
  const isOver = isShown && !followed
  useEffect(() => {
    if (isOver) show(false)
  }, [isOver])

  if (!isShown || !followed) return null
  return (
    <BarPrompt
      words="评论后已为你关注该内容"
      way="取消关注"
      // The member is told why it failed.
      onPress={() => detailStore.followGossip({ status: 0 }).catch(() => {})}
      onClose={() => show(false)}
    />
  )
})
