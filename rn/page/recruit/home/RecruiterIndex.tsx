/*
 * Owns the store of the tab and picks what is drawn from it: an error when the seat is lost, a
 * loader until the status is known, then one of two faces. The store is opened after the first
 * render and ended by the cleanup that open returns. The dialogs are drawn beside the face, so
 * they can also appear over the loader, but not over the lost seat.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { OlderFace } from '@/page/recruit/home/OlderFace'
import { RecruiterDialogs } from '@/page/recruit/home/RecruiterDialogs'
import { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { useTabRefresh } from '@/page/recruit/home/useTabRefresh'
import { TalentWorkbench } from '@/page/recruit/workbench/TalentWorkbench'
import { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'

const { Frame } = makeParts(tokens => ({ Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/** The host's tab 招人. */
const RecruiterIndex = observer(function RecruiterIndex() {
  const page = usePageContext()
  // The function form builds the store only once; a plain value would construct another one in
  // every render.
  const [tab] = useState(() => new RecruiterTab(page))
  useEffect(() => tab.open(), [tab])

  // This must come before the look at the status, which stays set when the seat is lost. startAnew
  // clears both, so the loader follows.
  if (tab.isSeatLost) return <Waiting status="error" reason="席位已被回收" retry={tab.startAnew} />
  return (
    <Frame>
      {tab.status ? <Face tab={tab} /> : <Waiting status="loading" />}
      <RecruiterDialogs tab={tab} />
    </Frame>
  )
})

interface WaitingProps {
  status: 'loading' | 'error'
  reason?: string
  retry?: () => void
}

/** While there is no face that could hear the tab's icon. */
function Waiting({ status, reason, retry }: WaitingProps) {
  // While loading there is no retry, and a tap on the icon does nothing.
  useTabRefresh(async () => retry?.())
  return (
    <Frame>
      <BlockLoader status={status} loaderErrorTitle={reason} onErrorClick={retry} />
    </Frame>
  )
}

/**
 * A newly fetched status can swap the faces while the tab is open. The workbench store lives in
 * its face, so it is closed and lost with the swap.
 */
const Face = observer(({ tab }: { tab: RecruiterTab }) =>
  tab.newRecruitorStyle ? <WorkbenchFace tab={tab} /> : <OlderFace tab={tab} />,
)

const WorkbenchFace = observer(function WorkbenchFace({ tab }: { tab: RecruiterTab }) {
  const [workbench] = useState(() => new WorkbenchStore())
  useEffect(() => workbench.open(), [workbench])
  // The other face may be in force: the first question about it may have had no answer.
  useTabRefresh(() => Promise.all([workbench.refresh(), tab.fetchUserInfo()]))
  return (
    <TalentWorkbench
      store={workbench}
      bannerData={tab.banner}
      guardRecruitSearch={tab.guardRecruitSearch}
      initFrom="recruiter_index"
      showMatchTags={tab.variables.jobs_talent_list_show_match_tags === 'a'}
      communicateNowCommercializeSwitch={String(tab.variables.communicate_now_commercialize_switch ?? '')}
      jumpMemberCenterFr={tab.status?.jumpMemberCenterFr}
    />
  )
})

export default RecruiterIndex
