import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import type { CombinedGuide } from '@/page/job/getCombinedGuideInfoV1'
import { isResumeComplete } from '@/page/job/getCombinedGuideInfoV2'
import { sendResume } from '@/page/job/sendResume'

const route = record({ jid: text, ejid: text, ab_result: text, scene: text, mid: text, did: text, invite_id: text })

/** A guide that began with a job ends with the resume for it. Answers whether there was one to send. */
export async function sendGuidedResume(guide: CombinedGuide, { req, auth_info }: PageContextValue) {
  const { jid, ejid, ab_result = guide.ab_result, scene, mid, did, invite_id } = readRoute(req, route)
  const isMeant = isSameId(ab_result, 1)
  // The address was the last thing to fill in.
  if (!isMeant || !(jid || ejid) || !isResumeComplete({ ...guide, base_info: { complete: true } })) return false

  await sendResume({
    job: { id: Number(jid) || undefined, ejid },
    fr: 'edit_base_info_guide',
    query: { ...auth_info, jid },
    resume_check: 0,
    success: '已发送简历',
  })
  // Somebody had asked for the member without a name.
  if (isSameId(scene, 1)) {
    const query = { uid: auth_info.u, guide_exp: '1', mid, did, invite_id, intention: 1 }
    await kel_get('job/v3/generic_recommend/save_receiver_intention', query).catch(() => {})
  }
  return true
}
