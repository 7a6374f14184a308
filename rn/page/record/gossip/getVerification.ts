import { checkTrue } from '@/page/record/gossip/checkTrue'
import type { Gossip } from '@/page/record/gossip/Gossip'

type Post = Pick<Gossip, 'goto_judge' | 'work_exp_id' | 'unjudged_circle_tip' | 'target'>

/** What a member has to prove before they take part: a work experience, or what a page of its own tells. */
export function getVerification({ goto_judge, work_exp_id, unjudged_circle_tip, target }: Post) {
  const { work_exp_id: within } = (goto_judge || {}) as Post
  const { target: targetWithin } = (unjudged_circle_tip || {}) as Post
  return {
    work_exp_id: goto_judge ? [work_exp_id, within].find(checkTrue) : undefined,
    target: unjudged_circle_tip ? target || targetWithin : undefined,
  }
}
