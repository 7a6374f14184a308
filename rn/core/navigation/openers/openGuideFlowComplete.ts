import { getCurrentCardExpId, type MemberCard } from '@/core/navigation/openers/getCurrentCardExpId'
import { openRNPage } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

const guideStep = { firstWorkExp: 1, showClose: 1, scene: 'guide', _inWorkflow_: 1 }

/** The editor of the member's current job, as a step of a guide. */
export const openGuideFlowCompleteWorkExp = (card?: MemberCard, options?: object) =>
  openRNPage(currentPage, 'EditWorkExp', {
    ...options,
    pageType: 'EditWorkExpProfileA',
    ...guideStep,
    id: getCurrentCardExpId({ work_exp: card?.work_exp }),
  })

/** The same for the studies. */
export const openGuideFlowCompleteEduExp = (card?: MemberCard, options?: object) =>
  openRNPage(currentPage, 'EditEduExp', {
    ...options,
    ...guideStep,
    id: getCurrentCardExpId({ education: card?.education }),
  })
