import { scriptEventOf } from '@/core/events/scriptEventOf'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { getVerification } from '@/page/record/gossip/getVerification'

interface Unverified {
  /** The screen on which it was tapped. */
  pageConfig: string
  work_exp_id: number | string
}

/** The member has to prove a work experience: the page in front asks for it. */
export const verificationAsked = scriptEventOf<Unverified>('feed_list_unverify_modal_show')

/** Whether the tap was taken, since the member has to prove something first. */
export function judgeAuthCheck(gossip: Gossip, { react_id, req }: PageContextValue) {
  const { work_exp_id, target } = getVerification(gossip)
  if (work_exp_id) verificationAsked.send({ pageConfig: req.component, work_exp_id })
  else if (target) openSchema(react_id, target)
  return Boolean(work_exp_id || target)
}
