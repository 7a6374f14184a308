import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { PublishReply } from '@/page/recruit/publish/data/publishApi'

/** Opens the dialog that says what is missing, where the server has published nothing for want of it. */
export function noticeNotPublished(store: PublishStore, { job_post_limit, company_recruit_paper }: PublishReply) {
  const isLimited = job_post_limit?.limited === 1
  if (isLimited) store.update({ jobPostLimitData: { job_post_limit } })
  else if (company_recruit_paper) store.update({ companyRecruitPaperData: company_recruit_paper })
  return isLimited || Boolean(company_recruit_paper)
}
