import { askToLeave, useLeave } from '@/core/form/useLeave'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import { CampusRecruitEvent, trackCampusRecruit } from '@/page/job/campus/campusTracking'

/** What the back button does: one step back, and out of the page at its beginning. A double tap is one step. */
export function useCampusLeave(store: CampusRecruitStore) {
  const { react_id } = usePageContext()
  const { stage, isChanged } = store
  const ask = () => {
    if (stage === 'profile') {
      trackCampusRecruit(CampusRecruitEvent.ProfileBackClick)
      store.setStage('intent')
    } else if (stage === 'search') store.closeSearch()
    else if (stage === 'intent') askToLeave(() => goBack(react_id))
    else if (isChanged) askToLeave(store.cancelPreferenceEdit)
    else store.cancelPreferenceEdit()
  }
  const isFirst = stage === 'list' || (stage === 'intent' && !isChanged)
  return useTapOnce(useLeave(!isFirst, { ask }))
}
