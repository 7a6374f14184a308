import type { DealCardProps } from '@/page/member/seeker/deal/DealCard'
import type { JobPushDeal } from '@/page/member/seeker/deal/JobPushDeal'

/** An order as its card takes it, whatever the server leaves out. */
export const dealCardProps = ({
  id: deal_id,
  user: user_info = {},
  edu_exp_list = [],
  work_exp_list = [],
  job_info = {},
  ejid = '',
  ...others
}: JobPushDeal): DealCardProps => ({ ...others, user_info, edu_exp_list, work_exp_list, job_info, ejid, deal_id })
