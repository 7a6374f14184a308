/*
 * Draws what lies over the tab, from two sources. The dialogs named by dialogs.shown come one at a
 * time, and release ends the turn of each; the tips and the search limit dialog follow flags of
 * their own and can be there beside them.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { CareerVipDialog } from '@/page/job/CareerVipDialog'
import { ChooseTeamDialog } from '@/page/recruit/home/ChooseTeamDialog'
import { JobMovingDialog } from '@/page/recruit/home/JobMovingDialog'
import type { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { RecruitSearchLimitDialog } from '@/page/recruit/home/RecruitSearchLimitDialog'
import { MenuTip } from '@/page/recruit/home/tabTips'

/** What lies over the tab, in both of its faces. */
export const RecruiterDialogs = observer(function RecruiterDialogs({ tab }: { tab: RecruiterTab }) {
  // The tab's tip goes before the team's: the second is drawn only once the first is gone, if its
  // own flag is still set by then.
  const { dialogs, team, changeTabTip, showRecruitSearchLimitDialog, popUp } = tab
  const { release } = dialogs
  const isInFront = useShownInFront(dialogs.shown !== undefined)
  // Until the page is in front the turn is held but nothing is mounted, so a notice does not start
  // unseen.
  const shown = isInFront ? dialogs.shown : undefined
  return (
    <>
      {changeTabTip ? <MenuTip tips={changeTabTip} onClose={tab.closeTabTip} /> : null}
      {!changeTabTip && team.showChangeTeamTips ? (
        <MenuTip
          tips="你有多个招聘团队，点击切换"
          onClose={team.closeTip}
          onPress={() => {
            // The tip goes first, so it does not stay over the tab beside the dialog it has asked
            // for.
            team.closeTip()
            dialogs.offer('team')
          }}
        />
      ) : null}
      {showRecruitSearchLimitDialog ? <RecruitSearchLimitDialog onClose={tab.closeLimit} /> : null}
      {shown === 'team' ? <ChooseTeamDialog team={team} onHide={release} /> : null}
      {shown === 'notice' ? <HoldNotice tab={tab} /> : null}
      {shown === 'moving' ? <JobMovingDialog onClose={release} /> : null}
      {shown === 'popup' && popUp ? <CareerVipDialog pop_up={popUp} hideCallback={release} /> : null}
    </>
  )
})

/** The host draws it: here it only has its turn. */
function HoldNotice({ tab }: { tab: RecruiterTab }) {
  const context = usePageContext()
  // The store has no full page context, so this component mounts to hand it over, once per turn.
  // showNotice releases the turn itself when there is nothing to show; otherwise the notice's
  // buttons do.
  const show = useEffectEvent(() => tab.showNotice(context))
  useEffect(() => show(), [])
  return null
}
