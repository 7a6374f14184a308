import type { JobTab } from '@/page/job/home/JobTab'
import { ping } from '@/page/job/jobPing'

/** Shows the jobs of another position. Nothing changes while further ones of this are on their way. */
export function choosePosition({ list, scroll, isInExperiment }: JobTab, position: string) {
  if (position === list.filters.currentLv3Position || list.isLoadingMore) return
  const dream_position_click_status = isInExperiment('allFilterTabAbTest') ? 'comprehensive' : 'other'
  ping('job_index_of_c_end.dream_position.click', { dream_position_click_status })
  scroll.toJobs()
  list.filters.choosePosition(position)
}
