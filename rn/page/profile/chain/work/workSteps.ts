import type { WorkGuideType } from '@/page/profile/chain/guideTypes'
import { TagsStep } from '@/page/profile/chain/work/TagsStep'
import type { WorkFormComponent, WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

type WorkType = (typeof WorkGuideType)[number]

/** The form of each step. */
export const workSteps: Partial<Record<WorkType, WorkFormComponent<WorkFormProps>>> = {
  guide_resume_for_tags: TagsStep,
}
