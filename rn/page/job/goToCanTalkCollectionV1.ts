/*
 * Opens the first guide screen that the member still has to fill in, in the order base
 * information, work, education. When nothing is missing it does nothing. One call opens one
 * screen, so a further gap comes up at the next call with fresh data.
 */
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { idIfAny } from '@/core/record/values'
import type { CombinedGuide } from '@/page/job/getCombinedGuideInfoV1'

interface Missing extends CombinedGuide {
  context: Pick<PageContextValue, 'react_id'>
  /** Further fields of the guide's route. */
  [field: string]: unknown
}

/** The first screen that the member has to fill in before writing to a recruiter. */
function firstGuide({ work, education, base_info, is_student }: CombinedGuide) {
  // A part that is absent counts as incomplete, so an empty guide leads here, with no id.
  if (!base_info?.complete) return { component: 'GuideBaseInfo', id: base_info?.id }
  // Students skip the work screen even when that part is incomplete.
  if (!is_student && !work?.complete) return { component: 'GuideWorkExp', id: work?.id }
  return education?.complete ? undefined : { component: 'GuideEduExp', id: education?.id }
}

export function goToCanTalkCollectionV1({ context, work, education, base_info, is_student, ...fields }: Missing) {
  const guide = firstGuide({ work, education, base_info, is_student })
  if (!guide) return
  // An entry without an id is sent as -1. The caller's fields are spread last, so one named `from`
  // or `scene` replaces the value set here.
  const query = {
    id: idIfAny(guide.id) ?? -1,
    from: 'job_detail',
    fr: undefined,
    scene: 'job_detail',
    sign: 'v1',
    ...fields,
  }
  openSchema(context, screenRoute(guide.component, query))
}
