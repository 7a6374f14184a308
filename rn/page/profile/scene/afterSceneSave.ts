import { pick } from 'es-toolkit'
import { plainReq } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { finishCurrentStep } from '@/core/share/workflow'
import type { CombinedGuide } from '@/page/job/getCombinedGuideInfoV1'
import { hasLeft } from '@/page/profile/chain/hasLeft'
import { sendGuidedResume } from '@/page/profile/edit/field/sendGuidedResume'
import { type Section, sectionAfter } from '@/page/profile/scene/sections'

/** Where the guide came from, and for which job. What else a section was opened with is about that alone. */
const handedOn = [
  'from',
  'sign',
  'fr',
  'scene',
  'ab_result',
  'jid',
  'ejid',
  'req_ejid',
  'mid',
  'did',
  'invite_id',
  'msg_hash',
  'idkey',
  'send_uid',
]

const sources = { work: 'edit_work_scene_guide', education: 'edit_edu_scene_guide' }

/** Opens the next section that is not complete. After the last one the résumé goes out, if the guide began with a job. */
export async function afterSceneSave(page: PageContextValue, guide: CombinedGuide, section: keyof typeof sources) {
  // Who has left meanwhile is led nowhere, and sends nothing.
  if (hasLeft(page.react_id)) return
  const next = sectionAfter(guide, section satisfies Section)
  if (next) {
    const { component, id } = next
    openSchema(page, screenRoute(component, { ...pick(plainReq(page.req), handedOn), id }))
    return goBack(page.react_id)
  }
  if (!(await sendGuidedResume(page, sources[section], guide.ab_result))) toast('提交成功')
  finishCurrentStep(page.react_id)
}
