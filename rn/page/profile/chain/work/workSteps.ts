import type { WorkGuideType } from '@/page/profile/chain/guideTypes'
import { CompanyStep } from '@/page/profile/chain/work/CompanyStep'
import { DatesStep } from '@/page/profile/chain/work/DatesStep'
import { DescriptionStep } from '@/page/profile/chain/work/DescriptionStep'
import { TagsStep } from '@/page/profile/chain/work/TagsStep'
import type { WorkFormComponent, WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

/** The first step asks for no job: it has no form. */
type WorkType = Exclude<(typeof WorkGuideType)[number], 'guide_resume_for_new_exp'>

/** The form of each step. */
export const workSteps: Record<WorkType, WorkFormComponent<WorkFormProps>> = {
  guide_resume_for_non_exp: CompanyStep,
  guide_resume_for_invalid_date: DatesStep,
  guide_resume_for_tags: TagsStep,
  guide_resume_for_description: DescriptionStep,
}
