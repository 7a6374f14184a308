import { getCurrentCardExpId } from '@/core/member/experiences'
import type { UserV3 } from '@/core/member/UserV3'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

const guideStep = { firstWorkExp: 1, showClose: 1, scene: 'guide', _inWorkflow_: 1 }

/** The editor of the member's current job, as a step of a guide. */
export const openGuideFlowCompleteWorkExp = (card?: UserV3, options?: object) =>
  openRNPage(currentPage, 'EditWorkExp', {
    ...options,
    pageType: 'EditWorkExpProfileA',
    ...guideStep,
    id: getCurrentCardExpId({ work_exp: card?.work_exp }),
  })

/** The same for the studies. */
export const openGuideFlowCompleteEduExp = (card?: UserV3, options?: object) =>
  openRNPage(currentPage, 'EditEduExp', {
    ...options,
    ...guideStep,
    id: getCurrentCardExpId({ education: card?.education }),
  })
