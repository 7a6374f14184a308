import type { CampusRecruitStore } from '@/page/job/campus/CampusRecruitStore'
import type { CampusActions } from '@/page/job/campus/campusActions'

/** What each stage of the page draws, and what its taps do. */
export interface StageProps {
  store: CampusRecruitStore
  actions: CampusActions
}
