// The steps of a guide, as the server names them, and the page that shows each.

export const WorkGuideType = [
  'guide_resume_for_non_exp',
  'guide_resume_for_invalid_date',
  'guide_resume_for_tags',
  'guide_resume_for_description',
  'guide_resume_for_new_exp',
] as const

export const EduGuideType = [
  'guide_resume_for_student',
  'guide_resume_for_student_already_student',
  'guide_resume_for_student_choosed_student',
] as const

export const ApplyJobGuideType = [
  'guide_resume_for_job_status',
  'guide_resume_for_non_job_status',
  'guide_resume_for_non_job_status2',
] as const

export const IntentionGuideType = ['guide_job_preference_complete'] as const

const pages = {
  GlobalWorkGuide: WorkGuideType,
  GlobalEduGuide: EduGuideType,
  GlobalApplyJobGuide: ApplyJobGuideType,
  GlobalIntentionGuide: IntentionGuideType,
} as const

export type GuidePage = keyof typeof pages

/** The page of a step; nothing for a step that this version does not know. */
export const getNextComponent = (type?: string) =>
  (Object.keys(pages) as GuidePage[]).find(page => (pages[page] as readonly string[]).includes(type ?? ''))
