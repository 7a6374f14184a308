import type { RefObject } from 'react'
import type { UserV3 } from '@/core/member/UserV3'
import type { MemberStatus } from '@/page/network/data/useFetchMemberStatus'
import { ArriveTogether } from '@/page/network/module/ArriveTogether'
import { PlaceholderFriendManage } from '@/page/network/module/placeholders'
import { FriendMessageModule } from '@/page/network/request/FriendMessageModule'
import type { PendingTasksStore } from '@/page/network/request/PendingTasksStore'
import PlaceholderFriendTasks from '@/page/network/request/PlaceholderFriendTasks'
import { ColleagueSwipeCardBanner } from '@/page/network/tab/blocks/ColleagueSwipeCardBanner'
import { FriendUpdatesBlock } from '@/page/network/tab/blocks/FriendUpdatesBlock'
import { MemberStatusBar } from '@/page/network/tab/blocks/MemberStatusBar'
import { NetworkExploreSection } from '@/page/network/tab/blocks/NetworkExploreSection'
import { RecFriendsModule } from '@/page/network/tab/blocks/RecFriendsModule'
import { loadRedNum } from '@/page/network/tab/useTabBlocks'

interface Props {
  myInfo: UserV3
  member_status?: MemberStatus
  /** The hint of the tabs is asked for first: then the weekly report. */
  isHintSettled: boolean
  isMigration: boolean
  /** Related people are recommended elsewhere: the block of those whom the member may know is left out. */
  isShowRelatedRecommend: boolean
  /** Is given the block that wants every broadcast of the tab. */
  friendMessage: RefObject<Pick<PendingTasksStore, 'boradcastCallback'> | undefined>
}

const placeholder = (
  <>
    <PlaceholderFriendManage />
    <PlaceholderFriendManage />
    <PlaceholderFriendManage />
    <PlaceholderFriendTasks />
    <PlaceholderFriendManage />
  </>
)

/** The blocks above the people. Each may fail alone. */
export const NetworkV6Content = ({
  myInfo,
  member_status,
  isHintSettled,
  isMigration,
  isShowRelatedRecommend,
  friendMessage,
}: Props) => (
  <ArriveTogether placeholder={placeholder}>
    <MemberStatusBar member_status={member_status} />
    <FriendUpdatesBlock isHintSettled={isHintSettled} />
    <NetworkExploreSection />
    {isMigration ? null : (
      <FriendMessageModule
        inNetworkLcpAb
        myInfo={myInfo}
        loadRedNum={loadRedNum}
        getInstance={module => {
          friendMessage.current = module
        }}
      />
    )}
    <ColleagueSwipeCardBanner myInfo={myInfo} />
    {isShowRelatedRecommend ? null : <RecFriendsModule />}
  </ArriveTogether>
)
