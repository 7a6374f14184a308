/*
 * Joins the separate guides of the job tab and hands back three pieces to render: the header, a
 * page of answers that may stand before the list, and the overlays. All dialogs go through the one
 * offer of useTabDialog, whether they stem from the start, a return or a delivered resume. The
 * start dialog waits until the tab is loaded, the start guide is known and the page is running.
 */
import { use, useEffect, useRef } from 'react'
import type { View } from 'react-native'
import { PageStateContext } from '@/core/page/PageStateContext'
import { loadLater } from '@/core/util/loadLater'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { HuntStateGuidePage } from '@/page/job/home/guide/HuntStateGuidePage'
import { SubscribeTip } from '@/page/job/home/guide/SubscribeTip'
import { useFeatureGuide } from '@/page/job/home/guide/useFeatureGuide'
import { useFirstInterest } from '@/page/job/home/guide/useFirstInterest'
import { usePositionsReminder } from '@/page/job/home/guide/usePositionsReminder'
import { useReturnGuides } from '@/page/job/home/guide/useReturnGuides'
import { useStartGuide } from '@/page/job/home/guide/useStartGuide'
import { useSubscribeTip, useSubscribeTrack } from '@/page/job/home/guide/useSubscribeTrack'
import { startDialog, useTabDialog } from '@/page/job/home/guide/useTabDialog'
import { JobTabHeader } from '@/page/job/home/header/JobTabHeader'
import type { JobTab } from '@/page/job/home/JobTab'
import { getLatestWorkExp, hasFewTags } from '@/page/job/latestWorkExp'
import { useTagDialogListener } from '@/page/job/list/LatestWorkExpTagDialogListener'

/**
 * Loaded on demand, since many visits need neither of the two.
 */
const GuideDialog = loadLater(() => import('@/page/job/home/guide/GuideDialog'))
const ResumeExposure = loadLater(() => import('@/page/job/home/guide/ResumeExposure'))

/** All that leads the member through the job tab, and the header that some of it points at. For an observer. */
export function useJobGuides(tab: JobTab) {
  const { appState } = use(PageStateContext)
  const galleryRef = useRef<View>(null)
  const { dialog, offer, release } = useTabDialog()

  const { started, endGuidePage } = useStartGuide(tab, offer)
  const subscription = useSubscribeTrack(tab)
  // Needs the subscription from the line above: the veil waits for its state and gives way to its
  // tip.
  const feature = useFeatureGuide(tab, galleryRef, subscription)
  const reminder = usePositionsReminder(tab)
  const tags = useTagDialogListener(tab.list.refresh)
  useFirstInterest(tab, offer)
  useReturnGuides(tab, offer, {
    ...reminder,
    comeBack: () => {
      // Runs on each return to the tab, so every step has to bear being repeated.
      subscription.getSubscribeTrackInfo()
      feature.tryAgain()
      // The latest job is only looked up when the listener has a reason to hand over. The dialog
      // then needs a job that has few tags.
      if (tags.takeReason()) getLatestWorkExp().then(exp => exp && hasFewTags(exp) && offer({ kind: 'workTags' }))
    },
  })

  // A guide may have taken over: the dialog waits for that answer too, and for a member who has gone on meanwhile.
  const hasBegun = useRef(false)
  // An undefined started means that the server has not answered yet, which differs from an answer
  // without a guide.
  const isReady = tab.isLoaded && started !== undefined && appState === 'running'
  const begin = useEffectEvent(() => {
    const due = hasBegun.current || started?.showedGuide ? undefined : startDialog(tab.application)
    // Set even if nothing was due. The app state can leave and reach "running" many times, and
    // without this each time would offer a start dialog anew.
    hasBegun.current = true
    if (due) offer(due)
  })
  useEffect(() => {
    if (isReady) begin()
  }, [isReady])

  const { options = [], showAiResumeBadge = false } = started ?? {}
  // The tip gives way to a dialog and to the page of answers, and waits while the tab is not in
  // front.
  const isFree = !dialog && options.length === 0 && appState === 'running'
  const showsTip = useSubscribeTip(subscription, feature.isMeasured, tab, isFree)
  return {
    header: (
      <JobTabHeader
        tab={tab}
        galleryRef={galleryRef}
        isShowPositionsReminder={reminder.isShowPositionsReminder}
        showAiResumeBadge={showAiResumeBadge}
        push_state_count={subscription.state?.push_state_count ?? 0}
      />
    ),
    guidePage: options.length > 0 ? <HuntStateGuidePage options={options} onDone={endGuidePage} /> : undefined,
    guides: (
      <>
        {showsTip ? <SubscribeTip onClose={subscription.closeTip} /> : null}
        {dialog ? <GuideDialog key={dialog.kind} dialog={dialog} onHide={release} /> : null}
        {tab.isInExperiment('showResumeExposureTips') ? <ResumeExposure /> : null}
      </>
    ),
  }
}
