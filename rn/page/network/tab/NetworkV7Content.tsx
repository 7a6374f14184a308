/*
 * Stacks the blocks that stand above the people in the V7 tab, within one ArriveTogether that is
 * given a common placeholder. The member's record goes to the friend message and colleague blocks,
 * and isHintSettled goes on to the friend updates. Data also flows upwards: the friend message
 * block hands its instance out through the friendMessage ref, by which the page passes broadcasts
 * down.
 */
import type { RefObject } from 'react'
import type { UserV3 } from '@/core/member/UserV3'
import { ArriveTogether } from '@/page/network/module/ArriveTogether'
import { PlaceholderFriendManage } from '@/page/network/module/placeholders'
import { RadarEntriesBlock } from '@/page/network/radar/RadarEntriesBlock'
import { FriendMessageModule } from '@/page/network/request/FriendMessageModule'
import type { PendingTasksStore } from '@/page/network/request/PendingTasksStore'
import PlaceholderFriendTasks from '@/page/network/request/PlaceholderFriendTasks'
import { NETWORK_V7_PENDING_ENTRY_SCENE } from '@/page/network/request/taskRequests'
import { AiTagsBlock } from '@/page/network/tab/blocks/AiTagsBlock'
import { ColleagueSwipeCardBanner } from '@/page/network/tab/blocks/ColleagueSwipeCardBanner'
import { ExposureGuideTip } from '@/page/network/tab/blocks/ExposureGuideTip'
import { FriendManageBlock } from '@/page/network/tab/blocks/FriendManageBlock'
import { FriendQuotaBanner } from '@/page/network/tab/blocks/FriendQuotaBanner'
import { FriendUpdatesBlock } from '@/page/network/tab/blocks/FriendUpdatesBlock'
import { NetworkExploreSection } from '@/page/network/tab/blocks/NetworkExploreSection'
import { NetworkV7GuideDialog } from '@/page/network/tab/blocks/NetworkV7GuideDialog'
import { QuickExpansionEntry } from '@/page/network/tab/blocks/QuickExpansionEntry'
import { loadRedNum } from '@/page/network/tab/useTabBlocks'

/**
 * The ref is typed by the one method that the page calls. The name boradcastCallback is spelled
 * the same in PendingTasksStore and in the page, so it can only be changed in all of them
 * together.
 */
interface Props {
  myInfo: UserV3
  /** The hint of the tabs is asked for first: then the weekly report. */
  isHintSettled: boolean
  /** Is given the block that wants every broadcast of the tab. */
  friendMessage: RefObject<Pick<PendingTasksStore, 'boradcastCallback'> | undefined>
}

/**
 * Made once for the module, so each render passes the very same element.
 */
const placeholder = (
  <>
    <PlaceholderFriendTasks />
    <PlaceholderFriendManage />
    <PlaceholderFriendManage />
    <PlaceholderFriendManage />
  </>
)

/** The blocks above the people. Each may fail alone. */
export const NetworkV7Content = ({ myInfo, isHintSettled, friendMessage }: Props) => (
  <ArriveTogether placeholder={placeholder}>
    <FriendMessageModule
      cardScene={NETWORK_V7_PENDING_ENTRY_SCENE}
      isUIV7
      isNewLightspots
      inNetworkLcpAb
      myInfo={myInfo}
      loadRedNum={loadRedNum}
      getInstance={module => {
        // Writing to a ref draws nothing anew; the page reads it only when a broadcast comes.
        friendMessage.current = module
      }}
    />
    <ColleagueSwipeCardBanner myInfo={myInfo} />
    <FriendManageBlock />
    <FriendUpdatesBlock isHintSettled={isHintSettled} />
    <FriendQuotaBanner />
    <QuickExpansionEntry />
    <RadarEntriesBlock />
    <AiTagsBlock />
    <NetworkExploreSection />
    <ExposureGuideTip />
    <NetworkV7GuideDialog />
  </ArriveTogether>
)
