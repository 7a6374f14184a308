import type { TutorialAnswer } from '@/page/profile/chain/tutorialApi'
import type { World } from './createWorld'
import { worldPart } from './worldPart'

type Option = TutorialAnswer['option']

const studies = 'guide_resume_for_student_choosed_student'
const preferences = 'guide_job_preference_complete'

/** What follows a step of the guide, by how that ended. Where nothing stands, the guide is at its end. */
export const tutorials = worldPart(
  () =>
    new Map<string, Partial<Record<Option, string>>>([
      ['guide_resume_for_new_exp', { student: studies }],
      ['guide_resume_for_non_exp', { next: 'guide_resume_for_tags', skip: preferences, student: studies }],
      ['guide_resume_for_invalid_date', { next: 'guide_resume_for_tags', skip: 'guide_resume_for_tags' }],
      ['guide_resume_for_tags', { next: 'guide_resume_for_description', skip: 'guide_resume_for_description' }],
      ['guide_resume_for_description', { next: preferences, skip: preferences }],
      ['guide_resume_for_job_status', { next: preferences, skip: preferences }],
    ]),
)

export const tutorialTexts: Record<string, [title: string, sub_title: string]> = {
  guide_resume_for_tags: ['你擅长什么？', '至少选择3个标签，让机会找到你'],
  guide_resume_for_description: ['你在那里做什么？', '写得越具体，越容易被看见'],
  [studies]: ['你在哪里读书？', '让同窗校友找到你'],
  [preferences]: ['想找什么样的工作？', '为你推荐合适的职位'],
}

/** The steps that are still to come when nothing is passed by, this one first. */
export function stepsFrom(world: World, step?: string): string[] {
  return step ? [step, ...stepsFrom(world, tutorials(world).get(step)?.next)] : []
}
