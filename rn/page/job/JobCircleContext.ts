import { createContext } from 'react'
import type { HuntingPreference } from '@/page/job/HuntingPreference'

/** What the lists of the job-search circle go by. */
export const JobCircleContext = createContext({
  perferenceData: {} as HuntingPreference,
  /** Values of experiments, as texts. */
  experiment: { job_circle: '0', jobs_tab_company2: '0' },
  /** Another number asks the lists to load anew. */
  refreshTrigger: 0,
})
