import { useEffect } from 'react'
import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { exposureOffered } from '@/page/content/circle/combined/exposureVisit'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'
import { internCircle } from '@/page/record/circle/CircleEntrance'

/**
 * Another page has sent the member here to be seen by big companies: the circle of the interns opens with the offer. Answers
 * how to look for that, for a page that has just loaded.
 */
export function useExposureOffer(circle: CompanyCircleRootStore) {
  const { react_id, auth_info } = usePageContext()
  const offer = useEffectEvent(async () => {
    if (!exposureOffered.take()) return
    if (circle.selectedWebcid !== internCircle) await circle.switchCircle(internCircle, 1)
    circle.combinationMainListStore.checkBigCompanyExposureModal(true, auth_info.u, 'icon')
  })
  useEffect(() => addLifeCycleListener({ react_id, onHostResume: offer }).remove, [react_id])
  return offer
}
