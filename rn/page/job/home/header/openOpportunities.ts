import { openNodePage } from '@/core/navigation/openers/openNodePage'

/** By this address the job tab knows that the member comes back from there. */
export const opportunityPage = 'jobs/recommendation/c_index'

export const openOpportunities = () => openNodePage(opportunityPage, { fr: 'job_tab' })
