import { tryShowJobPostLimitDialog } from '@/page/recruit/publish/after/tryShowJobPostLimitDialog'
import {
  JRET_4010_NO_JUDGE_USER_BLOCK,
  JRET_4066_HUMAN_RESOURCE_CERTIFICATION_FAIL,
  JRET_4070_ONLINE_JOB_NUM_LIMIT_NORMAL_ERR,
} from '@/page/recruit/publish/data/formFields'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { PreCheckReply } from '@/page/recruit/publish/data/publishApi'

/** Whoever only has to be verified can fill in the form until then. */
export const isUnverified = ({ error_code }: Partial<PreCheckReply>) =>
  error_code === JRET_4010_NO_JUDGE_USER_BLOCK || error_code === JRET_4066_HUMAN_RESOURCE_CERTIFICATION_FAIL

/** Says why publishing was refused, and offers what can be done about it. */
const noticePreCheckError = ({ update }: PublishStore, preCheckNotice: PreCheckReply) => update({ preCheckNotice })

/** What the server says of the recruiter before anything is published. */
export function setPreCheck(store: PublishStore, reply: Partial<PreCheckReply>) {
  const { result, error_code, add_job_limit, update_job_limit, member_type = 0 } = reply
  const { page, route, dot, update } = store
  if (result !== 'ok') return
  const options = { context: page, dot, sourcePage: 'publish_job_pre_check', ejid: route.ejid }
  if (tryShowJobPostLimitDialog(store, reply, options)) return update({ preCheckError: true, preChecked: false })

  const isRefused = add_job_limit === 1 || update_job_limit === 1
  if (!isRefused || error_code === JRET_4070_ONLINE_JOB_NUM_LIMIT_NORMAL_ERR)
    return update({ member_type, preChecked: true })

  if (isUnverified(reply)) update({ preChecked: true, verify_has_confirm_dialog: true })
  else update({ preCheckError: true })
  // Who has just registered gets to know the form first.
  if (route.fr !== 'register') noticePreCheckError(store, reply)
}
