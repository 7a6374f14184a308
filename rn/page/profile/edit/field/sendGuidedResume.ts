import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import type { CombinedGuide } from '@/page/job/getCombinedGuideInfoV1'
import { isResumeComplete } from '@/page/job/getCombinedGuideInfoV2'
import { postSendResume, tellDelivered } from '@/page/job/sendResume'

/** A guide that began with a job ends with the resume for it. Answers whether there was one to send. */
export async function sendGuidedResume(guide: CombinedGuide, { req, auth_info }: PageContextValue) {
  const field = (key: string) => getReqFieldCompatibility<string>(req, key)
  const [jid, ejid] = [field('jid'), field('ejid')]
  const isMeant = isSameId(field('ab_result') ?? guide.ab_result, 1)
  // The address was the last thing to fill in.
  if (!isMeant || !(jid || ejid) || !isResumeComplete({ ...guide, base_info: { complete: true } })) return false

  const resume = { ...auth_info, jid, ejid, resume_check: 0, fr: 'edit_base_info_guide' } as const
  const isSent = await postSendResume(resume).then(
    () => true,
    () => false,
  )
  if (isSent) {
    toast('已发送简历')
    tellDelivered(ejid)
  }
  // Somebody had asked for the member without a name.
  if (isSameId(field('scene'), 1)) {
    const invitation = { mid: field('mid'), did: field('did'), invite_id: field('invite_id') }
    const query = { uid: auth_info.u, guide_exp: '1', ...invitation, intention: 1 }
    await kel_get('job/v3/generic_recommend/save_receiver_intention', query).catch(() => {})
  }
  return true
}
