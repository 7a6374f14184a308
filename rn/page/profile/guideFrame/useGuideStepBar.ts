import { useRoute } from '@/core/page/useRoute'
import { type StepPage, stepRoute, stepsOf } from '@/page/profile/guideFrame/stepBar'

/** Where the member stands on the way through card, job and studies. A page that is no step has no entry. */
export function useGuideStepBar(page: StepPage) {
  const { extendData, sourcePage } = useRoute(stepRoute)
  const barConfig = stepsOf(page, extendData, sourcePage)
  return { barConfig, nowPageBarConfig: barConfig.find(({ type }) => type === page) }
}
