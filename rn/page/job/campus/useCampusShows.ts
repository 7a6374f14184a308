/*
 * Records a view whenever a stage becomes ready to be seen. The store's stage and loading states
 * decide readiness, an effect reacts to them, and the event to send depends on the stage. The last
 * recorded stage is remembered across renders, so a list that reloads in place is told from one
 * just entered.
 */
import { useEffect, useRef } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import type { CampusActions } from '@/page/job/campus/campusActions'
import type { CampusStage } from '@/page/job/campus/campusStages'
import { CampusRecruitEvent, getCampusListSource, trackCampusRecruit } from '@/page/job/campus/campusTracking'

const formShows = {
  intent: CampusRecruitEvent.IntentShow,
  profile: CampusRecruitEvent.ProfileShow,
  edit: CampusRecruitEvent.PreferenceEditShow,
}

/** Records what the student sees: each form once it stands there, each list with its jobs. */
export function useCampusShows(store: CampusRecruitStore, { showPage }: CampusActions) {
  const { stage, pageStatus, listState } = store
  const known = useRef<CampusStage>(undefined)
  const isForm = stage in formShows
  // Forms need only the page, lists their jobs too.
  const isShown = pageStatus === 'finished' && (isForm || listState.status === 'finished')

  const tell = useEffectEvent((stage: CampusStage) => {
    const isNew = known.current !== stage
    known.current = stage
    const job_count = listState.data.length
    if (stage === 'search') {
      const { keyword } = store.search
      // Without a keyword nothing is recorded, yet the stage is already remembered, so going back
      // to the list counts as new.
      if (keyword) trackCampusRecruit(CampusRecruitEvent.SearchResultShow, { keyword, job_count })
    } else if (stage === 'list') {
      if (isNew) showPage(store.pageEntryType || 'first_entry')
      trackCampusRecruit(CampusRecruitEvent.ListShow, { list_source: getCampusListSource(listState.mode), job_count })
    } else trackCampusRecruit(formShows[stage], { entry_type: store.intentEnterType })
  })
  useEffect(() => {
    if (isShown) tell(stage)
  }, [isShown, stage])
}
