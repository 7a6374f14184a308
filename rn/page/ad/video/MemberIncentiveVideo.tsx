/*
 * Draws a member's rewarded video around one MemberVideoStore: the store decides when the guide
 * card and the question before leaving appear, and the dialog's two answers return to it through
 * handleStay and handleClosePage.
 */
import { observer } from 'mobx-react-lite'
import { AdOffer } from '@/page/ad/video/AdOffer'
import { IncentiveVideoView } from '@/page/ad/video/IncentiveVideoView'
import { LeaveDialog } from '@/page/ad/video/LeaveDialog'
import { MemberVideoStore } from '@/page/ad/video/MemberVideoStore'
import { useIncentiveVideo } from '@/page/ad/video/useIncentiveVideo'

/** The same for the rewards of members. */
const MemberIncentiveVideo = observer(function MemberIncentiveVideo() {
  const store = useIncentiveVideo(MemberVideoStore)
  // An empty reward text still counts as a reward for the dialog, since only undefined means that
  // none came.
  return (
    <IncentiveVideoView store={store}>
      <AdOffer store={store} isGuide={store.isShowGuideCard} />
      <LeaveDialog
        visible={store.showModal}
        hasReward={store.rewardText !== undefined}
        onStay={() => store.handleStay()}
        onLeave={() => store.handleClosePage()}
      />
    </IncentiveVideoView>
  )
})

export default MemberIncentiveVideo
